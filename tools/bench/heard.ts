/** What the speakers play while a bot plays the whole game by touch, without a screen. */
import { assets } from '#engine';
import { Log } from '#framework';
import { dice } from '../../tests/monkey.ts';
import { play } from '../../tests/play.ts';
import { travel } from '../../tests/road/player.ts';
import { type Heard, openSpeakers } from '../../tests/speakers.ts';

export const hearWholeGame = async (): Promise<Heard[]> => {
  Log.sink = (level, args) => /error/i.test(level) && console.error(...args);
  Math.random = dice(1);
  const heard = openSpeakers();
  // as long as the longest
  globalThis.fetch = async () => new Response(new Uint8Array(500_000));
  // what a frame plays is heard before the next
  const idle = assets.idle.bind(assets);
  assets.idle = () => idle().then(() => new Promise(setImmediate));
  await play();
  await travel({ isEager: true });
  return heard;
};
