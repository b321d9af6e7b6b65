/**
 * `npm run bench`: what a frame costs the main thread in Chromium, by our engine and by the bare library below it; and
 * whether ten minutes of play leave anything behind.
 */
import { type CDPSession, chromium, type Page } from 'playwright-core';
import { createServer } from 'vite';
import { packer } from './pack/index.ts';

const only = process.argv[2];
/** Each is a file in `tools/bench/` with a `run('ours' | 'bare')` that keeps moving by animation frames. */
const benches = [
  { name: 'display', title: '2,000 nodes', aim: 1.25 },
  { name: 'physics', title: '100 planks, 300 joints', aim: 1.15 },
  { name: 'hall', title: 'the street', aim: 1.5 },
].filter(({ name }) => !only || name === only);
const rounds = 3;
const seconds = 4;

const server = await createServer({
  configFile: false,
  logLevel: 'error',
  cacheDir: 'node_modules/.vite-bench',
  server: { port: 5307, hmr: false, watch: null },
  optimizeDeps: { entries: [], include: ['howler', 'pixi.js', 'planck'] },
  plugins: [
    packer(),
    {
      name: 'bench-page',
      configureServer: ({ middlewares }) => {
        middlewares.use('/bench', (request, response) => {
          const [, name, which] = request.url!.split('/');
          response.setHeader('content-type', 'text/html');
          response.end(`<!doctype html><base href="/"><body style="margin: 0; height: 100vh"><script type="module">
            window.frameCount = 0;
            const count = () => requestAnimationFrame(count, frameCount++);
            count();
            await (await import('/tools/bench/${name}.ts')).run('${which}');
            window.isRunning = true;
          </script>`);
        });
      },
    },
  ],
});
await server.listen();

const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
  args: ['--no-sandbox', '--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--js-flags=--expose-gc'],
});

const openBench = async (name: string, which = ''): Promise<Page> => {
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  page.on('pageerror', error => console.error(error));
  await page.goto(`${server.resolvedUrls!.local[0]}bench/${name}/${which}`);
  await page.waitForFunction('window.isRunning', null, { timeout: 120_000 });
  return page;
};

/** Milliseconds of script in a frame, without the calls that hand the drawing over; and KB by which the heap has grown. */
const measure = async (name: string, which: string) => {
  const page = await openBench(name, which);
  await page.waitForTimeout(2000);
  const tools = await page.context().newCDPSession(page);
  const state = () => page.evaluate<[number, number]>('gc(), [frameCount, performance.memory.usedJSHeapSize / 1024]');
  await tools.send('Profiler.enable');
  await tools.send('Profiler.setSamplingInterval', { interval: 200 });
  const [firstFrame, heap] = await state();
  await tools.send('Profiler.start');
  await page.waitForTimeout(seconds * 1000);
  const { profile } = await tools.send('Profiler.stop');
  const [lastFrame, heapNow] = await state();
  await page.close();
  // what the browser itself does has no address, but for the clearing of garbage that we made
  const own = new Set(
    profile.nodes
      .filter(({ callFrame }) => callFrame.url || callFrame.functionName === '(garbage collector)')
      .map(({ id }) => id),
  );
  const spent = profile.samples!.reduce((sum, id, i) => sum + (own.has(id) ? profile.timeDeltas![i] : 0), 0);
  return { mean: spent / 1000 / (lastFrame - firstFrame), grown: heapNow - heap };
};

// what else the machine does only ever adds
const least = (values: number[]) => Math.min(...values);

for (const { name, title, aim } of benches) {
  const results = { ours: [] as number[], bare: [] as number[] };
  const grown: number[] = [];
  for (let round = 0; round < rounds; round++)
    for (const which of ['ours', 'bare'] as const) {
      const result = await measure(name, which);
      results[which].push(result.mean);
      if (which === 'ours') grown.push(result.grown);
    }
  const [own, bare] = [least(results.ours), least(results.bare)];
  console.table({
    [title]: {
      'ours, ms a frame': own.toFixed(2),
      'bare, ms a frame': bare.toFixed(2),
      times: (own / bare).toFixed(2),
      'at most': aim,
      [`heap grown in ${seconds} s, KB`]: least(grown).toFixed(0),
    },
  });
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

if (!only || only === 'play') {
  const page = await openBench('play');
  const tools = await page.context().newCDPSession(page);
  await page.evaluate('town.playMinute()');
  const first = await census(tools);
  for (let minute = 2; minute <= 10; minute++) await page.evaluate('town.playMinute()');
  const last = await census(tools);
  console.table({ 'after a minute of play': first, 'after ten': last });
  if (Object.entries(last).some(([kind, count]) => count > first[kind as keyof typeof first])) {
    console.error('Something is never given up');
    process.exitCode = 1;
  }
}
await browser.close();
await server.close();
