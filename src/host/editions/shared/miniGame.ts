/*
 * Puts together what a mini-game edition shares with the others of its kind. `miniGame` merges the
 * settings with the build's environment; where a service address is given, it also puts a client
 * made on the host's runtime on the global object and hands out the controller, and without one it
 * does neither. The two reporters feed the shared `log`: one sets the launch channel, the other
 * logs in at the host, trades the code at the login service and adds the openid.
 */
import { http } from '#engine';
import { Log } from '#framework';
import { ask, log } from '#sdk';
import { Vorg } from '#sdk/analytics/mp.ts';
import { createZindoSDK } from '#sdk/client/facade.ts';
import type { Edition } from '../../edition.ts';
import type { AppConfig } from '../../MulPlatformConfig.ts';
import { type HostName, launchOptions, runtime } from '../../runtime.ts';
import type { TorvaMiniGameLemb } from './TorvaMiniGameLemb.ts';

/** What the three mini-game hosts share: the edition's settings, both clients, and a controller for the service. */
export const miniGame = (
  place: HostName,
  settings: AppConfig,
  controller: typeof TorvaMiniGameLemb,
): Pick<Edition, 'place' | 'config' | 'wrapper' | 'controller' | 'statistics'> => {
  // The environment's values come after `settings`, so they replace settings of the same name even
  // where a variable is unset.
  const config = {
    ...settings,
    chn: import.meta.env.VITE_CHANNEL ?? '',
    host: import.meta.env.VITE_API_URL ?? '',
    debugHost: import.meta.env.VITE_API_DEBUG_URL ?? '',
    resourceHost: import.meta.env.VITE_RESOURCE_URL ?? '',
  };
  if (config.host) Object.assign(globalThis, { ZindoSDK: createZindoSDK(runtime(place)!) });
  else Log.warn("This edition has no address of the publisher's service, and plays without it");
  const commonParams = {
    apptypeid: import.meta.env.VITE_APP_TYPE_ID,
    userinfo: JSON.stringify({ appsubid: import.meta.env.VITE_APP_SUB_ID }),
    srcqid: place === 'wx' ? undefined : launchOptions(place, 'AdLemb').query?.channel || 'null',
  };
  return {
    place,
    config,
    wrapper: undefined,
    controller: config.host ? controller : undefined,
    statistics: new Vorg({ commonParams }),
  };
};

/** Tells the statistics by which channel the player came. */
export const reportChannel = (host: HostName): void => {
  const channel = launchOptions(host, 'HallTopUIView').query?.channel;
  // Without a channel `srcqid` becomes the word 'null', not the value, and `appcqid` is not sent
  // at all.
  log.setParams(channel ? { srcqid: channel, appcqid: channel } : { srcqid: 'null' });
};

/** Tells the statistics who plays. Nothing waits for it. */
export const reportPlayer = (host: HostName, appTypeId = ''): void => {
  const [service, app] = [import.meta.env.VITE_LOGIN_URL, runtime(host)];
  if (!service || !app) return;
  ask(app, 'login', {}).then(
    ({ code }) => (code ? sendCodeToServer1(service, appTypeId, code) : undefined),
    error => Log.error('login', error),
  );
};

const sendCodeToServer1 = async (service: string, appTypeId: string, code: string): Promise<void> => {
  const query = `appTypeId=${encodeURIComponent(appTypeId)}&code=${encodeURIComponent(code)}`;
  const { status, text } = await http.request(`${service}/AppletUtils/ks/code2session?${query}`, { seconds: 60 });
  if (status < 200 || status >= 400) return;
  try {
    const { code, msg, data } = JSON.parse(text);
    // The code is compared strictly with a string, so a numeric 200 in the reply counts as a
    // refusal.
    if (code !== '200' || !data) return Log.error('请求返回的数据格式错误或请求未成功:', msg);
    if (!data.openid) return Log.error('未能从返回数据中提取 openid');
    Log.log('加载界面上报openid');
    log.setParams({ openid: data.openid });
  } catch (error) {
    // the parser's message quotes the reply, which may hold a session key
    Log.error('解析返回的 JSON 数据时出错:', (error as Error).name);
  }
};
