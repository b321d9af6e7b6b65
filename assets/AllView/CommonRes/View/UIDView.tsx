/*
 * Shows the user ID sideways at the screen's left edge. The label is anchored at its start and
 * turned by 90 degrees, so a longer ID grows upwards.
 */
import { design, Label, Widget } from '#engine';
import { UIDView } from '#framework';

export default (
  <node name="UIDView" {...design}>
    <UIDView />
    <node width={20} height={20}>
      <Widget left={2} bottom={180} to="screen" />
      <node name="labUid" anchor={[0, 0.5]} angle={90} opacity={140}>
        <Label size={16} outline={0x27406b} outlineWidth={2} />
      </node>
    </node>
  </node>
);
