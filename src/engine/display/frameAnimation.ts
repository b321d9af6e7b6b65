import type { SpriteFrame } from '../assetTypes.ts';
import { Component, settings } from '../component.ts';
import { Sprite } from './sprite.ts';

/** Shows pictures one after the other on the node's sprite. */
export class FrameAnimation extends Component {
  static settings = settings('rate', 'plays', 'seconds', 'isPlaying', { frames: 'frame' });

  frames: SpriteFrame[] = [];
  /** Pictures a second. */
  rate = 10;
  /** 0 is endless. */
  plays = 1;
  /** How long one round takes; its last picture stays until then. By itself as long as the pictures need. */
  seconds = 0;
  isPlaying = false;
  onFinished: (() => void) | null = null;
  #time = 0;

  play(): void {
    this.isPlaying = true;
    this.#time = 0;
    this.#show();
  }
  stop(): void {
    this.isPlaying = false;
  }

  start(): void {
    this.#show();
  }
  update(dt: number): void {
    if (!this.isPlaying) return;
    this.#time += dt;
    const isOver = this.plays > 0 && this.#time >= this.plays * this.#round - 1e-6;
    this.#show(isOver);
    if (!isOver) return;
    this.isPlaying = false;
    this.onFinished?.();
  }

  get #round(): number {
    return this.seconds || this.frames.length / this.rate;
  }
  #show(isOver = false): void {
    const sprite = this.getComponent(Sprite) ?? this.node.addComponent(Sprite);
    const last = this.frames.length - 1;
    const at = isOver ? last : Math.min(last, Math.floor((this.#time % this.#round) * this.rate + 1e-6));
    if (last >= 0) sprite.frame = this.frames[at];
  }
}
