import { animate, type Node, type Point, Sprite, set, stopAnimations, to } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { BaseComponent, Item2DUtils, qel, RandomUtils, TipsUtils, ViewInfo } from '#framework';
import { StreetStallConst } from './StreetStallConst.ts';
import type { StreetStallRoleCtrl } from './StreetStallRoleCtrl.ts';

const patience = StreetStallConst.Time.korvinDelayTime;

/** A customer: walks up, asks for a good, waits a while and walks on. */
export class ComStreetStallRole extends BaseComponent {
  declare dd: Nodes<'ComStreetStallRole'>;

  #ctrl!: StreetStallRoleCtrl;
  /** None while he waits in the pool. */
  #roleId: number | null = null;
  #demand: number | null = null;
  #stopX = 0;
  #endX = 0;
  #speed = 0;
  #loop = '';

  /** One who comes out of the pool again is ready. */
  initialize(ctrl: StreetStallRoleCtrl): void {
    if (this.#ctrl) return;
    this.#ctrl = ctrl;
    this.autoSearchNode();
    this.eventOn('StreetStallConstRoleMoveOut', id => id === this.#roleId && this.#walkOut());
    this.eventOn('StreetStallConstRoleStopMove', id => id === this.#roleId && this.#wait());
    this.onClick(this.dd.bubble, this.#buy);
  }

  roleAnimFun(start: Point, layerIndex: number, poolKey: string): void {
    const ctrl = this.#ctrl;
    this.node.position = start;
    this.node.scaleX = start.x >= 0 ? 1 : -1;
    this.#endX = ctrl.getRoleEndPos(start).x;
    this.#speed = ctrl.getRoleSpeed();
    this.#roleId = ctrl.makeRoleId(layerIndex, poolKey);
    this.#stopX = this.isKorvin() ? this.#along(0.5) : this.#findRoom();
    this.#demand = this.isKorvin() ? null : ctrl.getRoleDemand();
    ctrl.addRoleList(this.#roleId, this, poolKey);
    this.#walk(this.#stopX, () => this.#arrive());
  }
  #along(share: number): number {
    return this.node.x + (this.#endX - this.node.x) * share;
  }
  /** Of a few places by chance, the one where his bubble is farthest from the others'. */
  #findRoom(): number {
    const taken = this.#ctrl.getAskers().map(other => other.#bubbleAt(other.#stopX));
    const room = (x: number) => Math.min(this.dd.bubble.width, ...taken.map(at => Math.abs(at - this.#bubbleAt(x))));
    const places = Array.from({ length: 8 }, () => this.#along(RandomUtils.randFloat(0.2, 0.4)));
    return places.reduce((best, x) => (room(x) > room(best) ? x : best));
  }
  #bubbleAt(x: number): number {
    return x + this.dd.bubble.x * this.node.scaleX;
  }
  #arrive(): void {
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
    this.#demand = null;
    this.hideBubble();
    this.#walk(this.#endX, () => {
      this.#ctrl.removeRoleList(this.#roleId!);
      this.#roleId = null;
    });
  }
  #walk(x: number, done: () => void): void {
    this.#begin('walk');
    animate(this.node, to(Math.abs(x - this.node.x) / this.#speed, { x }), done);
  }
  #begin(loop: 'walk' | 'idle'): void {
    stopAnimations(this.node);
    const figure = this.dd.ske.getComponent(TrackSkeleton)!;
    // the steps keep up with the ground
    figure.timeScale = loop === 'walk' ? this.#speed / 190 : 1;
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
    if (Item2DUtils.isZeroToItemNum(this.#demand)) {
      TipsUtils.showTipsWithAnim('货品已卖完');
      return this.#walkOut();
    }
    const index = qel.StreetStallDataMgr.getGridIndexByItemId(this.#demand);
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
