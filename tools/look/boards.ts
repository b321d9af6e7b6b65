// The screw boards as they start, on one sheet: npm run look -- boards [numbers…] [--into folder]
import { mkdirSync, readdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { at, box, dot, down, each, fill, form, oval } from '#art/brush.ts';
import { field, type Layout, type PlankRow, placed, plankOf } from '#levels/screws/boards/layout.ts';
import { plankPictures } from '../../res/Yelk/Fenk/veRuvAr/planks.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { into: { type: 'string', default: 'look' } },
});
const all = readdirSync('src/levels/screws/boards/layouts').map(file => file.replace('.ts', ''));
/**
 * The first word is "boards" itself, which tools/look/index.ts leaves in the arguments. Numeric
 * sorting puts 2 before 10.
 */
const boards =
  positionals.length > 1 ? positionals.slice(1) : all.sort((a, b) => a.localeCompare(b, 'en', { numeric: true }));

const tints = ['#d696ff', '#fdd68f', '#ffb59c', '#96e6ff', '#ffa0bd', '#b4f277'];
const heads = ['#f64a48', '#4cb830', '#ffd02e', '#3a6cec', '#ff8a24', '#c860e0', '#eef2fa'];
/**
 * How many layers from the top are drawn in colour and with screws: of six layers the lowest two
 * are dimmed.
 */
const litLayers = 4;

const filters = each([...tints, '#000000'], tint => {
  const [r, g, b] = [1, 3, 5].map(i => Number.parseInt(tint.slice(i, i + 2), 16) / 255);
  // A row scales one channel: #d696ff multiplies red by 0.84, green by 0.59 and blue by 1. Black
  // is known by its red of 0 and leaves a shade of 31 % opacity, so a new tint needs some red.
  const matrix = `${r} 0 0 0 0 0 ${g} 0 0 0 0 0 ${b} 0 0 0 0 0 ${r ? 0.8 : 0.31} 0`;
  return `<filter id="${tint.slice(1)}" color-interpolation-filters="sRGB"><feColorMatrix values="${matrix}"/></filter>`;
});
/**
 * The tint with its # serves as the reference to the filter, whose id is the same without it.
 */
const tinted = (tint: string, body: string) => `<g filter="url(${tint})">${body}</g>`;

/** Without a tint it is dimmed. */
const drawPlank = (row: PlankRow, tint?: string) => {
  const plank = plankOf(row);
  const { width, height, scaleX, scaleY } = plank.picture;
  // The board's y points up and that of SVG down, so y and angle change sign. The inner shift puts
  // the picture's middle on the plank's position.
  const [body, over] = plankPictures(row[0]).map(drawn =>
    at(plank.x, -plank.y, at(-width / 2, -height / 2, drawn.body), -plank.angle, scaleX, scaleY),
  );
  if (!tint) return tinted('#000000', body) + tinted('#000000', over);
  const screws = each(placed(plank, plank.holes), ({ x, y }) => {
    // The colour follows from the place, so a board looks the same in each run. At x 10 and y -50
    // the sum is -20, and 20 % 7 picks the last colour; without abs the index would be negative.
    const colour = heads[Math.abs(Math.round(x * 3 + y)) % heads.length];
    return dot(x, 3 - y, 28, '#e4ecf8') + form(oval(x, -y, 24), colour);
  });
  return tinted(tint, body) + over + screws;
};

const [width, height] = [field.width + 30, field.height + 30];
const columns = boards.length > 20 ? 9 : Math.min(boards.length, 4);
/**
 * Nine columns give cells of at most 222 pixels, which keeps the sheet within 2000.
 */
const cell = Math.min(width, Math.floor(2000 / columns));
const cellHeight = Math.round((cell * height) / width);
const cells = [];
for (const [i, board] of boards.entries()) {
  const { layers }: Layout = (await import(`#levels/screws/boards/layouts/${board}.ts`)).default;
  // Later layers lie over earlier ones. Adding the layer's number to the board's gives
  // neighbouring layers different tints.
  const planks = each(layers, (rows, k) =>
    each(rows, row => drawPlank(row, k >= layers.length - litLayers ? tints[(i + k) % tints.length] : undefined)),
  );
  const sky = fill(box(3, 3, width - 6, height - 6, 20), down('#3160c0', '#62a6ec'));
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${cell}" height="${cellHeight}" viewBox="0 0 ${width} ${height}">${filters}${sky}${at(width / 2, height / 2, planks)}</svg>`;
  const input = new Resvg(svg, { font: { loadSystemFonts: false } }).render().asPng();
  cells.push({ input, left: (i % columns) * cell, top: Math.floor(i / columns) * cellHeight });
}
mkdirSync(values.into, { recursive: true });
const size = { width: columns * cell, height: Math.ceil(boards.length / columns) * cellHeight };
await sharp({ create: { ...size, channels: 3, background: '#16223a' } })
  .composite(cells)
  .toFile(`${values.into}/boards.png`);
// The cells carry no numbers, so this line tells which board is where, row by row.
console.log(`${values.into}/boards.png: ${boards.join(' ')}`);
