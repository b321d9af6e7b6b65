/*
 * Animates a screw with a pooled copy while the screw's own node stays put. liftUp fetches the
 * copy and hides the screw's head, moveToByHole sends the copy to the hole, and liftDown lowers
 * it, returns it to the pool and shows the head again. curAimNode and #picture are set and cleared
 * together; without them the moving and masking calls do nothing.
 */
import { Mask, type Node } from '#engine';
import { WriteLevel_pool } from '../../mixins/pools/WriteLevel_pool.ts';
import type { Hole } from './Hole.ts';
import type { Nail } from './Nail.ts';
import { LevelOxlo42_Parent_NailLiftAim } from './NailLiftAim.ts';

const key = 'nailLiftAim';

/**
 * A screw's own node doesn't travel. A copy of the level's "nailLiftAim" stands in for it, over everything else, and
 * its mask hides the thread while that is in the hole.
 */
export class LevelOxlo42_Parent_NailAim extends WriteLevel_pool(class {}) {
  readonly NailComp: Nail;
  curAimNode: Node | null = null;
  #picture: LevelOxlo42_Parent_NailLiftAim | null = null;

  constructor(nail: Nail) {
    super();
    this.NailComp = nail;
    this.add_node_map(key, nail.level.nailLiftAim);
  }

  isMoveToHoleing = () => !!this.#picture?.moveing;
  liftUp(done?: () => void): void {
    // While the copy is travelling the call is dropped and done doesn't run; liftDown does the
    // same.
    if (this.isMoveToHoleing()) return;
    const { node, KK } = this.NailComp;
    KK.common_nail_1.active = false;
    node.siblingIndex = -1;
    this.getShowAimNode();
    this.#picture!.liftUp(() => {
      // clickNode is taller while the screw is up, and hideCurAnimNode sets it back to 60.
      KK.clickNode.height = 110;
      done?.();
    });
  }
  moveToByHole(hole: Hole, done?: () => void): void {
    // The mask would go on clipping the thread on the way, so it is off before the copy leaves the
    // hole.
    this.closeMask();
    this.#picture?.moveToByWPos(hole.node.worldPosition, () => done?.());
  }
  liftDown(done?: () => void): void {
    if (this.isMoveToHoleing()) return;
    // Without a copy there is nothing to lower, and done isn't called either.
    this.#picture?.liftDown(() => {
      this.hideCurAnimNode();
      done?.();
    });
  }

  getShowAimNode(): Node {
    const { level, minLevel, node } = this.NailComp;
    // A copy that is already out is used again and only put back over the screw.
    if (!this.curAimNode) {
      this.curAimNode = level.nailLiftAim.parent!.addChild(this.get_node_by_pool(key)!);
      this.#picture = LevelOxlo42_Parent_NailLiftAim.of(level, this.curAimNode.find('common_nail_2')!);
      this.#picture.setConfig(minLevel.nailAimConfig);
      this.curAimNode.active = true;
      // This has to follow the assignment of curAimNode, since #clip does nothing without a copy.
      this.openMask();
    }
    this.setCurAimNodePos(node);
    return this.curAimNode;
  }
  hideCurAnimNode(): void {
    if (!this.curAimNode) return;
    const { common_nail_1: head, clickNode } = this.NailComp.KK;
    head.active = true;
    clickNode.height = 60;
    this.put_node_by_pool(key, this.curAimNode);
    // A copy in the pool may serve another screw next, so this one must let go of it and its
    // picture.
    this.curAimNode = this.#picture = null;
  }
  getCurAimNode = () => this.curAimNode;
  setCurAimNodePos(node: Node): void {
    if (this.curAimNode) this.curAimNode.worldPosition = node.worldPosition;
  }

  openMask(): void {
    this.#clip(true);
  }
  closeMask(): void {
    this.#clip(false);
  }
  #clip(isOn: boolean): void {
    if (this.curAimNode) this.curAimNode.getComponentInChildren(Mask)!.enabled = isOn;
  }
  resetPos(): void {
    this.#picture?.resetPos();
  }
  resetLiftPos(): void {
    this.#picture?.resetLiftPos();
  }
}
