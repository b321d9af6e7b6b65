/*
 * Offers ten props one after another, each to be dropped on the left or the right woman.
 * initDragData holds the two outcomes of every prop; a drop goes through handleTouch, which
 * applies the outcome for the current prop, then nextDaoJu, which collects it and brings the next,
 * until the collected count matches the list and the result is shown. Because the props come in a
 * fixed order, later outcomes rely on what earlier ones left behind: which figures leftGirl and
 * rightGirl point to, and the flags for noodles, scissors and sports car.
 */
import { animate, by, type Node, stopAnimations, to } from '#engine';
import { LabelUtils, Log, SpineUtils, TouchUtils } from '#framework';
import { bounce, dissolve, hide, puffAt, reveal, swap } from '../../base/feel/changes.ts';
import { PropsInTurn, type Side } from '../scripts/PropsInTurn.ts';
import type { LevelNeft35_65 } from './LevelNeft35_65.ts';
import { arrival, padded } from './places.ts';
import { caption, props } from './words.ts';

/** An answer, a misdirect, or with neither key a mere refusal. */
interface Outcome {
  answerId?: string;
  tipsKey?: string;
  endCb?: () => void;
}
type DragRow = { titile: string; node: string } & Record<Side, Outcome>;

const { changeSkinAndPlayLoop, changeSlot, closeSlot, playLoop, playOnce, setSkin } = SpineUtils;

/**
 * Moves by its own width from wherever it stands, so the node must start one width to the left of
 * its resting place and be rolled in once.
 */
const rollIn = (scooter: Node): void => {
  scooter.active = true;
  animate(scooter, by(0.5, { x: scooter.width }, 'quadOut'));
};

export class LevelNeft35MoreSZhaoChaV3_MapOtherImgMgr_Yusk399 extends PropsInTurn<LevelNeft35_65> {
  leftGirl = this.level.skeNvLeftShou;
  rightGirl = this.level.skeNvRight;
  curCount = 0;
  readonly _collect: Node[] = [];
  readonly _wuDaoList: string[] = [];
  /** The noodles went right, the scissors went right, the sports car went left. */
  rightHasDaoJu2 = false;
  rightHasDaoJu4 = false;
  leftPaoCheOver = false;
  #rows: DragRow[] = [];

  initScene1(): void {
    super.initScene1();
    this.#rows = this.initDragData();
    this.askFor(this.#rows[0].titile);
    this.initDragEvents();
    this.closeOneFadeScene();
  }

  closeOneFadeScene(): void {
    const { skeLaoRen, one, two, offer } = this.level;
    const begin = () => (two.active = offer.active = true);
    const giveUp = () => {
      playLoop(skeLaoRen, 'hangdown');
      this.closeFadeScene(one, begin, 0.5);
    };
    playLoop(skeLaoRen, 'idle');
    // The second argument is evaluated at once: the spoken line starts now, and the value it
    // returns delays the raised hand.
    this.level.scheduleOnce(() => playOnce(skeLaoRen, 'handup', giveUp), this.level.sayById_2('start'));
  }
  closeFadeScene(node: Node, done: () => void, delay = 0): void {
    hide(node);
    this.fadeNodeAnim(done, delay);
  }
  fadeNodeAnim(done: () => void, delay: number): void {
    const { mubu } = this.level;
    mubu.active = true;
    animate(mubu, delay, by(0.5, { opacity: 255 }), () => this.playZiMuAnim(), 1, by(1.5, { opacity: -255 }));
    // This clock starts together with the animation and doesn't add the delay. With a delay of 0.5
    // the black is full at 1.0, fades from 2.0 and would be gone at 3.5, but it is hidden at 2.8,
    // when the first prop appears.
    this.level.scheduleOnce(() => {
      hide(mubu);
      done();
    }, 2.8);
  }
  playZiMuAnim(): void {
    // The first call writes no character, so a caption of seven takes eight calls: the first and
    // then caption.length repeats.
    let shown = 0;
    const type = () => LabelUtils.setString(this.level.mubu.children[0], caption.slice(0, shown++));
    this.level.schedule(type, 0.15, caption.length, 0.15);
  }

  initDragEvents(): void {
    const { level: the } = this;
    this.offerProps(the.boxSkeNvLeftShou, the.boxSkeNvRight, (prop, side, event) => {
      if (TouchUtils.isClick(event, 8)) return this.moveToPreLayer(prop);
      puffAt(the.puff, event.touch.current);
      // Must precede nextDaoJu, which advances curCount: the outcome is looked up under the prop
      // just dropped.
      this.handleTouch(prop, side);
      this.nextDaoJu(prop);
      if (!this.checkOver()) return;
      if (this.checkWin()) the.showWinView(3.5);
      else the.showFailView(3.5);
    });
  }
  handleTouch(prop: Node, side: Side): void {
    hide(prop);
    const { answerId, tipsKey, endCb } = this.#rows[this.curCount][side];
    if (tipsKey) {
      this.level.onCompleteMisdirect(tipsKey);
      this._wuDaoList.push(tipsKey);
    }
    if (answerId) this.autoShowRightCircleByS1(answerId);
    else this.level.sayById(`${this.curCount + 10}`);
    endCb?.();
    // Comes after endCb, which may have replaced the figure, so that the one now visible bounces.
    bounce(side === 'left' ? this.leftGirl : this.rightGirl);
  }
  nextDaoJu(prop: Node): void {
    this.collectOverDaoJu(prop);
    const next = this.daojuList[++this.curCount];
    this.askFor(this.#rows[this.curCount]?.titile);
    if (!next) return;
    Object.assign(next, { active: true, x: 0, y: arrival.y });
    // Tags this one movement, from y -375 to -405, so that a touch stops it by name and leaves
    // other animations of the prop alone.
    const sinking = Symbol();
    animate(next, by(0.3, { y: -arrival.sinks })).tag = sinking;
    // or it would sink away under a quick finger
    next.once('touch-start', () => stopAnimations(next, sinking));
  }
  collectOverDaoJu(prop: Node): void {
    this._collect.push(prop);
  }
  checkOver(): boolean {
    return this._collect.length === this.daojuList.length;
  }
  /**
   * Misdirects alone fill the list. The props at index 2, 3 and 9, given to the side without an
   * answer, leave it empty, so the level is still won with seven answers.
   */
  checkWin(): boolean {
    return !this._wuDaoList.length;
  }

  initDragData(): DragRow[] {
    const { level: the } = this;
    // The step becomes a string because handleTouch tests it for truth: the number 0 would make
    // the first answer count as none.
    const answer = (step: number, endCb: () => void): Outcome => ({ answerId: `${step}`, endCb });
    const misdirect = (key: number, endCb: () => void): Outcome => ({ tipsKey: `${key}`, endCb });
    // biome-ignore format: a prop's two sides on a line
    const sides: [left: Outcome, right: Outcome][] = [
      [answer(0, () => this.#feast()), misdirect(-1, () => reveal(the.skeJi))],
      [misdirect(-2, () => this.#tipOutNoodles()), answer(1, () => this.#eatNoodles())],
      [answer(2, () => playLoop(this.leftGirl, 'jiafa')), {}],
      [{}, answer(3, () => this.#cutBraid())],
      [answer(4, () => this.#crash()), misdirect(-3, () => this.#takeTheWheel())],
      [misdirect(-4, () => rollIn(the.level399_car_1)), answer(5, () => this.#deliver())],
      [answer(6, () => animate(the.skeNanRen, to(1, { x: 33 }, 'quadOut'))), misdirect(-5, () => reveal(the.level399_letter))],
      [misdirect(-6, () => reveal(the.level399_bookio_1)), answer(7, () => this.#study())],
      [answer(8, () => this.#restLeft()), misdirect(-7, () => this.#restRight())],
      [{ endCb: () => this.#hideTheTest() }, answer(9, () => this.#comeHome())],
    ];
    return sides.map(([left, right], i) => ({ titile: props[i], node: `level399_daoju_${i + 1}`, left, right }));
  }

  #feast(): void {
    reveal(this.level.level399_bucket_1);
    swap(this.leftGirl, this.level.skeNvLeftFei);
    // Moved along with the swap, for the bounce and the later outcomes act on this field.
    this.leftGirl = this.level.skeNvLeftFei;
    for (const part of padded) changeSlot(this.leftGirl, `${part}Down`, 0);
  }
  #tipOutNoodles(): void {
    const { level: the } = this;
    reveal(the.level399_left_noodle);
    the.scheduleOnce(() => swap(the.level399_left_noodle, the.level399_noodles_1), 0.5);
  }
  #crash(): void {
    this.level.skeChe.active = true;
    playOnce(this.level.skeChe, 'zhuangche');
    setSkin(this.leftGirl, 'fujianv-pang-duantui');
    // the snowdrift keeps it, and leaves her the sock
    changeSlot(this.leftGirl, 'boot', 1);
    this.leftPaoCheOver = true;
  }
  #restLeft(): void {
    const { level: the } = this;
    // Input stays blocked for the two seconds of the move, so the last prop can't be dropped while
    // her skin and surroundings change.
    the.add_BlockInput();
    the.scheduleOnce(() => {
      hide(the.skeNanRen, the.skeChe, the.level399_car_1, the.level399_table_1);
      hide(the.level399_bookio_1, the.level399_bucket_1, the.level399_noodles_1);
      dissolve(the.level399_background_1, the.level399_background_2);
      reveal(the.level399_illness_1);
      // The same skin name means opposite things on the two figures: 'fujianv-binghaofu' has one
      // boot on skeNvLeftFei but both on skeNvLeftShou. If the first prop and the sports car both
      // went left, it is the one-boot skin of skeNvLeftFei.
      const [oneBoot, shod] =
        this.leftGirl === the.skeNvLeftFei
          ? ['fujianv-binghaofu', 'fujianv-binghaofu2']
          : ['fujianvbinghaofu-duan', 'fujianv-binghaofu'];
      setSkin(this.leftGirl, this.leftPaoCheOver ? oneBoot : shod);
    }, 1);
    the.scheduleOnce(() => {
      the.sayById('8');
      the.close_BlockInput();
    }, 2);
  }
  #hideTheTest(): void {
    Log.log('切换不了！！！');
    changeSlot(this.leftGirl, 'qinzijianding02');
  }

  /** Her skins have other names once she has the sports car. */
  #rightSkin(onFoot: string, withCar: string): string {
    return this.rightGirl === this.level.skeNvRight2 ? withCar : onFoot;
  }
  #eatNoodles(): void {
    reveal(this.level.level399_noodles_2);
    changeSkinAndPlayLoop(this.rightGirl, 'nvsheng-zang', 'idle');
    this.rightHasDaoJu2 = true;
  }
  #cutBraid(): void {
    const { level: the } = this;
    // Can name skeNvRight directly, as the sports car comes after the scissors and the figures
    // can't have been exchanged yet.
    playOnce(the.skeNvRight, 'jiantoufa', () => playLoop(the.skeNvRight, 'idle'));
    // for good: no later "idle" grows it back
    closeSlot(the.skeNvRight2, 'braid');
    the.scheduleOnce(() => closeSlot(the.skeNvRight, 'braid'), 0.9);
    the.scheduleOnce(() => the.sayById('3'), 2);
    this.rightHasDaoJu4 = true;
  }
  #takeTheWheel(): void {
    reveal(this.level.sportsCar);
    swap(this.rightGirl, this.level.skeNvRight2);
    this.rightGirl = this.level.skeNvRight2;
    // The second figure missed the earlier changes, so the flags carry them over: with noodles and
    // scissors both given to her, it gets skin 04 and idle2.
    changeSkinAndPlayLoop(this.rightGirl, this.rightHasDaoJu2 ? '04' : '05', this.rightHasDaoJu4 ? 'idle2' : 'idle');
  }
  #deliver(): void {
    rollIn(this.level.level399_car_2);
    setSkin(this.rightGirl, this.#rightSkin('nvzhu-meituan', '03'));
  }
  #study(): void {
    reveal(this.level.level399_certificate);
    changeSlot(this.rightGirl, 'shu');
  }
  #restRight(): void {
    changeSkinAndPlayLoop(this.rightGirl, this.#rightSkin('nvsheng-binghaofu', '01'), 'idle');
    this.level.bubbleWoman.x -= 50;
    this.level.bubbleWoman.y -= 150;
  }
  #comeHome(): void {
    const { level: the } = this;
    the.moneyLayer.active = true;
    for (const note of the.moneyLayer.children) animate(note, to(1, { x: 233, y: 10 }, 'quadIn'), () => hide(note));
    dissolve(the.level399_indoor_1, the.level399_indoor_2);
    changeSkinAndPlayLoop(this.rightGirl, this.#rightSkin('gongzhuqun', '02'), 'idle');
  }
}
