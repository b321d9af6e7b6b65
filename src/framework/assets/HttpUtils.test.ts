/*
 * Checks `HttpUtils.get2` against a fake `http.fetch` and a clock moved by hand, so no network or
 * real waiting is involved. Both callbacks write into one shared list, whose order and length show
 * which of them ran and how often.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { clock, http } from '#engine';
import { expectErrors } from '../../../tests/log.ts';
import { HttpUtils } from './HttpUtils.ts';

const realFetch = http.fetch;
const heard: string[] = [];
const ask = () =>
  HttpUtils.get2(
    'prices.json',
    text => heard.push(text),
    () => heard.push('failed'),
  );

beforeEach(() => {
  // Emptied in place, because the callbacks in `ask` hold this very array.
  heard.length = 0;
  clock.byHand();
});
afterEach(() => {
  http.fetch = realFetch;
});

test('only a full answer counts', async () => {
  expectErrors('参数获取失败');
  http.fetch = async () => new Response('{}');
  await ask();
  http.fetch = async () => new Response(null, { status: 304 });
  await ask();
  expect(heard).toEqual(['{}', 'failed']);
});

test('gives up after 5 seconds and ignores what comes later', async () => {
  expectErrors('参数获取失败');
  let answer = (_: Response) => {};
  http.fetch = () => new Promise(resolve => (answer = resolve));
  const asked = ask();
  clock.advance(4999);
  await Promise.resolve();
  expect(heard).toEqual([]);
  clock.advance(1);
  await asked;
  // The request was settled at 4999 + 1 = 5000 ms, so this answer must add nothing.
  answer(new Response('late'));
  await new Promise(setImmediate);
  expect(heard).toEqual(['failed']);
});
