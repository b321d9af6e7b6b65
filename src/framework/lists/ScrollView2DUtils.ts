import { copy, type Node, ScrollView } from '#engine';
import { ComUtils } from '../nodes/ComUtils.ts';
import { NodeUtils } from '../nodes/NodeUtils.ts';
import { ComQScrollviewSplitFrame } from './ComQScrollviewSplitFrame.ts';
import { ComScrollview } from './ComScrollview.ts';
import { ComScrollviewVShowInInnerMask } from './ComScrollviewVShowInInnerMask.ts';
import { type Fill, viewOf } from './TemplateList.ts';

const loadBySplitFrame = <T>(scrollNode: Node, list: readonly T[], fill?: Fill<T>): void => {
  ComUtils.touch(scrollNode, ComQScrollviewSplitFrame).initialize(scrollNode, list, fill);
};
const scrollToBottom = (scrollNode: Node, seconds = 0): void => viewOf(scrollNode, ScrollView).scrollToBottom(seconds);

/** Lists: a container's first child is the model of its rows. */
export const ScrollView2DUtils = {
  /** Into a scroll view, all rows at once. */
  load<T>(scrollNode: Node, list: readonly T[], fill?: Fill<T>): void {
    ComUtils.touch(scrollNode, ComScrollview).initialize(list, fill);
  },
  /** Into any container; rows that exist are filled again, surplus ones go. An empty list only hides the first. */
  loadContent<T>(container: Node, list: readonly T[], fill?: Fill<T>): void {
    const [template] = container.children;
    template.active = list.length > 0;
    if (!list.length) return;
    list.forEach((item, index) => {
      const row = container.children[index] ?? container.addChild(copy(template));
      row.active = true;
      fill?.(row, item, index);
    });
    NodeUtils.removeChildrenFromIndex(container, list.length);
  },
  /** Adds to the rows that are there. */
  appendItemToContent<T>(container: Node, list: readonly T[], fill?: Fill<T>): void {
    const [template] = container.children;
    template.active = list.length > 0;
    list.forEach((item, index) => {
      fill?.(container.addChild(copy(template)), item, index);
    });
  },
  /** Rows of several kinds: `make` gives each its node. */
  loadContentSelectItem<T>(container: Node, list: readonly T[], make: (item: T) => Node, fill?: Fill<T>): void {
    list.forEach((item, index) => {
      const row = container.addChild(make(item));
      row.active = true;
      fill?.(row, item, index);
    });
  },
  loadBySplitFrame,
  loadAutoSplitLayer: loadBySplitFrame,
  /** Into a scroll view that keeps only the rows that are seen: for long lists. */
  loadAndShowInnerMask<T>(
    scrollNode: Node,
    list: readonly T[],
    fill?: Fill<T>,
    splitFrame = false,
    frameGap = 3,
    spaceY = 0,
  ): ComScrollviewVShowInInnerMask<T> {
    const view: ComScrollviewVShowInInnerMask<T> = ComUtils.touch(scrollNode, ComScrollviewVShowInInnerMask);
    view.setNeedSplitFrme(splitFrame, frameGap);
    view.initialize(scrollNode, list, fill, spaceY);
    return view;
  },

  scrollToBottom,
  scollToBottom: (scrollNode: Node): void => scrollToBottom(scrollNode),
  scrollToTop: (scrollNode: Node, seconds = 0): void => viewOf(scrollNode, ScrollView).scrollToTop(seconds),
  /** Whether less than the tolerance is left. */
  isContentAtBottom(scrollNode: Node, tolerance = 0): boolean {
    const { maxOffset, offset } = viewOf(scrollNode, ScrollView);
    return Math.abs(maxOffset.y - offset.y) < tolerance;
  },
  isContentAtTop: (scrollNode: Node, tolerance = 0): boolean =>
    Math.abs(viewOf(scrollNode, ScrollView).offset.y) < tolerance,
  /** Brings a row to the top. */
  scrollToItemV(scrollNode: Node, index = 0, seconds = 0): void {
    const view = viewOf(scrollNode, ScrollView);
    const content = view.content!;
    const row = index && content.children[index];
    if (!row) return view.scrollToTop(seconds);
    const top = row.y + row.height * (1 - row.anchorY);
    view.scrollToOffset({ x: 0, y: content.ownBox.y + content.height - top }, seconds);
  },
};
