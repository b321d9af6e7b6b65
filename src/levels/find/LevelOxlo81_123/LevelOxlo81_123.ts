import { Office } from '../../base/picture/Office.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import { LevelOxlo81MoreSZhaoChaV3_MapOtherImgMgr_Yusk369 as Script } from './LevelOxlo81MoreSZhaoChaV3_MapOtherImgMgr_Yusk369.ts';
import { places } from './places.ts';
import { lines, misdirect, tips } from './words.ts';

// biome-ignore format: many on a line
const spots = [
  'dog_11', 'mouse_11', 'level369_bk_11', 'level369_staircase_11', 'level369_red_paint_11', 'level369_chit_11', 'nv_11',
  'level369_bk2_11', 'level369_sofa_11', 'level369_window_11', 'nan_311',
];

/** Office 11: eleven stacks of money put a young woman's attic in order, if none goes to her boyfriend. */
export class LevelOxlo81_123 extends Office('LevelOxlo81_123', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag, places) {
  createTips = () => tipsAndHints(tips, [misdirect]);
  answers = spots.map((nodeName, key) => ({ nodeName, tipsKey: `${key + 1}` }));
  createSayCfg = () => {
    const bubbles = [this.bubbleGirl, this.bubbleGirl2, this.bubbleGirl3];
    return { defaultBubbleNode: this.bubble, sayCfg: this.voiced(lines, (_, i) => bubbles[i]) };
  };
  createMapOtherImg = () => new Script(this);
}
