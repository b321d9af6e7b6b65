/** `npm run bench`: what the game costs a phone, and how much of that is our engine's. `npm run bench hall` is one part. */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import type { CDPSession, Page } from 'playwright-core';
import { build, preview } from 'vite';
import { savedAt } from '../../tests/saves.ts';
import { call, openGame } from '../browser.ts';

const only = process.argv[2];
const isAsked = (part: string) => !only || only === part;
const table: Record<string, { measured: number; 'at most': number }> = {};
const note = (title: string, measured: number, atMost: number) => {
  table[title] = { measured: Number(measured.toFixed(2)), 'at most': atMost };
};
// what else the machine does only ever adds
const least = (values: number[]) => Math.min(...values);

const game = await openGame();

/** A file in `tools/bench/`, whose frames wait to be asked for. */
const openBench = async (name: string, which = ''): Promise<{ page: Page; tools: CDPSession }> => {
  const complaints: string[] = [];
  const page = await game.open(text => complaints.push(text), `tools/bench/page.html?${name}/${which}`);
  await page.waitForFunction('window.playFrames', null, { timeout: 120_000, polling: 100 }).catch(() => {
    throw new Error(`The bench "${name}" did not begin:\n${complaints.join('\n')}`);
  });
  return { page, tools: await page.context().newCDPSession(page) };
};

/** Milliseconds of the main thread that a frame takes, whoever else wants the processor. */
const costOf = async (name: string, which: string): Promise<number> => {
  const { page, tools } = await openBench(name, which);
  await tools.send('Performance.enable');
  const spent = async () => {
    const { metrics } = await tools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ThreadTime')!.value * 1000;
  };
  const costs: number[] = [];
  for (let round = 0; round < 40; round++) {
    const before = await spent();
    await page.evaluate('playFrames(240)');
    costs.push(((await spent()) - before) / 240);
  }
  await page.close();
  return least(costs);
};

for (const [name, title, atMost] of [
  ['display', '2,000 nodes: times what bare PixiJS takes', 1.25],
  ['physics', '100 planks, 300 joints: times what bare planck takes', 1.15],
  ['hall', 'street: times what bare PixiJS takes', 1.5],
] as const)
  if (isAsked(name)) note(title, (await costOf(name, 'ours')) / (await costOf(name, 'bare')), atMost);

if (isAsked('phone')) {
  const { page, tools } = await openBench('hall', 'ours');
  await tools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  for (const [place, ...way] of [['street'], ['store', 'btnStore'], ['home', 'btnClose', 'btnBackHome']]) {
    for (const button of way) {
      await call(page, '/tests/player.ts', 'tap', button);
      await call(page, '/tests/player.ts', 'run', 2);
    }
    const times: number[] = [];
    for (let round = 0; round < 3; round++) times.push(await page.evaluate<number>('timeFrames(100)'));
    note(`${place} on a processor four times slower: ms a frame`, least(times), 16);
  }
  await page.close();
}

/** How many things of the game are alive when the garbage has gone. */
const census = async (tools: CDPSession) => {
  const count = async (kind: string, test = 'true'): Promise<number> => {
    const { result } = await tools.send('Runtime.evaluate', { expression: `town.${kind}` });
    const { objects } = await tools.send('Runtime.queryObjects', { prototypeObjectId: result.objectId! });
    const counted = await tools.send('Runtime.callFunctionOn', {
      objectId: objects.objectId,
      functionDeclaration: `function () { return this.filter(it => ${test}).length; }`,
    });
    await tools.send('Runtime.releaseObject', { objectId: objects.objectId! });
    return counted.result.value;
  };
  return {
    nodes: await count('nodes'),
    listeners: await count('objects', "Object.hasOwn(it, 'receiver') && it.gone === false"),
    textures: await count('textures'),
  };
};

if (isAsked('play')) {
  const { page, tools } = await openBench('play');
  await page.evaluate('town.playMinute()');
  const first = await census(tools);
  for (let minute = 2; minute <= 10; minute++) await page.evaluate('town.playMinute()');
  const last = await census(tools);
  for (const kind of ['nodes', 'listeners', 'textures'] as const)
    note(`${kind} after ten minutes of play, at most as after one`, last[kind], first[kind]);
  await page.close();
}

if (isAsked('start')) {
  await build({ logLevel: 'error' });
  const server = await preview({ preview: { host: '127.0.0.1', port: 5326 }, logLevel: 'error' });
  const seconds: number[] = [];
  let scripts = 0;
  for (let round = 0; round < 3; round++) {
    // a new page has an empty cache
    const page = await game.browser.newPage({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
    await page.addInitScript(save => Object.assign(localStorage, save), savedAt(40, {}));
    const asked: string[] = [];
    page.on('request', request => asked.push(new URL(request.url()).pathname));
    const shown = page.waitForEvent('console', {
      predicate: message => /^PopupLemb.*HallTopUIView/.test(message.text()),
      timeout: 60_000,
    });
    const begin = performance.now();
    await page.goto(server.resolvedUrls!.local[0]);
    await shown;
    await page.evaluate(() => new Promise(requestAnimationFrame));
    seconds.push((performance.now() - begin) / 1000);
    const before = asked.slice(
      0,
      asked.findIndex(path => path.startsWith('/pages/')),
    );
    const code = before.filter(path => path.endsWith('.js')).map(path => gzipSync(readFileSync(`dist${path}`)).length);
    scripts = code.reduce((sum, size) => sum + size, 0);
    await page.close();
  }
  await server.close();
  const sizes = (folder: string) => readdirSync(folder).map(file => statSync(`${folder}/${file}`).size / 1000);
  note('from the address to the hall, nothing cached: s', least(seconds), 4);
  note('scripts before the launch picture, gzipped: KB', scripts / 1000, 250);
  note('largest page of pictures: KB', Math.max(...sizes('dist/pages')), 400);
  note(
    'all sounds: KB',
    sizes('dist/sounds').reduce((sum, size) => sum + size, 0),
    4000,
  );
}

console.table(table);
await game.close();
