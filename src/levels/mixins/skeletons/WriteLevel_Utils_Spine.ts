/*
 * Keeps, under a node's name, an ordered list of slot changes that can be replayed on a second
 * node. Changes made through changeSlotAndSave are both applied and recorded, while plain
 * changeSlot leaves no record. rollbackState takes the list stored under the name it is given and
 * applies it, oldest first, to the node it is given, which may have another name.
 */
import type { Node } from '#engine';
import { Log, SpineUtils } from '#framework';

/** For a `TrackSkeleton`. */
export const WriteLevel_Utils_Spine = SpineUtils;

interface SlotState {
  slotName: string;
  targetAttaName: string;
}

/** Remembers what slots were changed to, by the name of the node, so that another figure can be dressed alike. */
export class WriteLevel_Utils_Spine_Wraper {
  readonly #states = new Map<string, SlotState[]>();

  readonly playOnce = SpineUtils.playOnce;
  readonly playLoop = SpineUtils.playLoop;
  readonly changeSlot = SpineUtils.changeSlot;
  readonly getRunAnimation = SpineUtils.getRunAnimation;

  getStateListByNode(node: Node): SlotState[] {
    // A name without records gives a fresh empty array that is not stored, so pushing into it
    // records nothing.
    return this.#states.get(node.name) ?? [];
  }
  saveState(node: Node, state: SlotState): void {
    const states = this.getStateListByNode(node);
    if (states.some(old => old.slotName === state.slotName && old.targetAttaName === state.targetAttaName))
      Log.warn('数据重复了，不再记录!');
    else this.#states.set(node.name, [...states, state]);
  }
  changeSlotAndSave(node: Node, slotName: string, targetAttaName: string): void {
    this.changeSlot(node, slotName, targetAttaName);
    this.saveState(node, { slotName, targetAttaName });
  }
  rollbackState(node: Node, name: string): void {
    for (const state of this.#states.get(name) ?? []) this.changeSlot(node, state.slotName, state.targetAttaName);
  }
}
