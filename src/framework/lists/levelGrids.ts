/*
 * Works out how levels spread over pages and makes the nodes for them, one per tick of fillByTime.
 * Both makers share the arithmetic of pagesOf, so pages and buttons agree only when they get the
 * same grid. Levels, pages and buttons count from 1, and the callback receives each new node once
 * it is in its parent.
 */
import { type DataAsset, make, type Node, type PageView, type Tree } from '#engine';
import { fillByTime } from './fillByTime.ts';

export interface LevelGrid {
  levelCount: number;
  row: number;
  col: number;
  curLevel: number;
  lastLevel: number;
}

/**
 * With 45 levels on 4 × 5, a page holds 20 and there are 3 pages. Level 21 is on page 2, and level
 * 60 is held to page 3.
 */
const pagesOf = (grid: LevelGrid) => {
  const per = grid.col * grid.row;
  const count = Math.ceil(grid.levelCount / per);
  return { per, count, pageOf: (level: number) => Math.min(count, Math.ceil(level / per)) };
};
const numbers = (count: number): number[] => Array.from({ length: count }, (_, i) => i + 1);

/** Pages of levels, made one after the other. */
export const PageViewLemb = {
  init(opts: {
    pageView: PageView;
    prefab: DataAsset<Tree>;
    configs: LevelGrid;
    callback: (page: {
      pageNode: Node;
      pageIdx: number;
      isCurIdx: boolean;
      isLastIdx: boolean;
      pageCount: number;
    }) => void;
    interval?: number;
    moveLastPage?: boolean;
    moveCurPage?: boolean;
  }): void {
    const { pageView, configs } = opts;
    const { count, pageOf } = pagesOf(configs);
    fillByTime(pageView, numbers(count), opts.interval, 'PageViewLemb', pageIdx => {
      const pageNode = make(opts.prefab.data);
      // The content's parent is the window, so each page takes exactly its size.
      const { width, height } = pageView.content!.parent!;
      pageNode.setSize(width, height);
      pageView.addPage(pageNode);
      const isCurIdx = pageOf(configs.curLevel) === pageIdx;
      const isLastIdx = pageOf(configs.lastLevel) === pageIdx;
      opts.callback({ pageNode, pageIdx, isCurIdx, isLastIdx, pageCount: count });
      // The page must have been added before it can be scrolled to, and scrollToPage counts from
      // 0. If both flags are set, the later page wins.
      if ((isLastIdx && opts.moveLastPage) || (isCurIdx && opts.moveCurPage)) pageView.scrollToPage(pageIdx - 1, 0);
    });
  },
};

/** Buttons of levels, made one after the other. */
export const LayoutGridLemb = {
  initInChapter(opts: {
    parent: Node;
    prefab: DataAsset<Tree>;
    /** From 1. */
    pageIdx: number;
    configs: LevelGrid;
    callback: (button: {
      item: Node;
      idx: number;
      realIdx: number;
      isCurIdx: boolean;
      isLastIdx: boolean;
      isOpen: boolean;
    }) => void;
    interval?: number;
  }): void {
    const { parent, configs } = opts;
    const { per } = pagesOf(configs);
    // Page 3 of 45 levels at 20 a page has 40 before it and holds 5, levels 41 to 45. Past the
    // last page the count is negative, which Array.from takes as an empty list.
    const before = (opts.pageIdx - 1) * per;
    const count = Math.min(per, configs.levelCount - before);
    // The parent needs a component to carry the timer. fillByTime clears that component's timers
    // first, so a new run ends an unfinished one.
    fillByTime(parent.components[0], numbers(count), opts.interval, 'LayoutGridLemb', idx => {
      const realIdx = before + idx;
      const { curLevel, lastLevel } = configs;
      opts.callback({
        item: parent.addChild(make(opts.prefab.data)),
        idx,
        realIdx,
        isCurIdx: curLevel === realIdx,
        isLastIdx: lastLevel === realIdx,
        isOpen: realIdx <= lastLevel,
      });
    });
  },
  init<T>(opts: {
    parent: Node;
    prefab: DataAsset<Tree>;
    configs: readonly T[];
    callback: (button: { item: Node; config: T; idx: number }) => void;
    interval?: number;
  }): void {
    const { parent } = opts;
    fillByTime(parent.components[0], opts.configs, opts.interval, 'LayoutGridLemb', (config, index) =>
      opts.callback({ item: parent.addChild(make(opts.prefab.data)), config, idx: index + 1 }),
    );
  },
};
