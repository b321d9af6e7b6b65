import { type Element, Particles, Sprite } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';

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
