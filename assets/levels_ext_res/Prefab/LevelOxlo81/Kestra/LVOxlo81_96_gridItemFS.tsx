import { Text } from '#skin';

export default (
  <node name="LVOxlo81_96_gridItemFS" y={-66}>
    <Text name="labConditionDesc" look="sign" color={0xdfe9ff} size={22} width={144} height={34} />
  </node>
);
