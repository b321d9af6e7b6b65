import { circle, darker, down, emoji, path, rect, round } from '#art/kit.ts';
import { type Pictures, picture } from '#art/picture.ts';

/** What stands for each chapter, and the colour of its sky. */
const chapters: [thing: string, sky: string][] = [
  ['derelict-house', '#7fa3cf'],
  ['wastebasket', '#8fb0a0'],
  ['baby', '#f0b48a'],
  ['paw-prints', '#7d86b8'],
  ['love-letter', '#e0a0b4'],
  ['office-building', '#8fa9c9'],
  ['seedling', '#a9d08a'],
  ['performing-arts', '#c29ad6'],
  ['railway-track', '#8fa3b8'],
  ['locomotive', '#7c8fb5'],
  ['world-map', '#d9b98a'],
  ['fire', '#54618f'],
  ['wrench', '#9fb4c4'],
  ['rock', '#8c93a8'],
  ['droplet', '#9fd3ea'],
  ['sunflower', '#8fd0f2'],
];
const size = 160;
const medal = (thing: string, sky: string) =>
  picture(
    size,
    size,
    circle(80, 84, 75, '#a8703c') +
      circle(80, 78, 75, '#fff8ea') +
      circle(80, 78, 66, down(darker(sky, 0.25), sky)) +
      circle(80, 78, 58, round([0, '#ffffff', 0.45], [1, '#ffffff', 0])) +
      path('M17 98 Q46 84 80 94 Q112 103 143 97 A66 66 0 0 1 17 98Z', '#f4f9ff') +
      emoji(thing, 80, 74, 84),
  );

const number = (colour: string, lip: string) => picture(48, 50, circle(24, 26, 23, lip) + circle(24, 23, 23, colour));
const plate = (top: string, bottom: string, lip: string) =>
  picture(64, 58, rect(0, 4, 64, 54, 22, lip) + rect(0, 0, 64, 54, 22, down(top, bottom)), [28, 0, 28, 0]);

const pictures: Pictures = {
  numberOff: number('#9fb0c4', '#71829a'),
  numberOn: number('#e8842a', '#b55a12'),
  nameOff: plate('#dfe7f0', '#c3cfdd', '#8b9bb0'),
  nameOn: plate('#fff1c9', '#ffd978', '#c98a2c'),
  /** A step in the snow between two stations. */
  step: picture(18, 22, rect(1, 0, 16, 22, 8, '#9db8d6')),
};
chapters.forEach(([thing, sky], i) => {
  pictures[`img_ju${i + 1}`] = medal(thing, sky);
});
export default pictures;
