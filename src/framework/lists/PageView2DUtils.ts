/*
 * Starts a page component for a node in one of four ways: all pages at once, one after the other,
 * on a ring, or on a ring led by a strip. The two ring forms hand over the buttons and the
 * indicator before initialize, which hides or shows them and binds the buttons.
 */
import type { Node } from '#engine';
import { ComUtils } from '../nodes/ComUtils.ts';
import { ComPageView } from './ComPageView.ts';
import {
  ComPageViewHorizontalLoopQueue,
  ComPageViewHorizontalLoopQueueV2,
  type LoopOptions,
} from './ComPageViewHorizontalLoop.ts';
import { ComPageViewQueue, type PageOptions } from './ComPageViewQueue.ts';
import type { ComScrollViewHorizontalLoop } from './ComScrollViewHorizontalLoop.ts';
import type { OnSelect } from './HorizontalLoop.ts';
import type { Fill } from './TemplateList.ts';

type LoopNodes = { btnLeftNode?: Node | null; btnRightNode?: Node | null; indicatorNode?: Node | null };

const setNodes = (view: ComPageViewHorizontalLoopQueue, nodes: LoopNodes): void => {
  // Null lets the view search for the node by name.
  view.setBtnScrollLeft(nodes.btnLeftNode ?? null);
  view.setBtnScrollRight(nodes.btnRightNode ?? null);
  view.setPageIndicatorNode(nodes.indicatorNode ?? null);
};

/** Sets up pages on the node of a page view. */
export const PageView2DUtils = {
  init<T>(pageViewNode: Node, configs: readonly T[], fill?: Fill<T>): void {
    ComUtils.touch(pageViewNode, ComPageView).initialize(configs, fill);
  },
  initByQueue<T>(
    pageViewNode: Node,
    configs: readonly T[],
    fill?: Fill<T>,
    onScrollEnded?: (pageIndex: number) => void,
    opts?: PageOptions,
  ): ComPageViewQueue<T> {
    const view: ComPageViewQueue<T> = ComUtils.touch(pageViewNode, ComPageViewQueue);
    // Without opts, the view's own default of 1/30 second between two pages applies.
    view.initialize(configs, fill, onScrollEnded, opts);
    return view;
  },
  initHorizontalLoopByQueue<T>(
    node: Node,
    configs: readonly T[],
    fill?: Fill<T>,
    onSelect?: OnSelect,
    opts: LoopOptions & LoopNodes = {},
  ): void {
    const view = ComUtils.touch(node, ComPageViewHorizontalLoopQueue);
    // Comes before initialize, which already reads the buttons and the indicator.
    setNodes(view, opts);
    view.initialize(configs, fill, onSelect, opts);
  },
  initPageSrollLoopViewByQueue<T>(
    scrollLoop: ComScrollViewHorizontalLoop,
    pageViewNode: Node,
    configs: readonly T[],
    fill?: Fill<T>,
    onSelect?: OnSelect,
    opts: LoopOptions & LoopNodes = {},
  ): void {
    const view = ComUtils.touch(pageViewNode, ComPageViewHorizontalLoopQueueV2);
    // Comes first and needs a strip that is set up, because initialize reads its current index and
    // turning time; these win over the same values in opts.
    view.initSrollComp(scrollLoop);
    setNodes(view, opts);
    view.initialize(configs, fill, onSelect, opts);
  },
};
