/*
 * Gathers the scenes through which the TT host opened the game and answers questions about device
 * and sidebar from them. The scenes live in the shared record of arrivalsAt, which is refreshed on
 * creation and on each GameShow, and listeners are told through TTAppInfoRefresh.
 */
import { EventSingleton, Log, qel, WEvent } from '#framework';
import { ask, systemInfoOf } from '#sdk';
import { PlatformUtils } from '../PlatformUtils.ts';
import { launchOptions, runtime, tellHost } from '../runtime.ts';
import { arrivalsAt } from './arrivals.ts';

/**
 * Compared as text, so the leading zero counts.
 */
const sidebarScene = '021036';

/** What the TT host tells about the device, and whether the game was ever started from its sidebar in this run. */
export class SystemTTInfoLemb extends EventSingleton {
  onMade(): void {
    this.#refresh();
    this.eventOn(WEvent.GameShow, this.#refresh);
  }
  #refresh(): void {
    // Fetched before the host is checked; where there is no TT app the record is a new, empty one
    // each time.
    const { scenes } = arrivalsAt('tt');
    if (PlatformUtils.isTT()) scenes.add(launchOptions('tt', 'SystemTTInfoLemb').scene);
    qel.EventLemb.emit(WEvent.TTAppInfoRefresh);
  }

  isAndroid(): boolean {
    return PlatformUtils.isTT() && systemInfoOf(runtime('tt')).platform === 'android';
  }
  isAppInfoLaunchFrom(_name: string): boolean {
    // Scenes are only added, so one start from the sidebar keeps this true for later shows as
    // well. The name asked for plays no part.
    return arrivalsAt('tt').scenes.has(sidebarScene);
  }
  isAppInfoLocation(name: string): boolean {
    return this.isAppInfoLaunchFrom(name);
  }
  copy(text: string): void {
    if (!PlatformUtils.isTT()) return Log.log('SystemTTInfoLemb copy', text);
    // The toast appears only after the host has confirmed the copy.
    ask(runtime('tt'), 'setClipboardData', { data: text }).then(
      () => tellHost('tt', 'showToast', { title: '复制好了' }),
      error => Log.error('setClipboardData', error),
    );
  }
}
