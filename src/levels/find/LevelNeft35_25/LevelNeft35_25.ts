import { officePictures } from '../../base/picture/officePictures.ts';
import type { SayConfig } from '../../base/voices/LevelOxlo42_Saysystem.ts';
import { WithNodes } from '../../base/WithNodes.ts';
import type { StepTips } from '../../mixins/tips/LevelVosk1DynamicTips.ts';
import { shortAndLong, tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import type { Answers } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import { LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Fenk7110 as Script } from './LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Fenk7110.ts';
import { places } from './places.ts';
import { tips } from './words.ts';

/** Office 12: twelve notes bring a golden day to the mountain farm of an old couple. Nobody speaks. */
export class LevelNeft35_25 extends WithNodes('LevelNeft35_25', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag) {
  static resUtils = officePictures('LevelNeft35_25', places);
  static textData = { tips: shortAndLong(tips) };

  createTips(): StepTips {
    return tipsAndHints(tips);
  }
  createDaAnCfg(): Answers {
    return [Object.fromEntries(Array.from({ length: 14 }, (_, key) => [key, { soundID: '-1' }])), {}, {}, {}];
  }
  createSayCfg(): SayConfig {
    return { bgSoundName: '', defaultBubbleNode: this.bubble, sayCfg: [] };
  }
  createMapOtherImg(): Script {
    return new Script(this);
  }
}
