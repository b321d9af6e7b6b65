/*
 * Runs the stage where hidden maids are found: a cover is tapped, slid away or struck, and a tap
 * on the figure behind it counts the answer. That second tap takes one shared path, which plays
 * the seekers' reactions, scores, and then runs an optional follow-up. Hammer drops are checked
 * first, then start an animation at whose end the target breaks open. The pending blow, the
 * hammer's opacity and the flag for the emptied wardrobe tie these steps together.
 */
import type { Node } from '#engine';
import { plus } from '#framework';
import { hide, puffAt, reveal } from '../../base/feel/changes.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import type { LevelVosk1_67 } from './LevelVosk1_67.ts';

/**
 * This widens the node data for the whole program, so the flag stays optional: a node that was
 * never struck lacks it.
 */
declare global {
  interface NodeData {
    /** The hammer has struck it. */
    isDone?: boolean;
  }
}

/** From the tap on the letter until its close-up is gone. */
export const letterSeconds = 1.2;

export class LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Orlik41 extends LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent<LevelVosk1_67> {
  protected _forbiddenSceneIDs = [SceneID.S1, SceneID.S2, SceneID.S3];
  /**
   * Set by the tap that finds girl_4; until then a blow on guiZiAnGe is in vain.
   */
  girl4IsDone = false;
  /** What the blow that is being struck will do. */
  #blow?: () => void;

  initScene1(): void {
    const { level: the } = this;
    this.#onOpen(the.beizi_1, () => {
      hide(the.beizi_1);
      reveal(the.beizi_2);
      this.#offer(the.girl_2, '0');
    });
    this.#onOpen(the.cabinet_1, () => {
      the.cabinet_2.active = true;
      this.#offer(the.girl_4, '2', () => (this.girl4IsDone = true));
    });
    this.#onOpen(the.ditan, () => {
      hide(the.ditan);
      this.#offer(the.girl_7, '3');
    });
    this.#onOpen(the.xin_1_box, () => {
      hide(the.xin_1_box);
      the.popupXin.active = true;
      this.#offer(the.xin_2, '4', () => {
        hide(the.labTake);
        // The answer counts at the tap, while the close-up stays for another 1.2 seconds, the same
        // span by which the level delays the line of answer 4.
        the.scheduleOnce(() => hide(the.popupXin), letterSeconds);
      });
    });
    this.#bindHammer();
    // A slide opens this one, so it calls #startle itself instead of going through #onOpen.
    this.touchSlide(the.sikaiBox, { x: 30, y: 0 }, () => {
      this.#startle(the.sikaiBox);
      hide(the.sikaiBox, the.qiangzi);
      this.#offer(the.girl_9, '7');
    });
    this.#onOpen(the.table_2, () => {
      hide(the.table_2);
      this.#offer(the.girl_14, '8');
    });
    this.#onOpen(the.lockerBox, () => {
      hide(the.lockerBox);
      reveal(the.locker_2);
    });
    // Opening the locker does not offer girl_8, so her tap is bound here from the start.
    this.#onFound(the.girl_8, '10');
  }

  oneSceneFullCb(scene: number, isLast: boolean): void {
    super.oneSceneFullCb(scene, isLast);
    if (scene !== SceneID.S1) return;
    const { level } = this;
    level.showWinView();
    for (const seeker of [level.man, level.woman]) this.playLoopX(seeker, 'win');
    // when the last one has left the middle of the stage
    level.scheduleOnce(() => reveal(level.curtainCall), 0.7);
  }

  #onOpen(cover: Node, open: () => void): void {
    this.touchClick(cover, () => {
      this.#startle(cover);
      open();
    });
  }
  #startle(cover: Node): void {
    this.level.playSoundClick();
    puffAt(this.level.puff, cover.worldPosition);
    this.#act(this.level.man, 'startled');
  }
  #offer(found: Node, key: string, after?: () => void): void {
    reveal(found);
    this.#onFound(found, key, after);
  }
  #onFound(found: Node, key: string, after?: () => void): void {
    this.touchClick(found, () => {
      this.#act(this.level.man, 'count');
      this.#act(this.level.woman, 'laugh');
      this.autoShowRightCircleByS1(key);
      after?.();
    });
  }
  #act(seeker: Node, animation: string): void {
    this.interject(seeker, animation, 1);
  }

  #bindHammer(): void {
    const { level: the } = this;
    // Keyed by the node the hammer is dropped on. The figure is what plays the breaking, and for
    // pingziBox that is a different node, pingzi.
    const hidden = new Map<Node, [figure: Node, maid: Node, key: string]>([
      [the.pingziBox, [the.pingzi, the.girl_10, '6']],
      [the.wall, [the.wall, the.girl_12, '9']],
      [the.guiZiAnGe, [the.guiZiAnGe, the.girl_5, '11']],
    ]);
    this.touchDragArr3({
      tNode: the.chuizi,
      crashNodeArr: [...hidden.keys()],
      startCb: () => this.#setHeld(true),
      failCb: () => this.#setHeld(false),
      successCb: (_, hammer, target) => {
        this.moveToPreLayer(hammer);
        const isInVain = target.data.isDone || (target === the.guiZiAnGe && !this.girl4IsDone);
        if (!isInVain) this.#strike(target, () => this.#breakOpen(...hidden.get(target)!));
        // This comes after #strike, so that #refreshHand already sees the pending blow and leaves
        // her hand empty until the animation ends.
        this.#setHeld(false);
      },
    });
  }
  #setHeld(isHeld: boolean): void {
    this.level.chuizi.opacity = isHeld ? 255 : 0;
    this.#refreshHand();
  }
  /** She has her hammer unless the player holds it, or it is striking. */
  #refreshHand(): void {
    // Index -1 empties the slot and 0 shows the hammer. With opacity 0 and a blow pending it is
    // -1; with neither it is 0.
    this.changeSolt(this.level.woman, 'chui', this.level.chuizi.opacity || this.#blow ? -1 : 0);
  }
  #strike(target: Node, blow: () => void): void {
    const { level } = this;
    const { hammerAnim } = level;
    // Marked at the start of the blow, not at its end, so a second drop on the same target during
    // the animation is in vain.
    target.data.isDone = true;
    hide(level.hammerCue);
    // starting the animation anew drops its end, so a blow that is cut short lands now
    this.#blow?.();
    this.#blow = blow;
    hammerAnim.active = true;
    hammerAnim.position = plus(level.changeToPos(target, hammerAnim, false), { x: 50, y: -50 });
    level.sayById('knock');
    this.playOnceX(hammerAnim, 'play', () => {
      hide(hammerAnim);
      // Cleared before the hand is refreshed, or the slot would stay empty, and before the blow
      // lands, so that the next strike does not land it again.
      this.#blow = undefined;
      this.#refreshHand();
      blow();
    });
  }
  #breakOpen(figure: Node, maid: Node, key: string): void {
    this.interject(figure, 'play', 1, 'idle_2');
    this.#act(this.level.man, 'startled');
    // The maid in the gap is hidden on being found, because another node flies in her place:
    // girl_11 for girl_10, for instance.
    this.#offer(maid, key, () => {
      hide(maid);
      this.playLoopX(figure, 'idle_3');
    });
  }
}
