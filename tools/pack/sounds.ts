import { pathToFileURL } from 'node:url';
import { Worker } from 'node:worker_threads';
import { placeOf } from './store.ts';

/** Renders a recipe's sound and encodes it as MP3, in a thread of its own: music takes a second or two. */
export const encode = (code: string, name: string): Promise<Uint8Array> =>
  new Promise((done, failed) => {
    new Worker('./tools/pack/encode.mjs', { workerData: [pathToFileURL(placeOf(code)).href, name] })
      .on('message', done)
      .on('error', failed);
  });
