import { Events } from '../events.ts';
import { type EventKind, Skeleton, type SkeletonEvent } from './skeleton.ts';

/** The kind that counts plays, picks a slot's display by its index and has many listeners for each kind of event. */
export class SlotSkeleton extends Skeleton {
  #events = new Events();

  /** 0 plays is endless. */
  play(animation: string, plays = 1): void {
    this.isPaused = false;
    this.begin(animation, plays);
  }
  /** Comes over the pose that it finds; what the animation doesn't move stays as it is. */
  fadeIn(animation: string, seconds: number, plays = 1): void {
    this.isPaused = false;
    this.begin(animation, plays, seconds, true);
  }

  on(kind: EventKind, fn: (event: SkeletonEvent) => void, receiver?: unknown): void {
    this.#events.on(kind, fn, receiver);
  }
  /** Without a function: all listeners of the kind. */
  off(kind: EventKind, fn?: (event: SkeletonEvent) => void, receiver?: unknown): void {
    this.#events.off(kind, fn, receiver);
  }
  protected tell(event: SkeletonEvent): void {
    this.#events.emit(event.kind, event);
  }
}
