/*
 * Listens to a touch layer and turns a press into a charge, an aim and a throw request. A press
 * counts when nothing is flying and a circle lies in the circle layer. Moves and the release pass
 * on only for the finger that was remembered then. The flight events reset that memory, and two
 * others switch the whole layer off and on around an animation.
 */
import type { Touch, TouchEvent } from '#engine';
import { Log, qel } from '#framework';
import { TCVBaseMgr } from '../TCVBaseMgr.ts';
import type { ThrowCircleView } from '../ThrowCircleView.ts';

/** Turns a press on the booth into charging, aiming and a throw. */
export class TCVTouchMgr extends TCVBaseMgr {
  #isFlying = false;
  /** Only the finger that charged may throw: one that rested there through a flight may not. */
  #finger: Touch | null = null;

  constructor(view: ThrowCircleView) {
    super(view);
    const layer = this.dd.nodeTouchLayer;
    layer.on('touch-start', this.#press, this);
    layer.on('touch-move', this.#move, this);
    layer.on('touch-end', this.#release, this);
    // A cancelled touch throws just as a lifted one does.
    layer.on('touch-cancel', this.#release, this);
    this.on('ThrowCirclePlayFiveCircleAnimation', () => (layer.active = false));
    this.on('ThrowCirclePlayFiveCircleAnimationFinish', () => (layer.active = true));
    this.on('ThrowCircleCircleFly', () => this.#setFlying(true));
    this.on('ThrowCirclePlayFinish', () => this.#setFlying(false));
  }
  handlerThrowCircleGameStart(): void {
    this.#setFlying(false);
  }
  #setFlying(isFlying: boolean): void {
    this.#isFlying = isFlying;
    // Cleared at both ends of a flight, so a held finger must press anew.
    this.#finger = null;
  }

  #press({ touch }: TouchEvent): void {
    const isReady = !this.#isFlying && this.dd.nodeCircleLayer.children.length > 0;
    if (!isReady) return Log.log('TCVTouchMgr 现在不能扔圈');
    this.#finger = touch;
    qel.ThrowCircleMgr.requireTouchBegin();
    this.view.emit('ThrowCircleTouchStart', touch.start);
  }
  #move({ touch }: TouchEvent): void {
    if (touch === this.#finger) this.view.emit('ThrowCircleTouchMove', touch.start, touch.current);
  }
  #release({ touch }: TouchEvent): void {
    if (touch === this.#finger) qel.ThrowCircleMgr.requireThrowCircle();
  }
}
