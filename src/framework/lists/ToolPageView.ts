/*
 * Fills a PageView from a list of configs in two ways. The first hands the work to fillByTime,
 * which makes and fills a page per tick and ends with the finish callback. The second makes all
 * its pages in one go with their children hidden, and leaves the filling to each call of
 * triggleTurning. Its finish callback must be set before startLoadPage, which calls it at once.
 */
import { copy, type Node, PageView } from '#engine';
import { Log } from '../core/Log.ts';
import { fillByTime } from './fillByTime.ts';
import { type Fill, viewOf } from './TemplateList.ts';

/** Fills a page view a page at a time, the first page in its place. */
export class ToolPageView<T = any> {
  readonly #node: Node;
  readonly #configs: readonly T[];
  readonly #fill: Fill<T>;
  #interval = 1 / 60;
  #finish?: () => void;

  constructor(pageViewNode: Node, configs: readonly T[], fill: Fill<T>) {
    this.#node = pageViewNode;
    this.#configs = configs;
    this.#fill = fill;
  }
  setFinishCallback(cb: () => void): void {
    this.#finish = cb;
  }
  setInterval(seconds: number): void {
    this.#interval = seconds;
  }
  start(): void {
    const view = viewOf(this.#node, PageView);
    fillByTime(view, this.#configs, this.#interval, 'PageViewUtils', (config, index) => {
      const [first] = view.pages;
      // The copies are taken after fill has run on the first page, so fill must overwrite whatever
      // it set there.
      const page = index ? copy(first) : first;
      page.active = true;
      if (index) view.addPage(page);
      this.#fill(page, config, index);
      // An empty list schedules nothing and so never gets here.
      if (index === this.#configs.length - 1) this.#finish?.();
    });
  }
}

/** Makes empty pages at once and fills only those around the one that is seen. */
export class ToolPageViewForTargetPage<T = any> {
  readonly #view: PageView;
  readonly #configs: readonly T[];
  readonly #fill?: Fill<T>;
  #finish?: () => void;

  constructor(pageViewNode: Node, configs: readonly T[], fill?: Fill<T>) {
    this.#view = viewOf(pageViewNode, PageView);
    this.#configs = configs;
    this.#fill = fill;
  }
  setFinishLoadPageCallback(cb: () => void): void {
    this.#finish = cb;
  }
  startLoadPage(): void {
    const view = this.#view;
    // Pages already in the view count too, so a second call adds none.
    while (view.pages.length < this.#configs.length) {
      const page = copy(view.pages[0]);
      page.active = true;
      empty(page);
      view.addPage(page);
    }
    this.#finish?.();
  }
  /** To be called when the page has turned. */
  triggleTurning(): void {
    const { pages, currentPage } = this.#view;
    Log.log('ToolPageViewForTargetPage >>>>>>>> 53 触发页面滚动回到');
    Log.log('ToolPageViewForTargetPage >>>>>>>> 86 当前页面:', currentPage);
    // The end is exclusive. With 10 configs and page 5 the loop runs from 2 to 7: it fills 4, 5
    // and 6 and empties 2, 3 and 7.
    const end = Math.min(this.#configs.length, currentPage + 3);
    for (let index = Math.max(0, currentPage - 3); index < end; index++)
      if (Math.abs(currentPage - index) <= 1) this.trigglePageInit(this.#view, this.#view.content!, index);
      else empty(pages[index]);
  }
  trigglePageInit(view: PageView, _holder: Node, index: number): void {
    if (!this.#fill) return;
    Log.log('ToolPageViewForTargetPage >>>>>>>> 64 触发页面初始化', index);
    this.#fill(view.pages[index], this.#configs[index], index);
  }
}

/**
 * The page itself stays active; fill has to show its children again.
 */
const empty = (page: Node): void => {
  for (const child of page.children) child.active = false;
};
