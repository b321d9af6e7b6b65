import { type AssetTypes, copy, make, Node, NodePool } from '#engine';
import { Log } from '../core/Log.ts';

type Template = Node | AssetTypes['prefab'];

/** Gives any class spare nodes by key; where none is left it answers with a copy of the key's template. */
export const NodePools = <B extends new (...args: any[]) => object>(Base: B) =>
  class extends Base {
    readonly #templates = new Map<string, Template>();
    readonly #pools = new Map<string, NodePool>();

    add_node_map(key: string, template: Template): void {
      this.#templates.set(key, template);
    }
    get_nodeMap(): ReadonlyMap<string, Template> {
      return this.#templates;
    }

    get_node_by_pool(key: string): Node | null {
      const spare = this.#pools.get(key)?.get();
      if (spare) return spare;
      const template = this.#templates.get(key);
      if (template) return template instanceof Node ? copy(template) : make(template.data);
      Log.pLog('_nodeMap为空');
      return null;
    }
    put_node_by_pool(key: string, node: Node): void {
      if (!this.#pools.has(key)) this.#pools.set(key, this.newPool());
      this.#pools.get(key)!.put(node);
    }
    newPool(): NodePool {
      return new NodePool();
    }

    remove_pool(key: string): void {
      this.#pools.get(key)?.clear();
      this.#pools.delete(key);
    }
    /** The spare nodes are left to whoever holds them. */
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
