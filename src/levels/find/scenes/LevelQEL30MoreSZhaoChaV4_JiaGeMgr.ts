import { LabelUtils } from '#framework';
import type { LevelQEL30MoreSZhaoChaV4_Parent as Level } from './LevelQEL30MoreSZhaoChaV4_Parent.ts';

/** A level's counter. It counts at once; its label, if the scene has one, may follow later. */
export class LevelQEL30MoreSZhaoChaV4_JiaGeMgr {
  readonly level: Level;
  _curJiaGe: number;

  constructor(level: Level) {
    this.level = level;
    this._curJiaGe = level.getInitialPrice();
    this.refreshPriceLabel2();
  }

  getCurJiaGe(): number {
    return this._curJiaGe;
  }
  changeCurJiaGe(delta: number, delay = 0): void {
    this._curJiaGe += delta;
    this.level.scheduleOnce(() => this.refreshPriceLabel2(), delay);
  }
  refreshPriceLabel2(): void {
    const label = this.level.priceLabel2;
    if (label) LabelUtils.setString(label, `${this._curJiaGe}`);
  }
}
