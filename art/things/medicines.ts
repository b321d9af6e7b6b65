import { circle, clip, ellipse, emoji, group, line, path, rect } from '../kit.ts';
import { twinkle } from './marks.ts';

const shine = (x: number, y: number, length: number) => line(`M${x} ${y} v${length}`, '#fff', 4, { opacity: 0.6 });
const cross = (x: number, y: number, size: number, colour: string) =>
  rect(x - size / 6, y - size / 2, size / 3, size, 1.5, colour) +
  rect(x - size / 2, y - size / 6, size, size / 3, 1.5, colour);

/** A squat bottle with a cross. */
export const antidote = [
  rect(32, 6, 32, 18, 5, '#2e7d54'),
  rect(37, 22, 22, 10, 0, '#8fd6ae'),
  rect(16, 30, 64, 60, 16, '#46b87c'),
  rect(16, 44, 64, 32, 0, '#f7fff9'),
  cross(48, 60, 24, '#2fa567'),
  shine(25, 38, 3),
  shine(25, 80, 2),
].join('');

const blade = (turn: number) =>
  group(path('M-4.5 -6 L-9 -15 A17.5 17.5 0 0 1 9 -15 L4.5 -6 A7.5 7.5 0 0 0 -4.5 -6Z', '#2b2b33'), {
    x: 48,
    y: 54,
    rotate: turn,
  });
/** A sealed metal flask with the sign of rays. */
export const rays = [
  rect(38, 4, 20, 10, 4, '#8b93a3'),
  rect(26, 12, 44, 12, 5, '#5b6475'),
  rect(22, 22, 52, 64, 6, '#ffd23a'),
  rect(22, 22, 10, 64, 5, '#ffe88a'),
  rect(26, 84, 44, 9, 4, '#5b6475'),
  blade(0),
  blade(120),
  blade(240),
  circle(48, 54, 4, '#2b2b33'),
].join('');

/** A test tube with a double helix. */
export const genes = group(
  [
    path('M-15 -38 H15 V28 A15 15 0 0 1 -15 28Z', '#d6eefb'),
    path('M-15 -14 H15 V28 A15 15 0 0 1 -15 28Z', '#6aa8f5'),
    rect(-20, -44, 40, 10, 5, '#9fb6c9'),
    line('M-8 -10 L8 -10 M-7 12 H7 M-8 32 H8 M-5 -3 H5 M-5 20 H5', '#fff', 2.6),
    line('M-9 -12 Q-8 0 0 5 T9 24 Q8 32 4 36', '#ff5d8f', 4.5),
    line('M9 -12 Q8 0 0 5 T-9 24 Q-8 32 -4 36', '#fff', 4.5),
  ],
  { x: 48, y: 48, rotate: 24 },
);

export const adrenaline = emoji('syringe', 48, 48, 96, {
  '#AEDDFF': '#ffc9c0',
  '#0074BA': '#b5322e',
  '#5092FF': '#e8413a',
});

const flaskBall = circle(48, 60, 31, '#ffd9c2');
/** A round flask with a fire in it. */
export const dragonBreath = [
  rect(38, 12, 20, 26, 0, '#ffd9c2'),
  flaskBall,
  clip(flaskBall, [rect(10, 50, 80, 50, 0, '#e8432f'), ellipse(48, 50, 31, 6, '#ff7a4d')]),
  emoji('fire', 48, 58, 42),
  rect(33, 4, 30, 12, 4, '#8a5a34'),
  shine(25, 52, 10),
].join('');

const cone = path('M38 12 H58 V36 L84 80 Q86 90 76 91 H20 Q10 90 12 80 L38 36Z', '#e6e0fb');
/** A pointed flask; nobody says what is in it. */
export const specialPotion = [
  cone,
  clip(cone, [rect(0, 54, 96, 44, 0, '#8a5ee0'), ellipse(48, 54, 32, 5, '#b08cf5')]),
  rect(33, 5, 30, 10, 5, '#b4acbc'),
  circle(34, 70, 5, '#cdb6fb'),
  circle(56, 80, 4, '#cdb6fb'),
  circle(66, 66, 3, '#cdb6fb'),
  twinkle(48, 68, 11, '#fff'),
].join('');

/** A tub for tired feet. */
export const footBath = [
  line('M30 30 q-7 -8 0 -15 q6 -7 0 -13 M50 26 q-7 -8 0 -14 q5 -6 1 -10', '#a8cfe8', 4.5),
  emoji('foot', 60, 38, 54),
  path('M6 50 H90 L82 86 Q80 92 72 92 H24 Q16 92 14 86Z', '#b9784a'),
  path('M6 50 H90 L88 60 H8Z', '#7fd0ef'),
  circle(18, 51, 7, '#fff'),
  circle(29, 49, 8, '#eaf8ff'),
  circle(80, 50, 7, '#fff'),
  rect(10, 68, 76, 6, 0, '#f0c48a'),
  line('M30 62 V90 M48 62 V90 M66 62 V90', '#8d5431', 2.5),
].join('');

/** A small bottle with a dropper and a rose. */
export const roseOil = [
  rect(40, 2, 16, 18, 8, '#3a4257'),
  rect(34, 18, 28, 13, 3, '#ffc83d'),
  path('M36 30 H60 Q76 38 76 54 V82 Q76 92 66 92 H30 Q20 92 20 82 V54 Q20 38 36 30Z', '#f58aa5'),
  path('M20 62 H76 V82 Q76 92 66 92 H30 Q20 92 20 82Z', '#e2476b'),
  circle(48, 64, 22, '#fff3f6'),
  emoji('rose', 48, 64, 38),
].join('');

export const capsule = [
  emoji('pill', 48, 48, 96, { '#F8312F': '#6d4ad0', '#FCD53F': '#46d9cf' }),
  twinkle(20, 22, 13, '#ffb02e'),
  twinkle(80, 76, 9, '#ffb02e'),
].join('');

export const tape = [
  path('M42 70 H93 V91 H42Z', '#e0ac80'),
  circle(42, 51, 40, '#d99f70'),
  circle(42, 47, 40, '#f7cfa6'),
  circle(42, 47, 24, '#fbfdff'),
  circle(42, 47, 16, '#7f93ab'),
  rect(74, 73, 14, 15, 3, '#fff'),
  cross(81, 80.5, 12, '#e8413a'),
  line('M20 26 Q28 17 40 15', '#fff0dc', 5),
].join('');
