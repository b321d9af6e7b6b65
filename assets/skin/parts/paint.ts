import { at, box, clip, crescent, down, fill, line, mix, oval } from '#art/brush.ts';

/** The top, the bottom and the lip of something glossy. */
export type Glaze = readonly [top: string, bottom: string, lip: string];
export const glazes = {
  buy: ['#ffd45e', '#f79a2c', '#c66a17'],
  sure: ['#a5dc78', '#57a84f', '#3b7d3f'],
  video: ['#7cc7f5', '#3b8fd1', '#2a6ea8'],
  quiet: ['#fffaf0', '#f4e2c2', '#c79f6d'],
  danger: ['#f58672', '#d9463c', '#97302a'],
  /** Not yet. */
  locked: ['#d5cede', '#a79fb8', '#776d8c'],
  /** Can't be paid for. */
  short: ['#efe3d0', '#dccdb4', '#b39f80'],
} as const satisfies Record<string, Glaze>;

export const ink = '#6b4a35';
/** Of all paper. */
export const cream = '#fbf1dd';
export const night = { deep: '#0e172b', top: '#16223a', bottom: '#27406b', rim: '#4d74a6', shadow: '#120c2a' };
export const wood = { light: '#f0bd84', top: '#c98852', bottom: '#98592f', lip: '#6d3f28', edge: '#4d2b1c' };

interface Key {
  radius?: number;
  lip?: number;
  isPressed?: boolean;
}
/** A glossy key on its lip, which fills a picture of this size. Pressed, it sinks onto the lip. */
export const key = (width: number, height: number, glaze: Glaze, { radius, lip = 8, isPressed }: Key = {}) => {
  const [top, bottom, side] = isPressed ? glaze.map(colour => mix(colour, glaze[2], 0.22)) : glaze;
  const [x, y, w, h] = [3.5, 3.5 + (isPressed ? lip - 2 : 0), width - 7, height - 7 - lip];
  const r = radius ?? h / 2;
  const whole = box(x, y, w, height - 3.5 - y, r);
  const face = box(x, y, w, h, r);
  const sheen = box(x + r * 0.4, y + h * 0.09, w - r * 0.8, h * 0.38, r * 0.7);
  return [
    line(whole, mix(side, '#2a1020', 0.35), 5),
    fill(whole, side),
    fill(face, down(top, bottom)),
    clip(face, crescent(face, 0, 3, '#ffffff', 0.65) + crescent(face, 0, -4, top, 0.6)),
    fill(sheen, down([0, '#ffffff', 0.45], [1, '#ffffff', 0.06])),
    at(x + r * 0.58, y + h * 0.22, fill(oval(0, 0, h * 0.1, h * 0.05), '#ffffff', 0.9), -32),
  ].join('');
};

/** A wooden frame around cream paper, which fills a picture of this size with its lip and its shadow. */
export const framed = (width: number, height: number, radius: number, rim: number) => {
  const lip = 2 + rim / 3;
  const [w, h] = [width - 5, height - 5 - 2 * lip];
  const paper = box(2.5 + rim, 2.5 + rim, w - 2 * rim, h - 2 * rim, radius - rim * 0.7);
  return [
    fill(box(1, 2 * lip, width - 2, height - 2 * lip, radius + 2), night.shadow, 0.3),
    line(box(2.5, 2.5, w, h + lip, radius), wood.edge, 5),
    fill(box(2.5, 2.5, w, h + lip, radius), wood.lip),
    // its colour changes only in the middle, where the picture is stretched
    fill(box(2.5, 2.5, w, h, radius), down([0.42, wood.top], [0.58, wood.bottom])),
    line(box(5, 5, w - 5, h - 5, radius - 2.5), wood.light, 2.2, 0.7),
    line(paper, wood.lip, 4),
    fill(paper, cream),
    clip(paper, crescent(paper, 0, 2 + rim / 4, '#c79f6d', 0.45)),
  ].join('');
};
