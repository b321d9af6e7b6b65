/*
 * Chooses the helper object that fits the skeleton component on a node and forwards the call to
 * it. The choice is made anew on each call, so nothing is remembered about a node.
 */
import type { Node } from '#engine';
import { SlotSkeleton, TrackSkeleton } from '#engine/skeleton';
import { WriteLevel_Utils_DragonBones } from './WriteLevel_Utils_DragonBones.ts';
import { WriteLevel_Utils_Spine } from './WriteLevel_Utils_Spine.ts';

const findStaticClass = (node: Node) => {
  // The track skeleton is tested first and wins if a node has both kinds.
  if (node.getComponent(TrackSkeleton)) return WriteLevel_Utils_Spine;
  return node.getComponent(SlotSkeleton) && WriteLevel_Utils_DragonBones;
};

const player =
  (operation: 'playOnce' | 'playLoop' | 'playOnceX' | 'playLoopX') =>
  (node: Node, name: string, cb?: (() => void) | null): void =>
    findStaticClass(node)?.[operation](node, name, cb);

/** For a figure of either kind; a node without one is left alone. */
export const WriteLevel_Utils_Animation = {
  findStaticClass,
  playOnce: player('playOnce'),
  playLoop: player('playLoop'),
  playOnceX: player('playOnceX'),
  playLoopX: player('playLoopX'),
  changeSoltDisplayIndex: (node: Node, slotName: string, index: number): void =>
    findStaticClass(node)?.changeSoltDisplayIndex(node, slotName, index),
};
