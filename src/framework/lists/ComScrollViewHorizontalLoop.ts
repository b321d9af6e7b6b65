/*
 * Puts a ring of items in place and sets each item's scale by its distance from the middle
 * whenever the ring moves it. The items are made before the first placement, because the length of
 * the ring decides where an item wraps.
 */
import { type Node, settings } from '#engine';
import { HorizontalLoop, type OnSelect } from './HorizontalLoop.ts';
import type { Fill } from './TemplateList.ts';

/** A strip without ends whose items grow towards the middle. */
export class ComScrollViewHorizontalLoop<T = any> extends HorizontalLoop<T> {
  static settings = settings('centerScale', 'minScale');

  centerScale = 1;
  minScale = 1;
  protected buttonNames = ['btnScrollLeft', 'btnScrollRight'];

  initialize(configs: readonly T[], fill?: Fill<T>, onSelect?: OnSelect, selectIndex = 0): void {
    this.begin(configs, fill, onSelect, selectIndex);
    configs.forEach((_, index) => {
      this.addItem(index);
    });
    this.scrollTo(selectIndex, false);
    this.bindTouch();
    this.bindButtons();
  }
  getItemNodeById(index: number): Node | null {
    return this.itemArr[index] ?? null;
  }
  /** The seconds of one step. */
  getPageTurningTime(): number {
    return this.deltaX / this.scrollSpeed;
  }

  protected placed(item: Node): void {
    // 1 in the middle, 0 from one step away on: with scales from 0.8 to 1.2 and a step of 100, an
    // item at 25 gets 0.75 and so a scale of 1.1.
    const nearness = 1 - Math.min(Math.abs(item.x), this.deltaX) / this.deltaX;
    const scale = nearness * (this.centerScale - this.minScale) + this.minScale;
    item.scale = Math.round(Math.ceil(10000 * scale) / 100) / 100;
  }
}
