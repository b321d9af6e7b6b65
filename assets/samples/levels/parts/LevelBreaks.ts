/*
 * Starts the sentence-breaking puzzle by running the parent kit's steps in turn: data first, then
 * the interface, then the buttons.
 */
import { WriteLevel_Neft_DuanJu } from '#levels/kits/words/WriteLevel_Neft_DuanJu.ts';
import { PlainLevel } from './PlainLevel.ts';

/** A letter from home, written without a single stop. */
export class LevelBreaks extends WriteLevel_Neft_DuanJu(PlainLevel) {
  initGameOnLoad(): void {
    this.initCommonData();
    this.initLevelData();
    this.createEditorUI();
    this.initUIData();
    // The handlers come last, after the interface has been created.
    this.clickSlashBt();
    this.clickSubmitBt();
    this.clickReplayBt();
    this.clickCancelBt();
  }
}
