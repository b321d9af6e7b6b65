/*
 * Plays animations, changes skins and fills slots on figures that carry a TrackSkeleton, through
 * plain functions that take the node. Each call looks the skeleton up again with
 * getArmatureDisplay, so nothing about a figure is cached here, and a node without one gets an
 * error, an empty answer or no effect. The one record kept is a list of slot changes in the node's
 * data: changeSlotAndSave appends to it, and the two load functions replay it on another node
 * through changeSlot.
 */
import type { Node } from '#engine';
import { type Slot, TrackSkeleton } from '#engine/skeleton';
import { Log } from '../core/Log.ts';

/**
 * One saved slot change; the tag groups changes so that loadOnceSpStateToOther can replay just its
 * own group.
 */
interface SlotChange {
  slotName: string;
  targetAttaName: string;
  tag: unknown;
}

declare global {
  interface NodeData {
    sp_state_data?: SlotChange[];
  }
}

const getArmatureDisplay = (node: Node | null | undefined): TrackSkeleton | null => {
  // A live node without a skeleton passes this line without a message; just a null or invalid node
  // is logged here.
  if (node?.isValid) return node.getComponent(TrackSkeleton);
  Log.error('getArmatureDisplay node == null');
  return null;
};
/** The same, with a message of its own for a node without a figure. */
const figureOf = (node: Node, missing: string): TrackSkeleton | null => {
  const skeleton = getArmatureDisplay(node);
  // For an invalid node this is the second error in the log, after the one from
  // getArmatureDisplay.
  if (!skeleton) Log.error(missing);
  return skeleton;
};
const pause =
  (isPaused: boolean, missing: string) =>
  (node: Node): void => {
    const skeleton = figureOf(node, missing);
    if (skeleton) skeleton.isPaused = isPaused;
  };
const slotOf = (node: Node, slotName: string): Slot | null => getArmatureDisplay(node)?.slot(slotName) ?? null;

const play =
  (loops: boolean) =>
  (node: Node, animName: string, cb?: (() => void) | null): void => {
    const skeleton = getArmatureDisplay(node);
    if (!skeleton) return;
    skeleton.setAnimation(animName, loops);
    // Assigned on every play, with or without cb, so that the handler of an earlier play can't
    // fire for this one.
    skeleton.onComplete = ended => {
      // Ends are matched by name, so the end of another animation on the same skeleton does not
      // call cb.
      if (ended === animName) cb?.();
    };
  };
const playOnce = play(false);
const playLoop = play(true);

/**
 * Replaces the whole list of worn skins with this one. The result tells whether the node has a
 * skeleton, not whether the skin exists.
 */
const setSkin = (node: Node, skinName: string): boolean => {
  const skeleton = getArmatureDisplay(node);
  if (skeleton) skeleton.skins = [skinName];
  return !!skeleton;
};

const savedOf = (refer: Node): SlotChange[] | null => {
  if (!refer.data.sp_state_data) Log.error('loadSpStateToOther is fail ,refer.sp_state_data is undefined ');
  return refer.data.sp_state_data ?? null;
};
const apply = (target: Node, changes: readonly SlotChange[]): void => {
  for (const { slotName, targetAttaName } of changes) SpineUtils.changeSlot(target, slotName, targetAttaName);
};

/** For figures with one track and skins: only the newest play's callback is heard, at each end of its animation. */
export const SpineUtils = {
  playOnce,
  playLoop,
  playOnceX: playOnce,
  playLoopX: playLoop,
  getArmatureDisplay,
  // An empty animation name becomes null as well, so callers have one value to test for.
  getRunAnimation: (node: Node): string | null => figureOf(node, 'getRunAnimation skeleton is null')?.animation || null,
  paused: pause(true, 'SpineUtilspaused is fail'),
  start: pause(false, 'SpineUtilsstart is fail'),

  setSkin,
  changeSkinAndPlayOnce(node: Node, skinName: string, animName: string, cb?: () => void): void {
    setSkin(node, skinName);
    playOnce(node, animName, cb);
  },
  changeSkinAndPlayLoop(node: Node, skinName: string, animName: string, cb?: () => void): void {
    setSkin(node, skinName);
    playLoop(node, animName, cb);
  },
  // The last of the skins worn: after showSkins with 'a' and 'b', both known to the figure, this
  // gives 'b'. With no skin on it is undefined.
  getCurrentSkinByNode: (node: Node): string | undefined => getArmatureDisplay(node)?.skins.at(-1),
  /** Worn together; names that the figure lacks are passed over. */
  showSkins(node: Node, skinNames: readonly string[]): void {
    const skeleton = figureOf(node, 'SpineUtilsshowSkins com == null');
    if (!skeleton) return;
    // Keeps the order given. An empty list takes every skin off, which is what hidAllSkin relies
    // on.
    skeleton.skins = skinNames.filter(name => skeleton.skinNames.includes(name));
    skeleton.setUp();
  },
  hidAllSkin: (node: Node): void => SpineUtils.showSkins(node, []),

  /** What the slot can show in the skin worn. */
  getAttasBySlotName: (node: Node, slotName: string): string[] | undefined => slotOf(node, slotName)?.displays,
  /** An attachment that the slot lacks changes nothing. */
  changeSlot(node: Node, slotName: string, attachment: string | number = slotName): void {
    // A number is a position in the slot's displays, a string is a name. An empty name counts like
    // a missing one and stands for the attachment named after the slot.
    if (typeof attachment === 'number') return SpineUtils.changeSoltDisplayIndex(node, slotName, attachment);
    const slot = slotOf(node, slotName);
    if (slot?.displays.includes(attachment || slotName)) slot.attachment = attachment || slotName;
  },
  /** −1 empties the slot. */
  changeSoltDisplayIndex(node: Node, slotName: string, index: number): void {
    const slot = slotOf(node, slotName);
    // With two displays, 0 and 1 are set and 2 is logged as an error; −1 passes because it is
    // below the length too. A missing slot ends in the same error.
    if (slot && index < slot.displays.length) slot.displayIndex = index;
    else Log.error('changeSoltDisplayIndex targetAttaName ===> null,slotName = ', slotName);
  },
  closeSlot: (node: Node, slotName: string): void => SpineUtils.changeSoltDisplayIndex(node, slotName, -1),

  changeSlotAndSave(node: Node, slotName: string, targetAttaName: string, tag: unknown): void {
    SpineUtils.changeSlot(node, slotName, targetAttaName);
    // Recorded even if changeSlot found nothing to change. Repeated changes of a slot are all kept
    // in order, so on replay the last one that fits wins.
    (node.data.sp_state_data ??= []).push({ slotName, targetAttaName, tag });
  },
  loadOnceSpStateToOther(refer: Node, target: Node, tag: unknown): void {
    // Tags are compared by identity, so an object used as a tag must be the very same object.
    const changes = savedOf(refer)?.filter(change => change.tag === tag);
    // An empty result means that no saved change has this tag and is logged here; no result at all
    // was already logged by savedOf.
    if (changes?.length) apply(target, changes);
    else if (changes) Log.error('加载一次引用动画的状态到目标动画,失败！');
  },
  loadAllSpStateToOther: (refer: Node, target: Node): void => apply(target, savedOf(refer) ?? []),
};
