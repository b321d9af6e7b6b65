/*
 * Joins the component of the change of boards to the skeleton it is shown with and to a large
 * input blocker.
 */
import { BlockInput } from '#engine';
import { SlotSkeleton } from '#engine/skeleton';
import { LevelOxlo42_veRuvAr_TableSceneAim } from '#levels/base/boards/LevelOxlo42_veRuvAr_TableSceneAim.ts';

/**
 * The blocker starts inactive, so it stops no taps until it is switched on.
 */
export default (
  <node name="LevelOxlo42_gotoSceneAnimationNode">
    <LevelOxlo42_veRuvAr_TableSceneAim />
    <node name="flip_block" width={2000} height={2000} active={false}>
      <BlockInput />
    </node>
    <node name="flip_ske" y={40}>
      <SlotSkeleton skeleton="levels_ext_res/Prefab/LevelOxlo42/LevelOxlo42_DifficultySoars/flip" />
    </node>
  </node>
);
