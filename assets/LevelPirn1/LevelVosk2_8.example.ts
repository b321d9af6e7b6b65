import { warmSides } from '#levels/find/LevelVosk2_8/words.ts';
import { type Move, officeExample } from '../../tests/office.ts';

/** The first pair comes when her mother has spoken. */
const listen: Move = { tap: 'indoor', wait: 3 };

/** "RRL…": the side of each pick. */
const picks = (sides: string): Move[] => [
  listen,
  ...[...sides].map((side, step) => ({
    tap: `pair${step + 1}/${side === 'L' ? 'itemLeft' : 'itemRight'}`,
    tip: 'LR'[warmSides[step]] === side ? step + 1 : undefined,
    ...(step < 6 ? { wait: 4 } : { wait: 1, logs: 'bar2' }),
  })),
];

export default officeExample(
  { 'by its tips': picks('RRRLLRR') },
  {
    'dressed for the beach': picks('LLLRRLL'),
    'by the hair alone': picks('LRRLLRR'),
    'by the shoes alone': picks('RRRLLRL'),
  },
);
