// Plays the whole game by touch, from the launch to the last task, in every browser that is installed or in those named:
// npm run road -- WebKit
import { setTimeout as pause } from 'node:timers/promises';
import { type BrowserName, browsers, installed } from '../tests/browsers.ts';
import { patience, startServer } from './browser.ts';

const asked = process.argv.slice(2) as BrowserName[];
const unknown = asked.filter(name => !installed.includes(name));
if (unknown.length) {
  console.error(`There is no browser "${unknown.join('", "')}" here, only ${installed.join(', ')}`);
  process.exit(1);
}
const server = await startServer();

const files = ['src/framework/index', 'tests/road/town', 'tests/road/player', 'tools/look/door'];
/**
 * In the page: where he is, and what went wrong. Time goes by hand there, so that hours pass in minutes, and begins when
 * the page has come through the door of `npm run look`.
 */
const setOut = `Promise.all(${JSON.stringify(files)}.map(file => import('/' + file + '.ts'))).then(
  ([{ Log }, { task }, { travel }, { ready }]) => {
    const faults = [];
    Log.sink = (level, words) => level === 'error' && faults.push(words.join(' '));
    for (const name of ['error', 'unhandledrejection'])
      addEventListener(name, ({ message, reason }) => faults.push(String(message ?? reason)));
    globalThis.road = { faults, hasEnded: false, get task() { return task(); } };
    const late = new Promise((_, fail) => setTimeout(fail, ${patience}, 'The page never began'));
    Promise.race([ready(0), late])
      .then(() => travel({ isEager: true }))
      .catch(error => faults.push(String(error)))
      .finally(() => { road.hasEnded = true; });
  })`;

const play = async (name: BrowserName): Promise<boolean> => {
  const began = Date.now();
  const window = await browsers[name]();
  await window.goto(`${server.resolvedUrls!.local[0]}?look=&still`);
  await window.evaluate(setOut);
  let road: { task: number; faults: string[]; hasEnded: boolean };
  do {
    await pause(5000);
    road = await window.evaluate('({ ...road })');
  } while (!road.hasEnded);
  await window.close();
  console.log(`${name}: task ${road.task} after ${Math.round((Date.now() - began) / 1000)} s`, ...road.faults);
  return !road.faults.length;
};

const results = await Promise.all((asked.length ? asked : installed).map(play));
await server.close();
process.exit(results.every(Boolean) ? 0 : 1);
