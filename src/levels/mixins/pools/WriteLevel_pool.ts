import { copy, type Node, NodePool } from '#engine';
import { Log } from '#framework';
import { atSceneEnd } from '../atSceneEnd.ts';
import type { Class } from '../mixin.ts';

/** Spare nodes by key, and the templates that further ones are copied from. The spare ones end with the level. */
export const WriteLevel_pool = <B extends Class>(Base: B) =>
  class extends Base {
    readonly #templates = new Map<string, Node>();
    readonly #pools = new Map<string, NodePool>();

    add_node_map(key: string, template: Node): void {
      this.#templates.set(key, template);
    }
    get_nodeMap(): ReadonlyMap<string, Node> {
      return this.#templates;
    }

    get_node_by_pool(key: string): Node | null {
      const template = this.#templates.get(key);
      const node = this.#pools.get(key)?.get() ?? (template && copy(template));
      if (!node) Log.pLog('_nodeMap为空');
      return node ?? null;
    }
    put_node_by_pool(key: string, node: Node): void {
      if (!this.#pools.has(key)) {
        const pool = new NodePool();
        this.#pools.set(key, pool);
        atSceneEnd(() => pool.clear());
      }
      this.#pools.get(key)!.put(node);
    }

    remove_pool(key: string): void {
      this.#pools.get(key)?.clear();
      this.#pools.delete(key);
    }
    clearPoolMap(): void {
      this.#pools.clear();
    }
    clearNodeMap(): void {
      this.#templates.clear();
    }
    clearMap(): void {
      this.clearNodeMap();
      this.clearPoolMap();
    }
  };
