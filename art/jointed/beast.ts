import { at, clip, contact, dot, down, edge, fill, form, line, oval, type Point, part, shade } from '../brush.ts';
import type { Figure } from '../figure.ts';
import { jointed, type Part, type PartMove } from './jointed.ts';

/** An animal on four legs, facing right. Its trunk's middle is 0, 0 for all that is given here. */
interface Beast {
  colour: string;
  /** Half the length and half the height of the trunk. */
  trunk: Point;
  /** From the belly to the ground, and the thickness at the ankle. */
  legs: readonly [length: number, thick: number];
  paws?: string;
  hooves?: string;
  /** Painted on the trunk. */
  coat?: string;
  /** Lies over the shoulder: a collar, a ruff, a long neck. */
  neck?: string;
  /** In three-quarter view about its own middle, which lies at `headAt`. */
  head: string;
  headAt: Point;
  /** How far it tilts the head, in degrees. */
  tilt?: number;
  /** What `eyes` takes. They lie apart from the head, so that they can blink and shut. */
  eyes: Parameters<typeof eyes>;
  /** About its root. */
  tail: string;
}

/** The near eye and the narrower far one. */
const bothOf = ([x, y]: Point, apart: number, r: number, eye: string) =>
  at(
    x,
    y,
    [0, 1].map(far => at(far * apart, far * -r * 0.3, eye, 0, far ? 0.8 : 1, 1)),
  );
/** Open, with a glint each. */
export const eyes = (place: Point, apart: number, r: number, iris?: string) => {
  const ball = iris
    ? part(oval(0, 0, r * 0.9, r), iris) + fill(oval(r * 0.15, 0, r * 0.5, r * 0.8), '#2a1622')
    : fill(oval(0, 0, r * 0.78, r), '#2a1622');
  return bothOf(place, apart, r, ball + dot(r * 0.25, -r * 0.36, r * 0.32, '#ffffff'));
};
const lids = (...[place, apart, r]: Parameters<typeof eyes>) =>
  bothOf(place, apart, r, line(`M${-r} ${-r * 0.1}Q0 ${r} ${r} ${-r * 0.1}`, '#2a1622', r * 0.38));

export const blink: PartMove = { scaleY: [1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 0.1, 1, 1, 1, 1] };

/** Hangs from 0, 0. It has no outline on top, where it grows out of the trunk. */
const leg = (
  { colour, legs: [, thick], paws = colour, hooves }: Beast,
  long: number,
  isHind: boolean,
  isFar: boolean,
) => {
  const tone = (own: string) => (isFar ? shade(own) : own);
  const [top, ankle, hock] = [thick * (isHind ? 1 : 0.78), thick / 2, isHind ? thick * 0.4 : 0];
  const sides =
    `M${-top} 0C${-top} ${long * 0.35} ${-ankle - hock * 2} ${long * 0.55} ${-ankle - hock} ${long - 5}` +
    `H${ankle - hock}C${ankle - hock} ${long * 0.5} ${top} ${long * 0.45} ${top} 0`;
  const dim = shade(tone(colour));
  const shadowed = clip(sides, at(-top * 1.4, 0, fill(sides, down([0, dim, 0], [0.5, dim, 0.6]))));
  const toes = line(`M${ankle * 0.4} 0v${ankle}M${ankle} 0v${ankle}`, edge(paws), thick / 12);
  const foot = hooves
    ? part(`M${-ankle} -5H${ankle}L${ankle + 3} 5H${-ankle - 1}Z`, tone(hooves))
    : part(oval(ankle * 0.35, 5 - thick * 0.42, thick * 0.74, thick * 0.45), tone(paws), toes);
  return (
    fill(`${sides}Q0 ${-top} ${-top} 0Z`, tone(colour)) +
    shadowed +
    line(sides, down([0.08, edge(colour), 0], [0.2, edge(colour)])) +
    at(-hock, long - 6, foot)
  );
};

const legAngles = (nearFore: number[], nearHind: number[], farFore = nearFore, farHind = nearHind) => ({
  nearFore: { angle: nearFore },
  nearHind: { angle: nearHind },
  farFore: { angle: farFore },
  farHind: { angle: farHind },
});
/** A leg swings back on the ground and comes forward lifted; its diagonal partner does the same. */
const stride = (lift: number): Record<string, PartMove> => {
  const first = { angle: [26, 0, -26, 0, 26], y: [0, 0, 0, lift, 0] };
  const second = { angle: [-26, 0, 26, 0, -26], y: [0, lift, 0, 0, 0] };
  return { nearFore: first, farHind: first, farFore: second, nearHind: second };
};

export const beast = (kind: Beast): Figure => {
  const {
    colour,
    trunk: [a, b],
    legs: [length],
    headAt: [headX, headY],
    tilt,
  } = kind;
  const middle = -length - b;
  const hip = middle + b * 0.3;
  const legAt = (x: number, isFar: boolean): Part => ({
    draw: leg(kind, -hip, x < 0, isFar),
    at: [x * a, hip],
    pivot: [x * a, hip],
    on: 'whole',
  });
  // a deep chest, a waist, a round rump
  const trunk = 'M-1 0C-1 -1.1 -.3 -.8 .3 -1C.85 -1.2 1.1 -.5 1 .2C.9 1.1 .25 1.1 -.2 .85C-.7 1.1 -1 .8 -1 0Z'.replace(
    /([-\d.]+) ([-\d.]+)/g,
    (_, x, y) => `${x * a} ${y * b}`,
  );
  const onHead: Part = { at: [headX, middle + headY], on: 'head' };
  const tailRoot: [number, number] = [-a * 0.85, middle - b * 0.35];
  const rest = { body: { scaleY: [1, 1.04, 1] } };
  return jointed(
    {
      shadow: { draw: contact(0, -2, a * 1.1) },
      whole: { pivot: [0, 0] },
      farFore: legAt(0.64, true),
      farHind: legAt(-0.26, true),
      tail: { draw: kind.tail, at: tailRoot, pivot: tailRoot, on: 'whole' },
      body: { draw: form(trunk, colour, kind.coat, { by: [b / 6, -b / 6] }), at: [0, middle], on: 'whole' },
      nearHind: legAt(-0.58, false),
      nearFore: legAt(0.3, false),
      head: {
        draw: (kind.neck ?? '') + at(headX, headY, kind.head, tilt),
        at: [0, middle],
        pivot: [a * 0.6, middle - b * 0.4],
        on: 'whole',
      },
      eyes: { ...onHead, draw: [at(0, 0, eyes(...kind.eyes), tilt), at(0, 0, lids(...kind.eyes), tilt)] },
    },
    {
      idle: [
        2.4,
        { ...rest, eyes: blink, head: { angle: [0, 4, 0, -3, 0] }, tail: { angle: [0, 16, 0, 16, 0, 16, 0] } },
      ],
      walk: [
        0.7,
        {
          ...stride(length / 7),
          whole: { y: [-2, 0, -2, 0, -2] },
          head: { angle: [0, 3, 0, 3, 0] },
          tail: { angle: [-6, 14, -6] },
        },
      ],
      run: [
        0.4,
        {
          ...legAngles([55, -35, 55], [-50, 35, -50], [40, -45, 40], [-35, 45, -35]),
          whole: { y: [length / 4, -4, length / 4], angle: [3, -3, 3] },
          tail: { angle: [30, 10, 30] },
        },
      ],
      hop: [0.7, { ...legAngles([0, 44, 0], [0, -38, 0]), whole: { y: [0, b * 1.2, 0], angle: [0, 8, 0] } }],
      eat: [1.2, { head: { angle: [-48, -56, -48], y: -b * 0.5 }, tail: { angle: [0, 12, 0] } }],
      lie: [
        3,
        {
          ...rest,
          ...legAngles([78, 78], [74, 74]),
          whole: { y: -length },
          head: { angle: [-14, -12, -14] },
          eyes: { show: 1 },
          tail: { angle: 40 },
        },
      ],
    },
  );
};
