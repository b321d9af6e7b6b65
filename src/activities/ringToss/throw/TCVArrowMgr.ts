import type { Node } from '#engine';
import { qel } from '#framework';
import { TCVBaseMgr } from '../TCVBaseMgr.ts';
import type { ThrowCircleView } from '../ThrowCircleView.ts';

/** Shows where the ring, or the five, will go. */
export class TCVArrowMgr extends TCVBaseMgr {
  constructor(view: ThrowCircleView) {
    super(view);
    this.on('ThrowCircleAngleChange', angle => {
      // the aim is kept from play to play, so the hidden arrow turns too
      this.dd.arrowOne.angle = this.dd.arrowFive.angle = angle - 90;
      this.#showOwn();
    });
    this.on('ThrowCircleCircleFly', () => this.#show(null));
    this.on('ThrowCirclePlayFinish', this.#backToOne);
    this.on('ThrowCircleTouchStart', this.#backToOne);
  }
  handlerThrowCircleGameStart(): void {
    this.#showOwn();
  }

  #showOwn(): void {
    this.#show(qel.ThrowCircleMgr.isFivePlay() ? this.dd.arrowFive : this.dd.arrowOne);
  }
  #backToOne(): void {
    const mgr = qel.ThrowCircleMgr;
    if (mgr.isFivePlay() ? !mgr.hasFiveToThrow() : mgr.getFreePlayTimes() > 0) this.#show(this.dd.arrowOne);
  }
  #show(shown: Node | null): void {
    for (const arrow of [this.dd.arrowOne, this.dd.arrowFive]) arrow.active = arrow === shown;
  }
}
