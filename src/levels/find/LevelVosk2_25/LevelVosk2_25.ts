import { officePictures } from '../../base/picture/officePictures.ts';
import type { SayConfig } from '../../base/voices/LevelOxlo42_Saysystem.ts';
import { WithNodes } from '../../base/WithNodes.ts';
import type { StepTips } from '../../mixins/tips/LevelVosk1DynamicTips.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2 } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2.ts';
import type { Answers } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import { LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Yusk416 as Script } from './LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Yusk416.ts';
import { places } from './places.ts';
import { lines, tips } from './words.ts';

/** Office 19: a rich woman pays to look poor before she opens the door to her ex-husband. */
export class LevelVosk2_25 extends WithNodes('LevelVosk2_25', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2) {
  static resUtils = officePictures('LevelVosk2_25', places);

  createTips(): StepTips {
    return tipsAndHints(tips);
  }
  createDaAnCfg(): Answers {
    // the door, which is last, has no line of its own
    const answers = tips.map((_, key) => [key, { tipsKey: `${key + 1}`, ...(key < 10 && { soundID: `${key + 2}` }) }]);
    return [Object.fromEntries(answers), {}, {}, {}];
  }
  createSayCfg(): SayConfig {
    const sayCfg = lines.map((line, i) => {
      const his = i > 12 ? this.bubbleN3 : this.bubbleN1;
      return { ...line, soundTime: -2, bubble: line.speaker === 'man' ? his : this.bubbleN2 };
    });
    return { defaultBubbleNode: this.bubbleN1, sayCfg };
  }
  createMapOtherImg(): Script {
    return new Script(this);
  }
}
