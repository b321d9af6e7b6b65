import { officePictures } from '../../base/picture/officePictures.ts';
import type { SayConfig } from '../../base/voices/LevelOxlo42_Saysystem.ts';
import { WithNodes } from '../../base/WithNodes.ts';
import type { StepTips } from '../../mixins/tips/LevelVosk1DynamicTips.ts';
import { shortAndLong, tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import type { Answers } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import { LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Yusk210 as Script } from './LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Yusk210.ts';
import { places } from './places.ts';
import { tips } from './words.ts';

const tipOfAnswer = [2, 1, 3, 4, 17, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16];

/** Office 21: seventeen ingots turn a flatbread seller's shop into a wedding hall. */
export class LevelVosk1_108 extends WithNodes('LevelVosk1_108', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag) {
  static resUtils = officePictures('LevelVosk1_108', places);
  static textData = { tips: shortAndLong(tips, 4) };

  createTips(): StepTips {
    return tipsAndHints(tips);
  }
  createDaAnCfg(): Answers {
    return [Object.fromEntries(tipOfAnswer.map((tip, key) => [key, { tipsKey: `${tip}` }])), {}, {}, {}];
  }
  createSayCfg(): SayConfig {
    return { defaultBubbleNode: this.bubbleMan, sayCfg: [] };
  }
  createMapOtherImg(): Script {
    return new Script(this);
  }
}
