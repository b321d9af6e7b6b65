/*
 * Puts the room level together from its places and texts, leaves the course of play to the Script,
 * and speaks the opening line once the set-up is done.
 */
import { Office } from '../../base/picture/Office.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import { LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Yusk212V2 as Script } from './LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Yusk212V2.ts';
import { places } from './places.ts';
import { lines, tips } from './words.ts';

/**
 * The position is the answer and the number its tip. Only the last three differ in order: the
 * doors, answer 11, have tip 13, the window tip 14 and the lamp tip 12.
 */
const tipOfAnswer = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 13, 14, 12];

/** Office 1: fourteen notes make the room of two old people warm. */
export class LevelVosk2_7 extends Office('LevelVosk2_7', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag, places) {
  createTips = () => tipsAndHints(tips);
  answers = tipOfAnswer.map((tip, key) => ({ soundID: `${key}`, tipsKey: `${tip}` }));
  createSayCfg = () => ({ defaultBubbleNode: this.bubbleWoman, sayCfg: this.voiced(lines, () => this.bubble1) });
  createMapOtherImg = () => new Script(this);

  initFinishCb(): void {
    super.initFinishCb();
    this.DBW.changeSolt(this.skeFire, 'wood_2', 0);
    this.sayById('start');
  }
}
