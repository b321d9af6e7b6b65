import { TCVRewardItem } from '#activities/ringToss/booth/TCVRewardItem.ts';
import { TCVOutline } from '#activities/ringToss/throw/TCVOutline.ts';
import { type Element, type NodeProps, Sprite } from '#engine';
import { Burst } from '#skin';

export const Piece = ({ frame, children, ...node }: NodeProps & { frame: string; children?: Element }): Element => (
  <node {...node}>
    <Sprite frame={`AllView/ThrowCircleRes/Pieces/${frame}`} />
    {children}
  </node>
);

/** It takes the ring's colour; its stripes stay white. */
export const RingHalf = ({ side, ...node }: NodeProps & { side: 'Far' | 'Near' }): Element => (
  <Piece {...node} frame={`tube${side}`}>
    <Piece frame={`stripes${side}`} />
  </Piece>
);

/** An octagon that reaches so far from the middle. */
export const Outline = ({ x, y }: { x: number; y: number }): Element => (
  <TCVOutline
    points={[
      [1, 0.5],
      [0.5, 1],
      [-0.5, 1],
      [-1, 0.5],
      [-1, -0.5],
      [-0.5, -1],
      [0.5, -1],
      [1, -0.5],
    ].map(([a, b]) => ({ x: a * x, y: b * y }))}
  />
);

/** A ring is aimed at a snowman's middle, so far above his feet. */
export const belly = 56;

/** With the ring's, his outline is deeper than the widest step between two powers. */
export const Snowman = ({ look }: { look: number }): Element => (
  <node name={`RewardBox${look}`}>
    <TCVRewardItem />
    <Outline x={44} y={52} />
    <Piece name="sprGlow" frame="glow" y={20} active={false} />
    <Burst kind="sparks" y={40} waits />
    <Piece frame="stand" y={-belly} />
    <node y={26 - belly} scale={0.84}>
      <RingHalf name="sprCircle1" side="Far" active={false} />
    </node>
    <node name="sprBox" y={-belly}>
      <Piece frame={`body${look}`} y={48} />
      <node name="nodeHead" y={92}>
        <Piece frame={`head${look}`} y={50} />
        <Piece name="sprCalm" frame="calm" y={28} scale={[look % 2 ? 1 : -1, 1]} />
        <Piece name="sprGlad" frame="glad" y={28} scale={[look % 2 ? 1 : -1, 1]} active={false} />
      </node>
    </node>
    <node y={26 - belly} scale={0.84}>
      <RingHalf name="sprCircle2" side="Near" active={false} />
    </node>
  </node>
);
