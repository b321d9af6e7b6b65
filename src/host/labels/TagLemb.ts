/*
 * Finds out, once the SDK has started, whether the player carries the KOL label, and if so
 * announces that videos are to be skipped. Android asks the SDK for the labels, TT reads them from
 * the start result, and other hosts or an empty package just report the end after a delay.
 */
import { clock } from '#engine';
import { EventSingleton, Log, qel, WEvent } from '#framework';
import { type InitResult, labelList, received, zindo } from '#sdk';
import { PlatformUtils, QelConst } from '../PlatformUtils.ts';

/** Those who show the game to others get their rewards without videos. */
export class TagLemb extends EventSingleton {
  #isKOL = false;
  #callOff?: () => void;

  onMade(): void {
    this.eventOn(WEvent.TorvaSdkInitFinish, (result?: InitResult) => {
      if (!QelConst.IsEmptyPackage && PlatformUtils.isAndroid()) this.#ask();
      else if (!QelConst.IsEmptyPackage && PlatformUtils.isTT()) this.#take(result?.userConf?.conf?.user_labels ?? []);
      else this.#callOff = clock.after(300, () => qel.EventLemb.emit(WEvent.SdkInitKolTagFinish));
    });
  }
  destroy(): void {
    super.destroy();
    this.#callOff?.();
  }

  isKOL(): boolean {
    return this.#isKOL;
  }

  #ask(): void {
    zindo()?.getUserLabels?.({
      success: answer => {
        // Taken before the finish event, so its listeners already see the right isKOL.
        this.#take(received('ZindoSDK', answer, labelList).labels);
        qel.EventLemb.emit(WEvent.SdkInitKolTagFinish);
      },
      fail: error => Log.error('TagAndroid 错误:', JSON.stringify(error)),
    });
  }
  #take(labels: string[]): void {
    // A list without the label changes nothing: once set, the flag stays.
    if (!labels.includes('KOL')) return;
    this.#isKOL = true;
    qel.EventLemb.emit(WEvent.DebugNoVideo, true);
  }
}
