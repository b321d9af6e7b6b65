import { design, Label, Widget } from '#engine';
import { UIDView } from '#framework';

export default (
  <node name="UIDView" {...design}>
    <UIDView />
    <node name="labUid" anchor={[0, 1]} opacity={140}>
      <Label size={16} outline={0x27406b} outlineWidth={2} />
      <Widget left={10} top={150} to="screen" />
    </node>
  </node>
);
