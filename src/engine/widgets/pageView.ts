/*
 * Turns the scroll view's free movement into turns of whole pages. Each page gets a stretch of the
 * content as long as the window, so its index times that length is its offset. Changes of pages or
 * sizes go through `fit`, which spreads the pages anew, and a finger that ends a drag through
 * `release`, which picks the page to turn to.
 */
import { settings } from '../component.ts';
import type { Point } from '../geometry.ts';
import type { Node } from '../node.ts';
import { ScrollView } from './scrollView.ts';

/** Faster than this a finger turns the page, however short its way. */
const flick = 300;

/** A scroll view that comes to rest on whole pages, the children of its content. */
export class PageView extends ScrollView {
  static settings = settings('turnSeconds');

  horizontal = true;
  vertical = false;
  turnSeconds = 0.3;
  #current = 0;

  get pages(): readonly Node[] {
    return this.content?.children ?? [];
  }
  /** The page on which it rests, or to which it turns. */
  get currentPage(): number {
    return this.#current;
  }
  set currentPage(index: number) {
    this.scrollToPage(index, 0);
  }

  addPage(page: Node): void {
    this.content!.addChild(page);
    this.fit();
  }
  removeAllPages(): void {
    this.content!.removeAllChildren();
    this.#current = 0;
    this.fit();
  }

  scrollToPage(index: number, seconds = this.turnSeconds): void {
    // Without pages the upper bound is -1, which the outer `max` lifts to 0.
    this.#current = Math.max(0, Math.min(index, this.pages.length - 1));
    this.scrollToOffset(this.#place(this.#current), seconds);
  }

  protected release(speed: Point): void {
    const at = this.vertical ? this.offset.y / this.#length : this.offset.x / this.#length;
    const along = this.vertical ? speed.y : speed.x;
    // `at` counts in pages: dragged on to 0.33, a speed of 100 rounds back to page 0, while 1000
    // goes up to page 1.
    this.scrollToPage(Math.abs(along) < flick ? Math.round(at) : along > 0 ? Math.ceil(at) : Math.floor(at));
  }

  protected fit(): void {
    const { content } = this;
    if (!content?.parent) return;
    const length = this.#length * this.pages.length;
    if (this.vertical) content.height = length;
    else content.width = length;
    const { x, y, height } = content.ownBox;
    this.pages.forEach((page, i) => {
      const middle = (i + 0.5) * this.#length;
      if (this.vertical) page.y = y + height - middle + (page.anchorY - 0.5) * page.height;
      else page.x = x + middle + (page.anchorX - 0.5) * page.width;
    });
    // The base class would keep the bare offset, which belongs to another page once the window's
    // length has changed.
    if (!this.isMoving) this.offset = this.#place(this.#current);
  }

  get #length(): number {
    const view = this.content!.parent!;
    return this.vertical ? view.height : view.width;
  }
  #place(index: number): Point {
    const { x, y } = this.offset;
    return this.vertical ? { x, y: index * this.#length } : { x: index * this.#length, y };
  }
}
