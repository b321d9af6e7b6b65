import { DaskUtils, Log, qel, Singleton, TipsHelper, WEvent } from '#framework';
import { zindo } from '#sdk';
import { QelConst } from './PlatformUtils.ts';

/** The address comes from the net: only web pages are opened, never a script or another app. */
const openPage = (address: string): void => {
  // what follows "host:" may be a port
  const url = /^[a-z][a-z\d+.-]*:(?!\d)/i.test(address) ? address : `https://${address}`;
  if (/^https?:\/\//i.test(url)) window.open(url, '_blank', 'noopener');
  else Log.error('CheckUpdateLemb refuses to open', address);
};

/** Asks whether there is a newer package of the live edition, and offers it. */
export class CheckUpdateLemb extends Singleton {
  checkUpdate(): void {
    const announce = (exists: boolean) => qel.EventLemb.emit(WEvent.GameExistANewVersion, exists);
    const sdk = zindo();
    if (!QelConst.IsAndroidZhiBo || !sdk?.checkAndroidUpdate) return announce(false);
    sdk.checkAndroidUpdate({
      success: update => {
        if (update) this.showComfirmView(update);
        announce(!!update);
      },
      fail: () => announce(false),
    });
  }

  /** Who declines leaves the game. */
  showComfirmView({ download_url, description }: { download_url: string; description: string }): void {
    TipsHelper.showConfirmView({ desc: description, yesCb: () => openPage(download_url), noCb: () => window.close() });
  }

  isNewVersion(_name: unknown, versionCode: number): boolean {
    return versionCode > DaskUtils.getVersionCode();
  }
}
