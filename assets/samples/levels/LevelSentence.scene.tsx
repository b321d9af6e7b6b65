/*
 * Builds a word board twice as wide as its window, so that one half shows at a time. Pieces,
 * commas and puffs each get their own empty layer.
 */
import { Mask } from '#engine';
import { SlotSkeleton } from '#engine/skeleton';
import { Board, Btn, Page, Text } from '#skin';
import { LevelSentence } from './parts/LevelSentence.ts';
import { Stage } from './parts/stage.tsx';

/**
 * The frame is 1360 wide at x 340, so its left half fills the 680 window; at x -340 the right half
 * would show. Children at local x -340 thus appear in the middle of the first view. The comma node
 * covers its whole plate, not just the mark.
 */
export default (
  <Stage title="按顺序点词，连成一句话" on={<LevelSentence />}>
    <Page y={20} width={730} height={820}>
      <node y={10} width={680} height={740}>
        <Mask />
        <node name="frame" x={340} width={1360} height={740}>
          <Board x={-340} y={225} width={620} height={230} />
          <node name="frame_line" width={560} />
          <node name="startNode" x={-625} y={175} />
          <Text look="hint" size={26} x={-340} y={-330} text="还少一个词？向左滑动看看" />
          <Text look="hint" size={26} x={340} y={-330} text="点空白处回去" />
          <node name="character_layer" />
          <node name="comma_layer" />
        </node>
      </node>
    </Page>
    <Board x={-160} y={-456} width={200} height={94}>
      <Text look="head" x={-20} y={3} text="逗号" />
      <node name="comma" width={200} height={94}>
        <Text size={76} x={44} y={26} text="," />
      </node>
    </Board>
    <Btn name="replay_bt" kind="quiet" x={160} y={-456} width={200} text="重来" />
    <node name="explode_layer" />
    <node name="explode_p" active={false}>
      <node>
        <SlotSkeleton skeleton="samples/levels/Smoke/puff" />
      </node>
    </node>
  </Stage>
);
