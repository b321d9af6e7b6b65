/*
 * Plays the samples by touch in a browser and checks that the steps of each get done, then how the
 * engine takes broken files, a lost drawing context and a change of pixel density. The tests share
 * one page, one hand, one DevTools session and one list of complaints, so each sample starts from
 * the Samples menu and has to go back to it. What the page reports gathers in that list, and a
 * test that expects complaints takes them out again.
 */
import type { CDPSession, Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { type Game, openGame } from '../tools/browser.ts';
import { type Hand, handOn, type Point } from './page.ts';

let game: Game;
let page: Page;
let hand: Hand;
let fingers: CDPSession;
const complaints: string[] = [];

const tap = (path: string, seconds = 0.5) => hand.tap(path, seconds);

/** Moves fingers over the glass, each along its own way, then lifts them. */
const drag = async (...ways: [from: Point, to: Point][]) => {
  // The index is the finger's id, so each stays the same finger through the whole drag. A way from
  // x 100 to 200 gives 125 at part 0.25.
  const at = (part: number) =>
    ways.map(([from, to], id) => ({ x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part, id }));
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(0) });
  // The fourth step has part 1, so the fingers reach their ends before they lift; the game runs
  // for a sixtieth after each move.
  for (let i = 1; i <= 4; i++) {
    await fingers.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: at(i / 4) });
    await hand.run(1 / 60);
  }
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await hand.run(2);
};
const off = ({ x, y }: Point, dx: number, dy: number): Point => ({ x: x + dx, y: y + dy });

const open = async () => {
  // There is no page on the first call; after a failure this closes the old one with its whole
  // context.
  await page?.context().close();
  // Emptied in place, because the callback below writes to this same array.
  complaints.length = 0;
  page = await game.open(text => complaints.push(text), 'assets/samples/', { deviceScaleFactor: 1 });
  // Both are bound to one page, so a new page needs new ones.
  [hand, fingers] = await Promise.all([handOn(page), page.context().newCDPSession(page)]);
  await vi.waitUntil(() => hand.isShown('Samples'), { timeout: 30_000 });
  await hand.run(0.1);
};
beforeAll(async () => {
  game = await openGame();
  await open();
});
afterAll(() => game?.close());

/** What a player does in each sample. */
const plays: Record<string, () => Promise<void>> = {
  Hooks: () => tap('Hooks/btnGo'),
  Popup: async () => {
    await tap('Popup/btnOpen');
    const { x, y } = await hand.placeOf('Popup/btnOpen');
    await page.touchscreen.tap(x, y);
    await tap('popup/btnClose');
  },
  Fingers: async () => {
    await tap('btnSun');
    await drag([await hand.placeOf('gift'), await hand.placeOf('home')]);
    const star = await hand.placeOf('star');
    // The fingers start 40 apart on a level line and end about 141 apart on a slanted one, around
    // the same middle: a spread and a turn of 45 degrees in one.
    await drag([off(star, -20, 0), off(star, -50, 50)], [off(star, 20, 0), off(star, 50, -50)]);
  },
  Rows: async () => {
    const view = await hand.placeOf('scrollView');
    await tap('row1');
    await drag([off(view, 0, 150), off(view, 0, -150)]);
    await tap('btnEnd', 1);
  },
  Pages: async () => {
    const view = await hand.placeOf('pages');
    for (let i = 0; i < 2; i++) await drag([off(view, 120, 0), off(view, -120, 0)]);
    // Back by 70 to the right, after two drags of 240 to the left.
    await drag([off(view, -30, 0), off(view, 40, 0)]);
  },
  Writing: async () => {
    await tap('field');
    await page.keyboard.type('小满');
    expect(await hand.text('labHello')).toBe('Hello, 小满!');
    // the return that picks a word, as Safari's keyboard sends it
    await fingers.send('Input.dispatchKeyEvent', { type: 'keyDown', key: 'Enter', windowsVirtualKeyCode: 229 });
    // An open step shows ○, so the Enter with code 229 must leave one open for the plain Enter
    // below.
    expect(await hand.text('Writing/labSteps')).toContain('○');
    await page.keyboard.press('Enter');
  },
  Plank: async () => {
    await tap('left', 1);
    await tap('right', 2);
  },
  Figures: async () => {
    for (const button of ['btnWave', 'btnSpeak', 'btnMood', 'btnWave']) await tap(button, 2);
  },
  Hole: async () => {
    await tap('btnFree');
    await tap('btnCovered');
  },
  Picture: () => expect.poll(() => hand.text('Picture/labSteps')).toContain('✓'),
};

test.for(Object.entries(plays))('the sample %s passes', async ([name, play], { onTestFailed }) => {
  // the next one begins anew
  onTestFailed(open);
  await tap(`btn${name}`);
  await expect.poll(() => hand.isShown(name)).toBe(true);
  await hand.run(0.5);
  await play();
  expect(await hand.text(`${name}/labSteps`)).not.toContain('○');
  await tap(`${name}/btnBack`);
  await expect.poll(() => hand.isShown('Samples')).toBe(true);
  expect(complaints).toEqual([]);
});

/** Runs code in the page, with all that the engine exports as `engine`. */
const evaluate = <T>(code: string) => page.evaluate<T>(`import('/src/engine/index.ts').then(async engine => ${code})`);

test('what is no picture or no sound costs one line each', async () => {
  await tap('menu');
  await evaluate(`engine.assets.loadPicture('assets/samples/page.ts')`);
  const play = `engine.sound.playEffect({ assetPath: 'Sound/bell', url: 'assets/samples/page.ts', seconds: 1 })`;
  const id = await evaluate<number>(play);
  await vi.waitUntil(() => complaints.length === 2, { timeout: 10_000 });
  expect(await evaluate(`engine.sound.isPlaying(${id})`)).toBe(true);
  // The clip is given as 1 second long, so 1.1 is past its end, though its file holds no sound.
  await hand.run(1.1);
  expect(await evaluate(`engine.sound.isPlaying(${id})`)).toBe(false);
  // A second try at the same broken sound must add no third line.
  await evaluate(play);
  await hand.run(1.1);
  expect(complaints.splice(0).sort()).toEqual([
    expect.stringContaining('The sound "Sound/bell" can\'t be played'),
    expect.stringContaining('What lies at assets/samples/page.ts is no picture'),
  ]);
});

test('the picture comes back after the drawing context was lost', async () => {
  const before = await page.screenshot();
  await page.evaluate(async () => {
    const canvas = document.querySelector('canvas')!;
    const tool = canvas.getContext('webgl2')!.getExtension('WEBGL_lose_context')!;
    const heard = (name: string) =>
      new Promise(done => canvas.addEventListener(name, () => setTimeout(done), { once: true }));
    // Listening starts before the loss, so the event can't slip by; the timeout in `heard` lets
    // the other listeners finish first.
    const lost = heard('webglcontextlost');
    tool.loseContext();
    await lost;
    const restored = heard('webglcontextrestored');
    tool.restoreContext();
    await restored;
  });
  await vi.waitUntil(async () => before.equals(await page.screenshot()), { timeout: 10_000 });
  expect(complaints.splice(0)).toEqual([expect.stringContaining('The drawing context was lost')]);
});

test('the picture turns sharp on a finer monitor', async () => {
  const { width, height } = page.viewportSize()!;
  const pixels = () => page.evaluate(() => document.querySelector('canvas')!.width);
  const before = await pixels();
  // The page was opened at a factor of 1, so a canvas 400 wide must go to 800 and then back to
  // 400.
  for (const deviceScaleFactor of [2, 1]) {
    await fingers.send('Emulation.setDeviceMetricsOverride', { width, height, deviceScaleFactor, mobile: true });
    await expect.poll(pixels, { timeout: 10_000 }).toBe(before * deviceScaleFactor);
  }
});
