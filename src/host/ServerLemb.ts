/*
 * Holds the answers of the publisher's service for the run, with defaults that apply until the
 * setters bring the real ones. initGaneConfig stores the switches and then emits them, which is
 * how OnlineLemb and AdVideoLimitTimeLemb get theirs. The built-in list is loaded separately in
 * onMade, and the lookups by key do not consult it.
 */
import { EventSingleton, type GameConfigEntry, Log, qel, UserUtils, WEvent } from '#framework';
import { PlatformUtils, QelConst } from './PlatformUtils.ts';

/** Testers set the strategy by hand; the game asks this key first. */
export const shieldKey = '.DebugConst.ServerLemb._isShield';

/** What the publisher's service tells when it starts: the switches, whether the game is under review, who plays. */
export class ServerLemb extends EventSingleton {
  #gameConfig: GameConfigEntry[] = [];
  #isInitRemoteConfig = false;
  /** The built-in switches. They never stand in for the service's. */
  localGameConfig?: GameConfigEntry[];
  /**
   * Where this starts as true, nobody has to wait for TorvaSdkInitFinish; elsewhere that event
   * sets it.
   */
  #isSdkInit = PlatformUtils.isDebug() || PlatformUtils.isWebMobile() || QelConst.IsEmptyPackage;
  /**
   * Outside KS and TT the game counts as under review until setElderIn says otherwise.
   */
  #isElderIn = !PlatformUtils.isKS() && !PlatformUtils.isTT();
  #isShield = true;
  #isTester = false;
  #uuid: string | undefined = '8888';

  onMade(): void {
    // The load may end after the service has answered; the built-in list is then dropped.
    qel.BundleLemb.loadBundleInnerResByBundleName('LocalConfig', 'ToskGameConfig', 'json', (error, json) => {
      if (!json) Log.error('ServerLemb error = ', error);
      else if (this.#isInitRemoteConfig) Log.log('ServerLemb 2 已经初始化远程配置,不在需要初始化本地配置');
      else this.initLocalConfigByJson(json.data as GameConfigEntry[]);
    });
    this.eventOn(WEvent.TorvaSdkInitFinish, () => {
      this.#isSdkInit = true;
    });
  }

  initLocalConfigByJson(list: GameConfigEntry[]): void {
    this.localGameConfig = list;
  }
  /**
   * A missing list becomes an empty one and is still announced. The fields are set before the
   * event, so a listener that looks up a key already finds the new switches.
   */
  initGaneConfig(list?: GameConfigEntry[] | null, isFromSdk = true): void {
    this.#isInitRemoteConfig = true;
    this.#gameConfig = list ?? [];
    Log.log('ServerLemb 获取到SDK 远程配置');
    qel.EventLemb.emit(WEvent.TimeToInitGameConfig, this.#gameConfig, isFromSdk);
  }
  getConfigByKey(key: string): GameConfigEntry | undefined {
    return this.#gameConfig.find(entry => entry.key === key);
  }
  getConfigLastValueBy2Key(key: string, field: string): any {
    // Passes over entries without a value, so a later entry with the same key can answer, whereas
    // getConfigByKey takes the first in any case. A field of 0 or false is returned as it is; a
    // missing one gives null.
    return this.#gameConfig.find(entry => entry.key === key && entry.value)?.value[field] ?? null;
  }
  isShowPrivate(): boolean {
    // Just the number 1 shows the button; true or '1' does not.
    return this.getConfigByKey('game_control')?.value?.privacy_button_show === 1;
  }
  isShowFanKui(): boolean {
    return this.getConfigByKey('game_control')?.value?.feedback_show === 1;
  }

  /** While the host reviews the game, some features hide. */
  setElderIn(flag: boolean): void {
    // On TT the flag can never become true, whatever is passed.
    this.#isElderIn = flag && !PlatformUtils.isTT();
    Log.log('ServerLemb >> setElderIn', this.#isElderIn);
  }
  isElderIn(): boolean {
    return this.#isElderIn;
  }

  setTorvaShield(flag: boolean): void {
    this.#isShield = flag;
  }
  isTorvaShield(): boolean {
    const byHand = UserUtils.getVal(shieldKey);
    // The tester's '1' or '0' overrides the service; any other stored value leaves the decision to
    // #isShield, which starts as true.
    return byHand === '1' || (byHand !== '0' && this.#isShield);
  }

  setUUID(id?: string): void {
    this.#uuid = id;
  }
  getUUID(): string {
    // Gives '8888' before setUUID is called, and '0000' once it was called with nothing or an
    // empty id.
    return this.#uuid || '0000';
  }
  setIsTestER(flag: boolean): void {
    this.#isTester = flag;
  }
  isTestER(): boolean {
    return this.#isTester;
  }
  isSdkInit(): boolean {
    return this.#isSdkInit;
  }
}
