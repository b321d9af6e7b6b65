import { Log, qel } from '#framework';
import { TCVBaseMgr } from '../TCVBaseMgr.ts';
import type { BoxInfo } from '../ThrowCircleConst.ts';
import type { ThrowCircleView } from '../ThrowCircleView.ts';
import { TCVContainerInfo } from './TCVContainerInfo.ts';

/** Counts the boxes that a throw hit, and has them paid when the last ring lies. */
export class TCVRewardMgr extends TCVBaseMgr {
  #flying = 0;
  #hits: BoxInfo[] = [];

  constructor(view: ThrowCircleView) {
    super(view);
    this.on('ThrowCircleCircleFly', () => this.#flying++);
    this.on('ThrowCircleCircleStop', hits => {
      for (const hit of hits) {
        const info = hit.getComponent(TCVContainerInfo)?.info;
        if (!info) Log.error('TCVRewardMgr 盒子没有信息');
        else if (!this.#hits.includes(info)) this.#count(info);
      }
      if (--this.#flying <= 0) this.#pay();
    });
    this.on('ThrowCircleExtraBoxReward', info => info && this.#count(info));
    this.on('ThrowCirclePlayFinish', this.#forget);
  }
  handlerThrowCircleGameStart(): void {
    this.#forget();
  }
  getHitPlaceList(): number[] {
    return this.#hits.map(hit => hit.place);
  }

  /** Rings that are cleared away in the air never stop. */
  #forget(): void {
    this.#flying = 0;
    this.#hits = [];
  }
  #count(info: BoxInfo): void {
    this.#hits.push(info);
    qel.ThrowCircleMgr.requireAddHitTimes();
  }
  /** What is won now is paid, even if the player leaves or another play begins meanwhile. */
  #pay(): void {
    const isFive = qel.ThrowCircleMgr.isFivePlay();
    const count = this.#hits.length + Number(isFive);
    qel.TimeLemb.delayCallback(() => {
      qel.ThrowCircleMgr.requireThrow(isFive, count);
      if (!count) qel.EventLemb.emit('ThrowCircleRewardFinish');
    }, 1);
  }
}
