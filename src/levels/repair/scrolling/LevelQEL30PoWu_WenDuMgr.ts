/*
 * Keeps a temperature and shows it as the fill of a bar. Causes change the degrees through
 * `addOneDuShu` and `subOneDuShu`, and a set remembers which are at work, so that the same one
 * cannot count twice in a row. The full and cold displays animate the same bar without touching
 * the degrees.
 */
import { animate, type Point, Sprite, to } from '#engine';
import { Log } from '#framework';
import type { LevelQEL30PoWu_Parent } from './LevelQEL30PoWu_Parent.ts';

const step = 5;
const trace = (words: string, value: unknown) => Log.pLog(`LevelQEL30PoWu_WenDuMgr >>>>>>>> ${words} `, value);

/** The thermometer. Each cause warms once, until it has been undone; an inverse cause cools first. */
export class LevelQEL30PoWu_WenDuMgr {
  readonly level: LevelQEL30PoWu_Parent;
  readonly #bar: Sprite;
  /** The causes that are at work. */
  readonly #causes = new Set<string>();
  #inverse: readonly string[] = [];
  #degrees = 0;
  #min = 0;
  #span = 0;
  #rest!: Point;

  constructor(level: LevelQEL30PoWu_Parent) {
    this.level = level;
    this.#bar = level.wenDuProgress.getComponent(Sprite)!;
    this.#place(1);
    this.setDuShuSection(-10, -20, 50);
  }

  makeWenDuKeepLeft(): void {
    this.#place(-1);
  }
  #place(side: number): void {
    const { wenDuBG } = this.level;
    // Sits 10 units inside the mask's edge: a mask of 852 and a width of 100 give 366, or −366 on
    // the left. The view manager must exist by now, as it supplies the mask's width.
    wenDuBG.x = side * ((this.level.getBgViewMgr().getMaskViewWidth() - wenDuBG.width) / 2 - 10);
    this.#rest = wenDuBG.position;
  }

  /** The section has to hold 0. */
  setDuShuSection(initial: number, min: number, max: number): void {
    // The span is max − min only when 0 lies between them: −20 and 50 give 70, so −10 degrees
    // fills 10/70 of the bar.
    [this.#degrees, this.#min, this.#span] = [initial, min, Math.abs(min) + Math.abs(max)];
    this.refreshDuShu();
  }
  setInverseSignArr(causes: readonly string[]): void {
    this.#inverse = causes;
  }
  getDuShu(): number {
    return this.#degrees;
  }

  addOneDuShu(cause: string, amount = step): void {
    if (this.#hasWarmed(cause)) trace('已经记录过该温度', cause);
    else this.#change(cause, amount);
  }
  /** 0 is the usual step. */
  subOneDuShu(cause: string, amount = 0): void {
    if (this.#hasWarmed(cause)) this.#change(cause, -(amount || step));
    else trace('没有记录过该温度', cause);
  }
  /**
   * An ordinary cause has warmed once it is in the set; an inverse one counts as warmed until it
   * is in there. That is why a fresh inverse cause can be subtracted but not added.
   */
  #hasWarmed(cause: string): boolean {
    return this.#causes.has(cause) !== this.#inverse.includes(cause);
  }
  #change(cause: string, by: number): void {
    this.#degrees += by;
    trace('当前温度', this.#degrees);
    this.refreshDuShu();
    // Toggles the cause: `delete` answers false when it was absent, and only then is it added.
    if (!this.#causes.delete(cause)) this.#causes.add(cause);
  }

  refreshDuShu(seconds = 0.1, then?: () => void): void {
    animate(this.#bar, to(seconds, { fillRange: (this.#degrees - this.#min) / this.#span }), then ?? 0);
  }

  /** It comes forward, runs full or empty, and goes back; the degrees stay as they are. */
  showFullWenDu(then?: () => void, delay = 0): void {
    this.#present(1, then, delay);
  }
  showColdWenDu(then?: () => void, delay = 0): void {
    this.#present(0, then, delay);
  }
  #present(fillRange: number, then: (() => void) | undefined, delay: number): void {
    const forward = to(0.15, { position: { x: 0, y: 0 }, scale: 2 });
    const fill = () => void animate(this.#bar, to(1, { fillRange }));
    // The fill runs during the 1.5 second wait, and `then` comes 2.3 seconds after the delay. The
    // bar keeps this fill until `refreshDuShu` runs again.
    this.level.scheduleOnce(
      () =>
        animate(this.level.wenDuBG, forward, fill, 1.5, to(0.15, { position: this.#rest, scale: 1 }), 0.5, then ?? 0),
      delay,
    );
  }
}
