/*
 * Plays animations on a node's SlotSkeleton and tells callers when they end. The function players
 * builds the shared operations around a test for names, and the exported tool uses one that logs
 * and refuses unknown names. Callbacks rest on listeners that the skeleton holds: some take
 * themselves away, others last until they are removed, which the X operations do before they play.
 */
import type { Node } from '#engine';
import { type EventKind, type SkeletonEvent, SlotSkeleton } from '#engine/skeleton';
import { Log } from '../core/Log.ts';

/**
 * The event is optional because a callback for a missing animation is called without one.
 */
type Heard = ((event?: SkeletonEvent) => void) | null;

/**
 * Serves both for adding and, by default, for removing, so a kind left out here would be neither
 * heard nor cleared.
 */
const kinds: EventKind[] = [
  'start',
  'loop-complete',
  'complete',
  'fade-in',
  'fade-in-complete',
  'fade-out',
  'fade-out-complete',
  'frame-event',
  'sound-event',
];

export const getArmatureDisplay = (node: Node): SlotSkeleton | null => node.getComponent(SlotSkeleton);

/** Hears ends of animations until it answers true. */
export const hearEnds = (node: Node, heard: (event: SkeletonEvent) => unknown): void => {
  const skeleton = getArmatureDisplay(node);
  const listen = (event: SkeletonEvent) => {
    // Only true itself ends the listening; any other answer, even a truthy one, keeps it. On a
    // node without a figure nothing is registered, so the callback never comes.
    if (heard(event) === true) skeleton!.off('complete', listen, node);
  };
  skeleton?.on('complete', listen, node);
};

export const play = (node: Node, animName: string, times = 1): void => {
  const skeleton = getArmatureDisplay(node);
  if (skeleton) skeleton.play(animName, times);
  else Log.warn('WriteLevel_Utils_DragonBones armatureDisplay == null');
};

export const addAllEvent = (node: Node, cb: (event: SkeletonEvent) => void): void => {
  for (const kind of kinds) getArmatureDisplay(node)?.on(kind, cb, node);
};

/** The operations that both tools share. `has` tells whether a node's figure knows an animation. */
export const players = (has: (node: Node, animName: string) => boolean) => ({
  /** The callback comes once; at once when there is no such animation. */
  playOnce(node: Node, animName: string, cb?: Heard): void {
    if (!has(node, animName)) return cb?.();
    play(node, animName);
    if (cb)
      hearEnds(node, event => {
        cb(event);
        return true;
      });
  },
  /** The callback comes at the end of every round. */
  playLoop(node: Node, animName: string, cb?: Heard): void {
    if (!has(node, animName)) return cb?.();
    // 0 plays means without end, so rounds are heard through 'loop-complete'. This listener
    // doesn't take itself away.
    play(node, animName, 0);
    if (cb) getArmatureDisplay(node)?.on('loop-complete', cb, node);
  },
  /** One after the other; tells the index of each before it begins. */
  playMulAni(node: Node, names: readonly string[], onNext?: (index: number) => void, onDone?: () => void): void {
    let index = 0;
    // The first animation is neither checked nor announced. With three names, onNext hears 1 and
    // 2, and the third end calls onDone.
    play(node, names[0]);
    hearEnds(node, () => {
      if (++index >= names.length) {
        onDone?.();
        return true;
      }
      onNext?.(index);
      // An unknown name ends the chain here, and onDone is not called.
      if (!has(node, names[index])) return true;
      play(node, names[index]);
    });
  },
  playMulAniLoop(node: Node, names: readonly string[], onNext?: (index: number) => void): void {
    let index = 0;
    play(node, names[0]);
    hearEnds(node, () => {
      // Wraps round to the first: with three names the index goes 1, 2, 0, 1, and onNext is told
      // the 0 as well.
      index = (index + 1) % names.length;
      onNext?.(index);
      if (!has(node, names[index])) return true;
      play(node, names[index]);
    });
  },
});

const isHasAnimation = (node: Node, animName: string): boolean => {
  // Also false, with the same error, when the node has no figure.
  const has = !!getArmatureDisplay(node)?.animations.includes(animName);
  if (!has) Log.error('WriteLevel_Utils_DragonBones 没有这个动作名字', animName);
  return has;
};
const removeAllEvent = (node: Node, types: readonly EventKind[] = kinds): void => {
  // No listener is named, so those that other code has added go as well.
  for (const kind of types) getArmatureDisplay(node)?.off(kind);
};
const { playOnce, playLoop, playMulAni, playMulAniLoop } = players(isHasAnimation);

/**
 * A plays of 1 is for once, 0 for a loop. The name isn't checked first, unlike in the operations
 * without a fade.
 */
const fade = (plays: number) => (node: Node, animName: string, fadeSec: number, cb?: Heard) => {
  removeAllEvent(node);
  getArmatureDisplay(node)?.fadeIn(animName, fadeSec, plays);
  // Added after the clearing, or it would be lost with the rest. Nothing here takes it away after
  // its first call, as playOnce does.
  if (cb) getArmatureDisplay(node)?.on('complete', cb, node);
};

/** For figures that count their plays. Those whose names end in X forget all earlier listeners first. */
export const DragonBonesUtils = {
  getArmatureDisplay,
  isAni: (node: Node): boolean => !!getArmatureDisplay(node),
  isHasAnimation,
  play,
  playOnce,
  playLoop,
  playMulAni,
  playMulAniLoop,
  playOnceX(node: Node, animName: string, cb?: Heard): void {
    // Has to come before playOnce, which may add the new callback's listener. The old ones are
    // gone even if the animation turns out to be missing.
    removeAllEvent(node);
    playOnce(node, animName, cb);
  },
  playLoopX(node: Node, animName: string, cb?: Heard): void {
    removeAllEvent(node);
    playLoop(node, animName, cb);
  },
  playOnceXFade: fade(1),
  playLoopXFade: fade(0),
  addAllEvent,
  removeAllEvent,
};
