import { WriteLevel_TextParentFS } from '../../mixins/WriteLevel_TextParentFS.ts';
import { LevelQEL30MoreSZhaoChaV3_Parent } from './LevelQEL30MoreSZhaoChaV3_Parent.ts';

/** The same as an office level: under the office's bar, and drawn to the edges of every screen. */
export class LevelQEL30MoreSZhaoChaV3_ParentFS extends WriteLevel_TextParentFS(LevelQEL30MoreSZhaoChaV3_Parent) {
  initDataMember(): void {
    this.setMapMaxWidth(Number.POSITIVE_INFINITY);
    super.initDataMember();
  }
  getCanReturnAutoResetMapMaxWidth(): boolean {
    return true;
  }
  /** That bar always has one. */
  askForAddTimeBtn(): void {}

  /** Of the first step that is still to do. */
  getCurrNewTipsInfo(): string {
    return this.showIdxList.map(key => this.dynamicTipsData![key]).find(step => !step.isDone)?.tips ?? '';
  }
}
