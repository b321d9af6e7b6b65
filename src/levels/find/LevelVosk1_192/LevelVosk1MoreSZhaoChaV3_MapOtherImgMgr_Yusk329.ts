/*
 * Runs a chain of doors that stand in quicksand, numbered from 0. A thing dropped on the spot of
 * its door plays its own act, then #open scores the door, plays its animation, lowers the sand and
 * makes the next spot active. That activation is what keeps the order, since all the things are
 * bound at the start, except the second key, which is bound once the stone is gone. The last door
 * has no thing of its own and opens when the cloud is slid away.
 */
import { animate, by, type Node, type Point } from '#engine';
import { bounce, hide, puffAt, reveal, swap } from '../../base/feel/changes.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import type { LevelVosk1_192 } from './LevelVosk1_192.ts';
import { ebb } from './places.ts';

export class LevelVosk1MoreSZhaoChaV3_MapOtherImgMgr_Yusk329 extends LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent<LevelVosk1_192> {
  protected _forbiddenSceneIDs = [SceneID.S1];
  #hasLaid = false;
  #isLastDoorEnabled = false;

  initScene1(): void {
    const { level: the } = this;
    the.sayById('start');
    this.#bindKey(the.key1, 0, () => (the.boxDoor2.active = true));
    this.#bindDoor(the.skeGroundhogBox, 1, () => this.#shout());
    this.#bindDoor(the.c4, 2, () => this.#blast());
    this.#bindDoor(the.skeHammerBox, 3, () => this.#hammer());
    // The bird opens no door itself. Dropped on its house it lays the egg, and the egg opens door
    // 5.
    this.touchDragArr3({ tNode: the.skeBirdBox, crashNodeArr: [the.birdHouseBox], successCb: () => this.#layEgg() });
    this.#bindDoor(the.egg, 5, () => {
      hide(the.egg);
      this.#open(5, () => (the.boxDoor7.active = true));
    });
    this.#bindDoor(the.skeGirlBox, 6, () => this.#knock());
    this.touchSlide(the.stone, { x: 0, y: 30 }, () => this.#liftStone());
    this.touchSlide(the.cloud, { x: -30, y: 0 }, () => this.#clearSky());
  }

  /** The door that this scene does without: bird and groundhog fall in love, and their heart opens it. */
  bindLoveDoor(): void {
    const { level: the } = this;
    this.touchDragArr3({
      tNode: the.skeBirdBox,
      crashNodeArr: [the.skeGroundhogBox],
      successCb: () => {
        this.moveToPreLayer(the.skeBirdBox);
        reveal(the.skeLoveBox);
      },
    });
    this.#bindDoor(the.skeLoveBox, 4, () => {
      hide(the.skeLoveBox);
      this.#open(4, () => (the.boxDoor6.active = true));
    });
  }

  oneSceneFullCb(scene: number, isLast: boolean): void {
    if (scene !== SceneID.S1) return;
    const { level } = this;
    // The last door is scored when its animation begins, so the ending waits 2.5 seconds before
    // the girl is exchanged and the win view is asked for.
    level.scheduleOnce(() => {
      super.oneSceneFullCb(scene, isLast);
      swap(level.skeGirlBox, level.skeGirl3);
      puffAt(level.puff, level.skeGirlBox.worldPosition);
      level.sayById('end');
      level.showWinView(1.5);
    }, 2.5);
  }

  /** The spot is spent with the hit: what stays at a door while it opens can't score it again. */
  #bindDoor(thing: Node, door: number, hit: () => void): void {
    // Spots count from 0 and their names from 1, so door 1 has the spot boxDoor2.
    const spot = this.level.boxLayer.children[door];
    this.touchDragArr3({
      tNode: thing,
      crashNodeArr: [spot],
      ignoreHideCrashNode: true,
      successCb: () => {
        hide(spot);
        hit();
      },
    });
  }

  #bindKey(key: Node, door: number, opened: () => void): void {
    this.#bindDoor(key, door, () => {
      hide(key);
      this.level.sayById('unlock');
      this.#open(door, opened);
    });
  }

  #open(index: number, opened: () => void): void {
    const { level } = this;
    // The doors lie in reverse, with door 0 as the last child and door 1 just before it. They are
    // hidden and stay in the list, as removing one would shift the others. The animations are
    // numbered from 1, except that door 0 has plain 'play'.
    const door = level.door.children.at(-1 - index)!;
    this.playOnceX(door, index ? `play_${index + 1}` : 'play', () => {
      // The spot is mostly hidden already by the drop. Door 8 is opened by the cloud without a
      // drop, so its spot goes here.
      hide(door, level.boxLayer.children[index]);
      // Both steps are relative. Sand and lip sink by ebb while they fade by 20, then regain the
      // 20, so the loss of height adds up from door to door and the opacity does not.
      for (const sand of [level.quicksand, level.quicksandLip])
        animate(sand, by(0.5, { y: -ebb, opacity: -20 }), by(0.5, { opacity: 20 }));
      opened();
    });
    // Scoring happens at once, not in the callback above, so the check for completeness below
    // already counts this door while it is still opening.
    this.autoShowRightCircleByS1(`${index}`);
    level.checkFail();
    // She is pleased only while her box is active. During her own knock skeGirl2 stands in for
    // her, and no interjection is started.
    if (level.isAllComplete()) this.playLoopX(level.skeGirl, 'cheer');
    else if (level.skeGirlBox.active) this.interject(level.skeGirl, 'pleased', 1, 'stuck');
  }

  #shout(): void {
    const { level: the } = this;
    the.skeGroundhogBox.position = { x: 148, y: 150 };
    the.sayById('aaaaa');
    this.playOnceX(the.skeGroundhog, 'play_3', () => {
      this.playLoopX(the.skeGroundhog, 'idle_3');
      this.#open(1, () => swap(the.skeGroundhogBox, the.boxDoor3));
    });
  }

  #blast(): void {
    const { level: the } = this;
    swap(the.c4, the.skeBoom);
    the.sayById('boom');
    this.playOnceX(the.skeBoom, 'idle', () => {
      hide(the.skeBoom);
      this.#open(2, () => (the.boxDoor4.active = true));
    });
  }

  #hammer(): void {
    const { level: the } = this;
    the.skeHammerBox.position = { x: 36, y: 266 };
    the.sayById('hammer');
    this.playOnceX(the.skeHammer, 'play', () => {
      this.playOnceX(the.skeHammer, 'idle');
      this.moveToPreLayer(the.skeHammerBox);
      hide(the.skeHammerBox);
      // This goes from door 3 straight to the spot of door 5, because door 4 is the love door,
      // which this scene does not bind.
      this.#open(3, () => (the.boxDoor6.active = true));
    });
  }

  #layEgg(): void {
    const { skeBirdBox, tree, skeTree, egg } = this.level;
    // The bird goes back on every drop, also after the egg is laid. The flag below then stops a
    // second laying, which would bring up the egg again.
    this.moveToPreLayer(skeBirdBox);
    if (this.#hasLaid) return;
    this.#hasLaid = true;
    hide(skeBirdBox, tree);
    skeTree.active = true;
    this.playOnceX(skeTree, 'play', () => {
      this.playOnceX(skeTree, 'idle');
      hide(skeTree);
      tree.active = true;
      reveal(egg, skeBirdBox);
    });
  }

  #knock(): void {
    const { level: the } = this;
    swap(the.skeGirlBox, the.skeGirl2);
    // Runs when door 6 has opened. She is put back in her layer while still hidden, and then takes
    // her place again from skeGirl2.
    const climbBack = () => {
      this.moveToPreLayer(the.skeGirlBox);
      swap(the.skeGirl2, the.skeGirlBox);
      reveal(the.boxDoor8, the.stoneCue);
    };
    the.scheduleOnce(() => this.#open(6, climbBack), 1);
  }

  #liftStone(): void {
    const { level: the } = this;
    this.#slideAway(the.stone, { x: 0, y: 100 }, () => {
      bounce(the.key2);
      // The key can be dragged only after the stone has faded, and its door 7 in turn sets the
      // flag that #clearSky waits for.
      this.#bindKey(the.key2, 7, () => {
        this.#isLastDoorEnabled = true;
        reveal(the.cloudCue);
        this.playLoopX(the.skeGirl, 'idle');
        the.sayById('getDown');
      });
    });
  }

  #clearSky(): boolean {
    const { level: the } = this;
    // Before door 7 is open the cloud just bounces, and false goes back to touchSlide; an accepted
    // slide gives true.
    if (!this.#isLastDoorEnabled) {
      bounce(the.cloud);
      return false;
    }
    the.decide();
    this.#slideAway(the.cloud, { x: -100, y: 0 }, () => {
      the.sun.active = true;
      this.#open(8, () => {
        hide(the.quicksandLip);
        // The fade below adds 255 to the present opacity, so it has to start from 0 to end at
        // full.
        Object.assign(the.meltwater, { active: true, opacity: 0 });
        animate(the.meltwater, by(0.5, { opacity: 255 }));
      });
    });
    return true;
  }

  #slideAway(cover: Node, way: Point, gone: () => void): void {
    this.level.playSoundClick();
    // The cover moves on by the given way while it fades, and gone runs after it is hidden, so
    // what follows never shows beside a half-faded cover.
    animate(cover, by(0.5, { ...way, opacity: -255 }), () => {
      hide(cover);
      gone();
    });
  }
}
