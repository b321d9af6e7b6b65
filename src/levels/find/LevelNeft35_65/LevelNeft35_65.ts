import { officePictures } from '../../base/picture/officePictures.ts';
import type { SayConfig } from '../../base/voices/LevelOxlo42_Saysystem.ts';
import { WithNodes } from '../../base/WithNodes.ts';
import type { StepTips } from '../../mixins/tips/LevelVosk1DynamicTips.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';
import type { Answers } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import { LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk399 as Script } from './LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk399.ts';
import { places } from './places.ts';
import { hint, lines, spokenLeft, tips } from './words.ts';

const pictures = officePictures('LevelNeft35_65', places);

/** The script speaks these itself, when there is something to see. */
const lateLines = [3, 8];

/** Office 5: two women were swapped in the cradle. What spoils goes to the left one, what helps to the right one. */
export class LevelNeft35_65 extends WithNodes('LevelNeft35_65', LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag) {
  static resUtils = { ...pictures, mubu: pictures.level399_black };

  JorlSayCfg?: SayConfig;

  createTips(): StepTips {
    return tipsAndHints(tips, Array(7).fill(hint));
  }
  createDaAnCfg(): Answers {
    const answers = tips.map((_, i) => [i, { tipsKey: `${i + 1}`, soundID: lateLines.includes(i) ? '-1' : `${i}` }]);
    return [Object.fromEntries(answers), {}, {}, {}];
  }
  createSayCfg(): SayConfig {
    const bubbleOf = (id: string) =>
      id === 'start' ? this.bubble : spokenLeft.includes(id) ? this.bubbleMan : undefined;
    const sayCfg = lines.map(line => ({ ...line, soundTime: -2, bubble: bubbleOf(line.id) }));
    return (this.JorlSayCfg = { bgSoundName: '', defaultBubbleNode: this.bubbleWoman, sayCfg });
  }
  createMapOtherImg(): Script {
    return new Script(this);
  }
}
