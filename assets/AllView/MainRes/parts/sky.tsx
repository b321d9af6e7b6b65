/*
 * Puts together the sky above a map: day, sun and clouds, with a night node over them that holds
 * stars, moon and the caller's children. `InSky` turns map points into node positions for every
 * picture, and `Darkness` governs the night node as a whole.
 */
import { type Element, type NodeProps, Sprite } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { Darkness } from '#hall/places/Darkness.ts';
import { onMap } from './plans.ts';

/** One of the sky's pictures, placed on the map. */
export const InSky = ({
  frame,
  x = 0,
  y = 0,
  children,
  ...node
}: NodeProps & { frame: string; children?: Element }): Element => (
  <node {...node} {...onMap(x, y)}>
    <Sprite frame={`AllView/MainRes/Town/${frame}`} />
    {children}
  </node>
);

/**
 * As [x, y, scale] on the map. Those above y 0 or beyond the sides are for tall and wide screens.
 */
const clouds = [
  [50, 200, 0.8],
  [690, 190, 0.75],
  [150, 40, 1],
  [560, 90, 1.1],
  [330, -150, 0.8],
  [-70, 260, 0.6],
  [830, 250, 0.6],
];

/** Down to the `horizon`. Sun and moon stand at `x`; the children come out at night. */
export const Sky = ({ horizon, x, children }: { horizon: number; x: number; children?: Element }): Element => {
  // Spans y -250 to the horizon: for 450 the middle is 100 and the height 700.
  const whole = { x: 375, y: (horizon - 250) / 2, width: 1000, height: horizon + 250 };
  // Night must follow day to cover it. Stars run from y -240 to 310, above both horizons; every
  // fifth is large and twinkles, in 0.8 to 1.9.
  return (
    <>
      <InSky frame="day" {...whole} />
      <InSky frame="sun" x={x} y={208} />
      {clouds.map(([x, y, scale]) => (
        <InSky frame="cloud" x={x} y={y} scale={scale} />
      ))}
      <node name="nodeNight">
        <Darkness />
        <InSky frame="night" {...whole} />
        {Array.from({ length: 56 }, (_, i) => (
          <InSky frame="star" x={((i * i * 37 + i * 383) % 1000) - 125} y={i * 10 - 240} scale={i % 5 ? 0.4 : 1}>
            {i % 5 === 0 && <ComBubbleScaleAnim endScale={0.5} duration={0.8 + i / 50} />}
          </InSky>
        ))}
        <InSky frame="moon" x={x} y={208} />
        {children}
      </node>
    </>
  );
};
