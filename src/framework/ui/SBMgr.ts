/*
 * Blocks touch input while at least one caller has a reason for it. Adding and removing both edit
 * one shared list of reasons and then bring a single full-size node in line with it. That node is
 * made when first needed and afterwards only switched on and off.
 */
import { BlockInput, Node, Widget } from '#engine';
import { EventSingleton } from '../core/EventSingleton.ts';
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';

/** While any reason is listed, an invisible node over everything takes all touches. */
export class SBMgr extends EventSingleton {
  #reasons: string[] = [];
  #block: Node | null = null;

  addBlock(reason: string): void {
    if (!reason) return Log.warn('SBMgr 每次屏蔽的原因不能为空');
    this.#reasons.push(reason);
    this.#update();
  }
  removeBlock(reason: string): void {
    if (!reason) return Log.warn('SBMgr 每次屏蔽的原因不能为空');
    const index = this.#reasons.indexOf(reason);
    // Takes out one entry, so a reason that was added twice needs two removals.
    if (index >= 0) this.#reasons.splice(index, 1);
    this.#update();
  }

  #update(): void {
    // A node that is no longer valid is made anew if reasons remain, and forgotten otherwise.
    if (!this.#block?.isValid) this.#block = this.#reasons.length ? this.#makeBlock() : null;
    if (this.#block) this.#block.active = this.#reasons.length > 0;
  }

  #makeBlock(): Node | null {
    const layer = qel.PopupLemb.getParentLayer('InputBlock');
    if (!layer) {
      Log.error('SBMgr showBlock blockLayer is null');
      return null;
    }
    const block = new Node('block');
    layer.addChild(block);
    block.addComponent(Widget, { left: 0, right: 0, top: 0, bottom: 0 });
    block.addComponent(BlockInput);
    return block;
  }
}
