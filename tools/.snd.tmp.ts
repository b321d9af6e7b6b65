/*
 * Prints two reports on the game's sounds from a real page. The first fetches and decodes each
 * sound of two bundles and lists its stated and real length, where it becomes audible, its peak
 * and its size. The second plays music and an effect together and notes what Howler says of them
 * at once, a second later, after a pause and after resuming.
 */
import { openGame } from './browser.ts';
const game = await openGame();
const page = await game.open('?look=main/MainScene.scene');
await page.waitForTimeout(1500);
const run = () => page.evaluate(async () => {
  const e = await import('/src/engine/index.ts');
  const out: any[] = [];
  for (const b of ['Sound', 'AllView']) {
    const bundle: any = await e.assets.fetchBundle(b);
    for (const [path, s] of Object.entries<any>(bundle.manifest.sounds)) {
      const r = await fetch(s.url); const buf = await r.arrayBuffer(); const size = buf.byteLength;
      // Decoding resamples to the rate of the context, so a sample's index divided by 48000 is its
      // time in seconds.
      const ctx = new OfflineAudioContext(1, 48000, 48000);
      const a = await ctx.decodeAudioData(buf); const x = a.getChannelData(0);
      // Skips what is quieter than 0.001: a first loud sample at 2400 prints 0.05, and a silent
      // clip prints its whole length.
      let first = 0; while (first < x.length && Math.abs(x[first]) < 1e-3) first++;
      let peak = 0; for (const v of x) peak = Math.max(peak, Math.abs(v));
      out.push([b + '/' + path, s.seconds, +a.duration.toFixed(4), 'first', +(first / 48000).toFixed(4), 'peak', +peak.toFixed(2), Math.round(size / 1024) + ' KB', s.url].join(' '));
    }
  }
  return out;
});
console.log((await run()).join('\n'));
// Browsers hold sound back until the user has touched the page, so this comes before anything is
// played.
await page.touchscreen.tap(200, 700);
console.log(await page.evaluate(async () => {
  const e = await import('/src/engine/index.ts');
  const get = (p: string) => new Promise<any>(d => e.assets.load(p, 'sound', (_: any, c: any) => d(c)));
  const m = e.sound.playMusic(await get('Sound/HomeBGM'), { volume: 0.5 });
  const c = e.sound.playEffect(await get('AllView/HallHouseRes/Sound/7349_lao'));
  await new Promise(d => setTimeout(d, 1000));
  const { Howler } = await import('/node_modules/.vite/deps/howler.js').then((m: any) => m.default ?? m);
  const states = (Howler as any)._howls.map((h: any) => [h._src, h.playing(), +(h.seek() as number).toFixed?.(2), h.duration()].join(' '));
  const r = [e.sound.time(m), e.sound.time(c), Howler.ctx.state, ...states];
  await new Promise(d => setTimeout(d, 1000));
  r.push('later', (Howler as any)._howls.map((h: any) => h.playing()).join());
  e.sound.pauseMusic(); await new Promise(d => setTimeout(d, 100)); r.push((Howler as any)._howls.map((h: any) => h.playing()).join());
  e.sound.resumeMusic(); await new Promise(d => setTimeout(d, 100)); r.push((Howler as any)._howls.map((h: any) => h.playing()).join());
  return r.join('\n');
}));
await game.close();
