/*
 * Writes small recipes as source text into a folder of the cache, has the real tools make, lay out
 * and draw them, and checks the names, sizes and pixels that come out. The tests share that folder
 * and the tools' module state, so the recipes go by different file names. What is made from them
 * is kept beside the folder, in the cache itself, and outlasts the tests.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';
import sharp from 'sharp';
import { afterAll, expect, test, vi } from 'vitest';
import { addressOf, singleAt } from './addresses.ts';
import { bundle } from './helpers.ts';
import { fileOf, sheetOf } from './index.ts';
import { alone, layOut } from './pages.ts';
import { draw, drawSingle } from './paint.ts';
import { made, tried } from './recipes.ts';
import { placeOf } from './store.ts';

/**
 * `write` creates only the cache folder itself, so this one inside it must exist before the child
 * process writes `recipes.test/large`.
 */
const folder = '.cache/recipes.test';
mkdirSync(folder, { recursive: true });
afterAll(() => rmSync(folder, { recursive: true }));
const square = (colour: string, size = 10, more = '') =>
  `{ ${more} width: ${size}, height: 10, body: '<rect width="${size}" height="10" fill="${colour}"/>' }`;

test('a recipe is made anew when a file that it imports has changed', async () => {
  writeFileSync(`${folder}/colour.ts`, "export const colour = 'red';");
  // The random radius gives each run another drawing and so another name in `svg`; the same name
  // twice means that the recipe wasn't run again.
  const body = '`<circle r="$' + '{Math.random()}" fill="$' + '{colour}"/>`';
  writeFileSync(
    `${folder}/Dot.pic.ts`,
    `import { colour } from './colour.ts'; export default { dot: { width: 5, height: 5, body: ${body} } };`,
  );
  const before = (await made(`${folder}/Dot.pic.ts`)).pictures.dot.svg;
  expect((await made(`${folder}/Dot.pic.ts`)).pictures.dot.svg).toBe(before);
  // The recipe's own file stays as it is: the new time of `colour.ts` alone breaks the stamp, and
  // the changed bundle gives the work another name.
  writeFileSync(`${folder}/colour.ts`, "export const colour = 'blue';");
  expect((await made(`${folder}/Dot.pic.ts`)).pictures.dot.svg).not.toBe(before);
});

test('what a process was writing when it was ended is there whole or not at all', async () => {
  const { source } = await bundle('tools/pack/store.ts');
  const script = `import { write } from '${placeOf(source)}'; write('recipes.test/large', Buffer.alloc(2e8));`;
  const writer = spawn(process.execPath, ['--input-type=module', '-e', script]);
  const ended = once(writer, 'exit');
  // The draft is called `large.` and a random id, so a name with that start shows that writing has
  // begun. The kill comes before or after the renaming, and either is fine.
  while (!readdirSync(folder).some(name => name.startsWith('large'))) await setTimeout(1);
  writer.kill('SIGKILL');
  await ended;
  expect([undefined, 2e8]).toContain(statSync(`${folder}/large`, { throwIfNoEntry: false })?.size);
});

test('a broken picture is named and costs only itself, also one that ends the process that draws it', async () => {
  // The spy must be there before the recipe is made, since `tell` says the same line only once in
  // a process.
  const said = vi.spyOn(console, 'error').mockImplementation(() => {});
  const isNamed = (name: string) => said.mock.calls.some(([line]) => RegExp(`Mixed.pic.ts.*"${name}"`).test(line));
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
  // while developing, when the page is drawn
  const [page] = layOut(Object.values((await made(`${folder}/Mixed.pic.ts`)).pictures));
  // Making the recipe finds out only `flat`, by its height of 0; the other two are just kept as
  // text so far.
  expect(['bad', 'deadly', 'flat'].map(isNamed)).toEqual([false, false, true]);
  const { channels } = await sharp(await fileOf(page, 1)).stats();
  // `good` takes 10 × 10 pixels in a corner of the page, so its rim of one pixel has room on one
  // side across and one down: 11 × 11 pixels of 255 make 30855, in red and in alpha. The broken
  // ones stay transparent and add nothing.
  const redWithItsRim = 255 * 11 * 11;
  expect(channels.map(({ sum }) => sum)).toEqual([redWithItsRim, 0, 0, redWithItsRim]);
  expect(['bad', 'deadly', 'good'].map(isNamed)).toEqual([true, true, false]);
  // in the build and in tests, before anything is drawn
  expect(Object.keys((await tried(`${folder}/Mixed.pic.ts`)).pictures)).toEqual(['good']);
  said.mockRestore();
});

const picturesOf = async (name: string, pictures: Record<string, string>) => {
  const lines = Object.entries(pictures).map(([key, code]) => `${key}: ${code}`);
  writeFileSync(`${folder}/${name}.pic.ts`, `export default { ${lines} };`);
  return (await made(`${folder}/${name}.pic.ts`)).pictures;
};

test.each([1, 1.5])('at %s pixels a unit each picture fills its place, its rim repeated', async density => {
  // Both places are rounded up to even sizes: red from 11 × 10 to 12 × 10, lime from 33 × 10 at a
  // third to 12 × 4. At 1.5 they are still whole, 18 × 15 and 18 × 6.
  const { red, lime } = await picturesOf('Two', { red: square('red', 11), lime: square('lime', 33, 'detail: 1 / 3,') });
  const [page] = layOut([red, lime]);
  const { data, info } = await sharp(await draw(page, density))
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  expect(page.places).toHaveLength(2);
  // The loops reach one pixel beyond the place on each side, within the page, and so take in the
  // rim. Exact colours can be expected because `draw` stores places of up to 96 pixels without
  // loss.
  for (const { svg, x, y, width, height } of page.places)
    for (let row = Math.max(0, y * density - 1); row < Math.min(info.height, (y + height) * density + 1); row++)
      for (let at = Math.max(0, x * density - 1); at < Math.min(info.width, (x + width) * density + 1); at++) {
        const pixel = [...data.subarray((row * info.width + at) * 4).subarray(0, 4)];
        expect(pixel).toEqual(svg === red.svg ? [255, 0, 0, 255] : [0, 255, 0, 255]);
      }
});

test('a picture has the pixels and mipmaps that it asks for, and brings no page of another group', async () => {
  const { eye, hat, sky, face, coin, door, wall } = await picturesOf('Many', {
    eye: square('red'),
    hat: square('blue'),
    sky: square('blue', 600, 'detail: 1 / 3,'),
    face: square('red', 10, 'detail: 2,'),
    coin: square('gold', 10, 'shrinks: true,'),
    door: square('red', 12, "page: 'first',"),
    wall: square('lime', 1200),
  });
  const { frames, pages } = sheetOf(
    [
      { eye, twin: eye, sky, face, coin, door, wall },
      { otherEye: eye, hat },
    ],
    true,
  );
  const pageOf = (name: string) => pages[frames[name].place![0]];
  const widths = (name: string) => [frames[name].width, frames[name].place![3]];
  expect(['eye', 'sky', 'face'].map(widths)).toEqual([
    [10, 10],
    [600, 200],
    [10, 20],
  ]);
  expect(frames.twin.place).toEqual(frames.eye.place);
  expect(pages.filter(({ mipmaps }) => mipmaps)).toEqual([pageOf('coin')]);
  expect(pageOf('wall')).toMatchObject({ width: 1200, height: 10 });
  expect(pageOf('door')).toMatchObject({ width: 12, height: 10 });
  // `otherEye` is the same drawing as `eye`, but lies on a page with `hat`, so that the second
  // group needs no page of the first.
  expect(pageOf('otherEye')).toBe(pageOf('hat'));
  expect(pageOf('otherEye').url).not.toBe(pageOf('eye').url);
});

test('a picture of its own tells its size in units, however many pixels it has', async () => {
  const { sky } = await picturesOf('Sky', { sky: square('blue', 601, 'detail: 1 / 3, shrinks: true,') });
  const file = await drawSingle(alone(sky), sky);
  const { width, height } = await sharp(file).metadata();
  // 601 units at a third are 200.33, rounded up to 202, and 202 × 1.5 = 303. The pixels don't lead
  // back to 601, so the note must tell it.
  expect(width).toBe(303);
  const note = { width: 601, height: 10, pixels: { width, height, mipmaps: true } };
  expect(`${file.subarray(-256)}`).toContain(JSON.stringify(note));
});

test.each([
  ['res/Yelk/Fenk.pic.ts', 'tips/1', 'levels/Yelk/Fenk/tips/1.png'],
  ['res/Gusk.pic.ts', 'bj.jpg', 'levels/Gusk/bj.jpg'],
  ['res/LevelOne.pic.ts', 'thumbnail', 'levels-thumbnail/Size192_170/LevelOne.png'],
])('%s serves "%s" as %s', (recipe, name, address) => {
  expect(addressOf(recipe, name)).toBe(`res/_old_version_/torva/file/new/${address}`);
});

test('an address finds its picture, with the right ending only', async () => {
  const address = addressOf('res/WaiWeiRes.pic.ts', 'commonBG');
  expect(await singleAt(address)).toBeDefined();
  expect(await singleAt(address.replace('.png', '.jpg'))).toBeUndefined();
});

test("a speaker's murmur is one file, whatever scene's words it serves", async () => {
  // The words make each scene's bundle a different source. `run` still gives one name to a shared
  // sound, because it hashes the source of the voices with the sound's `file` instead of the
  // scene's source.
  const fileOf = async (scene: string, speaker: string) => {
    writeFileSync(`${folder}/${scene}.ts`, `export const words = '${scene}';`);
    writeFileSync(
      `${folder}/${scene}.sounds.ts`,
      `import { voice } from '#art/voices.ts'; import { words } from './${scene}.ts';
      export default { line: voice(words, '${speaker}') };`,
    );
    return (await made(`${folder}/${scene}.sounds.ts`)).sounds.line.file;
  };
  const first = await fileOf('Yard', 'man');
  expect([await fileOf('Attic', 'man'), await fileOf('Shop', 'child')].map(file => file === first)).toEqual([
    true,
    false,
  ]);
});
