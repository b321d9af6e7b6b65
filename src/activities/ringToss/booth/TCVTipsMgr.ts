/*
 * Switches one hint node on and off as plays start and fingers press.
 */
import { qel } from '#framework';
import { TCVBaseMgr } from '../TCVBaseMgr.ts';
import type { ThrowCircleView } from '../ThrowCircleView.ts';

/** Says how to throw, until the player holds on long enough. */
export class TCVTipsMgr extends TCVBaseMgr {
  constructor(view: ThrowCircleView) {
    super(view);
    this.on('ThrowCircleTouchStart', () => this.#show(false));
    // A ring that lies ready can be pressed before any play is taken; the hint stays away then.
    this.on('ThrowCircleTimeTooShort', () => this.#show(qel.ThrowCircleMgr.isPlayTaken()));
  }
  handlerThrowCircleGameStart(): void {
    this.#show(true);
  }
  handlerThrowCircleGameReady(): void {
    this.#show(false);
  }
  #show(isShown: boolean): void {
    this.dd.nodeTips.active = isShown;
  }
}
