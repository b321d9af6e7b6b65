import { type Element, type NodeProps, Particles, Sprite } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { ComAutoCircle } from '#framework';

/** A jointed figure that moves by itself; its node stands on the figure's feet. */
export const Figure = ({
  skeleton,
  animation = 'idle',
  ...node
}: NodeProps & { skeleton: string; animation?: string }): Element => (
  <node {...node}>
    <TrackSkeleton skeleton={skeleton} animation={animation} />
  </node>
);

/** Falls over a width of its node, which stands at the upper edge. */
export const Snow = ({ rate = 8, width = 1000, ...node }: NodeProps & { rate?: number }): Element => (
  <node name="snow" {...node} width={width} height={20}>
    <Particles
      frame="skin/specks/flake"
      rate={rate}
      life={[14, 19]}
      speed={[80, 140]}
      direction={[-105, -72]}
      sizes={[8, 14]}
      opacities={[0, 220, 220, 0]}
      warm
    />
  </node>
);

/** Rises from a chimney or a fire and grows as it goes. */
export const Smoke = ({ rate = 1.6, ...node }: NodeProps & { rate?: number }): Element => (
  <node name="smoke" {...node} width={8} height={4}>
    <Particles
      frame="skin/specks/puff"
      rate={rate}
      life={[3, 4.5]}
      speed={[26, 40]}
      direction={[70, 100]}
      gravity={[7, 0]}
      sizes={[14, 38, 66]}
      opacities={[0, 150, 80, 0]}
      warm
    />
  </node>
);

/** Curls over something hot. */
export const Steam = ({ width = 40, ...node }: NodeProps): Element => (
  <node name="steam" {...node} width={width} height={4}>
    <Particles
      frame="skin/specks/puff"
      rate={4}
      life={[0.9, 1.5]}
      speed={[26, 44]}
      direction={[80, 100]}
      sizes={[10, 24, 34]}
      opacities={[0, 130, 0]}
      warm
    />
  </node>
);

const bursts = {
  notes: { frame: 'Texture/Things/note', sizes: [46, 40], gravity: [0, -900], speed: [320, 620], burst: 16 },
  sparks: { frame: 'skin/specks/spark', sizes: [12, 36, 4], gravity: [0, -160], speed: [60, 260], burst: 22 },
} as const;

/** Flies out in all directions as soon as it is seen, or at `restart` of its `Particles`. */
export const Burst = ({
  kind = 'notes',
  waits,
  ...node
}: NodeProps & { kind?: keyof typeof bursts; waits?: boolean }): Element => (
  <node name="burst" {...node}>
    <Particles
      {...bursts[kind]}
      rate={0}
      seconds={0.1}
      life={[0.7, 1.2]}
      direction={[30, 150]}
      spin={[-360, 360]}
      opacities={[255, 255, 0]}
      plays={!waits}
    />
  </node>
);

/** Paper in four colours that is shot up and flutters down, as soon as it is seen. */
export const Confetti = (node: NodeProps): Element => (
  <node name="confetti" {...node}>
    {[0xffd45e, 0xf0554a, 0x62c4f5, 0x8fdc6a].map(color => (
      <node width={200} height={10}>
        <Particles
          frame="skin/specks/confetti"
          colors={[color]}
          rate={0}
          seconds={0.1}
          burst={22}
          life={[1.4, 2.2]}
          speed={[450, 1100]}
          direction={[55, 125]}
          gravity={[0, -950]}
          spin={[-540, 540]}
          sizes={[30, 26]}
          opacities={[255, 255, 255, 0]}
        />
      </node>
    ))}
  </node>
);

/** Turning rays behind a prize. */
export const Shine = ({ width = 400, ...node }: NodeProps): Element => (
  <node name="shine" {...node} width={width} height={width}>
    <ComAutoCircle />
    <Sprite frame="skin/frames/rays" />
  </node>
);
