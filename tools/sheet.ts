// Draws every picture of a recipe, with its name, on one sheet: npx tsx tools/sheet.ts <recipe> [out.png] [size] [filter]
import { writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { Resvg } from '@resvg/resvg-js';
import type { Pictures } from '../art/picture.ts';

const [recipe, out = '/tmp/sheet.png', size = '96', filter = ''] = process.argv.slice(2);
if (!recipe) throw new Error('Which recipe?');
const all = ((await import(pathToFileURL(resolve(recipe)).href)) as { default: Pictures }).default;
/**
 * The filter is a regular expression; left empty, it matches every name.
 */
const pictures = Object.entries(all).filter(([name]) => new RegExp(filter).test(name));

const cell = Number(size);
/**
 * A cell of 96 takes 120 with its margins, so 12 fit into 1500. At least one column remains when
 * nothing matches or a cell is wider than the sheet, which keeps the remainder and the division
 * below valid.
 */
const columns = Math.max(1, Math.min(pictures.length, Math.floor(1500 / (cell + 24))));
const [w, h] = [cell + 24, cell + 30];
const cells = pictures.map(([name, { width, height, body }], i) => {
  const [x, y] = [(i % columns) * w + 12, Math.floor(i / columns) * h + 8];
  // A letter is reckoned as 0.6 of the font size. At a cell of 96, names of up to 16 letters keep
  // size 12, and one of 20 shrinks to 9.7.
  const label = `<text x="${x + cell / 2}" y="${y + cell + 13}" font-size="${Math.min(12, (cell + 20) / (name.length * 0.6))}" text-anchor="middle" fill="#33496e">${name}</text>`;
  return `<svg x="${x}" y="${y}" width="${cell}" height="${cell}" viewBox="0 0 ${width} ${height}">${body}</svg>${label}`;
});
const [width, height] = [columns * w, Math.ceil(pictures.length / columns) * h];
const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}"><rect width="${width}" height="${height}" fill="#e4eef6"/>${cells.join('')}</svg>`;
writeFileSync(
  out,
  new Resvg(svg, { font: { loadSystemFonts: true, defaultFontFamily: 'DejaVu Sans' } }).render().asPng(),
);
console.log(`${out}: ${pictures.length} pictures, ${width} × ${height}`);
