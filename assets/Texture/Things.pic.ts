import { circle, emoji, group, line, path, rect, town } from '#art/kit.ts';
import { type Pictures, picture } from '#art/picture.ts';
import { star } from '#art/things/marks.ts';
import { note, notes } from '#art/things/money.ts';

const small = (body: string) => picture(64, 64, body);
const plain = (name: string, colours?: Record<string, string>) => small(emoji(name, 32, 32, 62, colours));
const arrow = (rotate: number) =>
  small(group(line('M-18 0 H16 M2 -15 L17 0 L2 15', '#fff', 10), { x: 32, y: 32, rotate }));
const trend = (d: string, colour: string) => small(path(d, colour, { stroke: colour, width: 8 }));
const round = (colour: string, dark: string, sign: string) =>
  small(circle(32, 34, 28, dark) + circle(32, 31, 28, colour) + sign);

const things: Pictures = {
  /** Flies to the counter. */
  note: picture(80, 52, note({ x: 40, y: 26 })),
  notes: small(group(notes, { scale: 64 / 96 })),
  prestige: small(
    star(32, 35, 26, 14, 5, '#f08a1f', 8) +
      star(32, 32, 25, 13.5, 5, '#ffd23a', 6) +
      star(32, 32, 13, 7, 5, '#fff3b0', 3),
  ),
  sun: plain('sun'),
  moon: plain('crescent-moon'),
  phone: plain('mobile-phone'),
  bag: plain('backpack'),
  home: plain('house-with-garden'),
  /** A film to watch for a reward: it stands on blue and on orange buttons. */
  video: small(
    rect(4, 13, 56, 42, 10, town.night) +
      rect(4, 10, 56, 42, 10, '#fff') +
      path('M26 21 L42 31 L26 41Z', '#e8483a', { stroke: '#e8483a', width: 5 }),
  ),
  clapper: plain('clapper-board', { '#6B438B': '#fff6e6', '#635994': '#4a3f66', '#A4AEEB': '#ffffff' }),
  dot: picture(32, 32, circle(16, 16, 15, '#fff') + circle(16, 16, 11.5, '#f0453a')),
  locked: plain('locked'),
  unlocked: plain('unlocked'),
  tick: small(line('M12 34 L26 48 L53 17', '#fff', 16) + line('M12 34 L26 48 L53 17', '#2fae5c', 10)),
  cross: small(line('M15 15 L49 49 M49 15 L15 49', '#fff', 16) + line('M15 15 L49 49 M49 15 L15 49', '#e8483a', 10)),
  plus: round(town.orange, town.orangeDeep, line('M32 19 V43 M20 31 H44', '#fff', 8)),
  minus: round(town.orange, town.orangeDeep, line('M20 31 H44', '#fff', 8)),
  question: round(
    town.blue,
    town.blueDeep,
    line('M23 24 Q24 15 32 15 Q42 15 42 24 Q42 30 32 34', '#fff', 7) + circle(32, 45, 4, '#fff'),
  ),
  arrowRight: arrow(0),
  arrowDown: arrow(90),
  arrowLeft: arrow(180),
  arrowUp: arrow(-90),
  rise: trend('M32 12 L52 46 H12Z', '#e8483a'),
  fall: trend('M32 52 L52 18 H12Z', '#2fae5c'),
  refresh: small(
    line('M50 24 A21 21 0 1 0 53 36', '#fff', 8) + path('M54 10 V28 H36Z', '#fff', { stroke: '#fff', width: 3 }),
  ),
  hand: picture(96, 96, emoji('backhand-index-pointing-up', 48, 48, 94)),
  settings: plain('gear'),
  sound: plain('speaker-high-volume'),
  muted: plain('muted-speaker'),
  clock: plain('stopwatch'),
  scroll: plain('scroll'),
  gift: plain('wrapped-gift'),
  mail: plain('envelope'),
  trophy: plain('trophy'),
  crown: plain('crown'),
  warning: plain('warning'),
  heart: plain('heart-suit'),
  energy: plain('high-voltage'),
  magnifier: plain('magnifying-glass-tilted-left'),
};
export default things;
