import { type Element, Sprite } from '#engine';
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
