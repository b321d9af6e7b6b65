// The night that it began: two cots, whose babies have been put in the wrong way round.
import { at, box, contact, down, each, fill, flat, form, line, oval, part, patch, rod, spot } from '#art/brush.ts';
import { bust, type Look } from '#art/people/person.ts';
import { gold, white } from '#art/places/paints.ts';
import { lamp, view, window } from '#art/rooms/index.ts';
import { farmGirl, miss } from '../../assets/LevelPirn1/parts/LevelNeft35_65.ts';
import { cross, heart } from './yards.ts';

const cot = (side: number, baby: Look, act: string, colour: string, mark: string) =>
  at(side * 236, 470, [
    contact(0, 0, 116),
    rod('M-80 -90L-70 -14M80 -90L70 -14M-112 -24Q0 22 112 -24', '#c8884c', 12),
    at(side * 62, -180, form('M-50 10C-56 -130 60 -150 52 10Z', colour), 0, side),
    at(side * 10, -196, bust({ age: 'baby', ...baby }, act), 0, -side * 1.15),
    form('M-120 -172H120Q116 -66 60 -62H-60Q-116 -66 -120 -172Z', colour, line('M-120 -160H120', white, 22)),
    at(0, -108, mark),
  ]);

export const cots =
  cot(-1, { hairColour: miss.hairColour, colour: '#8ac890' }, 'idle sly', '#ff8ab8', heart(gold)) +
  cot(
    1,
    { hairColour: farmGirl.hairColour, colour: '#ff8ab8' },
    'idle crying',
    '#6ab878',
    patch(0, 0, 54, 44, '#c8a060', -8),
  );

export const ward = [
  fill(box(-500, -917, 1000, 1040), down('#4c78a8', '#7ab8c4', '#b8e4d8')),
  form(
    box(-520, -70, 1040, 190),
    '#4c9ca0',
    line(
      each(12, i => `M${i * 90 - 500} -70V120`),
      '#35788c',
      3,
    ),
  ),
  part(box(-520, -82, 1040, 18), '#fff0d8'),
  fill(box(-500, 120, 1000, 800), down('#e8d0b0', '#8a78a8')),
  line(
    each(13, i => `M${(i - 6) * 90} 120L${(i - 6) * 260} 917`) + each(6, i => `M-500 ${150 + i * i * 22 + i * 40}H500`),
    '#8a6c80',
    2.4,
    0.5,
  ),
  spot(0, 300, 440, 190, '#fff0c0', 0.7),
  at(-232, -290, view('night') + window('good', '#f0a0b8')),
  at(262, -340, cross(52)),
  form(oval(304, -190, 50), '#c8884c') + flat(oval(304, -190, 40), white) + line('M304 -220v30l20 10', '#46548a', 5),
  line('M0 -917V-500', '#5a4a6c', 3) + spot(0, -420, 190, 170, '#fff0b0', 0.6) + lamp(0, -410, 'poor'),
  cots,
  // they belong the other way round
  rod('M-96 420Q0 470 96 420m-30 -6l30 6l-14 28M-66 414l-30 6l14 28', '#f0453a', 9),
];
