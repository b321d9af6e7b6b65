import type { Node } from '#engine';
import { Log } from '../core/Log.ts';

export const ColorUtils = {
  /** From RRGGBB, with or without a leading #. */
  toStdColor(code: string): number {
    if (code.length !== 6 && code.length !== 7) {
      Log.error('ColorUtils 颜色长度不对,返回白色', code);
      return 0xffffff;
    }
    return Number.parseInt(code.replace(/^#/, '').slice(0, 6), 16);
  },
  /** Its direct children only. */
  setAllNodeChildrenColor(node: Node, color: number): void {
    for (const child of node.children) child.color = color;
  },
};
