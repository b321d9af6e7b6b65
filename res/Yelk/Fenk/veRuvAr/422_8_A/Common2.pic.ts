/*
 * Builds a box, lid, short screw and long screw for each kind, and one locked box besides.
 */
import { at } from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { centred, emptyBox, kinds, lid, longScrew, openBox, padlock, screw } from './hardware.ts';

const boxSized = (body: string) => centred(168, 170, body);

/**
 * Numbers start at 1, so the ten kinds take 1 to 10 and the locked box 11. An eleventh kind would
 * lose its box and lid to the later keys.
 */
export default {
  ...Object.fromEntries(
    kinds.flatMap((kind, i) => [
      [`common_box_${i + 1}`, boxSized(openBox(kind))],
      [`common_cover_${i + 1}`, boxSized(lid(kind))],
      [`common_screw_${i + 1}`, centred(78, 84, screw(kind))],
      [`common_screw_${i + 1}_1`, centred(60, 166, longScrew(kind))],
    ]),
  ),
  common_box_11: boxSized(emptyBox('#7f8fb4')),
  // as large as its box: a tap anywhere on it asks for the video
  common_cover_11: centred(160, 130, at(0, -24, padlock(), 0, 0.82)),
} satisfies Pictures;
