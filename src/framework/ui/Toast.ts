import { assets, clock, Label, make, type Node, type Point, report } from '#engine';
import { canvasOf } from './canvas.ts';

const path = 'resources/common/Toast/Toast';
const topmost = 32767;
/** Longer texts have several lines. */
const widest = 580;

/** A text bubble that goes by itself. */
export const Toast = {
  path: 'common/Toast/Toast',

  show(
    text: string,
    seconds = 3,
    position: Point = { x: 0, y: 0 },
    parent: Node | null = canvasOf(),
    zIndex = topmost,
    cb?: (toast: Node) => void,
  ): void {
    if (!text) return;
    const place = () => {
      const prefab = assets.get(path, 'prefab');
      if (!prefab || !parent?.isValid) return;
      const toast = make(prefab.data);
      toast.zIndex = zIndex;
      toast.position = position;
      const label = toast.getComponentInChildren(Label)!;
      label.text = text;
      if (label.node.width > widest) {
        label.overflow = 'grow';
        label.node.width = widest;
      }
      parent.addChild(toast);
      clock.after(seconds * 1000, () => toast.destroy());
      cb?.(toast);
    };
    if (assets.get(path, 'prefab')) place();
    else assets.load(path, 'prefab', error => (error ? report.error(error.message) : place()));
  },
};
