/** A fresh clone from `npm start` to the prologue, with nothing made before, and the start after that. */
import { spawn } from 'node:child_process';
import { on, once } from 'node:events';
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import type { Browser } from 'playwright-core';
import { awaitFirstTap } from './start.ts';

/**
 * Matched against the whole relative path, so `node_modules` is copied but `node_modules/.vite` is
 * not. A folder that is turned down is left out with all that lies in it.
 */
const madeHere = /^(\.cache|\.git|dist.*|look|node_modules\/\.vite)$/;

/** Seconds. The server is ended as soon as the prologue stands. */
const start = async (folder: string, browser: Browser): Promise<number> => {
  const begin = performance.now();
  // Detached, the server leads a process group of its own, which the negative process number below
  // ends as a whole.
  const server = spawn('npm', ['start', '--', '--port=0'], { cwd: folder, detached: true });
  // its helpers too, which still write
  const ended = once(server, 'close');
  try {
    let address: string | undefined;
    // Reads the output until an address turns up. `end` closes the loop too, so a server that
    // quits early does not leave it waiting.
    for await (const [text] of on(server.stdout, 'data', { close: ['end'] }))
      if ((address = `${text}`.match(/http:\S+/)?.[0])) break;
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, deviceScaleFactor: 2 });
    await page.addInitScript({ path: 'tools/bench/meter.js' });
    await page.goto(address!, { waitUntil: 'commit' });
    await awaitFirstTap(page, 'new');
    await page.close();
    // Worked out before `finally` runs, so ending the server is not counted.
    return (performance.now() - begin) / 1000;
  } finally {
    process.kill(-server.pid!);
    // The listener was set before the kill, so the event can't be missed. The folder is started
    // again or removed only after this.
    await ended;
  }
};

export const timeClones = async (
  browser: Browser,
  note: (title: string, measured: number, atMost: number) => void,
): Promise<void> => {
  const [first, second]: number[][] = [[], []];
  for (let round = 0; round < 3; round++) {
    const clone = mkdtempSync(`${tmpdir()}/clone-`);
    try {
      cpSync('.', clone, { recursive: true, filter: path => !madeHere.test(path) });
      first.push(await start(clone, browser));
      // In the same folder, so it finds whatever the first start has left there.
      second.push(await start(clone, browser));
    } finally {
      rmSync(clone, { recursive: true });
    }
  }
  note('fresh clone, from "npm start" to the prologue: s', Math.min(...first), 10);
  note('its second start: s', Math.min(...second), 6);
};
