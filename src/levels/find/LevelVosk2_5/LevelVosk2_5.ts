/*
 * Puts the rope level together from its places and texts, and leaves the course of play to the
 * Script.
 */
import { Office } from '../../base/picture/Office.ts';
import { tipsByKey } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2 } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2.ts';
import { LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Orlik83 as Script } from './LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Orlik83.ts';
import { places } from './places.ts';
import { lines, tips } from './words.ts';

/** Office 2: eleven things make a rope long enough for a tourist on a ledge. */
export class LevelVosk2_5 extends Office('LevelVosk2_5', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2, places) {
  createTips = () => tipsByKey(tips);
  /**
   * Tips count from 1 and answers from 0, so tip 7 becomes answer 6 with the line of id 6. Tip 6
   * is missing, so these are keys and not positions in an array.
   */
  answers = Object.fromEntries(
    Object.keys(tips).map(tipsKey => [+tipsKey - 1, { soundID: `${+tipsKey - 1}`, tipsKey }]),
  );
  createSayCfg = () => {
    const bubbles = { man: this.bubbleMan, woman: this.bubbleGirl };
    return { defaultBubbleNode: this.bubbleGirl, sayCfg: this.voiced(lines, ({ speaker }) => bubbles[speaker]) };
  };
  createMapOtherImg = () => new Script(this);
}
