import { WriteLevel_Utils_DragonBones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';

const { playOnceX, playOnceXByCountCb, playLoopX, changeSoltDisplayIndex } = WriteLevel_Utils_DragonBones;

/** What the scripts of scenes mostly do with a figure. */
export const LevelNeftDragonBonesWrapper = {
  playOnceX,
  playOnceXByCountCb,
  playLoopX,
  changeSolt: changeSoltDisplayIndex,
};
