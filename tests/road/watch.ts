// What the tests see of a player on the road.
import { mkdirSync, writeFileSync } from 'node:fs';
import { onTestFinished, vi } from 'vitest';
import { loop, touch } from '#engine';
import { qel } from '#framework';
import { AdConst } from '#host';
import { dice } from '../monkey.ts';
import { play, until } from '../play.ts';
import { travel } from './player.ts';
import { type Habits, task } from './town.ts';

/** Seeds the game's dice, and answers a second set. `SEED=7 npx vitest run tests/road tests/monkey` plays other games. */
export const seedChance = (): (() => number) => {
  const seed = Number(process.env.SEED ?? 1);
  vi.spyOn(Math, 'random').mockImplementation(dice(seed));
  return dice(-seed);
};

/** The log's word when the watch is gone before the guide has counted that, as when the page closes right after the sale. */
export const soldAheadOfTheGuide = '并出售了, 导致需要直接完成该引导';

/** From now on something happens after each call of a method. Unlike a spy it keeps no record of millions of calls. */
export const afterEachCall = <Owner, Name extends keyof Owner>(
  owner: Owner,
  name: Name,
  hear: (...args: Owner[Name] extends (...args: infer Args) => unknown ? Args : never) => unknown,
): void => {
  const own = owner[name] as (...args: unknown[]) => unknown;
  owner[name] = function (this: Owner, ...args: Parameters<typeof hear>) {
    const answer = own.apply(this, args);
    hear(...args);
    return answer;
  } as Owner[Name];
  onTestFinished(() => void (owner[name] = own as Owner[Name]));
};

/** One task of the road; 0 is the way to the first. */
export interface Stretch {
  task: number;
  /** What lay on the device when it began. */
  storage: Record<string, string>;
  /** Of play: what passes in the game, but at least one for a touch, and thirty more for a video. */
  seconds: number;
  touches: number;
  /** What each was for. */
  videos: string[];
}

/** Plays from empty storage to the last task. */
export const playRoad = async (habits: Habits): Promise<Stretch[]> => {
  const game = await play();
  const begin = () => ({ task: task(), storage: Object.fromEntries(game.storage), seconds: 0, touches: 0, videos: [] });
  const road: Stretch[] = [begin()];
  const current = () => road.at(-1)!;
  /** What is left of the last touch's second. */
  let counted = 0;
  afterEachCall(loop, 'step', seconds => {
    current().seconds += Math.max(0, seconds - counted);
    counted = Math.max(0, counted - seconds);
    if (task() !== current().task) road.push(begin());
  });
  afterEachCall(touch, 'press', () => {
    current().touches++;
    current().seconds += counted = 1;
  });
  await until(() => qel.AdLemb);
  afterEachCall(qel.AdLemb, 'requireShowVideoAd', ({ type }) => {
    current().videos.push(Object.entries(AdConst.Type).find(([, own]) => own === type)![0]);
    current().seconds += 30;
  });
  await travel(habits);
  // a copy, since the count goes on until the test ends
  return structuredClone(road);
};

/** For `npm run look -- --task 13 --save <folder>/13.json`. */
export const writeSaves = (road: Stretch[], folder: string): void => {
  mkdirSync(folder, { recursive: true });
  for (const { task, storage } of road.slice(1)) writeFileSync(`${folder}/${task}.json`, JSON.stringify(storage));
};

export const paceTable = (title: string, road: Stretch[]): string => {
  const played = road.slice(0, -1);
  const row = (name: string | number, stretches: Stretch[]) => {
    const sum = (of: (stretch: Stretch) => number) => stretches.reduce((total, own) => total + of(own), 0);
    return `| ${name} | ${sum(own => own.seconds / 60).toFixed(1)} | ${sum(own => own.videos.length)} | ${sum(own => own.touches)} |`;
  };
  return [
    `### ${title}\n`,
    '| Task | Minutes | Videos | Touches |\n|---|--:|--:|--:|',
    ...played.map(stretch => row(stretch.task || 'start', [stretch])),
    row('all', played),
  ].join('\n');
};
