/*
 * Runs the file loading against a replaced `fetch` that either sends bytes by a timetable or gives
 * listed answers in turn. Faked timers let minutes pass at once, so the limit on silence can be
 * measured to the second. The last test needs no `fetch` and checks how `once` forgets a failure.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { fetchFile, Missing, once } from './files.ts';

/** A server that sends a byte of a file at each of these seconds; one without an end goes on for good. */
const serve = (files: Record<string, { at: number[]; ends?: boolean }>): void => {
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, request) => {
    const { at, ends = true } = files[url as string];
    const body = new ReadableStream({
      start(stream) {
        // The fake has to end its own stream on an abort, or the reader would wait for good.
        // Passing on the reason keeps the error's class, by which `fetchFile` decides not to ask
        // again.
        request!.signal!.addEventListener('abort', () => stream.error(request!.signal!.reason));
        for (const seconds of at) setTimeout(() => stream.enqueue(new Uint8Array(1)), 1000 * seconds);
        if (ends) setTimeout(() => stream.close(), 1000 * Math.max(...at));
      },
    });
    return new Response(body);
  });
};
const every = (seconds: number, until: number) => Array.from({ length: until / seconds }, (_, i) => (i + 1) * seconds);

beforeAll(() => void vi.useFakeTimers());
afterAll(() => void vi.useRealTimers());

// Silence is counted once a second. The byte at 8 is noticed by the count at 9, and fifteen silent
// counts later it is 24. Bytes of any file end the silence for all, so the file that comes at 60
// outlasts the limit thanks to the other's bytes up to 50.
test.each<[what: string, files: Parameters<typeof serve>[0], comes: string]>([
  ['from which nothing comes', { it: { at: [], ends: false } }, 'failed after 15'],
  ['that stops on the way', { it: { at: [4, 8], ends: false } }, 'failed after 24'],
  ['that keeps coming', { it: { at: every(10, 100) } }, 'whole after 100'],
  ['that waits for others', { it: { at: [60] }, other: { at: every(10, 50) } }, 'whole after 60'],
])('a file %s', async (_, files, comes) => {
  serve(files);
  const begin = performance.now();
  const after = (how: string) => () => `${how} after ${Math.round((performance.now() - begin) / 1000)}`;
  // Requests go out for all the files, but only the first one's outcome is kept.
  const [it] = Object.keys(files).map(url => fetchFile(url, file => file.size).then(after('whole'), after('failed')));
  await vi.advanceTimersByTimeAsync(120_000);
  expect(await it).toBe(comes);
});

const [whole, half] = ['the whole text', 'the who'];

// A string is a body sent with success, a number a bare status. There are as many answers as
// requests expected: 429 and 503 must not lead to a second one.
test.each<[what: string, answers: (string | number)[], comes: string]>([
  ['has', [whole], whole],
  ['had only in part', [half, whole], whole],
  ["didn't have yet", [404, whole], whole],
  ["doesn't have", [404, 404], 'missing'],
  ["keeps for others, as some do with what isn't there", [403, 403], 'missing'],
  ['has broken', [half, half], 'failed'],
  ['gives only to those who ask less', [429], 'failed'],
  ['can give to nobody now', [503], 'failed'],
])('a file that the server %s', async (_, answers, comes) => {
  const asked: (RequestCache | undefined)[] = [];
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
    // `push` answers the new length, so the first request takes answer 0 while its cache mode is
    // noted.
    const answer = answers[asked.push(request!.cache) - 1];
    return typeof answer === 'string' ? new Response(answer) : new Response('', { status: answer });
  });
  const read = async (file: Blob) => {
    const text = await file.text();
    if (text !== whole) throw new Error(text);
    return text;
  };
  const found = await fetchFile('it', read).catch(error => (error instanceof Missing ? 'missing' : 'failed'));
  // what is wrong may lie in the browser's cache
  expect([asked, found]).toEqual([[undefined, 'reload'].slice(0, answers.length), comes]);
});

test('a request that was dropped and fails late leaves the next one alone', async () => {
  const known = new Map<string, Promise<string>>();
  let fail = (_: Error) => {};
  const dropped = once(known, 'it', () => new Promise((_, refuse) => (fail = refuse)));
  known.delete('it');
  const next = once(known, 'it', async () => 'picture');
  fail(new Error('offline'));
  // Waiting here also lets the clean-up inside `once` run, which was attached earlier. It must
  // compare promises, not just addresses, or it would delete the newer entry.
  await expect(dropped).rejects.toThrow();
  expect(known.get('it')).toBe(next);
});
