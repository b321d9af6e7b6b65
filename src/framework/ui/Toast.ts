import { assets, clock, make, type Node, type Point, report } from '#engine';
import { canvasOf } from './canvas.ts';

const path = 'resources/common/Toast/Toast';
const topmost = 32767;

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
      (toast.getComponent('ToastText') as unknown as { text: string }).text = text;
      parent.addChild(toast);
      clock.after(seconds * 1000, () => toast.destroy());
      cb?.(toast);
    };
    if (assets.get(path, 'prefab')) place();
    else assets.load(path, 'prefab', error => (error ? report.error(error.message) : place()));
  },
};
