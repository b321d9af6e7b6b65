/*
 * Builds a speech bubble for hints, with a tail at its top edge and another at its bottom edge,
 * both present from the start.
 */
import { Sprite, Widget } from '#engine';
import { LevelOxlo81_Vrel_TriangleUiComp } from '#levels/hud/LevelOxlo81_Vrel_TriangleUiComp.ts';
import { Board, Text } from '#skin';

/**
 * The picture is used as it is at the bottom and turned by 180 degrees at the top.
 */
const Tail = ({ angle = 0, y }: { angle?: number; y: number }) => (
  <node y={y} angle={angle}>
    <Sprite frame="skin/pieces/tail" />
  </node>
);

export default (
  <node name="LVOxlo81_96_guide_showTips">
    <LevelOxlo81_Vrel_TriangleUiComp />
    <Board name="$bg" kind="bubble" width={200} height={76}>
      <node name="top">
        <Widget top={0} />
        <Tail y={9} angle={180} />
      </node>
      <node name="bottom">
        <Widget bottom={0} />
        <Tail y={-9} />
      </node>
    </Board>
    <Text name="$text" look="head" lineHeight={44} text="<b></b>" />
  </node>
);
