import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import { LevelQEL30ZhaoCha_TimeMgr } from './LevelQEL30ZhaoCha_TimeMgr.ts';

/** The clock of the story levels: it is told its form and its seconds first, and shows them on request. */
export class LevelNeftTimeNodeMgr extends LevelQEL30ZhaoCha_TimeMgr {
  setFormat(needFormat: boolean): void {
    this.setNeedFormat(needFormat);
  }
  setInitTimeNumber(seconds: number): void {
    this.initTime = seconds;
  }
  refreshTimeData(): void {
    this.setInitTime(this.initTime);
  }

  showAddTimeBtn(): void {
    this.level.emit(LOEventName.LevelNeedAddTimeBtn);
  }
  /** For a level without a time limit. */
  hideTimeNode(): void {
    this.setIsForbidden(true);
    this.count.hide();
  }
  getTimeMgr(): LevelQEL30ZhaoCha_TimeMgr {
    return this;
  }
}
