import type { Node } from '#engine';
import type { LevelQEL30MoreSZhaoChaV3_DaAn as DaAn } from './LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import { LevelQEL30MoreSZhaoChaV3_ParentFS } from './LevelQEL30MoreSZhaoChaV3_ParentFS.ts';
import type { LevelQEL30MoreSZhaoChaV4_JiaGeMgr as JiaGeMgr } from './LevelQEL30MoreSZhaoChaV4_JiaGeMgr.ts';

/** An office level with a number on the screen, to which each answer adds its price. */
export class LevelQEL30MoreSZhaoChaV4_Parent extends LevelQEL30MoreSZhaoChaV3_ParentFS {
  declare priceLabel2?: Node;
  /** The level makes it in `initJiaGeMgr`. */
  declare _jiaGeMgr: JiaGeMgr;
  _initialPrice = 0;

  initMgr(): void {
    super.initMgr();
    this.initJiaGeMgr();
  }
  initJiaGeMgr(): void {}
  getJiaGeMgr(): JiaGeMgr {
    return this._jiaGeMgr;
  }
  setInitialPrice(price: number): void {
    this._initialPrice = price;
  }
  getInitialPrice(): number {
    return this._initialPrice;
  }

  /** The script hears of an answer when the counter has already changed. */
  protected countAnswer(scene: number, key: string): void {
    this.getMSceneMgr().addCurDaAnIdxSafe();
    this.changePrice(this.getDaAnMgr().getDaAnScri(scene, key)!);
    this.getDaAnMgr().checkIsAllFullFrame(scene, key);
  }
  changePrice(answer: DaAn): void {
    this.getJiaGeMgr().changeCurJiaGe(answer.getPrice(), answer.getPriceTime());
  }
}
