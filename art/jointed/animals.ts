/*
 * Draws ten animals and gives them their moves; each function builds a new figure at every call.
 * Eight of them hand measures and drawings, laid out around the middle of the trunk, to `beast`,
 * which adds legs, shadow and animations. The frog and the chicken are built otherwise, so they
 * draw in ground coordinates and pass their own parts and moves to `jointed`. Drawings are joined
 * in painting order, what comes later covering what came before, so the order within a list
 * decides what lies in front.
 */
import {
  at,
  contact,
  dot,
  each,
  edge,
  fill,
  flat,
  fluff,
  form,
  line,
  oval,
  pale,
  part,
  rod,
  shade,
  spot,
} from '../brush.ts';
import type { Figure } from '../figure.ts';
import { beast, blink, eyes } from './beast.ts';
import { jointed, type Part, type PartMove } from './jointed.ts';

const cream = '#fff0d4';
const pink = '#f7a1a6';
/**
 * Drawn about its own 0, 0, so that one shape serves every muzzle: `size` goes from 1 for the dog
 * down to 0.36 for the rabbit, and the glint shrinks with it.
 */
const nose = (x: number, y: number, size: number, colour = '#3a2426') =>
  at(x, y, flat('M-11 -4Q0 -10 11 -4Q9 8 0 8Q-9 6 -11 -4Z', colour) + fill(oval(2, -4, 4, 2), '#ffffff', 0.7), 0, size);
const smile = (x: number, y: number, size: number, colour: string) =>
  at(x, y, line('M0 0v4M-10 5q5 6 10 -1q4 6 8 0', edge(colour), 2), 0, size);
/** Stands on 0, 0. */
const pointedEar = (colour: string, inner: string) =>
  part('M-16 6Q-18 -18 -4 -34Q14 -20 17 6Z', colour, fill('M-8 4Q-10 -12 -3 -22Q7 -12 9 4Z', inner));
/**
 * The root is at 0, 0 and the tip points left, to -38. The near ear is therefore placed as drawn,
 * while the far one takes a negative scale, which mirrors it to the right.
 */
const leafEar = (colour: string) =>
  part('M0 0Q-18 -18 -38 -4Q-22 16 0 6Z', colour, fill('M-6 2Q-18 -8 -30 -3Q-20 8 -6 2Z', pink));
/**
 * Band and tag are placed separately, both in trunk coordinates: a changed `d` needs a new x, y,
 * or the tag no longer hangs on the band. As part of `neck`, the collar turns with the head.
 */
const collar = (d: string, colour: string, x: number, y: number) => rod(d, colour, 7) + part(oval(x, y, 7), '#ffc83d');

/**
 * The head is listed from back to front: far ear, skull, mouth and tongue, then the muzzle, which
 * hides the top of the mouth. The near ear comes last, since it hangs over the cheek.
 */
const dog = () => {
  const [colour, brown] = ['#e8a858', '#7d4c30'];
  const head = [
    form('M22 -36C46 -48 62 -24 56 2C44 0 34 -14 22 -36Z', brown),
    form(
      'M-40 -4C-42 -50 38 -54 42 -8C46 22 26 40 -2 40C-28 40 -40 22 -40 -4Z',
      colour,
      fill('M10 -46Q6 -10 -6 10L40 20Q20 -10 20 -46Z', cream),
    ),
    flat('M6 24Q26 56 44 22Z', '#6e1f2b'),
    flat('M17 32C14 58 38 58 35 30Z', '#f4777c'),
    part('M0 12C6 -2 44 -6 54 8C60 24 44 32 32 24C20 36 -4 32 0 12Z', cream),
    nose(39, 6, 1),
    line('M-10 -25q5 -4 10 -1M24 -29q5 -4 10 -1', brown, 3),
    form('M-16 -38C-44 -48 -68 -18 -62 14C-44 26 -26 -4 -16 -38Z', brown),
  ];
  // `beast` derives the heights: half a trunk of 31 on legs of 40 puts the middle at y -71, and
  // `headAt` then puts the head at -129. The tilt goes to head and eyes alike, so the face stays
  // together.
  return beast({
    colour,
    trunk: [58, 31],
    legs: [40, 18],
    paws: cream,
    coat: fill(oval(52, 10, 22, 32), cream) + fill(oval(-18, -26, 26, 18), brown),
    neck: collar('M14 -30Q34 -6 62 -18', '#d9463c', 46, -6),
    head: head.join(''),
    headAt: [46, -58],
    tilt: -8,
    eyes: [[-5, -9], 34, 9],
    tail: form('M2 10C-30 6 -44 -26 -28 -52C-22 -30 -8 -18 12 -10Z', colour, dot(-32, -46, 18, cream)),
  });
};

const cat = () => {
  const [colour, stripe] = ['#f7a23e', '#c9641e'];
  // Painted twice below, as the tail and as its rings, so that the rings keep to the curve when
  // the path changes. Their width of 9 stays within the tail's 10.
  const tail = 'M4 4C-34 4 -12 -40 -26 -56Q-34 -64 -42 -56';
  const face =
    fill(oval(12, 22, 24, 15), cream) + line('M-6 -32l2 12M5 -34v14M16 -32l-2 11M-40 2l11 2M-38 12l10 -1', stripe, 4);
  // The fourth value in `eyes` is an iris: it makes the ball green with a slim dark pupil, where
  // the other animals get a plain dark eye. The whiskers come last in the head, since they must
  // cross its outline.
  return beast({
    colour,
    trunk: [46, 23],
    legs: [28, 13],
    paws: cream,
    coat: fill(oval(44, 8, 15, 24), cream) + each(4, i => fill(`M${-34 + i * 15} -28h10l-6 24Z`, stripe)),
    neck: collar('M18 -18Q34 -2 52 -12', '#2fa3a8', 41, -2),
    head: [
      at(22, -20, pointedEar(colour, pink), 22, -0.8),
      at(-20, -18, pointedEar(colour, pink), -16, 0.9),
      form('M-35 2C-36 -40 36 -40 37 0L43 8L36 12C28 36 -24 36 -34 16L-42 11Z', colour, face, { by: [4, -4] }),
      nose(13, 10, 0.42, '#f4777c') + smile(13, 13, 0.85, colour),
      line('M-12 14l-18 4M-11 19l-15 9M32 12l20 -2M31 17l18 5', '#fffaf0', 1.5),
    ].join(''),
    headAt: [40, -40],
    eyes: [[-6, -1], 31, 8.5, '#b5dd5a'],
    tail: rod(tail, colour, 10) + line(tail, stripe, 9, 1, '1 19'),
  });
};

const mouse = () => {
  const colour = '#a9a2bd';
  // One drawing about 0, 0 for both ears. The far one is smaller and goes in before the head, the
  // near one after it.
  const ear = part(oval(0, 0, 11, 12), colour, fill(oval(1, 1, 7, 8), pink));
  // The height of a step follows from the legs: a seventh of 6 is less than one unit here, against
  // almost 9 for the deer.
  return beast({
    colour,
    trunk: [23, 16],
    legs: [6, 6],
    paws: pink,
    coat: fill(oval(10, 14, 18, 9), cream),
    head: [
      at(7, -16, ear, 14, 0.85),
      part('M-14 0C-14 -18 10 -16 16 -5L26 3Q20 14 0 13Q-14 12 -14 0Z', colour, spot(0, 7, 7, 5, pink)),
      at(-11, -14, ear, -14),
      flat(oval(25, 2, 3.4), '#f4777c', 1.4),
      line('M16 6l-10 6M18 8l-5 9M24 7l8 6', '#fffaf0', 1),
    ].join(''),
    headAt: [22, -10],
    eyes: [[3, -2], 11, 3.8],
    tail: rod('M2 8C-20 16 -14 -14 -28 -14Q-36 -14 -36 -6', pink, 2),
  });
};

const fox = () => {
  const [colour, socks] = ['#f2762e', '#5f3c47'];
  // Both ears precede the head, so that it covers their open lower ends. The cream on the cheeks
  // and on the tail's tip reaches well past the outline and counts on being cut to it; only the
  // inner edge of that paint matters.
  return beast({
    colour,
    trunk: [48, 24],
    legs: [32, 12],
    paws: socks,
    neck: at(36, -8, part('M-20 -16L-18 10L-10 6L-4 24L3 15L10 24Q24 4 18 -18Z', cream)),
    head: [
      at(18, -22, pointedEar(colour, socks), 16, -0.9, 1.1),
      at(-18, -20, pointedEar(colour, socks), -12, 1, 1.2),
      form(
        'M-34 -2C-32 -40 30 -40 34 -4L56 8Q52 26 24 28Q-8 38 -32 22L-46 16L-38 10L-46 4Z',
        colour,
        fill('M-50 8Q-10 0 12 12Q34 18 60 8V40H-50Z', cream),
      ),
      nose(53, 8, 0.62) + line('M44 20Q28 25 18 18', edge(colour), 2),
    ].join(''),
    headAt: [40, -44],
    eyes: [[-3, -5], 27, 7],
    tail: form(
      'M6 8C-30 34 -76 6 -72 -44C-44 -34 -18 -34 8 -8Z',
      colour,
      fill('M-80 -4L-58 -10L-56 -22L-46 -22L-42 -50H-80Z', cream),
    ),
  });
};

const bear = () => {
  const [colour, tan] = ['#9a6148', '#e8bf8f'];
  const ear = part(oval(0, 0, 14), colour, dot(1, 1, 8, tan));
  // Without `paws` the feet take the colour of the coat. The tail is drawn about its root and
  // reaches from 0 to the left; the trunk is painted over it and hides where it begins.
  return beast({
    colour,
    trunk: [74, 50],
    legs: [30, 30],
    coat: line('M-30 -24l-8 8M-16 -28l-8 9M0 -10l-7 8', shade(colour), 3),
    head: [
      at(26, -36, ear, 0, 0.85) + at(-28, -34, ear),
      form('M-46 4C-48 -56 44 -56 46 0C48 48 -44 52 -46 4Z', colour),
      part(oval(24, 15, 25, 18), tan) + nose(31, 8, 0.95) + smile(30, 16, 1.1, colour),
    ].join(''),
    headAt: [68, -36],
    eyes: [[-4, -9], 34, 6.5],
    tail: part(fluff(-12, 0, 12, 12, 7), colour),
  });
};

const rabbit = () => {
  const colour = '#f3e8ee';
  const ear = part('M-6 4C-22 -30 -12 -58 0 -60C12 -56 16 -26 7 4Z', colour, fill(oval(0, -28, 5, 22), pink));
  // The hop does not depend on the short legs: it rises by 1.2 times half the trunk's height, here
  // 31.2.
  return beast({
    colour,
    trunk: [34, 26],
    legs: [10, 14],
    head: [
      at(8, -18, ear, 10, 0.9) + at(-10, -16, ear, -18),
      form('M-26 4C-26 -32 22 -32 28 0C38 30 -28 36 -26 4Z', colour, spot(-8, 13, 11, 8, pink), { by: [4, -4] }),
      nose(16, 8, 0.36, '#f4777c') + smile(16, 10, 0.7, colour),
    ].join(''),
    headAt: [30, -28],
    eyes: [[-1, -1], 22, 6],
    tail: part(fluff(-10, 4, 11, 11, 8), '#ffffff'),
  });
};

const cow = () => {
  const [colour, patches] = ['#fbf4ea', '#5f4a5c'];
  const horn = part('M-6 4Q-20 -8 -12 -26Q-8 -12 6 -8Z', '#f0cf8a');
  // Giving `hooves` replaces the round paws and their toes. The tuft begins at y 34, before the
  // tail ends at 40, so that no gap shows between them.
  return beast({
    colour,
    trunk: [80, 46],
    legs: [42, 20],
    hooves: patches,
    coat: fill(fluff(-40, -30, 28, 22, 5) + fluff(10, -14, 18, 16, 4) + fluff(-8, 36, 14, 12, 4), patches),
    neck: collar('M44 -26Q60 8 86 -4', '#d9463c', 72, 8),
    head: [
      at(30, -22, leafEar(patches), -8, -0.8) + at(20, -36, horn, 0, -0.9) + at(-14, -36, horn),
      form('M-34 -6C-36 -54 36 -54 38 -8L40 24H-28Z', colour, fill(oval(-30, -34, 24, 20), patches)),
      at(-28, -18, leafEar(patches), -8),
      part(oval(12, 24, 37, 22), '#f9b9ac') + fill(oval(6, 18, 3.6, 5) + oval(32, 16, 3, 5), '#9a5058'),
      line('M2 32Q18 40 32 31', '#9a5058', 2),
    ].join(''),
    headAt: [76, -50],
    eyes: [[-4, -10], 29, 7.5],
    tail: rod('M0 0Q-24 0 -22 40', colour, 5) + part('M-22 34Q-36 50 -22 64Q-10 50 -22 34Z', patches),
  });
};

const deer = () => {
  const colour = '#cf8a4c';
  // The root is at 0, 0 and both side branches start close to the main stem, all in one path, so
  // thickness and colour change together.
  const antler = rod('M0 0Q-4 -26 -22 -44M-6 -20Q6 -28 6 -40M-12 -32Q-24 -28 -32 -32', '#f0d9a8', 4.5);
  // The neck has its outline along the two sides only. A closed one would draw a line across the
  // shoulder, where the neck has to run into the trunk; its upper end disappears under the head.
  return beast({
    colour,
    trunk: [54, 27],
    legs: [62, 10],
    hooves: '#5f3c37',
    coat: fill(oval(4, 30, 40, 13), cream) + each(7, i => dot(-38 + i * 10, i % 2 ? -6 : -15, 3.4, cream)),
    neck:
      fill('M20 -20L38 -66H66Q64 -24 53 0Z', colour) +
      fill('M54 -56H65Q63 -24 53 0Q42 -16 54 -56Z', cream) +
      line('M18 -27Q32 -34 38 -66M66 -66Q64 -24 54 2', edge(colour)),
    head: [
      at(14, -20, antler, 14, -0.85) + at(-6, -22, antler) + at(18, -14, leafEar(colour), -28, -0.7),
      form('M-25 -2C-26 -34 22 -34 26 -6L42 8Q42 26 14 25Q-24 26 -25 -2Z', colour, fill(oval(28, 22, 24, 12), cream), {
        by: [4, -4],
      }),
      at(-18, -12, leafEar(colour), 22, 0.9) + nose(39, 9, 0.55) + line('M32 19q-8 3 -13 -1', edge(colour), 1.8),
    ].join(''),
    headAt: [54, -72],
    eyes: [[-1, -3], 21, 6.5],
    tail: part('M2 6Q-20 6 -22 -18Q-4 -16 4 -6Z', colour, dot(-18, 2, 10, cream)),
  });
};

const frog = (): Figure => {
  const colour = '#62c24e';
  // Two toes spread from x, just above the ground. Each leg ends at the x that it passes here,
  // which keeps foot and leg joined.
  const toes = (x: number) => rod(`M${x} -4l13 1M${x} -4l9 -5`, colour, 4);
  // Serves as `hop` and as `walk`. Four values spread over 0.7 seconds put the highest point, 56,
  // at about 0.23. Moves count y upwards, although the drawings count it downwards.
  const jump: [number, Record<string, PartMove>] = [
    0.7,
    {
      body: { y: [0, 56, 40, 0], angle: [0, 14, -8, 0] },
      hind: { angle: [0, -80, -40, 0] },
      fore: { angle: [0, 40, 30, 0] },
    },
  ];
  // The whites of the eyes belong to the body. A blink squeezes only the dark balls of the
  // separate `eyes` part, and the bulges keep their shape.
  const body = [
    part(oval(30, -72, 13, 14), colour),
    form(
      'M-44 -18C-46 -52 -20 -74 14 -74C58 -74 60 -44 38 -30C30 0 -40 6 -44 -18Z',
      colour,
      fill('M0 -44Q30 -34 60 -52V0H-4Z', '#f7f0a8'),
    ),
    part(oval(0, -72, 15, 16), colour) + dot(2, -73, 10.5, '#fffaf0') + fill(oval(32, -74, 8, 10), '#fffaf0'),
    line('M-2 -47Q26 -34 51 -50', edge(colour)) + spot(-8, -50, 9, 6, '#ff8a7a'),
  ];
  // `body` must precede the parts that hang on it, or `jointed` throws. The shadow does not hang
  // on it and so stays on the ground during a jump.
  return jointed(
    {
      shadow: { draw: contact(0, -2, 50) },
      body: { draw: body.join(''), pivot: [0, 0] },
      eyes: { draw: eyes([4, -73], 29, 7), on: 'body' },
      hind: {
        draw: rod('M-36 -5H-16', colour, 6) + toes(-16) + part(oval(-28, -22, 21, 17), colour),
        pivot: [-34, -26],
        on: 'body',
      },
      fore: { draw: toes(18) + rod('M10 -28Q10 -14 18 -5', colour, 7), pivot: [10, -28], on: 'body' },
    },
    { idle: [2.2, { body: { scaleY: [1, 1.05, 1] }, eyes: blink }], hop: jump, walk: jump },
  );
};

const chicken = (): Figure => {
  const [colour, red, horn] = ['#fff6e6', '#ee4b3c', '#f7a92e'];
  // Turns about its upper end at y -28, which the body covers, so a swinging leg does not come
  // loose. The foot reaches further forward than back: for x 8 it goes from 3 to 20.
  const leg = (x: number): Part => ({
    draw: rod(`M${x} -28V-4M${x - 5} -3h17`, horn, 3),
    pivot: [x, -28],
    on: 'whole',
  });
  // Each feather has its lower end near 0, 0 and is turned there, so the three fan out from one
  // point at -32, -60. The angles become -58, -30 and -2.
  const plumes = each([-44, -16, 12], turn =>
    at(-32, -60, part(oval(0, -20, 9, 22), turn ? '#e8a858' : colour), turn - 14),
  );
  // The comb comes first and is partly hidden by the head. The eyes are painted in with the rest,
  // so no move can make them blink.
  const head = [
    part('M14 -104Q6 -124 20 -118Q26 -132 33 -118Q46 -122 39 -102Z', red),
    part('M4 -62C4 -124 50 -118 46 -82L44 -58L35 -50L29 -57L21 -48L15 -57L5 -52Z', colour),
    part(oval(43, -74, 5, 9), red) + part('M41 -94L60 -86L41 -79Z', horn) + eyes([28, -92], 14, 4.6),
  ];
  // `whole` draws nothing; it is the joint by which a hop lifts everything but the shadow. In
  // `walk` the legs swing against each other and the head thrusts forward twice a round, once for
  // each step. Negative angles turn clockwise, which for a head facing right means down to the
  // ground.
  return jointed(
    {
      shadow: { draw: contact(0, -2, 42) },
      whole: { pivot: [0, 0] },
      farLeg: leg(8),
      nearLeg: leg(-10),
      body: {
        draw: plumes + form('M-44 -70Q-10 -66 20 -76C60 -60 44 -18 0 -20Q-46 -22 -44 -70Z', colour),
        on: 'whole',
      },
      head: { draw: head.join(''), pivot: [20, -54], on: 'whole' },
      wing: {
        draw: part('M8 -54Q-10 -62 -32 -54Q-32 -46 -24 -45Q-26 -37 -16 -37Q8 -26 8 -54Z', pale('#e8a858', 0.5)),
        pivot: [4, -52],
        on: 'whole',
      },
    },
    {
      idle: [1.8, { head: { angle: [0, 0, -8, 0, 0] }, body: { scaleY: [1, 1.03, 1] } }],
      walk: [
        0.6,
        { nearLeg: { angle: [24, -24, 24] }, farLeg: { angle: [-24, 24, -24] }, head: { x: [0, 6, 0, 6, 0] } },
      ],
      hop: [0.6, { whole: { y: [0, 34, 0] }, wing: { angle: [0, -70, 0, -60, 0] } }],
      eat: [0.9, { head: { angle: [-60, -92, -60] } }],
    },
  );
};

/** All face right with their feet at 0, 0, in the size that they have beside a person. */
export const animals = {
  dog,
  cat,
  mouse,
  fox,
  bear,
  rabbit,
  cow,
  deer,
  frog,
  chicken,
} satisfies Record<string, () => Figure>;
