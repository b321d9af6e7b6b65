import { box, fill, flat } from '#art/brush.ts';
import { emoji } from '#art/icon.ts';
import { type Pictures, picture } from '#art/picture.ts';

/** Each is one picture, so that it turns grey as a whole. */
const tile = (thing: string) =>
  picture(
    90,
    100,
    flat(box(1, 1, 88, 98, 14), '#e2b474') + fill(box(2, 2, 86, 85, 13), '#fffdf8') + emoji(thing, 45, 45, 64),
  );

export default {
  carrot: tile('carrot'),
  fire: tile('fire'),
  fish: tile('fish'),
  tree: tile('evergreen-tree'),
  grapes: tile('grapes'),
  bell: tile('bell'),
} satisfies Pictures;
