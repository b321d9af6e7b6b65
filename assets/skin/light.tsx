import { stage } from '#art/rooms/sizes.ts';
import { type Element, type NodeProps, Sprite } from '#engine';
import { ComBubbleScaleAnim } from '#framework';

/**
 * Lays a `lightMap` over all that was drawn before it, room and people, and adds a flickering glow around each flame.
 * What comes after it keeps its own colours. Without `map`, a script gives the node's sprite its picture.
 */
export const Light = ({
  map,
  flames = [],
  children,
  ...node
}: NodeProps & { map?: string; flames?: { x: number; y: number; width: number }[]; children?: Element }): Element => (
  <node {...node} {...stage} blend="multiply">
    <Sprite frame={map} />
    {flames.map((flame, i) => (
      <node {...flame} height={flame.width} blend="add" color={0xff7a1a} opacity={110}>
        <ComBubbleScaleAnim endScale={1.08} duration={0.3 + i * 0.07} />
        <Sprite frame="skin/specks/puff" />
      </node>
    ))}
    {children}
  </node>
);
