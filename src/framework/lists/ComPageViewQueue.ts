/*
 * Fills a page view with one page per timer and keeps the index that the buttons count from. A new
 * initialize drops the timers and pages of an earlier one, schedules the new pages and listens for
 * the end of scrolling, which sets the index to the page the view reports and passes it on.
 */
import { type Node, PageView } from '#engine';
import { type Fill, TemplateList, viewOf } from './TemplateList.ts';

export interface PageOptions {
  selectIndex?: number | null;
  /** Seconds between the making of two pages. */
  intervalTime?: number | null;
  btnLeftNode?: Node | null;
  btnRightNode?: Node | null;
}

/** Pages that are made one after the other, with a button for either way. */
export class ComPageViewQueue<T = any> extends TemplateList<T> {
  btnLeft: Node | null = null;
  btnRight: Node | null = null;
  #view!: PageView;
  #current = 0;
  #onScrollEnded?: (pageIndex: number) => void;

  initialize(
    configs: readonly T[],
    fill?: Fill<T>,
    onScrollEnded?: (pageIndex: number) => void,
    opts: PageOptions = { intervalTime: 1 / 30 },
  ): void {
    this.configs = configs;
    this.fill = fill;
    this.#onScrollEnded = onScrollEnded;
    this.#view = viewOf(this.node, PageView);
    this.#current = opts.selectIndex || 0;
    this.btnLeft = opts.btnLeftNode ?? null;
    this.btnRight = opts.btnRightNode ?? null;
    this.unscheduleAll();
    this.clear();
    this.#view.removeAllPages();
    const chosen = this.#current;
    configs.forEach((_, index) => {
      // Options given without intervalTime replace the default whole, so every delay is 0; with
      // 1/30, page 6 comes after 0.2 seconds.
      this.scheduleOnce(() => this.#add(index, chosen), (opts.intervalTime || 0) * index);
    });
    this.addPageViewListener();
    if (this.btnLeft) this.onClick(this.btnLeft, () => this.#turn(-1));
    if (this.btnRight) this.onClick(this.btnRight, () => this.#turn(1));
  }
  addPageViewListener(): void {
    // Drops the earlier listener first, so that a repeated call does not report one scroll twice.
    this.clearPageViewListener();
    this.node.on('scroll-ended', this.onPageViewScrollEnded, this);
  }
  clearPageViewListener(): void {
    this.node.offReceiver(this);
  }
  onPageViewScrollEnded(): void {
    this.#current = this.#view.currentPage;
    this.#onScrollEnded?.(this.#current);
  }
  onDestroy(): void {
    super.onDestroy();
    this.clearPageViewListener();
  }

  #add(index: number, chosen: number): void {
    this.#view.addPage(this.makeRow(index));
    // Only the chosen page goes on, to one more timer that jumps to it and reports it.
    if (index !== chosen) return;
    this.scheduleOnce(() => {
      this.#current = chosen;
      this.#view.scrollToPage(chosen, 0);
      this.#onScrollEnded?.(chosen);
    });
  }
  #turn(steps: number): void {
    // Changes before the scroll ends, so quick clicks add up. The result stays between 0 and the
    // last index, and is 0 for an empty list.
    this.#current = Math.max(0, Math.min(this.configs.length - 1, this.#current + steps));
    this.#view.scrollToPage(this.#current);
  }
}
