import { officePictures } from '../../base/picture/officePictures.ts';
import type { SayConfig } from '../../base/voices/LevelOxlo42_Saysystem.ts';
import { WithNodes } from '../../base/WithNodes.ts';
import type { StepTips } from '../../mixins/tips/LevelVosk1DynamicTips.ts';
import { tipsByKey } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2 } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2.ts';
import type { Answers } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import { LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Orlik83 as Script } from './LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Orlik83.ts';
import { places } from './places.ts';
import { lines, tips } from './words.ts';

/** Office 2: eleven things make a rope long enough for a tourist on a ledge. */
export class LevelVosk2_5 extends WithNodes('LevelVosk2_5', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2) {
  static resUtils = officePictures('LevelVosk2_5', places);

  createTips(): StepTips {
    return tipsByKey(tips);
  }
  createDaAnCfg(): Answers {
    const answers = Object.keys(tips).map(tipsKey => [+tipsKey - 1, { soundID: `${+tipsKey - 1}`, tipsKey }]);
    return [Object.fromEntries(answers), {}, {}, {}];
  }
  createSayCfg(): SayConfig {
    const bubbles = { man: this.bubbleMan, woman: this.bubbleGirl };
    const sayCfg = lines.map(line => ({ ...line, soundTime: -2, bubble: bubbles[line.speaker] }));
    return { defaultBubbleNode: this.bubbleGirl, sayCfg };
  }
  createMapOtherImg(): Script {
    return new Script(this);
  }
}
