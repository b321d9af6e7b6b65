/*
 * Plays the built game in the installed browsers and compares what they do and show. `play` serves
 * the build with a script put in front, opens a window, waits for a scene and brings in the
 * player, whose hand the tests then use. One test goes through the first chat by touch, one cuts
 * the network while a screen loads, and one compares late screens by picture. The last depends on
 * order: Chromium goes first and leaves the save and the pictures that the others are measured by.
 */
import './navigator.ts';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import sharp from 'sharp';
import { preview } from 'vite';
import { expect, type TestContext, test, vi } from 'vitest';
import { prologueTaps } from '#story/plots/player.ts';
import { patience } from '../tools/browser.ts';
import { type BrowserName, browsers, installed } from './browsers.ts';
import { bringPlayer, game, importAll } from './built.ts';
import { handOf } from './page.ts';
import { savedAt } from './saves.ts';

/** Runs before the game: gathers what goes wrong, takes chance away and puts a save on the device. */
const prepare = (save: Record<string, string>) => `<script>
  complaints = [];
  addEventListener('error', event => complaints.push(event.message ?? event.target.src), true);
  addEventListener('unhandledrejection', ({ reason }) => complaints.push(String(reason)));
  console.error = (...words) => complaints.push(words.join(' '));
  Math.random = () => 0.4;
  Object.assign(localStorage, ${JSON.stringify(save)});
</script>`;

/** The built game in a window of its own, when that scene stands. */
const play = async ({ onTestFinished }: TestContext, name: BrowserName, scene: string, save = {}) => {
  /** The network goes for three seconds as soon as the file that `breaksAfter` means has come. */
  const line = { asked: [] as string[], breaksAfter: '', isBroken: false };
  const server = await preview({
    preview: { host: '127.0.0.1', port: 0, headers: { 'Cache-Control': 'no-cache' } },
    logLevel: 'warn',
    plugins: [
      {
        name: 'prepared',
        // Added directly in this hook, the handler runs before the preview server's own, so it
        // sees each request first and can replace the page.
        configurePreviewServer: ({ middlewares }) =>
          void middlewares.use(({ url = '', socket }, response, next) => {
            // A request cut off here is not noted in `asked`, so fetching it again after the break
            // does not count as a second time.
            if (line.isBroken) return socket.destroy();
            line.asked.push(url);
            if (line.breaksAfter && url.includes(line.breaksAfter))
              response.on('finish', () => {
                // Waiting for `finish` lets the awaited file go out whole before the line breaks;
                // only what is asked for after it fails.
                line.isBroken = true;
                setTimeout(() => (line.isBroken = false), 3000);
              });
            if (url !== '/') return next();
            response.setHeader('Content-Type', 'text/html');
            // `$&` puts the matched `<head>` back, with the prepared script right behind it and so
            // ahead of the scripts that follow in the page.
            response.end(readFileSync('dist/index.html', 'utf8').replace('<head>', `$&${prepare(save)}`));
          }),
      },
    ],
  });
  const window = await browsers[name]();
  // The window closes before its server, so the page does not lose its server while it still runs.
  onTestFinished(() => window.close().then(() => server.close()));
  await window.goto(server.resolvedUrls!.local[0]);
  await vi.waitUntil(() => window.evaluate(`performance.getEntriesByName('${scene} stands').length`), {
    timeout: patience,
    interval: 200,
  });
  // This has to come before any use of the hand, whose calls are texts that name the global
  // `player`.
  await bringPlayer(window.evaluate);
  // A call such as `isShown('btnSure')` travels to the page as `player.isShown(...["btnSure"])`,
  // so arguments must survive JSON.
  const hand = handOf((name, ...args) => window.evaluate(`player.${name}(...${JSON.stringify(args)})`), window.touch);
  return { ...hand, window, line };
};

test.concurrent.for(installed)(
  'in %s all scripts can come together, and a finger gets through the first chat',
  async (name, context) => {
    const { window, ...hand } = await play(context, name, 'StoryPlot1');
    /** Waits until a node can be touched, and does that. */
    const tap = async (node: string) => {
      // Each turn runs half a second, so the error comes at 30.5, after 61 turns. A shown node
      // still has to wait while `itemBlockNode` is shown.
      for (let seconds = 0; !(await hand.isShown(node)) || (await hand.isShown('itemBlockNode')); seconds += 0.5) {
        if (seconds > 30) throw new Error(`"${node}" never came`);
        await hand.run(0.5);
      }
      await hand.run(0.7);
      await hand.tap(node, 0.6);
    };
    const drag = async (from: string, to: string) => {
      await hand.stroke(await hand.placeOf(from), await hand.placeOf(to));
      await hand.run(2.2);
    };
    const readTalk = async () => {
      // The first tap waits for the talk to appear; testing before it would end the loop too early
      // when the talk is yet to open.
      do await tap('StoryTalkRes/btnFast');
      while (await hand.isShown('StoryTalkRes'));
    };

    expect(await window.evaluate(importAll())).toEqual([]);
    for (const area of [...prologueTaps, 'StoryLineView/btnSure']) await tap(area);
    await readTalk();
    await drag('sprWoodBed', 'boxBadBed');
    await drag('sprWoodWindow', 'boxWindow');
    await readTalk();
    const guide = 'GuideView/guideHand';
    const errands = [guide, guide, guide, 'StoreBuyGoodView/btnBuy', guide, guide, 'btnChangeLight', guide];
    for (const name of [...errands, 'ChatFriendPanel/labName']) await tap(name);
    const reply = 'ChatDialogPlayerReplayWordPbs/nodeSend';
    // The number of replies need not be known: one is sent whenever the button shows, until the
    // finish button does.
    for (let seconds = 0; !(await hand.isShown('ChatDialogPanel/btnFinish')); seconds += 0.5) {
      expect(seconds).toBeLessThan(60);
      if (await hand.isShown(reply)) await hand.tap(reply);
      await hand.run(0.5);
    }
    await tap('ChatDialogPanel/btnFinish');
    expect(await window.evaluate('complaints')).toEqual([]);
  },
);

test.concurrent.for(installed)(
  'in %s a screen opens though the network went, and no script is fetched twice',
  async (name, context) => {
    const { window, line } = await play(context, name, 'Main2Scene', savedAt({ task: 60 }));
    // Set only once the scene stands, so that the break belongs to the opening of this screen and
    // not to the start of the game.
    line.breaksAfter = '/BagView-';
    await window.evaluate(game("void qel.PopupLemb.showByName('BagView')"));
    await vi.waitUntil(() => line.isBroken, { timeout: 10_000 });
    await vi.waitUntil(() => window.evaluate(game("!!qel.PopupLemb.getViewNode({ name: 'BagView' })")), {
      timeout: 20_000,
      interval: 200,
    });
    const scripts = line.asked.filter(url => url.endsWith('.js'));
    // Keeps each url whose first place is an earlier one: of a, b, a the second a remains.
    expect(scripts.filter((url, i) => scripts.indexOf(url) !== i)).toEqual([]);
  },
);

/**
 * Builds source text, not a call; it runs only when a test sends it into the page through `game`.
 */
const enter = (how: string, level: string) =>
  `qel.LevelGameMgr.${how}(qel.MiniGameConfigMgr.getLevelConfig('${level}'))`;
const late = {
  market: "qel.PopupLemb.showByName('OldStuffView')",
  office: enter('requireEnterLevelScence', 'LevelVosk2_7'),
  screws: enter('requireEnterVeRuvAr', 'LevelOxlo423_30'),
  merge: enter('requireEnterComposeNumber', 'LevelOxlo81_103'),
};

/** Of two pictures, seen from afar: the largest difference of a colour, 0 to 255. */
const difference = async (...pictures: Buffer[]): Promise<number> => {
  // `fill` ignores the proportions, so both pictures become 15 by 27 points of three colours, 1215
  // bytes that can be compared one by one, whatever their first size.
  const [one, other] = await Promise.all(
    pictures.map(picture => sharp(picture).removeAlpha().resize(15, 27, { fit: 'fill' }).raw().toBuffer()),
  );
  // The sign goes before `map` stores the result in a byte: 10 against 40 gives 30, where a stored
  // -30 would wrap to 226.
  return Math.max(...one.map((colour, i) => Math.abs(colour - other[i])));
};

test('what is opened late in the game looks alike in all', async context => {
  let save = savedAt({ task: 60 });
  const shown: Record<string, Buffer> = {};
  const open = async (name: BrowserName) => {
    const { window, run } = await play(context, name, 'Main2Scene', save);
    for (const [what, opening] of Object.entries(late)) {
      await window.evaluate(game(`void ${opening}`));
      await run(8);
      const look = async () => {
        const picture = await window.screenshot();
        // The first browser to get here sets the measure, so its own first look differs by 0;
        // later ones are held against that picture.
        shown[what] ??= picture;
        writeFileSync(`look/browsers/${what}.${name}.png`, picture);
        await run(1);
        return difference(shown[what], picture);
      };
      // a slow one may still be loading
      await expect.poll(look, { timeout: 20_000, message: `${what} in ${name}` }).toBeLessThan(25);
    }
    expect(await window.evaluate('complaints')).toEqual([]);
    save = await window.evaluate('({ ...localStorage })');
  };
  mkdirSync('look/browsers', { recursive: true });
  // the others get its wares and its cards
  await open('Chromium');
  // Chromium needs no listed program, so it is always first in `installed` and `slice(1)` leaves
  // the others. Each takes `save` as it starts, before any of them can replace it.
  await Promise.all(installed.slice(1).map(open));
});
