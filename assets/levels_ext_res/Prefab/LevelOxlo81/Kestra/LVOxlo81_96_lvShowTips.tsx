/*
 * Shows a line of lamp-coloured text on a wide dark board.
 */
import { Board, colors, Text } from '#skin';

export default (
  <node name="LVOxlo81_96_lvShowTips">
    <Board name="$bg" kind="dark" width={520} height={76} />
    <Text name="$text" look="sign" size={34} color={colors.lamp} text="<b></b>" />
  </node>
);
