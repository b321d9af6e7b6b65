import { pathToFileURL } from 'node:url';
import type { Figure } from '#art/figure.ts';
import type { Picture, Pictures } from '#art/picture.ts';
import type { Sound } from '#art/sound.ts';
import { hash, keep, placeOf } from './store.ts';

/** A picture without its drawing, which is kept as the file `svg`. */
export interface Drawn extends Omit<Picture, 'body'> {
  svg: string;
}

/** What a recipe makes, by names inside it: '' when it is one thing that bears the recipe's own name. */
export interface Made {
  pictures: Record<string, Drawn>;
  /** `data` is a kept file. */
  figures: Record<string, { data: string; pictures: Record<string, Drawn> }>;
  sounds: Record<string, { seconds: number; from?: number; code: string; file: string }>;
  /** What went wrong, a line each; the rest is there. */
  faults: string[];
}

/** What a recipe exports, which was bundled as the kept file `source`. */
const load = async (source: string) => (await import(pathToFileURL(placeOf(source)).href)).default;

/** What several recipes share are `voices`, and named after that source, so that each is one file. */
export const run = async (file: string, source: string, voices: string): Promise<Made> => {
  const work: Made = { pictures: {}, figures: {}, sounds: {}, faults: [] };
  const result = await load(source);
  const keepAll = (pictures: Pictures, figure = ''): Record<string, Drawn> => {
    const kept: Record<string, Drawn> = {};
    for (const [name, { body, ...drawn }] of Object.entries(pictures)) {
      const { width, height, detail = 1 } = drawn;
      const text = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" viewBox="0 0 ${width} ${height}">${body}</svg>`;
      if (width > 0 && height > 0 && detail > 0) kept[name] = { ...drawn, svg: keep(text, 'svg') };
      else work.faults.push(`the picture "${figure}${name}" can't be drawn: it has no size`);
    }
    return kept;
  };
  const addFigure = (name: string, { data, pictures }: Figure) => {
    work.figures[name] = {
      data: keep(JSON.stringify(data), 'json'),
      pictures: keepAll(pictures, name && `${name}/`),
    };
  };
  if (file.endsWith('.skel.ts')) addFigure('', result);
  else if (file.endsWith('.skels.ts')) for (const name in result) addFigure(name, result[name]);
  else if (file.endsWith('.svg')) work.pictures = keepAll({ '': readSvg(result) });
  else if (!file.endsWith('.sounds.ts')) work.pictures = keepAll(result);
  else
    for (const [name, { seconds, from, file: shared }] of Object.entries<Sound>(result))
      work.sounds[name] = { seconds, from, code: source, file: shared ? hash(voices, shared) : hash(source, name) };
  return work;
};

const sampleRate = 32000;
/** Seconds from which on a sound counts as music and gets the lower bit rate. */
const music = 8;

/** A recipe's sound as MP3. */
export const encode = async (source: string, name: string): Promise<Buffer> => {
  const { createMp3Encoder } = await import('wasm-media-encoders');
  const encoder = await createMp3Encoder();
  const samples: Float32Array = (await load(source))[name].render();
  encoder.configure({ sampleRate, channels: 1, bitrate: samples.length < music * sampleRate ? 64 : 48 });
  // the encoder hands out views of its own memory
  return Buffer.concat([Buffer.from(encoder.encode([samples])), Buffer.from(encoder.finalize())]);
};

const readSvg = (file: string): Picture => {
  const body = file.replace(/^.*?(?=<svg)/s, '');
  const tag = body.match(/^<svg[^>]*>/)?.[0] ?? '';
  const box = tag.match(/viewBox="([^"]+)"/)?.[1].split(/[\s,]+/) ?? [];
  const side = (name: string, i: number) =>
    Number.parseFloat(tag.match(new RegExp(`\\s${name}="([\\d.]+)`))?.[1] ?? box[i]);
  return { width: side('width', 2), height: side('height', 3), body };
};
