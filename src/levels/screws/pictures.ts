/*
 * Collects the pictures of the screw levels under the names by which they are used; some names
 * take a file of another name, so common_bg_2 shows common_hole.
 */
import { picturesOf } from '../entry/levelFiles.ts';

const [common, common2] = ['Common', 'Common2'].map(folder => `Yelk/Fenk/veRuvAr/422_8_A/${folder}`);
const file = (name: string) => picturesOf(common, [name])[name];
/**
 * Counts from 1, and a step may give one name or several: 11 steps with two names each make a flat
 * list of 22.
 */
const numbered = (count: number, name: (n: number) => string | string[]) =>
  Array.from({ length: count }, (_, i) => name(i + 1)).flat();

/** What every screw level shows, whichever its board. */
export const screwCommonImage = {
  ...picturesOf(common, ['common_wenzi', 'common_wenzi2', 'common_hole']),
  common_bg_1: file('common_bg_2'),
  common_bg_2: file('common_hole'),
  blockHole: file('common_bg_3'),
  ...picturesOf(common2, [
    ...numbered(11, n => [`common_box_${n}`, `common_cover_${n}`]),
    ...numbered(10, n => [`common_screw_${n}`, `common_screw_${n}_1`]),
  ]),
};

export const guidePictures = { common_quan: file('common_quan'), sdl_game_hand: file('common_hand') };
