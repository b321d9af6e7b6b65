/*
 * Sets up an idiom grid whose layer starts empty, with one inactive cell, grid_p, beside it. The
 * layer is scaled by 1.48, so a cell of 54 put there shows about 80 wide. The cell's grid_bg is
 * active but transparent.
 */
import { Sprite } from '#engine';
import { CircleCollider } from '#engine/physics';
import { Board, Btn, Page, Text } from '#skin';
import { LevelIdioms } from './parts/LevelIdioms.ts';
import { Stage } from './parts/stage.tsx';

export default (
  <Stage title="划出十六个成语，可以斜着连" on={<LevelIdioms />}>
    <Board name="time_title" kind="dark" y={410} width={240} height={64}>
      <Text look="light" size={34} />
    </Board>
    <Page name="bg" y={-20} width={736} height={760}>
      <node name="grid_layer" y={6} scale={1.48} />
    </Page>
    <Btn name="testBtn" kind="quiet" size="M" y={-460} width={420} text="测试用，时间为3000" />
    <node name="grid_p" width={54} height={54} active={false}>
      <Sprite frame="skin/pieces/field" />
      {/* round, so that a finger can pass between the corners */}
      <CircleCollider radius={24} />
      <node name="grid_bg" opacity={0}>
        <Sprite />
      </node>
      <Text size={50} scale={0.68} />
    </node>
  </Stage>
);
