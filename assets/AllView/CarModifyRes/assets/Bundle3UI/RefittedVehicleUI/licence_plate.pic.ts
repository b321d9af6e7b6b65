import { emoji } from '#art/icon.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { pendants, rifleTag } from '#art/things/gear.ts';

const parts: Record<number, string> = {
  1: rifleTag('#3b8fd1'),
  2: rifleTag('#f5852a'),
  3: rifleTag('#7a4fd0'),
  4: rifleTag('#b99a5c'),
  5: rifleTag('#d8342f', emoji('fire', 70, 44, 44)),
  6: rifleTag('#3f8f4a'),
  7: rifleTag('#7d8797'),
  50: pendants.rose,
  51: pendants.shark,
  52: pendants.fox,
  53: pendants.knight,
  54: pendants.skullKing,
  55: pendants.die,
};
// A part bears its number alone while it is loose, and `part_` once it is fitted.
const pictures: Pictures = {};
for (const [key, body] of Object.entries(parts))
  for (const name of [key, `part_${key}`])
    pictures[name] = { ...picture(96, 96, body), detail: name === key ? 1.6 : 1 };
export default pictures;
