/*
 * Lays pages on the ring of HorizontalLoop and lights the dot of the page that rests in the
 * middle. The ring is prepared, a page measured, the dots made and then the pages; once the last
 * page exists, the ring is placed on the chosen index. The queue variant spreads the making over
 * time, and the last class gives up its own turning and follows the index of a strip on each tick.
 */
import { copy, type Node, type Touch } from '#engine';
import { NodeUtils } from '../nodes/NodeUtils.ts';
import type { ComScrollViewHorizontalLoop } from './ComScrollViewHorizontalLoop.ts';
import { HorizontalLoop, type OnSelect } from './HorizontalLoop.ts';
import type { Fill } from './TemplateList.ts';

export interface LoopOptions {
  selectIndex?: number;
  /** Seconds of one step. */
  pageTurningTime?: number;
  /** Seconds between the making of two pages. */
  breakTime?: number;
}

/** Pages without ends, with a dot for each and a button for either way. */
export class ComPageViewHorizontalLoop<T = any> extends HorizontalLoop<T> {
  #indicator: Node | null = null;
  #dots: Node[] = [];

  initialize(configs: readonly T[], fill?: Fill<T>, onSelect?: OnSelect, opts: LoopOptions = {}): void {
    this.begin(configs, fill, onSelect, opts.selectIndex);
    this.deltaX = this.template.width;
    // A step takes the same time whatever the width of a page: 600 units in 0.3 seconds make a
    // speed of 2000.
    this.scrollSpeed = Math.floor(this.deltaX / (opts.pageTurningTime ?? 0.3));
    // The dots come before the pages, because placing a page already lights its dot.
    this.#makeDots();
    this.build(opts.breakTime);
    const turns = configs.length > 1;
    for (const button of [this.getBtnScrollLeft(), this.getBtnScrollRight()]) if (button) button.active = turns;
    if (!turns) return;
    this.bindTouch();
    this.bindButtons();
  }
  protected build(_breakTime?: number): void {
    this.configs.forEach((_, index) => {
      this.addItem(index);
    });
    this.built();
  }
  /**
   * To be run when all pages exist, since their number decides where the ring wraps.
   */
  protected built(): void {
    this.content.width = this.deltaX * this.itemArr.length;
    this.scrollTo(this.getCurrentIndex(), false);
  }

  externalScrollTo(index: number, dir = 1, animate = true): void {
    const { length } = this.itemArr;
    this.setMoveDir(dir);
    // One ring of overshoot is folded back: of 5 pages, -1 gives 4 and 5 gives 0.
    this.scrollTo((index + length) % length, animate);
  }
  setPageIndicatorNode(node: Node | null): void {
    this.#indicator = node;
  }
  getPageIndicatorNode(): Node | null {
    this.#indicator ??= NodeUtils.seekC(this.node, 'indicator');
    return this.#indicator;
  }

  protected placed(item: Node, index: number): void {
    if (item.x === 0) this.#light(index);
  }
  protected dragged({ start, current }: Touch): void {
    if (current.x !== start.x) this.setMoveDir(current.x < start.x ? 1 : -1);
  }

  #makeDots(): void {
    this.#dots = [];
    const indicator = this.getPageIndicatorNode();
    if (!indicator) return;
    indicator.active = this.configs.length > 1;
    if (!indicator.active) return;
    // Copied before the removal, which takes the model away; the first copy is the model at the
    // next call.
    this.#dots = this.configs.map(() => copy(indicator.children[0]));
    NodeUtils.removeChildrenFromIndex(indicator, 0);
    for (const dot of this.#dots) indicator.addChild(dot);
  }
  #light(index: number): void {
    this.#dots.forEach((dot, i) => {
      const [on, off] = [NodeUtils.seekC(dot, 'sprOn'), NodeUtils.seekC(dot, 'sprOff')];
      if (!on || !off) return;
      on.active = i === index;
      off.active = i !== index;
    });
  }
}

/** The same, its pages made one after the other. */
export class ComPageViewHorizontalLoopQueue<T = any> extends ComPageViewHorizontalLoop<T> {
  protected build(breakTime = 1 / 30): void {
    this.configs.forEach((_, index) => {
      // A new call to begin drops what is still scheduled, so pages of an older call cannot enter
      // the new ring.
      this.scheduleOnce(() => {
        this.addItem(index);
        if (index === this.configs.length - 1) this.built();
      }, breakTime * index);
    });
  }
}

/** Pages that follow a strip without ends. */
export class ComPageViewHorizontalLoopQueueV2<T = any> extends ComPageViewHorizontalLoopQueue<T> {
  #strip: ComScrollViewHorizontalLoop | null = null;

  /** To be called first. */
  initSrollComp(strip: ComScrollViewHorizontalLoop): void {
    this.#strip = strip;
  }
  initialize(configs: readonly T[], fill?: Fill<T>, onSelect?: OnSelect, opts: LoopOptions = {}): void {
    const strip = this.#strip;
    // These come last in the spread below and win over the caller's values, so pages and strip
    // start at the same index.
    const own = strip && { selectIndex: strip.getCurrentIndex(), pageTurningTime: strip.getPageTurningTime() };
    super.initialize(configs, fill, onSelect, { ...opts, ...own });
  }
  protected bindTouch(): void {}

  onTick(): void {
    this.updatePageViewData();
  }
  updatePageViewData(): void {
    const strip = this.#strip;
    if (!strip) return;
    this.setMoveDir(strip.getMoveDir());
    this.setMoveAim(strip.getMoveAim());
    // what its own buttons have begun ends here
    this.setIsMoveingX(false);
    // If that page is not made yet, scrollTo changes nothing and the next tick tries again.
    if (strip.getCurrentIndex() !== this.getCurrentIndex()) this.scrollTo(strip.getCurrentIndex(), false);
  }
}
