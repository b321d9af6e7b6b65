/** The built game from its address to the first tap, on a slow mobile line and with nothing cached. */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname } from 'node:path';
import { brotliCompressSync } from 'node:zlib';
import type { Browser, Page } from 'playwright-core';
import { build } from 'vite';
import { savedAt } from '../../tests/saves.ts';

/**
 * The game is built, read into memory and served from there to a phone-sized page, once for a new
 * and once for a returning player. Each page reports when its first tap became possible and which
 * paths it had asked for by then. These paths are looked up among the built files, so the sizes
 * are those of the bytes that the server sends. `timeStarts` notes them beside the limits.
 */
const slowLine = { offline: false, latency: 150, downloadThroughput: 1.6e6 / 8, uploadThroughput: 750e3 / 8 };
const texts: Record<string, string> = { '.html': 'text/html', '.js': 'text/javascript' };
/**
 * The keys must be the player names that `measureStarts` gives out, since `timeStarts` looks its
 * limits up by them.
 */
export const startLimits: Record<string, { files: number; kilobytes: number; seconds: number }> = {
  new: { files: 40, kilobytes: 900, seconds: 7 },
  returning: { files: 50, kilobytes: 1100, seconds: 8 },
};
export const sum = (values: number[]) => values.reduce((all, one) => all + one, 0);

/** All files by their paths, as a good server sends them. */
export const readBuilt = (outDir: string): Map<string, Buffer> =>
  new Map(
    readdirSync(outDir, { recursive: true, encoding: 'utf8' })
      .filter(file => statSync(`${outDir}/${file}`).isFile())
      .map(file => {
        const content = readFileSync(`${outDir}/${file}`);
        // Pages and scripts are kept compressed, so their length here is already their size on the
        // line. Other files stay as they are.
        return [`/${file}`, texts[extname(file)] ? brotliCompressSync(content) : content];
      }),
  );
/**
 * A kilobyte is 1000 bytes here, and the pattern is tested against paths with a leading slash,
 * like `/sounds/x.mp3`.
 */
export const kilobytes = (files: Map<string, Buffer>, kind: RegExp): number[] =>
  [...files].filter(([path]) => kind.test(path)).map(([, { length }]) => length / 1000);

/** Inside the page: what was asked for until the scene after the launch picture stood, and when that was drawn. */
const firstTap = `(async () => {
  meter.drawNothing();
  const stood = () => performance.getEntriesByType('mark').find(({ name }) => /(?<!^MainScene) stands$/.test(name));
  const until = async holds => { while (!holds()) await new Promise(requestAnimationFrame); };
  await until(stood);
  const draws = meter.draws();
  await until(() => meter.draws() > draws);
  const files = performance.getEntriesByType('resource').filter(file => file.startTime < stood().startTime);
  return { seconds: performance.now() / 1000, paths: files.map(file => new URL(file.name).pathname) };
})()`;

export const awaitFirstTap = async (page: Page, player: string): Promise<{ seconds: number; paths: string[] }> => {
  // Closing the page makes the pending call below fail with this reason, instead of waiting
  // forever for a scene that never stands.
  const late = setTimeout(() => page.close({ reason: `The ${player} player never came to a first tap` }), 120_000);
  const tools = await page.context().newCDPSession(page);
  // `page.evaluate` would count as a tap, and bring the music
  const asked = await tools.send('Runtime.evaluate', {
    expression: firstTap,
    awaitPromise: true,
    returnByValue: true,
  });
  clearTimeout(late);
  return asked.result.value;
};

/** What a new and a returning player fetch before the first tap, and how long that takes. */
export const measureStarts = async (browser: Browser, files: Map<string, Buffer>, line?: typeof slowLine) => {
  const server = createServer(({ url = '' }, response) => {
    // The same table decided what `readBuilt` compressed, so exactly those files are announced as
    // Brotli. The two must agree, or the browser could not read them.
    const type = texts[extname(url)];
    if (!files.has(url)) response.writeHead(404).end();
    else response.writeHead(200, type ? { 'Content-Type': type, 'Content-Encoding': 'br' } : {}).end(files.get(url));
  });
  // Port 0 lets the system choose a free one, which is read back from the server's address below.
  await new Promise<void>(done => server.listen(0, '127.0.0.1', done));
  const starts: { player: string; seconds: number; fetched: Map<string, Buffer> }[] = [];
  for (const [player, save] of Object.entries({ new: {}, returning: savedAt({ task: 40 }) })) {
    // A page opened from the browser itself gets a context of its own, so the second player finds
    // neither the cache nor the storage of the first.
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 3, isMobile: true });
    await page.addInitScript({ path: 'tools/bench/meter.js' });
    await page.addInitScript(texts => {
      Object.assign(localStorage, texts);
      // Browsers keep 250 resource entries by default and drop further ones, which would then be
      // missing from the fetched files.
      performance.setResourceTimingBufferSize(10_000);
    }, save);
    const tools = await page.context().newCDPSession(page);
    await tools.send('Network.enable');
    // Throughput is given in bytes per second: 1.6 Mbit become 200,000. Without a line, the page
    // loads at full speed.
    if (line) await tools.send('Network.emulateNetworkConditions', line);
    // It goes on as soon as the answer arrives, so that the watch for the first tap starts while
    // the page is still loading.
    await page.goto(`http://127.0.0.1:${(server.address() as AddressInfo).port}/index.html`, { waitUntil: 'commit' });
    const { seconds, paths } = await awaitFirstTap(page, player);
    await page.close();
    // The resource entries leave out the document itself, so it is added by hand. Paths that are
    // not among the built files fall away in the next step.
    const fetched = new Set(['/index.html', ...paths]);
    starts.push({ player, seconds, fetched: new Map([...files].filter(([path]) => fetched.has(path))) });
  }
  server.close();
  return starts;
};
export const timeStarts = async (
  browser: Browser,
  note: (title: string, measured: number, atMost: number) => void,
): Promise<void> => {
  const outDir = '.cache/bench';
  await build({ logLevel: 'error', build: { outDir } });
  const files = readBuilt(outDir);
  for (const { player, seconds, fetched } of await measureStarts(browser, files, slowLine)) {
    const atMost = startLimits[player];
    note(`${player} player, script before the first tap, with Brotli: KB`, sum(kilobytes(fetched, /\.js$/)), 350);
    // The pattern matches any path, so this is the sum of everything fetched, scripts included.
    note(`${player} player, all ${fetched.size} files before it: KB`, sum(kilobytes(fetched, /./)), atMost.kilobytes);
    note(`${player} player, until then at 1.6 Mbit and 150 ms: s`, seconds, atMost.seconds);
  }
  // From here on the whole build is measured, whether or not a player fetched it at the start.
  note('largest page of pictures: KB', Math.max(...kilobytes(files, /^\/(pages|res)\//)), 400);
  note('all sounds: KB', sum(kilobytes(files, /^\/sounds\//)), 4000);
};
