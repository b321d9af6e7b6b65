import { EventSingleton, Log, qel, WEvent } from '#framework';
import { PlatformUtils } from '../PlatformUtils.ts';
import { type LaunchOptions, launchOptions, runtime } from '../runtime.ts';

const sidebarScene = '021036';

/** What the TT host tells about the device, and whether the game was ever started from its sidebar in this run. */
export class SystemTTInfoLemb extends EventSingleton {
  #platform?: string;
  #isLaunchFromSidebar = false;

  onMade(): void {
    if (PlatformUtils.isTT()) this.#platform = runtime('tt')!.getSystemInfoSync().platform;
    this.#refresh();
    this.eventOn(WEvent.GameShow, this.#refresh);
    // a plain page may find a lesser tt, such as that of the app whose browser shows it
    runtime('tt')?.onShow?.(options => {
      this.#learn(options);
      qel.EventLemb.emit(WEvent.TTAppInfoRefreshLazy);
    });
  }

  #refresh(): void {
    if (PlatformUtils.isTT()) this.#learn(launchOptions('tt', 'SystemTTInfoLemb'));
    qel.EventLemb.emit(WEvent.TTAppInfoRefresh);
  }
  #learn({ scene }: LaunchOptions): void {
    this.#isLaunchFromSidebar ||= scene === sidebarScene;
  }

  isAndroid(): boolean {
    return this.#platform === 'android';
  }
  isAppInfoLaunchFrom(_name: string): boolean {
    return this.#isLaunchFromSidebar;
  }
  isAppInfoLocation(_name: string): boolean {
    return this.#isLaunchFromSidebar;
  }
  copy(text: string): void {
    if (!PlatformUtils.isTT()) return Log.log('SystemTTInfoLemb copy', text);
    const host = runtime('tt')!;
    host.setClipboardData({ data: text, success: () => host.showToast({ title: '复制好了' }) });
  }
}
