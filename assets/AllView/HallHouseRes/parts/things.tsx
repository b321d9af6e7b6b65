import type { Point } from '#art/brush.ts';
import { depth, foot, hearth } from '#art/rooms/sizes.ts';
import { type Element, type NodeProps, Particles, Sprite } from '#engine';
import { PopIn } from '#framework';
import { Darkness } from '#hall/places/Darkness.ts';
import { Figure, Light, Steam } from '#skin';
import { places } from './places.ts';

const here = 'AllView/HallHouseRes';

/** A node at a point of the drawing, or so far right of and above it. */
export const at = ([x, y]: Point, right = 0, up = 0) => ({ x: x + right, y: up - y });
/** A figure on the floor, as large as it is there; −1 turns it to the left. */
export const onFloor = (point: Point, facing = 1): NodeProps => ({
  ...at(point),
  scale: [facing * depth(point[1]), depth(point[1])],
});
/** The node of a `standing` picture. */
export const standing = (point: Point): NodeProps => ({ ...at(point), anchor: [0.5, foot] });
/** Where the fire burns. */
export const inStove = { ...at(places.stove, 0, -hearth * depth(places.stove[1])), scale: depth(places.stove[1]) };

/** Something in the home that moves. */
export const Ske = ({ of, play, ...node }: NodeProps & { of: string; play?: string }): Element => (
  <Figure {...node} skeleton={`${here}/Animation/${of}`} animation={play} />
);
export const Spr = ({ frame, children, ...node }: NodeProps & { frame: string; children?: Element }): Element => (
  <node {...node}>
    <Sprite frame={`${here}/${frame}`} />
    {children}
  </node>
);

/** The land behind the window, whose frame is drawn over it. `of` is the room's recipe, here and below. */
export const Outside = ({ of }: { of: string }): Element => (
  <>
    <Spr frame={`${of}/viewDay`} {...at(places.window)} />
    <Spr frame={`${of}/viewNight`} {...at(places.window)}>
      <Darkness />
    </Spr>
  </>
);

/** The fire in the stove, and the kettle that it keeps boiling. */
export const Fire = ({ of, active, kettle = true }: { of: string; active?: boolean; kettle?: boolean }): Element => (
  <node name="skeFire" {...inStove} active={active}>
    <PopIn from={0.8} />
    <Spr frame={`${of}/embers`} />
    <Ske of="Home1/fire" play="fire_loop" y={14} />
    {kettle && <Steam x={-92} y={220} width={10} />}
  </node>
);

export const ColdLight = ({ of }: { of: string }): Element => <Light name="nodeCold" map={`${here}/${of}/cold`} />;
export const WarmLight = ({ of, active }: { of: string; active?: boolean }): Element => (
  <Light
    name="nodeWarm"
    map={`${here}/${of}/warm`}
    flames={[{ ...at(places.stove, 0, 76), width: 200 }]}
    active={active}
  />
);
export const NightLight = ({ of }: { of: string }): Element => (
  <Light name="nodeNight" map={`${here}/${of}/night`}>
    <Darkness />
  </Light>
);

/** The wind carries it through the open window. */
export const SnowIn = (): Element => (
  <node name="ptSnow" {...at(places.window, 0, 10)} width={150} height={130}>
    <Particles
      frame="skin/specks/flake"
      rate={26}
      life={[1.8, 3]}
      speed={[90, 190]}
      direction={[-60, -15]}
      gravity={[0, -50]}
      sizes={[6, 14]}
      opacities={[0, 255, 230, 0]}
      warm
    />
  </node>
);

export const Radio = (node: NodeProps): Element => <Ske of="Home1/radio" {...at(places.shelf, -24)} {...node} />;

export const Dog = ({ play, ...node }: NodeProps & { play?: string }): Element => (
  <Figure name="skeCat" skeleton="Figures/animals/dog" animation={play} {...node} />
);
