/*
 * Keeps a skeleton figure's looks in step with a set of named states. A state's name leads to slot
 * and display index pairs in the table, which go to the skeleton helper, while the set notes the
 * name for later checks. The combined play methods tie such a change to an animation.
 */
import type { Node } from '#engine';
import { Log } from '#framework';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';

type SlotValues = [slot: string, displayIndex: number][];
type Done = () => void;

const undo = '取消';

/** A figure with named states, each a change of some slots; it remembers which it is in. "取消戴帽" undoes "戴帽". */
export class LevelNeft34Dragon {
  readonly #node: Node;
  #states: Record<string, SlotValues>;
  readonly #applied = new Set<string>();

  constructor(node: Node, states: Record<string, SlotValues> = {}) {
    this.#node = node;
    this.#states = states;
  }

  initDataObj(states: Record<string, SlotValues>): void {
    // States applied under the old table stay in the set.
    this.#states = states;
  }
  getSlotValuesByStrings(state: string): SlotValues {
    return this.#states[state] ?? [];
  }

  addHadPlaySlotStringsArr(state: string): void {
    if (state in this.#states) this.#applied.add(state);
    else Log.pLog('没有当前自定义的动画啊，大哥！', state);
  }
  spliceSlotStrings(state: string): void {
    this.#applied.delete(state);
  }
  getHadPlaySlotStringsArr(): string[] {
    return [...this.#applied];
  }
  /** It is in all of them. */
  checkTiaoJianIsOk(...states: string[]): boolean {
    return states.every(state => this.#applied.has(state));
  }

  playAnimByStrings(state: string): void {
    if (!state) return;
    // The slots are still looked up under the full name, so "取消戴帽" needs a row of its own: the
    // call takes "戴帽" out of the set, but without that row no slot changes.
    if (state.includes(undo)) this.spliceSlotStrings(state.replace(undo, ''));
    else this.addHadPlaySlotStringsArr(state);
    for (const [slot, index] of this.getSlotValuesByStrings(state))
      bones.changeSoltDisplayIndex(this.#node, slot, index);
  }

  playOnceX(animation: string, done?: Done): void {
    bones.playOnceX(this.#node, animation, done);
  }
  playLoopX(animation: string, done?: Done): void {
    bones.playLoopX(this.#node, animation, done);
  }
  playOnceXAndChangeSlot(animation: string, state: string, done?: Done, afterPlay = false): void {
    // Without an animation the state isn't changed either, and `done` isn't called.
    if (!animation) return;
    if (!afterPlay) this.playAnimByStrings(state);
    this.playOnceX(animation, () => {
      // The state comes before `done`, so that a check made in `done` already finds it.
      if (afterPlay) this.playAnimByStrings(state);
      done?.();
    });
  }
  playLoopXAndChangeSlot(animation: string, state: string, done?: Done): void {
    if (!animation) return;
    this.playLoopX(animation, done);
    this.playAnimByStrings(state);
  }

  show(): void {
    this.#node.active = true;
  }
  hide(): void {
    this.#node.active = false;
  }
}
