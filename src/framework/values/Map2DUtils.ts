/*
 * Copies entries between plain objects and Maps, and strips absent values from nested objects. The
 * two copying methods write into the target they are given: equal keys are overwritten, other keys
 * stay.
 */
import { MapUtils } from './MapUtils.ts';

export const Map2DUtils = {
  getLen: MapUtils.getKeyCount,
  cloneObjToMap<T>(object: Record<string, T>, map: Map<string, T>): void {
    for (const [key, value] of Object.entries(object)) map.set(key, value);
  },
  cloneMapToObj<T>(map: ReadonlyMap<string, T>, object: Record<string, T>): void {
    for (const [key, value] of map) object[key] = value;
  },
  cloneMapToArray: <T>(object: Record<string, T>): NonNullable<T>[] =>
    Object.values(object).filter((value): value is NonNullable<T> => value != null),
  /** Deletes absent values in place, at every depth; lists keep their length. */
  clearAllNull(object: object): void {
    // Object.entries takes a snapshot, so deleting during the loop skips nothing. In a list,
    // delete leaves a hole.
    for (const [key, value] of Object.entries(object)) {
      if (value == null) delete (object as Record<string, unknown>)[key];
      else if (typeof value === 'object') Map2DUtils.clearAllNull(value);
    }
  },
};
