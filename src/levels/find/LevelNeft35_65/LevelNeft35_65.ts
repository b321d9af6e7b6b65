import { Office } from '../../base/picture/Office.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import { LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk399 as Script } from './LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk399.ts';
import { places } from './places.ts';
import { hint, lines, spokenLeft, tips } from './words.ts';

/** The script speaks these itself, when there is something to see. */
const lateLines = [3, 8];

/** Office 5: two women were swapped in the cradle. What spoils goes to the left one, what helps to the right one. */
export class LevelNeft35_65 extends Office('LevelNeft35_65', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag, places, {
  mubu: 'level399_black',
}) {
  createTips = () => tipsAndHints(tips, Array(7).fill(hint));
  answers = tips.map((_, i) => ({ tipsKey: `${i + 1}`, soundID: lateLines.includes(i) ? '-1' : `${i}` }));
  createSayCfg = () => {
    const bubbleOf = ({ id }: (typeof lines)[0]) =>
      id === 'start' ? this.bubble : spokenLeft.includes(id) ? this.bubbleMan : undefined;
    return { defaultBubbleNode: this.bubbleWoman, sayCfg: this.voiced(lines, bubbleOf) };
  };
  createMapOtherImg = () => new Script(this);
}
