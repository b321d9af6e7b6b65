/*
 * Checks two builds inside a fake host: the plain one must hold no foreign modules and make no
 * outside requests, and the edition must log in and report. One browser serves both tests, while
 * `openHall` gives each its own server and page, closed when the test finishes. It sets up
 * listeners, routes and the fake host before it loads the page, so nothing early is missed.
 */
import { preview } from 'vite';
import { afterAll, beforeAll, expect, onTestFinished, test } from 'vitest';
import { type Game, openGame } from '../tools/browser.ts';
import { readChunks } from '../tools/chunks.ts';
import { stands } from './built.ts';
import { fakeHost } from './hosts/fakeHost.ts';
import { startService } from './hosts/service.ts';
import { builtEdition } from './hosts/settings.ts';
import { savedAt } from './saves.ts';

let game: Game;
beforeAll(async () => {
  game = await openGame();
});
afterAll(() => game?.close());

/** Opens a built game inside a fake TT host, and waits for its hall. `elsewhere` is what it asks other addresses for. */
const openHall = async (outDir: string, service = '') => {
  const server = await preview({ build: { outDir }, preview: { host: '127.0.0.1', port: 0 }, logLevel: 'warn' });
  const root = server.resolvedUrls!.local[0];
  const page = await game.browser.newPage({ userAgent: 'Android MiniGame', viewport: { width: 390, height: 844 } });
  onTestFinished(() => page.close().then(() => server.close()));
  // The listeners go on filling both lists after they are returned, so a test sees what has
  // arrived by the time it looks.
  const [errors, elsewhere]: string[][] = [[], []];
  page.on('pageerror', error => errors.push(error.message));
  page.on(
    'request',
    request => /^(data|blob):/.test(request.url()) || request.url().startsWith(root) || elsewhere.push(request.url()),
  );
  // The browser answers this address itself; the header lets the page read an answer from another
  // origin.
  await page.route('https://login.test/**', route =>
    route.fulfill({
      json: { code: '200', data: { openid: 'open7' } },
      headers: { 'access-control-allow-origin': '*' },
    }),
  );
  // `fakeHost` enters the page as source text, so it can use nothing from around it in its own
  // module.
  await page.addInitScript(`
    Object.assign(localStorage, ${JSON.stringify(savedAt())});
    globalThis.fake = (${fakeHost})({ service: '${service}' });
    globalThis.tt = fake.host;`);
  await page.goto(root);
  await stands(page, 'Main2Scene');
  return { page, errors, elsewhere };
};

test('the plain page holds no client and no edition, and talks to nobody, even inside a host', async () => {
  const chunks = readChunks();
  // Only folders below these two match: `src/sdk/a/b.ts` is foreign, `src/sdk/a.ts` is not.
  const foreign = /^src\/sdk\/\w+\/|^src\/host\/editions\/\w+\/|@noble/;
  expect(Object.values(chunks).flatMap(({ modules }) => modules.filter(id => foreign.test(id)))).toEqual([]);

  const { page, errors, elsewhere } = await openHall('dist');
  expect([errors, elsewhere]).toEqual([[], []]);
  expect(await page.evaluate(`[typeof ZindoSDK, fake.called('request'), fake.called('login')]`)).toEqual([
    'undefined',
    [],
    [],
  ]);
});

test('the TT edition logs in, reaches the hall and reports', async () => {
  const service = await startService();
  const { page, errors } = await openHall(builtEdition, service.url);
  await expect.poll(() => service.events('USER_ACTION').map(it => it.ext.guide_id), { timeout: 9000 }).toContain(11);
  expect(await page.evaluate('fake.stored.user.token')).toBe(service.token);
  // `open7` comes from the login answer routed in `openHall`, so finding it in the logs shows that
  // the answer was used.
  expect(await page.evaluate('fake.logs.map(it => it.data.openid)')).toContain('open7');
  expect(errors).toEqual([]);
});
