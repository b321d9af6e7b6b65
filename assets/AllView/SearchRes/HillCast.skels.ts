/*
 * Builds a snowy hunting scene as four figures: a hunter, his net gun, five animals and the nets
 * that catch them. Both shooting acts come from one table of lengths and shot times, which each
 * figure reads through `eachAct`, so that recoil, flight, jump and snow burst stay in step
 * although nothing passes between the figures. Shot number i goes to animal number i. Grip and
 * muzzle are fixed points shared by drawings and moves; a move counts y and angles upwards, while
 * a drawing counts y downwards.
 */
import { across, at, box, clip, each, fill, fluff, form, line, oval, part, rod, snow } from '#art/brush.ts';
import { animals } from '#art/jointed/animals.ts';
import { jointed, type PartMove } from '#art/jointed/jointed.ts';
import type { Act } from '#art/people/person.ts';
import { still } from '#art/still.ts';
import { along, between, hero, holding, sampled } from './parts/stage.ts';

const stand = { x: 150, y: 1130, size: 1.42 };
const grip: [number, number] = [236, 920];
const slope = 14;
/**
 * The mouth of the barrel is drawn around 190 from the grip, so 196 puts the puff and the waiting
 * nets just in front of it.
 */
const muzzle = along(grip, slope, 196);

/** In the order in which they are aimed at; `net` is the size of the net that covers one. */
const prey = [
  { name: 'rabbit', x: 570, y: 1092, size: 1.6, net: 1.14 },
  { name: 'fox', x: 622, y: 852, size: 0.95, net: 0.88 },
  { name: 'deer', x: 490, y: 690, size: 0.62, net: 0.86 },
  { name: 'chicken', x: 410, y: 776, size: 0.8, net: 0.5 },
  { name: 'bear', x: 650, y: 640, size: 0.42, net: 0.56 },
] as const;

/** An act's seconds, and the second of each shot. */
const acts = { fashe: [1.3, [0.1]], wulian: [2.3, [0.1, 0.4, 0.7, 1, 1.3]] } as const;
/**
 * Seconds from a shot to its net's landing. For a shot at 0.1 the burst begins at 0.4, the animal
 * vanishes at 0.45, the net changes to its snowy picture at 0.5 and lands at 0.55. The burst has
 * to be there before the swap, so change these offsets together.
 */
const flight = 0.45;
type Volley = (typeof acts)[keyof typeof acts];
const eachAct = <T>(make: (volley: Volley) => T) => ({ fashe: make(acts.fashe), wulian: make(acts.wulian) });
/** A move worked out by the second, twenty times in each. */
const timed = ([time]: Volley, moment: (second: number) => Record<string, number>) =>
  sampled(Math.round(time * 20), t => moment(t * time));
/** The recoil: 1 at a shot, 0 soon after. */
const kick = ([, shots]: Volley, second: number) =>
  Math.max(...shots.map(shot => (second < shot - 0.01 ? 0 : 1 - between(second, shot, shot + 0.25))));
/**
 * Shot i is paired with prey i, so a volley must not have more shots than there are animals. An
 * animal without a shot gets no entry: `fashe` moves the rabbit alone. The suffix reaches the
 * parts named after an animal plus `Snow`.
 */
const eachShot = (volley: Volley, move: (target: (typeof prey)[number], shot: number) => PartMove, suffix = '') =>
  Object.fromEntries(volley[1].map((shot, i) => [prey[i].name + suffix, move(prey[i], shot)]));

const aiming = { feet: [[-22], [26]], hip: [0, 10], gaze: [5, 1], ...holding(stand, grip, slope) } satisfies Act;
/**
 * One key for each tenth of a second, both ends included: 1.3 seconds give 14 keys. The shots fall
 * on whole tenths, so a key meets the peak of each recoil; a shot at 0.25 would have its peak
 * missed.
 */
const shooting = (volley: Volley): Act => ({
  ...aiming,
  time: volley[0],
  once: true,
  keys: Array.from({ length: Math.round(volley[0] * 10) + 1 }, (_, i) => {
    const back = kick(volley, i / 10);
    // He is glad once the last net is down: for `fashe` that is after 0.55, so from the key at
    // 0.6.
    const mood = i / 10 > volley[1].at(-1)! + flight ? 'glad' : 'wink';
    // The 14 degrees must equal those in the gun's own move, or the hands would part from it. At a
    // shot the slope is 28, the lean -6 and the tilt -6.
    return { ...holding(stand, grip, slope + back * 14), lean: 6 - back * 12, tilt: -back * 6, mood };
  }),
});

/**
 * Drawn level, with the grip at the origin. The slope is added when it is placed, so an angle of 0
 * in a move already means aimed.
 */
const gun = [
  form('M-60 -8L110 -10V18L10 20L-56 40Z', '#b8703c'),
  form('M30 -24H130Q166 -26 190 -48V36Q166 14 130 12H30Z', '#f7b83a', line('M52 -30V20M124 -30V20', '#c8502c', 10)),
  part(oval(190, -6, 13, 43), '#ffd766') + fill(oval(192, -6, 7, 33), '#5a3048'),
  rod('M92 -26v-10', '#46548a', 4) + part(box(62, -50, 62, 17, 6), '#5c74b8'),
].join('');
const dome = 'M-116 0C-130 -130 -70 -196 0 -196S130 -130 116 0Q0 30 -116 0Z';
const heap = 'M-122 4C-142 -64 -110 -112 -62 -112C-48 -156 22 -166 46 -124C92 -136 142 -72 122 4Q0 32 -122 4Z';
/**
 * The mesh is wider than the outline and needs the clip. The five weights follow the sagging lower
 * edge: y is 15 in the middle, 11.3 beside it and 0.2 at the ends.
 */
const netOver = (outline: string) => [
  clip(
    outline,
    each(11, i => line(`M${i * 56 - 400} -200q150 90 220 230M${400 - i * 56} -200q-150 90 -220 230`, '#b8763f', 3.4)),
  ),
  rod(outline, '#d89850', 4),
  each(5, i => part(oval(i * 58 - 116, 15 - (i - 2) ** 2 * 3.7, 11), '#f0554a')),
];
/** In the air, and over a heap of snow: nobody can see what is in it. */
const net = [
  netOver(dome).join(''),
  [
    snow(heap) + fill(heap, across([0, '#8ea4ec', 0.75], [0.6, '#c8d8fc', 0.3], [1, '#ffffff', 0])),
    ...netOver(heap),
  ].join(''),
];
const burst =
  snow(fluff(0, -64, 92, 70, 9), { w: 2 }) +
  each(9, i => {
    // Nine puffs fan out from -88 to 88 degrees, with 0 straight up, and their sizes run 36, 27,
    // 18 in turn.
    const [way, size] = [(i * 22 - 88) * (Math.PI / 180), 36 - (i % 3) * 9];
    return snow(fluff(Math.sin(way) * 132, -50 - Math.cos(way) * 104, size, size, 7), { w: 2 });
  });

/**
 * Animals and nets are put in reversed, so the small, distant bear comes first and the large, near
 * rabbit last.
 */
export default {
  hunter: hero(
    stand,
    {
      colour: '#d8603c',
      trim: '#fff3dc',
      hat: 'earflaps',
      hatColour: '#8d5431',
      scarf: '#3f9a6c',
      mittens: '#8d5431',
      warm: true,
    },
    {
      idle: { ...aiming, time: 3, mood: 'calm', keys: [{ lean: 6 }, { lean: 8, breath: 2, tilt: 2 }] },
      ...eachAct(shooting),
    },
  ),
  gun: jointed(
    {
      gun: { draw: at(...grip, gun, -slope), pivot: grip },
      puff: {
        draw: snow(fluff(44, -8, 40, 34, 8) + oval(92, -44, 12) + oval(96, 26, 9)),
        at: muzzle,
        pivot: muzzle,
        on: 'gun',
        opacity: 0,
      },
    },
    {
      idle: [3],
      ...eachAct((volley): [number, Record<string, PartMove>] => [
        volley[0],
        {
          gun: timed(volley, second => ({ angle: kick(volley, second) * 14 })),
          puff: timed(volley, second => {
            // 0.8 at the shot, spreading to 1.4 as the recoil dies away.
            const size = 1.4 - kick(volley, second) * 0.6;
            // Doubling the recoil keeps the puff solid until the recoil is down to half; from
            // there it fades.
            return { opacity: Math.min(1, kick(volley, second) * 2) * 255, scaleX: size, scaleY: size };
          }),
        },
      ]),
    },
  ),
  prey: jointed(
    Object.fromEntries(
      prey
        .toReversed()
        .map(({ name, x, y, size }) => [
          name,
          { draw: at(x, y, still(animals[name](), 'idle', 0), 0, -size), pivot: [x, y] },
        ]),
    ),
    {
      idle: [
        3,
        {
          rabbit: { y: [0, 0, 0, 0, 0, 0, 0, 18, 0, 12, 0, 0, 0, 0, 0, 0], scaleY: [1, 0.96, 1, 0.96, 1] },
          fox: { scaleY: [1, 1.04, 1] },
          deer: { scaleY: [1.02, 1, 1.02] },
          chicken: { angle: [0, 0, 20, 0, 20, 0, 0, 0, 0, 0, 0] },
          bear: { x: [0, -8, 0] },
        },
      ],
      ...eachAct((volley): [number, Record<string, PartMove>] => [
        volley[0],
        // each jumps at the bang, and is gone in the snow
        eachShot(volley, ({ net }, shot) => ({
          ...timed(volley, second => ({ y: Math.sin(between(second, shot, shot + flight) * Math.PI) * 50 * net })),
          show: [
            [0, 0],
            [shot + flight - 0.1, -1],
          ],
        })),
      ]),
    },
  ),
  nets: jointed(
    Object.fromEntries(
      prey.toReversed().flatMap(({ name, x, y, net: size }) => [
        [name, { draw: net, at: muzzle, pivot: muzzle, opacity: 0 }],
        [`${name}Snow`, { draw: at(x, y, burst, 0, size), pivot: [x, y - 40 * size], opacity: 0 }],
      ]),
    ),
    {
      idle: [1],
      ...eachAct((volley): [number, Record<string, PartMove>] => [
        volley[0],
        {
          ...eachShot(volley, ({ x, y, net }, shot) => ({
            ...timed(volley, second => {
              const way = between(second, shot, shot + flight);
              // The root opens the net early: a quarter of the way to the rabbit it is already
              // 0.15 + 0.99 * 0.5 = 0.645, on its way to 1.14.
              const size = 0.15 + (net - 0.15) * Math.sqrt(way);
              // Offsets from the muzzle. The second term of y bows the path by up to 130 at half
              // way and is 0 at both ends, so the net still comes down on its animal's spot. Once
              // there, it only wobbles by 3 degrees.
              return {
                x: (x - muzzle[0]) * way,
                y: (muzzle[1] - y) * way + 520 * way * (1 - way),
                angle: way < 1 ? -70 * (1 - way) : 3 * Math.sin(second * 22),
                scaleX: size,
                scaleY: size,
                opacity: way ? 255 : 0,
              };
            }),
            show: [
              [0, 0],
              [shot + flight - 0.05, 1],
            ],
          })),
          ...eachShot(
            volley,
            (_, shot) =>
              timed(volley, second => {
                const way = between(second, shot + flight - 0.15, shot + flight + 0.35);
                const size = 0.7 + 0.7 * Math.sqrt(way);
                // `way &&` hides the burst before its time, when the rest of the formula would
                // give 255. It is solid up to half way and then fades to 0.
                return { scaleX: size, scaleY: size, opacity: way && 255 * Math.min(1, 2 - way * 2) };
              }),
            'Snow',
          ),
        },
      ]),
    },
  ),
};
