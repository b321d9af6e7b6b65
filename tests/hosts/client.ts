import { onTestFinished, vi } from 'vitest';
import { clock } from '#engine';
import { createZindoSDK } from '#sdk/client/facade.ts';
import { type Fields, fakeHost, type HostSetup } from './fakeHost.ts';
import { type Service, startService } from './service.ts';
import { settings } from './settings.ts';

/** Noon of 21 December, wherever the tests run. */
export const noon = new Date(2026, 11, 21, 12).getTime();

/** Puts things on the page until the test ends. */
export const putOnPage = (things: Fields): void => {
  for (const [name, thing] of Object.entries(things)) vi.stubGlobal(name, thing);
  onTestFinished(() => void vi.unstubAllGlobals());
};

interface ClientSetup extends Omit<HostSetup, 'service'> {
  conf?: Fields;
  /** That of an earlier run. */
  service?: Service;
  now?: number;
}

/** The service's client alone, in a fake host, before its start. */
export const makeClient = async ({ conf, service: earlier, now = noon, ...setup }: ClientSetup = {}) => {
  clock.byHand(now);
  putOnPage({ navigator: { userAgent: 'MiniGame' } });
  const service = earlier ?? (await startService(conf));
  const fake = fakeHost({ ...setup, service: service.url });
  const sdk = createZindoSDK(fake.host);
  sdk.addUserInfoButton(false);

  /** Calls, and gives the list of all that the caller hears, now and later. */
  const begin = (name: keyof typeof sdk, options: Fields = {}): Fields[] => {
    const heard: Fields[] = [];
    const hear = (how: string) => (value: unknown) => heard.push({ [how]: value });
    (sdk[name] as (options: Fields) => void)({ success: hear('success'), fail: hear('fail'), ...options });
    return heard;
  };
  /** The same, once host and service have said what they have to say. */
  const ask = async (...call: Parameters<typeof begin>): Promise<Fields[]> => {
    const heard = begin(...call);
    await fake.idle();
    return heard;
  };
  const init = (more?: Fields) => ask('init', { chn: 'game-x', version: '1.2', host: settings.VITE_API_URL, ...more });
  /** Raises one of the host's events, and waits likewise. */
  const raise = (name: string, value?: unknown): Promise<void> => {
    fake.emit(name, value);
    return fake.idle();
  };
  return { sdk, fake, service, begin, ask, init, raise };
};

export const startClient = async (setup?: ClientSetup) => {
  const client = await makeClient(setup);
  await client.init();
  client.service.heard.length = 0;
  return client;
};
