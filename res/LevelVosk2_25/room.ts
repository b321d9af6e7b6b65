// The living room of office 19 and its disguise. The wall with the door stands out into it, on the left.
import {
  across,
  at,
  box,
  clip,
  dot,
  down,
  each,
  fill,
  flat,
  form,
  line,
  luck,
  mix,
  oval,
  type Point,
  pairs,
  patch,
  poly,
  rod,
  round,
  shade,
  snow,
  sparkle,
  spot,
} from '#art/brush.ts';
import { cobweb, plank, wallHole } from '#art/rooms/index.ts';
import { door } from '#levels/find/LevelVosk2_25/places.ts';
import { brass, doorway, emerald, oldFrame, onyx, puddle, rays } from '../../assets/LevelPirn1/parts/LevelVosk2_25.ts';

/**
 * Draws one room in two states, rich and ruined, along with the opened door and the hole in the
 * roof. Both states pass their surfaces to `shell`, which cuts them to the same planes and lays
 * them down in the same order, so the corners agree whichever is shown. The plane outlines below
 * share their corner points by hand: change one and its neighbours, the cornice and the skirting
 * must follow. Helpers run while the module loads and so have to be defined before the two rooms.
 */
const gloom = '#1c1430';
const backWall = box(-134, -452, 644, 282);
const doorWall = box(-510, -600, 336, 768);
/**
 * Joins the right edge of the door wall, x -174, to the left edge of the back wall, x -134; the
 * slanted top and bottom give the depth.
 */
const sideWall = 'M-174 -600L-134 -452V-170L-174 168Z';
/**
 * Ends at -447, 5 below the top of the back wall, so no gap opens between them; the walls are
 * drawn later and cover the surplus.
 */
const ceiling = box(-510, -927, 1020, 480);
const ground = box(-510, -170, 1020, 1100);

/** On the floor: columns run toward the player, and rows grow. */
const onFloor = (column: number, row: number): Point => {
  // Each row is 8.5 percent larger than the one behind it. Row 0 gives 1 and so y -170, the far
  // edge of the floor; row 12 gives about 2.66 and y 1043, past the near edge at 930, while 11
  // rows would stop at 891.
  const nearness = 1.085 ** row;
  // All columns run from one vanishing point at -25, -900. Columns -10 to 10 reach from -565 to
  // 515 at the far edge, only 5 more than the room needs on the right.
  return [-25 + column * 54 * nearness, -900 + 730 * nearness];
};
/**
 * Neighbouring tiles get their common corners from the same `onFloor` call values, so they meet
 * exactly at any row.
 */
const tile = (column: number, row: number, wide = 1, long = 1) =>
  poly([
    onFloor(column, row),
    onFloor(column + wide, row),
    onFloor(column + wide, row + long),
    onFloor(column, row + long),
  ]);

/** The planes in their order, and the dark where they meet. */
const shell = (parts: Record<'floor' | 'roof' | 'back' | 'side' | 'front' | 'trim', string>) => [
  clip(ground, parts.floor),
  fill(box(-510, -170, 1020, 110), down([0, gloom, 0.45], [1, gloom, 0])),
  fill(box(-510, 168, 330, 50), down([0, gloom, 0.35], [1, gloom, 0])),
  clip(ceiling, parts.roof + fill(ceiling, down([0, gloom, 0.5], [1, gloom, 0.15]))),
  clip(backWall, parts.back + fill(box(-134, -452, 130, 282), across([0, gloom, 0.4], [1, gloom, 0]))),
  fill(sideWall, parts.side),
  clip(doorWall, parts.front),
  parts.trim,
];
const cornice = 'M-510 -600H-174L-134 -452H510';
/**
 * Runs 6 above the foot of the door wall and 4 above that of the back wall, so it has to change
 * with them.
 */
const skirting = 'M-510 162H-174L-134 -174H510';

/**
 * Rows are 1.1 `r` apart but the discs are `r` in radius, so each row covers the lower part of the
 * one above, and rows must be drawn from the top down.
 */
const fans = (left: number, top: number, columns: number, rows: number, r: number) =>
  each(rows, row =>
    each(columns, i => {
      // Odd rows move right by `r`, half a disc: with left -150 and r 30, row 0 starts at -150 and
      // row 1 at -120.
      const [x, y] = [left + (2 * i + (row % 2)) * r, top + row * r * 1.1];
      // Only the upper half gets a brass rim, since the next row hides most of the rest.
      return (
        fill(oval(x, y, r), row % 2 ? emerald : '#13735f') +
        line(`M${x - r} ${y}a${r} ${r} 0 0 1 ${2 * r} 0${rays(x, y + r * 0.1, 4, r * 0.8, 3)}`, brass, 1.6, 0.5)
      );
    }),
  );

/**
 * `side` is a plain colour, while the other five entries are drawings, joined to one string where
 * they are lists. On the floor the medallion, 226 in radius and flattened to about 52, lies over
 * the tiles, the light falls over both, and the door mat comes after the light to stay bright.
 */
export const salon = [
  ...shell({
    floor: [
      each(12, row =>
        each(
          20,
          i => fill(tile(i - 10, row), (row + i) % 2 ? '#e8d8b0' : '#6cb098') + line(tile(i - 10, row), '#d8b060', 1.6),
        ),
      ),
      at(
        -90,
        284,
        [
          flat(oval(0, 0, 226), brass, 4) + dot(0, 0, 208, emerald),
          each([0, 180], turn => at(0, 0, line(rays(0, 0, 70, 190, 10), brass, 9), turn)),
          dot(0, 0, 54, brass),
        ],
        0,
        1,
        0.23,
      ),
      fill(
        oval(110, 170, 900, 800),
        round([0, '#fff6d0', 0.4], [0.3, '#fff6d0', 0.15], [0.45, onyx, 0.2], [1, onyx, 0.7]),
      ),
      at(door.x, door.y, flat('M-80 6H80L72 52H-104Z', '#c8384c') + line('M-74 13H71L66 45H-91Z', brass, 2.4)),
      sparkle(-250, 262, 15) + sparkle(90, 290, 12) + sparkle(330, -60, 12),
    ].join(''),
    roof:
      fill(ceiling, '#125a52') +
      line(rays(255, -452, 130, 1000, 26), brass, 3, 0.45) +
      each([130, 260, 400], r => line(oval(255, -452, r * 1.5, r), brass, 4, 0.5)),
    back: fans(-150, -460, 12, 10, 30) + spot(255, -400, 260, 200, '#e8f0a0', 0.4),
    side: '#0e4c48',
    front: fans(-520, -610, 6, 20, 38),
    trim: rod(cornice, brass, 12) + rod(skirting, onyx, 12) + rod('M-174 -600V164', brass, 7),
  }),
  at(door.x, -226, [
    form(
      'M-96 0a96 96 0 0 1 192 0Z',
      '#ffe9a8',
      line(rays(0, 0, 0, 96) + oval(0, 0, 62), '#c88a2c', 3) + flat(oval(0, 0, 26), brass),
    ),
    rod('M-96 0a96 96 0 0 1 192 0', brass, 7) + sparkle(84, -92, 14),
  ]),
];

/**
 * Callers start a little outside the wall and let `shell` cut the surplus: six boards of 58 from
 * -516 reach -168, 6 beyond each side of the door wall, enough for a slant of 5.
 */
const boards = (left: number, top: number, count: number, wide: number, high: number, wood: string) =>
  each(count, i => {
    // With luck from 0 to 1 the foot of a board shifts by -5 to 5, so the feet of two neighbours
    // may part or overlap by up to 10.
    const [x, skew] = [left + i * wide, luck(i + top) * 10 - 5];
    const colour = mix(wood, shade(shade(wood)), luck(i + left) * 0.6);
    // Grain starts at least 10 from either edge and its four strokes are 40, 54, 68 and 82 long.
    const grain = each(4, k => `M${x + 10 + luck(i + k) * (wide - 20)} ${top + luck(i * 5 + k) * high}v${40 + k * 14}`);
    return flat(`M${x} ${top}h${wide}l${skew} ${high}h${-wide}Z`, colour, 3) + line(grain, '#4a3028', 1.8, 0.4);
  });
const newspaper = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    flat('M-34 -42H34V28l-14 14H-34Z', '#e4d4ac') +
      fill(box(-26, -34, 52, 10) + box(-26, -16, 22, 22), '#8a7868') +
      line('M4 -14h22m-22 9h22m-22 9h22M-26 16h52m-52 10h40', '#8a7868', 2.4),
    turn,
  );

/**
 * Planks follow the puddle and the hole they lie across. The straw on the ceiling may hang below
 * -452, but the walls are drawn later and hide its ends.
 */
export const shack = [
  ...shell({
    floor: [
      fill(ground, '#a88860'),
      each(26, i => spot(luck(i) * 1000 - 500, luck(i + 30) * 1000 - 140, 110, 34, i % 2 ? '#6a4c38' : '#c8a878', 0.5)),
      each(90, i =>
        line(
          `M${luck(i + 3) * 1000 - 500} ${luck(i + 99) * 1060 - 150}l${14 + luck(i) * 16} ${luck(i + 5) * 16 - 8}`,
          i % 3 ? '#e0c078' : '#6a4c38',
          2.4,
          0.8,
        ),
      ),
      each(pairs([20, 250, 250, -50, -200, 620, 190, 760]), ([x, y]) =>
        line(`M${x} ${y}l30 10l22 -8l34 14m-34 -14l8 -16`, '#5a3c30', 3),
      ),
      puddle(-250, 280, 74) + puddle(60, 296, 46) + puddle(-60, 680, 120),
      at(-250, 276, plank(170, 22), -8),
    ].join(''),
    roof:
      fill(ceiling, '#8a6c40') +
      each(220, i =>
        line(
          `M${luck(i) * 1000 - 500} ${-460 - luck(i + 300) * 460}l${luck(i + 7) * 18 - 9} 34`,
          i % 2 ? '#c8a860' : '#5c4430',
          2.6,
        ),
      ) +
      rod('M-60 -452L-140 -920M130 -452L140 -920M400 -452L520 -920M-510 -740L510 -716', '#6a4834', 18),
    back: boards(-140, -456, 13, 52, 290, '#96704c') + newspaper(160, -390, 8) + at(440, -380, wallHole(), 0, 0.7),
    side: '#4e382c',
    front: boards(-516, -604, 6, 58, 776, '#a47c54'),
    trim:
      rod(cornice, '#6a4834', 16) + line(skirting, '#4a3028', 5) + rod('M-174 -600L-177 -200L-172 164', '#7a5638', 12),
  }),
  at(-290, -330, wallHole(), 0, 0.95) + at(-270, -300, plank(170, 24, '#c8a478'), -12),
  newspaper(-236, -450, -9) + patch(-440, -120, 60, 70, '#7f9a94', 6),
  at(-180, -592, cobweb(), 0, -1.1) + at(-126, -444, cobweb(), 0, 0.7),
];

/**
 * Sky, drift and flakes are clipped to the doorway, then the frame covers the cut edge. The leaf
 * is hinged at x -86; its free edge at -130 is taller at both ends, which makes it swing toward
 * the viewer.
 */
export const openDoor = at(door.x, door.y, [
  clip(doorway, [
    fill(doorway, down('#2a4f9a', '#a8dcff')),
    snow('M-96 -110Q-20 -150 96 -116V10H-96Z'),
    each(18, i => dot(luck(i) * 164 - 82, -366 + luck(i + 40) * 220, 3, '#ffffff')),
  ]),
  oldFrame,
  form('M-86 -374L-130 -392V40L-86 0Z', '#b88c5c', line('M-108 -384V22', '#6a4834', 3)),
]);

/**
 * Kept as one path because it is stroked and then filled: the fill hides the inner half of the 14
 * wide stroke and leaves a rim of 7.
 */
const hole = 'M-84 -6l26 -8l6 -20l38 8l22 -14l18 16l44 -4l-4 20l20 14l-26 10l-6 20l-38 -8l-22 14l-20 -16l-42 4l4 -20Z';
/**
 * x 255 is also the centre of the salon's ceiling rays and of the chandelier, so these move
 * together.
 */
export const roofHole = at(255, -484, [
  line(hole, '#5a3c2c', 14) + fill(hole, down('#3a5c98', '#a8dcff')),
  line('M-40 -18l-6 20M-10 -22l-6 24M22 -18l-6 22M50 -12l-5 18', '#ffffff', 2.6, 0.9),
  at(-62, 34, plank(64, 14), 38) + line('M52 -6q14 30 0 46t10 22', '#3a2a30', 3),
]);
