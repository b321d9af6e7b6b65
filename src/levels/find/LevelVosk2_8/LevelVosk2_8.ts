import { animate, to } from '#engine';
import { Log, RandomUtils } from '#framework';
import { officePictures } from '../../base/picture/officePictures.ts';
import type { SayConfig } from '../../base/voices/LevelOxlo42_Saysystem.ts';
import { WithNodes } from '../../base/WithNodes.ts';
import type { StepTips } from '../../mixins/tips/LevelVosk1DynamicTips.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_autoPlay } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_autoPlay.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2 } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2.ts';
import type { Answers } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAn.ts';
import { LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_361 as Script } from './LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_361.ts';
import { places } from './places.ts';
import { boom, lines, pairs, warmSides } from './words.ts';

const pictures = officePictures('LevelVosk2_8', places);

/** Office 4: seven picks dress a woman for a blizzard, or for the beach. */
export class LevelVosk2_8 extends WithNodes(
  'LevelVosk2_8',
  LevelVosk1MoreSZhaoChaV3_Parent_autoPlay(LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2),
) {
  static resUtils = {
    ...pictures,
    bags_1_2: pictures.bags_1,
    bags_2_2: pictures.bags_2,
    shoe_1_2: pictures.shoe_1,
    shoe_2_2: pictures.shoe_2,
  };
  #script!: Script;

  createTips(): StepTips {
    return tipsAndHints(
      pairs.map(pair => pair.tip),
      pairs.map(pair => pair.hint),
    );
  }
  createDaAnCfg(): Answers {
    return [Object.fromEntries(pairs.map((_, step) => [step, { tipsKey: `${step + 1}` }])), {}, {}, {}];
  }
  createSayCfg(): SayConfig {
    const spoken = lines.map(line => ({ ...line, soundTime: -2, bubble: this[line.bubble] }));
    return { defaultBubbleNode: this.bubble, sayCfg: [...spoken, boom] };
  }
  createMapOtherImg(): Script {
    this.#script = new Script(this);
    return this.#script;
  }

  initDataMember(): void {
    super.initDataMember();
    this.initGetDataFromChoose();
  }
  initFinishCb(): void {
    super.initFinishCb();
    this.openAi(wins => this.getAnswerData(wins));
  }
  /** To lose: any sides, and one that is sure to be wrong. */
  getAnswerData(wins: boolean): number[] {
    if (wins) return [...warmSides];
    const wrong = RandomUtils.randInt(0, warmSides.length);
    const sides = warmSides.map((side, step) => (step === wrong ? 1 - side : RandomUtils.randInt(0, 2)));
    Log.log('LevelVosk2_8 getAnswerData', warmSides, sides);
    return sides;
  }
  onAiProcessing(): void {
    this.testNode.active = false;
    this.autoPlayButton.active = true;
  }
  normalProcessing(side: number): void {
    this.getMapMgr().handleFirstTouchMap();
    animate(side ? this.btnRight : this.btnLeft, to(0.15, { scale: 1.3 }), to(0.15, { scale: 1 }), () => {
      this.autoPlayButton.active = false;
      this.#script.onItemClick(side);
    });
  }
}
