import { Sprite, Widget } from '#engine';
import { ComAutoCircle } from '#framework';
import { Burst, colors, Figure, Screen, Text } from '#skin';
import { OldStuffCheckUpView } from '#trade/antiques/OldStuffCheckUpView.ts';

const light = (name: string, frame: string) => (
  <node name={name} y={150} opacity={0} active={false}>
    <ComAutoCircle />
    <Sprite frame={`AllView/OldStuffRes/Room/${frame}`} />
  </node>
);

export default (
  <Screen name="OldStuffCheckUpView" title="古董鉴定" ground="AllView/OldStuffRes/Room/room">
    <OldStuffCheckUpView
      ProcessUIPrefab="AllView/OldStuffRes/View/OldStuffCheckUpProcessUI"
      ResultUIPrefab="AllView/OldStuffRes/View/OldStuffCheckUpResultUI"
    />
    {light('sprLightReal', 'real')}
    {light('sprLightFake', 'fake')}
    <node name="nodeCenter" y={146} />
    <Burst kind="sparks" waits />
    <Text name="sprDesc" look="sign" color={colors.lamp} y={-262} text="点击古董进行鉴定" />
    <node name="nodePanels">
      <Widget top={0} bottom={0} />
    </node>
    <node name="skeCa" active={false}>
      <Figure name="skeClean" skeleton="AllView/OldStuffRes/Table/brush" animation="play" />
    </node>
  </Screen>
);
