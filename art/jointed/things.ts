import { cropped, type Drawing, type Figure, markup, mirrored } from '../figure.ts';
import { circle, darker, down, emoji, glow, group, lighter, line, path, rect, round, shadow, town } from '../kit.ts';
import { star } from '../things/marks.ts';
import { cycle, jointed, type Part, type PartMove } from './jointed.ts';

/**
 * Anything that hangs on a hinge, a door or a casement: opens, closes, is broken open.
 * Both drawings lie in one coordinate system; `behind` shows once it is open.
 */
export const hinged = (leaf: Drawing, behind: Drawing, hinge: 'left' | 'right' = 'left'): Figure => {
  const turn = hinge === 'left' ? 1 : -1;
  const { x, y, picture } = cropped(markup(leaf));
  const splinters = Object.fromEntries(
    [0, 1, 2, 3, 4, 5].map((i): [string, Part] => [
      `splinter${i}`,
      {
        draw: group(path('M-16 -5 L12 -8 L17 4 L-10 8Z', i % 2 ? town.wood : town.woodDark), { rotate: i * 47 }),
        at: [x, -y],
        opacity: 0,
      },
    ]),
  );
  const flying = Object.fromEntries(
    Object.keys(splinters).map((name, i): [string, PartMove] => [
      name,
      {
        x: [0, 0, (i - 2.5) * picture.width * 0.3, (i - 2.5) * picture.width * 0.4],
        y: [0, 0, 60 - (i % 3) * 30, -picture.height * 0.55],
        angle: [0, 0, 200, 360],
        opacity: [0, 255, 255, 0],
      },
    ]),
  );
  const gone = { angle: -84 * turn, y: -picture.height * 0.4, opacity: 0 };
  return jointed(
    { behind: { draw: behind }, leaf: { draw: leaf, pivot: hinge }, ...splinters },
    {
      idle: [1],
      open: [0.6, { leaf: { scaleX: [1, 0.6, 0.2], scaleY: [1, 1.02, 1.04] } }],
      opened: [1, { leaf: { scaleX: 0.2, scaleY: 1.04 } }],
      close: [0.5, { leaf: { scaleX: [0.2, 0.7, 1], scaleY: [1.04, 1.02, 1] } }],
      knock: [0.5, { leaf: { x: [0, 3, -2, 3, 0] } }],
      break: [
        0.9,
        {
          leaf: {
            angle: [0, -6 * turn, -50 * turn, gone.angle],
            y: [0, 0, gone.y / 2, gone.y],
            opacity: [255, 255, 255, 0],
          },
          ...flying,
        },
      ],
      broken: [1, { leaf: gone }],
    },
  );
};

const opening = (w: number, h: number) => rect(-w / 2, -h, w, h, 6, down('#2b2233', '#4a3546'));
export const door = (colour: string = town.wood, w = 120, h = 220) =>
  hinged(
    rect(-w / 2, -h, w, h, 6, down(lighter(colour, 0.1), darker(colour, 0.12))) +
      [0.09, 0.54].map(y => rect(-w * 0.34, -h + y * h, w * 0.68, h * 0.37, 8, darker(colour, 0.2))).join('') +
      circle(w * 0.4, -h * 0.48, 6, town.gold),
    path(`M${-w / 2 - 12} 0 V${-h - 12} H${w / 2 + 12} V0Z`, darker(colour, 0.45)) + opening(w, h),
  );
export const casement = (colour: string = town.bark, w = 130, h = 130) =>
  hinged(
    rect(-w / 2, -h, w, h, 8, colour) +
      rect(-w / 2 + 10, -h + 10, w - 20, h - 20, 4, down('#8fc0e2', '#d8ecf7')) +
      line(`M0 ${-h + 8} V-8 M${-w / 2 + 8} ${-h / 2} H${w / 2 - 8}`, colour, 8) +
      line(`M${-w * 0.3} ${-h * 0.62} l22 -22`, '#ffffff', 6, { opacity: 0.6 }),
    rect(-w / 2 - 10, -h - 10, w + 20, h + 20, 10, darker(colour, 0.3)) +
      rect(-w / 2, -h, w, h, 4, down(town.dusk, town.sky)),
  );

const flame = (w: number, h: number, ...colours: string[]) =>
  path(
    `M0 0 C${-w * 0.7} 0 ${-w * 0.62} ${-h * 0.4} ${-w * 0.22} ${-h * 0.62} Q${-w * 0.12} ${-h * 0.46} ${-w * 0.02} ${-h * 0.5} Q${-w * 0.06} ${-h * 0.86} ${w * 0.16} ${-h} Q${w * 0.12} ${-h * 0.7} ${w * 0.36} ${-h * 0.52} C${w * 0.7} ${-h * 0.24} ${w * 0.5} 0 0 0Z`,
    down(...colours),
  );
export const fire = (size = 100): Figure => {
  const flicker = (start: number): PartMove => ({
    scaleY: cycle([1, 1.12, 0.94, 1.08, 0.9], start),
    scaleX: cycle([1, 0.93, 1.05, 0.97, 1.06], start),
    angle: cycle([0, 3, -2, 2, -4], start),
  });
  const burning = {
    back: flicker(0),
    left: flicker(0.2),
    right: flicker(0.6),
    heart: flicker(0.4),
    light: { opacity: cycle([255, 200, 240, 180, 250]) },
  };
  const change = (from: number, to: number) =>
    Object.fromEntries(
      Object.keys(burning).map(part => [
        part,
        { scaleX: [from, to], scaleY: [from, to], opacity: [from * 255, to * 255] },
      ]),
    );
  return jointed(
    {
      light: { draw: glow(0, -size * 0.45, size * 1.1) },
      left: {
        draw: flame(size * 0.6, size * 0.66, '#ffb13d', '#f2622e'),
        at: [-size * 0.26, 0],
        pivot: [-size * 0.26, 0],
      },
      right: {
        draw: flame(size * 0.55, size * 0.6, '#ffb13d', '#f2622e'),
        at: [size * 0.27, 0],
        pivot: [size * 0.27, 0],
      },
      back: { draw: flame(size * 0.86, size, '#ffd45e', '#f2762e'), pivot: [0, 0] },
      heart: { draw: flame(size * 0.4, size * 0.5, '#fff6cf', '#ffd45e'), pivot: [0, 0] },
    },
    { idle: [0.9, burning], light: [0.6, change(0, 1)], out: [0.8, change(1, 0)] },
    [-size / 2, 0, size, size],
  );
};

/** Puffs that rise, grow and fade: smoke, steam, breath. */
export const puffs = (colour: string, height = 200, size = 30, count = 5): Figure => {
  const names = Array.from({ length: count }, (_, i) => `puff${i}`);
  const rise = [0, 0.17, 0.34, 0.5, 0.67, 0.83, 1, 1];
  const moves = (start: (i: number) => number) =>
    Object.fromEntries(
      names.map((name, i): [string, PartMove] => [
        name,
        {
          y: cycle(
            rise.map(part => part * height),
            start(i),
          ),
          x: cycle(
            [0, 4, 0, -6, -2, 8, 12, 0].map(x => (i % 2 ? x : -x) * (size / 24)),
            start(i),
          ),
          scaleX: cycle(
            rise.map(part => 0.4 + part),
            start(i),
          ),
          scaleY: cycle(
            rise.map(part => 0.4 + part),
            start(i),
          ),
          opacity: cycle([0, 190, 210, 180, 130, 70, 0, 0], start(i)),
        },
      ]),
    );
  return jointed(
    Object.fromEntries(
      names.map(name => [
        name,
        {
          draw: circle(
            0,
            0,
            size,
            round([0, lighter(colour, 0.3), 0.9], [0.5, lighter(colour, 0.15), 0.6], [1, colour, 0]),
          ),
          opacity: 0,
        },
      ]),
    ),
    { idle: [3.2, moves(i => i / count)], play: [1.4, moves(() => 0)] },
    [-size, 0, size * 2, height],
  );
};
export const smoke = (height = 200) => puffs('#8e99ad', height);
export const steam = (height = 110) => puffs('#ffffff', height, 18, 4);

/** A cloud out of which somebody comes changed, or a blast. */
const burst = (colour: string, heart: Drawing, size: number): Figure => {
  const puffs = Array.from({ length: 10 }, (_, i) => ({
    name: `puff${i}`,
    angle: (i * Math.PI) / 5 + 0.3,
    scale: [1.1, 0.8, 0.95][i % 3]!,
    reach: size * [0.8, 0.9, 0.7][i % 3]!,
  }));
  const puff = circle(0, 0, size * 0.34, round([0, lighter(colour, 0.5)], [0.8, colour, 0.95], [1, colour, 0]));
  return jointed(
    {
      ...Object.fromEntries(puffs.map(({ name }) => [name, { draw: puff, opacity: 0 }])),
      heart: { draw: heart, opacity: 0 },
    },
    {
      play: [
        0.9,
        {
          ...Object.fromEntries(
            puffs.map(({ name, angle, scale, reach }): [string, PartMove] => [
              name,
              {
                x: [0, 0.5, 0.75, 0.85].map(r => r * reach * Math.cos(angle)),
                y: [0, 0.5, 0.75, 0.95].map(r => r * reach * Math.sin(angle)),
                scaleX: [0.3, 1.2, 1.3, 0.8].map(r => r * scale),
                scaleY: [0.3, 1.2, 1.3, 0.8].map(r => r * scale),
                opacity: [255, 255, 200, 0],
              },
            ]),
          ),
          heart: {
            scaleX: [0.2, 1.1, 1.2, 1.3],
            scaleY: [0.2, 1.1, 1.2, 1.3],
            angle: [0, 8, 12, 14],
            opacity: [255, 255, 160, 0],
          },
        },
      ],
    },
    [-size, -size, size * 2, size * 2],
  );
};
export const cloud = (size = 150) =>
  burst('#e3ebf4', circle(0, 0, size * 0.62, round([0, '#ffffff'], [0.6, '#f4f8fc', 0.9], [1, '#eef3f8', 0])), size);
export const explosion = (size = 150) =>
  burst(
    '#f2762e',
    glow(0, 0, size, '#ffd45e', 0.8) +
      star(0, 0, size * 0.86, size * 0.5, 11, '#f2622e', 8) +
      star(0, 0, size * 0.62, size * 0.36, 11, '#ffb13d', 8, 12) +
      star(0, 0, size * 0.38, size * 0.22, 9, '#fff6cf', 8),
    size,
  );

/** Strikes three times at 0, 0, and dust flies. The tool's head is at its upper left. */
export const tool = (name = 'hammer'): Figure => {
  const puff = circle(0, 0, 34, round([0, '#fff7e6', 0.95], [0.6, '#e2cba8', 0.8], [1, '#e2cba8', 0]));
  const dust = (side: number): PartMove => ({
    x: [0, 16 * side, 50 * side, 90 * side],
    scaleX: [0.4, 1, 1.6, 2],
    scaleY: [0.4, 1, 1.6, 2],
    opacity: [0, 230, 170, 0],
  });
  return jointed(
    {
      left: { draw: puff, at: [-40, -10], opacity: 0 },
      right: { draw: puff, at: [40, -10], opacity: 0 },
      tool: { draw: emoji(name, 46, -40, 120), pivot: [90, 0] },
      sparks: { draw: emoji('collision', -10, 4, 74), opacity: 0 },
    },
    {
      play: [
        1.5,
        {
          tool: { angle: [0, -38, 14, -38, 14, -38, 14, 0], opacity: [255, 255, 255, 255, 255, 255, 255, 0] },
          sparks: { opacity: [0, 0, 255, 0, 255, 0, 255, 0] },
          left: dust(-1),
          right: dust(1),
        },
      ],
    },
    [-110, -80, 220, 200],
  );
};

/** A frame that pulses around what the player should touch. */
export const highlight = (w: number, h: number, colour: string = town.gold) =>
  jointed(
    {
      frame: {
        draw:
          rect(-w / 2, -h / 2, w, h, 18, 'none', { stroke: colour, width: 8 }) +
          rect(-w / 2, -h / 2, w, h, 18, colour, { opacity: 0.16 }),
      },
    },
    { idle: [1.1, { frame: { scaleX: [1, 1.06, 1], scaleY: [1, 1.06, 1], opacity: [255, 130, 255] } }] },
  );

const pointing = () => {
  const hand = emoji('backhand-index-pointing-up', 0, 0, 110, { '#FFC83D': town.skin, '#D67D00': '#c98a6a' });
  return `<g stroke="#ffffff" stroke-width="3" stroke-linejoin="round">${hand}</g>${hand}`;
};
/** What shows the player where to tap: the finger's tip, the ring's middle and the arrow's head are at 0, 0. */
export const guide = {
  hand: () =>
    jointed(
      { hand: { draw: pointing(), at: [10, 50], pivot: [40, 90] } },
      {
        idle: [1, { hand: { angle: [0, 15, 0], y: [0, -6, 0] } }],
        tap: [0.7, { hand: { scaleX: [1, 0.86, 1], scaleY: [1, 0.86, 1] } }],
      },
    ),
  ring: () =>
    jointed(
      {
        ring: {
          draw:
            circle(0, 0, 46, 'none', { stroke: '#ffffff', width: 9 }) +
            circle(0, 0, 46, 'none', { stroke: town.gold, width: 4 }),
        },
      },
      { idle: [1, { ring: { scaleX: [1, 1.5], scaleY: [1, 1.5], opacity: [255, 0] } }] },
    ),
  arrow: () =>
    jointed(
      {
        arrow: {
          draw: path('M0 0 L-38 -44 H-17 V-92 H17 V-44 H38Z', down('#ffd45e', '#f2622e'), {
            stroke: '#ffffff',
            width: 7,
          }),
        },
      },
      { idle: [0.8, { arrow: { y: [0, 16, 0] } }] },
    ),
};

/** `load` stands on the roof. */
export const car = (colour: string = town.red, load?: Drawing): Figure => {
  const wheel = circle(0, 0, 27, '#2b2a38') + circle(0, 0, 14, '#c6ced9') + line('M0 -9 V9 M-9 0 H9', '#7d8798', 4);
  const body = path(
    'M-142 -34 Q-146 -74 -112 -80 L-66 -84 Q-44 -134 -4 -136 H64 Q104 -134 120 -84 Q142 -80 142 -52 V-30 Q142 -20 130 -20 H-130 Q-142 -20 -142 -34Z',
    down(lighter(colour, 0.15), colour, darker(colour, 0.15)),
  );
  const glass = path(
    'M-50 -86 Q-34 -122 -6 -122 H16 V-86Z M28 -122 H60 Q88 -120 100 -86 H28Z',
    down('#bfe3f6', '#7fb4d8'),
  );
  const drive = (time: number, turn: number, shake: number): [number, Record<string, PartMove>] => [
    time,
    {
      front: { angle: [0, turn / 2, turn] },
      back: { angle: [0, turn / 2, turn] },
      body: { y: [0, shake, 0, shake, 0] },
    },
  ];
  const toLeft = jointed(
    {
      shadow: { draw: shadow(0, 0, 310, '#2b3550') },
      ...(load && { load: { draw: load, at: [60, -140] as [number, number], on: 'root' } }),
      body: {
        draw:
          body +
          glass +
          rect(-142, -56, 18, 15, 6, town.lamp) +
          rect(128, -60, 14, 15, 5, town.redDeep) +
          rect(24, -74, 20, 6, 3, darker(colour, 0.35)) +
          rect(-146, -32, 292, 11, 5.5, '#8d97a8') +
          path('M-40 -138 Q30 -152 98 -134 Q84 -126 60 -132 Q10 -122 -40 -138Z', town.snow),
      },
      front: { draw: wheel, at: [-86, -27] },
      back: { draw: wheel, at: [86, -27] },
    },
    { idle: drive(0.3, 0, 1), walk: drive(0.5, 360, 2), drive: drive(0.5, 360, 2), reverse: drive(0.8, -360, 2) },
    [-146, 0, 292, 142],
  );
  return mirrored(toLeft);
};
