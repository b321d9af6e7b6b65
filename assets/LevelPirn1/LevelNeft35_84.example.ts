import { propNames } from '#levels/find/LevelNeft35_84/places.ts';
import { type Move, officeExample } from '../../tests/office.ts';

/** The intro, and then every prop to its own side, except at these steps. */
export const giving = (...wrong: number[]): Move[] => [
  { tap: 'hall', wait: 11 },
  ...propNames.map((drag, step) => ({
    drag,
    onto: (step + +wrong.includes(step)) % 2 ? 'box_right' : 'box_left',
    tip: step + 1,
    wait: 3.2,
  })),
];

export default officeExample(
  { 'by its tips': giving() },
  {
    ...Object.fromEntries(propNames.map((prop, step) => [`by ${prop}`, giving(step)])),
    'with everything on the wrong side': giving(...propNames.keys()),
  },
);
