/*
 * Counts the frames for which the last picture is held, by running the loop until
 * `isLastPictureKept` turns false.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { assets, clock, isLastPictureKept, keepLastPicture, loop, screen } from '../index.ts';

afterEach(() => {
  screen.isDrawn = false;
  assets.reset();
});

test('the last picture stands until the next is whole, but not for ever', async () => {
  vi.spyOn(clock, 'isByHand', 'get').mockReturnValue(false);
  screen.isDrawn = true;
  const late = vi.fn();
  const framesUntil = (isWhole?: () => boolean) => {
    keepLastPicture(isWhole, late);
    let frames = 0;
    for (; isLastPictureKept(); frames++) loop.frame(1 / 20);
    return frames;
  };
  let missing = 5;
  // Two quiet frames and one for `loop.next` make 3; five calls with `missing` not yet below 0
  // make 8.
  expect([framesUntil(), framesUntil(() => --missing < 0), late.mock.calls.length]).toEqual([3, 8, 0]);
  expect([framesUntil(() => false), late.mock.calls.length]).toEqual([21, 1]);
  // a load that is answered too late
  let answer!: () => void;
  // Begun only after `keepLastPicture` has listed the earlier loads, which it doesn't wait for.
  loop.next(() => assets.answer(new Promise<void>(done => (answer = done))));
  expect(framesUntil()).toBe(21);
  answer();
  await assets.idle();
});
