import { officePictures } from '../../base/picture/officePictures.ts';
import type { SayConfig } from '../../base/voices/LevelOxlo42_Saysystem.ts';
import { WithNodes } from '../../base/WithNodes.ts';
import type { StepTips } from '../../mixins/tips/LevelVosk1DynamicTips.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import type { Answers } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import { LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk334 as Script } from './LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk334.ts';
import { places, twins } from './places.ts';
import { hint, lines, tips } from './words.ts';

const pictures = officePictures('LevelNeft35_49', places);
for (const [twin, drawn] of Object.entries(twins)) pictures[twin] = pictures[drawn];

/** Office 9: ten good notes turn a couple's ride in a wreck into an outing. A false one spoils it. */
export class LevelNeft35_49 extends WithNodes('LevelNeft35_49', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag) {
  static resUtils = pictures;

  JorlSayCfg?: SayConfig;
  mapOtherImgMgr_Yusk334?: Script;
  /** Her socks are on. */
  isHeiSi = false;

  createTips(): StepTips {
    return tipsAndHints(tips, [hint]);
  }
  createDaAnCfg(): Answers {
    return [Object.fromEntries(lines.map(({ id }) => [id, { soundID: id }])), {}, {}, {}];
  }
  createSayCfg(): SayConfig {
    const sayCfg = lines.map(line => ({ ...line, soundTime: -2 }));
    return (this.JorlSayCfg = { bgSoundName: '', defaultBubbleNode: this.bubble, sayCfg });
  }
  createMapOtherImg(): Script {
    return (this.mapOtherImgMgr_Yusk334 = new Script(this));
  }
}
