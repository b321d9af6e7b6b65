/*
 * Plays the five-ring animation when a play other than the single-ring one starts, and tells the
 * view when it begins and when it is hidden again.
 */
import { animate } from '#engine';
import { DBone2DUtils, qel } from '#framework';
import { TCVBaseMgr } from '../TCVBaseMgr.ts';
import { ThrowCirclePlayType } from '../ThrowCircleConst.ts';

/** The flourish before five rings; nobody throws while it lasts. */
export class TCVSkeMgr extends TCVBaseMgr {
  handlerThrowCircleGameStart(playType: number): void {
    const { nodeFlourish: flourish, skeFiveCircle } = this.dd;
    // A start that comes during the flourish is dropped, so neither event is doubled.
    if (playType === ThrowCirclePlayType.PlayWithCircle1 || flourish.active) return;
    this.view.emit('ThrowCirclePlayFiveCircleAnimation');
    flourish.active = true;
    qel.AudioCtrl.playSound('RingFive');
    DBone2DUtils.playOnce(skeFiveCircle, 'play', () =>
      animate(flourish, 0.5, () => {
        flourish.active = false;
        this.view.emit('ThrowCirclePlayFiveCircleAnimationFinish');
      }),
    );
  }
}
