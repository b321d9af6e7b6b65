/*
 * Runs the storage against maps in place of the device, with places that refuse or lose changes
 * after a set number of them. Most tests follow one pattern: set texts, flush, then look both at
 * what the storage answers and at what the map really holds, since the two differ while something
 * waits. A new start of the page is played by a reset and a claim over the same map. The last test
 * is about requests and has nothing to do with storage.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { deviceWith } from '../../tests/device.ts';
import { clock, http, loop, report, storage } from './index.ts';
import { partOf } from './storage.ts';

const { place } = storage;
afterEach(() => {
  // The reset also clears the place, so it must come before the real one is put back; the other
  // way round it would wipe that.
  storage.reset();
  storage.place = place;
});

test('full storage keeps the game going, is announced once each time, and takes what fits again', () => {
  const texts = new Map<string, string>();
  let isFull = false;
  storage.place = {
    ...deviceWith(texts),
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
  // Two changed texts go out as one text first, and that is already refused, so neither key is
  // touched and "save" stays old on the device.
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
  isFull = true;
  // The write that succeeded in between has ended the refusal, so the first of these is announced
  // again; the second finds it already told.
  for (const text of ['never', 'nor this']) {
    storage.set('save', text);
    loop.step(0.1);
  }
  expect(told).toHaveBeenCalledTimes(2);
  error.mockRestore();
});

/** A place that lets through so many changes; from then on it refuses them, or the page has ended. */
const upTo = (changes: number, texts: Map<string, string>, isRefused: boolean) => {
  let left = changes;
  const change =
    <A extends unknown[]>(make: (...args: A) => void) =>
    (...args: A): void => {
      // Only setting and removing are counted; reading and clearing go through untouched. Without
      // a refusal a change is lost in silence, as it is when the page has ended.
      if (left-- > 0) make(...args);
      else if (isRefused) throw new Error('full');
    };
  const { setItem, removeItem, ...rest } = deviceWith(texts);
  return { ...rest, setItem: change(setItem), removeItem: change(removeItem) };
};

// The whole save takes five changes: the common text, money, shops, the removal of note, and the
// removal of the common text. So 0 to 5 break it off at every point, and from the first change on
// the new state must be found.
test.for([0, 1, 2, 3, 4, 5].flatMap(changes => [false, true].map(isRefused => ({ changes, isRefused }))))(
  'a save that ends after $changes changes is found whole (refused: $isRefused)',
  ({ changes, isRefused }) => {
    vi.spyOn(report, 'error').mockImplementation(() => {});
    const before = { money: '500', note: 'old', shops: '[]' };
    const texts = new Map(Object.entries(before));
    storage.place = upTo(changes, texts, isRefused);
    storage.set('money', '0');
    storage.set('shops', () => '["fish"]');
    storage.remove('note');
    storage.flush();

    const found = changes ? { money: '0', shops: '["fish"]' } : before;
    // the next start is broken off too
    for (const room of [changes + 1, Number.POSITIVE_INFINITY]) {
      // Without a place the reset forgets only what is in memory; with one it would clear the
      // texts that the next start is to find.
      storage.place = null;
      storage.reset();
      // The claim spends two changes on the page's mark. With 3 changes before, the room is 4,
      // which leaves two for the save: the common text again and the removal of note, but not the
      // last removal.
      storage.place = upTo(room, texts, isRefused);
      storage.claim();
      expect(Object.fromEntries(storage.keys().map(key => [key, storage.get(key)]))).toEqual(found);
      storage.flush();
    }
    texts.delete('page');
    expect(Object.fromEntries(texts)).toEqual(found);
  },
);

test('what was undone while the device refused it does not come back', () => {
  vi.spyOn(report, 'error').mockImplementation(() => {});
  const texts = new Map([['money', '500']]);
  storage.place = upTo(2, texts, true);
  storage.set('money', '0');
  storage.set('shops', '["fish"]');
  storage.flush();
  storage.place = deviceWith(texts);
  storage.set('money', '500');
  // The common text on the device still holds the fish. Although only money differs now, it is
  // written anew and then removed, or the next start would bring the shops back.
  storage.remove('shops');
  storage.flush();
  expect(Object.fromEntries(texts)).toEqual({ money: '500' });
});

test('a broken-off save that nobody can read costs one line', () => {
  const error = vi.spyOn(report, 'error').mockImplementation(() => {});
  const texts = new Map([
    ['money', '500'],
    ['changes', '[["money","0"],["sho'],
  ]);
  storage.place = deviceWith(texts);
  storage.claim();
  expect([storage.get('money'), storage.keys()]).toEqual(['500', ['money']]);
  // The claim notes that a save is half written before it parses the text, so this flush removes
  // the broken text although no change waits.
  storage.flush();
  expect([texts.has('changes'), error.mock.calls.length]).toEqual([false, 1]);
});

test('a page that a later one took over from writes nothing more, by any way', () => {
  const texts = new Map<string, string>();
  storage.place = deviceWith(texts);
  storage.claim();
  // Clearing takes the page's mark away too, and the claim is made again with the same mark;
  // otherwise the page would count as taken.
  storage.clear();
  expect(storage.setAll({ money: '500' })).toBe(true);
  expect([texts.get('money'), storage.isTaken]).toEqual(['500', false]);
  texts.set('page', 'the later one').set('money', '900');
  const left = new Map(texts);
  storage.set('money', '501');
  storage.flush();
  expect(storage.setAll({ money: '502' })).toBe(false);
  storage.clear();
  expect([texts, storage.isTaken]).toEqual([left, true]);
});

test.each([
  ['has no room for it', 1, null],
  ['lets nothing be changed', 0, 'the older one'],
])('a device that %s: the page plays on without its mark, until there is a later one', (_, changes, left) => {
  const texts = new Map([['page', 'the older one']]);
  storage.place = upTo(changes, texts, true);
  // With one change the old mark goes and none takes its place, so the page remembers null. With
  // none the old mark stays and is remembered as its own. Either way only a different mark later
  // on means that the page is taken.
  storage.claim();
  expect([storage.place.getItem('page'), storage.isTaken]).toEqual([left, false]);
  texts.set('page', 'the later one');
  expect(storage.isTaken).toBe(true);
});

test.for([1, 3, Number.POSITIVE_INFINITY])(
  'of a storage that pages share the game keeps to its own part, which begins with an older save (changes let through: %s)',
  changes => {
    vi.spyOn(report, 'error').mockImplementation(() => {});
    const shops = JSON.stringify({ original: {}, secret: { info: 'fish'.repeat(100) } });
    // an imported one
    const goods = JSON.stringify({ secret: { info: 'rice'.repeat(100) } });
    const texts = new Map(
      Object.entries({ money: '500', note: 'old', shops, goods, changes: '[["money","0"],["note",null]]' }),
    );
    // other games'
    texts.set('photos', 'x'.repeat(1_000_000)).set('chats', JSON.stringify({ read: 'hello'.repeat(100) }));
    const start = (device = deviceWith(texts)) => {
      storage.place = null;
      storage.reset();
      storage.place = partOf(device);
      storage.claim();
      return Object.fromEntries(storage.keys().map(key => [key, storage.get(key)]));
    };
    // Has the form of a mark, digits and a number, so the older version's page loses it. "the
    // third" below has not, and is left to whoever wrote it.
    texts.set('page', '1700000000000 12.5');
    // a start that finds no room, or is broken off
    expect(start(upTo(changes, texts, true))).toEqual({ money: '0', shops, goods });
    expect(start()).toEqual({ money: '0', shops, goods });
    // the older version gives way, and other games may have such a text
    expect(texts.has('page')).toBe(false);
    texts.set('page', 'the third');
    expect(storage.isTaken).toBe(false);

    // Only names with the prefix go, and the mark is set again at once. As the part is then not
    // empty, the next start doesn't inherit the older save a second time.
    storage.clear();
    expect([start(), texts.get('money'), texts.get('page')]).toEqual([{}, '500', 'the third']);
  },
);

test('a request answers once, also when nothing comes', async () => {
  clock.byHand(0);
  const { fetch } = http;
  http.fetch = async url => {
    if (url === 'never') return new Promise(() => {});
    if (url === 'broken') throw new TypeError('no network');
    return new Response('hello', { status: 404 });
  };
  // Asked before the clock moves, so that its 5 seconds run out; its fetch never settles, and only
  // the time limit can answer.
  const late = http.request('never', { seconds: 5 });
  clock.advance(5000);
  expect(await Promise.all([late, http.request('broken'), http.request('found')])).toEqual([
    { status: 0, text: '' },
    { status: 0, text: '' },
    { status: 404, text: 'hello' },
  ]);
  http.fetch = fetch;
});
