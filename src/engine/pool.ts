import type { Node } from './node.ts';

/** Spare nodes, kept without a parent until they are needed again. */
export class NodePool {
  #spare: Node[] = [];

  get size(): number {
    return this.#spare.length;
  }
  put(node: Node): void {
    if (!node.isValid || this.#spare.includes(node)) return;
    node.removeFromParent();
    this.#spare.push(node);
  }
  get(): Node | null {
    return this.#spare.pop() ?? null;
  }
  /** Destroys what it holds. */
  clear(): void {
    for (const node of this.#spare.splice(0)) node.destroy();
  }
}
