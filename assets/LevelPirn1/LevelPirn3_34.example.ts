/*
 * Plays one level from start to end in two orders: after the same opening tap, the tipped moves
 * come once in order and once reversed.
 */
import { type Move, officeExample } from '../../tests/office.ts';

/** The script begins a moment after the picture. */
const lookAround: Move = { tap: 'nvBoxClick', wait: 0.3 };
const give = (thing: string) => ({ drag: `level388_${thing}`, onto: 'nan' });
/**
 * Tips are numbered before any reversal, so each move keeps its own number and the backward run
 * counts from 8 down to 1.
 */
const deeds: Move[] = [
  { tap: 'nanClick' },
  { drag: 'level388_foot_1', onto: 'level388_Tofu_1' },
  ...['weighing_scale', 'tape', 'garlic', 'dumbbel'].map(give),
  { drag: 'level388_mouth_2Click', onto: 'nvBoxClick' },
  give('Inflator'),
].map((move, i) => ({ ...move, tip: i + 1, wait: 5.5 }));

export default officeExample({
  'by its tips': [lookAround, ...deeds],
  backwards: [lookAround, ...deeds.toReversed()],
});
