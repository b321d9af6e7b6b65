// Draws every picture of some recipes, with its name, on one sheet: npx tsx tools/look/sheet.ts <recipe[,recipe]> [out.png] [size] [filter]
import { writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import type { Pictures } from '#art/picture.ts';
import { ItemConfig } from '../../src/data/ItemConfig.ts';
import { records } from '../../src/data/rows.ts';

const [recipes, out = '/tmp/sheet.png', size = '96', filter = ''] = process.argv.slice(2);
if (!recipes) throw new Error('Which recipe?');
/**
 * Paths count from the working directory. The modules come back in the order given, which is also
 * their order on the sheet.
 */
const modules = await Promise.all(
  recipes.split(',').map(file => import(pathToFileURL(resolve(file)).href) as Promise<{ default: Pictures }>),
);
/**
 * The filter works as a regular expression, found anywhere in a name. Pairs are kept instead of
 * one merged object, so a name that two recipes share appears twice.
 */
const pictures = modules.flatMap(module => Object.entries(module.default)).filter(([name]) => name.match(filter));
/** What the game calls an item. */
const titles = new Map(records(ItemConfig).map(item => [item.icon, item.name]));

const cell = Number(size);
/**
 * At size 96 a row holds floor(1500 / 120) = 12 pictures. The lower bound of 1 keeps the divisions
 * below valid when nothing matches or a cell is wider than the sheet.
 */
const columns = Math.max(1, Math.min(pictures.length, Math.floor(1500 / (cell + 24))));
const [w, h] = [cell + 24, cell + 46];
/**
 * Long texts shrink to fit: at size 96, 20 characters get 116 / 12 ≈ 9.7 instead of 13.
 */
const line = (text: string, x: number, y: number, colour: string) =>
  `<text x="${x + cell / 2}" y="${y}" font-size="${Math.min(13, (cell + 20) / (text.length * 0.6))}" text-anchor="middle" fill="${colour}">${text}</text>`;
const cells = pictures.map(([name, { width, height, body }], i) => {
  // With 12 columns of size 96, the thirteenth picture (i = 12) starts the second row at x = 12, y
  // = 150.
  const [x, y] = [(i % columns) * w + 12, Math.floor(i / columns) * h + 8];
  // Where items share an icon, the last one's name wins.
  const title = titles.get(name) ?? '';
  return `<svg x="${x}" y="${y}" width="${cell}" height="${cell}" viewBox="0 0 ${width} ${height}">${body}</svg>${line(name, x, y + cell + 13, '#33496e')}${line(title, x, y + cell + 28, '#8f6f55')}`;
});
const [width, height] = [columns * w, Math.ceil(pictures.length / columns) * h];
const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" font-family="Noto Sans CJK SC"><rect width="${width}" height="${height}" fill="#cfe0ec"/>${cells.join('')}</svg>`;
writeFileSync(
  out,
  new Resvg(svg, { font: { loadSystemFonts: true, defaultFontFamily: 'DejaVu Sans' } }).render().asPng(),
);
console.log(`${out}: ${pictures.length} pictures, ${width} × ${height}`);
