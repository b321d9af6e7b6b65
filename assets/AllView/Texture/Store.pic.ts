/*
 * Draws the pictures of a shop: its back wall, awning, counter, basket, a niche for goods and a
 * tile of board. Wares are drawn around their foot and hanging things around their hook, so a
 * scene places them by coordinates alone. The shop, the awning and the counter are lists painted
 * from back to front around x = 0, and the export moves them into their frames. They are painted a
 * little wider than the 1000 of those frames, so that no side edge shows.
 */
import {
  at,
  box,
  clip,
  contact,
  dot,
  down,
  each,
  fill,
  flat,
  form,
  line,
  oval,
  pairs,
  pale,
  part,
  rod,
  shade,
  spot,
} from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { candle, crate, jar, kettle, sack, shelf, view, windowFrame } from '#art/rooms/index.ts';
import { cream } from '../../skin/parts/paint.ts';

const [red, gold, timber, teal] = ['#e5483c', '#ffc83d', '#8a5440', '#2f8f86'];
/**
 * The order matters, since `row` steps through it to colour neighbouring wares.
 */
const labels = [red, '#4aa4ec', gold, '#62c060', '#b078e0'];

// Wares, each around its foot.

const tin = (colour: string) =>
  part(box(-17, -40, 34, 40, 4), '#c9d4e8', fill(box(-17, -32, 34, 24), colour) + dot(0, -20, 7, '#fff6dc'));
/**
 * The cap reaches down to 64 above the foot while the neck ends at 66, so the two overlap and
 * leave no gap.
 */
const bottle = (colour: string) =>
  part('M-14 0V-36Q-14 -46 -6 -50V-66H6V-50Q14 -46 14 -36V0Z', colour, fill(box(-14, -30, 28, 18), '#fff6dc')) +
  flat(box(-7, -73, 14, 9, 2), '#d9a05e');
/**
 * The glass is a paler tone of the fruit's own colour, so one argument tints both. The lid comes
 * last and overlaps the glass by 2.
 */
const preserves = (colour: string) =>
  part(
    box(-22, -48, 44, 48, 11),
    pale(colour, 0.55),
    each(pairs([-9, -12, 9, -13, 0, -27]), ([x, y]) => flat(oval(x, y, 9), colour, 1.2)),
  ) + part(box(-19, -57, 38, 11, 3), red);
/**
 * `x` is the place of the first ware, not the middle of the row. `first` shifts the start in
 * `labels`, and the remainder wraps past the end: three tins from 3 take the labels 3, 4 and 0,
 * which are green, violet and red.
 */
const row = (x: number, y: number, count: number, step: number, ware: (colour: string) => string, first = 0) =>
  each(count, i => at(x + i * step, y, ware(labels[(i + first) % labels.length])));

// What hangs from the beam, each from its hook.

const lantern = (drop: number) =>
  line(`M0 0V${drop}`, '#4d2b1c', 3) +
  at(0, drop + 40, [
    spot(0, 0, 130, 130, '#fff0b0', 0.55),
    flat('M-5 42h10l4 30h-18Z', red),
    form(
      oval(0, 0, 46, 38),
      '#f0402e',
      spot(0, 3, 44, 38, '#ffb040') +
        spot(0, 3, 24, 26, '#fffbd0') +
        line(oval(0, 0, 30, 38) + oval(0, 0, 11, 38), '#e0582a', 1.8, 0.7),
    ),
    each([-44, 33], y => flat(box(-18, y, 36, 11, 4), gold)),
  ]);
/**
 * Three pairs hang 38, 76 and 114 below the hook. The factor `i - 1` turns the top pair one way,
 * leaves the middle one straight and turns the lowest the other way, while `side` mirrors each
 * pair.
 */
const sausages =
  line('M0 0V20', '#4d2b1c', 3) +
  each(3, i =>
    each([-1, 1], side =>
      at(side * (8 + (i % 2) * 5), 38 + i * 38, part(oval(0, 0, 10, 21), '#c4503c'), side * (i - 1) * 10),
    ),
  );
/**
 * A cob's upper end lies at 0, 0, so its turn of 26 swings it about the string and not about its
 * own middle. The last is tied at 108, just above the string's end at 110.
 */
const corn =
  line('M0 0V110', '#4d2b1c', 3) +
  each(5, i =>
    at(
      0,
      20 + i * 22,
      part(oval(0, 28, 11, 28), gold, line('M-4 4V54M4 4V54', '#d98e1f', 1.6, 1, '3 3')),
      i % 2 ? 26 : -26,
    ),
  );

/** Hangs from the screen's header, with its shadow on the wall. */
const awning = [
  fill(box(-501, 40, 1002, 80), down([0, '#5a2830', 0.55], [1, '#5a2830', 0])),
  each(13, i => {
    // Thirteen stripes of 80 run from -520 to 520, and the odd count puts a red one at both ends.
    // The rounded hems reach down to 84, over the shadow painted before them.
    const x = -520 + i * 80;
    return form(`M${x} 0h80v54a40 30 0 0 1 -80 0Z`, i % 2 ? '#fff3dc' : red, '', { by: [0, -7] });
  }),
];

/** Around the middle of the counter's top. A small phone sees the lowest 340, a tall one up to the beam. */
const shop = [
  fill(box(-501, -880, 1002, 880), down('#8a4c34', '#d9945a', '#f2bc7c')),
  each(14, i => line(`M${-490 + i * 76} -880V0`, '#a8623c', 2.5, 0.45)),
  each(5, i => form(box(-460 + i * 220, -890, 40, 310), shade(timber))),
  at(44, -560, sausages) + at(110, -560, corn) + at(440, -560, corn) + at(-440, -560, sausages),
  at(-60, -560, lantern(30)),
  // clear of the shopping list on the left; on a small phone the awning hides it
  at(250, -426, view('day') + windowFrame(timber), 0, 0.85),
  form(box(-510, -600, 1020, 48), timber, line('M-480 -580H-200M-60 -570H300', '#6d3f28', 2), { by: [0, -9] }),
  spot(-20, -150, 330, 260, '#fff0c0', 0.75),
  form(
    box(-510, -74, 1020, 80),
    teal,
    each(9, i => line(box(-488 + i * 112, -56, 88, 70, 6), shade(teal), 3)),
  ),
  form(box(-510, -84, 1020, 14), timber, '', { by: [0, -4] }),
  at(300, -232, shelf(350)) + row(156, -232, 4, 38, bottle) + row(326, -232, 3, 52, preserves, 2),
  at(300, -124, shelf(350)) +
    row(152, -124, 4, 38, tin, 1) +
    row(171, -164, 3, 38, tin, 3) +
    at(336, -124, kettle()) +
    at(396, -124, candle(true)) +
    at(444, -124, bottle(teal)),
  at(-440, 10, crate(), 0, 0.8) + at(-440, -90, sack(), 0, 0.8),
];

/**
 * Six wires stand from x = -44 to 44, each with one bead above the bar at -43 and three below. The
 * remainder sets the second bead at -33, -29 or -25, so neighbouring wires differ. The bar is
 * drawn last to cross the wires.
 */
const abacus = [
  part(box(-62, -66, 124, 66, 6), timber),
  fill(box(-53, -57, 106, 48), '#4d2b1c'),
  each(
    6,
    i =>
      line(`M${-44 + i * 17.6} -57v48`, '#d9a05e', 2) +
      each([-51, -33 + (i % 3) * 4, -22, -14], y => flat(oval(-44 + i * 17.6, y, 7, 4), i % 2 ? gold : red, 1)),
  ),
  rod('M-54 -43H54', timber, 2),
].join('');

const straw = '#e8b25c';
/**
 * Bands and uprights share this line and differ in opacity alone.
 */
const weave = (d: string, opacity: number) => line(d, '#b9743a', 2.5, opacity);
/** What is bought drops into it. */
const basket = [
  rod('M-54 -66Q-58 -130 0 -130Q58 -130 54 -66', straw, 9),
  flat(oval(0, -66, 64, 15), straw),
  fill(oval(0, -65, 56, 10), '#5d3222'),
  form(
    'M-62 -66Q0 -40 62 -66L50 -4Q0 14 -50 -4Z',
    straw,
    each([-54, -40, -26, -12, 2], (y, i) => {
      // Seven short strokes joined into a single path, 18 apart. Odd rows shift by 9, half a step,
      // so that the uprights are staggered from one band to the next.
      const upright = each(7, k => `M${k * 18 + (i % 2) * 9 - 54} ${y + 2}v20`);
      return weave(`M-70 ${y}Q0 ${y + 24} 70 ${y}`, 0.8) + weave(upright, 0.6);
    }),
  ),
  rod('M-62 -66Q0 -38 62 -66', '#f6cf86', 8),
  part(
    'M-36 -66Q-8 -54 24 -58L30 -28Q14 -24 4 -12Q-16 -18 -32 -32Z',
    red,
    line('M-40 -44Q-8 -30 34 -38M-16 -70L-8 -6M8 -70L16 -6', '#fff3dc', 4, 0.8),
  ),
];

/** Before the keeper, with what stands on it. */
const counter = [
  fill(box(-501, 30, 1002, 22), down([0, '#2a1020', 0.55], [1, '#2a1020', 0])),
  form(box(-510, -14, 1020, 30), '#e8b072', line('M-420 0H-180M40 4H330', '#c98852', 2), { by: [0, -3] }),
  form(box(-510, 14, 1020, 22), '#b9784a', '', { by: [0, -6] }),
  contact(-320, 2, 44) + at(-320, 6, jar('good'), 0, 0.55),
  contact(-204, 2, 60) + at(-204, 4, abacus),
  contact(240, 2, 60),
  contact(340, 2, 34) + row(338, 4, 2, 62, preserves, 2),
];

/** A lit niche for one of the goods, over the board that bears its name and price. */
const opening = box(10, 6, 212, 138, 18);
/**
 * The slanted side walls and the floor meet at 122, which gives the flat box its depth. A ware
 * laid over it has to stand near 116, 130, where its contact shadow is already painted. The board
 * comes last because it starts at 140 and covers the opening's lower edge at 144.
 */
const niche = [
  fill(opening, down('#c98048', '#f5cf94')),
  clip(opening, [
    spot(116, 84, 104, 74, '#fffbe0', 0.9),
    fill(box(0, 0, 232, 18), '#4d2b1c', 0.35),
    fill('M10 6L26 18V122L10 144ZM222 6L206 18V122L222 144Z', '#7a4228', 0.45),
    fill('M26 122H206L222 144H10Z', '#d9995c'),
    contact(116, 130, 50),
  ]),
  line(opening, '#3d2018', 3),
  form(box(3, 140, 226, 44, 8), cream, '', { by: [0, -5], lean: '#6d3f28' }),
];

/**
 * Each offset puts a scene's own zero into its frame. The shop's zero, the counter's top, lands on
 * the lower edge at 860, so whatever is painted below it is cut off. The counter's lands at 94,
 * which leaves room above for the wares and ends the shadow, 52 further down, exactly at 146.
 */
export default {
  shop: { ...picture(1000, 860, at(500, 860, shop)), detail: 0.9 },
  awning: picture(1000, 120, at(500, 0, awning)),
  counter: picture(1000, 146, at(500, 94, counter)),
  basket: picture(150, 146, at(75, 138, basket)),
  niche: picture(232, 188, niche.join('')),
  /** Of the cabinet; it is laid side by side. */
  board: picture(116, 16, fill(box(0, 0, 116, 16), '#7b4630') + fill(box(56, 0, 3, 16), '#5d3222')),
} satisfies Pictures;
