/*
 * Turns the drop of a note on a target into a change of the picture. initColliderData builds a row
 * per step: a good note runs the step's change and reports an answer, a false one shows a stuck
 * note and reports a misdirect. Several steps can come before or after the new car, so the changes
 * consult the steps opened so far and whether the old car is still active, and #renewCar redoes
 * what depends on the car. The win also waits until the socks have been shown off in the new car.
 */
import { animate, by, forever, type Node, type TouchEvent, to } from '#engine';
import { bounce, hide, puffAt, reveal, swap } from '../../base/feel/changes.ts';
import { SceneID } from '../scenes/LevelQEL30MoreSZhaoChaV3_Const.ts';
import {
  type ColliderRow,
  LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_FutureAndGone,
} from '../scripts/LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_FutureAndGone.ts';
import type { LevelNeft35_49 } from './LevelNeft35_49.ts';

/**
 * These numbers go out as answer ids and are independent of the order of the rows below: 'car' is
 * the last row but reports answer 0.
 */
const answers = { car: 0, man: 1, hisBelt: 2, roof: 3, woman: 4, feet: 5, herBelt: 6, cardboard: 7, map: 8, neck: 9 };
export type Step = keyof typeof answers;

/** The displays of her slot "shenti_1". */
const feet = { bare: 2, inSocks: 3 };

const show = (...nodes: Node[]): void => {
  for (const node of nodes) node.active = true;
};

export class LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk334 extends LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_FutureAndGone<LevelNeft35_49> {
  /** Her socks are on, and she sits in the new car. */
  heiSiTuiIsClick = false;
  allOver = false;

  initFutureAndGone() {
    return { futureNodeName: 'moneyDragBox1', goneNodeName: 'moneyDragBox2' };
  }

  initColliderData(): ColliderRow[] {
    const { level: the } = this;
    // Display -1 leaves the belt slot empty, so that the hisBelt row has a belt to put on with
    // display 0.
    this.changeSolt(the.skeNan1, 'anquandai', -1);
    const row = (step: Step, crashNodeArr: Node[], change: () => void): ColliderRow => ({
      crashNodeArr,
      futureCb: () => {
        // Opened before the change runs, because the change may read it: #seatHim asks getV('man')
        // and must already find it open.
        this.openV(step);
        change();
        return ['answer', `${answers[step]}`];
      },
      goneCb: () => {
        reveal(the[`stuck_${step}`]);
        return ['wudao', '-1'];
      },
    });
    return [
      row('man', [the.box_nan], () => {
        this.#seatHim();
        show(the.box_xiangLian);
      }),
      row('hisBelt', [the.box_nan2], () => this.changeSolt(the.skeNan1, 'anquandai', 0)),
      row('neck', [the.box_xiangLian], () => this.changeSolt(the.skeNan1, 'jxl_1', 0)),
      row('roof', [the.level334_car_2_4], () => hide(the.level334_car_2_4)),
      row('woman', [the.box_nv], () => this.#dressHer()),
      row('feet', [the.box_jiao, the.box_jiao_3], () => this.scOnce(() => this.#pullOnSocks())),
      row('herBelt', [the.box_nv2], () => this.changeSolt(the.skeNv1, 'anquandai', 0)),
      row('cardboard', [the.level334_box_2], () => {
        hide(the.level334_box_1);
        swap(the.level334_box_2, the.level334_box_3);
        if (this.#isOldCar) the.level334_box_3.y -= 250;
      }),
      row('map', [the.level334_map_1, the.level334_map_3], () => this.#renewMap()),
      row('car', [the.box_car], () => this.#renewCar()),
    ];
  }

  /** After a false note the good pile can't run out: then the drops are over when nothing is left to pay for. */
  checkDraOver(): boolean {
    return !this.level.moneyBox1.children.length || !this.crashNodeArr.some(target => target.active);
  }
  oneSceneFullCb(scene: number): void {
    if (scene !== SceneID.S1) return;
    this.allOver = true;
    // Can be reached twice. If the last answer lands before the second in #showOffSocks is up, and
    // no false note was given, the first call just records allOver, and the timer calls again with
    // the flag set to reach the win.
    if (this.heiSiTuiIsClick) {
      this.#driveOff();
      this.level.showWinView(this.winTime);
    } else if (this.hasWuDao) this.level.showFailView(this.failTime);
  }

  protected showDrop({ touch }: TouchEvent, handle: Node, target: Node): void {
    const { skeNv1, skeNan1, puff } = this.level;
    const isGood = this.checkIsFuture(handle);
    if (isGood) puffAt(puff, touch.current);
    const outfit = this.getV('woman') ? '_2' : '_1';
    this.interject(skeNv1, `${isGood ? 'cheer' : 'scold'}${outfit}`, 3, `idle${outfit}`);
    bounce(skeNan1);
    // a belt's warning sign
    hide(...target.children);
  }

  get #isOldCar(): boolean {
    return this.level.skeLanChe.active;
  }

  #seatHim(): void {
    // The unary plus turns the step into 0 or 1: idle_1 and idle_2 belong to the old car, idle_3
    // and idle_4 to the new one, the higher of each pair once 'man' is answered.
    this.playLoopX(this.level.skeNan1, `idle_${(this.#isOldCar ? 1 : 3) + +this.getV('man')}`);
  }

  #dressHer(): void {
    const { level: the } = this;
    the.box_jiao_3.active = this.#isOldCar;
    if (this.#isOldCar) hide(the.box_jiao_2);
    else show(the.box_jiao, the.box_jiao_2, the.skeNvJiao);
    this.playLoopX(the.skeNv1, 'idle_2');
    this.changeSolt(the.skeNv1, 'shenti_1', feet.bare);
  }
  #pullOnSocks(): void {
    this.level.isHeiSi = true;
    this.changeSolt(this.level.skeNv1, 'shenti_1', feet.inSocks);
    if (!this.#isOldCar) this.#showOffSocks();
  }
  #showOffSocks(): void {
    this.playLoopX(this.level.skeNvJiao, 'idle_4');
    this.scOnce(() => {
      hide(this.level.skeNvJiao);
      this.heiSiTuiIsClick = true;
      // the last answer may have come in the meantime
      if (this.allOver) this.oneSceneFullCb(SceneID.S1);
    }, 1);
  }

  /** Over nothing but road, which runs by beneath. */
  #driveOff(): void {
    const { openRoad, skeHaoCheFengJing, wholeCar } = this.level;
    animate(openRoad, to(0.3, { opacity: 255 }));
    animate(wholeCar, forever(by(0.15, { y: 5 }), by(0.15, { y: -5 })));
    this.playLoopX(skeHaoCheFengJing, 'drive');
  }

  #renewMap(): void {
    const { level: the } = this;
    hide(the.level334_map_1, the.level334_map_2, the.level334_map_3, the.level334_map_4);
    reveal(this.#isOldCar ? the.level334_map_4 : the.level334_map_2);
  }
  #renewCar(): void {
    const { level: the } = this;
    // Must come before #seatHim and #renewMap, which tell the cars apart by whether this node is
    // active.
    hide(the.skeLanChe);
    show(the.skeHaoCheFengJing, the.level334_car_2_1, the.level334_car_2_2, the.level334_car_2_3);
    show(the.level334_car_2_4, the.level334_car_2_5, the.level334_map_3, the.level334_box_2, the.box_nan2, the.box_nv2);
    bounce(the.wholeCar);
    if (this.getV('woman')) show(the.box_jiao, the.box_jiao_2, the.skeNvJiao);
    if (the.isHeiSi) this.#showOffSocks();
    this.#seatHim();
    // level334_map_3 was shown again above, so a map answered in the old car is replaced once
    // more, now by level334_map_2.
    if (this.getV('map')) this.#renewMap();
  }
}
