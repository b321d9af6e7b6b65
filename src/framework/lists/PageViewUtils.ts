/*
 * Offers three ways to fill a page view: two are those of PageView2DUtils unchanged, the third
 * gives a tool its interval and then starts it.
 */
import type { Node } from '#engine';
import { PageView2DUtils } from './PageView2DUtils.ts';
import type { Fill } from './TemplateList.ts';
import { ToolPageView } from './ToolPageView.ts';

export const PageViewUtils = {
  load: PageView2DUtils.init,
  /** A page at a time. */
  loadFrame<T>(pageViewNode: Node, configs: readonly T[], fill: Fill<T>, interval = 1 / 30): void {
    const tool = new ToolPageView(pageViewNode, configs, fill);
    tool.setInterval(interval);
    tool.start();
  },
  initHorizontalLoopByQueue: PageView2DUtils.initHorizontalLoopByQueue,
};
