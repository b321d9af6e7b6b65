/*
 * Runs a level of one scene in which a girl loses weight deed by deed until a skirt fits her. The
 * taps and drags bound in `initScene1` lead to moves of hers and score answers through
 * `autoShowRightCircleByS1`; `oneDaAnClickCb` then reads the weight and sets the flags that choose
 * her look. The same flags decide the end: the skirt wins if `_pZuiSou` is open and fails
 * otherwise. While a move plays, the block node holds off further touches.
 */
import { animate, type Node, to } from '#engine';
import { bounce, hide, puffAt, reveal } from '../../base/feel/changes.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import type { Scored } from '../scenes/LevelQEL30MoreSZhaoChaV3_DaAnMgr.ts';
import { LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent } from '../scenes/LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent.ts';
import type { LevelRusk30_99 } from './LevelRusk30_99.ts';

const endSeconds = 4.5;

export class LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Fenk7040 extends LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent<LevelRusk30_99> {
  protected _forbiddenSceneIDs = [SceneID.S1];

  onMade(): void {
    super.onMade();
    // Her pockets start out full; `#emptyPockets` closes this flag.
    this.openV('_pLingShi');
    this.setDragParentTemp(this.level.tempLayer);
  }
  get #sounds() {
    return this.level.getSoundMgr();
  }

  initScene1(): void {
    const { level } = this;
    const { boxGirl } = level;
    const give = (thing: Node, given: () => void) =>
      this.touchDrag(thing, boxGirl, () => {
        hide(thing);
        given();
      });
    this.touchClick(level.shouJiKCView, () => {
      hide(level.shouJiKCView);
      this.#cue();
    });
    give(level.xiangPian, () => this.#jumpFor('0'));
    this.touchClick(level.shouJi, () => (level.shouJiView.active = true));
    // Tapping `shouJi` merely opens the close view. It is the tap on that view which ends the
    // ringing and scores.
    this.touchClick(level.shouJiView, () => {
      hide(level.shouJiView, level.ringing);
      this.#jumpFor('1');
    });
    this.touchClick(level.touYingYi, () => this.#project());
    give(level.qiQiu, () => {
      this.#sounds.playPai1703();
      this.#act('blow', () => this.autoShowRightCircleByS1('4'));
    });
    this.touchClick(level.box5, () => {
      // The speaker keeps to `idle_2` during her three jumps and is set back when they end.
      this.playLoopX(level.skeYinXiang, 'idle_2');
      this.#sounds.playRan1704();
      this.#jumpFor('5', 3, () => this.playLoopX(level.skeYinXiang, 'idle'));
    });
    this.touchDragArr3({ tNode: level.shuiTong, crashNodeArr: [boxGirl], successCb: () => this.#drink() });
    this.touchDoubleClick(boxGirl, () => {
      // `#emptyPockets` closes the flag before anything else, so another double tap does nothing.
      if (this.getV('_pLingShi')) this.#emptyPockets();
      return false;
    });
    // Read before any drag, since a drop leaves her over the bath or the fridge and she has to be
    // put back where she stood.
    const home = boxGirl.position;
    this.touchDragArr(boxGirl, [level.boxYuShi, level.boxBinXiang], (_event, _girl, place) => {
      boxGirl.position = home;
      if (place === level.boxYuShi) this.#bathe();
      else this.#defrost();
      return false;
    });
    // The skirt is gone either way. It fits once the weight has come down to 100 or less, which
    // opens `_pZuiSou`.
    give(level.qunZi, () => (this.getV('_pZuiSou') ? this.#dressUp() : this.#getStuck()));
  }

  oneDaAnClickCb(...scored: Scored): void {
    super.oneDaAnClickCb(...scored);
    const weight = this.level.getJiaGeMgr().getCurJiaGe();
    // A weight of 90 opens both flags, 140 opens just `_pWeiPan`, and 160 closes both.
    if (weight <= 100) this.openV('_pZuiSou');
    if (weight <= 150) this.openV('_pWeiPan');
    else for (const look of ['_pWeiPan', '_pZuiSou']) this.closeV(look);
    this.#cue();
    // not every deed ends in a move of hers that would change her look
    this.#idle();
    // The second value of `scored` counts from one, so 1 picks the first layer of the pile.
    this.#shed(this.level.pile.children[scored[1] - 1]);
  }
  /** A full strip wins nothing: the skirt does. */
  showWin(): void {}

  /** Shows how the first of these deeds is done that is still to do. */
  #cue(): void {
    const { level } = this;
    const cues: [answer: string, cue: Node][] = [
      ['2', level.tapProjector],
      ['5', level.tapSpeaker],
      ['3', level.wayToFridge],
      ['7', level.twice],
      ['8', level.wayToBath],
    ];
    // With `2` and `3` done, the speaker's `5` is next, as it stands before `7`. When the five are
    // done, `next` is undefined and every cue goes off.
    const next = cues.find(([answer]) => !level.getDaAnMgr().isExistInCollect(SceneID.S1, answer));
    for (const cue of cues) cue[1].active = cue === next;
  }

  #shed(layer: Node): void {
    const { level } = this;
    // The resting place is read before the layer is moved to her, because the animation has to
    // bring it back there.
    const [position, from] = [layer.position, level.boxGirl.worldPosition];
    puffAt(level.puff, from);
    Object.assign(layer, { active: true, worldPosition: from });
    animate(layer, to(0.5, { position }, 'quadOut'), () => bounce(layer));
  }

  #inHerLook(move: string): string {
    return this.getV('_pWeiPan') ? `${move}_2` : move;
  }
  #idle(): void {
    // `_pZuiSou` is asked first, since at 100 or less both flags are open and `idle_3` has to win
    // over `idle_2`.
    this.playLoopX(this.level.skeGirl, this.getV('_pZuiSou') ? 'idle_3' : this.#inHerLook('idle'));
  }
  /** Hands stay off until she idles again, which would cut a new move short; after the end they stay off for good. */
  #act(move: string, done?: () => void, times = 1): void {
    const { level } = this;
    level.showBlockNode();
    // `done` runs as soon as the last round ends; her idling and the lifting of the block follow
    // 0.05 seconds later.
    bones.playOnceXByCountCb(level.skeGirl, this.#inHerLook(move), times, () => {
      level.scheduleOnce(() => {
        this.#idle();
        if (!level.isGameFinish()) level.hideBlockNode();
      }, 0.05);
      done?.();
    });
  }
  #jumpFor(answer: string, times = 3, done?: () => void): void {
    this.autoShowRightCircleByS1(answer);
    // The sounds are 0.8 seconds apart: three jumps sound at 0, 0.8 and 1.6.
    for (let i = 0; i < times; i++) this.level.scheduleOnce(this.#sounds.playKai1700, i * 0.8);
    this.#act('jump', done, times);
  }

  #project(): void {
    const { level } = this;
    hide(level.tapProjector);
    level.touYingYiGuang.active = level.manView.active = true;
    level.displayImg('haiBaoOn', level.haiBao);
    this.#sounds.playTiao1701();
    level.showBlockNode();
    const dancers = [level.skeMan1, level.skeMan2, level.skeMan3];
    const enter = (i: number) => {
      // The first dancer has plain `play` and `idle`, the second `play_2` and `idle_2`. Each
      // enters when the one before has finished, and a second after the last she joins in.
      const own = i ? `_${i + 1}` : '';
      reveal(dancers[i]);
      this.playOnceX(dancers[i], `play${own}`, () => {
        this.playLoopX(dancers[i], `idle${own}`);
        if (dancers[i + 1]) enter(i + 1);
        else level.scheduleOnce(joinIn, 1);
      });
    };
    // her jumps take the block over: lifting it here would lift theirs a frame later
    const joinIn = () => {
      hide(level.manView);
      this.#jumpFor('2', 5);
    };
    enter(0);
  }

  #drink(): void {
    const { level } = this;
    hide(level.shuiTong);
    this.#sounds.playHe1705();
    level.showBlockNode();
    level.skeShuiTong.active = true;
    // She loops this until the score below reaches `oneDaAnClickCb`, which sets her idling again.
    this.playLoopX(level.skeGirl, this.#inHerLook('drink'));
    this.playOnceX(level.skeShuiTong, 'play', () => {
      hide(level.skeShuiTong);
      level.hideBlockNode();
      this.autoShowRightCircleByS1('6');
    });
  }

  #showPockets(figure: Node): void {
    // Index 0 shows a pocket and -1 hides it. The figure is passed in because the chiseller in the
    // fridge must have the same pockets as the girl.
    for (const slot of ['pocketNear', 'pocketFar']) this.changeSolt(figure, slot, this.getV('_pLingShi') ? 0 : -1);
  }
  #emptyPockets(): void {
    const { level } = this;
    this.closeV('_pLingShi');
    hide(level.twice);
    this.#act('chips', () => this.autoShowRightCircleByS1('7'));
    // The pockets vanish and the snacks come out 0.3 seconds into her move. `#showPockets` reads
    // the flag, so it has to be closed by then.
    level.scheduleOnce(() => {
      this.#sounds.playDao1706();
      this.#showPockets(level.skeGirl);
      level.snacks.active = true;
      this.playOnceX(level.snacks, 'play');
    }, 0.3);
  }

  /** She is gone from the scale, and seen at the place instead, until she is `back`. */
  #visit(flag: string, place: Node, answer: string, stay: (back: () => void) => void): void {
    // The flag is opened at the start of the visit and stays open, so a place works once and a
    // later drop there just puts her back.
    if (this.getV(flag)) return;
    const { level } = this;
    this.openV(flag);
    hide(level.boxGirl, level.bubble);
    place.active = true;
    level.showBlockNode();
    stay(() => {
      hide(place);
      level.boxGirl.active = true;
      level.hideBlockNode();
      this.autoShowRightCircleByS1(answer);
    });
  }
  #bathe(): void {
    this.#visit('_pCrashYuShiCb', this.level.yuShiNv, '8', back => {
      hide(this.level.wayToBath, this.level.faceAtBath);
      this.level.scheduleOnce(back, 1.5);
    });
  }
  #defrost(): void {
    const { skeBinXiang: fridge, skeChiseller, wayToFridge, faceAtFridge } = this.level;
    this.#visit('_pcrashBingXiangCb', fridge, '3', back => {
      hide(wayToFridge, faceAtFridge);
      this.playLoopX(skeChiseller, this.#inHerLook('chisel'));
      this.#showPockets(skeChiseller);
      // The three moves of the fridge follow one another, and `back` ends the visit after the
      // last.
      bones.playOnceXByTimeCb(fridge, 'idle', 1, () => {
        this.#sounds.playJie1702();
        this.playOnceX(fridge, 'play', () => bones.playOnceXByTimeCb(fridge, 'idle_2', 1, back));
      });
    });
  }

  #dressUp(): void {
    const { level } = this;
    hide(level.boxGirl);
    this.#idle();
    level.meiNvView.active = true;
    puffAt(level.puff, level.boxGirl.worldPosition);
    this.#sounds.playXiangYun249();
    this.showWin2();
  }
  #getStuck(): void {
    this.#sounds.playQun1727();
    this.#act('crush', () => this.callSayFuncByKey('qunZiBad'));
    this.showFail();
  }
  /**
   * `showWin` is empty, so the level is won from here. The tip is marked as done and the time is
   * set before `checkWin` is called.
   */
  showWin2(): void {
    this.callSayFuncByKey('qunZi');
    this.level.onTipComplete('10');
    this.level.setWinDt(endSeconds);
    this.level.checkWin();
  }
  showFail(): void {
    this.level.showFailView(endSeconds);
  }
}
