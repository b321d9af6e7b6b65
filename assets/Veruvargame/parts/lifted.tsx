import { type Element, Mask, Sprite } from '#engine';

/** All that is above a hole, down to its lower rim. */
const overHole = [
  { x: 44, y: 110 },
  { x: -44, y: 110 },
  ...Array.from({ length: 9 }, (_, i) => ({
    x: -44 * Math.cos((i * Math.PI) / 8),
    y: -32 * Math.sin((i * Math.PI) / 8),
  })),
];

/** The model of a screw that is out of its hole. */
export const LiftedScrew = (): Element => (
  <node name="nailLiftAim" active={false}>
    <node>
      <Mask shapes={[overHole]} />
      <node name="common_nail_2">
        <Sprite />
        <node name="common_nail_1">
          <Sprite />
        </node>
      </node>
    </node>
  </node>
);
