/*
 * Checks an office in two ways: one test plays it to the win with strokes on a page, the other
 * reads which modules its scene files bring along.
 */
import { expect, test } from 'vitest';
import { fetchedWith } from '../tools/chunks.ts';
import { lookingPage } from './page.ts';

const open = lookingPage();

test('a real finger wins office 1', async () => {
  const { errors, text, isShown, placeOf, stroke, run } = await open('level:LevelVosk2_7');
  const [tray, curtain] = [await placeOf('moneyDragBox'), await placeOf('slideChuangLianBox')];
  await stroke(tray, { x: tray.x + 4, y: tray.y - 4 });
  // The short stroke of 4 units each way must not count as a find.
  expect(await text('labFound')).toBe('0/14');
  await stroke(curtain, { x: curtain.x - 60, y: curtain.y + 5 });
  // Fourteen names, matching the 14 on the label.
  for (const spot of 'Bed Mat Lintel Floor Woman Quilt Man Fire Shoes Poster Curtain ZhiPi SanLun Lamp'.split(' '))
    await stroke(tray, { x: tray.x, y: tray.y - 40 }, await placeOf(`box${spot}`));
  expect(await text('labFound')).toBe('14/14');
  await run(3);
  expect(await isShown('MiniGameWinPnl')).toBe(true);
  expect(errors).toEqual([]);
});

test('entering an office fetches no physics, only outlines', () => {
  const modules = fetchedWith([/^assets\/LevelPirn1\/\w+\.scene\.tsx$/, /^assets\/AllView\/MiniGameRes\/.*\.tsx$/]);
  // Proves that the list is filled, so that the empty result below means something.
  expect(modules).toContain('src/engine/physics/collider.ts');
  expect(modules.filter(id => /planck|engine\/physics\/(body|world|\w*[jJ]oint)\.ts$/.test(id))).toEqual([]);
});
