/*
 * Keeps a window of rows in step with the scroll offset of a long list. The content gets the
 * height of the full list, so the offset tells which indexes are seen; rows that leave this range
 * go to a pool and serve the indexes that enter. The first call binds the scrolling and switches
 * the layout off, since each row's position is computed here.
 */
import { copy, Layout, type Node, NodePool, ScrollView } from '#engine';
import { type Fill, TemplateList, viewOf } from './TemplateList.ts';

/** A long list with few nodes: only the rows that are seen exist, and they are used again and again. */
export class ComScrollviewVShowInInnerMask<T = any> extends TemplateList<T> {
  readonly #spare = new NodePool();
  readonly #rows = new Map<number, Node>();
  #range: [begin: number, end: number] = [-2, -2];
  #view!: ScrollView;
  #gap = 5;
  /** How many frames lie between two rows of the first fill; 0: all at once. */
  #frames = 0;
  #isSplit = false;

  initialize(node: Node, configs: readonly T[], fill?: Fill<T>, spaceY = 5): void {
    const { content } = this;
    if (!this.#view) {
      this.#view = viewOf(node, ScrollView);
      this.clear();
      node.on('scrolling', () => this.refreshShowing(), this);
      const layout = content.getComponent(Layout);
      if (layout) layout.enabled = false;
    }
    this.configs = configs;
    this.fill = fill;
    this.#gap = spaceY ?? 0;
    const { offset, isMoving } = this.#view;
    content.height = this.#pitch * configs.length;
    // what grows around its middle would have moved the list
    if (!isMoving) this.#view.scrollToOffset(offset);
    // Forced, because new configs can leave the range as it was.
    this.refreshShowing(true);
  }
  /** The first fill may take its time: a row every so many frames. */
  setNeedSplitFrme(isSplit: boolean, frames: number): void {
    if (this.#isSplit || !isSplit) return;
    this.#isSplit = true;
    this.#frames = frames;
  }
  onDestroy(): void {
    super.onDestroy();
    this.#spare.clear();
  }

  refreshShowing(isForced = false): void {
    const begin = this.getBeginIndex();
    const end = this.getEndIndex(begin);
    const [oldBegin, oldEnd] = this.#range;
    if (!isForced && begin === oldBegin && end === oldEnd) return;
    // Stored before any row is shown, since a delayed row checks it.
    this.#range = [begin, end];
    for (const [index, row] of this.#rows) {
      if (index >= begin && index <= end) continue;
      this.#rows.delete(index);
      this.#spare.put(row);
    }
    const frames = this.#frames;
    // Used up by one fill; rows that come with later scrolling are shown at once.
    this.#frames = 0;
    for (let index = begin; index <= end; index++) {
      // With a gap of 3 frames, the fourth row comes after 9/60 seconds.
      if (frames && index > begin) this.scheduleOnce(() => this.#show(index), ((index - begin) * frames) / 60);
      else this.#show(index);
    }
  }

  getBeginIndex(): number {
    return Math.max(0, Math.floor(this.#view.offset.y / this.#pitch));
  }
  getEndIndex(begin: number): number {
    // An offset of 290 with rows of 100 in a mask of 550 gives 2 to 8; the extra row fills the
    // space that a partly hidden first one leaves. For an empty list the end is -1, so no row is
    // shown.
    return Math.min(this.configs.length - 1, begin + Math.floor(this.getMaskCanSeeLen() / this.#pitch + 1));
  }
  getMaskCanSeeLen(): number {
    return this.content.parent!.height;
  }
  getYByIndex(index: number): number {
    const { y, height } = this.content.ownBox;
    // Counted down from the content's top edge: at a pitch of 100 and an anchor of 0.5, row 2 lies
    // 250 below it.
    return y + height + (this.template.anchorY - index - 1) * this.#pitch;
  }

  get #pitch(): number {
    return this.template.height + this.#gap;
  }
  #show(index: number): void {
    const [begin, end] = this.#range;
    // The list may have been scrolled on since this row was scheduled.
    if (index < begin || index > end) return;
    let row = this.#rows.get(index);
    if (!row) {
      row = this.#spare.get() ?? copy(this.template);
      this.#rows.set(index, row);
      this.content.addChild(row);
    }
    row.position = { x: this.template.x, y: this.getYByIndex(index) };
    this.fill?.(row, this.configs[index], index);
  }
}
