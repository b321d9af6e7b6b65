import { officePictures } from '../../base/picture/officePictures.ts';
import type { SayConfig } from '../../base/voices/LevelOxlo42_Saysystem.ts';
import { WithNodes } from '../../base/WithNodes.ts';
import type { StepTips } from '../../mixins/tips/LevelVosk1DynamicTips.ts';
import { tipsByKey } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import type { Answers } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import { LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Yusk329 as Script } from './LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Yusk329.ts';
import { places } from './places.ts';
import { lines, noises, tips } from './words.ts';

/** Office 3: eight doors, opened in turn, drain the quicksand that a tourist is stuck in. */
export class LevelVosk1_192 extends WithNodes('LevelVosk1_192', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag) {
  static resUtils = officePictures('LevelVosk1_192', places);

  createTips(): StepTips {
    return tipsByKey(tips);
  }
  createDaAnCfg(): Answers {
    return [Object.fromEntries(Object.keys(tips).map(tipsKey => [+tipsKey - 1, { tipsKey }])), {}, {}, {}];
  }
  createSayCfg(): SayConfig {
    const sayCfg = [
      ...lines.map(line => ({ ...line, soundTime: -2, bubble: line.id === 'end' ? this.bubbleN2 : this.bubbleN1 })),
      ...Object.entries(noises).map(([id, name]) => ({ id, name, isBreak: false, needShowBubble: false })),
    ];
    return { defaultBubbleNode: this.bubbleMan, sayCfg };
  }
  createMapOtherImg(): Script {
    return new Script(this);
  }
}
