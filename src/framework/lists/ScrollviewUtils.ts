import { copy, type Node, ScrollView } from '#engine';
import { fillByTime } from './fillByTime.ts';
import type { Fill } from './TemplateList.ts';

const byTime = <T>(
  scrollNode: Node,
  list: readonly T[],
  fill: Fill<T> | undefined,
  interval: number | undefined,
  rowAt: (index: number, holder: Node) => Node,
): void => {
  const [holder] = scrollNode.children;
  fillByTime(scrollNode.getComponent(ScrollView)!, list, interval, 'ScrollviewUtils', (item, index) => {
    const row = rowAt(index, holder);
    row.active = true;
    fill?.(row, item, index);
  });
};

/** Lists that are filled a row at a time, and two that are filled at once. The model of their rows is the first. */
export const ScrollviewUtils = {
  loadGridFrame: <T>(scrollNode: Node, list: readonly T[], fill?: Fill<T>, interval?: number): void =>
    byTime(scrollNode, list, fill, interval, (index, holder) =>
      index ? holder.addChild(copy(holder.children[0])) : holder.children[0],
    ),
  /** The first row stays a hidden model. */
  loadGridFrame02<T>(scrollNode: Node, list: readonly T[], fill?: Fill<T>, interval?: number): void {
    scrollNode.children[0].children[0].active = false;
    byTime(scrollNode, list, fill, interval, (_, holder) => holder.addChild(copy(holder.children[0])));
  },
  /** Rows from a pool. */
  loadGridFrame03: <T>(
    scrollNode: Node,
    pool: { getNode(key: string): Node },
    key: string,
    list: readonly T[],
    fill?: Fill<T>,
    interval?: number,
  ): void => byTime(scrollNode, list, fill, interval, (_, holder) => holder.addChild(pool.getNode(key))),
  /** Adds a row for each item, with each call; the first stays a hidden model. */
  init<T>(container: Node, list: readonly T[], fill?: Fill<T>): void {
    const [template] = container.children;
    template.active = false;
    list.forEach((item, index) => {
      const row = container.addChild(copy(template));
      row.active = true;
      fill?.(row, item, index);
    });
  },
  /** Rows without an item are hidden. */
  init02<T>(container: Node, list: readonly (T | null)[], fill?: Fill<T>): void {
    const [template] = container.children;
    template.active = false;
    for (let index = 0; index < Math.max(list.length, container.children.length); index++) {
      const item = list[index];
      const held = container.children[index];
      if (item == null) {
        if (held) held.active = false;
        continue;
      }
      const row = held ?? container.addChild(copy(template));
      row.active = true;
      fill?.(row, item, index);
    }
  },
};
