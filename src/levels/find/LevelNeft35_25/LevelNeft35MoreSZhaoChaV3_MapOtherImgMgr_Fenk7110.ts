/*
 * Turns money dragged onto boxes into changes of the scene. `#pay` judges the touch, looks the box
 * up by name in `#changes`, runs its change, reports the tip, and then has the box closed and the
 * money spent. Some changes set flags or pictures on which `canFaFeng` and `paAnim` wait, so the
 * player may pay in different orders and the last missing step starts the run or the climb. The
 * rope and the old woman are dragged too, by handlers of their own.
 */
import { animate, by, forever, type Node, type Point, stopAnimations, type TouchEvent, to } from '#engine';
import { Log, TouchUtils } from '#framework';
import { bounce, dissolve, hide, puffAt, reveal, swap } from '../../base/feel/changes.ts';
import { PileVerbs } from '../drag/PileVerbs.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import type { LevelNeft35_25 } from './LevelNeft35_25.ts';

/**
 * The length of a stretch divided by this is the duration given to `to`: 500 takes 2.
 */
const climbingSpeed = 250;
/** The house stands further back, so the climber looks smaller there. */
const sizeAtHouse = 0.55;

export class LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Fenk7110 extends PileVerbs<LevelNeft35_25> {
  /** The indices of boxes that stay open and cost nothing. */
  ingoreCrashNodeArr: number[] = [];
  /** The bench is paid for. */
  nvPuOver = false;
  /** The carer has come. */
  dengziOver = false;
  /**
   * The old woman is paid for; with the two flags above it lets `canFaFeng` go on.
   */
  nainaiOver = false;
  /** The climb has begun. */
  firstTime = false;

  onMade(): void {
    super.onMade();
    this._init();
  }
  _init(): void {
    this.draShengZi();
    this.draNaiNai();
  }

  initScene1(): void {
    this.touchPile(this.level.moneyDragBox, this.level.boxLayer.children, (event, box) => this.#pay(event, box));
  }
  draShengZi(): void {
    const { level: the } = this;
    this.touchDragArr3({
      tNode: the.level7011_line_1,
      crashNodeArr: [the.box_qiangBi],
      // Switching `box_shengzi` on is what lets the rope be paid for, since `#pay` turns inactive
      // boxes away.
      successCb: () => {
        hide(the.level7011_line_1, the.ropeWanted);
        reveal(the.level7011_line_2);
        the.box_shengzi.active = true;
        this.#thank();
      },
    });
  }
  /** Her middle counts, so that she never stands outside the box that takes her money. */
  draNaiNai(): void {
    const { boxNaiNai, naiNaiMiddle, box_out } = this.level;
    this.touchDragArr3({ tNode: boxNaiNai, tBoxNode: naiNaiMiddle, crashNodeArr: [box_out] });
  }

  oneSceneFullCb(scene: number, isLast: boolean): void {
    super.oneSceneFullCb(scene, isLast);
    // judged at once, or the clock could run out while the climb is watched
    if (scene === SceneID.S1) this.level.showWinView(4);
  }

  #pay(event: TouchEvent, box: Node): void {
    const { level } = this;
    // A box that is already closed must neither repeat its change nor cost money again.
    if (!box.active) return Log.log('crashNode已经隐藏，不再触发');
    if (TouchUtils.isClick(event, 8)) return Log.log('moneyDragBox移动小于安全值8');
    // The tip is the place in `#changes` from 1: `box_yeye` gives 1, `box_moon` 12. A box that is
    // not listed gives -1 + 1 = 0, so it changes nothing, yet is closed and paid for below.
    const tip = Object.keys(this.#changes).indexOf(box.name) + 1;
    if (tip) {
      puffAt(level.puff, event.touch.current);
      // Comes before the change, while the box is still active, so a figure gives thanks in the
      // outfit it has worn so far.
      this.#thank();
      this.#changes[box.name]();
      this.autoShowRightCircleByS1(`${box.siblingIndex}`);
      level.onTipComplete(tip);
    }
    this.closeCrashNode(box);
  }
  closeCrashNode(box: Node): void {
    if (this.ingoreCrashNodeArr.includes(box.siblingIndex)) return;
    const { moneyBox, moneyDragBox } = this.level;
    hide(box);
    this.spendOne(moneyBox);
    // Counted after `spendOne`, so that the handle for dragging goes with the last piece of money.
    moneyDragBox.active = moneyBox.children.length > 0;
  }
  /**
   * From now on the box with this index closes and costs like the others.
   */
  deleteIngoreCrashNode(index: number): void {
    this.ingoreCrashNodeArr = this.ingoreCrashNodeArr.filter(other => other !== index);
  }

  /** In the order of the tips. */
  get #changes(): Record<string, () => void> {
    const { level: the } = this;
    const dress = (figure: Node) => {
      this.playLoopX(figure, 'idle_2');
      bounce(figure);
    };
    // The keys are the names of box nodes. An entry put in between would shift the tip numbers of
    // those after it.
    return {
      box_yeye: () => dress(the['2878_man_ske']),
      box_yeye_bandeng: () => {
        swap(the['2878_man_ske'], the['2882_people_ske']);
        this.playLoopX(the['2882_people_ske'], 'idle_2');
        // The new figure has the carer's slots as well; they stay empty until she has come.
        this.#placeCarer(false);
        this.nvPuOver = true;
        this.canFaFeng();
        // Both chickens are hidden once `box_chicken_xie` has run, so the carer is there already
        // and takes her place now. In the other order that entry places her itself.
        if (!the.level7110_chicken_1.active && !the.level7110_chicken_2.active) this.#placeCarer(true);
      },
      box_door: () => swap(the['2880_door_ske'], the.level7110_door),
      box_fangzi: () => dissolve(the.level7110_map_3, the.level7110_map_4),
      box_caigang: () => swap(the.level7110_refrigerator_1, the.level7110_refrigerator_2),
      box_window: () => swap(the['2881_window_ske'], the.level7011_window),
      box_fire: () => swap(the.level7110_fire_1, the.level7110_fire_2),
      box_nainai: () => {
        // Once paid for, she can no longer be dragged about.
        the.offTouch(the.boxNaiNai);
        this.nainaiOver = true;
        dress(the['2879_woman_ske']);
        this.canFaFeng();
      },
      box_chicken: () => reveal(the.level7110_chicken_2),
      box_chicken_xie: () => {
        hide(the.level7110_chicken_1, the.level7110_chicken_2);
        reveal(the.level7110_nvPu);
        this.dengziOver = true;
        this.canFaFeng();
        if (this.nvPuOver) this.#placeCarer(true);
      },
      box_shengzi: () => {
        // Must come before `paAnim`, which does nothing until the third line is active.
        swap(the.level7011_line_2, the.level7011_line_3);
        this.paAnim();
      },
      box_moon: () => {
        dissolve(the.level7110_map_1, the.level7110_map_2);
        hide(the.sleet);
      },
    };
  }

  /** Behind his armchair, where she rubs his shoulders. */
  #placeCarer(isThere: boolean): void {
    // Index 0 shows a slot's picture and -1 leaves the slot empty.
    for (const slot of ['ren', 'shou_1', 'shou_2'])
      this.changeSolt(this.level['2882_people_ske'], slot, isThere ? 0 : -1);
    // Her single figure has to go, or she would be seen twice.
    if (isThere) hide(this.level.level7110_nvPu);
  }
  #thank(): void {
    const { level: the } = this;
    const thank = (figure: Node, { active: isPoor }: Node) => {
      // A box that is still active has not been paid, so its figure wears outfit 1; afterwards it
      // is 2.
      const outfit = isPoor ? 1 : 2;
      // A hidden figure is passed over, such as the man once the bench has replaced him.
      if (figure.active) this.interject(figure, `thanks_${outfit}`, 3, `idle_${outfit}`);
    };
    thank(the['2878_man_ske'], the.box_yeye);
    thank(the['2879_woman_ske'], the.box_nainai);
    bounce(the['2882_people_ske']);
  }

  /** Once both are looked after, a lad takes her on his back and runs for joy. */
  canFaFeng(): void {
    // Called by each of the three changes that set a flag, so whichever comes last gets past this
    // line.
    if (!this.nvPuOver || !this.dengziOver || !this.nainaiOver) return;
    const { level: the } = this;
    const lad = the['2883_man_ske'];
    hide(the['2879_woman_ske'], the.level7110_nvPu);
    lad.active = true;
    this.playLoopX(lad, 'idle');
    // `dash(-1)` moves by -320 and 200, `dash(1)` by 320 and -200, so each round ends where it
    // began and the lad does not drift away.
    const dash = (way: number) => [() => this.#turnLad(way), by(1, { x: 320 * way, y: -200 * way })];
    animate(lad, forever(...dash(-1), ...dash(1)));
    // If the rope was paid for earlier, the climb takes over from the run at once.
    this.paAnim();
  }
  paAnim(): void {
    const { level: the } = this;
    const lad = the['2883_man_ske'];
    // Needs both the lad and the finished rope, and is called when either arrives; `firstTime`
    // keeps the climb from starting twice.
    if (this.firstTime || !lad.active || !the.level7011_line_3.active) return;
    this.firstTime = true;
    // The run repeats forever and would go on moving him during the climb.
    stopAnimations(lad);
    // Goes to the first stop and, on arrival, calls itself with the rest; when none is left, he
    // cheers.
    const climb = ([stop, ...rest]: Node[]): void => {
      if (!stop) return this.playLoopX(lad, 'cheer');
      const [from, goal] = [lad.worldPosition, stop.worldPosition];
      // The slack of 1 keeps a tiny difference on an almost upright stretch from turning him
      // round.
      this.#turnLad(goal.x < from.x - 1 ? -1 : 1);
      // The sign of `scaleX` carries the direction just set, so he shrinks without flipping. Later
      // stretches start at this size and keep it.
      const there = {
        position: this.changeToPos(stop, lad, false),
        scaleX: Math.sign(lad.scaleX) * sizeAtHouse,
        scaleY: sizeAtHouse,
      };
      animate(lad, to(Math.hypot(goal.x - from.x, goal.y - from.y) / climbingSpeed, there), () => climb(rest));
    };
    climb([the.position1, the.position2, the.position3]);
  }
  #turnLad(way: number): void {
    const lad = this.level['2883_man_ske'];
    // Takes the size from `scaleY`, so turning does not change it: at 0.55, -1 gives -0.55.
    lad.scaleX = way * lad.scaleY;
  }
  /**
   * The climb passes `apply` as false, because it wants only the point and moves the lad there
   * itself. If either node is null, the result is the origin and a log entry.
   */
  changeToPos(target: Node | null, node: Node | null, apply = true): Point {
    if (target && node) return this.level.changeToPos(target, node, apply);
    Log.log('LevelNeft34FDJ_Parent >>>>>>>> 528 targetNode 或者 node 有误');
    return { x: 0, y: 0 };
  }
}
