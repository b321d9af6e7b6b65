import { mkdirSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { text } from 'node:stream/consumers';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { call, openGame } from '../browser.ts';
import { inTurn } from '../pack/store.ts';

const idleMinutes = 5;
const [socketPath] = process.argv.slice(2);
const started = Date.now();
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
const fileOf = (path: string) => `look/${path.split('/').at(-1)}.png`;

const look = async (args: string[], say: Say): Promise<void> => {
  const { values, positionals } = parseArgs({
    args,
    allowPositionals: true,
    options: {
      save: { type: 'string' },
      size: { type: 'string', default: '390x844@2' },
      wait: { type: 'string', default: '0.5' },
      args: { type: 'string', default: 'null' },
    },
  });
  const all = findAll();
  const chosen = positionals.length ? [] : all;
  // a screen without a prefab is known by its row alone
  for (const name of positionals)
    chosen.push(
      all.find(path => [path, path.replace('.scene', '')].some(own => `/${own}`.endsWith(`/${name}`))) ?? name,
    );
  const [width, height, deviceScaleFactor = 1] = values.size.split(/[x@]/).map(Number);
  const save = values.save ? JSON.parse(readFileSync(values.save, 'utf8')) : {};
  await inTurn(chosen, 3, async path => {
    rmSync(fileOf(path), { force: true });
    const address = `?look=${path}&args=${encodeURIComponent(values.args)}`;
    const page = await game.open(say, address, { viewport: { width, height }, deviceScaleFactor }, save);
    try {
      await call(page, '/tools/look/door.ts', 'ready', Number(values.wait));
      await page.screenshot({ path: fileOf(path) });
      say(fileOf(path));
    } catch (error) {
      say(`${path}: ${(error as Error).message}`);
    }
    await page.context().close();
  });
  if (!positionals.length) await makeSheet(chosen, width, height, say);
};

const makeSheet = async (paths: string[], width: number, height: number, say: Say): Promise<void> => {
  const across = Math.min(8, paths.length);
  const cell = { width: 240, height: Math.round((232 * height) / width) + 24 };
  const tiles = paths.map(async (path, i) => {
    const [left, top] = [(i % across) * cell.width, Math.floor(i / across) * cell.height];
    const title = `<svg width="${cell.width}" height="24"><text x="4" y="17" font-family="sans-serif" font-size="12" fill="#fff">${path.split('/').at(-1)}</text></svg>`;
    const picture = await sharp(fileOf(path))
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
    .toFile('look/all.png');
  say('look/all.png');
};

const leave = setTimeout(() => process.exit(), idleMinutes * 60_000);
mkdirSync('look', { recursive: true });
rmSync(socketPath, { force: true });
const server = createServer(async (request, response) => {
  leave.refresh();
  if (ground.some(path => changed(path) > started)) {
    response.writeHead(410).end();
    server.close(() => process.exit());
    return;
  }
  const say: Say = line => response.write(`${line}\n`);
  try {
    game.refresh();
    await look(JSON.parse(await text(request)), say);
  } catch (error) {
    say((error as Error).message);
  }
  leave.refresh();
  response.end();
});
server.listen(socketPath);
