/*
 * Checks how `ImageManager` gives up on a picture, both where requests may hang and elsewhere.
 * `assets.loadPicture` is replaced and the clock moved by hand, so the tests count requests and
 * callbacks at exact times.
 */
import { expect, test, vi } from 'vitest';
import { assets, clock } from '#engine';
import { expectErrors } from '../../../tests/log.ts';
import { playHall } from '../../../tests/play.ts';
import { qel } from '../core/qel.ts';
import { ImageManager } from './ImageManager.ts';

test('on a host where requests hang, one is begun anew three times and then fails, once', async () => {
  await playHall();
  vi.spyOn(qel.Platform, 'mayRequestsHang').mockReturnValue(true);
  const load = vi.spyOn(assets, 'loadPicture').mockImplementation(() => {});
  const done = vi.fn();
  ImageManager.instance.setNetWorkTexture2D('res/slow.png', null, done);
  // Requests begin at 0, 5000, 10000 and 15000 ms, which makes four; the last one's patience ends
  // at 20000.
  clock.advance(19_999);
  expect([load.mock.calls.length, done.mock.calls.length]).toEqual([4, 0]);
  expectErrors('因图片请求连续多次失败');
  clock.advance(1);
  // Answers to requests already dropped must not reach `done` a second time.
  for (const [, answer] of load.mock.calls) answer!(new Error('late'), null);
  expect(done.mock.calls.map(([error]) => error.message)).toEqual(['Load image ( res/slow.png ) failed']);
});

test('elsewhere a level waits for one that hangs, and not for three', async () => {
  await playHall();
  expectErrors('因图片请求连续多次失败');
  // The failure comes after 15000 ms, beyond the patience of 5000, so the first try is also the
  // last.
  vi.spyOn(assets, 'loadPicture').mockImplementation((_, answer) =>
    clock.after(15_000, () => answer!(new Error('silence'), null)),
  );
  const done = vi.fn();
  ImageManager.instance.setNetWorkTexture2D('res/silent.png', null, done);
  clock.advance(15_000);
  expect(done).toHaveBeenCalledOnce();
});
