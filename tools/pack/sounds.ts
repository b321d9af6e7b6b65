import { pathToFileURL } from 'node:url';
import { createMp3Encoder } from 'wasm-media-encoders';
import type { Sound } from '../../art/sound.ts';
import { placeOf } from './store.ts';

const sampleRate = 32000;
/** Seconds from which on a sound counts as music and gets the lower bit rate. */
const music = 8;

/** Renders a recipe's sound and encodes it as MP3. */
export const encode = async (code: string, name: string): Promise<Uint8Array> => {
  const { default: sounds } = await import(pathToFileURL(placeOf(code)).href);
  const sound: Sound = sounds[name];
  const encoder = await createMp3Encoder();
  const samples = sound.render();
  encoder.configure({ sampleRate, channels: 1, bitrate: samples.length < music * sampleRate ? 64 : 48 });
  // the encoder hands out views of its own memory
  return Buffer.concat([Buffer.from(encoder.encode([samples])), Buffer.from(encoder.finalize())]);
};
