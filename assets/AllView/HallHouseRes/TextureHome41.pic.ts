import { at, dot, form, line, rod } from '#art/brush.ts';
import type { Pictures } from '#art/picture.ts';
import { centred, cradle, frost, sash, standing, windowFrame } from '#art/rooms/index.ts';
import { places } from './parts/places.ts';

const white = '#fff0d4';
const { back, front } = cradle();

export default {
  openWindow: centred(
    windowFrame(white) + frost() + at(-92, 0, sash(white), 0, -0.6, 1.05) + at(92, 0, sash(white), 0, 0.6, 1.05),
  ),
  cradle: standing(back + front, places.cradle[1]),
  purse: centred(
    form('M-24 -18C-46 8 -36 26 0 26S46 8 24 -18Z', '#b0508c', line('M-12 -16l-6 26M12 -16l6 26', '#80386c', 2)) +
      rod('M-25 -18H25', '#ffc83d', 5) +
      dot(-4, -26, 5, '#ffc83d') +
      dot(5, -26, 5, '#ffc83d'),
  ),
} satisfies Pictures;
