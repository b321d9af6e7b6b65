/*
 * Lays out a small switch with two faces, open and close. Both are active and lie at the same
 * spot, so which one shows has to be settled at run time. The widget holds the switch near the
 * lower right corner.
 */
import { Widget } from '#engine';
import { LVOxlo42_veRuvAr_switchNailNumber } from '#levels/screws/older/LVOxlo42_veRuvAr_switchNailNumber.ts';
import { Pill, touchSize } from '#skin';

export default (
  <node name="switchNailNumber" width={150} height={touchSize}>
    <LVOxlo42_veRuvAr_switchNailNumber />
    <Widget right={36} bottom={226} />
    <node name="btn" width={150} height={touchSize}>
      <node name="open">
        <Pill size="S" width={150} text="编号 开" />
      </node>
      <node name="close">
        <Pill size="S" kind="quiet" width={150} text="编号 关" />
      </node>
    </node>
  </node>
);
