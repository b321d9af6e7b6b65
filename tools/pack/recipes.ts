import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';
import { readFile, stat } from 'node:fs/promises';
import { pathToFileURL } from 'node:url';
import { promisify } from 'node:util';
import { build } from 'esbuild';
import type { Figure } from '#art/figure.ts';
import type { Picture, Pictures } from '#art/picture.ts';
import type { Sound } from '#art/sound.ts';
import { cached, hash, keep, onACore, placeOf, write } from './store.ts';

/** A picture without its drawing, which is kept as the file `svg`. */
export interface Drawn extends Omit<Picture, 'body'> {
  svg: string;
}

/** What a recipe makes, by names inside it: '' when it is one thing that bears the recipe's own name. */
export interface Made {
  pictures: Record<string, Drawn>;
  /** `data` is a kept file. */
  figures: Record<string, { data: string; pictures: Record<string, Drawn> }>;
  sounds: Record<string, { seconds: number; code: string; file: string }>;
  /** What went wrong, a line each; the rest is there. */
  faults: string[];
}
const nothing = (): Made => ({ pictures: {}, figures: {}, sounds: {}, faults: [] });

export const recipeFile = /\.(pic|skel|skels|sounds)\.ts$|\.svg$/;

/** What all recipes depend on. */
const tools = ['package-lock.json', 'tools/pack/recipes.ts'];
const underWay = new Map<string, Promise<Made>>();

/** The recipe's work, done anew only when a file that it was made from has changed. */
export const made = (file: string): Promise<Made> => {
  if (!underWay.has(file))
    underWay.set(
      file,
      make(file).finally(() => underWay.delete(file)),
    );
  return underWay.get(file)!;
};

const make = async (file: string): Promise<Made> => {
  const record = `${hash(file)}.recipe.json`;
  let known = JSON.parse(await readFile(placeOf(record), 'utf8').catch(() => 'null'));
  let work = nothing();
  try {
    if (!known?.source || (await stampOf(known.files)) !== known.stamp) {
      const begin = Date.now();
      const { source, files } = await bundle(file);
      known = { source, files: [...files, ...tools], stamp: await stampOf([...files, ...tools]) };
      // a file that changed meanwhile may have been read before that
      if (known.stamp.split(',').every((time: string) => Number(time) < begin))
        await write(record, JSON.stringify(known));
    }
    // a change to a part of the kit that the recipe doesn't use leaves its source as it was
    const name = `${hash(file, known.source, await stampOf(tools))}.made.json`;
    work = JSON.parse(`${await cached(name, async () => Buffer.from(JSON.stringify(await run(file, known))))}`);
  } catch (error) {
    work.faults.push((error as Error).message);
  }
  for (const fault of work.faults) tell(`${file}: ${fault}`);
  return work;
};

const told = new Set<string>();
const tell = (line: string): void => {
  if (!told.has(line)) console.error(line);
  told.add(line);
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

interface Bundled {
  /** The recipe with all that it uses, as one kept file. */
  source: string;
  files: string[];
}

const bundle = async (file: string): Promise<Bundled> => {
  if (file.endsWith('.svg')) return { source: await keep(await readFile(file, 'utf8'), 'txt'), files: [file] };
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
  return { source: await keep(outputFiles[0].text, 'mjs'), files: Object.keys(metafile.inputs) };
};

const run = async (file: string, { source }: Bundled): Promise<Made> => {
  const work = nothing();
  const result = file.endsWith('.svg')
    ? { '': await readSvg(file) }
    : (await import(pathToFileURL(placeOf(source)).href)).default;
  const addFigure = async (name: string, { data, pictures }: Figure) => {
    work.figures[name] = { data: await keep(JSON.stringify(data), 'json'), pictures: await keepAll(pictures) };
  };
  if (file.endsWith('.skel.ts')) await addFigure('', result);
  else if (file.endsWith('.skels.ts')) for (const name in result) await addFigure(name, result[name]);
  else if (!file.endsWith('.sounds.ts')) work.pictures = await keepAll(result);
  else {
    // what several recipes share is named by how it sounds, so that it is one file
    const names: Record<string, string> = {};
    for (const [name, { seconds, render, file: shared }] of Object.entries<Sound>(result)) {
      const file = shared ? (names[shared] ??= hash(render().join())) : hash(source, name);
      work.sounds[name] = { seconds, code: source, file };
    }
  }
  const sets = [{ name: '', ...work }, ...Object.entries(work.figures).map(([name, it]) => ({ name, ...it }))];
  const broken = await tryOut(sets.flatMap(({ pictures }) => Object.values(pictures).map(({ svg }) => svg)));
  for (const { name: figure, pictures } of sets)
    for (const [name, { svg, width, height, detail = 1 }] of Object.entries(pictures)) {
      const fault = width > 0 && height > 0 && detail > 0 ? broken.get(svg) : 'it has no size';
      if (!fault) continue;
      work.faults.push(`the picture "${figure && `${figure}/`}${name}" can't be drawn: ${fault}`);
      delete pictures[name];
    }
  return work;
};

const keepAll = async (pictures: Pictures): Promise<Record<string, Drawn>> => {
  const kept: Record<string, Drawn> = {};
  for (const [name, { body, ...drawn }] of Object.entries(pictures)) {
    const text = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 ${drawn.width} ${drawn.height}">${body}</svg>`;
    kept[name] = { ...drawn, svg: await keep(text, 'svg') };
  }
  return kept;
};

/**
 * What is wrong with those pictures that were not found good before. They are tried in another process: with numbers
 * that are odd enough, filters and masks bring the renderer down, and its whole process with it.
 */
const tryOut = async (svgs: string[]): Promise<Map<string, string>> => {
  const faults = new Map<string, string>();
  const left = [...new Set(svgs)].filter(svg => !existsSync(placeOf(`${svg}.good`)));
  while (left.length) {
    const command = ['tools/pack/trial.mjs', ...left.slice(0, 500).map(placeOf)];
    const { stdout, signal } = await onACore(() => promisify(execFile)(process.execPath, command)).catch(
      error => error,
    );
    const lines: string[] = stdout.split('\n').slice(0, -1);
    if (lines.length < command.length - 1) {
      // what was ended from outside says nothing about the picture, and must not be remembered
      if (!/^SIG(ABRT|SEGV|BUS|ILL|TRAP)$/.test(signal)) throw new Error('its pictures could not be tried');
      lines.push('the renderer broke down over it');
    }
    for (const line of lines) faults.set(left.shift()!, line);
  }
  return faults;
};
