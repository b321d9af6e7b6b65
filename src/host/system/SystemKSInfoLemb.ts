import { EventSingleton, Log } from '#framework';
import { PlatformUtils } from '../PlatformUtils.ts';
import { type LaunchOptions, launchOptions, runtime } from '../runtime.ts';

/** Whether the KS host showed the game from its sidebar the last time. */
export class SystemKSInfoLemb extends EventSingleton {
  #from?: string;

  onMade(): void {
    if (!PlatformUtils.isKS()) return;
    this.#learn();
    runtime('ks')!.onShow(options => this.#learn(options));
  }

  #learn({ from, query }: LaunchOptions = launchOptions('ks', 'SystemKSInfoLemb')): void {
    Log.log('启动参数：', query, '场景值：', from);
    this.#from = from === 'sidebar_miniprogram' ? from : undefined;
  }

  isAppInfoLaunchFrom(name: string): boolean {
    return this.#from === name;
  }
}
