/*
 * Holds an inactive spark under `cloneSke`, beside two empty nodes of which only `nodeShowing`
 * starts active.
 */
import { SlotSkeleton } from '#engine/skeleton';
import { ClickPlate } from '#hall/screens/ClickPlate.ts';

export default (
  <node name="ClickPlate">
    <ClickPlate />
    <node name="nodeShowing" />
    <node name="nodeHiding" active={false} />
    <node name="cloneSke" active={false}>
      <SlotSkeleton skeleton="ClickPlate/Spark" />
    </node>
  </node>
);
