import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { fetchFile } from './files.ts';

/** A server that sends a byte of a file at each of these seconds; one without an end goes on for good. */
const serve = (files: Record<string, { at: number[]; ends?: boolean }>): void => {
  vi.spyOn(globalThis, 'fetch').mockImplementation(async (url, request) => {
    const { at, ends = true } = files[url as string];
    const body = new ReadableStream({
      start(stream) {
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

test.each<[what: string, files: Parameters<typeof serve>[0], comes: string]>([
  ['from which nothing comes', { it: { at: [], ends: false } }, 'failed after 15'],
  ['that stops on the way', { it: { at: [4, 8], ends: false } }, 'failed after 24'],
  ['that keeps coming', { it: { at: every(10, 100) } }, 'whole after 100'],
  ['that waits for others', { it: { at: [60] }, other: { at: every(10, 50) } }, 'whole after 60'],
])('a file %s', async (_, files, comes) => {
  serve(files);
  const begin = performance.now();
  const after = (how: string) => () => `${how} after ${Math.round((performance.now() - begin) / 1000)}`;
  const [it] = Object.keys(files).map(url => fetchFile(url).then(after('whole'), after('failed')));
  await vi.advanceTimersByTimeAsync(120_000);
  expect(await it).toBe(comes);
});
