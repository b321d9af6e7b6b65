/*
 * Joins the place table, the tip texts and a drag script to the simple-drag base class through the
 * Office mixin. The arrow-function fields keep their binding to the level, so they also work when
 * called detached from it.
 */
import { Office } from '../../base/picture/Office.ts';
import { shortAndLong, tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import { LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Fenk7110 as Script } from './LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Fenk7110.ts';
import { places } from './places.ts';
import { tips } from './words.ts';

/** Office 12: twelve notes bring a golden day to the mountain farm of an old couple. Nobody speaks. */
export class LevelNeft35_25 extends Office('LevelNeft35_25', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag, places) {
  static textData = { tips: shortAndLong(tips) };

  createTips = () => tipsAndHints(tips);
  /**
   * The callback runs per entry, so the fourteen answers are separate objects.
   */
  answers = Array.from({ length: 14 }, () => ({ soundID: '-1' }));
  createSayCfg = () => ({ bgSoundName: '', defaultBubbleNode: this.bubble, sayCfg: [] });
  createMapOtherImg = () => new Script(this);
}
