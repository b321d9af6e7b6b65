/*
 * Serves orders for screenshots over a local socket, with one browser that stays open between
 * them. A request carries the command line as JSON; look turns it into a list of paths, up to
 * three pages work through that list, and several pictures are joined into a sheet. Pictures and
 * failures are told as lines of the response while the order runs. The process ends after some
 * minutes without a request or a line, when the browser disconnects, or when a request finds that
 * a file it runs on has changed.
 */
import { execFileSync } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { text } from 'node:stream/consumers';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { call, openGame } from '../browser.ts';

const idleMinutes = 5;
const [socketPath] = process.argv.slice(2);
const started = Date.now();
/**
 * A missing file counts as infinitely new, so deleting a watched one also makes this process give
 * way.
 */
const changed = (path: string) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? Number.POSITIVE_INFINITY;
/** What this process itself runs on; when that changes, another takes its place. */
const ground = ['vite.config.ts', 'package.json', 'tools/browser.ts', 'tools/look/photographer.ts'].concat(
  readdirSync('tools/pack').map(name => `tools/pack/${name}`),
);

type Say = (line: string) => void;
const game = await openGame();
game.browser.on('disconnected', () => process.exit());

const findAll = (): string[] =>
  readdirSync('assets', { recursive: true, encoding: 'utf8' })
    .filter(file => /\/[A-Z][^/]*\.tsx$/.test(file) && !/\/parts\/|\.test\./.test(file))
    .map(file => file.slice(0, -'.tsx'.length))
    .sort();

/** The prefabs of which git says that they, a file beside them with their name, or their script changed. */
const findChanged = (all: string[]): string[] => {
  // Without --untracked-files=all git would name a new folder alone and not the files in it.
  const status = execFileSync('git', ['status', '--porcelain', '--untracked-files=all'], { encoding: 'utf8' });
  // Takes a file's name up to its first dot: "assets/shop/StoreView.example.ts" gives "StoreView",
  // as does a script of that name elsewhere.
  const names = new Set([...status.matchAll(/([^/\s.]+)\.\S+$/gm)].map(([, name]) => name));
  return all.filter(path => names.has(path.split('/').at(-1)!.replace('.scene', '')));
};
/** A prefab by the end of its path, or all in a folder; a screen without a prefab is known by its row alone. */
const findNamed = (all: string[], name: string): string[] => {
  // Two pictures of one level: tools/look/door.ts runs the example's "after" for the path that
  // ends in .late, but not for the other.
  if (name.startsWith('level:')) return [name, `${name}.late`];
  const one = all.find(path => [path, path.replace('.scene', '')].some(own => `/${own}`.endsWith(`/${name}`)));
  const inFolder = all.filter(path => `/assets/${path}`.includes(`/${name.replace(/\/$/, '')}/`));
  // A prefab comes before a folder of the same name. What matches neither is passed on as it is,
  // since the page also knows screens by the key of their row.
  return one ? [one] : inFolder.length ? inFolder : [name];
};

const look = async (args: string[], say: Say): Promise<void> => {
  const { values, positionals } = parseArgs({
    args,
    allowPositionals: true,
    options: {
      changed: { type: 'boolean' },
      task: { type: 'string' },
      save: { type: 'string' },
      size: { type: 'string', default: '390x844@2' },
      wait: { type: 'string', default: '0.5' },
      args: { type: 'string' },
      into: { type: 'string', default: 'look' },
    },
  });
  const all = findAll();
  const named = positionals.flatMap(name => findNamed(all, name));
  const chosen = values.changed ? findChanged(all) : positionals.length ? named : all;
  const [width, height, deviceScaleFactor = 1] = values.size.split(/[x@]/).map(Number);
  const asked = {
    task: values.task && Number(values.task),
    storage: values.save && JSON.parse(readFileSync(values.save, 'utf8')),
    args: values.args && JSON.parse(values.args),
  };
  const fileOf = (path: string) => `${values.into}/${path.split(/[/:]/).at(-1)}.png`;
  // The pages share this queue. Taking a path involves no await, so no two pages get the same one.
  const waiting = [...chosen];
  /** One page takes screen after screen; after one that fails, a new page goes on. */
  const work = async (): Promise<void> => {
    const page = await game.open(say, '?look=&still', { viewport: { width, height }, deviceScaleFactor });
    for (let path = waiting.shift(); path; path = waiting.shift())
      try {
        // Otherwise a failed shot would leave the old picture, and the sheet would show it as new.
        rmSync(fileOf(path), { force: true });
        await call(page, '/tools/look/door.ts', 'show', path, asked, Number(values.wait));
        await page.screenshot({ path: fileOf(path) });
        say(`→ ${fileOf(path)}`);
      } catch (error) {
        say(`${path}: ${(error as Error).message}`);
        // Leaves this page to be closed; if paths are left, work calls itself and opens a fresh
        // one. The failed path is already off the queue and is not tried again.
        break;
      }
    await page.context().close();
    if (waiting.length) await work();
  };
  // One page for five pictures, at most three pages: 5 paths take one, 6 take two, 11 or more take
  // three.
  await Promise.all(Array.from({ length: Math.min(3, Math.ceil(chosen.length / 5)) }, work));
  if (chosen.length > 1) await makeSheet(chosen.map(fileOf), height / width, `${values.into}/all.png`, say);
};

const makeSheet = async (paths: string[], shape: number, file: string, say: Say): Promise<void> => {
  const across = Math.min(8, paths.length);
  // Eight across get 240 pixels each; two would get 960 and are held to 500.
  const width = Math.min(500, Math.floor(1920 / across));
  const cell = { width, height: Math.round((width - 8) * shape) + 24 };
  const tiles = paths.map(async (path, i) => {
    const [left, top] = [(i % across) * cell.width, Math.floor(i / across) * cell.height];
    const title = `<svg width="${cell.width}" height="24"><text x="4" y="17" font-family="sans-serif" font-size="12" fill="#fff">${path.split('/').at(-1)}</text></svg>`;
    const picture = await sharp(path)
      .resize(cell.width - 8)
      .toBuffer()
      .catch(() => null);
    const shown = picture ? [{ input: picture, left: left + 4, top: top + 24 }] : [];
    return [{ input: Buffer.from(title), left, top }, ...shown];
  });
  const rows = Math.ceil(paths.length / across);
  await sharp({
    create: { width: across * cell.width, height: rows * cell.height, channels: 3, background: '#333' },
  })
    .composite((await Promise.all(tiles)).flat())
    .png()
    .toFile(file);
  say(`→ ${file}`);
};

const leave = setTimeout(() => process.exit(), idleMinutes * 60_000);
mkdirSync('look', { recursive: true });
// A socket file left behind by an earlier process would make listen fail with EADDRINUSE.
rmSync(socketPath, { force: true });
const server = createServer(async (request, response) => {
  leave.refresh();
  if (ground.some(path => changed(path) > started)) {
    response.writeHead(410).end();
    server.close(() => process.exit());
    return;
  }
  const say: Say = line => {
    // a long order is no idleness
    leave.refresh();
    response.write(`${line}\n`);
  };
  try {
    game.refresh();
    await look(JSON.parse(await text(request)), say);
  } catch (error) {
    // The status may already be sent by now, so a failure is told as a line; an answer without an
    // arrow makes the asker exit with 1.
    say((error as Error).message);
  }
  response.end();
});
server.listen(socketPath);
