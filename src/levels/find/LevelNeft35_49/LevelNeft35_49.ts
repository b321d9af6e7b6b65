import { Office } from '../../base/picture/Office.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import { LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk334 as Script } from './LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk334.ts';
import { places, twins } from './places.ts';
import { hint, lines, tips } from './words.ts';

/** Office 9: ten good notes turn a couple's ride in a wreck into an outing. A false one spoils it. */
export class LevelNeft35_49 extends Office(
  'LevelNeft35_49',
  LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag,
  places,
  twins,
) {
  mapOtherImgMgr_Yusk334?: Script;
  /** Her socks are on. */
  isHeiSi = false;

  createTips = () => tipsAndHints(tips, [hint]);
  answers = lines.map(({ id }) => ({ soundID: id }));
  createSayCfg = () => ({ defaultBubbleNode: this.bubble, sayCfg: this.voiced(lines) });
  createMapOtherImg = () => (this.mapOtherImgMgr_Yusk334 = new Script(this));
}
