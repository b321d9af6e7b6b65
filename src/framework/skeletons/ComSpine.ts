import { TrackSkeleton } from '#engine/skeleton';
import { QComponent } from '../ui/QComponent.ts';
import { SpineUtils } from './SpineUtils.ts';

/** Drives a figure with one track: animations follow one another, slots that a script has set stay as they are. */
export class ComSpine extends QComponent {
  /** Called at the end of each animation or round until it answers true. */
  #end: (() => unknown) | null = null;

  onQStart(): void {
    this._node.getComponent(TrackSkeleton)!.onComplete = () => {
      const end = this.#end;
      // it may have started an animation with a callback of its own
      if (end?.() === true && this.#end === end) this.#end = null;
    };
  }
  showAnimation(name: string, loop: boolean, endCallback?: (() => unknown) | null): void {
    this.#end = endCallback ?? null;
    this._node.getComponent(TrackSkeleton)?.setAnimation(name, loop);
  }
  /** −1 empties the slot. */
  changeSoltDisplayIndex(slotName: string, index: number): void {
    SpineUtils.changeSoltDisplayIndex(this._node, slotName, index);
  }
  /** From now on animations change the slot again. */
  removeSoltDisplayIndex(slotName: string): void {
    const slot = this._node.getComponent(TrackSkeleton)?.slot(slotName);
    if (slot) slot.isSet = false;
  }
}
