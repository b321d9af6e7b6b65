/*
 * Tells in which bundle and under which path each worker animation lies. The first list names the
 * columns, and the rows below keep to that order. The path ends in the row's own id, so both
 * change together: 1003 goes with `Animation1003`.
 */
import { rows } from './rows.ts';

export interface AnimationRow {
  id: number;
  bundleName: string;
  path: string;
}

/**
 * Ids run from 1003 to 1021 without 1008, so an id can't be worked out from a row's position.
 */
export const AnimationConfig = rows<AnimationRow>()(
  ['id', 'bundleName', 'path'],
  [1003, 'Animation', 'Worker/Prefab/Animation1003'],
  [1004, 'Animation', 'Worker/Prefab/Animation1004'],
  [1005, 'Animation', 'Worker/Prefab/Animation1005'],
  [1006, 'Animation', 'Worker/Prefab/Animation1006'],
  [1007, 'Animation', 'Worker/Prefab/Animation1007'],
  [1009, 'Animation', 'Worker/Prefab/Animation1009'],
  [1010, 'Animation', 'Worker/Prefab/Animation1010'],
  [1011, 'Animation', 'Worker/Prefab/Animation1011'],
  [1012, 'Animation', 'Worker/Prefab/Animation1012'],
  [1013, 'Animation', 'Worker/Prefab/Animation1013'],
  [1014, 'Animation', 'Worker/Prefab/Animation1014'],
  [1015, 'Animation', 'Worker/Prefab/Animation1015'],
  [1016, 'Animation', 'Worker/Prefab/Animation1016'],
  [1017, 'Animation', 'Worker/Prefab/Animation1017'],
  [1018, 'Animation', 'Worker/Prefab/Animation1018'],
  [1019, 'Animation', 'Worker/Prefab/Animation1019'],
  [1020, 'Animation', 'Worker/Prefab/Animation1020'],
  [1021, 'Animation', 'Worker/Prefab/Animation1021'],
);
