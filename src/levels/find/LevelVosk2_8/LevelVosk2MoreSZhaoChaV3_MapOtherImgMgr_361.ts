import { animate, by, type Node } from '#engine';
import { bounce, hide, puffAt, reveal } from '../../base/feel/changes.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import type { LevelVosk2_8 } from './LevelVosk2_8.ts';
import { warmSides } from './words.ts';

/** Her left arm and her right: each is drawn twice, as the slots of the arm itself and of the sleeve over it. */
const arms = [
  { pose: 'idle_2', raised: ['shou_1', 'neiyishou_1'], lowered: ['shou_4', 'neiyishou_7'] },
  { pose: 'idle_3', raised: ['shou_2', 'neiyishou_3'], lowered: ['shou_3', 'neiyishou_5'] },
];
/** The slot of each step, out in the square. */
const wornOutside = ['toufa_1', 'dadi_1', 'yifu_1', 'wazi_1', 'bao_1', 'kuai_1', 'xie_1'];

const bob = (x: number) => [by(0.2, { x, y: -15 }), by(0.2, { x: -x, y: 15 })];

export class LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_361 extends LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent<LevelVosk2_8> {
  protected _forbiddenSceneIDs = [SceneID.S1, SceneID.S2, SceneID.S3];
  /** For each step so far: 1 if she took the warm thing, 0 if the other. */
  readonly #picks: number[] = [];
  /** The display of her sleeves: two jumpers, then two coats. */
  #clothes = -1;
  #isAsking = false;

  initScene1(): void {
    this.level.sayById('start', () => this.#showPair());
  }

  #showPair(): void {
    const { level } = this;
    const step = this.#picks.length;
    const pair = level.selectList.children[step];
    const [left, right] = pair.children;
    // pale for as long as they take no tap
    Object.assign(pair, { active: true, opacity: 130 });
    this.interject(level.skeWoman, 'play', 1);
    level.sayById('xuan');
    const ask = () => {
      this.#isAsking = true;
      pair.opacity = 255;
      for (const [side, item] of pair.children.entries()) this.touchClick(item, () => this.onItemClick(side));
      level.aiProcessing(step);
    };
    animate(left, 0.1, ...bob(-15), () => animate(right, 0.2, ...bob(15), ask));
  }

  /** Of a pair only the first pick counts, be it the player's or the level's own. */
  onItemClick(side: number): void {
    if (!this.#isAsking) return;
    this.#isAsking = false;
    const { level } = this;
    const isLast = this.#picks.length === level.selectList.children.length - 1;
    if (isLast) level.decide();
    this.#raise(side);
    level.sayById(side ? 'right' : 'left', () => {
      this.#take(side);
      if (!isLast)
        return level.scheduleOnce(() => {
          this.#raise();
          this.#showPair();
        }, 2);
      this.#raise();
      hide(level.testNode);
      this.changeNextScene();
    });
  }

  #take(side: number): void {
    const { level } = this;
    const step = this.#picks.length;
    const pick = +(side === warmSides[step]);
    this.#picks.push(pick);
    this.#putOn(step, pick);
    this.#showArms(side);
    if (pick) this.autoShowRightCircleByS1(`${step}`);
    else level.finishErrorItem(`${-step - 1}`);
    hide(level.selectList.children[step]);
    level.skeSmoke.active = true;
    level.sayById('boom');
    this.playOnceX(level.skeSmoke, 'play', () => hide(level.skeSmoke));
    bounce(level.skeWoman2);
    this.playLoopX(level.skeWoman, pick ? 'glad' : 'worried');
  }

  /** The shoes stand at her feet until she is out of the door. */
  #putOn(step: number, pick: number): void {
    const { skeWoman2, bags_1_2, bags_2_2, shoe_1_2, shoe_2_2 } = this.level;
    const slot = ['toufa_1', 'neiyi_1', 'waitao_1', 'wazi_1', '', 'ku_1'][step];
    if (slot) this.changeSolt(skeWoman2, slot, pick);
    if (step === 1 || step === 2) this.#clothes = 2 * (step - 1) + pick;
    if (step === 4) reveal(pick ? bags_2_2 : bags_1_2);
    if (step === 6) reveal(pick ? shoe_2_2 : shoe_1_2);
  }

  /** Without a side both arms hang. */
  #raise(side?: number): void {
    this.playLoopX(this.level.skeWoman2, side === undefined ? 'idle' : arms[side].pose);
    this.#showArms(side);
  }
  #showArms(raisedSide?: number): void {
    const show = ([arm, sleeve]: string[], isShown: boolean) => {
      this.changeSolt(this.level.skeWoman2, arm, isShown ? 0 : -1);
      this.changeSolt(this.level.skeWoman2, sleeve, isShown ? this.#clothes : -1);
    };
    for (const [side, { raised, lowered }] of arms.entries()) {
      show(raised, side === raisedSide);
      show(lowered, side !== raisedSide);
    }
  }

  initScene2(): void {
    const { level } = this;
    const { skePeople, skeBoy1, skeBoy2 } = level;
    const isWarm = level.getAllItemIsComplete();
    level.indoor2.active = true;
    skePeople.opacity = 255;
    reveal(skePeople);
    puffAt(level.puff, level.skeSmoke.worldPosition);
    for (const figure of [skeBoy1, skeBoy2]) this.playLoopX(figure, isWarm ? 'glad' : 'worried');
    this.playLoopX(skePeople, isWarm ? 'idle' : 'idle_2');
    // only among the shoes the warm ones come first
    for (const [step, slot] of wornOutside.entries())
      this.changeSolt(skePeople, slot, slot === 'xie_1' ? 1 - this.#picks[step] : this.#picks[step]);
    if (isWarm) level.sayById('win', () => level.showWinView(1.5));
    else level.sayById('lose', () => level.showFailView(1.5));
  }

  offChildrenTouch(parent: Node): void {
    for (const child of parent.children) this.level.offTouch(child);
  }
}
