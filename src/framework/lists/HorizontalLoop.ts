/*
 * Moves a ring of items past a middle at x 0 and reports the one that comes to rest there. A touch
 * or button chooses an aim and a direction, each tick shifts the items by one distance, and the
 * turn ends when the aim reaches or crosses the middle and the ring is snapped to whole steps.
 * Jumps, drags and turns share one placing method, which wraps items at half the ring and calls
 * back only while neither finger nor turn is active. Subclasses call begin first, then add the
 * items, then scroll to the start.
 */
import { type Node, settings, type Touch, type TouchEvent } from '#engine';
import { qel } from '../core/qel.ts';
import { NodeUtils } from '../nodes/NodeUtils.ts';
import { type Fill, TemplateList } from './TemplateList.ts';

export type OnSelect = (index: number, moveDir: number) => void;

/** Items on a ring: the player drags it or taps beside its middle, and it turns until one stands there. */
export abstract class HorizontalLoop<T = any> extends TemplateList<T> {
  static settings = settings('deltaX', 'scrollSpeed');

  /** From one item to the next. */
  deltaX = 100;
  /** Units a second. */
  scrollSpeed = 300;
  itemArr: Node[] = [];
  protected onSelect?: OnSelect;
  protected finger: Touch | null = null;
  /** Where the step buttons are found unless they are given. */
  protected buttonNames = ['btnLeft', 'btnRight'];
  #left: Node | null = null;
  #right: Node | null = null;
  #hasMoved = false;
  #isTurning = false;
  #current = 0;
  #aim = 0;
  /** 1 brings the item before to the middle, -1 the next one. */
  #dir = 1;

  protected abstract placed(item: Node, index: number): void;
  protected dragged(_touch: Touch): void {}

  protected begin(configs: readonly T[], fill?: Fill<T>, onSelect?: OnSelect, selectIndex = 0): void {
    this.configs = configs;
    this.fill = fill;
    this.onSelect = onSelect;
    this.#current = selectIndex;
    this.#isTurning = false;
    this.itemArr = [];
    this.unscheduleAll();
    // Listeners of an earlier call go first, or one touch would be handled twice.
    for (const node of [this.content, this.getBtnScrollLeft(), this.getBtnScrollRight()]) node?.offReceiver(this);
    this.clear();
    qel.TimeLemb.unRegisterTimer(this.onTick, this);
    qel.TimeLemb.registerTimer(this.onTick, this);
  }
  protected addItem(index: number): void {
    const item = this.makeRow(index);
    item.x = this.deltaX * (index - 1);
    this.itemArr[index] = this.content.addChild(item);
  }
  protected bindTouch(): void {
    const { content } = this;
    content.on('touch-start', this.#start, this);
    content.on('touch-move', this.#move, this);
    content.on('touch-end', this.#release, this);
    content.on('touch-cancel', this.#release, this);
  }
  protected bindButtons(): void {
    this.getBtnScrollLeft()?.on('touch-start', this.scrollToLeft, this);
    this.getBtnScrollRight()?.on('touch-start', this.scrollToRight, this);
  }
  onDestroy(): void {
    super.onDestroy();
    qel.TimeLemb?.unRegisterTimer(this.onTick, this);
  }

  setBtnScrollLeft(node: Node | null): void {
    this.#left = node;
  }
  getBtnScrollLeft(): Node | null {
    // After null was set, the next call searches by name again.
    this.#left ??= NodeUtils.seekC(this.node, this.buttonNames[0]);
    return this.#left;
  }
  setBtnScrollRight(node: Node | null): void {
    this.#right = node;
  }
  getBtnScrollRight(): Node | null {
    this.#right ??= NodeUtils.seekC(this.node, this.buttonNames[1]);
    return this.#right;
  }

  getCurrentIndex(): number {
    return this.#current;
  }
  setCurrentIndex(index: number): void {
    this.#current = index;
  }
  getMoveDir(): number {
    return this.#dir;
  }
  setMoveDir(dir = 1): void {
    this.#dir = dir;
  }
  getMoveAim(): number {
    return this.#aim;
  }
  setMoveAim(index: number): void {
    this.#aim = index;
  }
  getIsMoveingX(): boolean {
    return this.#isTurning;
  }
  setIsMoveingX(isTurning: boolean): void {
    this.#isTurning = isTurning;
  }
  getIsTouching(): boolean {
    return !!this.finger;
  }

  scrollTo(index: number, animate = true): void {
    // An index without an item changes nothing, not even the current index.
    if (!this.itemArr[index]) return;
    // Here the current index changes as the turn starts; after a drag or a tap it changes only
    // when the turn ends.
    this.#current = this.#aim = index;
    if (animate) this.#isTurning = true;
    else for (const i of this.itemArr.keys()) this.#place(i, (i - index) * this.deltaX);
  }
  scrollToLeft(): void {
    this.#step(1);
  }
  scrollToRight(): void {
    this.#step(-1);
  }
  #step(dir: number): void {
    this.#dir = dir;
    this.scrollTo(this.#near(-dir));
  }
  /** The item so many places from the current one. */
  #near(steps: number): number {
    const { length } = this.itemArr;
    // The second remainder lifts negative results: one back from 0 among 5 items is -1, then 4.
    return (((this.#current + steps) % length) + length) % length;
  }

  updateItemArrPosition(from: number, to: number): void {
    for (const [i, item] of this.itemArr.entries()) this.#place(i, item.x + to - from);
  }
  /** The same, to whole units, so that the ring never drifts. */
  fixedItemArrPosition(from: number, to: number): void {
    for (const [i, item] of this.itemArr.entries())
      this.#place(i, Math.round(Math.floor(1000 * (item.x + to - from)) / 1000));
  }
  #place(index: number, x: number): void {
    const item = this.itemArr[index];
    const ring = this.itemArr.length * this.deltaX;
    // One wrap is enough for a shift shorter than the ring: 5 items 100 apart make 500, so an item
    // sent to 300 goes to -200.
    if (x > ring / 2) x -= ring;
    else if (x < -ring / 2) x += ring;
    item.x = x;
    this.placed(item, index);
    if (!this.finger && !this.#isTurning && index === this.#current) this.onSelect?.(index, this.#dir);
  }

  onTick(elapsed: number): void {
    if (this.finger || !this.#isTurning) return;
    const aim = this.itemArr[this.#aim];
    // Kept to tell a crossing by its change of sign. A jump from 240 to -240 is the wrap at the
    // far side of the ring, which the distance check below rules out.
    const before = aim.x;
    const step = this.#dir * elapsed * this.scrollSpeed;
    this.updateItemArrPosition(0, step);
    // until the aim reaches the middle or crosses it; one that stood there goes all the way round
    if (!before || before * aim.x > 0 || Math.abs(aim.x) >= this.deltaX) return;
    // Ended before the ring is snapped, so that placing the current item reports it.
    this.#isTurning = false;
    // The aim has passed the middle by no more than this step, so an item that near is the new
    // current one.
    const middle = this.itemArr.findIndex(item => Math.abs(item.x) <= Math.abs(step));
    if (middle >= 0) this.#current = middle;
    const { x } = this.itemArr[0];
    // All items shift by what item 0 is off: at 203 with a step of 100, each moves by -3.
    this.fixedItemArrPosition(x, this.deltaX * Math.round(x / this.deltaX));
  }

  #start({ touch }: TouchEvent): void {
    // The first finger owns the ring; others are ignored until it is released.
    if (this.finger) return;
    this.finger = touch;
    this.#hasMoved = false;
    this.#isTurning = false;
  }
  #move({ touch }: TouchEvent): void {
    if (touch !== this.finger) return;
    this.#hasMoved = true;
    this.dragged(touch);
    this.updateItemArrPosition(touch.previous.x, touch.current.x);
  }
  #release({ touch }: TouchEvent): void {
    if (touch !== this.finger) return;
    // Freed before a turn begins, since ticks do nothing while a finger is held.
    this.finger = null;
    if (!this.itemArr.length) return;
    if (this.#hasMoved) {
      const places = this.itemArr.map(item => Math.abs(item.x));
      // Of two items equally near, the later index wins.
      const nearest = Math.max(0, places.lastIndexOf(Math.min(...places)));
      this.#turnTo(nearest, this.itemArr[nearest].x < 0 ? 1 : -1);
    } else {
      // Less than half a step from the middle is no move: with a step of 100, a tap at 120 gives 1
      // and one at 30 gives 0.
      const steps = Math.ceil(this.node.toLocal(touch.current).x / this.deltaX - 0.5);
      if (steps) this.#turnTo(this.#near(steps), steps > 0 ? -1 : 1);
    }
  }
  #turnTo(index: number, dir: number): void {
    if (index === this.#current) return;
    this.#aim = index;
    this.#dir = dir;
    this.#isTurning = true;
  }
}
