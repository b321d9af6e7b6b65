/*
 * Runs the play in which things dragged onto the woman's box become a rope. Each thing is bound to
 * an answer, a piece of rope and, if somebody wears it, a slot on the wearer. A drop that succeeds
 * hides the thing, ties on its piece and reports the answer, and then the light and the two
 * figures react to how much is done. Once the scene is full, a second figure of the woman leaps to
 * the top and the win view follows.
 */
import { animate, Layout, type Node, stopAnimations, to } from '#engine';
import { hide, puffAt, reveal } from '../../base/feel/changes.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import type { LevelVosk2_5 } from './LevelVosk2_5.ts';
import { stands, sunClimb } from './places.ts';

type Worn = [wearer: Node, slot: string];

/**
 * The answers of his coat, wig and trousers. Giving one startles him, and once all three are gone
 * he stays in `idle`.
 */
const hisClothes = ['6', '7', '8'];

export class LevelVosk2MoreSZhaoChaV3_MapOtherImgMgr_Orlik83 extends LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent<LevelVosk2_5> {
  protected _forbiddenSceneIDs = [SceneID.S1];

  initScene1(): void {
    const { level: the } = this;
    the.scheduleOnce(() => the.sayById('start'), 0.5);
    for (const slot of ['yifu', 'toufa', 'kuzi']) this.changeSolt(the.skeMan, slot, 0);
    // Answer n goes with rope n + 1. There is no answer 5, just as the tips have no key 6, so
    // `rope_6` is not bound.
    this.#bind('0', the.brand_1, the.rope_1);
    this.#bind('1', the.skePigeonBox, the.rope_2);
    this.#bind('2', the.grass, the.rope_3);
    this.#bind('3', the.map_3, the.rope_4);
    this.#bind('4', the.skeSnakeBox, the.rope_5);
    this.#bind('6', the.waitaoBox, the.rope_7, [the.skeMan, 'yifu']);
    this.#bind('7', the.hariBox, the.rope_8, [the.skeMan, 'toufa']);
    this.#bind('8', the.kuziBox, the.rope_9, [the.skeMan, 'kuzi']);
    this.#bind('9', the.paddle_2, the.rope_10);
    this.#bind('10', the.xieziBox, the.rope_11, [the.skeWoman, 'xie']);
    this.#bind('11', the.net, the.rope_12);
  }

  oneSceneFullCb(scene: number, isLast: boolean): void {
    if (scene !== SceneID.S1) return;
    // Pulling her up hides the rope, so the wait lets the last piece be seen on it first.
    this.level.scheduleOnce(() => {
      super.oneSceneFullCb(scene, isLast);
      this.#pullUp();
      this.level.showWinView(1.5);
    }, 1);
  }

  #bind(answer: string, thing: Node, piece: Node, worn?: Worn): void {
    const loosen = (isLoose: boolean) => {
      // The thing's first child is shown only in the hand, and display -1 empties the slot on the
      // wearer. Both change together, so the thing is seen either worn or held.
      if (!worn) return;
      thing.children[0].active = isLoose;
      this.changeSolt(...worn, isLoose ? -1 : 0);
    };
    this.touchDragArr3({
      tNode: thing,
      crashNodeArr: [this.level.boxWoman],
      startCb: () => {
        // the boot comes upright; the way home turns it back
        thing.angle = 0;
        loosen(true);
      },
      failCb: () => loosen(false),
      successCb: () => {
        hide(thing);
        this.#tieOn(piece);
        this.autoShowRightCircleByS1(answer);
        this.#brighten();
        this.#react(answer);
      },
    });
  }

  /** The handle stays the last. */
  #tieOn(piece: Node): void {
    const { ropes, puff } = this.level;
    reveal(piece);
    // The handle is the last child, so with 13 children it has index 12 and the new piece goes to
    // 11, below the pieces given before.
    piece.siblingIndex = ropes.children.length - 2;
    // The puff is placed by the piece's position, which has to be the new one already.
    ropes.getComponent(Layout)!.updateLayout();
    puffAt(puff, piece.worldPosition);
    // A swing from the piece before may still be running. The new one aims at fixed angles and
    // ends at 0, so it can start from wherever the rope is.
    stopAnimations(ropes);
    animate(ropes, ...[3, -2, 1, 0].map(angle => to(0.35, { angle }, 'sineInOut')));
  }

  /** The sun climbs as the rope grows. */
  #brighten(): void {
    const { sunrise, dawnLight, shareDone } = this.level;
    // Both aims are counted from the start and not from the last step: at half done the sun is at
    // y 65 of 130 and the dawn light at opacity 127.5.
    animate(sunrise, to(0.8, { y: sunClimb * shareDone }));
    animate(dawnLight, to(0.8, { opacity: 255 * (1 - shareDone) }));
  }

  #react(answer: string): void {
    const { level } = this;
    const { skeMan, skeWoman } = level;
    if (level.isAllComplete()) this.playLoopX(skeWoman, 'thanks');
    else this.interject(skeWoman, 'thanks', 1);
    if (level.getItemIsComplete(hisClothes)) this.playLoopX(skeMan, 'idle');
    else this.interject(skeMan, hisClothes.includes(answer) ? 'startled' : 'pleased', 1, 'anxious');
  }

  #pullUp(): void {
    const { ropes, skeMan, skeWoman, skeWoman2, clothes_2, puff } = this.level;
    hide(ropes, skeWoman);
    skeWoman2.active = true;
    // she leaps, and has no shadow until she lands
    this.changeSoltArr(skeWoman2, ['xie', 'ground'], -1);
    animate(skeMan, to(0.3, { x: stands.aside.x }, 'quadOut'));
    const { x, y } = stands.top;
    // Places count y downwards and nodes upwards, hence the minus. With `top` at (-22, 66) she
    // flies up to (18, 44) and drops to (-22, -66).
    animate(skeWoman2, to(0.4, { x: x + 40, y: 110 - y }, 'quadOut'), to(0.2, { x, y: -y }, 'quadIn'), () => {
      this.changeSolt(skeWoman2, 'ground', 0);
      reveal(clothes_2);
      puffAt(puff, skeWoman2.worldPosition);
    });
  }
}
