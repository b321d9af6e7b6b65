/*
 * Runs a small HTTP server that takes the client's requests, deciphers them, notes them in `heard`
 * and answers. A login makes the token and session that later calls have to show. Tests steer it
 * through `account`, `replies` and `faults`, which are read anew for each request, so a change
 * counts from the next one on. Faults of the connection are dealt with in the server, refusals by
 * code in replyTo.
 */
import { createHash } from 'node:crypto';
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { onTestFinished } from 'vitest';
import { XXTEA } from '#sdk/client/SdkCipher.ts';
import type { Fields } from './fakeHost.ts';

const headerNames = `platform brand model language chn pixel-ratio screen-width screen-height window-width window-height
  status-bar-height font-size-setting tt-ver os-ver sdk-ver app-env app-env-ver app-env-sdk-ver app-env-name
  channel-class channel-entry network app-ver prax-ver debug referrer-info scene mp-query dk dv ev`.split(/\s+/);

/** A code to refuse with, or what else goes wrong. */
type Fault = number | 'silence' | 'garble' | 'cut';

/** Stands in for the publisher's service, on this machine, until the test ends. Paths go without their "/api/". */
export const startService = async (conf: Fields = {}) => {
  let logins = 0;
  const service = {
    url: '',
    /** What is valid at the moment. */
    token: '',
    session: '',
    /** Goes with the login and the session's check. */
    account: {
      hashed_uid: 'u1',
      asset: { version: 5, ext: { cloud: 5 } },
      conf: { share_conf: [], game_conf: [], ad_conf: [], loc_conf: [], ...conf },
    } as Fields,
    heard: [] as { path: string; headers: Fields; body: Fields }[],
    /** The data of the replies, instead of none. */
    replies: { 'game/share/params': { query: 'title=t' } } as Fields,
    faults: {} as Record<string, Fault>,
    bodies: (path: string): Fields[] => service.heard.filter(it => it.path === path).map(it => it.body),
    /** The entries of the statistics' events of one kind. */
    events: (id: string): Fields[] => service.bodies('stat/event').flatMap(it => (it.event_id === id ? it.data : [])),
  };

  // The usual answers, some of which change the state. One runs only if the path has neither a
  // numeric fault nor an entry in `replies`.
  const own: Record<string, (body: Fields) => unknown> = {
    'auth/toutiao/login_v2': () => {
      // The counter makes each login differ, so the token and session of an earlier one are
      // refused with 401.
      Object.assign(service, { token: `secretToken${++logins}`, session: `secretS${logins}secretSessionEnd` });
      return { ...service.account, token: service.token, session: service.session };
    },
    'auth/check_session/v2': () => ({ ...service.account, ttl: 60 }),
    'auth/session_key/refresh': () => ({ token: (service.token += 'r') }),
    'user/asset': () => service.account.asset,
    'user/asset/update': ({ version, ext }) => void (service.account.asset = { version, ext }),
  };
  const replyTo = (path: string, { method, headers }: IncomingMessage, body: Fields): Fields => {
    const isDebug = path === 'stat/report_debug_info';
    // Node gives header names in lower case, which is why the list is written so.
    const missing = (isDebug ? ['chn'] : headerNames).filter(name => !(name in headers));
    if (missing.length || !body.t) return { c: 400, m: `${missing}` };
    // These need no token: the debug report, whatever is read with GET, and the login, which only
    // creates one.
    const isOpen = isDebug || method === 'GET' || path === 'auth/toutiao/login_v2';
    if (!isOpen && (body.token !== service.token || `${headers.dk}${headers.dv}` !== service.session))
      return { c: 401 };
    const fault = service.faults[path];
    // With no data from either source `d` is undefined, and JSON leaves it out: {"c":0}.
    return typeof fault === 'number' ? { c: fault, m: 'no' } : { c: 0, d: service.replies[path] ?? own[path]?.(body) };
  };

  const server = createServer(async (request, response) => {
    // The caller's page has another origin, so a browser asks with OPTIONS first and needs these
    // headers on the real reply too.
    for (const name of ['Origin', 'Headers']) response.setHeader(`Access-Control-Allow-${name}`, '*');
    if (request.method === 'OPTIONS') return response.end();
    const { pathname, searchParams } = new URL(request.url!, service.url);
    const { chn, dk, dv } = request.headers;
    // The first 16 of the 32 hex digits, in capitals. The client must come to the same key from
    // the same three headers, or neither side can read the other.
    const key = createHash('md5').update(`${chn}${dk}${dv}`).digest('hex').toUpperCase().slice(0, 16);
    const sent = request.method === 'GET' ? Object.fromEntries(searchParams) : JSON.parse(await text(request));
    const isEnciphered = typeof sent.data === 'string';
    const body = isEnciphered ? JSON.parse(XXTEA.decryptFromBase64(sent.data, key)) : sent;
    const path = pathname.replace('/api/', '');
    // Noted before any fault strikes, so a test also sees requests that were never answered.
    service.heard.push({ path, headers: request.headers, body });
    const fault = service.faults[path];
    // Leaves the request open, so that the caller runs into its own time limit.
    if (fault === 'silence') return;
    if (fault === 'cut') return response.destroy();
    const reply = JSON.stringify(replyTo(path, request, body));
    if (!isEnciphered || path === 'req_decode') return response.end(reply);
    // A garbled reply is well enciphered, but with a key that the client doesn't have.
    response.end(JSON.stringify({ data: XXTEA.encryptToBase64(reply, fault === 'garble' ? 'another key' : key) }));
  });
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve));
  service.url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  // Requests left in silence still hold their connections, and close() alone would wait for them.
  onTestFinished(() => void server.close().closeAllConnections());
  return service;
};

export type Service = Awaited<ReturnType<typeof startService>>;
