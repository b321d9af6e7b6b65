import { EventSingleton, Log, TimeUtils, WEvent } from '#framework';
import { type InitResult, labelList, received, zindo } from '#sdk';
import { Platform2DUtils } from '../PlatformUtils.ts';

/** Labels are asked for again after a video, but not more often than this many seconds. */
const pause = 180;

/** What the publisher's service calls this player when it starts. A label once heard holds for the run. */
export class SdkTagTorvaBase extends EventSingleton {
  protected labels: string[] = [];
  protected heard = new Set<string>();

  onMade(): void {
    this.eventOn(WEvent.TorvaSdkInitFinish, (result?: InitResult) => {
      if (!result) return;
      this.labels = result.userConf?.conf?.user_labels ?? [];
      Log.log('SdkTag', this.labels);
      for (const label of this.labels) this.heard.add(label);
    });
  }

  isKOL(): boolean {
    return this.heard.has('KOL');
  }
  isTester(): boolean {
    return this.heard.has('TESTER');
  }
  isBlockLogin(): boolean {
    return false;
  }
}

/** The labels as this host has them. */
export class SdkTagMgr extends SdkTagTorvaBase {
  #isBlocked = false;
  #lastAsked = Math.floor(TimeUtils.getTotalTimeSec());

  onMade(): void {
    const { isKS, isWechat, isTT } = Platform2DUtils;
    if (isWechat()) return;
    // where there is no service, everybody tests
    if (!isKS() && !isTT()) return void this.heard.add('TESTER');
    super.onMade();
    this.eventOn(WEvent.CloseRewardVideo, () => this.#refresh());
  }

  isBlockLogin(): boolean {
    return this.#isBlocked;
  }

  #refresh(): void {
    const now = Math.floor(TimeUtils.getTotalTimeSec());
    if (now - this.#lastAsked <= pause) return;
    this.#lastAsked = now;
    const sdk = zindo();
    if (!sdk?.getUserLabels) Log.error(`SdkTagMgr ZindoSDK${sdk ? '.getUserLabels' : ''} == null`);
    sdk?.getUserLabels?.({
      success: answer => {
        this.labels = received('ZindoSDK', answer, labelList).labels;
      },
      fail: error => Log.error('SdkTagMgr 错误', error),
    });
    this.#isBlocked ||= this.labels.includes('BLOCK_LOGIN');
  }
}
