import bundles from 'virtual:bundles';
import { assets, clock, loop, scenes, storage } from '#engine';
import { qel, tbl } from '#framework';
import { measure } from '../src/engine/textures.ts';
import { forgetListeners } from '../src/framework/core/EventLemb.ts';
import { forgetInstances } from '../src/framework/core/Singleton.ts';
import { skipPrologue } from '../src/story/plots/player.ts';
import { deviceWith } from './device.ts';
import { currentLevel, enterLevel } from './levels.ts';
import { find, isShown, run, tap, text, until } from './player.ts';
import { type Point, savedAt } from './saves.ts';

measure.picture = async url => {
  const { singleAt } = await import('../tools/pack/addresses.ts');
  const picture = await singleAt(url);
  if (!picture) throw new Error(`There is no picture at ${url}`);
  return { width: picture.width, height: picture.height };
};

/** The older dice mix the time into `Math.random`: without a fixed start no seed would give the same game twice. */
const firstMoment = Date.UTC(2030, 0, 1);

/** Leaves nothing of earlier games: as when the page has just been opened. */
export const forgetGames = (now = firstMoment): void => {
  loop.reset();
  assets.reset();
  assets.bundles = bundles;
  clock.byHand(now);
  storage.reset();
  forgetInstances();
  forgetListeners();
  for (const name of Object.keys(qel)) delete qel[name as keyof typeof qel];
  for (const name of Object.keys(tbl)) delete (tbl as Record<string, unknown>)[name];
};

/** Starts the whole game without a screen, as a player who has these texts in storage; earlier games are forgotten. */
export const play = async (start: { storage?: Record<string, string>; now?: number } = {}) => {
  forgetGames(start.now);
  const saved = new Map(Object.entries(start.storage ?? {}));
  storage.place = deviceWith(saved);
  storage.claim();

  assets.loadBundle('main', () => scenes.load('MainScene'));
  for (let steps = 0; !loop.scene; steps++) {
    if (steps > 6000) throw new Error('The launch scene does not come');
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

export { until };

/** Starts the game from these texts and waits until the hall stands; a prologue on the way is skipped. */
export const startHall = async (storage?: Record<string, string>, now?: number): Promise<Game> => {
  const game = await play({ storage, now });
  await until(() => isShown('HallTopUIView') || isShown('StoryPlot1'));
  if (isShown('StoryPlot1')) await skipPrologue();
  // the room and what the story has to say come right after it
  await run(1);
  return game;
};
/** Starts at a named point of the game, past prologue and guide. */
export const playHall = (point: Point = {}): Promise<Game> => startHall(savedAt(point));
/** Starts the game and goes into a level, or into a sample of one; `level` is its script. */
export const playLevel = async <Script>(name: string, point?: Point): Promise<Game & { level: Script }> => {
  const game = await playHall(point);
  await enterLevel(name);
  return { ...game, level: currentLevel<Script>()! };
};
/** Ends the game as it is, and starts it from what lies on the device. */
export const restart = (game: Game): Promise<Game> => startHall(Object.fromEntries(game.storage), clock.now());
