/*
 * Checks in a browser that pictures and decoded sound keep to their memory budgets and that
 * pictures come back unharmed once freed. One page serves all tests in turn, opened with a `meter`
 * that counts draws and measures memory. Each test hands code as text to the page, where it runs
 * beside the engine; only plain results return, to be judged out here. Screens are compared as the
 * bytes of a copy of 40 by 80 pixels.
 */
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { openMetered } from '../tools/bench/memory.ts';
import { call, type Game, openGame } from '../tools/browser.ts';

let game: Game;
let page: Page;
beforeAll(async () => {
  game = await openGame();
  page = await openMetered(game, () => {});
  await call(page, '/tools/look/door.ts', 'show', 'AllView/MainRes/HallOutsideView', {}, 0.5);
}, 120_000);
afterAll(() => game?.close());

/** Runs inside the page, with the engine at hand. */
const inPage = <T>(code: string): Promise<T> =>
  page.evaluate(`(async () => {
    const { assets, loop, Node, Sprite, sound } = await import('/src/engine/index.ts');
    const { pictureBudget } = await import('/src/engine/budget.ts');
    const canvas = document.querySelector('canvas');
    /** What the next frames draw, seen from afar; until one is drawn the last stays on the screen. */
    const nextPicture = async () => {
      for (const draws = meter.draws(); meter.draws() === draws; ) await new Promise(requestAnimationFrame);
      const copy = new OffscreenCanvas(40, 80).getContext('2d');
      copy.drawImage(canvas, 0, 0, 40, 80);
      return copy.getImageData(0, 0, 40, 80).data.join();
    };
    ${code}
  })()`);

// Each loss is code put between two pictures. The second is the very next frame drawn, so one with
// gaps in it would differ.
test.each([
  ['was freed', 'loop.scene.view.visible = false; pictureBudget.freeAll(); loop.scene.view.visible = true;'],
  [
    'was lost with the drawing context',
    `const context = canvas.getContext('webgl2').getExtension('WEBGL_lose_context');
    context.loseContext();
    await new Promise(done => setTimeout(done, 300));
    context.restoreContext();
    await new Promise(done => canvas.addEventListener('webglcontextrestored', done));`,
  ],
])('a screen that %s comes back whole in its first frame', async (_, loss) => {
  expect(await inPage(`const before = await nextPicture(); ${loss} return before === await nextPicture();`)).toBe(true);
});

// The replaced createImageBitmap refuses each file size once and then decodes as usual, so a
// picture returns only if the engine tries again after a failure. The size serves as a file's
// mark, as a file fetched again is a new object.
test('pictures come back though the page has lost their files, as behind other pages on an iPhone', async () => {
  expect(
    await inPage(`
    const before = await nextPicture();
    const { createImageBitmap } = globalThis;
    const lost = new Set();
    globalThis.createImageBitmap = file => {
      if (lost.has(file.size)) return createImageBitmap(file);
      lost.add(file.size);
      return Promise.reject(new Error('lost'));
    };
    pictureBudget.freeAll();
    const after = await nextPicture();
    globalThis.createImageBitmap = createImageBitmap;
    return before === after;`),
  ).toBe(true);
});

// A backdrop of 1500 by 2000 takes 12 million bytes at 4 for each pixel, so ten take 120 million.
// Loading them all must cost less than one; showing them in turn must pass 75 and stay below 100,
// which only works if earlier ones are freed.
test('backdrops take no memory until they are shown, and a row of them no more than the budget', async () => {
  const { loaded, peak, isSame } = await inPage<{ loaded: number; peak: number; isSame: boolean }>(`
    const before = await nextPicture();
    const file = await new OffscreenCanvas(1500, 2000).getContext('2d').canvas.convertToBlob();
    const fetched = url => new Promise(done => { assets.loadPicture(url, (_, frame) => done(frame)); assets.idle().then(() => loop.step(0)); });
    meter.read();
    const start = meter.read().pictures;
    const frames = [];
    for (let i = 0; i < 10; i++) frames.push(await fetched(URL.createObjectURL(file)));
    meter.read();
    const loaded = meter.read().pictures - start;
    const node = loop.root.addChild(new Node('backdrop'));
    const sprite = node.addComponent(Sprite);
    for (sprite.frame of frames) await nextPicture();
    node.active = false;
    return { loaded, peak: meter.read().pictures, isSame: before === await nextPicture() };`);
  expect(loaded).toBeLessThan(5);
  expect(peak).toBeGreaterThan(75);
  expect(peak).toBeLessThan(100);
  expect(isSame).toBe(true);
});

// Red lies under blue in the panel, and black behind both. Faded as one picture at half opacity,
// blue over black gives about (0, 0, 128). Were the two faded singly, red would shine through with
// about 64, so a red of 0 tells the two cases apart.
test('what fades is one picture, and gives back what that takes', async () => {
  const { colour, givenBack } = await inPage<{ colour: number[]; givenBack: number }>(`
    const frame = await assets.fetch('skin/pieces/white', 'frame');
    const cover = (parent, color) => {
      const node = parent.addChild(Object.assign(new Node('cover'), { color }));
      node.setSize(5000, 5000);
      node.addComponent(Sprite, { frame });
    };
    const panel = new Node('panel');
    cover(loop.root, 0);
    cover(panel, 0xff0000);
    cover(panel, 0x0000ff);
    loop.root.addChild(panel);
    const measure = async () => {
      const picture = await nextPicture();
      meter.read();
      return { picture, pictures: meter.read().pictures };
    };
    Object.assign(panel, { fadesWhole: true, opacity: 127.5 });
    const half = await measure();
    panel.opacity = 255;
    const whole = await measure();
    for (const node of [panel, loop.root.children.find(child => child.name === 'cover')]) node.destroy();
    return {
      colour: half.picture.split(',').slice(0, 3).map(Number),
      givenBack: half.pictures - whole.pictures,
    };`);
  expect(colour[0]).toBe(0);
  expect(Math.abs(colour[2] - 128)).toBeLessThan(3);
  // a picture of the window, at half its sharpness
  expect(givenBack).toBeGreaterThan(2.9);
});

// Each round decodes the longest clip under a new object URL, until 80 million bytes are reached
// at 44,100 samples a second and 4 bytes each; a clip of 100 seconds would take five rounds.
test('decoded sound is freed beyond its budget', async () => {
  // Browsers hold sound back until the user does something; a key press counts.
  await page.keyboard.press('x');
  await inPage(`
    const bundle = await assets.fetchBundle('Sound');
    const [clip] = Object.values(bundle.manifest.sounds).sort((a, b) => b.seconds - a.seconds);
    const file = await (await fetch(clip.url)).blob();
    for (let decoded = 0; decoded < 80e6; decoded += clip.seconds * 44100 * 4)
      await sound.prepare({ ...clip, url: URL.createObjectURL(file) });`);
  // What was let go may still count until it is collected.
  await (await page.context().newCDPSession(page)).send('HeapProfiler.collectGarbage');
  const { sound } = await page.evaluate<{ sound: number }>('meter.read()');
  expect(sound).toBeGreaterThan(20);
  expect(sound).toBeLessThan(50);
});
