import { type AnswerRow, WriteLevel_Neft_ChaiZi_3 } from '#levels/kits/words/WriteLevel_Neft_ChaiZi_3.ts';
import { hidden } from './field.ts';
import { PlainLevel } from './PlainLevel.ts';

/** Four characters are picked out of one, stroke by stroke. Each quarter is a 口 too. */
export class LevelStrokes extends WriteLevel_Neft_ChaiZi_3(PlainLevel) {
  answer_str = '十口王工';
  answer_arr: AnswerRow[] = [
    [[hidden.十], '十'],
    [[hidden.口, [0, 2, 6, 8], [1, 3, 8, 10], [2, 4, 7, 9], [3, 5, 9, 11]], '口'],
    [[hidden.王], '王'],
    [[hidden.工], '工'],
  ];

  initGameOnLoad(): void {
    this.initOnLoad();
    this.initLevelData();
    this.initUIData();
    this.clickFrame();
    this.clickOkBt();
    this.clickReplayBt();
    this.setTips();
  }
}
