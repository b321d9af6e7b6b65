/*
 * Follows pages through unpacking, freeing and failure, with stubbed bitmaps and no renderer. As
 * nothing uploads the bitmaps, a page keeps its own until the budget or a test frees it, and
 * `close` tells when that happened. The budget and the mark that makes `isComplete` look again are
 * shared by all pages, so the order of calls within a test matters.
 */
import { Texture } from 'pixi.js';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { pictureBudget } from '../budget.ts';
import { report } from '../log.ts';
import { isComplete, Page, unpackShown } from './page.ts';
import { Piece, View } from './view.ts';

/**
 * One mock for all tests, because `discard` keeps the first context it gets.
 */
const drawImage = vi.fn();
beforeEach(() => {
  vi.stubGlobal('document', { createElement: () => ({ getContext: () => ({ drawImage }) }) });
});
afterEach(() => {
  pictureBudget.freeAll();
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

/** A view with a picture of which two fit the budget. */
const place = (stage: View) => {
  const close = vi.fn();
  const decode = vi.fn(async () => ({ close }) as unknown as ImageBitmap);
  // 1000 × limit / 10,000 × 4 bytes is 0.4 of the limit: two pages take 0.8, three would take 1.2.
  const page = new Page({ width: 1000, height: pictureBudget.limit / 10_000 }, decode);
  const piece = new Piece();
  piece.texture = new Texture({ source: page });
  const view = stage.addChild(new View());
  view.show([piece]);
  return { view, piece, page, decode, close };
};

test('only what is shown is unpacked, and what was freed is waited for when it comes back', async () => {
  const stage = new View();
  const places = [place(stage), place(stage), place(stage)];
  const [home, street] = places;
  const go = (to: typeof home) => {
    for (const { view } of places) view.visible = view === to.view;
    return unpackShown(stage);
  };
  await go(home);
  expect(street.decode).not.toHaveBeenCalled();
  for (const next of places) await go(next);
  expect(places.map(({ close }) => close.mock.calls.length)).toEqual([1, 0, 0]);
  // else Safari would keep its memory
  expect(drawImage.mock.calls.length).toBe(1);
  // Its page is still unpacked, so there is nothing to wait for.
  expect(go(street)).toBeNull();

  // no node comes or goes: a sprite takes a picture that was freed
  street.piece.texture = home.piece.texture;
  street.view.show(street.view.pieces);
  // This call also starts the unpacking; `unpack` below joins the one under way.
  expect(isComplete(stage)).toBe(false);
  await home.page.unpack();
  expect(isComplete(stage)).toBe(true);
  expect(pictureBudget.bytes).toBeLessThanOrEqual(pictureBudget.limit);
});

test('what a camera has taken a picture of is still waited for', () => {
  const stage = new View();
  const inner = stage.addChild(new View());
  const { view } = place(inner);
  for (const group of [stage, inner]) {
    group.enableRenderGroup();
    group.renderGroup.structureDidChange = false;
  }
  view.visible = false;
  unpackShown(stage);
  // Cleared again, so that only the change of `visible` below is left to be found, and that marks
  // the inner group alone.
  stage.renderGroup.structureDidChange = inner.renderGroup.structureDidChange = false;
  view.visible = true;
  expect(isComplete(stage)).toBe(false);
});

test('a page that is freed while it is unpacked keeps no pixels', async () => {
  const { page, close } = place(new View());
  const unpacking = page.unpack();
  // Freeing forgets the promise under way, so the bitmap that arrives later is discarded instead
  // of kept.
  page.free();
  await unpacking;
  expect([page.isReady, close.mock.calls.length]).toEqual([false, 1]);
});

test("a page that can't be unpacked stops no frame, and is tried again", async () => {
  const said = vi.spyOn(report, 'error').mockImplementation(() => {});
  const stage = new View();
  const { page, decode } = place(stage);
  decode.mockRejectedValueOnce(new Error('no memory'));
  await unpackShown(stage);
  // A failed page counts as ready, otherwise the stage would wait for it for ever.
  expect(isComplete(stage)).toBe(true);
  expect(said).toHaveBeenCalledOnce();
  // After the pause of a second the failed attempt is forgotten, but it takes a call of
  // `isComplete` to start the next, so the poll itself drives it.
  await expect.poll(() => isComplete(stage) && page.bitmap, { timeout: 5000 }).toBeTruthy();
});
