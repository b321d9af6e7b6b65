import { Log, qel, Singleton, WEvent } from '#framework';
import { PlatformUtils } from './PlatformUtils.ts';

/** The native Android edition has no ads: its videos count as watched. */
export class DebugSpacePackageLemb extends Singleton {
  onMade(): void {
    if (!PlatformUtils.isAndroid()) return;
    Log.log('白包模式');
    qel.EventLemb.emit(WEvent.DebugNoVideo, true);
  }
}
