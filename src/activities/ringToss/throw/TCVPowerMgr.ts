/*
 * Moves the power up and down on a timer of 30 steps a second while a finger charges, and
 * announces each value for the rings to fly with. If a fixed power is set, the gauge asks for the
 * throw itself.
 */
import { Sprite } from '#engine';
import { GMConstKeyConfig, qel } from '#framework';
import { TCVBaseMgr } from '../TCVBaseMgr.ts';
import { ThrowCircleGameConfig } from '../ThrowCircleConst.ts';
import type { ThrowCircleView } from '../ThrowCircleView.ts';

const [least, most] = [10, 100];
/** The power at which a tester wants every ring to leave by itself. */
const fixedPower = (): number => qel.GMCtrl.getVal(GMConstKeyConfig.CircleFixSpeed) ?? 0;

/** The gauge, which swings up and down while the finger is held. */
export class TCVPowerMgr extends TCVBaseMgr {
  readonly #isFixed = !!fixedPower();
  #power = most;
  #isCharging = false;
  #isRising = true;
  #tops = 0;

  constructor(view: ThrowCircleView) {
    super(view);
    const gauge = this.dd.nodePower;
    view.schedule(() => this.#isCharging && this.#step(), 1 / 30);
    this.on('ThrowCircleTouchStart', () => {
      this.#empty();
      this.#isCharging = gauge.active = true;
      qel.AudioCtrl.playSound('RingCharge');
    });
    this.on('ThrowCircleTimeTooShort', this.#empty);
    this.on('ThrowCircleThrowCircleSuc', () => (this.#isCharging = false));
    this.on('ThrowCircleCircleFly', () => (gauge.active = false));
  }
  /** A video that answers late may cut into a press. */
  handlerThrowCircleGameStart(): void {
    this.#empty();
  }

  #empty(): void {
    this.#isCharging = false;
    this.#isRising = true;
    this.#tops = 0;
    this.#show(0);
  }
  #step(): void {
    // After #empty the power is 0, and the clamp lifts the first step to at least 10.
    const next = this.#power + (this.#isRising ? 1 : -1) * ThrowCircleGameConfig.PowerSpeed;
    // The chance comes only on the fall after the second top; at a third, #tops is 3. With 50
    // fixed, the first step to 50 or below counts as exactly 50.
    const leaves = this.#isFixed && !this.#isRising && this.#tops === 2 && next <= fixedPower();
    const power = leaves ? fixedPower() : Math.min(most, Math.max(least, next));
    this.#show(power);
    // This has to come before the throw request, as rings take the last power announced.
    this.view.emit('ThrowCirclePowerChange', power);
    if (leaves) return qel.ThrowCircleMgr.requireThrowCircle();
    if (power === most) this.#tops++;
    if (power === most || power === least) this.#isRising = power === least;
  }
  #show(power: number): void {
    const { sprPower, sprNeedle } = this.dd;
    this.#power = power;
    sprPower.getComponent(Sprite)!.fillRange = power / most;
    sprNeedle.y = sprPower.y + (power / most - 0.5) * sprPower.height;
  }
}
