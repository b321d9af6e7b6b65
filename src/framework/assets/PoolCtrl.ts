/*
 * Makes the pools of `NodePools` usable as plain objects and as one shared instance, created at
 * the first `getInstance`.
 */
import { NodePools } from './NodePools.ts';

export class PoolCtrl extends NodePools(class {}) {}

/** The same under other names, one for all. */
export class PoolUtils extends PoolCtrl {
  static #instance: PoolUtils | null = null;
  static getInstance(): PoolUtils {
    return (PoolUtils.#instance ??= new PoolUtils());
  }
  /**
   * Aliases of the inherited methods, which still need the instance as `this`.
   */
  addNodeSample = this.add_node_map;
  getNode = this.get_node_by_pool;
  putNode = this.put_node_by_pool;
  removePool = this.remove_pool;
}
