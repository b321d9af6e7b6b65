import { call, type Game } from '../browser.ts';

/** In megabytes. */
export interface Stop {
  /** What can't be freed there. */
  shown: number;
  /** The peak, with all that is left of earlier stops. */
  pictures: number;
  sound: number;
}

/** The developers' page on a phone with fine pixels, its bytes counted from the first. */
export const openMetered = async (game: Game, complain: (text: string) => void) => {
  const page = await game.open(complain, 'tools/bench/meter.js', { deviceScaleFactor: 3 });
  await page.addInitScript({ path: 'tools/bench/meter.js' });
  await page.goto(new URL('/?look=', page.url()).href);
  return page;
};

/** Opens in one page the screens and levels that bear one of the names or lie in such a folder; without names all. */
export const walk = async (game: Game, names: string[]): Promise<Record<string, Stop>> => {
  const page = await openMetered(game, () => {});
  await page.evaluate('meter.drawNothing()');
  const tools = await page.context().newCDPSession(page);
  const tour = <T>(name: string) => call<T>(page, '/tools/bench/tour.ts', name);
  const all = await tour<string[]>('stops');
  const bears = (path: string, name: string) =>
    `/${path.replace(/[:.]/g, '/')}/`.includes(`/${name.replace(':', '/')}/`);
  const unknown = names.filter(name => !all.some(path => bears(path, name)));
  if (unknown.length) throw new Error(`There is no bench, screen, level or folder "${unknown.join('", "')}"`);
  // sound wakes with the first key or tap
  await page.keyboard.press('x');
  await tour('hearAll');
  const stops: Record<string, Stop> = {};
  for (const path of all.filter(path => !names.length || names.some(name => bears(path, name)))) {
    await call(page, '/tools/look/door.ts', 'show', path, {}, 0.5);
    await tools.send('HeapProfiler.collectGarbage');
    const { pictures, sound } = await page.evaluate<Stop>('meter.read()');
    stops[path] = { shown: Math.round(await tour('shown')), pictures: Math.ceil(pictures), sound: Math.ceil(sound) };
    console.log(path, stops[path]);
  }
  await page.context().close();
  return stops;
};
