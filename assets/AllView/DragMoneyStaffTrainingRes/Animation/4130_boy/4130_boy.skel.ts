/*
 * Casts the other trainee in the same way, with `idle4` written out to hold the lean at 0.
 */
import { trainee } from '../../parts/trainee.ts';

export default trainee(
  {
    skull: 'round',
    nose: 'round',
    hair: 'shaggy',
    hairColour: '#4a2c24',
    glasses: 'round',
    marks: ['freckles'],
    top: 'sweater',
    colour: '#e8a020',
  },
  { idle4: { do: 'cold', lean: 0 }, idle: 'clap', idle2: 'thumb', idle3: 'shrug gloating' },
);
