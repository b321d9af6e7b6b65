/*
 * Sets out a road game: a start, three cars, a home and an empty teammate node. The same Car
 * markup serves the placed cars and the inactive car_prefab, so a change to it reaches them all.
 */
import { type Element, type NodeProps, Sprite } from '#engine';
import { Text } from '#skin';
import { Critter, Ground, Outline } from './parts/critters.tsx';
import { LevelFlock } from './parts/LevelFlock.ts';
import { Stage } from './parts/stage.tsx';

/**
 * Both looks are built into each car: white_sheep is drawn with the sheep critter, black_sheep
 * with the boar. The wrapper mirrors the critter through its scale of -1, while levelBg stands
 * outside it so that the level text is not mirrored.
 */
const Car = (node: NodeProps): Element => (
  <node {...node}>
    <node name="seat" width={100} height={100}>
      <Sprite />
    </node>
    <node name="dragonList">
      {Object.entries({ white_sheep: 'sheep', black_sheep: 'boar' }).map(([look, kind]) => (
        <node name={look}>
          <node name="wrapper" scale={[-1, 1]}>
            <Critter name="dragon_sprite" kind={kind} animation="idle" />
            <node name="collider" width={50} height={50} />
          </node>
          <node name="levelBg" y={66} scale={1.5}>
            <Sprite />
            <Text name="level" />
          </node>
        </node>
      ))}
    </node>
  </node>
);

export default (
  <Stage title="画条路：先收服弱的，再回家" on={<LevelFlock />}>
    <Ground colors={[0xf0a03a]} />
    <node name="numA_2" x={190} y={290} width={110} height={110}>
      <Sprite frame="Texture/Things/home" />
      <Outline width={110} />
    </node>
    <node name="enemy">
      <Car name="car0" x={0} y={-280} />
      <Car name="car1" x={190} y={-110} />
      <Car name="car2" x={190} y={120} />
    </node>
    <node name="teammate" />
    <node name="numA_1" x={-240} y={-370} width={110} height={110}>
      <Outline width={110} />
    </node>
    <node name="portal" active={false}>
      <Critter name="dragon_sprite" kind="portal" />
    </node>
    <Car name="car_prefab" active={false} />
  </Stage>
);
