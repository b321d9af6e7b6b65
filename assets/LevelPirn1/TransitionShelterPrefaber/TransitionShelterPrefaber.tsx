/*
 * Builds a loading screen: a night-coloured sheet pinned to all four screen edges, with a refresh
 * icon and a text over it. The sheet also holds a BlockInput, which keeps touches from what lies
 * beneath.
 */
import { BlockInput, design, Sprite, Widget } from '#engine';
import { TransitionShelterPrefaber } from '#levels/hud/TransitionShelterPrefaber.ts';
import { colors, Icon, Text } from '#skin';

/**
 * The background node comes before the icon and the text, so it is drawn behind them.
 */
export default (
  <node name="TransitionShelterPrefaber" z={50}>
    <TransitionShelterPrefaber />
    <node name="pMain">
      <node name="nodeMask">
        <node name="common_bg1" {...design} color={colors.night}>
          <Sprite frame="skin/pieces/white" />
          <Widget to="screen" left={0} right={0} top={0} bottom={0} />
          <BlockInput />
        </node>
        <node name="nodeCircle" y={50}>
          <Icon name="sprCircle" frame="Texture/Things/refresh" />
        </node>
        <Text name="labLoading" look="light" align="left" x={-48} y={-44} text="加载中..." />
      </node>
    </node>
  </node>
);
