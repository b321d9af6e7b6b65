/*
 * Describes the gunsmith as data: one object for his looks, one for his animations, passed through
 * cast and waistUp.
 */
import { cast, waistUp } from '#art/people/person.ts';

/**
 * The two watch poses differ only a little, lean 2 against 4 and far at (100, −96) against (102,
 * −88), so he sways rather than moves about.
 */
export default waistUp(
  cast(
    {
      build: 'burly',
      skull: 'square',
      nose: 'bulb',
      brows: 'bushy',
      beard: 'fullBeard',
      hair: 'cropped',
      hairColour: '#8a4426',
      hat: 'cap',
      hatColour: '#e0503c',
      top: 'overalls',
      colour: '#f0a830',
      trim: '#fff0d0',
    },
    {
      animations: {
        idle: 'talk happy',
        watch: {
          do: 'work down',
          time: 3,
          keys: [
            { lean: 2, far: { to: [100, -96] } },
            { lean: 4, breath: 2.4, tilt: 4, far: { to: [102, -88] } },
          ],
        },
        work: { do: 'work happy', time: 0.45 },
        happy: 'clap',
        thumb: 'thumb',
        shrug: 'shrug',
      },
      detail: 1.5,
    },
  ),
);
