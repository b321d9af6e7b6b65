/** Whatever a test hands over or looks into. */
export type Fields = Record<string, any>;

export interface HostSetup {
  /** Where requests for https://service.test really go. */
  service?: string;
  launch?: Fields;
  stored?: Fields;
}

/**
 * An app that holds mini-games. It never answers within a call, and keeps what goes to other addresses in `logs`.
 * It uses nothing outside itself, so that a page can be given its text.
 */
export const fakeHost = ({ service = '', launch = {}, stored = {} }: HostSetup) => {
  const listeners: Record<string, ((value?: any) => unknown)[]> = {};
  let pending = 0;
  const fake = {
    stored,
    calls: [] as [name: string, options: Fields][],
    logs: [] as Fields[],
    /** What a call succeeds with; a function is asked each time, and may throw. */
    answers: {
      login: { code: 'a&b=c', anonymousCode: 'anon' },
      getNetworkType: { networkType: 'wifi' },
      showModal: { cancel: true },
      checkShortcut: { status: { exist: false }, installed: false },
      getStorage: ({ key }: Fields) => ({ data: stored[key] }),
    } as Fields,
    /** The calls that fail, and with what. */
    refusals: {} as Fields,
    /** The calls that are never answered. */
    silent: [] as string[],
    /** Milliseconds after which a request is given up. */
    patience: 20_000,

    called: (name: string): Fields[] => fake.calls.filter(call => call[0] === name).map(call => call[1]),
    /** Raises what is listened to with "on" and this name; gives the listeners' results. */
    emit: (name: string, value?: unknown): any[] => [...(listeners[name] ?? [])].map(fn => fn(value)),
    /** Until every call has its answer, and whatever follows from it too. */
    async idle(): Promise<void> {
      do await new Promise(resolve => setTimeout(resolve));
      while (pending);
    },
    host: {} as any,
  };

  const answer = async (name: string, options: Fields = {}, own?: (options: Fields) => unknown) => {
    fake.calls.push([name, options]);
    if (fake.silent.includes(name)) return new Promise(() => {});
    pending++;
    try {
      await Promise.resolve();
      if (name in fake.refusals) throw fake.refusals[name];
      const given = own ?? fake.answers[name] ?? {};
      return await (typeof given === 'function' ? given(options) : given);
    } finally {
      pending--;
    }
  };
  const call = (name: string, own?: (options: Fields) => unknown) => (options: Fields) =>
    void answer(name, options, own).then(options?.success, options?.fail ?? (() => {}));
  const calling = (names: string) => Object.fromEntries(names.split(' ').map(name => [name, call(name)]));
  const listening = (names: string, prefix = '') =>
    Object.fromEntries(
      names.split(' ').flatMap(name => {
        const heard = (listeners[prefix + name] ??= []);
        return [
          [`on${name}`, (fn: () => void): void => void heard.push(fn)],
          [`off${name}`, (fn: () => void): void => void heard.splice(heard.indexOf(fn) >>> 0, 1)],
        ];
      }),
    );
  /** The host makes it once, and hands out the same thing again. */
  const making = (name: string, thing: object) => (options: Fields) => {
    fake.calls.push([name, options]);
    return thing;
  };

  const request = async ({ url, method, header, data }: Fields) => {
    if (!url.startsWith('https://service.test/')) return fake.logs.push({ url, header, data });
    const isGet = method === 'GET';
    const address = url.replace('https://service.test', service) + (isGet ? `?${new URLSearchParams(data)}` : '');
    const [body, signal] = [isGet ? undefined : JSON.stringify(data), AbortSignal.timeout(fake.patience)];
    const response = await fetch(address, { method, headers: header, body, signal }).catch(({ name }) => {
      throw { errMsg: `request:fail ${name}` };
    });
    const text = await response.text();
    return { statusCode: response.status, data: text.startsWith('{') ? JSON.parse(text) : text };
  };

  fake.host = {
    ...calling('login checkSession getUserInfo authenticateRealName getSetting openSetting authorize uploadFile'),
    ...calling('getNetworkType getStorage chooseImage showModal showToast showShareMenu shareAppMessage reportScene'),
    ...calling('requestSubscribeMessage setImRankData getImRankList showMoreGamesModal setMoreGamesInfo'),
    ...calling('checkScene navigateToScene checkShortcut addShortcut addCommonUse setClipboardData vibrateLong'),
    ...listening('Show Hide ShareAppMessage NavigateToMiniProgram'),
    request: call('request', request),
    getLaunchOptionsSync: () => structuredClone(launch),
    getSystemInfoSync: () => ({
      platform: 'Android',
      system: 'Android 14',
      model: '雪 1',
      screenWidth: 390,
      screenHeight: 844,
      ...fake.answers.system,
    }),
    getStorageSync: (key: string) => structuredClone(stored[key]) ?? '',
    setStorageSync: (key: string, value: unknown) => void (stored[key] = structuredClone(value)),
    removeStorageSync: (key: string) => void delete stored[key],
    getUpdateManager: making('getUpdateManager', {
      ...listening('UpdateReady UpdateFailed'),
      ...calling('applyUpdate'),
    }),
    createRewardedVideoAd: making('createRewardedVideoAd', {
      ...listening('Load Close Error', 'video'),
      ...calling('destroy'),
      load: () => answer('load'),
      show: () => answer('show'),
    }),
    getGameRecorderManager: making('getGameRecorderManager', {
      ...listening('Start Stop Error', 'recorder'),
      ...calling('start stop clipVideo'),
    }),
    createGridGamePanel: making('createGridGamePanel', { show: () => answer('show'), ...calling('hide') }),
    createMoreGamesButton: making('createMoreGamesButton', {}),
  };
  return fake;
};

export type FakeHost = ReturnType<typeof fakeHost>;
