import { EventSingleton, Log } from '#framework';
import { PlatformUtils } from '../PlatformUtils.ts';
import { type LaunchOptions, runtime } from '../runtime.ts';

/** Whether the KS host showed the game from its sidebar the last time. */
export class SystemKSInfoLemb extends EventSingleton {
  #from = '';

  onMade(): void {
    this.#check();
    if (PlatformUtils.isKS()) runtime('ks')!.onShow(options => this.#check(options));
  }

  #check(options?: LaunchOptions): void {
    this.#from = '';
    if (!PlatformUtils.isKS()) return;
    try {
      const { from, query } = options ?? runtime('ks')!.getLaunchOptionsSync();
      Log.log('启动参数：', query, '场景值：', from);
      if (from === 'sidebar_miniprogram') this.#from = from;
    } catch (error) {
      Log.error('SystemKSInfoLemb >> checkLaunchOptionsSync: ', error);
    }
  }

  isAppInfoLaunchFrom(name: string): boolean {
    return this.#from === name;
  }
}
