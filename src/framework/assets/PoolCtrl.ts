import { type AssetTypes, copy, make, Node, NodePool } from '#engine';

type Template = Node | AssetTypes['prefab'];

/** Spare nodes by key; an empty pool answers with a copy of the key's template. */
export class PoolCtrl {
  #pools = new Map<string, NodePool>();
  #templates = new Map<string, Template>();

  add_node_map(key: string, template: Template): void {
    this.#templates.set(key, template);
  }
  get_nodeMap(): Map<string, Template> {
    return this.#templates;
  }
  get_node_by_pool(key: string): Node | null {
    const spare = this.#pools.get(key)?.get();
    if (spare) return spare;
    const template = this.#templates.get(key);
    if (!template) return null;
    return template instanceof Node ? copy(template) : make(template.data);
  }
  put_node_by_pool(key: string, node: Node): void {
    if (!this.#pools.has(key)) this.#pools.set(key, new NodePool());
    this.#pools.get(key)!.put(node);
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
}

/** The same under other names, one for all. */
export class PoolUtils extends PoolCtrl {
  static #instance: PoolUtils | null = null;
  static getInstance(): PoolUtils {
    return (PoolUtils.#instance ??= new PoolUtils());
  }
  addNodeSample = this.add_node_map;
  getNode = this.get_node_by_pool;
  putNode = this.put_node_by_pool;
  removePool = this.remove_pool;
}
