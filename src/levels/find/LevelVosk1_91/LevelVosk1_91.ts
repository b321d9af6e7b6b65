/*
 * Sets up the fourteen answers with their tips and dresses the couple for the start; the script
 * class later changes them back into outfit 0.
 */
import type { Node } from '#engine';
import { Office } from '../../base/picture/Office.ts';
import { shortAndLong, tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import { LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Yusk179 as Script } from './LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Yusk179.ts';
import { places, wardrobe } from './places.ts';
import { tips } from './words.ts';

/**
 * The position is the answer and the value its tip: answer 7 uses tip 9, and answer 13 uses tip 8.
 */
const tipOfAnswer = [1, 2, 3, 4, 5, 6, 7, 9, 10, 11, 12, 14, 13, 8];

/** Office 6: fourteen IOUs take back what a couple bought on credit. */
export class LevelVosk1_91 extends Office('LevelVosk1_91', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag, places) {
  static textData = { tips: shortAndLong(tips, 4) };

  createTips = () => tipsAndHints(tips);
  answers = tipOfAnswer.map((tip, key) => ({ soundID: `1-${key}`, tipsKey: `${tip}` }));
  createSayCfg = () => ({ defaultBubbleNode: this.bubbleMan, sayCfg: [] });
  createMapOtherImg = () => new Script(this);

  initFinishCb(): void {
    super.initFinishCb();
    this.initPeopleStatus();
  }
  initPeopleStatus(): void {
    // He starts in outfit 1 and she in outfit 2, so the two are dressed separately.
    this.dress(this.skeMan, 1);
    this.DBW.changeSolt(this.skeWoman, 'shouhuan', -1);
    this.dress(this.skeWoman, 2);
  }
  /** Outfit 0 is the plain one. */
  dress(figure: Node, outfit: number): void {
    // Both figures use the same slot names, so one index changes the full set at once.
    for (const slot of Object.keys(wardrobe)) this.DBW.changeSolt(figure, slot, outfit);
  }
}
