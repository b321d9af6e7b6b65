import { Label, Layout, Sprite } from '#engine';

export default (
  <node name="Toast" width={300} height={76}>
    <Sprite frame="skin/pieces/dark" />
    <Layout kind="grid" columns={1} paddingLeft={44} paddingRight={44} paddingTop={18} paddingBottom={18} />
    <node name="labToast">
      <Label size={30} lineHeight={42} />
    </node>
  </node>
);
