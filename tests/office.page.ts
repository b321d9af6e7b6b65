import { afterAll, beforeAll, expect, test } from 'vitest';
import { call, type Game, openGame } from '../tools/browser.ts';
import { fetchedWith } from '../tools/chunks.ts';

let game: Game;
beforeAll(async () => {
  game = await openGame();
});
afterAll(() => game?.close());

test('real fingers win office 1', { timeout: 180_000 }, async () => {
  const errors: string[] = [];
  const page = await game.open(() => {}, '?look=level:LevelVosk2_7&still');
  page.on('pageerror', error => errors.push(error.message));
  await call(page, '/tools/look/door.ts', 'ready', 0);
  const player = <T>(name: string, ...args: unknown[]) => call<T>(page, '/tests/player.ts', name, ...args);
  const placeOf = (name: string) => player<{ x: number; y: number }>('placeOf', name);
  const tools = await page.context().newCDPSession(page);
  /** Through these points of the window. */
  const stroke = async (...points: { x: number; y: number }[]) => {
    for (const [i, point] of points.entries())
      await tools.send('Input.dispatchTouchEvent', { type: i ? 'touchMove' : 'touchStart', touchPoints: [point] });
    await tools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
    await player('run', 0.3, 0.1);
  };

  const [tray, curtain] = [await placeOf('moneyDragBox'), await placeOf('slideChuangLianBox')];
  await stroke(tray, { x: tray.x + 4, y: tray.y - 4 });
  expect(await player('text', 'labFound')).toBe('0/14');
  await stroke(curtain, { x: curtain.x - 60, y: curtain.y + 5 });
  for (const spot of 'Bed Mat Lintel Floor Woman Quilt Man Fire Shoes Poster Curtain ZhiPi SanLun Lamp'.split(' '))
    await stroke(tray, { x: tray.x, y: tray.y - 40 }, await placeOf(`box${spot}`));
  expect(await player('text', 'labFound')).toBe('14/14');
  await player('run', 3, 0.1);
  expect(await player('isShown', 'MiniGameWinPnl')).toBe(true);
  expect(errors).toEqual([]);
});

test('entering an office fetches no physics, only outlines', () => {
  const modules = fetchedWith([/^assets\/LevelPirn1\/\w+\.scene\.tsx$/, /^assets\/AllView\/MiniGameRes\/.*\.tsx$/]);
  expect(modules).toContain('src/engine/physics/collider.ts');
  expect(modules.filter(id => /planck|engine\/physics\/(body|world|\w*[jJ]oint)\.ts$/.test(id))).toEqual([]);
});
