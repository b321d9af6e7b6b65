import { officePictures } from '../../base/picture/officePictures.ts';
import type { SayConfig } from '../../base/voices/LevelOxlo42_Saysystem.ts';
import { WithNodes } from '../../base/WithNodes.ts';
import type { StepTips } from '../../mixins/tips/LevelVosk1DynamicTips.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import type { Answers } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import { LevelOxlo81MoreSZhaoChaV3_MapOtherImgMgr_Yusk369 as Script } from './LevelOxlo81MoreSZhaoChaV3_MapOtherImgMgr_Yusk369.ts';
import { places } from './places.ts';
import { lines, misdirect, tips } from './words.ts';

// biome-ignore format: many on a line
const spots = [
  'dog_11', 'mouse_11', 'level369_bk_11', 'level369_staircase_11', 'level369_red_paint_11', 'level369_chit_11', 'nv_11',
  'level369_bk2_11', 'level369_sofa_11', 'level369_window_11', 'nan_311',
];

/** Office 11: eleven stacks of money put a young woman's attic in order, if none goes to her boyfriend. */
export class LevelOxlo81_123 extends WithNodes('LevelOxlo81_123', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag) {
  static resUtils = officePictures('LevelOxlo81_123', places);

  createTips(): StepTips {
    return tipsAndHints(tips, [misdirect]);
  }
  createDaAnCfg(): Answers {
    return [Object.fromEntries(spots.map((nodeName, key) => [key, { nodeName, tipsKey: `${key + 1}` }])), {}, {}, {}];
  }
  createSayCfg(): SayConfig {
    const bubbles = [this.bubbleGirl, this.bubbleGirl2, this.bubbleGirl3];
    const sayCfg = lines.map((line, i) => ({ ...line, soundTime: -2, bubble: bubbles[i] }));
    return { defaultBubbleNode: this.bubble, sayCfg };
  }
  createMapOtherImg(): Script {
    return new Script(this);
  }
}
