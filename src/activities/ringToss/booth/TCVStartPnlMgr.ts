import { LabelUtils, qel } from '#framework';
import { AdConst, watchVideo } from '#host';
import { TCVBaseMgr } from '../TCVBaseMgr.ts';
import { ThrowCirclePlayType } from '../ThrowCircleConst.ts';
import type { ThrowCircleView } from '../ThrowCircleView.ts';

const { PlayWithCircle1, PlayWithCircle5 } = ThrowCirclePlayType;

/** The choice between one ring and five. It is away while a finger charges: a ring that lies ready needs no choice. */
export class TCVStartPnlMgr extends TCVBaseMgr {
  constructor(view: ThrowCircleView) {
    super(view);
    const mgr = qel.ThrowCircleMgr;
    view.onClick(this.dd.btnPlay, () => mgr.requirePlay(PlayWithCircle1));
    view.onClick(this.dd.btnAdPlay, () =>
      watchVideo(AdConst.Type.ThrowCircle5Circles, () => mgr.requirePlay(PlayWithCircle5)),
    );
    this.#offerFreePlay();
    this.on('ThrowCircleThrowCircleSuc', this.#offerFreePlay);
    this.on('ThrowCircleAddFreeTimesSuc', this.#offerFreePlay);
    this.on('ThrowCircleTouchStart', () => (this.dd.nodeStartPnl.active = false));
    this.on('ThrowCircleTimeTooShort', () => (this.dd.nodeStartPnl.active = !mgr.isPlayTaken()));
    this.on('ThrowCirclePlayFinish', () => (this.dd.nodeStartPnl.active = true));
  }
  handlerThrowCircleGameReady(): void {
    this.dd.nodeStartPnl.active = true;
  }
  handlerThrowCircleGameStart(): void {
    this.dd.nodeStartPnl.active = false;
  }
  #offerFreePlay(): void {
    this.dd.btnPlay.active = qel.ThrowCircleMgr.getFreePlayTimes() > 0;
  }

  // The booth never runs out of boxes or rings, so the buttons of these two stay hidden.
  bindRestock(): void {
    this.view.onClick(this.dd.btnAddReward, () =>
      watchVideo(AdConst.Type.ThrowCircleAddFreeTimes, () => qel.ThrowCircleMgr.requireAddAward()),
    );
  }
  refreshPayToAddTime(): void {
    const mgr = qel.ThrowCircleMgr;
    LabelUtils.setString(this.dd.labBtnPayToAddTimeTop, `购买${mgr.getPayAddPlayTimes()}个圈`);
    qel.IconMgr.loadItemIcon(this.dd.sprBtnPayToAddTimeIcon, mgr.getCostItemId());
    LabelUtils.setString(this.dd.labBtnPayToAddTimeBottom, mgr.getPayToAddTimeCost().formatString());
  }
}
