/*
 * Builds the screen for appraising an antique: the drawn room as its ground, two sets of light
 * rays, sparks, a hint to tap the piece, and the cleaning brush. The process and result windows
 * are not placed here; the view component gets their prefab paths, which must change if those
 * files move.
 */
import { Sprite, Widget } from '#engine';
import { ComAutoCircle } from '#framework';
import { Board, Burst, colors, Figure, Screen, Text } from '#skin';
import { OldStuffCheckUpView } from '#trade/antiques/OldStuffCheckUpView.ts';

/**
 * Hidden in two ways, inactive and with opacity 0, so a light needs both undone before it can be
 * seen.
 */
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
    <node name="nodePanels">
      <Widget top={0} bottom={0} />
    </node>
    {/* it hangs from the prices: lower down the appraisers speak */}
    <Board kind="dark" name="sprDesc" y={380} width={290} height={46}>
      <Text look="light" color={colors.lamp} text="点击古董进行鉴定" />
    </Board>
    <node name="skeCa" active={false}>
      <Figure name="skeClean" skeleton="AllView/OldStuffRes/Table/brush" animation="play" />
    </node>
  </Screen>
);
