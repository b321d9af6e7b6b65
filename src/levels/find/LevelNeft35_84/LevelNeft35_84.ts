/*
 * Joins the level's places, texts and voices to the script that plays it. The script imports this
 * class only as a type, so the two modules don't load each other in a circle.
 */
import { Office } from '../../base/picture/Office.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import { LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk445 as Script } from './LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk445.ts';
import { places } from './places.ts';
import { hints, lines, tips } from './words.ts';

/** Office 18: a housekeeper and her boss have swapped bodies. Each thing goes to whoever is inside. */
export class LevelNeft35_84 extends Office('LevelNeft35_84', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag, places, {
  '3944_slap3': '3944_slap2',
}) {
  createTips = () => tipsAndHints(tips, hints);
  answers = tips.map(() => ({ soundID: '-1' }));
  /**
   * A line carries its bubble's name, which is looked up as a member of the level, so a new name
   * in the texts needs a node to match.
   */
  createSayCfg = () => ({ defaultBubbleNode: this.bubble, sayCfg: this.voiced(lines, line => this[line.bubble]) });
  createMapOtherImg = () => new Script(this);
}
