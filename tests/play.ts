import bundles from 'virtual:bundles';
import { assets, clock, loop, scenes, storage } from '#engine';
import { qel } from '#framework';
import { measure } from '../src/engine/textures.ts';
import { forgetListeners } from '../src/framework/core/EventLemb.ts';
import { forgetInstances } from '../src/framework/core/Singleton.ts';
import { find, isShown, run, tap, text } from './player.ts';

measure.picture = async url => {
  const { singleAt } = await import('../tools/pack/recipes.ts');
  const picture = await singleAt(url);
  if (!picture) throw new Error(`There is no picture at ${url}`);
  return { width: picture.width, height: picture.height };
};

/** Leaves nothing of earlier games: as when the page has just been opened. */
export const forgetGames = (now?: number): void => {
  loop.reset();
  assets.reset();
  assets.bundles = bundles;
  clock.byHand(now);
  storage.clear();
  forgetInstances();
  forgetListeners();
  for (const name of Object.keys(qel)) delete qel[name as keyof typeof qel];
};

/** Starts the whole game without a screen, as a player who has these texts in storage; earlier games are forgotten. */
export const play = async (start: { storage?: Record<string, string>; now?: number } = {}) => {
  forgetGames(start.now);
  const saved = new Map(Object.entries(start.storage ?? {}));
  storage.place = {
    getItem: key => saved.get(key) ?? null,
    setItem: (key, value) => void saved.set(key, value),
    removeItem: key => void saved.delete(key),
    clear: () => saved.clear(),
  };

  assets.loadBundle('main', () => scenes.load('MainScene'));
  while (!loop.scene) {
    await assets.idle();
    loop.step(0.01);
  }
  return {
    qel,
    /** What lies on the device, by key. */
    storage: saved,
    run,
    find,
    isShown,
    text,
    /** Taps, and lets a frame pass. */
    tap: async (path: string): Promise<void> => {
      tap(path);
      await run(1 / 30);
    },
  };
};
export type Game = Awaited<ReturnType<typeof play>>;
