import { darker, down, rect } from '#art/kit.ts';
import { type Pictures, picture } from '#art/picture.ts';

/** Top, bottom and lip of each kind. */
const kinds = {
  buy: ['#ffd45e', '#f79a2c', '#c66a17'],
  sure: ['#a5dc78', '#57a84f', '#3b7d3f'],
  video: ['#7cc7f5', '#3b8fd1', '#2a6ea8'],
  quiet: ['#fffaf0', '#f4e2c2', '#c79f6d'],
  danger: ['#f58672', '#d9463c', '#97302a'],
  /** Can't be paid for. */
  short: ['#efe3d0', '#dccdb4', '#b39f80'],
} as const;
const heights = { L: 84, M: 64, S: 44 };

const pill = (height: number, [top, bottom, lip]: readonly [string, string, string], isPressed: boolean) => {
  const depth = height > 60 ? 6 : 4;
  const r = height / 2;
  const width = height + 12;
  const body = isPressed
    ? rect(0, depth - 1, width, height, r, darker(bottom, 0.12))
    : rect(0, depth, width, height, r, lip) +
      rect(0, 0, width, height, r, down(top, bottom)) +
      rect(r * 0.42, height * 0.08, width - r * 0.84, height * 0.13, height * 0.065, '#fff', { opacity: 0.38 });
  return picture(width, height + depth, body, [r + 2, 0, r + 2, 0]);
};

const buttons: Pictures = {};
for (const [kind, colours] of Object.entries(kinds))
  for (const [size, height] of Object.entries(heights)) {
    buttons[`${kind}${size}`] = pill(height, colours, false);
    buttons[`${kind}${size}Down`] = pill(height, colours, true);
  }
export default buttons;
