/*
 * Plays a level about two lives in three different orders of moves. The opening comes first and
 * the five payments for the home come last, while his and her moves between them may be run one
 * after the other or interleaved.
 */
import { type Move, officeExample } from '../../tests/office.ts';

const offered = (onto: string, tip: number, wait: number): Move => ({ drag: `${onto}_money`, onto, tip, wait });
const spoil: Move = { drag: 'moneyBox/money', onto: '3524_boy_skeBox_left_1' };

const opening: Move[] = [
  // the nurse has her say first
  { tap: 'manBox', wait: 2 },
  // the strip has no picture for a second scene
  { drag: 'level110_paper1Touch', onto: 'manBox', tip: 1, wait: 7.2, logs: 'bar2' },
];
/**
 * The spread on the last spoil adds a tip and a longer wait: the first three drops on that spot
 * expect no tip, and the fourth brings tip 4.
 */
const his = [
  offered('3524_boy_skeBox', 2, 2.2),
  offered('3524_boy_skeBox2', 3, 5.4),
  ...[spoil, spoil, spoil, { ...spoil, tip: 4, wait: 7.2 }],
];
const hers = [
  { drag: 'level110_broom', onto: '3521_woman_skeBox2', tip: 5, wait: 3.8 },
  offered('3521_woman_skeBox3', 6, 4.2),
  offered('3521_woman_skeBox4', 7, 5.4),
  offered('3521_woman_skeBox5', 8, 3.2),
];
const letter: Move = { drag: 'level110_paper', onto: '3521_woman_skeBox_right_1', tip: 9, wait: 9.6 };
const home = [
  'level110_background_811',
  '3521_woman_ske11',
  'level110_desk_511',
  'level110_chair_411',
  'level110_cabinet_11',
].map((onto, i): Move => ({ drag: 'moneyBox_right2/money', onto, tip: 10 + i }));

/**
 * In the second run the letter is first dropped on her figure with no tip expected, and counts
 * only after his moves. In the third, flatMap pairs his first four moves with her four, and
 * slice(4) then adds his last two.
 */
export default officeExample({
  'by its tips': [...opening, ...his, ...hers, letter, ...home],
  'with her first, and a letter that has to wait for him': [
    ...[...opening, ...hers, { ...letter, onto: 'right_1/3521_woman_ske', tip: undefined, wait: 0 }],
    ...[...his, letter, ...home.toReversed()],
  ],
  'with both lives at once': [
    ...opening,
    ...hers.flatMap((move, i) => [{ ...his[i], wait: 0.8 }, move]),
    ...[...his.slice(hers.length), letter, ...home],
  ],
});
