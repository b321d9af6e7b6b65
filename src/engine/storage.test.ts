import { afterEach, expect, test, vi } from 'vitest';
import { clock, http, loop, report, storage } from './index.ts';

const { place } = storage;
afterEach(() => {
  storage.reset();
  storage.place = place;
});

const around = (texts: Map<string, string>): NonNullable<typeof place> => ({
  getItem: key => texts.get(key) ?? null,
  setItem: (key, text) => void texts.set(key, text),
  removeItem: key => void texts.delete(key),
  clear: () => texts.clear(),
  key: index => [...texts.keys()][index] ?? null,
});

test('full storage keeps the game going, is announced once, and takes what fits again', () => {
  const texts = new Map<string, string>();
  let isFull = false;
  storage.place = {
    ...around(texts),
    setItem: (key, text) => {
      if (isFull) throw new Error('full');
      texts.set(key, text);
    },
  };
  const told = vi.fn();
  const error = vi.spyOn(report, 'error').mockImplementation(() => {});
  loop.events.on('storage-full', told);
  storage.set('save', 'old');
  loop.step(0.1);
  isFull = true;
  storage.set('save', () => 'new');
  storage.set('other', 'text');
  loop.step(0.1);
  expect([storage.get('save'), texts.get('save'), told.mock.calls.length, error.mock.calls.length]).toEqual([
    'new',
    'old',
    1,
    1,
  ]);
  isFull = false;
  storage.set('save', 'newest');
  loop.step(0.1);
  expect([texts.get('save'), texts.get('other')]).toEqual(['newest', 'text']);
  storage.remove('other');
  expect(storage.get('other')).toBeNull();
  error.mockRestore();
});

test('a page that a later one took over from writes nothing more', () => {
  const texts = new Map<string, string>();
  storage.place = around(texts);
  storage.claim();
  storage.clear();
  storage.set('money', '500');
  storage.flush();
  expect([texts.get('money'), storage.isTaken]).toEqual(['500', false]);
  texts.set('page', 'the later one').set('money', '900');
  storage.set('money', '501');
  storage.flush();
  expect([texts.get('money'), storage.isTaken]).toEqual(['900', true]);
});

test('a request answers once, also when nothing comes', async () => {
  clock.byHand(0);
  const { fetch } = http;
  http.fetch = async url => {
    if (url === 'never') return new Promise(() => {});
    if (url === 'broken') throw new TypeError('no network');
    return new Response('hello', { status: 404 });
  };
  const late = http.request('never', { seconds: 5 });
  clock.advance(5000);
  expect(await Promise.all([late, http.request('broken'), http.request('found')])).toEqual([
    { status: 0, text: '' },
    { status: 0, text: '' },
    { status: 404, text: 'hello' },
  ]);
  http.fetch = fetch;
});
