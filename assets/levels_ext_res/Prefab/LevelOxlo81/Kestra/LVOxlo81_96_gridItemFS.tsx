/*
 * Holds a slot's condition text, wrapped within 92 by 68.
 */
import { Text } from '#skin';

export default (
  <node name="LVOxlo81_96_gridItemFS" y={-66}>
    <Text name="labConditionDesc" look="sign" color={0xdfe9ff} wrap size={26} width={92} height={68} />
  </node>
);
