/*
 * Draws the messenger's pictures as vector shapes. Small builders return path or shape strings,
 * and `picture` wraps them with a size and, for those that stretch, four insets that keep corners
 * and edges whole. Each key of the export is the name that `Pic` takes as its frame, so renaming
 * one means changing its users.
 */
import { at, box, clip, dot, down, each, fade, fill, flat, form, line, luck, oval, pale, part } from '#art/brush.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { house } from '#art/places/buildings.ts';
import { snowman } from '#art/places/props.ts';
import { peak } from '#art/places/terrain.ts';
import { pines } from '#art/places/trees.ts';
import { coral, paper, tray } from './parts/paints.ts';
import { app, header } from './parts/sizes.ts';

const { width } = app;
const brown = '#c79f6d';

/** A sheet on its lip, which is stretched between its corners. */
const sheet = (height: number, radius: number, face: string, rim: string, lip = 4, thick = 2.4) => {
  // With `lip` as the drop this is the back, 4 less than the picture's height; with 0 it is the
  // face, shorter by the lip. A row 80 high has a back of 76 and a face of 71.
  const shape = (drop: number) => box(2, 2, 2 * radius + 12, height - 4 - lip + drop, radius);
  const body = flatIn(shape(lip), rim, rim, thick) + flatIn(shape(0), face, rim, thick);
  // Kept below half the height, so at least 2 remain in the middle to stretch. A row gets min(31,
  // 39), which is 31.
  const ends = Math.min(radius + 2 + lip, height / 2 - 1);
  return picture(2 * radius + 16, height, body, [radius + 4, ends, radius + 4, ends]);
};
/**
 * The rim is drawn after the face and half of it falls outside the shape. `sheet` may name this
 * earlier because it is first called in the export below.
 */
const flatIn = (d: string, face: string, rim: string, thick: number) => fill(d, face) + line(d, rim, thick);

/** Its tail points left, or right; a card has a pale strip at its foot. */
const bubble = (isMine: boolean, face: string, rim: string, isCard = false) => {
  // 8 of the 72 are left to stretch between the side insets of 32. The upper inset of 38 covers
  // the tail, which ends at 32, so a tall bubble does not distort it.
  const [w, h] = [72, isCard ? 176 : 61];
  const shape = `M30 1.5H${w - 19}q17.5 0 17.5 17V${h - 22}q0 17 -17.5 17H30q-17 0 -17 -17V32Q6 28 2 19Q9 21 13 18.5q0 -17 17 -17Z`;
  // Clipped to the bubble, so the strip follows its round lower corners.
  const strip = isCard ? clip(shape, fill(box(0, 106, w, 70), pale(face, 0.75))) : '';
  // The shape is drawn first 3.5 lower in the rim's colour, as a lip. The outline comes last, or
  // the strip would cover its inner half.
  const drawn = at(0, 3.5, flatIn(shape, rim, rim, 2.4)) + fill(shape, face) + strip + line(shape, rim, 2.4);
  // Mirroring turns x into 72 - x, which moves the tail's tip from 2 to 70. Equal side insets let
  // both directions share one set.
  return picture(w, h, isMine ? at(w, 0, drawn, 0, -1) : drawn, [32, 38, 32, 21]);
};
/**
 * Face and rim, in the order `bubble` takes them. `as const` keeps each a pair, which the spread
 * into its parameters needs.
 */
const money = ['#ffd25e', '#d08a24'] as const;
const parcel = ['#b5e58c', '#62a24e'] as const;

/**
 * Three crossed strokes, 60 degrees apart, make six arms.
 */
const flake = each(3, i => at(0, 0, line('M0 -9V9M-3 -8L0 -5L3 -8M-3 8L0 5L3 8', '#ffffff', 1.8), i * 60));
/**
 * Seven waves of 86 run from -4 to 598 and back, past both edges of the 588 wide header. A wider
 * app needs more waves.
 */
const snowyHem = `M-4 ${header - 8}${each(7, () => 'q21 -9 42 -3t44 3')}V${header + 3}${each(7, i => `q-18 ${i % 2 ? 16 : 9} -40 2q-24 ${i % 3 ? 6 : 14} -46 -2`)}Z`;

/**
 * Rises on the left, dips on the right and ends a third of `rise` higher. With y 290 and rise 50,
 * the crest is at 265 and the right end at about 273.
 */
const hill = (y: number, rise: number, colour: string) =>
  fill(`M0 ${y}Q150 ${y - rise} 300 ${y}T${width} ${y - rise / 3}V460H0Z`, colour);
/** The town in the mist: it must not compete with the words over it. */
const town = [
  peak(130, 300, 210, 190) + peak(420, 300, 240, 240),
  hill(290, 50, '#f4f0ff'),
  pines([40, 300, 0.6], [88, 290, 0.45], [500, 310, 0.55], [552, 320, 0.7]),
  house(180, 320, 0.8, '#dc6a4a') + house(400, 335, 0.95),
  hill(370, 40, '#ffffff'),
  snowman(290, 400, 0.8) + pines([30, 430, 0.8]),
];

export default {
  wallpaper: picture(
    width,
    460,
    fade(0.34, town) +
      fill(box(0, 0, width, 460), down([0, paper, 1], [0.45, paper, 0.25], [0.85, paper, 0], [1, tray, 1])),
  ),
  header: picture(
    width,
    header + 18,
    [
      fill(box(0, 0, width, header), down(coral, '#d2403a')),
      fade(
        0.25,
        each(8, i => at(28 + i * 76, 18 + luck(i) * 46, flake, i * 20, 0.8 + luck(i + 0.5) * 0.7)),
      ),
      at(0, 3, fill(snowyHem, '#b0764a', 0.25)),
      form(snowyHem, '#ffffff', '', { by: [0, -4], w: 0, lean: '#6679d6' }),
    ].join(''),
  ),
  logo: picture(
    60,
    56,
    part('M16 4H44q13 0 13 13V29q0 13 -13 13H27L14 53L16 42Q3 42 3 29V17Q3 4 16 4Z', '#fffaf0') +
      each(3, i => dot(18 + i * 12, 23, 3.8, coral)),
  ),
  footer: picture(
    24,
    24,
    fill(box(0, 0, 24, 24), tray) + fill(box(0, 0, 24, 2.5), brown) + fill(box(0, 2.5, 24, 3), '#fff6e0'),
    [4, 8, 4, 4],
  ),
  row: sheet(80, 24, '#fffdf7', '#dcbb8c', 5),
  field: sheet(76, 24, '#fffdf7', brown, 0),
  fieldOn: sheet(76, 24, '#ffffff', '#57a84f', 0, 3.5),
  chevron: picture(20, 32, line('M5 5L15 16L5 27', '#dcbb8c', 5)),
  headRim: picture(
    88,
    90,
    clip(
      `${box(0, 0, 88, 90)}M4 19V67a16 16 0 0 0 16 16H68a16 16 0 0 0 16 -16V19a16 16 0 0 0 -16 -16H20a16 16 0 0 0 -16 16Z`,
      fill(box(2, 4, 84, 84, 18), brown),
    ) +
      line(box(4, 3, 80, 80, 16), '#9a6a44', 4.5) +
      line(box(5.5, 4.5, 77, 77, 14.5), '#ffffff', 2),
  ),
  pin: picture(
    78,
    78,
    fill(oval(39, 69, 22, 6), '#2a6ea8', 0.35) +
      part('M39 70Q14 42 14 28a25 25 0 0 1 50 0Q64 42 39 70Z', coral) +
      flat(oval(39, 28, 10), '#ffffff'),
  ),
  theirs: bubble(false, '#ffffff', brown),
  mine: bubble(true, '#c4ee9a', '#69a851'),
  theirMoney: bubble(false, ...money, true),
  theirParcel: bubble(false, ...parcel, true),
  theirPlace: bubble(false, '#a8dcfa', '#4a92c8', true),
  myMoney: bubble(true, ...money, true),
  myParcel: bubble(true, ...parcel, true),
} satisfies Pictures;
