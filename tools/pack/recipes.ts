import { statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { bundle, help } from './helpers.ts';
import type { Made } from './run.ts';
import { cachedJson, hash, placeOf, write } from './store.ts';

export const recipeFile = /\.(pic|skel|skels|sounds)\.ts$|\.svg$/;

/** What all recipes depend on. */
const tools = ['package-lock.json', 'tools/pack/run.ts'];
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
  let work: Made = { pictures: {}, figures: {}, sounds: {}, faults: [] };
  try {
    if (!known?.source || stampOf(known.files) !== known.stamp) {
      const begin = Date.now();
      const { source, files } = await bundle(file);
      known = { source, files: [...files, ...tools], stamp: stampOf([...files, ...tools]) };
      // a file that changed meanwhile may have been read before that
      if (known.stamp.split(',').every((time: string) => Number(time) < begin)) write(record, JSON.stringify(known));
    }
    // a change to a part of the kit that the recipe doesn't use leaves its source as it was
    const name = `${hash(file, known.source, stampOf(tools))}.made.json`;
    work = await cachedJson(name, async () => {
      const voices = file.endsWith('.sounds.ts') ? (await bundle('art/voices.ts')).source : '';
      return help('run', file, known.source, voices);
    });
  } catch (error) {
    work.faults.push((error as Error).message);
  }
  for (const fault of work.faults) tell(`${file}: ${fault}`);
  for (const [figure, { pictures }] of Object.entries(setsOf(work)))
    for (const [name, { svg }] of Object.entries(pictures))
      owners.set(svg, `${file}: the picture "${figure && `${figure}/`}${name}"`);
  return work;
};

/** The pictures by the names of their figures, '' without one. */
const setsOf = (work: Made): Record<string, Pick<Made, 'pictures'>> => ({ '': work, ...work.figures });

/** The recipe's work without the pictures that can't be drawn. */
export const tried = async (file: string): Promise<Made> => {
  const work = await made(file);
  const sets = Object.values(setsOf(work)).map(({ pictures }) => pictures);
  const good = await findGood(sets.flatMap(pictures => Object.values(pictures).map(({ svg }) => svg)));
  for (const pictures of sets) for (const name in pictures) if (!good.has(pictures[name].svg)) delete pictures[name];
  return work;
};

/** Whose picture each drawing is. */
const owners = new Map<string, string>();

/** Names those drawings that can't be drawn, and answers with the others. */
export const findGood = async (svgs: string[]): Promise<Set<string>> => {
  const faults = await cachedJson(`${hash(...svgs)}.tried.json`, () => Promise.all(svgs.map(tryOut)));
  for (const [i, fault] of faults.entries()) if (fault) tell(`${owners.get(svgs[i])} can't be drawn: ${fault}`);
  return new Set(svgs.filter((_, i) => !faults[i]));
};

const tryOut = (svg: string): Promise<string> =>
  help('tryOut', svg).then(
    () => '',
    ({ message, cause }) => {
      if (cause === undefined) return message;
      if (/^SIG(ABRT|SEGV|BUS|ILL|TRAP)$/.test(cause)) return 'the renderer broke down over it';
      // what was ended from outside says nothing about the picture, and must not be remembered
      throw new Error('its pictures could not be tried');
    },
  );

const told = new Set<string>();
const tell = (line: string): void => {
  if (!told.has(line)) console.error(line);
  told.add(line);
};

const stampOf = (files: string[]): string =>
  files.map(file => statSync(file, { throwIfNoEntry: false })?.mtimeMs).join();
