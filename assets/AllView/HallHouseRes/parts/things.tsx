import { type Element, Particles, Sprite } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { Darkness } from '#hall';

export interface Place {
  name: string;
  x: number;
  y: number;
  scale?: number | [number, number];
  active?: boolean;
}

/** A figure of the home, "Home1/fire", or one of the town, "/people/hero". */
export const Ske = ({ of, play = 'idle', ...node }: Place & { of: string; play?: string }): Element => (
  <node {...node}>
    <TrackSkeleton
      skeleton={of[0] === '/' ? `Figures${of}` : `AllView/HallHouseRes/Animation/${of}`}
      animation={play}
    />
  </node>
);
export const Spr = ({ frame, ...node }: Place & { frame: string }): Element => (
  <node {...node}>
    <Sprite frame={`AllView/HallHouseRes/${frame}`} />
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

/** The wind carries it through the open window. */
export const SnowIn = (): Element => (
  <node name="ptSnow" x={-200} y={330} width={190} height={150}>
    <Particles
      frame="AllView/HallHouseRes/Texture/flake"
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
