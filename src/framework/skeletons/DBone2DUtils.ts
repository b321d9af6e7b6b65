/*
 * Plays animations on slot figures, follows their ends and swaps what a slot shows. The shared
 * operations are built with a test that always answers true, so no name is checked before it is
 * played. A node without a figure leads to a warning, a neutral value or nothing at all.
 */
import type { Node } from '#engine';
import type { Slot } from '#engine/skeleton';
import { Log } from '../core/Log.ts';
import { addAllEvent, getArmatureDisplay, hearEnds, play, players } from './DragonBonesUtils.ts';

const missing = '节点不存在，或节点隐藏了，或插槽名字写错';
const { playOnce, playLoop, playMulAni, playMulAniLoop } = players(() => true);

const getSlot = (node: Node, slotName: string): Slot | null => {
  const slot = getArmatureDisplay(node)?.slot(slotName) ?? null;
  if (!slot) Log.warn('WriteLevel_Utils_DragonBones >> getSlot', node.name, slotName, missing);
  return slot;
};
const setSoltDisplayIndex = (slot: Slot | null, index: number): void => {
  if (slot) slot.displayIndex = index;
  else Log.warn('DBoneUtils >> 2换槽点失败 ', missing);
};
/**
 * Silent when the slot is missing, because getSlot has already warned.
 */
const changeSoltDisplayIndex = (node: Node, slotName: string, index: number): void => {
  const slot = getSlot(node, slotName);
  if (slot) slot.displayIndex = index;
};
const getAniDuration = (node: Node, animName: string): number => getArmatureDisplay(node)?.duration(animName) ?? 0;

/** The newer twin of `DragonBonesUtils`: it takes every animation name, and its X leaves the listeners alone. */
export const DBone2DUtils = {
  getArmatureDisplay,
  play,
  playOnce,
  playOnceX: playOnce,
  playLoop,
  playMulAni,
  playMulAniLoop,
  playOnceXByCountCb(node: Node, animName: string, count = 1, cb?: () => void): void {
    let played = 0;
    play(node, animName);
    hearEnds(node, () => {
      // An end before the last plays again and returns nothing, which keeps the listener. With a
      // count of 2 the second end calls cb and answers true, which removes it. The count must be
      // at least 1, since played is already 1 at the first end.
      if (++played !== count) return play(node, animName);
      cb?.();
      return true;
    });
  },
  addAllEvent,
  getAniDuration,
  /** The callback gets the animation's length at once. */
  playOnceAni(node: Node, animName: string, cb: (duration: number) => void): void {
    play(node, animName);
    cb(getAniDuration(node, animName));
  },
  setTimeScale(node: Node, scale: number): void {
    const skeleton = getArmatureDisplay(node);
    if (skeleton) skeleton.timeScale = scale;
  },
  getSlot,
  /** −1 shows nothing. */
  changeSoltDisplayIndex,
  setSoltDisplayIndex,
  changeArrSoltDisplayIndex(node: Node, slotNames: readonly string[] = [], index: number): void {
    // A name without a slot costs a warning of its own; the others are still changed.
    for (const slotName of slotNames) changeSoltDisplayIndex(node, slotName, index);
  },
};
