/*
 * Lays out two cars at the bottom and their goals at the top, with a dark obstacle between the
 * starts and a wand below. Each Pair gives a start and its goal the same colour and number, and
 * their names differ only in the last digit.
 */
import type { Element, NodeProps } from '#engine';
import { Board, Text } from '#skin';
import { Critter, Ground, Outline } from './parts/critters.tsx';
import { LevelCars } from './parts/LevelCars.ts';
import { Stage } from './parts/stage.tsx';

/**
 * The pair's index picks the colour, and the ground gets the same list.
 */
const colors = [0xf0a03a, 0x4aa8f0];

/**
 * The goal is at the opposite x: a car at -170 has its goal at 170. The two pairs mirror each
 * other, so their straight ways cross in the middle.
 */
const Pair = ({ index, kind, x }: { index: number; kind: string; x: number }): Element => {
  // Index 0 gives numA_1 for the start and numA_2 for the goal. There are only two letters, so the
  // index has to be 0 or 1.
  const point = (n: number): NodeProps => ({ name: `num${'AB'[index]}_${n}`, width: 110, height: 110 });
  // An array is returned, so the two nodes get no common parent. The negative x scale mirrors the
  // critter.
  return [
    <Board {...point(2)} color={colors[index]} x={-x} y={190}>
      <Outline width={110} />
      <Text look="sign" size={56} text={`${index + 1}`} />
    </Board>,
    <node {...point(1)} x={x} y={-310} z={1}>
      <Outline width={110} />
      <node name="car">
        <node name="collider" width={70} height={70}>
          <Outline width={70} />
          <Critter kind={kind} animation="idle" scale={[-1.2, 1.2]} />
        </node>
      </node>
      <Text look="sign" size={40} color={colors[index]} y={-62} text={`${index + 1}`} />
    </node>,
  ];
};

export default (
  <Stage title="连起相同的数字，别让它们相撞" on={<LevelCars />}>
    <Outline width={700} height={940} />
    <Ground colors={colors}>
      <Board kind="dark" y={-380} width={50} height={180}>
        <Outline width={50} height={180} />
      </Board>
    </Ground>
    <Pair index={0} kind="sheep" x={-170} />
    <Pair index={1} kind="boar" x={170} />
    <Board name="magic_wand" kind="dark" y={-545} width={340} height={88} z={1}>
      <Text look="light" text="拖到草地：互换终点" />
    </Board>
  </Stage>
);
