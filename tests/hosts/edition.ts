import { onTestFinished, vi } from 'vitest';
import { http } from '#engine';
import { setEdition } from '#host';
import { type Edition, plainPage } from '../../src/host/edition.ts';
import { type EditionName, editions } from '../../src/host/editions/list.ts';
import '../../assets/FrameWorkMain/index.ts';
import { play } from '../play.ts';
import { type Point, savedAt } from '../saves.ts';
import { putOnPage } from './client.ts';
import { type FakeHost, type Fields, fakeHost } from './fakeHost.ts';
import { settings } from './settings.ts';

/** The game is such an edition until the test ends; importing its bundle above has made it a plain page. */
export const beEdition = (edition: Partial<Edition>): void => {
  setEdition({ ...plainPage, ...edition });
  onTestFinished(() => setEdition(plainPage));
};

interface EditionSetup {
  /** What the host has put on the page. */
  page?: Fields;
  fake?: FakeHost;
  settings?: Record<string, string>;
  point?: Point;
}

/** Launches the game as an edition, until the test ends. `fetched` holds what the page itself asked the net for. */
export const playEdition = async (name: EditionName, setup: EditionSetup = {}) => {
  const { fake = fakeHost({}), page, point } = setup;
  onTestFinished(() => void vi.unstubAllEnvs());
  for (const [key, value] of Object.entries({ ...settings, ...setup.settings })) vi.stubEnv(key, value);
  const userAgent = name === 'ios' ? 'iPhone' : 'Android MiniGame';
  putOnPage({ navigator: { userAgent }, ZindoSDK: undefined, JsCallBack: undefined, ...page });
  const fetched: string[] = [];
  vi.spyOn(http, 'fetch').mockImplementation(async url => {
    fetched.push(url);
    return Response.json({ code: '200', data: { openid: 'open7' } });
  });

  const game = await play({ storage: savedAt(point) });
  const folders = import.meta.glob<{ install(name: string): Edition }>('../../src/host/editions/*/index.ts');
  beEdition((await folders[`../../src/host/editions/${editions[name]}/index.ts`]()).install(name));
  /** Lets time pass, and host and service answer. */
  const run = async (seconds: number) => {
    for (let left = seconds; left > 0; left -= 0.25) await game.run(0.25).then(fake.idle);
  };
  const reachHall = async () => {
    for (let left = 20; left && !game.isShown('HallTopUIView'); left--) await run(0.5);
    await run(1);
    if (!game.isShown('HallTopUIView')) throw new Error('The hall did not come');
  };
  return { ...game, run, reachHall, fetched };
};

/** What a native wrapper puts on the page, its client or its `control`: it only notes what it is asked, and the test answers. */
export const fakeWrapper = () => {
  const calls: [name: string, options: Fields][] = [];
  return {
    thing: new Proxy({}, { get: (_, name: string) => (options: Fields) => void calls.push([name, options]) }),
    called: (name: string): Fields[] => calls.filter(call => call[0] === name).map(call => call[1]),
    /** The names of the calls since the last look. */
    take: (): string[] => calls.splice(0).map(([name]) => name),
  };
};
