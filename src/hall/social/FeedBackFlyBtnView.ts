import { design, loop, screen } from '#engine';
import {
  BasePopup,
  ComCloseToScreenLeftRightEdgeAtNoTouch,
  ComTouchMoveIsClickWithinSomePix,
  ComTouchMoveIsMoveMoreThanSomePix,
  canvasOf,
  clickSound,
  MathUtils,
  NodeUtils,
  qel,
  TouchUtils,
  ViewInfo,
  WEvent,
} from '#framework';
import { FeedBackEvent } from '#host';

/** A finger that goes further drags. */
const longestTap = 30;

/** Feedback away from home: a button above everything, which can be dragged out of the way. */
export class FeedBackFlyBtnView extends BasePopup {
  declare dd: Nodes<'FeedBackFlyBtnView'>;
  /** How far it stands below its place, off what a level shows there. Once touched, it stays where it is put. */
  #stepDown = 0;
  #isTouched = false;

  fload(): void {
    this.autoSearchNode();
    this.#showAwayFromHome();
    this.eventOn(WEvent.ShowViewBegin, this.#showAwayFromHome);
    this.eventOn(WEvent.CloseView, this.#showAwayFromHome);
  }
  onStart(): void {
    const { btnFly } = this.dd;
    this.node.addComponent(ComTouchMoveIsClickWithinSomePix).initialize(btnFly, longestTap, () => {
      clickSound();
      qel.PopupLemb.showView(ViewInfo.FeedBackView);
    });
    this.node.addComponent(ComTouchMoveIsMoveMoreThanSomePix).initialize(btnFly, longestTap);
    this.node.addComponent(ComCloseToScreenLeftRightEdgeAtNoTouch).initialize(btnFly, 2.5);
    TouchUtils.beginTouch(btnFly, () => {
      this.#isTouched = true;
      this.#stepDown = 0;
    });
    // under the strip also on a long screen, when that had no time to tell its place
    btnFly.y += (screen.height - design.height) / 2;
    this.#place();
    this.schedule(this.#remember, 0.1);
    loop.events.on('resize', this.#place, this);
    this.eventOn(FeedBackEvent.TopUIBtnFeedBackPosRefresh, this.#place);
  }

  #place(): void {
    const place = qel.FeedBackBevoLemb.getFlyBtnPos();
    if (!place) return;
    const ceiling = !this.#isTouched && canvasOf()?.find('nodeFlyBtnCeiling');
    this.#stepDown = ceiling ? Math.max(0, place.y - ceiling.worldPosition.y) : 0;
    NodeUtils.setWorldPos(this.dd.btnFly, place.x, place.y - this.#stepDown);
  }
  #remember(): void {
    const { worldPosition, height } = this.dd.btnFly;
    // a mouse can drag it out of the window
    const y = MathUtils.fixNumberInRange(worldPosition.y + this.#stepDown, [height / 2, screen.height - height / 2]);
    qel.FeedBackBevoLemb.recordFlyBtnPos({ x: worldPosition.x, y });
    this.#place();
  }
  /** Not by the player's place: who goes from home straight to the rich district still counts as at home. */
  #showAwayFromHome(): void {
    this.dd.btnFly.active = !qel.PopupLemb.isViewShowing(ViewInfo.HallHouseView);
  }
}
