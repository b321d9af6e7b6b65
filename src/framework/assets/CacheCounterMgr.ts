import { pictureBudget } from '#engine';
import { Singleton } from '../core/Singleton.ts';

export class CacheCounterMgr extends Singleton {
  /** Bytes. All pictures have one format here, so there are no sums by kind of file. */
  getTotalTextureSize(): number {
    return pictureBudget.bytes;
  }
}
