import { Log } from '#framework';
import type { Answer, Asked, Calls, HostCall, LaunchOptions, MiniGameHost, SystemInfo } from './client/host.ts';

/**
 * One of the host's calls as a promise, so that no answer comes within the call. What the host lacks or throws is a
 * refusal, and no answer an empty one.
 */
export const ask = <Name extends HostCall>(
  host: MiniGameHost | undefined,
  name: Name,
  options: Asked<Name>,
): Promise<Answer<Name>> =>
  new Promise((done, fail) => (host as Calls)[name]({ ...options, success: answer => done(answer ?? {}), fail }));

/** What the host started the game with. Some hosts throw when they are asked. */
export const launchOptionsOf = (host: MiniGameHost | undefined, asker: string): LaunchOptions => {
  try {
    return host?.getLaunchOptionsSync?.() ?? {};
  } catch (error) {
    Log.error(`${asker} >> checkLaunchOptionsSync: `, error);
    return {};
  }
};
export const systemInfoOf = (host: MiniGameHost | undefined): SystemInfo => {
  try {
    const info = host?.getSystemInfoSync?.();
    if (info) return info;
    Log.error('[AppUtils] info == null');
  } catch (error) {
    Log.error('获取系统信息失败', error);
  }
  return {};
};
