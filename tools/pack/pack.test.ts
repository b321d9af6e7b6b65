import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';
import { afterAll, expect, test, vi } from 'vitest';
import { draw, layOut } from './pages.ts';
import { made } from './recipes.ts';

const folder = '.cache/recipes.test';
mkdirSync(folder, { recursive: true });
afterAll(() => rmSync(folder, { recursive: true }));
const square = (colour: string, size = 10) =>
  `{ width: ${size}, height: 10, body: '<rect width="${size}" height="10" fill="${colour}"/>' }`;

test('a recipe is made anew when a file that it imports has changed', async () => {
  writeFileSync(`${folder}/colour.ts`, "export const colour = 'red';");
  const body = '`<circle r="5" fill="$' + '{colour}"/>`';
  writeFileSync(
    `${folder}/Dot.pic.ts`,
    `import { colour } from './colour.ts'; export default { dot: { width: 5, height: 5, body: ${body} } };`,
  );
  const before = (await made(`${folder}/Dot.pic.ts`)).pictures.dot.svg;
  expect((await made(`${folder}/Dot.pic.ts`)).pictures.dot.svg).toBe(before);
  writeFileSync(`${folder}/colour.ts`, "export const colour = 'blue';");
  expect((await made(`${folder}/Dot.pic.ts`)).pictures.dot.svg).not.toBe(before);
});

test('a broken picture is named and costs only itself, also one that ends the process that draws it', async () => {
  const said = vi.spyOn(console, 'error').mockImplementation(() => {});
  writeFileSync(
    `${folder}/Mixed.pic.ts`,
    `const filter = '<filter id="f" x="-1e9" width="1e20" height="1e20"><feGaussianBlur stdDeviation="3"/></filter>';
    export default {
      bad: { width: 9, height: 9, body: '<rect' },
      deadly: { width: 9, height: 9, body: filter + '<rect filter="url(#f)" width="5" height="5"/>' },
      flat: { width: 9, height: 0, body: '' },
      good: ${square('red')},
    };`,
  );
  expect(Object.keys((await made(`${folder}/Mixed.pic.ts`)).pictures)).toEqual(['good']);
  for (const name of ['bad', 'deadly', 'flat'])
    expect(said).toHaveBeenCalledWith(expect.stringMatching(`Mixed.pic.ts.*"${name}"`));
  said.mockRestore();
});

test('pictures stand on their page where the manifest says, twice as fine, their rims repeated', async () => {
  writeFileSync(`${folder}/Two.pic.ts`, `export default { a: ${square('red')}, b: ${square('lime', 1200)} };`);
  const { a, b } = (await made(`${folder}/Two.pic.ts`)).pictures;
  const pages = layOut([a, b, a]);
  // what is larger than a page's half stands alone
  const alone = pages.find(({ places }) => places[0].svg === b.svg)!;
  expect([alone.places.length, alone.width]).toEqual([1, 1202]);
  const [page] = pages.filter(page => page !== alone);
  const { data, info } = await sharp(await draw(page, 2))
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const at = (x: number, y: number) => [...data.subarray((y * info.width + x) * 4).subarray(0, 4)];
  for (const { x, y } of page.places)
    for (const [dx, dy] of [
      [0, 0],
      [19, 19],
      [-1, 5],
      [20, 5],
    ]) {
      const [red, green, , alpha] = at(x * 2 + dx, y * 2 + dy);
      expect(red).toBeGreaterThan(240);
      expect(green).toBeLessThan(20);
      expect(alpha).toBe(255);
    }
});
