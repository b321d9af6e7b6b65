import { type Element, Particles, Sprite } from '#engine';
import { ComBubbleScaleAnim, PopIn } from '#framework';
import { Darkness } from '#hall/places/Darkness.ts';
import { Figure } from '#skin';

export interface Place {
  name: string;
  x: number;
  y: number;
  scale?: number | [number, number];
  active?: boolean;
}

/** Something in the home that moves. */
export const Ske = ({ of, play, ...node }: Place & { of: string; play?: string }): Element => (
  <Figure {...node} skeleton={`AllView/HallHouseRes/Animation/${of}`} animation={play} />
);
export const Spr = ({ frame, children, ...node }: Place & { frame: string; children?: Element }): Element => (
  <node {...node}>
    <Sprite frame={`AllView/HallHouseRes/${frame}`} />
    {children}
  </node>
);

/** The land behind a window, whose frame is drawn over it. */
export const Outside = ({ of = 'Texture', x, y }: { of?: string; x: number; y: number }): Element => (
  <>
    <Spr name="sprDay" frame={`${of}/day`} x={x} y={y} />
    <node x={x} y={y}>
      <Darkness />
      <Sprite frame={`AllView/HallHouseRes/${of}/night`} />
    </node>
  </>
);

/** The dark that fills a room at night, but for where lamp and stove shine. */
export const Gloom = (): Element => (
  <node name="nodeNight" width={1000} height={1834}>
    <Darkness />
    <Sprite frame="AllView/HallHouseRes/Texture/gloom" />
  </node>
);

/** The fire in the stove; its light flickers over the room. */
export const Fire = ({ active }: { active?: boolean }): Element => (
  <node name="skeFire" x={270} y={14} active={active}>
    <PopIn from={0.3} />
    <node width={860} height={860}>
      <ComBubbleScaleAnim endScale={1.06} duration={0.35} />
      <Sprite frame="AllView/HallHouseRes/Texture/firelight" />
    </node>
    <Ske name="flame" of="Home1/fire" play="fire_loop" x={0} y={0} scale={0.8} />
  </node>
);

/** The wind carries it through the open window. */
export const SnowIn = (): Element => (
  <node name="ptSnow" x={-200} y={330} width={190} height={150}>
    <Particles
      frame="skin/specks/flake"
      rate={26}
      life={[2, 3.4]}
      speed={[90, 190]}
      direction={[-70, -20]}
      gravity={[0, -40]}
      sizes={[5, 13]}
      opacities={[0, 255, 230, 0]}
    />
  </node>
);
