import { guarded } from '#engine';
import { Log, qel, WEvent } from '#framework';
import { type HostName, type LaunchOptions, launchOptions, runtime } from '../runtime.ts';

/** How the player has come into the game in this run. */
interface Arrivals {
  last?: LaunchOptions;
  scenes: Set<string | undefined>;
}

/** By the app that holds the game. They outlast a data reset, and so does what listens to the app: it gets one listener. */
const known = new WeakMap<object, Arrivals>();

export const arrivalsAt = (host: HostName): Arrivals => {
  const app = runtime(host);
  const earlier = app && known.get(app);
  if (earlier) return earlier;
  const arrivals: Arrivals = { scenes: new Set() };
  if (!app) return arrivals;
  known.set(app, arrivals);
  const shown = (options: LaunchOptions = launchOptions(host, 'arrivals')) => {
    Log.log('启动参数：', options, options.query, '场景值：', options.from);
    arrivals.last = options;
    arrivals.scenes.add(options.scene);
    // between two games there is nobody to tell
    if (host === 'tt') qel.EventLemb?.emit(WEvent.TTAppInfoRefreshLazy);
  };
  // a plain page may find a lesser host, such as the app whose browser shows it
  guarded('onShow', () => app.onShow?.(shown));
  return arrivals;
};
