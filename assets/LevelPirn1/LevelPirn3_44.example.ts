import { type Move, officeExample } from '../../tests/office.ts';

/** Nothing is offered before the twenty years have passed. */
const watch: Move = { tap: 'huanghou', wait: 7 };

/** So many things, those of these numbers to the wrong side. */
const play = (count: number, ...wrong: number[]): Move[] => [
  watch,
  ...Array.from({ length: count }, (_, i) => ({
    drag: `level414_thing_${i + 1}`,
    onto: (i % 2 === 0) === wrong.includes(i + 1) ? 'right' : 'left',
    tip: i + 1,
    wait: 2.6,
  })),
];

export default officeExample(
  { 'by its tips': play(10) },
  {
    'by one early mistake': play(9, 1),
    'by nothing but mistakes': play(9, 1, 2, 3, 4, 5, 6, 7, 8, 9),
    'by the jade': play(10, 10),
  },
);
