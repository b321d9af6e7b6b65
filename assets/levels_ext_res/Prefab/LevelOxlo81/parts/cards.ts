import { across, at, box, dark, fill, form, line, mix, pale } from '#art/brush.ts';
import { type Picture, picture } from '#art/picture.ts';
import { cardSize, colorConfigMap } from '#levels/merge/slots/measures.ts';

/** The light and the deep colour of each face, from 1; the eleventh is that of a hidden card. */
// biome-ignore format: one line
const lights = ['', '#ffd02e', '#f64a48', '#c860e0', '#6a5cec', '#40bcff', '#4cb830', '#2fdcae', '#ff8a24', '#ff66a6', '#96583c', '#c3cbe4'];
const depths = [...colorConfigMap, '#7f89b2'];

/** Around the middle of its face. Cards are thick, so that a stack can be counted by its edges. */
export const card = (face: number, w = cardSize.width, h = cardSize.height): string => {
  const [light, deep] = [lights[face], depths[face]];
  const [top, whole] = [h, h + cardSize.thickness].map(height => box(-w / 2, -h / 2, w, height, 17));
  const sheen = fill(`M${-w / 2} ${-h / 2}h${w * 0.62}l${-w * 0.36} ${h}H${-w / 2}Z`, '#ffffff', 0.18);
  return [
    line(whole, dark(deep, 0.55), 4.5),
    fill(whole, across(mix(light, deep, 0.15), mix(light, deep, 0.5), dark(deep, 0.12))),
    fill(box(12 - w / 2, h / 2 + 4, w * 0.3, 4, 2), '#ffffff', 0.32),
    form(top, light, sheen, { by: [0, -3], lip: 0.6, w: 0 }),
    line(top, pale(light, 0.3), 1.2),
    line(box(7 - w / 2, 7 - h / 2, w - 14, h - 14, 11), '#ffffff', 2, 0.5),
  ].join('');
};

/** A drawing that lies around its middle. */
export const centred = (width: number, height: number, body: string | string[]): Picture =>
  picture(width, height, at(width / 2, height / 2, body));

export const faces = (count: number, draw: (face: number) => [string, Picture]) =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => draw(i + 1)));
