import { circle, down, emoji, line, path, rect, town } from '#art/kit.ts';
import { type Pictures, picture } from '#art/picture.ts';

const small = (name: string) => picture(64, 64, emoji(name, 32, 32, 62));

/** A round button with its thing; pressed it lies on the ground. */
const knob = (thing: string, pressed: boolean) => {
  const y = pressed ? 58 : 54;
  return picture(
    112,
    112,
    (pressed ? '' : circle(56, 58, 53, town.orangeDeep)) +
      circle(56, y, 53, pressed ? town.orangeDark : down(town.orange, town.orangeDark)) +
      circle(56, y, 43, pressed ? '#f4e2c2' : down('#fffdf6', '#fbeccb')) +
      emoji(thing, 56, y, 62),
  );
};
const knobs = { phone: 'mobile-phone', out: 'door', home: 'house-with-garden', bag: 'backpack' };

/** Snow on the ledge's edge, with drips that hang over it from right to left. */
const drips = [22, 40, 16, 30, 46, 18, 34, 20, 44, 26, 14, 38, 24].map((deep, i, { length }) => {
  const edge = (part: number) => `${1002 * (1 - part)} ${46 - 72 * part * (1 - part)}`;
  const [x, y] = edge((i + 0.5) / length).split(' ');
  return `Q${x} ${Number(y) + deep} ${edge((i + 1) / length)}`;
});

const bars: Pictures = {
  top: picture(
    1002,
    156,
    path('M0 0 H1002 V130 Q501 158 0 130Z', '#0f1a30', { opacity: 0.3 }) +
      path('M0 0 H1002 V124 Q501 152 0 124Z', down('#1d2f52', '#2b4674')) +
      line('M0 122 Q501 150 1002 122', '#6f97c6', 3, { opacity: 0.55 }),
  ),
  /** A ledge with snow on it. */
  bottom: picture(
    1002,
    160,
    path('M0 40 Q501 4 1002 40 V160 H0Z', down('#2b4674', '#16223a')) +
      path(`M0 28 Q501 -8 1002 28 V46 ${drips.join(' ')}Z`, town.snow),
  ),
  ...Object.fromEntries(
    Object.entries(knobs).flatMap(([name, thing]) => [
      [name, knob(thing, false)],
      [`${name}Down`, knob(thing, true)],
    ]),
  ),
  /** Around the player's face. */
  ring: picture(112, 112, rect(3, 3, 106, 106, 26, 'none', { stroke: '#fff6e0', width: 6 })),
  street: small('houses'),
  city: small('cityscape'),
  map: small('world-map'),
  alarm: small('red-exclamation-mark'),
};
export default bars;
