import { officePictures } from '../../base/picture/officePictures.ts';
import type { SayConfig } from '../../base/voices/LevelOxlo42_Saysystem.ts';
import { WithNodes } from '../../base/WithNodes.ts';
import type { StepTips } from '../../mixins/tips/LevelVosk1DynamicTips.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import type { Answers } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import { LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk445 as Script } from './LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk445.ts';
import { places } from './places.ts';
import { hints, lines, tips } from './words.ts';

const pictures = officePictures('LevelNeft35_84', places);

/** Office 18: a housekeeper and her boss have swapped bodies. Each thing goes to whoever is inside. */
export class LevelNeft35_84 extends WithNodes('LevelNeft35_84', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag) {
  static resUtils = { ...pictures, '3944_slap3': pictures['3944_slap2'] };

  JorlSayCfg?: SayConfig;

  createTips(): StepTips {
    return tipsAndHints(tips, hints);
  }
  createDaAnCfg(): Answers {
    return [Object.fromEntries(tips.map((_, i) => [i, { soundID: '-1' }])), {}, {}, {}];
  }
  createSayCfg(): SayConfig {
    const sayCfg = lines.map(line => ({ ...line, soundTime: -2, bubble: this[line.bubble] }));
    return (this.JorlSayCfg = { bgSoundName: '', defaultBubbleNode: this.bubble, sayCfg });
  }
  createMapOtherImg(): Script {
    return new Script(this);
  }
}
