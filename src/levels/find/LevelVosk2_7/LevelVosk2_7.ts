import { officePictures } from '../../base/picture/officePictures.ts';
import type { SayConfig } from '../../base/voices/LevelOxlo42_Saysystem.ts';
import { WithNodes } from '../../base/WithNodes.ts';
import type { StepTips } from '../../mixins/tips/LevelVosk1DynamicTips.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import type { Answers } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import { LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Yusk212V2 as Script } from './LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Yusk212V2.ts';
import { places } from './places.ts';
import { lines, tips } from './words.ts';

const tipOfAnswer = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 13, 14, 12];

/** Office 1: fourteen notes make the room of two old people warm. */
export class LevelVosk2_7 extends WithNodes('LevelVosk2_7', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag) {
  static resUtils = officePictures('LevelVosk2_7', places);

  createTips(): StepTips {
    return tipsAndHints(tips);
  }
  createDaAnCfg(): Answers {
    const answers = tipOfAnswer.map((tip, key) => [key, { soundID: `${key}`, tipsKey: `${tip}` }]);
    return [Object.fromEntries(answers), {}, {}, {}];
  }
  createSayCfg(): SayConfig {
    const sayCfg = lines.map(line => ({ ...line, soundTime: -2, bubble: this.bubble1 }));
    return { defaultBubbleNode: this.bubbleWoman, sayCfg };
  }
  createMapOtherImg(): Script {
    return new Script(this);
  }
  initFinishCb(): void {
    super.initFinishCb();
    this.DBW.changeSolt(this.skeFire, 'wood_2', 0);
    this.sayById('start');
  }
}
