/*
 * Puts the level of seven pairs together and lets it be played by hand or by itself. When it plays
 * itself, the sides come from `getAnswerData`, and each goes through the same `onItemClick` of the
 * Script as a tap does, so a pair is still answered only once.
 */
import { animate, to } from '#engine';
import { Log, RandomUtils } from '#framework';
import { Office } from '../../base/picture/Office.ts';
import { tipsAndHints } from '../../mixins/tips/written.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_autoPlay } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_autoPlay.ts';
import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2 } from '../drag/LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2.ts';
import { LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_361 as Script } from './LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_361.ts';
import { places } from './places.ts';
import { boom, lines, pairs, warmSides } from './words.ts';

/** Office 4: seven picks dress a woman for a blizzard, or for the beach. */
export class LevelVosk2_8 extends Office(
  'LevelVosk2_8',
  LevelVosk1MoreSZhaoChaV3_Parent_autoPlay(LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2),
  places,
  { bags_1_2: 'bags_1', bags_2_2: 'bags_2', shoe_1_2: 'shoe_1', shoe_2_2: 'shoe_2' },
) {
  /**
   * Set when `createMapOtherImg` runs, which has to be before the first pick made by the level
   * itself.
   */
  #script!: Script;

  createTips = () =>
    tipsAndHints(
      pairs.map(pair => pair.tip),
      pairs.map(pair => pair.hint),
    );
  /**
   * There is no sound for an answer, as the Script speaks at each pick itself.
   */
  answers = pairs.map((_, step) => ({ tipsKey: `${step + 1}` }));
  /**
   * `boom` has a sound but no text and no bubble, so it is added after the voiced lines.
   */
  createSayCfg = () => ({
    defaultBubbleNode: this.bubble,
    sayCfg: [...this.voiced(lines, line => this[line.bubble]), boom],
  });
  createMapOtherImg = () => (this.#script = new Script(this));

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
    // The step drawn as wrong gets the other side and the rest get 0 or 1 by chance. If it is step
    // 3, where the warm one is 0, its side is 1, and the list differs from `warmSides` whatever
    // the others are.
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
    // The pick follows when the button has grown and shrunk, after 0.3 seconds. If the pair has
    // been answered in the meantime, `onItemClick` ignores it.
    animate(side ? this.btnRight : this.btnLeft, to(0.15, { scale: 1.3 }), to(0.15, { scale: 1 }), () => {
      this.autoPlayButton.active = false;
      this.#script.onItemClick(side);
    });
  }
}
