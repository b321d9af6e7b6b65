import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import { dirname } from 'node:path';
import { pathToFileURL } from 'node:url';
import { promisify } from 'node:util';
import { Resvg } from '@resvg/resvg-js';
import { build } from 'esbuild';
import type { Figure } from '#art/figure.ts';
import type { Picture, Pictures } from '#art/picture.ts';
import type { Sound } from '#art/sound.ts';
import { hash, keep, placeOf, write } from './store.ts';

/** A picture without its drawing, which is kept as the file `svg`. */
export interface Drawn extends Omit<Picture, 'body'> {
  svg: string;
}

/** What a recipe makes, by names inside it: '' when it is one thing that bears the recipe's own name. */
export interface Made {
  pictures: Record<string, Drawn>;
  /** Kept files with the skeletons' data. */
  skeletons: Record<string, string>;
  sounds: Record<string, { seconds: number; code: string; file: string }>;
  /** What went wrong, a line each; the rest is there. */
  faults: string[];
}
const nothing = (): Made => ({ pictures: {}, skeletons: {}, sounds: {}, faults: [] });

export const recipeFile = /\.(pic|skel|skels|sounds)\.ts$|\.svg$/;

/** The recipe's work, done anew only when a file that it was made from has changed. */
export const made = async (file: string): Promise<Made> => {
  const record = `${hash(file)}.recipe.json`;
  let work = JSON.parse(await readFile(placeOf(record), 'utf8').catch(() => 'null'));
  if (!work || (await stampOf(work.files)) !== work.stamp) {
    work = nothing();
    try {
      const { code, files } = file.endsWith('.svg') ? { code: '', files: [file] } : await bundle(file);
      work.files = [...files, 'package-lock.json', 'tools/pack/recipes.ts'];
      work.stamp = await stampOf(work.files);
      if (code) await run(file, code, files, work);
      else await addPicture(work, '', await readSvg(file));
      await tryOut(work);
      await write(record, JSON.stringify(work));
    } catch (error) {
      work.faults.push((error as Error).message);
    }
  }
  for (const fault of work.faults) tell(`${file}: ${fault}`);
  return work;
};

const told = new Set<string>();
const tell = (line: string): void => {
  if (!told.has(line)) console.error(line);
  told.add(line);
};

/** The picture that is served under an address like "res/a/b/c.png": the recipe is "res/a.pic.ts" or "res/a/b.pic.ts". */
export const singleAt = async (address: string): Promise<Drawn | undefined> => {
  for (let folder = dirname(address); folder !== '.'; folder = dirname(folder))
    if (existsSync(`${folder}.pic.ts`))
      return (await made(`${folder}.pic.ts`)).pictures[address.slice(folder.length + 1, -'.png'.length)];
};

const stampOf = async (files: string[]): Promise<string> =>
  (await Promise.all(files.map(async file => (await stat(file).catch(() => null))?.mtimeMs))).join();

const readSvg = async (file: string): Promise<Picture> => {
  const body = (await readFile(file, 'utf8')).replace(/^.*?(?=<svg)/s, '');
  const tag = body.match(/^<svg[^>]*>/)?.[0] ?? '';
  const box = tag.match(/viewBox="([^"]+)"/)?.[1].split(/[\s,]+/) ?? [];
  const side = (name: string, i: number) =>
    Number.parseFloat(tag.match(new RegExp(`\\s${name}="([\\d.]+)`))?.[1] ?? box[i]);
  return { width: side('width', 2), height: side('height', 3), body };
};

/** The recipe with all that it imports, as one kept file. */
const bundle = async (file: string): Promise<{ code: string; files: string[] }> => {
  const { outputFiles, metafile } = await build({
    entryPoints: [file],
    bundle: true,
    write: false,
    metafile: true,
    format: 'esm',
    platform: 'node',
    packages: 'external',
    logLevel: 'silent',
  });
  return { code: await keep(outputFiles[0].text, 'mjs'), files: Object.keys(metafile.inputs) };
};

const run = async (file: string, code: string, files: string[], work: Made): Promise<void> => {
  const { default: result } = await import(pathToFileURL(placeOf(code)).href);
  const addPictures = async (pictures: Pictures, prefix = '') => {
    for (const name in pictures) await addPicture(work, prefix + name, pictures[name]);
  };
  const addFigure = async (name: string, { data, pictures }: Figure) => {
    work.skeletons[name] = await keep(JSON.stringify(data), 'json');
    await addPictures(pictures, name && `${name}/`);
  };
  if (file.endsWith('.pic.ts')) await addPictures(result);
  else if (file.endsWith('.skel.ts')) await addFigure('', result);
  else if (file.endsWith('.skels.ts')) for (const name in result) await addFigure(name, result[name]);
  else {
    // what several recipes share depends on the kit alone
    const kit = await Promise.all(
      files
        .filter(input => input !== file)
        .sort()
        .map(input => readFile(input, 'utf8')),
    );
    for (const [name, { seconds, file: shared }] of Object.entries<Sound>(result))
      work.sounds[name] = { seconds, code, file: shared ? hash(shared, ...kit) : hash(code, name) };
  }
};

const addPicture = async (work: Made, name: string, { width, height, body, slice }: Picture): Promise<void> => {
  const text = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`;
  try {
    if (!(width > 0 && height > 0)) throw new Error('it has no size');
    new Resvg(text, { font: { loadSystemFonts: false } });
    const svg = await keep(text, 'svg');
    work.pictures[name] = { width, height, slice, svg };
    if (/<(filter|mask)/.test(body)) risky.add(svg);
  } catch (error) {
    work.faults.push(`the picture "${name}" can't be drawn: ${(error as Error).message}`);
  }
};

/** With numbers that are odd enough, filters and masks bring the renderer down, and its whole process with it. */
const risky = new Set<string>();

/** Draws such pictures once in another process: the first that it does not come to the end of is left out. */
const tryOut = async ({ pictures, faults }: Made): Promise<void> => {
  let names = Object.keys(pictures).filter(name => risky.has(pictures[name].svg));
  while (names.length) {
    const files = names.map(name => placeOf(pictures[name].svg));
    const trial = promisify(execFile)(process.execPath, ['tools/pack/trial.mjs', ...files]);
    const { stdout } = await trial.catch(error => error);
    const [broken, ...rest] = names.slice(stdout.split('\n').length - 1);
    if (broken !== undefined) {
      faults.push(`the picture "${broken}" can't be drawn: the renderer broke down over it`);
      delete pictures[broken];
    }
    names = rest;
  }
};
