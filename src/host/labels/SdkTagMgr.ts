import { EventSingleton, Log, TimeUtils } from '#framework';
import { type InitResult, zindo } from '#sdk';
import { Platform2DUtils } from '../PlatformUtils.ts';

/** Labels are asked for again after a video, but not more often than this many seconds. */
const pause = 180;

/** What the publisher's service calls this player. A label once heard holds for the run. */
export class SdkTagMgr extends EventSingleton {
  #isKOL = false;
  /** Where there is no service, everybody tests. */
  #isTester = false;
  #isBlocked = false;
  #labels: string[] = [];
  #lastAsked = Math.floor(TimeUtils.getTimeSec());

  onMade(): void {
    const { isKS, isWechat, isTT } = Platform2DUtils;
    if (isWechat()) return;
    if (!isKS() && !isTT()) {
      this.#isTester = true;
      return;
    }
    this.eventOn('TorvaSdkInitFinish', (result?: InitResult) => {
      if (!result) return;
      this.#labels = result.userConf?.conf?.user_labels ?? [];
      this.#isKOL ||= this.#labels.includes('KOL');
      this.#isTester ||= this.#labels.includes('TESTER');
    });
    this.eventOn('CloseRewardVideo', () => this.#refresh());
  }

  isKOL(): boolean {
    return this.#isKOL;
  }
  isTester(): boolean {
    return this.#isTester;
  }
  isBlockLogin(): boolean {
    return this.#isBlocked;
  }

  #refresh(): void {
    const now = Math.floor(TimeUtils.getTimeSec());
    if (now - this.#lastAsked <= pause) return;
    this.#lastAsked = now;
    const sdk = zindo();
    if (!sdk?.getUserLabels) Log.error(`SdkTagMgr ZindoSDK${sdk ? '.getUserLabels' : ''} == null`);
    sdk?.getUserLabels?.({
      success: ({ labels = [] }) => {
        this.#labels = labels;
      },
      fail: error => Log.error('SdkTagMgr 错误', error),
    });
    this.#isBlocked ||= this.#labels.includes('BLOCK_LOGIN');
  }
}
