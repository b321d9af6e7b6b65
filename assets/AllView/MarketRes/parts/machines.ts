/*
 * Draws the eight machines of the hall as jointed figures with one looping animation, idle. A
 * machine is described by its works, a record of named parts with an optional move; machine splits
 * the moves from the drawings and adds the shared cabinet that carries the battery. Drawings count
 * y downward from the foot, while moves count it upward. The table at the end numbers the figures
 * by stall, which is not the battery number passed to machine.
 */
import {
  at,
  box,
  dark,
  dot,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  oval,
  pairs,
  pale,
  part,
  poly,
  rod,
  sparkle,
  spot,
  star,
} from '#art/brush.ts';
import { cycle, jointed, type Part, type PartMove } from '#art/jointed/jointed.ts';
import { props } from '#art/people/props.ts';
import { whileOpen } from '#art/places/light.ts';
import { cream, gold, iron, lamplight, plank, red, steel, wood } from '#art/places/paints.ts';
import { gear } from '#art/places/props.ts';
import { flame } from '#art/rooms/stove.ts';
import { battery } from '#art/things/gear.ts';

// Each is about 200 wide and 240 high, its foot at 0, 0; its works stand on a cabinet whose top is at −76.

const copper = '#ee8f48';
/**
 * The first rivet is at x itself: seven with a gap of 27.4 from -82 end at 82.4, even on both
 * sides of the cabinet.
 */
const rivets = (x: number, y: number, count: number, gap: number) =>
  each(count, i => dot(x + i * gap, y, 2.8, cream, 0.85));
/**
 * The hand reaches about 0.57 of the radius, which keeps it inside the white face at 0.72.
 */
const dial = (x: number, y: number, r: number) =>
  part(oval(x, y, r), gold) +
  flat(oval(x, y, r * 0.72), '#ffffff', 1.2) +
  line(`M${x} ${y}l${r * 0.4} ${-r * 0.4}`, red, 3);
/**
 * Holds just the drawing; the user adds the move, usually together with rising.
 */
const puff = (x: number, y: number): Part => ({
  draw: whileOpen(form(fluff(x, y, 17, 12, 7), '#ffffff', '', { w: 0, by: [3, -4] })),
});

/** With the battery that drives it, in the colour of that battery. */
const cabinet = (number: number, colour: string) =>
  [
    each([-78, 54], x => part(box(x, -14, 24, 15, 4), iron)),
    form(
      box(-92, -72, 184, 62, 9),
      colour,
      line('M20 -52h52M20 -42h52M20 -32h52', dark(colour, 0.45), 4.5) + rivets(-82, -18, 7, 27.4),
    ),
    form(box(-100, -84, 200, 16, 6), steel, '', { by: [0, -5] }),
    flat(box(-78, -64, 44, 46, 7), dark(colour, 0.7)),
    whileOpen(spot(-56, -41, 34, 32, lamplight, 0.9) + at(-80, -66, battery(number, colour), 0, 0.5)),
    flat(oval(-10, -50, 7), '#8a3040') + flat(oval(-10, -32, 7), '#2f6a4c'),
    whileOpen(spot(-10, -32, 16, 16, '#b4ff9a') + dot(-10, -32, 5.5, '#eaffd0')),
  ].join('');

/**
 * The last angle has to look like the first, or the wheel would jump when the loop starts again.
 * The default is one full turn, with its half-way point as the middle key.
 */
const turning = (degrees = -360): PartMove => ({ angle: [0, degrees / 2, degrees] });
/**
 * The puff is fully faded at the last key, so its jump back to the start goes unseen.
 */
const rising: PartMove = { y: [0, 18, 36], scaleX: [0.4, 1, 1.3], scaleY: [0.4, 1, 1.3], opacity: [255, 230, 0] };

/**
 * Builds the figure from its works. The colour goes to the cabinet and is handed to works as well,
 * which may ignore it. The cabinet is added last, so a part of that name in works would be
 * replaced.
 */
const machine = (
  number: number,
  colour: string,
  seconds: number,
  works: (colour: string) => Record<string, Part & { move?: PartMove }>,
) => {
  // The same list feeds the drawings, with move taken out, and the idle animation, with nothing
  // but move. A part without a move gets an empty one and stands still.
  const parts = Object.entries(works(colour));
  return jointed(
    {
      ...Object.fromEntries(parts.map(([name, { move: _, ...own }]) => [name, own])),
      cabinet: { draw: cabinet(number, colour) },
    },
    { idle: [seconds, Object.fromEntries(parts.map(([name, { move = {} }]) => [name, move]))] },
  );
};

/**
 * A wheel between two coils, with a bolt that jumps across their heads.
 */
const dynamo = machine(7, '#9a5fe8', 1.2, colour => {
  // The five windings narrow from 46 to 30 as they climb 13 at a time, following the taper of the
  // coil.
  const coil = (x: number) =>
    part(
      poly(
        [
          [x - 26, -80],
          [x - 13, -112],
          [x + 13, -112],
          [x + 26, -80],
        ],
        4,
      ),
      colour,
    ) +
    rod(`M${x} -112V-190`, iron, 10) +
    each(5, i => part(box(x - 23 + i * 2, -126 - i * 13, 46 - i * 4, 13, 7), copper)) +
    form(oval(x, -204, 23), steel, dot(x + 7, -212, 6, '#ffffff'));
  // The thin white line goes over the wide blue one, which is left showing as a glow on both
  // sides.
  const bolt = (d: string) =>
    whileOpen(spot(0, -208, 60, 38, '#9ae8ff', 0.7) + line(d, '#4cc8ff', 9) + line(d, '#ffffff', 4));
  // The bolt has two drawings, and show pairs a time with the index of one: 0 at 0 s, 1 at 0.2 s,
  // and so on to 1 at 1 s. Six steps of 0.2 fill the 1.2 seconds of the loop, so keep them in step
  // with its length.
  return {
    wheel: { draw: gear(0, -112, 42), move: turning(-180) },
    coils: { draw: coil(-66) + coil(66) },
    bolt: {
      draw: [
        bolt('M-44 -206l18 -18l12 24l18 -26l14 26l12 -16l14 10'),
        bolt('M-44 -204l14 14l16 -30l14 28l16 -30l12 24l16 -8'),
      ],
      move: { show: [0, 1, 2, 3, 4, 5].map(i => [i * 0.2, i % 2]) },
    },
  };
});

/**
 * The body swells from its bottom edge, so it stays seated on the cabinet. The fire is a part of
 * its own, which lets it flicker faster and deeper than the body breathes. The smoke starts at x
 * -38, over the middle of the chimney. Moves end on their first value, except the smoke, which has
 * faded by then.
 */
const boiler = machine(1, '#e8483a', 1.1, colour => ({
  smoke: { ...puff(-38, -244), move: rising },
  body: {
    draw: [
      rod('M50 -150H84V-84', copper, 13),
      part(box(-52, -232, 28, 50, 3), iron) + part(box(-58, -240, 40, 13, 4), gold),
      form(
        'M-76 -80V-150Q-76 -206 -8 -206Q60 -206 60 -150V-80Z',
        colour,
        fill(box(-80, -168, 144, 13), gold) + rivets(-64, -161, 7, 19),
      ),
      part('M-48 -84V-116Q-48 -148 -8 -148Q32 -148 32 -116V-84Z', iron),
      fill('M-39 -84V-116Q-39 -139 -8 -139Q23 -139 23 -116V-84Z', '#4a1c30'),
      whileOpen(spot(-8, -104, 42, 40, '#ff9a2a')),
      dial(40, -198, 22),
    ].join(''),
    pivot: 'bottom',
    move: { scaleY: [1, 1.025, 1, 1.025, 1] },
  },
  fire: {
    draw: whileOpen(at(-8, -82, flame(), 0, 0.66)),
    pivot: 'bottom',
    move: { scaleY: [1, 0.75, 1.05, 0.8, 1], angle: [0, 6, 0, -6, 0] },
  },
}));

/**
 * The plunger hangs 68 left of the beam's pivot, where a tilt of 11 degrees moves the beam by
 * about 13. Its stroke of 12 each way, with keys in the same rhythm, therefore follows the beam's
 * end; change the angle and the stroke together.
 */
const pump = machine(5, '#22b4b8', 1.6, colour => ({
  plunger: { draw: rod('M-62 -196V-120', steel, 7), move: { y: [-12, 12, -12] } },
  tank: {
    draw: [
      form(
        box(-92, -156, 62, 76, 12),
        '#dff4ff',
        whileOpen(
          fill('M-94 -130q16 -10 32 0t34 0V-78H-94Z', '#3aa8f4') +
            each(pairs([-74, -104, -52, -114, -58, -94]), ([x, y]) => dot(x, y, 4, '#ffffff', 0.8)),
        ),
      ),
      part(box(-96, -162, 70, 13, 5), copper),
      form(
        poly([-22, -80, -2, -204, 14, -204, 34, -80], 5),
        colour,
        line('M-12 -110H26M-6 -140H20M-2 -168H16', dark(colour), 4),
      ),
    ].join(''),
  },
  wheel: { draw: gear(62, -118, 36, red), move: turning() },
  beam: {
    draw:
      form(box(-66, -212, 146, 20, 7), gold, rivets(-30, -202, 5, 20)) +
      form('M-54 -232Q-96 -214 -72 -170L-52 -178Z', colour) +
      part(box(62, -220, 30, 38, 8), iron) +
      part(oval(6, -202, 9), steel),
    pivot: [6, -202],
    move: { angle: [11, -11, 11] },
  },
}));

/**
 * The lid turns about its left rim, so its right side lifts to let the steam out, and it sinks by
 * 6 when nearly shut. The buns are drawn before the baskets, which hide their lower halves.
 */
const steamer = machine(2, '#f58a2a', 1, colour => {
  // Baskets are 33 high and stacked 32 apart, so they overlap by 1 and show no seam.
  const basket = (y: number) =>
    form(
      box(-84, y, 124, 33, 9),
      plank,
      line(
        each(9, i => `M${i * 14 - 78} ${y + 9}v15`),
        wood,
        2,
      ) + line(`M-86 ${y + 6}h128M-86 ${y + 27}h128`, wood, 3),
    );
  return {
    steam: { ...puff(24, -226), move: rising },
    baskets: {
      draw: [
        rod('M36 -100H72V-140', copper, 13) + dial(72, -152, 22),
        form(box(-90, -108, 136, 28, 6), colour, rivets(-76, -96, 6, 21)),
        each([-58, -22, 14], x => at(x - 6, -172, props.bun, 0, 0.95)),
        basket(-140) + basket(-172),
      ].join(''),
    },
    lid: {
      draw:
        part(oval(-22, -234, 12, 9), red) +
        form(
          'M-86 -196Q-76 -230 -22 -230Q32 -230 42 -196Z',
          plank,
          line('M-22 -230L-58 -196M-22 -230V-196M-22 -230L14 -196', wood, 2.4),
        ),
      pivot: [-86, -196],
      move: { angle: [2, 12, 4, 9, 2], y: [-6, 0, -4, 0, -6] },
    },
  };
});

/**
 * Two plants sway between a lit back and a glass front.
 */
const hotbed = machine(4, '#46b85c', 2.4, colour => {
  // Shared by the back's fill and the front's outline, so both keep the same shape.
  const dome = 'M-80 -100V-150Q-80 -222 0 -222Q80 -222 80 -150V-100Z';
  const leaf = (y: number, turn: number) => at(0, y, part('M0 0Q-18 -20 0 -42Q18 -20 0 0Z', '#58c85a'), turn);
  // The plant bends from its foot, and start shifts its cycle: the right one begins half a cycle
  // after the left, so they don't sway alike. The const on pivot keeps its type from widening to
  // any string.
  const plant = (x: number, size: number, start: number) => ({
    draw: at(
      x,
      -98,
      [
        rod('M0 0V-56', '#3f9a4c', 4),
        leaf(-14, -60),
        leaf(-22, 56),
        leaf(-50, 0),
        whileOpen(part(oval(-14, -48, 11), red) + part(oval(14, -40, 9), red)),
      ],
      0,
      size,
    ),
    pivot: 'bottom' as const,
    move: { angle: cycle([-6, 0, 6, 0], start), scaleY: cycle([1, 1.06, 1, 0.96], start) },
  });
  // The order matters: the plants stand before the back, and the glass with its planter covers
  // their feet, since the planter's top at -106 is above their base at -98.
  return {
    back: { draw: fill(dome, '#bfeee0') + whileOpen(fill(dome, '#fff3b0') + spot(0, -180, 64, 44, '#ffffff')) },
    left: plant(-36, 0.92, 0),
    right: plant(36, 0.82, 0.5),
    glass: {
      draw: [
        line('M50 -192Q66 -174 66 -148', '#ffffff', 6, 0.9) + rod(dome, pale(colour), 4),
        part(oval(0, -208, 11), lamplight) + part('M-26 -212Q-24 -240 0 -240Q24 -240 26 -212Z', colour),
        form(box(-90, -106, 180, 26, 7), wood, rivets(-74, -94, 6, 30)),
      ].join(''),
    },
  };
});

/**
 * The ram's head ends at -132, and a move of -22 brings it down to -110, onto the block whose top
 * is at -111. The sparks are visible at the fourth and fifth keys, the very ones where the ram is
 * down, so the lists of seven keys have to change together.
 */
const press = machine(8, '#3c4a78', 1.2, () => ({
  ram: {
    draw:
      part(box(-11, -216, 22, 62), steel) +
      form(
        box(-42, -164, 84, 32, 6),
        gold,
        line(
          each(5, i => `M${i * 22 - 54} -128l20 -40`),
          iron,
          8,
        ),
      ),
    move: { y: [8, 12, 12, -22, -22, -4, 8] },
  },
  frame: {
    draw: [
      each([-84, 56], x =>
        form(
          box(x, -206, 28, 126, 4),
          copper,
          each(4, i => dot(x + 14, -180 + i * 26, 3, cream)),
        ),
      ),
      form(box(-96, -232, 192, 44, 12), red, rivets(-80, -198, 9, 20)) + dial(0, -226, 22),
      part(box(-46, -98, 92, 18, 4), iron) + part(box(-26, -111, 52, 13, 6), '#ffb03a'),
    ].join(''),
  },
  sparks: {
    draw: whileOpen(
      each(
        [
          [-44, -118, 15],
          [46, -122, 18],
          [-62, -142, 9],
          [66, -104, 10],
        ],
        ([x, y, r]) => sparkle(x, y, r, lamplight),
      ),
    ),
    move: { opacity: [0, 0, 0, 255, 255, 0, 0], scaleX: [0.6, 0.6, 0.6, 0.9, 1.3, 1.5, 0.6] },
  },
}));

/**
 * Two balls of yarn turn while the needles work at the scarf, which is stretched from its top edge
 * so that it seems to grow downward.
 */
const knitter = machine(6, '#3a86e8', 0.9, colour => {
  // The strands on the ball are what makes its turning visible; a plain disc would seem to stand
  // still.
  const yarn = (x: number, wool: string) => ({
    draw: part(
      oval(x, -212, 25),
      wool,
      line(
        each([-16, -4, 8], dy => `M${x - 26} ${dy - 212}q26 -8 50 16`),
        pale(wool, 0.6),
        2.6,
      ),
    ),
    move: turning(),
  });
  // Side is -1 or 1 and mirrors the needle. The points pass the middle by 14, so the needles
  // cross, and the half-cycle shift of the left one makes them swing in turn.
  const needle = (side: number) => ({
    draw: rod(`M${side * 62} -150L${side * -14} -196`, steel, 5) + part(oval(side * 62, -150, 8), gold),
    move: { angle: cycle([-10, 10], side > 0 ? 0 : 0.5) },
  });
  // The needles come after the scarf, so they lie in front of it.
  return {
    red: yarn(-66, red),
    yellow: yarn(66, gold),
    frame: {
      draw:
        each([-88, 62], x => form(box(x, -186, 26, 106, 6), colour)) +
        form(box(-96, -192, 192, 22, 9), pale(colour), rivets(-80, -181, 9, 20)),
    },
    scarf: {
      draw:
        line(
          each(6, i => `M${i * 12 - 30} -104v14`),
          red,
          5,
        ) +
        form(
          box(-36, -172, 72, 70, 6),
          red,
          each([-152, -124], y => line(`M-40 ${y}${each(4, () => 'l10 -8l10 8')}`, cream, 6)),
        ),
      pivot: 'top',
      move: { scaleY: [0.92, 1.04, 0.92] },
    },
    left: needle(-1),
    right: needle(1),
  };
});

/**
 * The blade makes two turns per loop. Its centre is at -166 and its teeth reach 60 out, to about
 * -106, while the log's top is at -124; the log comes later and covers that overlap, so the blade
 * seems to cut into it. The chips fly out twice in one loop, fading as they go, while the log
 * slides forward and back once.
 */
const saw = machine(3, '#eab820', 1.4, colour => ({
  arm: {
    draw: form(
      'M56 -80V-186H10V-220H66Q92 -220 92 -194V-80Z',
      colour,
      each(4, i => dot(74, -184 + i * 26, 3, cream)),
    ),
  },
  blade: {
    draw:
      flat(star(-8, -166, 16, 60, 48, 2), steel) +
      line(oval(-8, -166, 32), '#a4b0d4', 3, 1, '30 20') +
      part(oval(-8, -166, 11), red),
    move: turning(-720),
  },
  guard: { draw: form('M-76 -176Q-70 -236 -8 -236Q54 -236 60 -176Q-8 -214 -76 -176Z', red) },
  log: {
    draw:
      form(box(-84, -124, 140, 42, 14), wood, line('M-50 -112h44M-20 -98h56M14 -114h26', dark(wood), 2.4)) +
      part(oval(-76, -103, 14, 21), '#f6d49a', line(oval(-76, -103, 6, 10), wood, 2)),
    move: { x: [-10, 12, -10] },
  },
  chips: {
    draw: whileOpen(
      each(pairs([-62, -138, -78, -152, -86, -134, -66, -160]), ([x, y], i) =>
        at(x, y, flat(box(-5, -3, 10, 6, 2), '#ffe2a8', 1), i * 50),
      ),
    ),
    move: { x: [8, -14, 8, -14, 8], y: [-6, 10, -6, 10, -6], opacity: [255, 60, 255, 60, 255] },
  },
}));

/** By the id of their stall. */
export const machines = Object.fromEntries(
  [dynamo, boiler, pump, steamer, hotbed, press, knitter, saw].map((figure, i) => [`machine${i + 1}`, figure]),
);
