/*
 * Builds a room wider than its window and, below it, a strip of props wider than its own mask.
 * Both are cut by masks, so part of each is out of view until its layer moves.
 */
import { Mask, type NodeProps, Sprite } from '#engine';
import { SlotSkeleton } from '#engine/skeleton';
import { Board, Text } from '#skin';
import { Bubble } from '../../levels_ext_res/parts/bubble.tsx';
import { LevelHeat } from './parts/LevelHeat.ts';
import { Stage } from './parts/stage.tsx';

/**
 * Six props at 150 each make a layer 900 wide behind a mask of 670, which leaves 230 hidden at
 * first. The last picture is centred at 75 + 5 * 150 = 825.
 */
const inBar = ['hammer', 'fire', 'books', 'red-apple', 'teddy-bear', 'ice'];

/**
 * The spread comes after name, so a caller can rename the node while the image still follows `of`:
 * the coat is named yiFu, and the socks heiSi.
 */
const Picture = ({ of, ...node }: NodeProps & { of: string }) => (
  <node name={of} {...node}>
    <Sprite frame={`samples/levels/Heat/${of}`} />
  </node>
);

export default (
  <Stage title="左右找一找，把屋里降到20度" on={<LevelHeat />}>
    <node name="maskView" y={40} height={720}>
      <Mask />
      <node name="BGLayer">
        <node name="viewBG" width={1400} height={720}>
          <Picture of="room" />
          <Picture of="window" name="pane" x={-400} y={40} scale={1.7} />
          <Picture of="basket" x={500} y={-220} scale={1.4} />
          <node name="she" y={-290} width={180} height={400} anchor={[0.5, 0]}>
            <node>
              <SlotSkeleton skeleton="samples/Actors/girl" animation="idle" />
            </node>
          </node>
          <Picture of="coat" name="yiFu" x={-230} y={-230} angle={20} />
          <Picture of="socks" name="heiSi" x={200} y={-270} angle={-25} scale={0.8} />
        </node>
      </node>
    </node>
    <Board name="wenDuBG" kind="dark" y={190} width={92} height={370}>
      <Text name="labDegrees" look="light" size={30} y={150} />
      <node name="wenDuProgress" y={-24}>
        <Sprite frame="samples/levels/Heat/mercury" mode="bar" vertical />
      </node>
    </Board>
    <Board y={-430} width={690} height={180} />
    <node name="maskProp" x={-335} y={-426} width={670} height={160} anchor={[0, 0.5]}>
      <Mask />
      <node name="propLayer" width={inBar.length * 150} height={160} anchor={[0, 0.5]}>
        {inBar.map((name, i) => (
          <Picture of={name} x={75 + i * 150} scale={0.8} />
        ))}
      </node>
    </node>
    <node name="propTempLayer" />
    <node name="topBarTipsTemp" y={440} />
    <Bubble />
  </Stage>
);
