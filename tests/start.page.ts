import { readFileSync } from 'node:fs';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { kilobytes, measureStarts, readBuilt, startLimits, sum } from '../tools/bench/start.ts';
import { launchBrowser } from '../tools/browser.ts';
import { fetchedWith } from '../tools/chunks.ts';

/** What the built game reads before the first tap, of a new player and of one who returns. */
const first = [
  /^src\/main\.ts$/,
  /^assets\/(FrameWorkMain|Config|Script1|StoryScene)\/index\.ts$/,
  /\/(MainScene|Main2Scene|StoryPlot1\w*)\.scene\.tsx$/,
  /\/(HallTopUIView|HallHouseView|Home1)\.tsx$/,
];
const later = {
  physics: /planck|^src\/engine\/physics\//,
  // a family's manager loads at the start, with its events and the shape of its record; its boards don't
  levels: /^src\/levels\/(?!entry\/|merge\/(members|ComposeNumber(Mgr|Singleton|Event)|rules\/(record|slots))\.ts$)/,
  "the publisher's client": /^src\/sdk\/\w+\//,
  screens: /^src\/(?!engine\/|framework\/|hall\/places\/|.*FlyBtn).*View\.ts$/,
};

test('the start brings managers and the first screens, and nothing that can come later', () => {
  const modules = fetchedWith(first);
  expect(modules).toContain('src/hall/economy/StoreMgr.ts');
  for (const [what, pattern] of Object.entries(later))
    expect(
      modules.filter(id => pattern.test(id)),
      what,
    ).toEqual([]);
});

test('little is fetched before the first tap', async () => {
  const browser = await launchBrowser();
  const starts = await measureStarts(browser, readBuilt('dist')).finally(() => browser.close());
  for (const { player, fetched } of starts) {
    const which = `${player} player: ${[...fetched].map(([path, { length }]) => `${path} ${length}`).join('\n')}`;
    const atMost = startLimits[player];
    // each costs a slow line a request, however small it is
    expect(fetched.size, which).toBeLessThan(atMost.files);
    expect(sum(kilobytes(fetched, /./)), which).toBeLessThan(atMost.kilobytes);
  }
});

test('the page names an icon that tabs and home screens take', async () => {
  const links = [
    ...readFileSync('dist/index.html', 'utf8').matchAll(/<link rel="(icon|apple-touch-icon)" href="(.+?)"/g),
  ];
  expect(links.map(([, use]) => use)).toEqual(['icon', 'apple-touch-icon']);
  for (const [, , file] of links)
    expect(await sharp(`dist/${file}`).metadata()).toMatchObject({
      format: 'png',
      width: 192,
      height: 192,
      hasAlpha: false,
    });
});
