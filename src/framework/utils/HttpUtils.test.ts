/*
 * Checks get2 against a real local server: which statuses count as success, and when it stops
 * waiting. Each answer is noted in one shared list, emptied before each test.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { clock } from '#engine';
import { HttpUtils } from './HttpUtils.ts';
import { Log } from './Log.ts';

let server: Server;
let address = '';
const heard: string[] = [];
const ask = (path: string) =>
  new Promise<void>(done => {
    const note = (kind: string) => (text: string) => {
      heard.push(`${kind} ${text}`);
      done();
    };
    // Either callback settles the promise, so a failure does not leave a test hanging.
    HttpUtils.get2(address + path, note('text'), note('fail'));
  });

beforeAll(async () => {
  Log.sink = () => {};
  server = createServer((request, reply) => {
    // Never answered, so that only the time limit can end the request.
    if (request.url === '/late') return;
    reply.statusCode = request.url === '/there' ? 200 : 304;
    // Sends the request's own header back, so the text '0' proves that it arrived.
    reply.end(request.url === '/there' ? request.headers['if-modified-since'] : undefined);
  });
  await new Promise<void>(done => server.listen(0, '127.0.0.1', done));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  // Ends the connection of '/late', which is still open.
  server.closeAllConnections();
  server.close();
});
beforeEach(() => {
  heard.length = 0;
});

test('only a full answer counts', async () => {
  await ask('/there');
  await ask('/unchanged');
  expect(heard).toEqual(['text 0', 'fail Not Modified']);
});

test('gives up after 5 seconds', () => {
  clock.byHand();
  // Not awaited: it settles only once the clock is moved on.
  ask('/late');
  clock.advance(4999);
  expect(heard).toEqual([]);
  clock.advance(1);
  expect(heard).toEqual(['fail ']);
});
