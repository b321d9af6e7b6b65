// Draws figures at moments of their animations: npx tsx tools/look/figure.ts <module[,module]> <out.png> [figure …] [animation@second …]
import { writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import type { Figure } from '#art/figure.ts';
import { still } from '#art/still.ts';

const [modules, out, ...wishes] = process.argv.slice(2);
const all: Record<string, Figure> = {};
for (const file of modules.split(',')) {
  const recipe = (await import(pathToFileURL(resolve(file)).href)).default as Figure | Record<string, Figure>;
  // A module exports one figure, known by its data, or several by name; a name that comes again in
  // a later module replaces the earlier figure.
  Object.assign(all, 'data' in recipe ? { '': recipe } : recipe);
}
const names = wishes.filter(wish => wish in all);
/**
 * What is no figure's name is taken for a moment, so a misspelt figure lands here and the filter
 * below drops it.
 */
const moments = wishes.filter(wish => !(wish in all));
const wanted = (names.length ? names : Object.keys(all)).flatMap(name =>
  (moments.length ? moments : Object.keys(all[name].data.animations))
    .filter(moment => moment.split('@')[0] in all[name].data.animations)
    .map(moment => ({ name, moment })),
);
const scaleOf = (name: string) => {
  const [, , width, height] = all[name].data.box;
  // The largest scale that fits 216 by 240, but at most 0.85: a box of 300 by 480 gets 0.5.
  return Math.min(0.85, 240 / height, 216 / width);
};
/**
 * One ground line for all cells, set by the tallest scaled box with 36 above it.
 */
const ground = Math.max(...wanted.map(({ name }) => all[name].data.box[3] * scaleOf(name))) + 36;
const [across, down] = [Math.min(wanted.length, 8), ground + 44];
const cells = wanted.map(({ name, moment }, i) => {
  const [animation, time = all[name].data.animations[moment].duration * 0.4] = moment.split('@');
  const [left, bottom, width, height] = all[name].data.box;
  const scale = scaleOf(name);
  const box = `<rect x="${left}" y="${-bottom - height}" width="${width}" height="${height}" fill="none" stroke="#fff"/>`;
  // Puts the middle of the box at 120, half the cell's width, and its lower edge on the ground
  // line, wherever the figure's own origin is.
  const place = `translate(${120 - (left + width / 2) * scale} ${ground + bottom * scale}) scale(${scale})`;
  return `<g transform="translate(${(i % across) * 240} ${Math.floor(i / across) * down})"><g transform="${place}">${box}${still(all[name], animation, +time)}</g><text x="120" y="${ground + 32}" text-anchor="middle" font-size="15" font-family="sans-serif">${name} ${moment}</text></g>`;
});
const [width, height] = [across * 240, Math.ceil(cells.length / across) * down];
const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><rect width="100%" height="100%" fill="#cfe0ec"/>${cells.join('')}</svg>`;
// Up to four columns are rendered at double width: three cells are 720 wide and give 1440 pixels.
writeFileSync(
  out,
  new Resvg(svg, { fitTo: { mode: 'width', value: across < 5 ? width * 2 : width } }).render().asPng(),
);
