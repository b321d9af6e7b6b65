// The sets of the drama: the hall of the accident, scullery and office side by side in the studio, and the curtain.
import {
  across,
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
  luck,
  oval,
  part,
  poly,
  rod,
  round,
  sparkle,
  spot,
} from '#art/brush.ts';
import { cream, gold, lamplight, plank, steel, white } from '#art/places/paints.ts';
import { moon } from '#art/places/sky.ts';
import { harvest, kettle, sack } from '#art/rooms/clutter.ts';
import { painting } from '#art/rooms/furniture.ts';
import { everywhere } from '#levels/base/picture/places.ts';

/**
 * The line where wall meets floor. chequered and towers read it, but the walls, the skirting and
 * the office floor carry their own numbers close to it, so moving it means moving those too.
 */
const horizon = 170;
/**
 * Shared by the pans and the hood.
 */
const copper = '#e07a3c';

/** From the horizon down, its rows growing toward the player. */
const chequered = (left: number, width: number, pale: string, deep: string) => {
  // Eight edges bound seven rows, because a row also needs the edge after it. The depths go 45,
  // 60, 80, 105, 135, 165 and 160, and the last edge, 920, is where the floor box ends.
  const rows = [horizon, 215, 275, 355, 460, 595, 760, 920];
  // Columns are 64 wide at the horizon and spread in proportion to the distance below y = -260,
  // the point where the seams would meet. At y = 460 the factor is 720 / 430, so column 1 stands
  // at about 107.
  const corner = (column: number, y: number) => [(column * 64 * (y + 260)) / (horizon + 260), y] as const;
  // Sixteen columns from -8 to 7 reach 512 either side at the horizon, enough for a floor 1000
  // wide. For i = 35 the row is 2 and the column -5. The sum, -3, leaves -1 after % 2, which still
  // counts as true, so negative columns keep the pattern.
  const tiles = each(7 * 16, i => {
    const [row, column] = [i >> 4, (i % 16) - 8];
    const [top, foot] = [rows[row], rows[row + 1]];
    const corners = [corner(column, top), corner(column + 1, top), corner(column + 1, foot), corner(column, foot)];
    return (row + column) % 2 ? fill(poly(corners), deep) : '';
  });
  // The tiles fan out well past the sides, and they are laid out about x = 0 whatever left is. The
  // clip cuts them to this box; without it the scullery's tiles would run into the office.
  const floor = box(left, horizon, width, 750);
  return (
    fill(floor, pale) +
    clip(floor, tiles) +
    fill(box(left, horizon, width, 90), down([0, '#351552', 0.3], [1, '#351552', 0]))
  );
};

/**
 * Its radius of 27 brings the foot, when hung at -386, to the shelf at -360. At steps of 60 the
 * plates stand 6 apart.
 */
const plate = part(oval(0, 0, 27), white, line(oval(0, 0, 19), '#4a86d8', 4) + dot(0, 0, 6, '#4a86d8'));
/**
 * The origin is the hook. The disc's top lies at 36 for any r and covers the last bit of the
 * handle, which ends at 40. With r = 26 the pan reaches down to 88.
 */
const pan = (r: number) =>
  rod(`M0 0v40`, '#7a4630', 7) + form(oval(0, 36 + r, r), copper, line(oval(0, 36 + r, r - 8), '#ffb878', 3));

/**
 * The left half of the studio, x from -500 to 0. The wall runs to 180 and the floor covers it from
 * 170. Taller jars start 10 higher, so they all stand at -280. The space under the hood is left
 * for the range and its food, which are separate pieces in inScullery.
 */
const scullery = [
  fill(box(-500, -640, 500, 820), down('#e09a58', '#ffdc9a')),
  fill(box(-500, -150, 500, 320), '#fff2d4'),
  line(each(6, i => `M-500 ${i * 54 - 150}H0`) + each(9, i => `M${i * -56} -150V170`), '#e8c090', 2.4),
  each(9, i =>
    flat(
      poly([
        [i * -56 - 28, -150],
        [i * -56 - 8, -123],
        [i * -56 - 28, -96],
        [i * -56 - 48, -123],
      ]),
      '#58b8a8',
      1.4,
    ),
  ),
  form(box(-504, -164, 504, 16), '#2f9a8c'),
  chequered(-500, 500, '#f8dcae', '#d8784c'),
  // the dresser
  form(box(-470, -440, 276, 170, 8), '#2f9a8c', fill(box(-456, -426, 248, 146), '#1f6c6c')),
  each(4, i => at(-424 + i * 60, -386, plate)),
  part(box(-460, -360, 256, 11), '#58b8a8'),
  each(5, i =>
    part(
      box(-446 + i * 48, -326 - (i % 2) * 10, 34, 46 + (i % 2) * 10, 8),
      ['#f0463a', gold, cream][i % 3],
      line(`M${-446 + i * 48} -314h34`, white, 7),
    ),
  ),
  each([26, 32, 22], (r, i) => at(-400 + i * 80, -270, pan(r))),
  // the hood
  form(box(-126, -640, 70, 330), copper),
  form('M-130 -330H-52L-12 -220H-172Z', copper, line('M-110 -330L-132 -220M-72 -330L-52 -220', '#ffb878', 3)),
  part(
    box(-180, -226, 174, 22, 6),
    '#b8562c',
    each(6, i => dot(-164 + i * 28, -215, 3.4, gold)),
  ),
  spot(-92, -90, 130, 150, '#fffbe0', 0.7),
  at(-164, -410, harvest()),
  // the sink
  form(
    box(-504, 30, 310, 180, 4),
    '#2f9a8c',
    each(3, i => line(box(-488 + i * 100, 62, 84, 128, 6), '#1f6c6c', 3)),
  ),
  rod('M-390 10v-50q0 -24 24 -24t24 24', steel, 9),
  form(box(-508, 8, 322, 30, 8), white),
  at(-450, 8, kettle()),
  contact(-440, 420, 70),
  at(-440, 420, sack()),
].join('');

/**
 * One row of seven towers, 76 apart and 68 wide. seed changes the heights and windows and also
 * shifts the row left by four times its value, so two calls overlap without lining up.
 */
const towers = (seed: number, top: number, colour: string, lit: number) =>
  each(7, i => {
    // top is the highest a roof can stand if luck stays between 0 and 1; up to 150 is added, which
    // moves it down the page.
    const [x, y] = [i * 76 - seed * 4, top + luck(i + seed) * 150];
    // Four windows to a floor, twelve floors at most. The test against 130 drops floors too near
    // the horizon: with y = -90, floor 7 lies at 106 and stays, floor 8 at 134 goes. Stepping by
    // 50 per tower keeps the 48 draws of one tower apart from those of the next.
    const windows = each(48, j =>
      luck(i * 50 + j + seed) < 0.42 && y + (j >> 2) * 28 < 130
        ? fill(box(x + 8 + (j % 4) * 14, y + 14 + (j >> 2) * 28, 8, 13), lamplight, lit)
        : '',
    );
    // The height is measured from the roof to the horizon, so the feet are level however tall the
    // tower. The windows must follow the body or it would hide them.
    return fill(box(x, y, 68, horizon - y), colour) + windows;
  });

/**
 * The right half, x from 0 to 500. The far towers are paler and their lights weaker, and they come
 * before the near ones; the glints and window posts then go over the view. The screen shows a
 * falling line here, and a piece in inOffice later covers the same glass.
 */
const office = [
  fill(box(0, -640, 500, 820), down('#1c1c5c', '#3a44a8', '#b070c8')),
  each(16, i => sparkle(20 + luck(i) * 470, -600 + luck(i + 40) * 330, 3 + luck(i + 9) * 5)),
  moon(338, -456, 0.7),
  clip(box(0, -640, 500, 810), towers(7, -250, '#4a48a4', 0.45) + towers(2, -90, '#262a70', 0.95)),
  fill('M40 170L330 -640h70L110 170ZM140 170L430 -640h22L162 170Z', '#cfe4ff', 0.1),
  each([190, 380], x => form(box(x - 6, -640, 12, 810), '#8c9cd0')),
  form(box(0, 146, 504, 26), '#8c9cd0'),
  fill(box(0, 172, 500, 750), down('#34408c', '#5470c0', '#34408c')),
  line(`${each(5, i => `M${i * 110} 172L${i * 300} 917`)}M0 230H500M0 330H500M0 480H500`, '#8ca8ec', 2, 0.45),
  spot(240, 380, 230, 90, '#dfe8ff', 0.55),
  // the screen, before anything is signed
  line('M110 -640V-410M270 -640V-410', '#8c9cd0', 4),
  form(box(72, -410, 236, 156, 12), '#c4cff0'),
  fill(box(82, -400, 216, 136, 6), '#1c2858'),
  line('M100 -378l44 26l30 -12l44 48l24 -8l36 40m0 -22v22h-22', '#8ca0d8', 6),
  // a rubber plant
  each(7, i => at(430, 250, part('M0 0Q-34 -90 0 -170Q34 -90 0 0Z', i % 2 ? '#2fa878' : '#48c088'), i * 17 - 52)),
  form('M386 240h88l-12 90h-64Z', '#f4f0ff'),
].join('');

/**
 * The turn grows with the distance from the middle, about 12 at 270 and 19.5 at 430, and its sign
 * differs between left and right. The beam comes first so that the housing covers its narrow end.
 */
const spotlight = (x: number) =>
  at(
    x,
    -612,
    [
      fill('M-26 50L-120 520H120L26 50Z', down([0, '#fffbe0', 0.35], [1, '#fffbe0', 0])),
      form('M-22 -6H22L32 52H-32Z', '#4a4468'),
      flat(oval(0, 52, 32, 10), '#fff6cf'),
    ],
    x / 22,
  );

/** What the camera mustn't see: the rig, the raw edge of the wall, the microphone, and the end of the floor. */
const crew = [
  fill(box(-500, -917, 1000, 290), down('#1c1438', '#34285c')),
  line(`M-500 -690${each(13, () => 'l40 56l40 -56')}`, '#8c88b8', 6),
  rod('M-500 -690H500M-500 -634H500', '#a8a4d0', 9),
  form(
    'M-12 -630H12V170L22 520H-22L-12 170Z',
    plank,
    each(11, i => dot(0, i * 100 - 560, 3, '#8f5530')),
  ),
  each([-430, -270, 270, 430], spotlight),
  rod('M500 -330L340 -232V-214', '#d8d4f0', 6),
  at(326, -200, form(box(-36, -17, 72, 34, 17), '#a098b8', line('M-20 -6h8M0 4h8M14 -8h8', '#6a6088', 3)), -28),
  form(box(-504, 514, 1008, 22), plank),
  fill(box(-500, 536, 1000, 390), down('#2c2450', '#4a3c74')),
  each(10, i => part(box(i * 104 - 484, 574, 30, 76, 4), '#8f6a58')),
  rod('M-500 590H500M-500 634H500', '#b8b4d8', 8),
  rod('M-500 700q140 -50 260 0t280 0t260 10t220 -20', '#f08a3c', 6),
].join('');

/**
 * crew has to come last: its post stands on x = 0 and hides the seam between the two rooms. The
 * three are strings already joined, which is why + works; adding arrays would put commas into the
 * markup.
 */
export const studio = scullery + office + crew;

/**
 * The flakes take x into their draw, so the two windows of the hall differ. They lie behind the
 * bars and curtains. One curtain is drawn, for the left, and a size of -1 mirrors it to the right.
 */
const archedWindow = (x: number) =>
  at(x, 0, [
    form('M-84 40V-270a84 84 0 0 1 168 0V40Z', cream),
    fill('M-70 26V-270a70 70 0 0 1 140 0V26Z', down('#4a62c8', '#a8c8ff')),
    each(12, i => dot(luck(i + x) * 120 - 60, luck(i + 20) * 300 - 290, 4, white)),
    line('M0 -340V26M-70 -250H70M-70 -110H70', cream, 7),
    each([-1, 1], side =>
      at(
        0,
        0,
        form('M-104 -370H-20Q-30 -200 -84 -120Q-64 0 -72 110H-104Z', '#c83c5a') + rod('M-104 -120h24', gold, 7),
        0,
        side,
      ),
    ),
    rod('M-112 -372H112', gold, 8),
  ]);

/**
 * The wall stripes run behind the panelling, which starts at 50. The candles' x values repeat the
 * ends of the chandelier's arms at 54 and 110 either side, so the arms and candles have to be
 * moved together. The puddle comes after the floor.
 */
export const hall = [
  fill(box(-500, -917, 1000, 1090), down('#2f6c74', '#78c0b0')),
  each(17, i => fill(box(i * 60 - 492, -917, 24, 1000), white, 0.1)),
  form(
    box(-504, 50, 1008, 122),
    cream,
    each(8, i => line(box(i * 126 - 490, 72, 98, 72, 6), '#d8b888', 3)),
  ),
  chequered(-500, 1000, '#fbeedc', '#b89cc0'),
  each([-270, 270], archedWindow),
  at(0, -110, painting()),
  spot(0, -340, 240, 190, '#fff6cf', 0.6),
  rod('M0 -917V-300M-110 -360Q-100 -290 0 -310Q100 -290 110 -360M-54 -370Q-50 -320 0 -320Q50 -320 54 -370', gold, 7),
  each(
    [-110, -54, 54, 110],
    x =>
      part(box(x - 8, -406, 16, 44, 4), white) +
      flat(oval(x, -420, 8, 14), lamplight) +
      flat(`M${x} -304l9 20l-9 20l-9 -20Z`, '#dff4ff'),
  ),
  flat('M-190 360Q-120 320 20 334Q200 330 180 384Q120 430 -30 416Q-220 420 -190 360Z', '#bfe6ff'),
  line('M-120 368q40 -14 90 -12M40 392q40 0 70 -12', white, 6),
].join('');

/**
 * Ten folds of 100 fill the width from -500 to 500. The gold edging starts at 256 and hangs over
 * 280, where the boards begin, so it must be painted after them to cover the join. The board seams
 * spread to 1.9 times their distance from the middle, which leaves the middle one upright.
 */
export const drapes = [
  fill(box(...everywhere), '#b82440'),
  each(10, i => fill(box(i * 100 - 500, -917, 100, 1834), across('#8c1838', '#dc3c50', '#a81e3c'))),
  fill(box(-500, 280, 1000, 640), down('#8f5530', '#dfa762', '#8f5530')),
  line(
    each(11, i => `M${i * 100 - 500} 280L${i * 190 - 950} 917`),
    '#8f5530',
    3,
  ),
  each(10, i => form(`M${i * 100 - 500} 256q50 22 100 0v28q-50 22 -100 0Z`, gold)),
  spot(0, 80, 420, 480, '#ffd8a0', 0.5),
].join('');

/**
 * One colour throughout; only its strength changes, from 0.5 to 0.95, so something of the scene
 * still shows through everywhere.
 */
export const dimmed = fill(box(...everywhere), round([0, '#1c1438', 0.5], [1, '#1c1438', 0.95]));
