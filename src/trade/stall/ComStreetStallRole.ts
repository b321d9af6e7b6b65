/*
 * Moves one customer through his visit and reuses him for the next. `roleAnimFun` sets him up and
 * sends him to his stop; `#arrive` lets him wait there with a bubble, or leave at once if his good
 * is no longer on the stall. `#walkOut` ends the visit from wherever he is and gives him back to
 * the controller. Walking and waiting are both animations on his node, so starting one cancels the
 * other. Korvin asks for no good and opens an event view instead.
 */
import { animate, clock, type Node, type Point, Sprite, set, stopAnimations, to } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { BaseComponent, Item2DUtils, qel, RandomUtils, TipsUtils, ViewInfo } from '#framework';
import { StreetStallConst } from './StreetStallConst.ts';
import type { StreetStallRoleCtrl } from './StreetStallRoleCtrl.ts';

const patience = StreetStallConst.Time.korvinDelayTime;
/** From a row to the next before it: the bubbles of each have a height of their own. */
const bubbleStep = { x: -8, y: -20 };
/** Across a bubble. */
const bubbleSize = 120;

/** A customer: walks up, asks for a good, waits a while and walks on. */
export class ComStreetStallRole extends BaseComponent {
  declare dd: Nodes<'ComStreetStallRole'>;

  #ctrl!: StreetStallRoleCtrl;
  /** None while he waits in the pool. */
  #roleId: number | null = null;
  #demand: number | null = null;
  #bubblePlace!: Point;
  #stopX = 0;
  /** By `clock.elapsed`. */
  #stopTime = 0;
  #endX = 0;
  #speed = 0;
  #loop = '';

  /** One who comes out of the pool again is ready. */
  initialize(ctrl: StreetStallRoleCtrl): void {
    if (this.#ctrl) return;
    this.#ctrl = ctrl;
    this.autoSearchNode();
    this.#bubblePlace = this.dd.bubble.position;
    // These events reach all customers, so each compares the id with his own; one in the pool has
    // null and stays still.
    this.eventOn('StreetStallConstRoleMoveOut', id => id === this.#roleId && this.#walkOut());
    this.eventOn('StreetStallConstRoleStopMove', id => id === this.#roleId && this.#wait());
    this.onClick(this.dd.bubble, this.#buy);
  }

  roleAnimFun(start: Point, layerIndex: number, poolKey: string): void {
    const ctrl = this.#ctrl;
    this.#dress(ctrl.getOutfits(poolKey));
    // Counted from the place noted in `initialize`, not from the current one, or the shift would
    // grow with each visit. Row 2 moves the bubble by -16 and -40.
    const { x, y } = this.#bubblePlace;
    this.dd.bubble.position = { x: x + layerIndex * bubbleStep.x, y: y + layerIndex * bubbleStep.y };
    this.node.position = start;
    this.node.scaleX = start.x >= 0 ? 1 : -1;
    this.#endX = ctrl.getRoleEndPos(start).x;
    this.#speed = ctrl.getRoleSpeed();
    // The order matters from here: `isKorvin` needs the id, `#timeAt` the speed, and `#along` the
    // start and end. `#stopX` and `#stopTime` are set before `addRoleList`, because other
    // customers read both when they look for room.
    this.#roleId = ctrl.makeRoleId(layerIndex, poolKey);
    this.#stopX = this.isKorvin() ? this.#along(0.5) : this.#findRoom();
    this.#stopTime = this.#timeAt(this.#stopX);
    this.#demand = this.isKorvin() ? null : ctrl.getRoleDemand();
    ctrl.addRoleList(this.#roleId, this, poolKey);
    this.#walk(this.#stopX, () => this.#arrive());
  }
  /** Unlike the others of his kind, as long as there are outfits. */
  #dress(worn: string[]): void {
    const figure = this.#figure;
    // Once all outfits are worn, any of them may be worn twice.
    const free = figure.skinNames.filter(name => !worn.includes(name));
    figure.skins = [RandomUtils.randArrayVal(free.length ? free : figure.skinNames)!];
  }
  getOutfit(): string {
    return this.#figure.skins[0];
  }
  get #figure(): TrackSkeleton {
    return this.dd.ske.getComponent(TrackSkeleton)!;
  }
  #along(share: number): number {
    // From 600 to -600, a share of 0.5 is the middle at 0, while 0.2 to 0.4 lies between 360 and
    // 120.
    return this.node.x + (this.#endX - this.node.x) * share;
  }
  /** Of some places by chance, the first where his bubble covers none of those that show meanwhile. */
  #findRoom(): number {
    const askers = this.#ctrl.getAskers();
    const room = (x: number) => {
      const [here, time] = [this.#bubbleAt(x), this.#timeAt(x)];
      // A bubble shows for `patience` seconds from the stop, so two of them overlap in time only
      // if the stops lie closer together than that. The clock counts milliseconds, hence the 1000.
      const others = askers.filter(other => Math.abs(other.#stopTime - time) < patience * 1000);
      const taken = others.map(other => other.#bubbleAt(other.#stopX));
      // Capped at the width of a bubble, so all places that are free enough count the same.
      return Math.min(bubbleSize, ...taken.map(({ x, y }) => Math.hypot(x - here.x, y - here.y)));
    };
    const places = Array.from({ length: 40 }, () => this.#along(RandomUtils.randFloat(0.2, 0.4)));
    const rooms = places.map(x => ({ x, room: room(x) }));
    // The strict comparison keeps the earliest among equals, so the first place with the full 120
    // wins. If none has it, the one farthest from its nearest bubble does.
    return rooms.reduce((best, place) => (place.room > best.room ? place : best)).x;
  }
  #timeAt(x: number): number {
    // 240 units at a speed of 120 take 2 seconds, so 2000 is added.
    return clock.elapsed() + (Math.abs(x - this.node.x) / this.#speed) * 1000;
  }
  #bubbleAt(stopX: number): Point {
    const { x, y } = this.dd.bubble;
    // In world coordinates, so that customers under different parents can be compared. The offset
    // turns with the way he faces.
    return this.node.parent!.toWorld({ x: stopX + x * this.node.scaleX, y });
  }
  #arrive(): void {
    // His good was chosen at the start of the walk and may have left the stall since.
    if (!this.isKorvin() && !qel.StreetStallDataMgr.isItemOnStoreById(this.#demand)) return this.#walkOut();
    this.#wait();
    if (this.isKorvin()) qel.PopupLemb.show(ViewInfo.StreetStallEventView);
    else this.showBubble();
  }
  #wait(): void {
    this.#begin('idle');
    animate(this.node, patience, () => this.#walkOut());
  }
  #walkOut(): void {
    // First of all, so that a tap on the bubble or a late `showBubble` finds nothing to ask for.
    this.#demand = null;
    this.hideBubble();
    this.#walk(this.#endX, () => {
      // Needs the id, so it is forgotten only afterwards.
      this.#ctrl.removeRoleList(this.#roleId!);
      this.#roleId = null;
    });
  }
  #walk(x: number, done: () => void): void {
    this.#begin('walk');
    animate(this.node, to(Math.abs(x - this.node.x) / this.#speed, { x }), done);
  }
  #begin(loop: 'walk' | 'idle'): void {
    // Also cancels the pending end of a wait or walk, so an early leave isn't followed by a second
    // one.
    stopAnimations(this.node);
    const figure = this.#figure;
    // the steps keep up with the ground
    figure.timeScale = loop === 'walk' ? this.#speed / 190 : 1;
    // Walking on from a walk keeps the steps going instead of starting them over.
    if (loop !== this.#loop) figure.setAnimation(loop, true);
    this.#loop = loop;
  }

  showBubble(): void {
    if (this.#demand === null) return;
    const { bubble, sprIcon, sprCircle } = this.dd;
    bubble.active = true;
    animate(bubble, set({ scale: 0.3 }), to(0.25, { scale: 1 }, 'backOut'));
    // whichever way he faces, these aren't mirrored
    sprIcon.scaleX = sprCircle.scaleX = this.node.scaleX;
    qel.IconMgr.loadItemIcon(sprIcon, this.#demand);
    const ring = sprCircle.getComponent(Sprite)!;
    // The ring runs on its own component, which stopping the node's animations doesn't reach. It
    // drains in the same time as the wait lasts.
    stopAnimations(ring);
    animate(ring, set({ fillRange: 1 }), to(patience, { fillRange: 0 }));
    this.emit('StreetStallConstRoleSendDemand', this.#demand);
  }
  hideBubble(): void {
    this.dd.bubble.active = false;
  }
  isShowingBubble(): boolean {
    return this.dd.bubble.active;
  }
  #buy(): void {
    if (this.#demand === null) return;
    // Sold out while he waited: the player is told, and he leaves without buying.
    if (Item2DUtils.isZeroToItemNum(this.#demand)) {
      TipsUtils.showTipsWithAnim('货品已卖完');
      return this.#walkOut();
    }
    const index = qel.StreetStallDataMgr.getGridIndexByItemId(this.#demand);
    // If the good is on no grid now, nothing happens and he goes on waiting. Otherwise the sale is
    // left to whoever listens, and the wait isn't ended here.
    if (index !== null) this.emit('StreetStallConstClickSellItem', index, this);
  }

  getDemandWithItemId(): number | null {
    return this.#demand;
  }
  getSprItemNode(): Node {
    return this.dd.sprIcon;
  }
  isKorvin(): boolean {
    return this.#roleId === StreetStallConst.RoleID.Korvin;
  }
}
