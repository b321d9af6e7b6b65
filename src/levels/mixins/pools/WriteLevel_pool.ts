import type { NodePool } from '#engine';
import { NodePools } from '#framework';
import { atSceneEnd } from '../atSceneEnd.ts';
import type { Class } from '../mixin.ts';

/** The spare nodes of a level, which end with it. */
export const WriteLevel_pool = <B extends Class>(Base: B) =>
  class extends NodePools(Base) {
    newPool(): NodePool {
      const pool = super.newPool();
      atSceneEnd(() => pool.clear());
      return pool;
    }
  };
