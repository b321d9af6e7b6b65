/*
 * Casts one trainee from a look and a set of named animations; `idle2` is written out as an act
 * because it sets its own time and lean keys.
 */
import { trainee } from '../../parts/trainee.ts';

export default trainee(
  {
    build: 'slim',
    skull: 'heart',
    nose: 'button',
    eyes: 'round',
    lashes: true,
    brows: 0.8,
    skin: '#fbd2b0',
    hair: 'buns',
    hairColour: '#3a2a3c',
    top: 'jacket',
    colour: '#f0506a',
  },
  {
    idle2: {
      do: 'beg sad',
      talks: false,
      time: 3,
      keys: [
        { lean: -2, tilt: -3 },
        { lean: 0, tilt: 1 },
      ],
    },
    idle1: 'clap loving',
    idle3: 'wave glad',
    idle4: 'think proud',
  },
);
