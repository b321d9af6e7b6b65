// The play's three painted sets.
import {
  at,
  box,
  cap,
  clip,
  dark,
  dot,
  down,
  each,
  fill,
  form,
  line,
  oval,
  pairs,
  part,
  rod,
  shade,
  snow,
  spot,
} from '#art/brush.ts';
import { garland, lantern, pennant } from '#art/places/props.ts';
import { firework, moon } from '#art/places/sky.ts';
import { icicles } from '#art/places/terrain.ts';
import { bareTree } from '#art/places/trees.ts';
import { setLine } from '#levels/drama/LevelPirn3_44/places.ts';
import { gold, red } from '../../assets/LevelPirn1/parts/LevelPirn3_44Things.ts';
import { wings } from './stage.ts';

/**
 * Walls, columns, the main beam and the lower roof are all set from this height.
 */
const eaves = -500;

/** Of glazed or clay tiles, with upturned corners; `y` is its lower edge. */
const roof = (left: number, right: number, y: number, height: number, colour: string) => {
  // The tips reach 34 past `left` and `right` and sit 30 above the lower edge. For -540 to 520 at
  // -500 with height 92, they are at -574 and 554, and the ridge is at -592.
  const d = `M${left - 34} ${y - 30}Q${left + 30} ${y - 30} ${left + 46} ${y - height}H${right - 46}Q${right - 30} ${y - 30} ${right + 34} ${y - 30}Q${right + 20} ${y} ${right - 20} ${y}H${left + 20}Q${left - 20} ${y} ${left - 34} ${y - 30}Z`;
  // Ribs stand 26 apart, with two spare to reach the overhang: a roof 1060 wide gets 43, from -553
  // to 539. They run the full height and rely on `form` to trim them to the slope.
  const rows = each(Math.ceil((right - left) / 26) + 2, i => {
    const x = left - 13 + i * 26;
    return line(`M${x} ${y}v${-height}`, shade(colour), 6) + dot(x, y - 8, 8, dark(colour, 0.25));
  });
  return (
    form(d, colour, rows) +
    rod(`M${left + 40} ${y - height}H${right - 40}`, colour, 12) +
    cap(left + 34, y - height - 8, right - left - 68, 18)
  );
};

/**
 * The foot is painted second, from 22 above the set line to 6 below, to cover the column's end.
 */
const column = (x: number, colour = red) =>
  form(box(x - 22, eaves, 44, setLine - eaves), colour, line(`M${x - 22} -420h44M${x - 22} 130h44`, gold, 9)) +
  form(box(x - 30, setLine - 22, 60, 28, 10), '#e8dcd0');

/**
 * When a side is a multiple of 24, as 72 is, the last bar falls on the edge; the frame is stroked
 * afterwards and covers it.
 */
const lattice = (x: number, y: number, w: number, h: number, frame: string, paper: string) =>
  form(box(x, y, w, h, 6), paper, [
    each(Math.floor(w / 24), i => line(`M${x + 24 * (i + 1)} ${y}v${h}`, frame, 3)),
    each(Math.floor(h / 24), i => line(`M${x} ${y + 24 * (i + 1)}h${w}`, frame, 3)),
  ]) + rod(box(x, y, w, h, 6), frame, 8);

/** A hall from the left edge to `right`: wall, dado, painted beam, and a roof in two storeys above what stands inside. */
const hall = (right: number, wall: string, dado: string, tiles: string, inside: string[]) => {
  // The wall starts at -520, so a `right` of 0 gives 520, and 520 gives 1040.
  const width = right + 520;
  const scroll = line('M-16 6q-10 -14 4 -16q6 -14 20 -4q18 -2 12 14q-16 10 -36 6', shade(wall), 3, 0.55);
  // What stands inside is painted before the beam, which hides the tops of columns and lantern
  // strings. The upper storey follows the width: for a `right` of 0 its lattice ends at -90 and
  // its roof at -70; for 520, at 430 and 450. The limits of 880 and 460 keep the same 20 between
  // them in a wider hall.
  return [
    form(box(-520, eaves, width, setLine - eaves), wall, [
      each(70, i => at((i % 10) * 110 - 500 + (Math.floor(i / 10) % 2) * 55, Math.floor(i / 10) * 80 - 410, scroll)),
      fill(box(-520, 50, width, 140), dado),
      each(11, i => line(box(i * 100 - 520, 72, 80, 92, 10), gold, 3, 0.7)),
      fill(box(-520, eaves, width, 200), down([0, dark(wall), 0.7], [1, dark(wall), 0])),
    ]),
    ...inside,
    form(box(-520, eaves - 6, width, 44), '#2a8890', line(`M-520 ${eaves + 22}h${width}`, gold, 9, 1, '26 22')),
    lattice(-440, -640, Math.min(width - 170, 880), 60, red, '#ffe9a8'),
    roof(-540, right, eaves, 92, tiles),
    roof(-460, Math.min(right - 70, 460), -630, 62, tiles),
  ].join('');
};

/**
 * The near edge is 1.06 times the far one, measured from x = 0: -480 to -16 becomes -508.8 to
 * -16.96, so a carpet left of the middle spreads mostly to the left.
 */
const carpet = (left: number, right: number, colour: string) =>
  form(
    `M${left} 222H${right}L${right * 1.06} 332H${left * 1.06}Z`,
    colour,
    line(`M${left + 16} 234H${right - 16}L${right * 1.06 - 20} 320H${left * 1.06 + 20}Z`, gold, 4),
  );
/**
 * The string starts at -470, behind the hall's beam, which reaches down to -462, so it belongs in
 * a hall's `inside` list.
 */
const hung = (x: number, y: number, size = 2.2) => line(`M${x} -470V${y}`, '#8a5434', 3) + lantern(x, y, size);

/** The queen's chamber, by night. */
export const chamber = [
  hall(520, '#4a4a9c', '#34306c', '#b89448', [
    form(oval(110, -230, 170), '#1c2468', [
      moon(150, -300, 1.4),
      each(pairs([20, -290, 70, -350, 230, -210, 50, -190]), ([x, y]) => dot(x, y, 3, '#ffffff')),
    ]),
    rod(oval(110, -230, 170), '#8a3048', 14),
    column(350, '#8a3048'),
    form(box(-380, -400, 310, 590), '#e8a860', spot(-220, -60, 220, 320, '#fff0b8', 0.9)),
    each([1, -1], side =>
      at(
        -225,
        0,
        form(
          'M0 -400Q-30 -200 -140 -110Q-110 60 -124 200H-170V-400Z',
          '#e0607c',
          line('M-60 -400Q-70 -220 -150 -110M-116 -400Q-116 -220 -156 -110V200', '#b03c60', 4),
        ) + rod('M-168 -108h28', gold, 10),
        0,
        side,
      ),
    ),
    each(6, i => part(`M${i * 58 - 400} -420h58v44q-29 34 -58 0Z`, gold)),
    hung(300, -370),
  ]),
  carpet(-380, 360, '#5a3c88'),
  spot(-120, 280, 300, 60, '#ffd890', 0.5),
  each([-350, -130], x => form(box(x, 230, 26, 72, 6), '#8a3048')),
  form(box(-364, 216, 274, 40, 8), '#8a3048', line('M-344 240h234', gold, 4, 1, '14 12')),
  form(box(-366, 186, 278, 40, 18), '#ffd45e'),
  form(box(-350, 60, 90, 140, 40), '#ff9ab0'),
  wings,
];

/**
 * The brick band is three rows of six, the middle row shifted left by 31, so it covers a width of
 * up to 341. Icicles go before the roof, whose lower edge hides where they start.
 */
const house = (x: number, top: number, w: number, wall: string, tiles: string, front = '') =>
  form(box(x, top, w, setLine - top), wall, [
    fill(box(x, top, w, 70), down([0, '#38447c', 0.5], [1, '#38447c', 0])),
    fill(box(x, 90, w, 100), '#7484ac'),
    each(18, i =>
      line(box(x + (i % 6) * 62 - (i % 12 > 5 ? 31 : 0), 90 + Math.floor(i / 6) * 33, 62, 33, 5), '#56648c'),
    ),
    front,
  ]) +
  icicles(x, top, w, 30) +
  roof(x - 10, x + w + 10, top + 4, w * 0.26, tiles);

/**
 * The clip lets the near houses run past the lane's sides, one starting at -100 and one ending at
 * 556. The scenery is listed from far to near.
 */
const lane = clip(box(0, -720, 500, 720 + setLine), [
  fill('M0 -250Q70 -420 150 -340Q240 -500 340 -380Q420 -440 500 -360V190H0Z', '#a8b8e4'),
  fill('M0 -190Q100 -300 200 -230Q330 -320 500 -220V190H0Z', '#8c9ed0'),
  bareTree(96, -190, 1.1),
  at(60, -66, house(0, -160, 260, '#b4c2e0', '#7482b0', lattice(90, -80, 72, 72, '#7482b0', '#ffe9b0')), 0, 0.62),
  snow('M0 40H500V190H0Z'),
  fill('M130 44H190L260 190H40Z', '#a4b2d8'),
  each(9, i =>
    line(oval(150 + ((i % 3) - 1) * (20 + i * 4), 66 + Math.floor(i / 3) * 48, 12 + i, 5 + i / 2), '#7c8cbc'),
  ),
  house(-100, -130, 170, '#9cacd0', '#566490'),
  house(
    256,
    -250,
    300,
    '#bcc8e2',
    '#4a5884',
    lattice(290, -170, 96, 96, '#6a5060', '#dce4f4') +
      line('M270 -10l22 20l-8 24l20 18', '#6c7aa4', 3) +
      form(
        box(320, -30, 110, 220, 4),
        '#7c6a80',
        line('M347 -30v220M375 -30v220M403 -30v220M320 20h110M320 140h110', '#584a64', 3),
      ),
  ),
]);

/** Twenty years later: the palace on the left, the village lane on the right. */
export const palaceAndLane = [
  lane,
  hall(0, '#f8c848', '#c8482f', '#f6b428', [
    lattice(-316, -290, 264, 312, '#d8702c', '#ffeeb0'),
    column(-356),
    column(-20),
  ]),
  carpet(-480, -16, red),
  fill(box(0, setLine, 500, 148), down('#6c7cb0', '#98a8d4')),
  each(28, i => {
    const row = Math.floor(i / 7);
    // Rows lie 34 apart and grow towards the viewer, from 24 by 9 to 33 by 13.5; odd rows shift by
    // 30 so that the gaps don't line up.
    return part(oval(40 + (i % 7) * 72 + (row % 2) * 30, 212 + row * 34, 24 + row * 3, 9 + row * 1.5), '#9cacd6');
  }),
  snow('M250 190H500V250Q430 262 400 232Q300 240 250 190Z'),
  snow('M2 190H110Q80 222 2 220Z'),
  wings,
];

/** The throne hall, decked for the homecoming. */
export const throneHall = [
  hall(520, '#e0503c', '#a02838', '#f6b428', [
    form(
      oval(-150, -130, 230),
      '#ffd45e',
      each(12, i => at(-150, -130, fill('M0 0L-32 -240H32Z', '#fff0b0'), i * 30)),
    ),
    rod(oval(-150, -130, 230), '#f0a028', 10),
    firework(170, -300, 76, '#ffe27a') + firework(270, -190, 54, '#fff6dc'),
    column(-356, '#f0a828'),
    column(356, '#f0a828'),
    garland([-356, -460], [356, -460], 50, 13, colour => at(0, 0, pennant(colour), 0, 2.6)),
    hung(-290, -360) + hung(290, -360),
  ]),
  fill(`M-500 ${setLine}H500V338H-500Z`, down('#a06a44', '#dca468')),
  carpet(-440, 440, red),
  wings,
];
