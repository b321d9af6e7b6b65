/*
 * Runs the benches named on the command line, or all of them, one after another in one browser.
 * Each hands its results with their limits to `note`, which gathers them in one table. That table
 * is printed at the end, and a single row above its limit makes the process fail. Costs of frames
 * are taken as ratios between two pages that show the same scene, while leaks are sought by
 * counting live objects early and late.
 */
import { brotliCompressSync } from 'node:zlib';
import type { CDPSession, Page } from 'playwright-core';
import { call, openGame } from '../browser.ts';
import { timeClones } from './clone.ts';
import { type Stop, walk } from './memory.ts';
import { measureSounds } from './sound.ts';
import { timeStarts } from './start.ts';

const parts = 'display physics hall stall rings screws phone play levels memory start clone sound'.split(' ');
const asked = process.argv.slice(2);
if (asked.includes('--help')) {
  console.log(`npm run bench -- [names…]
What the game costs a phone, and how much of that is our engine's. Names choose parts: ${parts.join(', ')}.
Any other name is a screen or level, or its folder, whose memory is measured.`);
  process.exit();
}
/**
 * Any name that is not a part. Such a name alone switches off all parts, but still starts the
 * memory walk below.
 */
const screens = asked.filter(name => !parts.includes(name));
const isAsked = (part: string) => !asked.length || asked.includes(part);
const table: Record<string, { measured: number; 'at most': number }> = {};
/**
 * Rows are kept by title, so a title used twice keeps its last value. Rounding comes before the
 * comparison at the end: 1.254 against a limit of 1.25 still passes.
 */
const note = (title: string, measured: number, atMost: number) => {
  table[title] = { measured: Number(measured.toFixed(2)), 'at most': atMost };
};
// what else the machine does only ever adds
const least = (values: number[]) => Math.min(...values);

const game = await openGame();

/** A file in `tools/bench/`, whose frames wait to be asked for. */
const openBench = async (
  name: string,
  which = '',
  deviceScaleFactor = 2,
): Promise<{ page: Page; tools: CDPSession }> => {
  const complaints: string[] = [];
  const page = await game.open(text => complaints.push(text), `tools/bench/page.html?${name}/${which}`, {
    deviceScaleFactor,
  });
  // Looks every 100 ms instead of at each animation frame, since the frames of a bench stand still
  // until they are asked for.
  await page.waitForFunction('window.playFrames', null, { timeout: 120_000, polling: 100 }).catch(() => {
    throw new Error(`The bench "${name}" did not begin:\n${complaints.join('\n')}`);
  });
  return { page, tools: await page.context().newCDPSession(page) };
};

/** Milliseconds of the main thread that a frame takes, whoever else wants the processor. */
const costOf = async (name: string, which: string): Promise<number> => {
  const { page, tools } = await openBench(name, which);
  await tools.send('Performance.enable');
  // `ThreadTime` is the processor time of the main thread in seconds, summed since the start, so a
  // cost is the difference of two readings.
  const spent = async () => {
    const { metrics } = await tools.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'ThreadTime')!.value * 1000;
  };
  const costs: number[] = [];
  // One round is 240 frames, as long as the loop that `bare.ts` replays, so a round of the bare
  // side covers its whole movement. The least of 40 rounds leaves out warming up and disturbances.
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
  ['stall', 'stall with ten customers: times what bare PixiJS takes', 1.25],
  ['rings', 'five rings: times what bare PixiJS takes', 1.25],
  ['screws', 'the largest screw board, planks falling: times bare PixiJS and planck', 1.25],
] as const)
  if (isAsked(name)) note(title, (await costOf(name, 'ours')) / (await costOf(name, 'bare')), atMost);

if (isAsked('phone')) {
  const { page, tools } = await openBench('hall', 'ours');
  await tools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  // The first word is the title, the rest are buttons to tap from the place before. The order
  // therefore matters: home is reached out of the store.
  for (const [place, ...way] of [['street'], ['store', 'btnStore'], ['home', 'btnClose', 'btnBackHome']]) {
    for (const button of way) {
      await call(page, '/tests/player.ts', 'tap', button);
      await call(page, '/tests/player.ts', 'run', 2);
    }
    const times: number[] = [];
    // Each answer is the middle time of 100 frames; the least of three such middles is noted.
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
    // The list itself would keep everything in it alive and so spoil the next count.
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
  // Counted after one minute instead of at the start, so that what is made once and kept does not
  // look like a leak. This count is the limit for the one after ten minutes.
  const first = await census(tools);
  for (let minute = 2; minute <= 10; minute++) await page.evaluate('town.playMinute()');
  const last = await census(tools);
  for (const kind of ['nodes', 'listeners', 'textures'] as const)
    note(`${kind} after ten minutes of play, at most as after one`, last[kind], first[kind]);
  await page.close();
}

/** As a good server sends them. Scripts are not minified here, so that this is rather too much. */
const kilobytesOf = async (urls: string[]): Promise<number> => {
  let bytes = 0;
  for (const url of urls) {
    const response = await fetch(url);
    const content = Buffer.from(await response.arrayBuffer());
    const isScript = response.headers.get('Content-Type')?.includes('javascript');
    // Scripts lose their source map and are packed; anything else counts at the size it arrives
    // with.
    bytes += (isScript ? brotliCompressSync(`${content}`.split('//# sourceMappingURL')[0]) : content).length;
  }
  return bytes / 1000;
};

if (isAsked('levels')) {
  // the finer pictures are the heavier ones
  const { page, tools } = await openBench('levels', '', 3);
  const visit = (level: string) => page.evaluate<number>(`town.visit('${level}')`);
  let files: string[] = [];
  // Pushes into whichever list `files` holds at the time, so the new list for each level leaves
  // out the requests of earlier ones.
  page.on('request', request => files.push(request.url()));
  // what all scenes share comes with this one
  await page.evaluate('town.visitSample()');
  const offices = await page.evaluate<string[]>('town.offices()');
  for (const level of offices) {
    files = [];
    await visit(level);
    // a sound that came is read again from the page's memory
    const fetched = files.filter(url => url.startsWith('http') && !url.endsWith('.mp3'));
    note(`${level}, its own files: KB`, await kilobytesOf(fetched), 700);
    // The visit above has filled the caches, so these two measure entering alone. The files were
    // weighed from outside the page, which costs it no time.
    note(`${level}, from the tap to play, all cached: s`, least([await visit(level), await visit(level)]), 1);
  }
  const heap = async () => {
    // Without this, garbage not yet collected would pass for growth.
    await tools.send('HeapProfiler.collectGarbage');
    return (await tools.send('Runtime.getHeapUsage')).usedSize / 1e6;
  };
  // This is entry one of twenty. Other levels were visited since this one was last open, so the
  // first count is taken only after coming back to it.
  await visit(offices[0]);
  const [first, firstHeap] = [await census(tools), await heap()];
  for (let entry = 2; entry <= 20; entry++) await visit(offices[0]);
  const last = await census(tools);
  for (const kind of ['nodes', 'listeners', 'textures'] as const)
    note(`${kind} after twenty entries into a level, at most as after one`, last[kind], first[kind]);
  // the browser compiles what it runs often
  note('what the heap has grown by meanwhile: MB', (await heap()) - firstHeap, 2);
  await page.close();
}

// Without names of screens `walk` gets an empty list and visits every stop.
if (isAsked('memory') || screens.length) {
  const stops = await walk(game, screens);
  const most = (of: (stop: Stop) => number) => Math.max(...Object.values(stops).map(of));
  note(
    'textures at the worst stop: MB',
    most(stop => stop.pictures),
    100,
  );
  note(
    'textures and decoded sound together: MB',
    most(stop => stop.pictures + stop.sound),
    150,
  );
}

if (isAsked('start')) await timeStarts(game.browser, note);
if (isAsked('clone')) await timeClones(game.browser, note);
if (isAsked('sound')) await measureSounds(note);

console.table(table);
await game.close();
// Set instead of exiting at once, and after the table is out. A value equal to its limit passes.
if (Object.values(table).some(row => row.measured > row['at most'])) process.exitCode = 1;
