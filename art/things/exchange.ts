import { circle, darker, ellipse, emoji, group, lighter, line, path, rect, town } from '../kit.ts';

interface House {
  w: number;
  floors: number;
  /** Windows on a floor. */
  windows: number;
  wall: string;
  /** A gable roof of this colour; none is a flat one. */
  roof?: string;
}
const pane = 13;
/** A small building on the ground, under snow, with its lamps lit. */
const house = ({ w, floors, windows, wall, roof }: House) => {
  const [left, top, gap] = [48 - w / 2, 90 - floors * 19 - 4, w / windows];
  const panes = Array.from({ length: floors * windows }, (_, i) => {
    const [column, floor] = [i % windows, Math.floor(i / windows)];
    const isDoor = floor === floors - 1 && column === Math.floor(windows / 2);
    const x = left + gap * (column + 0.5) - pane / 2;
    return isDoor
      ? rect(x, 90 - 18, pane, 18, 2, town.bark)
      : rect(x, top + 6 + floor * 19, pane, pane - 1, 2, (i * 5) % 7 === 3 ? '#8fb3d6' : '#ffd77a');
  });
  const over = roof
    ? path(`M${left - 8} ${top + 3} L48 ${top - w * 0.42} L${48 + w / 2 + 8} ${top + 3}Z`, roof, {
        stroke: roof,
        width: 5,
      }) +
      path(
        `M${left + w * 0.1} ${top - w * 0.14} L48 ${top - w * 0.46} L${left + w * 0.9} ${top - w * 0.14} Q${left + w * 0.75} ${top - w * 0.06} ${left + w * 0.64} ${top - w * 0.16} Q48 ${top - w * 0.02} ${left + w * 0.36} ${top - w * 0.16} Q${left + w * 0.25} ${top - w * 0.06} ${left + w * 0.1} ${top - w * 0.14}Z`,
        '#fff',
        { stroke: '#fff', width: 4 },
      )
    : rect(left - 4, top - 5, w + 8, 9, 4, '#fff');
  return [
    rect(left, top, w, 90 - top, 3, wall),
    rect(left + w - 7, top, 7, 90 - top, 2, darker(wall, 0.18)),
    ...panes,
    over,
  ].join('');
};
const ground = ellipse(48, 89, 46, 6, '#c9dded');

const shop = [
  ground,
  rect(14, 36, 68, 54, 4, '#e8c48f'),
  rect(20, 56, 26, 22, 3, '#ffd77a'),
  rect(54, 56, 20, 34, 3, town.bark),
  ...[0, 1, 2, 3, 4, 5].map(i => path(`M${9 + i * 13} 32 h13 v16 q-6.5 8 -13 0z`, i % 2 ? '#fff' : '#e8574a')),
  rect(9, 24, 78, 10, 4, '#fff'),
  rect(28, 3, 40, 24, 6, '#3b8fd1'),
  emoji('basket', 48, 15, 21),
].join('');
const villa = [
  ground,
  group(house({ w: 58, floors: 2, windows: 3, wall: '#f3e4c8', roof: '#a3452f' }), { x: -6 }),
  group(emoji('evergreen-tree', 82, 70, 40)),
].join('');
const spa = [
  ground,
  house({ w: 66, floors: 3, windows: 4, wall: '#c9573f' }),
  rect(34, 10, 28, 22, 6, '#fff8e6'),
  emoji('hot-springs', 48, 20, 18),
  path('M4 90 Q10 78 24 82 Q34 78 38 90Z', '#7fd0ef'),
].join('');
const resort = [
  path('M2 90 L38 16 L56 46 L66 34 L94 90Z', '#7fa2c6'),
  path('M38 16 L24 45 L34 41 L42 50 L51 40Z M66 34 L58 46 L66 46 L74 50Z', '#fff'),
  line('M4 34 L92 8', '#46506a', 3),
  line('M74 14 V24', '#46506a', 3),
  rect(63, 23, 23, 17, 5, '#e8574a'),
  rect(67, 27, 15, 7, 2, '#bfe9ff'),
  group(house({ w: 54, floors: 1, windows: 3, wall: '#b9784a', roof: '#5f3c27' }), { x: -9 }),
].join('');

/** A company's badge: its trade on its colour. */
const company = (trade: string, colour: string) =>
  [
    rect(4, 6, 88, 88, 24, darker(colour, 0.3)),
    rect(4, 3, 88, 88, 24, colour),
    circle(48, 47, 35, lighter(colour, 0.72)),
    emoji(trade, 48, 47, 54),
  ].join('');

const cotton = [
  line('M48 92 Q44 66 48 50 M48 76 Q30 70 26 56 M48 72 Q66 66 72 54', '#8a5a34', 5),
  ...[
    [26, 42],
    [72, 42],
    [48, 26],
  ].map(([x, y]) =>
    [
      circle(x - 9, y, 11, '#fff'),
      circle(x + 9, y, 11, '#e9f0f6'),
      circle(x, y - 9, 12, '#fff'),
      circle(x, y + 4, 10, '#f4f8fb'),
      path(
        `M${x - 17} ${y + 1} Q${x - 6} ${y + 8} ${x} ${y + 2} Q${x + 6} ${y + 8} ${x + 17} ${y + 1} Q${x + 12} ${y + 21} ${x} ${y + 21} Q${x - 12} ${y + 21} ${x - 17} ${y + 1}Z`,
        '#7f9a4a',
      ),
    ].join(''),
  ),
].join('');
const gas = [
  rect(38, 4, 20, 12, 4, '#5b6475'),
  line('M30 10 H66', '#5b6475', 5),
  path('M22 34 Q22 16 48 16 Q74 16 74 34 V82 Q74 92 64 92 H32 Q22 92 22 82Z', '#3fa3c9'),
  path('M22 34 Q22 16 40 16.500 Q33 22 33 34 V92 H32 Q22 92 22 82Z', '#8fd6ec'),
  circle(51, 58, 19, '#fff'),
  emoji('fire', 51, 57, 30, { '#FF6723': '#2f86d8', '#FFB02E': '#8fd6ff' }),
].join('');

/** What the exchange trades, by the asset's id. */
export const assets: Record<number, string> = {
  5000: ground + house({ w: 62, floors: 1, windows: 3, wall: '#c98f62', roof: '#7b3b34' }),
  5001: ground + house({ w: 50, floors: 2, windows: 2, wall: '#8fa9c9', roof: '#3d516f' }),
  5002: ground + house({ w: 62, floors: 4, windows: 3, wall: '#d9925a' }),
  5003: villa,
  5004: shop,
  5005: ground + house({ w: 56, floors: 4, windows: 3, wall: '#4f74a8' }),
  5006: spa,
  5007: resort,
  5100: company('fire', '#e8574a'),
  5101: company('sled', '#3b8fd1'),
  5102: company('brick', '#8a93a3'),
  5103: company('evergreen-tree', '#b9784a'),
  5104: company('light-bulb', '#5a4fa0'),
  5105: company('pick', '#2fa3a8'),
  5106: company('deer', '#6fae5a'),
  5107: company('gear', '#2f4a78'),
};
export const commodities = { cotton, gas };
