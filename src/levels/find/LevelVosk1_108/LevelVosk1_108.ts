/*
 * Ties the wedding hall level together: its tips, the tip that belongs to each answer, its speech
 * settings and the script that changes the pictures.
 */
import { Office } from '../../base/picture/Office.ts';
import { shortAndLong, tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import { LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Yusk210 as Script } from './LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Yusk210.ts';
import { places } from './places.ts';
import { tips } from './words.ts';

/**
 * Indexed by answer, with tips counted from 1. Answer 0 has tip 2, and answer 4 has the last one,
 * 17. The order must stay that of the script's list of changes.
 */
const tipOfAnswer = [2, 1, 3, 4, 17, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16];

/** Office 21: seventeen ingots turn a flatbread seller's shop into a wedding hall. */
export class LevelVosk1_108 extends Office('LevelVosk1_108', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag, places) {
  static textData = { tips: shortAndLong(tips, 4) };

  createTips = () => tipsAndHints(tips);
  answers = tipOfAnswer.map(tip => ({ tipsKey: `${tip}` }));
  createSayCfg = () => ({ defaultBubbleNode: this.bubbleMan, sayCfg: [] });
  createMapOtherImg = () => new Script(this);
}
