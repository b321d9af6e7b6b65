/*
 * Finds prefabs below assets by the end of their path, opens them one after another in pages of
 * one browser and saves screenshots under look. Without names it takes all of them and then joins
 * the pictures into one sheet. The sheet reads the saved files, so it has to come after the last
 * screenshot.
 */
import { mkdir, readdir, readFile } from 'node:fs/promises';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { call, openGame } from './browser.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    save: { type: 'string' },
    size: { type: 'string', default: '390x844@2' },
    args: { type: 'string', default: 'null' },
    wait: { type: 'string', default: '0.5' },
    help: { type: 'boolean' },
  },
});
if (values.help) {
  console.log(`npm run look -- [names…] [--save file.json] [--size 390x844@3] [--wait seconds] [--args json]
Opens screens, prefabs or scenes by name ("StoreView" or "<bundle>/<path>") and writes look/<name>.png.
Without a name it makes a sheet of all, look/all.png. A save is a JSON file with the storage's texts by key, args what the screen is opened with.`);
  process.exit();
}

/**
 * File names must start with a capital; tests and what lies in a parts folder are left out.
 * "Hall.scene.tsx" becomes "Hall.scene".
 */
const prefabs = (await readdir('assets', { recursive: true }))
  .filter(file => /\/[A-Z][^/]*\.tsx$/.test(file) && !/\/parts\/|\.test\./.test(file))
  .map(file => file.slice(0, -'.tsx'.length))
  .sort();
const find = (name: string): string => {
  // The slash before both sides makes a name match whole parts of a path: "StoreView" finds
  // "shop/StoreView" but not "shop/BookStoreView". Of several matches the first in sorted order is
  // taken.
  const found = prefabs.find(path => [path, path.replace('.scene', '')].some(own => `/${own}`.endsWith(`/${name}`)));
  if (!found) console.error(`There is no screen, prefab or scene "${name}"`);
  return found ?? '';
};
/**
 * Unknown names are reported and dropped, and the rest goes on; with nothing left the exit code is
 * 1.
 */
const chosen = positionals.length ? positionals.map(find).filter(Boolean) : prefabs;
if (!chosen.length) process.exit(1);

/**
 * "390x844@2" gives 390, 844 and 2; without the part after the @ a point is one pixel.
 */
const [width, height, deviceScaleFactor = 1] = values.size.split(/[x@]/).map(Number);
const save = values.save ? JSON.parse(await readFile(values.save, 'utf8')) : {};
await mkdir('look', { recursive: true });
const fileOf = (path: string) => `look/${path.split('/').at(-1)}.png`;

const game = await openGame();
const shoot = async (path: string) => {
  const page = await game.open(`?look=${path}&args=${encodeURIComponent(values.args)}`, { viewport: { width, height }, deviceScaleFactor }, save);
  try {
    await call(page, '/tools/door.ts', 'ready', Number(values.wait));
    await page.screenshot({ path: fileOf(path) });
    console.log(fileOf(path));
  } catch (error) {
    console.error(`${path}: ${(error as Error).message}`);
  }
  await page.context().close();
};
for (const path of chosen) await shoot(path);
await game.close();

if (!positionals.length) {
  const across = Math.min(8, chosen.length);
  // At 390x844 a cell is 240 by 543: 519 for the picture's shape and 24 for the title above it.
  const cell = { width: 240, height: Math.round((240 * height) / width) + 24 };
  const tiles = await Promise.all(
    chosen.map(async (path, i) => {
      const [left, top] = [(i % across) * cell.width, Math.floor(i / across) * cell.height];
      const title = `<svg width="${cell.width}" height="24"><text x="4" y="17" font-family="sans-serif" font-size="13" fill="#fff">${path}</text></svg>`;
      // A picture that cannot be read leaves its cell with the title alone instead of ending the
      // sheet.
      const picture = await sharp(fileOf(path))
        .resize(cell.width - 8)
        .toBuffer()
        .catch(() => null);
      return [
        { input: Buffer.from(title), left, top },
        ...(picture ? [{ input: picture, left: left + 4, top: top + 24 }] : []),
      ];
    }),
  );
  const rows = Math.ceil(chosen.length / across);
  const background = '#333';
  await sharp({ create: { width: across * cell.width, height: rows * cell.height, channels: 3, background } })
    .composite(tiles.flat())
    .png()
    .toFile('look/all.png');
  console.log('look/all.png');
}
