import { EventSingleton } from '#framework';
import { PlatformUtils } from '../PlatformUtils.ts';
import { launchOptions } from '../runtime.ts';
import { arrivalsAt } from './arrivals.ts';

const sidebar = 'sidebar_miniprogram';

/** Whether the KS host showed the game from its sidebar the last time. */
export class SystemKSInfoLemb extends EventSingleton {
  onMade(): void {
    if (PlatformUtils.isKS()) arrivalsAt('ks').last ??= launchOptions('ks', 'SystemKSInfoLemb');
  }
  isAppInfoLaunchFrom(name: string): boolean {
    return PlatformUtils.isKS() && name === sidebar && arrivalsAt('ks').last?.from === sidebar;
  }
}
