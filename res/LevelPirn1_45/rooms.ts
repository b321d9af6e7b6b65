// The basement and the villa, empty, and their windows.
import {
  across,
  at,
  type Body,
  box,
  cap,
  clip,
  dark,
  dot,
  down,
  each,
  fill,
  flat,
  fluff,
  form,
  line,
  luck,
  oval,
  part,
  poly,
  rod,
  shade,
  sparkle,
  spot,
} from '#art/brush.ts';
import * as kit from '#art/rooms/index.ts';
import { blossom, cream, gold, pink, rose } from '../../assets/LevelPirn1/parts/LevelPirn1_45.ts';

/**
 * Draws two rooms and their windows on the geometry of the shared kit, with a slanting side wall
 * left of corner and a flat back wall right of it. Each room hands its surfaces to shell, which
 * cuts them to the same outlines and adds shadow, so that walls of one fit the floor of the other.
 * The windows work alike: barred and arched supply the frame and cut whatever view they are given
 * to the opening. Lists are painted in order throughout.
 */
const { corner, beam, floor } = kit.room;
const { onSide, side } = kit;
/** A stripe between two heights, along both walls. */
const stripe = (high: number, low: number) =>
  poly([onSide(-510, high), [corner, high], [510, high], [510, low], [corner, low], onSide(-510, low)]);
const ceiling = poly([[-510, -927], [510, -927], [510, beam], [corner, beam], onSide(-510, beam)]);
/**
 * Its upper edge uses the same three points as the lower edge of the full wall stripe, so wall and
 * floor meet without a gap. The ceiling does the same at beam.
 */
const ground = poly([[corner, floor], [510, floor], [510, 927], [-510, 927], onSide(-510, floor)]);

/**
 * Floor and walls are returned apart so that they can be mixed. Tiles may be one drawing or a
 * list, hence the flat before the shadow is added. The shadow fades over 150 down the floor and
 * over 60 along the back wall, and the ceiling is laid over the walls last.
 */
const shell = (walls: Body, tiles: Body, overhead: Body, gloom: string) => ({
  floor: clip(ground, [...[tiles].flat(), fill(box(-510, floor, 1020, 150), down([0, gloom, 0.4], [1, gloom, 0]))]),
  walls:
    clip(stripe(beam, floor), walls) +
    fill(side(-510, corner, beam, floor), gloom, 0.22) +
    fill(box(corner, beam, 60, floor - beam), across([0, gloom, 0.2], [1, gloom, 0])) +
    clip(ceiling, overhead),
});

/**
 * Position feeds luck, so patches at different places get different specks, and moving a patch
 * also rearranges it. Size stretches the patch but not the specks themselves.
 */
const mould = (x: number, y: number, size: number) =>
  spot(x, y, 70 * size, 50 * size, '#3c5a3c', 0.55) +
  each(16, i =>
    dot(x + (luck(i + x) - 0.5) * 100 * size, y + (luck(i + y) - 0.5) * 70 * size, 2 + luck(i) * 5, '#3c5440', 0.7),
  );
/**
 * The sleeves stand 250 apart, and y % 70 shifts them so that they don't line up from pipe to
 * pipe. The remainder of a negative y is negative: -486 gives -66, so the first sleeve is at -466.
 */
const duct = (y: number, width: number, colour: string) =>
  rod(`M-520 ${y}H520`, colour, width) +
  each(
    4,
    i =>
      part(box(-400 + i * 250 + (y % 70), y - width * 0.68, 18, width * 1.36, 4), shade(colour)) +
      kit.rust(-350 + i * 250 + (y % 70), y, width * 0.4),
  );

/**
 * The bricks are washed over at 0.6 to make them faint before the green band, mould and holes go
 * on. The skirting comes last and overlaps the floor by 2 to cover the seam. The second hole is
 * the same drawing turned by 170 degrees, so the two don't look alike.
 */
export const basement = shell(
  [
    kit.walls.bricks('#b4c4b0'),
    fill(stripe(beam, floor), '#b4c4b0', 0.6),
    fill(stripe(floor - 130, floor), '#5c8c78', 0.85) + line(stripe(floor - 130, floor + 9), '#44685c', 4),
    mould(-310, -400, 1) + mould(340, -280, 1.1) + mould(90, -400, 0.7) + mould(-60, -100, 0.9),
    at(-322, -330, kit.wallHole(), -6, 0.7, 0.9) + at(400, -400, kit.wallHole(), 170, 0.9),
    form(stripe(floor - 14, floor + 2), '#55645c', '', { by: [0, -4] }),
  ],
  [
    kit.floors.tiles('#98a098', '#8c9890'),
    line('M10 170l40 22l-14 20l46 26l30 -4M50 192l34 -8M-200 600l60 30l-10 30l80 30M250 560l50 26l40 -6', '#4c5450', 3),
    spot(-290, 70, 130, 40, '#4c7880', 0.6),
  ],
  [
    fill(ceiling, down('#44544e', '#788a7e')),
    each(7, i => spot(luck(i) * 900 - 450, -500 - luck(i + 9) * 380, 110, 40, '#34443c', 0.5)),
    duct(-486, 20, '#94a49c') + duct(-640, 44, '#8a7c68') + duct(-790, 60, '#7c9090'),
  ],
  '#203038',
);

/**
 * A stroke of 3 on one of 6 leaves a darker line of 1.5 on either side, which reads as a raised
 * gilt edge.
 */
const panel = (d: string, colour: string) => fill(d, colour) + line(d, '#d89a2c', 6) + line(d, '#ffe08a', 3);
/**
 * Foot and head are 48 wide on a shaft of 34. The foot ends exactly at floor, and the head begins
 * 14 below beam, tucked against the 16 deep moulding there.
 */
const pilaster = (x: number) =>
  form(
    box(x - 17, beam, 34, floor - beam),
    cream,
    line(`M${x - 7} ${beam}V${floor}M${x + 5} ${beam}V${floor}`, shade(cream), 2.4),
    { by: [6, 0] },
  ) + each([beam + 14, floor - 24], y => part(box(x - 24, y, 48, 24, 7), gold));
const shellMark = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    part(
      'M0 16L-24 -4Q-26 -22 -10 -20Q0 -30 10 -20Q26 -22 24 -4Z',
      gold,
      line('M0 14L-10 -18M0 14L10 -18', '#d89a2c', 1.8),
    ),
    0,
    size,
  );

/**
 * The mouldings cross the panels and stripes, and the pilasters follow to cover the mouldings in
 * turn. Panels on the left wall go through side to take its slant, while those on the back wall
 * are plain boxes. The fourteen ceiling shells fall into two rows of seven by i % 7 and i < 7.
 */
export const villa = shell(
  [
    fill(stripe(beam, floor), pink),
    each(26, i => fill(box(corner + i * 30, beam, 14, 400), '#ffffff', 0.22)),
    panel(side(-400, -286, beam + 60, floor - 140), '#ffd4e0') + shellMark(-330, -340, 1.2),
    fill(stripe(floor - 104, floor), cream),
    each(8, i => panel(box(corner + 34 + i * 96, floor - 84, 76, 54, 8), '#fffaf4')),
    panel(side(-400, -286, floor - 84, floor - 30), '#fffaf4'),
    form(stripe(floor - 114, floor - 102), gold, '', { by: [0, -3] }),
    form(stripe(floor - 14, floor + 2), gold, '', { by: [0, -4] }),
    form(stripe(beam, beam + 16), gold, '', { by: [0, -4] }),
    pilaster(corner) + pilaster(376),
  ],
  [
    kit.floors.tiles('#fffaf4', '#ffc4d0'),
    each(14, i => sparkle(luck(i) * 800 - 400, luck(i + 30) * 800, 7 + luck(i + 2) * 6, '#ffffff')),
  ],
  [
    fill(ceiling, down('#d85c94', '#f88cb0')),
    each([-640, -800], y => form(box(-510, y, 1020, 22), cream, line(`M-510 ${y + 14}H510`, gold, 4), { by: [0, -6] })),
    each(14, i => shellMark(-420 + (i % 7) * 140, i < 7 ? -700 : -860, 1.2)),
    form(
      stripe(beam - 26, beam),
      cream,
      each(34, i => dot(corner + i * 24, beam - 13, 5, gold)),
      { by: [0, -5] },
    ),
  ],
  dark(rose),
);

// Both windows are drawn around the middle of their place.

const slit = box(-112, -132, 224, 150);
/**
 * Only legs are drawn: the trousers start at -160, above the slit's top at -132, and the clip cuts
 * them off. The turn pivots just above the shoe, so the foot stays near the snow while the leg
 * leans.
 */
const passerBy = (x: number, trousers: string, shoe: string, turn: number) =>
  at(x, -30, form(box(-14, -130, 30, 116), trousers) + part('M-16 -22H16Q18 -6 34 -4Q46 0 44 12H-18Z', shoe), turn);
/**
 * The view is cut to the slit before the dark edge is drawn over the cut. The damp stain comes
 * first, behind the frame, and the icicles start at 40, the lower edge of the sill.
 */
const barred = (outside: Body) => [
  fill(
    'M-120 30h240v50q-10 30 -22 0t-22 30t-24 10t-26 -30t-30 -10t-26 30t-28 0t-30 -30t-32 -10Z',
    down([0, '#34503c', 0.55], [1, '#34503c', 0.1]),
  ),
  form(box(-128, -148, 256, 182, 4), '#7c8478'),
  clip(slit, outside),
  line(slit, '#3c4440', 4),
  form(box(-134, 22, 268, 18, 3), '#a4aca0', '', { by: [0, -5] }) + kit.icicles(-116, 40, 236, 34),
];
/**
 * Open, the pairs of legs at -66 and -10 lean opposite ways and read as one stride, with the bars
 * in front of them. Shut, two boards of 112 meet at 0, and their first three lines start at 62
 * instead of 12 to leave room for the label.
 */
export const cellarWindow = {
  open: barred([
    fill(slit, down('#8cb4e0', '#d4e8fc')),
    fill('M-112 -22Q0 -34 112 -22V20H-112Z', '#f4faff'),
    passerBy(-66, '#44588c', '#5a3a2b', 16) + passerBy(-10, '#54689c', '#6a4a38', -14),
    passerBy(72, '#a84c54', '#38384c', 4),
    each(5, i => rod(`M${-76 + i * 38} -136V20`, '#5c6064', 3)),
    cap(-116, 8, 232, 14),
  ]),
  shut: barred(
    each([-112, 0], x =>
      form(
        box(x, -132, 112, 150),
        '#dcd4b4',
        flat(box(x + 12, -118, 40, 36), '#a8a490', 1) +
          each(8, i => line(`M${x + (i < 3 ? 62 : 12)} ${-114 + i * 16}H${x + 100}`, '#8c8878', 4)),
      ),
    ),
  ),
};

/**
 * The sides end at 0.7 of the half width below the top, and two curves meet in the middle. For the
 * opening that is -146 + 81.2 = -64.8. Larger halves give matching outlines for the frame.
 */
const arch = (half: number, top: number, bottom: number) =>
  `M${-half} ${bottom}V${top + half * 0.7}Q${-half} ${top} 0 ${top}Q${half} ${top} ${half} ${top + half * 0.7}V${bottom}Z`;
const opening = arch(116, -146, 138);
/**
 * The frame is 16 wider than the opening on each side. Its lower edge at 150 disappears behind the
 * sill, which spans 136 to 158 and therefore comes last.
 */
const arched = (outside: Body) => [
  form(arch(132, -161, 150), cream, line(arch(124, -153, 160), gold, 4)),
  clip(opening, outside),
  line(opening, '#d89a2c', 3),
  form(box(-135, 136, 270, 22, 8), cream, line('M-135 152H135', gold, 4), { by: [0, -5] }),
];
/**
 * All six leaves are one shape turned about the top of the trunk at -14, -160, so that point must
 * move with the trunk's end.
 */
const palm = at(74, 110, [
  rod('M10 0Q16 -90 -14 -160', '#b9784a', 9),
  each([-160, -115, -60, -15, 25, 165], turn => at(-14, -160, part('M0 0Q34 -30 72 6Q36 -4 0 0Z', '#3fb068'), turn)),
]);
/**
 * The sand overlaps the lower edge of the sea, and palm and flowers stand before both. Shut, two
 * curtains of 116 meet at 0 and reach slightly past the opening above and below. The test on x is
 * false only for the right curtain, which puts its handle at 10 and the left one's at -10, on
 * either side of the seam.
 */
export const seaWindow = {
  open: arched([
    fill(opening, down('#48b4f4', '#d4f4ff', '#ffffff')),
    spot(-52, -76, 70, 70, '#fff6b0') + dot(-52, -76, 24, '#ffe45c'),
    fill(box(-116, -4, 232, 110), down('#1c8cdc', '#5ce0dc')),
    each(9, i => line(`M${luck(i) * 190 - 110} ${8 + i * 8}q7 -5 14 0t14 0`, '#ffffff', 2.4, 0.8)),
    at(
      -36,
      22,
      part('M-30 0H30L20 13H-22Z', '#ffffff') +
        flat('M2 -3V-58L30 -3Z', '#ffffff', 1.4) +
        flat('M-3 -3V-46L-26 -3Z', rose, 1.4),
    ),
    fill('M-116 92Q-30 70 116 80V140H-116Z', '#ffe8b0') + line('M-116 92Q-30 70 116 80', '#ffffff', 6),
    line('M8 -110q8 -8 14 2q8 -10 16 -2M-100 -30q6 -6 10 2q6 -8 12 -2', '#ffffff', 3),
    palm,
    each(
      9,
      i =>
        flat(fluff(-104 + i * 26, 134, 15, 12, 5), '#4d9f5b', 1.4) +
        blossom(-100 + i * 25, 122 - (i % 2) * 7, 9, i % 2 ? '#ffffff' : rose),
    ),
  ]),
  shut: arched(
    each([-116, 0], x =>
      form(
        box(x, -150, 116, 290),
        rose,
        each(4, i => line(`M${x + 16 + i * 28} -150q8 140 0 290`, shade(rose), 4)) +
          line(oval(x ? -10 : 10, 20, 3, 14), gold, 6),
      ),
    ),
  ),
};
