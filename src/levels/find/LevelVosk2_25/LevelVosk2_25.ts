import { Office } from '../../base/picture/Office.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2 } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2.ts';
import { LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Yusk416 as Script } from './LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Yusk416.ts';
import { places } from './places.ts';
import { lines, tips } from './words.ts';

/** Office 19: a rich woman pays to look poor before she opens the door to her ex-husband. */
export class LevelVosk2_25 extends Office('LevelVosk2_25', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2, places) {
  createTips = () => tipsAndHints(tips);
  /** The door, which is last, has no line of its own. */
  answers = tips.map((_, key) => ({ tipsKey: `${key + 1}`, ...(key < 10 && { soundID: `${key + 2}` }) }));
  createSayCfg = () => {
    const bubbleOf = ({ speaker }: (typeof lines)[0], i: number) =>
      speaker === 'man' ? (i > 12 ? this.bubbleN3 : this.bubbleN1) : this.bubbleN2;
    return { defaultBubbleNode: this.bubbleN1, sayCfg: this.voiced(lines, bubbleOf) };
  };
  createMapOtherImg = () => new Script(this);
}
