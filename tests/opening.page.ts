/*
 * Plays the opening in a browser page with real touches and mouse drags, and moves the game on by
 * calling `run` inside the page. Questions go through `player`, which calls tests/player.ts there;
 * input goes to the window points that `placeOf` answers. Errors that the page throws are gathered
 * along the way and must be none at the end.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { call, type Game, openGame } from '../tools/browser.ts';

let game: Game;
beforeAll(async () => {
  game = await openGame();
});
afterAll(() => game?.close());

test('fingers play the prologue, mend the room and follow the hand to the phone', async () => {
  const errors: string[] = [];
  const page = await game.open(() => {}, '?look=&still');
  page.on('pageerror', error => errors.push(error.message));
  await call(page, '/tools/look/door.ts', 'ready', 0);

  const player = <T>(name: string, ...args: unknown[]) => call<T>(page, '/tests/player.ts', name, ...args);
  const run = (seconds: number) => player('run', seconds, 0.1);
  const isShown = (name: string) => player<boolean>('isShown', name);
  const placeOf = (name: string) => player<{ x: number; y: number }>('placeOf', name);
  const tap = async (name: string) => {
    // Waits for the node to be shown and for `itemBlockNode` to be gone, and gives up after 30 s
    // of game time.
    for (let seconds = 0; !(await isShown(name)) || (await isShown('itemBlockNode')); seconds += 0.5) {
      if (seconds > 30) throw new Error(`"${name}" never came`);
      await run(0.5);
    }
    await run(0.7);
    const { x, y } = await placeOf(name);
    await page.touchscreen.tap(x, y);
    await run(0.6);
  };
  // Unlike `tap`, this doesn't wait, so both nodes must already be in place.
  const drag = async (from: string, to: string) => {
    const [start, end] = [await placeOf(from), await placeOf(to)];
    await page.mouse.move(start.x, start.y);
    await page.mouse.down();
    await page.mouse.move(end.x, end.y, { steps: 8 });
    await page.mouse.up();
    await run(2.5);
  };
  const readTalk = async () => {
    // The first tap waits until the talk has come, so the condition is asked only afterwards.
    do await tap('StoryTalkRes/btnFast');
    while (await isShown('StoryTalkRes'));
  };
  const hand = 'GuideView/guideHand';

  const prologueTaps = await page.evaluate<string[]>("import('/src/story/plots/player.ts').then(m => m.prologueTaps)");
  for (const area of [...prologueTaps, 'StoryLineView/btnSure']) await tap(area);
  await readTalk();
  await drag('sprWoodBed', 'boxBadBed');
  await drag('sprWoodWindow', 'boxWindow');
  await readTalk();
  for (const name of [hand, hand, hand, 'StoreBuyGoodView/btnBuy', hand, hand, 'btnChangeLight', hand]) await tap(name);
  expect(await isShown('PhoneView')).toBe(true);
  expect(errors).toEqual([]);
});
