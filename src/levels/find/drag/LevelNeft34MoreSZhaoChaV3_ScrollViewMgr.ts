import { animate, type Component, Layout, type Node, ScrollView, to } from '#engine';

/** A row of slots that are filled from the left, and that scrolls to the one whose turn it is. */
export class LevelNeft34MoreSZhaoChaV3_ScrollViewMgr {
  readonly level: Component;
  readonly #strip: Node;
  readonly _content: Node;
  readonly _view: Node;
  readonly _itemArr: Node[];
  /** Where the first slot and the last one in view lie at the start. From the view, which moves with the screen's size. */
  readonly _firstPosX: number;
  readonly _lastPosX: number;
  _curItemIndex = 0;
  _animTime = 0.5;
  _offsetX = 0;
  _fullCb?: () => void;

  constructor(level: Component, strip: Node) {
    this.level = level;
    this.#strip = strip;
    const [content, view] = [strip.find('content')!, strip.find('view')!];
    const slots = [...content.children];
    [this._content, this._view, this._itemArr] = [content, view, slots];
    content.setAnchor(0, content.anchorY);
    content.x = -view.width / 2;
    const layout = content.getComponent(Layout);
    layout?.updateLayout();
    const inView = Math.floor(view.width / ((slots[0]?.width ?? 90) + (layout?.spacingX ?? 5)));
    this._firstPosX = slots[0] ? this.#xOf(slots[0]) : 0;
    this._lastPosX = inView > 0 && inView < slots.length - 1 ? this.#xOf(slots[inView - 1]) : 0;
  }
  #xOf(slot: Node): number {
    return this._view.toLocal(slot.worldPosition).x;
  }

  getCurItem(): Node | undefined {
    return this._itemArr[this._curItemIndex];
  }
  setOffsetX(x: number): void {
    this._offsetX = x;
  }
  setFullCb(cb: () => void): void {
    this._fullCb = cb;
  }
  checkIsFull(): boolean {
    return this._curItemIndex >= this._itemArr.length;
  }
  /** It is not wholly in view. */
  checkIsColliderBorder(slot: Node): boolean {
    return Math.abs(this.#xOf(slot)) + slot.width / 2 > this._view.width / 2 + 0.01;
  }
  getCurItemBorderData(): [crosses: boolean, side: '' | 'left' | 'right', slot?: Node] {
    const slot = this.getCurItem();
    if (!slot || !this.checkIsColliderBorder(slot)) return [false, '', slot];
    return [true, this.#xOf(slot) < 0 ? 'left' : 'right', slot];
  }

  /** Brings the current slot into view; one that comes from the right goes `extra` further. */
  resetViewPos(advance = true, extra = 0): void {
    // a strip that still glides from the player's finger would carry the slot away again
    this.#strip.getComponent(ScrollView)?.stop();
    const [crosses, side, slot] = this.getCurItemBorderData();
    if (crosses) {
      const aim = side === 'left' ? this._firstPosX : this._lastPosX + (this._offsetX || extra);
      animate(this._content, to(this._animTime, { x: this._content.x + aim - this.#xOf(slot!) }, 'quadOut'));
    }
    if (advance) this._curItemIndex++;
    this.level.scheduleOnce(() => this.checkIsFull() && this._fullCb?.(), this._animTime);
  }
}
