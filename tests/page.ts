import type { Page } from 'playwright-core';
import { afterAll, beforeAll } from 'vitest';
import { call, type Game, openGame } from '../tools/browser.ts';
import type * as player from './player.ts';

export interface Point {
  x: number;
  y: number;
}

/** Sees and touches the game of a page with a real finger. */
export interface Hand {
  /** What `tests/player.ts` answers there. */
  ask<T>(name: keyof typeof player, ...args: unknown[]): Promise<T>;
  /** Lets time pass. */
  run(seconds: number): Promise<void>;
  isShown(node: string): Promise<boolean>;
  text(node: string): Promise<string>;
  placeOf(node: string): Promise<Point>;
  /** Down at the first point, on to the others, and up. */
  stroke(...points: Point[]): Promise<void>;
  /** Then lets so many seconds pass. */
  tap(node: string, seconds?: number): Promise<void>;
}

export const handOf = (ask: Hand['ask'], touch: (points: Point[]) => Promise<unknown>): Hand => {
  const hand: Hand = {
    ask,
    run: seconds => ask('run', seconds, 0.1),
    isShown: node => ask('isShown', node),
    text: node => ask('text', node),
    placeOf: node => ask('placeOf', node),
    async stroke(...points) {
      await touch(points);
      await hand.run(0.3);
    },
    async tap(node, seconds = 0.3) {
      await touch([await hand.placeOf(node)]);
      await hand.run(seconds);
    },
  };
  return hand;
};

/** In Chromium. */
export const fingerOn = async (page: Page): Promise<(points: Point[]) => Promise<void>> => {
  const tools = await page.context().newCDPSession(page);
  return async points => {
    for (const [i, point] of points.entries())
      await tools.send('Input.dispatchTouchEvent', { type: i ? 'touchMove' : 'touchStart', touchPoints: [point] });
    await tools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
};

/** On a page of the developers' server. */
export const handOn = async (page: Page): Promise<Hand> =>
  handOf((name, ...args) => call(page, '/tests/player.ts', name, ...args), await fingerOn(page));

/** Gives the tests of a file the developers' page: opened as `npm run look` does, with what it throws. */
export const lookingPage = () => {
  let game: Game;
  beforeAll(async () => {
    game = await openGame();
  });
  afterAll(() => game?.close());
  return async (path: string, example = {}): Promise<Hand & { page: Page; errors: string[] }> => {
    const page = await game.open(() => {}, '?look=&still');
    const errors: string[] = [];
    page.on('pageerror', error => errors.push(error.message));
    await call(page, '/tools/look/door.ts', 'show', path, example, 1);
    return { page, errors, ...(await handOn(page)) };
  };
};
