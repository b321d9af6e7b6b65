/*
 * Shows a text for some seconds in a node built from one prefab. A call places the toast at once
 * if the prefab is loaded and otherwise loads it first; preparing early avoids that delay and
 * repeats the load through tryLater when it fails.
 */
import { assets, clock, Label, loop, make, type Node, type Point, report, screen } from '#engine';
import { tryLater } from '../core/tryLater.ts';
import { canvasOf } from './canvas.ts';

const path = 'resources/common/Toast/Toast';
const topmost = 32767;
/** Longer texts have several lines. */
const widest = 580;

/** A text bubble that goes by itself. */
export const Toast = {
  path: 'common/Toast/Toast',
  directionRotation: 0,

  /** So that it can tell of a network that is away. */
  prepare(tries = 0): void {
    assets.load(path, 'prefab', error => error && tryLater(tries, Toast.prepare));
  },
  show(
    text: string,
    seconds = 3,
    position?: Point,
    parent?: Node | null,
    zIndex = topmost,
    cb?: (toast: Node) => void,
  ): void {
    if (!text) return;
    const place = () => {
      const prefab = assets.get(path, 'prefab');
      // Chosen only when the toast is placed, since the scene may have changed during loading. A
      // given parent that has been destroyed meanwhile means no toast.
      const layer = parent ?? canvasOf() ?? loop.scene;
      if (!prefab || !layer?.isValid) return;
      const toast = make(prefab.data);
      toast.zIndex = zIndex;
      toast.angle = -Toast.directionRotation;
      // a bare scene begins at the window's corner
      toast.position =
        position ?? (layer === loop.scene ? { x: screen.width / 2, y: screen.height / 2 } : { x: 0, y: 0 });
      const label = toast.getComponentInChildren(Label)!;
      label.text = text;
      // Can be judged only after the text is set.
      if (label.node.width > widest) {
        label.overflow = 'grow';
        label.node.width = widest;
      }
      layer.addChild(toast);
      // Counted from the placing, so a slow load does not shorten the display.
      clock.after(seconds * 1000, () => toast.destroy());
      cb?.(toast);
    };
    if (assets.get(path, 'prefab')) place();
    else assets.load(path, 'prefab', error => (error ? report.error(error.message) : place()));
  },
};
