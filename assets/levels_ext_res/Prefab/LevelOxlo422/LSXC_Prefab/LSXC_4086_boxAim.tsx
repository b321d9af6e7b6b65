/*
 * Shows the box skeleton with its `idle` animation, played without a loop.
 */
import { SlotSkeleton } from '#engine/skeleton';

export default (
  <node name="LSXC_4086_boxAim">
    <SlotSkeleton skeleton="levels_ext_res/Prefab/LevelOxlo422/LSXC_Prefab/box" animation="idle" loop={false} />
  </node>
);
