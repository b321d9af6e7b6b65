/*
 * Lays out the bar of the screw level, with three props along the bottom and a hint at the top.
 */
import { Button, Sprite, Widget } from '#engine';
import { LevelTopBarSolt } from '#levels/screws/bar/LevelTopBarSolt.ts';
import { Board, Pill, Text } from '#skin';
import { TopBar } from './parts/topBar.tsx';

/**
 * The name goes on the node that holds the button, and sign picks the picture among the props.
 */
const Prop = ({ name, x, sign, text }: { name: string; x: number; sign: string; text: string }) => (
  <node name={name} x={x} width={200} height={160}>
    <Button />
    <node y={32}>
      <Sprite frame={`AllView/MiniGameRes/Props/${sign}`} />
    </node>
    <Pill kind="video" y={-40} width={200} text={text} />
  </node>
);

/**
 * Starts hidden; its z of 1 lifts it over its neighbours.
 */
const hint = (
  <Board name="labBtnDesc" kind="bubble" active={false} z={1} y={4} width={470} height={62}>
    <Text y={2} width={430} height={38} text="点击已显示的玻璃可移除玻璃" />
  </Board>
);

/**
 * The props are 200 wide and 235 apart, which leaves 35 between them.
 */
export default (
  <TopBar name="LevelTopBarSolt" tests={['btnTestWin', 'btnTestLose']} top={hint}>
    <LevelTopBarSolt />
    <node name="props" height={160}>
      <Widget bottom={8} />
      <Prop name="btnAddHole" x={-235} sign="addHole" text="加孔位" />
      <Prop name="btnBrokenGlass" x={0} sign="breakGlass" text="碎玻璃" />
      <Prop name="btnRemoveNail" x={235} sign="sweep" text="清螺丝" />
    </node>
  </TopBar>
);
