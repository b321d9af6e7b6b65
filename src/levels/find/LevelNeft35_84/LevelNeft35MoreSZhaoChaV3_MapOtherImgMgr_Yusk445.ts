/*
 * Plays one level from its opening acts to its ending, with ten props offered one at a time
 * between a left and a right box. A table built in initScene1 pairs each prop with its proper box,
 * a spoken line for either side and a change to the scene. A drop is looked up there, scored and
 * voiced, its change is run, and the next prop is scheduled for when the line is over. The changes
 * set flags that decide which figure stands on each side, so `#left` and `#right` are read afresh
 * at each use. One wrong drop is remembered until the last step, which then leads to the failing
 * scene.
 */
import { animate, by, type Node, to } from '#engine';
import { Log, SpineUtils } from '#framework';
import { bounce, hide, puffAt, reveal, swap } from '../../base/feel/changes.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import { PropsInTurn } from '../scripts/PropsInTurn.ts';
import type { LevelNeft35_84 } from './LevelNeft35_84.ts';
import { propNames } from './places.ts';
import { props } from './words.ts';

type Change = (() => void) | undefined;
interface DragRow {
  dragNode: Node;
  trueAim: Node;
  trueAudioId: string;
  falseAudioId: string;
  trueCb: Change;
  falseCb: Change;
}
/**
 * A DragRow narrowed to the box that was hit; the methods called by handleCollider take all they
 * need to know about the drop from it.
 */
interface Drop {
  index: number;
  isAnswer: boolean;
  audioId: string;
  cb: Change;
}

const { changeSlot, closeSlot, getRunAnimation, playLoop, playOnce } = SpineUtils;

/** The steps whose prop is thrown away by the one whom it isn't for. */
const thrownBack = [4, 5, 6, 7, 9];
/** With and without the apron. */
const throws: Record<string, string> = { idle_1: 'idle_2', idle_3: 'idle_4' };

/** Shown, and after a moment off to one side. */
const rushOff = (node: Node, delay: number, x: number): void => {
  // Active before the wait begins, so the node stands still for `delay` seconds and then slides
  // for half a second. The move is relative, and nothing here puts the node back afterwards.
  node.active = true;
  animate(node, delay, by(0.5, { x }), () => hide(node));
};
/** A figure that is there for one short act. */
const act = (figure: Node, animation: string, done: () => void): void => {
  // The figure goes before `done` runs, so acts can be chained without two of them standing on
  // stage together.
  figure.active = true;
  playOnce(figure, animation, () => {
    hide(figure);
    done();
  });
};

export class LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk445 extends PropsInTurn<LevelNeft35_84> {
  /**
   * Zero-based step of the prop now on offer. handleCollider raises it only after the score has
   * been sent.
   */
  clickItemCount = 0;
  /**
   * Latched by the first wrong drop and not cleared here; handleFialView reads it at the last
   * step.
   */
  _hasOpenWuDao = false;
  /** Apron, suit, delicacies and salad went to their own sides. */
  dragQunZi = false;
  dragXiZhuang = false;
  dragShanZhen = false;
  dragShuCaiShaLa = false;
  oldScene = this.level.changjing1;
  #rows: DragRow[] = [];

  /**
   * The second figure takes over only when both flags are set. With the apron given wrongly and
   * the delicacies rightly, 3938_man stays to the end.
   */
  get #left(): Node {
    return this.level[this.dragQunZi && this.dragShanZhen ? '3942_man' : '3938_man'];
  }
  get #right(): Node {
    return this.level[this.dragXiZhuang ? '3941_man' : '3943_man'];
  }

  /**
   * The rows have to exist before any prop can be dropped, since getColliderData searches them.
   */
  initScene1(): void {
    super.initScene1();
    this.#rows = this.#dragRows();
    this.startChangJing1();
  }
  /**
   * Reads from the inside out: 3935 plays, then 3936, then 3937, and the last one's end brings the
   * curtain and the second scene.
   */
  startChangJing1(): void {
    const { level: the } = this;
    const swapBodies = () => act(the['3937_both'], 'idle_1', () => this.fadeNodeAnim(() => this.startChangJing2()));
    act(the['3935_both'], 'idle_2', () => act(the['3936_both'], 'idle_1', swapBodies));
  }
  fadeNodeAnim(done: () => void): void {
    hide(this.oldScene);
    this.level.mubu.active = true;
    this.level.scheduleOnce(() => {
      hide(this.level.mubu);
      done();
    }, 1);
  }
  /**
   * Dragging is bound once, after both opening lines; later props need only refreshDaoJu.
   */
  startChangJing2(): void {
    this.level.changjing2.active = true;
    this.level.sayAudioOneByOne(['start-1', 'start-2'], () => {
      Log.log('播放了多少次');
      this.refreshDaoJu();
      this.initDaoJuEvents();
    });
  }
  refreshDaoJu(): void {
    // The last drop schedules this call as well. The count is then past the end of the list, and
    // nothing more is offered.
    const prop = this.daojuList[this.clickItemCount];
    if (!prop) return;
    this.askFor(props[this.clickItemCount].join('\n'));
    Object.assign(prop, { active: true, scale: 0.1, opacity: 0 });
    animate(prop, to(0.2, { scale: 1, opacity: 255 }));
  }

  initDaoJuEvents(): void {
    const { level: the } = this;
    this.offerProps(the.box_left, the.box_right, (prop, side, event) => {
      const box = the[`box_${side}`];
      const drop = this.getColliderData(prop, box);
      the.offTouch(prop);
      // Has to precede handleCollider: when the last step is the only wrong one, its change calls
      // handleFialView, which would otherwise find the flag unset and return.
      this._hasOpenWuDao ||= !drop.isAnswer;
      // Hidden on either side; a prop that is thrown back is shown again by rushOff, so this must
      // come before handleDiuChuAnim.
      hide(prop);
      this.askFor();
      if (drop.isAnswer) puffAt(the.puff, event.touch.current);
      else if (thrownBack.includes(drop.index)) this.handleDiuChuAnim(prop, box);
      this.handleCollider(drop);
      // Comes after the change has run, so the getter gives the figure that stands there now, not
      // the one that was just swapped out.
      bounce(side === 'left' ? this.#left : this.#right);
    });
  }
  /**
   * A box other than the row's own counts as wrong. Step 3 belongs on the right, so dropping it on
   * the left gives the line "3-2". The prop must be in the table, or `row` is undefined.
   */
  getColliderData(prop: Node, box: Node): Drop {
    const index = this.#rows.findIndex(row => row.dragNode === prop);
    const row = this.#rows[index];
    return box === row.trueAim
      ? { index, isAnswer: true, audioId: row.trueAudioId, cb: row.trueCb }
      : { index, isAnswer: false, audioId: row.falseAudioId, cb: row.falseCb };
  }
  handleCollider(drop: Drop): void {
    this.sendDaAn(drop);
    this.playAudio(drop);
    drop.cb?.();
    this.showNextDaoju(drop);
    // Last, because sendDaAn still needs the old step. The delayed refreshDaoJu reads the count
    // later and so finds the next prop.
    this.clickItemCount++;
  }
  sendDaAn({ isAnswer }: Drop): void {
    // Tips count from one and circles from zero: at step 3 a right drop sends circle "3" and tip
    // 4, a wrong one sends "-4".
    const tip = this.clickItemCount + 1;
    if (!isAnswer) return this.level.onCompleteMisdirect(`${-tip}`);
    this.autoShowRightCircleByS1(`${this.clickItemCount}`);
    this.level.onTipComplete(tip);
  }
  playAudio({ index, audioId }: Drop): void {
    // the aunt has her say first
    if (index === 0) this.level.scheduleOnce(() => this.level.sayById(audioId), 1.3);
    else this.level.sayById(audioId);
  }
  getShowNextDaoJuDt({ audioId }: Drop): number {
    return this.level.getSayTime(audioId)! + 1;
  }
  showNextDaoju(drop: Drop): void {
    this.level.scheduleOnce(() => this.refreshDaoJu(), this.getShowNextDaoJuDt(drop));
  }

  /**
   * On the right the idle is fixed, but on the left it depends on the apron: idle_3 is answered
   * with idle_4, idle_1 with idle_2. In any other animation the prop just stays hidden.
   */
  handleDiuChuAnim(prop: Node, box: Node): void {
    if (box === this.level.box_right) return this.diuChuAnim(prop, this.#right, 'idle_1', 'idle_2', box);
    const idle = getRunAnimation(this.#left) ?? '';
    if (!throws[idle]) return Log.log('当前播放不是idle_1,或者idle_2，淦！');
    Log.log('originIdle', idle, 'newIdle', throws[idle]);
    this.diuChuAnim(prop, this.#left, idle, throws[idle], box);
  }
  diuChuAnim(prop: Node, person: Node, idle: string, toss: string, box: Node): void {
    const { level: the } = this;
    prop.worldPosition = (box === the.box_right ? the.pos_right : the.pos_left).worldPosition;
    playOnce(person, toss, () => playLoop(person, idle));
    rushOff(prop, 0.5, 500);
  }

  oneSceneFullCb(scene: number, isLast: boolean): void {
    super.oneSceneFullCb(scene, isLast);
    if (scene !== SceneID.S1) return;
    const { level: the } = this;
    the.scheduleOnce(() => {
      the.winView.active = true;
      act(the['3944_slap'], 'idle_1', () => the.showWinView(1));
    }, 4);
  }
  /**
   * Both changes of the last step end here, so a run without a wrong drop must return at once.
   */
  handleFialView(): void {
    if (!this._hasOpenWuDao) return;
    const { level: the } = this;
    the.decide();
    const pillows = [the['3944_slap2'], the['3944_slap3']];
    const retake = () => {
      hide(the.changjing2, the.levelyusk445_bj10_2, ...pillows);
      the.zhaungChangNode.active = true;
      the.sayById('fail', () => the.showFailView(1));
    };
    the.scheduleOnce(() => {
      the.failView.active = true;
      // Read after the wait, in the same order as the pillows, because each pillow hides the
      // person with its own index.
      const people = [this.#left, this.#right];
      for (const node of [...people, ...pillows]) node.moveTo(the.failView);
      for (const [i, pillow] of pillows.entries()) {
        pillow.active = true;
        animate(pillow, by(0.8, { y: 500 }), () => {
          hide(people[i]);
          // Both pillows rise equally long; only the second calls retake, so that it runs once.
          if (i) retake();
        });
      }
    }, 4);
  }

  /**
   * A row's position is its step and must match propNames and the texts: even steps go left, odd
   * ones right. Steps 4 to 7 have no second change, since those props are thrown back instead. The
   * arrows put off reading the getters until the drop.
   */
  #dragRows(): DragRow[] {
    const { level: the } = this;
    // biome-ignore format: what a prop does on its own side, and on the other
    const changes: [trueCb: Change, falseCb?: Change][] = [
      [() => this.#sendShopping(), () => this.#swingPillow()],
      [() => reveal(the['3939_woman2']), () => this.#waveOff(the['3939_woman3'])],
      [() => reveal(the.levelyusk445_bj4_2), () => this.#burnTheEgg()],
      [() => reveal(the.levelyusk445_table2, the.levelyusk445_bj3_2), () => reveal(the.levelyusk445_bj11)],
      [() => this.#tieApron()],
      [() => this.#suitUp()],
      [() => this.#feast()],
      [() => this.#lunch()],
      [() => this.#payWages(), () => this.#scatterWages()],
      [() => this.#read(), () => this.handleFialView()],
    ];
    return changes.map(([trueCb, falseCb], step) => ({
      dragNode: the[propNames[step]],
      trueAim: step % 2 ? the.box_right : the.box_left,
      trueAudioId: `${step}-1`,
      falseAudioId: `${step}-2`,
      trueCb,
      falseCb,
    }));
  }
  /**
   * Ends in idle_1, the loop without the apron, which fits because its callers belong to steps 0
   * and 1 and the apron comes at step 4.
   */
  #waveOff(guest: Node): void {
    rushOff(guest, 0.25, -500);
    playOnce(this.#left, 'play_2', () => playLoop(this.#left, 'idle_1'));
  }
  #sendShopping(): void {
    reveal(this.level.basket);
    this.#waveOff(this.level['3945_aunt3']);
  }
  #swingPillow(): void {
    const { '3945_aunt2': aunt, '3940_slap': feathers } = this.level;
    rushOff(aunt, 1, 500);
    playOnce(aunt, 'play_1', () => hide(feathers));
    // The feathers appear during the swing and go when it ends, so play_1 must last longer than
    // 0.4 seconds, or they would stay.
    this.level.scheduleOnce(() => reveal(feathers), 0.4);
  }
  #burnTheEgg(): void {
    const { baozhaLayer, levelyusk445_bj4_3: soot } = this.level;
    baozhaLayer.active = true;
    playOnce(baozhaLayer.children[0], 'idle_1', () => hide(baozhaLayer));
    this.level.scheduleOnce(() => reveal(soot), 0.5);
  }
  #tieApron(): void {
    this.dragQunZi = true;
    playLoop(this.#left, 'idle_3');
  }
  #suitUp(): void {
    // The flag goes first: it makes `#right` give the new figure, which the swap needs as its
    // second argument.
    this.dragXiZhuang = true;
    swap(this.level['3943_man'], this.#right);
  }
  /**
   * With the flag set, `#left` is already the second figure if the apron is on. Otherwise there is
   * no swap, and the slots change on the first one.
   */
  #feast(): void {
    this.dragShanZhen = true;
    if (this.dragQunZi) swap(this.level['3938_man'], this.#left);
    changeSlot(this.#left, 'man_slot', 'woman_01');
    closeSlot(this.#left, 't_slot');
  }
  #lunch(): void {
    this.dragShuCaiShaLa = true;
    changeSlot(this.#right, 'man_slot_02', 't_slot_01');
    for (const slot of ['htf_01', 'man_slot']) closeSlot(this.#right, slot);
  }
  /**
   * Three cases: after the delicacies man_slot gets man_03; with neither them nor the apron t_slot
   * gets t_slot_02; with the apron alone the slots stay as they are.
   */
  #payWages(): void {
    this.level.qianLayer.active = true;
    if (this.dragShanZhen) changeSlot(this.#left, 'man_slot', 'man_03');
    else if (getRunAnimation(this.#left) !== 'idle_3') changeSlot(this.#left, 't_slot', 't_slot_02');
  }
  #scatterWages(): void {
    const { rmbLayer } = this.level;
    rmbLayer.active = true;
    for (const note of rmbLayer.children) animate(note, by(2, { y: -420, angle: 200 }));
    this.level.scheduleOnce(() => hide(rmbLayer), 2);
  }
  #read(): void {
    changeSlot(this.#right, 'sb1_slot', 'sb1_slot_03');
    this.handleFialView();
  }
}
