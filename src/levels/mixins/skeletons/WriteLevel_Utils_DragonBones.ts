import type { Node } from '#engine';
import type { SkeletonEvent } from '#engine/skeleton';
import { DBone2DUtils, DragonBonesUtils, Log } from '#framework';

type Done = (() => void) | null;

/** A scene's script may name a figure that it has destroyed: that costs a line in the log. */
const checked = <T extends Record<string, (node: Node, ...rest: never[]) => void>>(operations: T): T =>
  Object.fromEntries(
    Object.entries(operations).map(([name, operation]) => [
      name,
      (node: Node | null, ...rest: never[]) =>
        node?.isValid ? operation(node, ...rest) : Log.error(`${name} node == null`),
    ]),
  ) as T;

const { getArmatureDisplay, isAni, isHasAnimation, ...players } = DragonBonesUtils;
const { getSlot, changeSoltDisplayIndex, setSoltDisplayIndex, changeArrSoltDisplayIndex } = DBone2DUtils;

/** The callback comes after the seconds, however long the animation is. */
const timed =
  (play: (node: Node, name: string) => void) =>
  (node: Node, name: string, seconds = 0.5, cb?: Done): void => {
    play(node, name);
    getArmatureDisplay(node)?.scheduleOnce(() => cb?.(), seconds);
  };

const playOnceXByCountCb = (node: Node, name: string, count = 1, cb?: Done): void =>
  players.playOnceX(node, name, () => (count > 1 ? playOnceXByCountCb(node, name, count - 1, cb) : cb?.()));

const getBone = (node: Node, name: string) => {
  const bone = getArmatureDisplay(node)?.bone(name);
  if (!bone)
    Log.warn('WriteLevel_Utils_DragonBones getBone >> ', node.name, '节点不存在，或节点隐藏了，或骨骼名字写错');
  return bone ?? null;
};

/** For a `SlotSkeleton`. What ends in X forgets all earlier listeners first; a missing animation is over at once. */
export const WriteLevel_Utils_DragonBones = {
  getArmatureDisplay,
  isAni,
  isHasAnimation,
  ...checked({
    ...players,
    playOnceXByTimeCb: timed(players.playOnceX),
    playLoopXByTimeCb: timed(players.playLoopX),
    playOnceXByCountCb,
    /** Plays it so many times, and goes on with a loop. */
    interject: (node: Node, name: string, times: number, then = 'idle'): void =>
      playOnceXByCountCb(node, name, times, () => players.playLoopX(node, then)),
    playMulAniAndLastLoop(node: Node, ...names: string[]): void {
      const loop = () => players.playLoopX(node, names.at(-1)!);
      if (names.length > 1) players.playMulAni(node, names.slice(0, -1), undefined, loop);
      else loop();
    },
    playOnceAndHandleFrameEvent(node: Node, name: string, heard: (event: SkeletonEvent) => void, play = true): void {
      if (!isHasAnimation(node, name)) return;
      if (play) players.play(node, name);
      getArmatureDisplay(node)!.on('frame-event', heard, node);
    },
  }),
  setSpeed: (node: Node, scale = 1): void => DBone2DUtils.setTimeScale(node, scale),

  getSlot,
  changeSoltDisplayIndex,
  setSoltDisplayIndex,
  changeArrSoltDisplayIndex,
  getSlotIndex(node: Node, name: string): number | undefined {
    const slot = getSlot(node, name);
    if (!slot) Log.error('getSlotIndex 插槽不存在');
    return slot?.displayIndex;
  },
  getBone,
  /** At rest, in degrees. */
  getBoneRotation(node: Node, name: string): number {
    const bone = getBone(node, name);
    if (!bone) Log.warn('骨骼不存在，使用默认值：0');
    return bone?.angle ?? 0;
  },
};
