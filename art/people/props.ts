// What the shared moves have in their hands unless a scene gives something else.
import { at, box, each, fill, flat, form, line, oval, part, rod } from '../brush.ts';

/**
 * Each drawing is laid out around the palm at 0, 0 with y going down, so its numbers decide how it
 * sits in the hand. The bar of the briefcase's handle runs along y 0 and its case hangs from 14 to
 * 72, while the hammer's shaft runs from 22 below the palm to 52 above. The cup is moved by 6,
 * −12, so its foot at −2 ends up 14 above the palm. Later parts are painted over earlier ones: the
 * cup hides the ends of its handle, and the saucer hides the cup's foot.
 */
export const props = {
  clipboard: at(
    14,
    -24,
    form(
      box(-30, -42, 60, 80, 6),
      '#b9784a',
      flat(box(-23, -32, 46, 62, 2), '#ffffff', 1) + line('M-14 -16h28M-14 -3h28M-14 10h16', '#9fb0c8', 3),
    ) + flat(box(-12, -48, 24, 14, 4), '#aab6cc'),
    10,
  ),
  tea: at(6, -12, [
    line('M16 -26c18 -4 16 18 -2 16', '#c9b4c4', 5),
    part('M-20 -32H20Q20 -2 0 -2Q-20 -2 -20 -32Z', '#ffffff', line('M-20 -23H20', '#ef8a9c', 5)),
    flat(oval(0, 0, 32, 5), '#ffffff'),
  ]),
  fan: at(
    0,
    0,
    part(
      'M0 6L-50 -52Q0 -96 50 -52Z',
      '#fff0f4',
      each(5, i => line(`M0 6L${i * 20 - 40} -80`, '#e590ae', 2)),
    ),
    40,
  ),
  briefcase:
    line('M-14 18V0H14V18', '#5a3a2b', 6) +
    form(box(-42, 14, 84, 58, 8), '#a8622e', line('M-42 38H42', '#6a3c20') + flat(box(-6, 32, 12, 13, 2), '#ffc83d')),
  hammer: rod('M0 22V-52', '#c98a50', 8) + part(box(-24, -72, 50, 26, 6), '#8b9ab8'),
  gift: at(4, -10, [
    part('M0 -50C-30 -76 -32 -42 0 -48C32 -42 30 -76 0 -50Z', '#ffd45e'),
    form(box(-28, -48, 56, 48, 6), '#ef5a57', line('M2 -50V2M-30 -26H30', '#ffd45e', 9)),
  ]),
  bun: at(
    4,
    -8,
    part(
      'M-20 6C-24 -14 -8 -20 0 -25C8 -20 24 -14 20 6Q0 13 -20 6Z',
      '#fffaf0',
      line('M0 -23l-9 12M0 -23v13M0 -23l9 12', '#d9c4a8', 1.8),
    ),
  ),
  parcel: form(
    box(-46, -40, 92, 76, 6),
    '#d9a566',
    fill(box(-46, -40, 26, 76), '#a8703c', 0.5) + line('M14 -40V-6', '#f6e2b8', 14),
  ),
  bucket: at(14, 10, [
    line('M-28 -8C-28 -44 28 -44 28 -8', '#55627c', 3.4),
    form('M-32 -8L-24 48Q0 58 24 48L32 -8Z', '#8b9ab8', line('M-32 12Q0 24 32 12', '#66749a', 4)),
    flat(oval(0, -8, 32, 9), '#8fd8ff', 2.4),
  ]),
  vase: at(4, -4, [
    form('M-14 -84H14Q6 -66 16 -58C42 -40 28 -10 16 0H-16C-28 -10 -42 -40 -16 -58Q-6 -66 -14 -84Z', '#f4f8ff', [
      line('M-30 -50H30M-30 -12H30M-16 -78H16', '#3f6fc4', 4),
      each([-16, 0, 16], x => line(oval(x, -31, 6, 9), '#3f6fc4', 2.6)),
    ]),
  ]),
};
