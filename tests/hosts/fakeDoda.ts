/*
 * Builds the page and settings for an app with its own video script. An appended script counts as
 * loaded, its init replies with a signed account, and a request for a video stays in `asked` until
 * the test calls it.
 */
import { createHash } from 'node:crypto';
import { clock } from '#engine';
import type { Fields } from './fakeHost.ts';

type Reply = (error: unknown, result?: object) => void;

/** The browser of an app whose own script plays the videos: it notes who asked for one, and the test answers. */
export const fakeDoda = (signedAs = 'secret') => {
  const account = { ts: 5, uid: '雪' };
  // Any `signedAs` but the default gives a signature that doesn't fit the secret in the settings.
  const signed = `appkey=key&appsecret=${signedAs}&ts=${account.ts}&uid=${account.uid}`;
  const sign = createHash('md5').update(signed).digest('base64');
  const fake = {
    scripts: [] as Fields[],
    asked: [] as Reply[],
    page: {} as Fields,
    settings: {
      VITE_DODA_SCRIPT_URL: 'https://doda.test/sdk.js',
      VITE_DODA_SCRIPT_HASH: `sha384-${'A'.repeat(64)}`,
      VITE_DODA_APP_KEY: 'key',
      VITE_DODA_APP_SECRET: 'secret',
    },
  };
  const calls: Record<string, unknown> = {
    init: (_key: string, reply: Reply) => reply(null, { ...account, sign }),
    playRewardAd: (reply: Reply) => void fake.asked.push(reply),
  };
  const append = (script: Fields) => {
    fake.scripts.push(script);
    // Never within append itself, so onload may also be set after it.
    clock.after(0, () => script.onload());
  };
  fake.page = {
    document: { createElement: () => ({ remove() {} }), body: { append } },
    __XCgs: { call: (name: string) => calls[name] },
  };
  return fake;
};
