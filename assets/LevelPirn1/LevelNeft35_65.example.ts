/*
 * Builds the example playthroughs of this level: one correct run, one for each listed wrong prop,
 * and two with several mistakes.
 */
import { type Move, officeExample } from '../../tests/office.ts';

/**
 * Even steps go to the first box and odd steps to the second; a step listed as wrong adds one and
 * so lands in the other.
 */
const boxes = ['boxSkeNvLeftShou', 'boxSkeNvRight'];

/** The intro, and then every prop to its own side, except at these steps. */
export const giving = (...wrong: number[]): Move[] => [
  { tap: 'skeLaoRen', wait: 6.5 },
  ...Array.from({ length: 10 }, (_, step) => ({
    drag: `level399_daoju_${step + 1}`,
    onto: boxes[(step + +wrong.includes(step)) % 2],
    tip: step + 1,
    wait: step === 8 ? 2 : 0,
  })),
];

const misdirects = { rooster: 0, noodles: 1, 'sports car': 4, scooter: 5, letter: 6, book: 7, "doctor's order": 8 };

export default officeExample(
  { 'by its tips': giving() },
  {
    ...Object.fromEntries(Object.entries(misdirects).map(([prop, step]) => [`by the ${prop}`, giving(step)])),
    'with the rooster and the sports car on the right': giving(0, 4),
    'with everything on the wrong side': giving(...Array(10).keys()),
  },
);
