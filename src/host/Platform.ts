/*
 * Answers the game's questions about its host from the edition's config, and carries out restarts,
 * dialogs and vibration through the host's runtime. PlatformBase merely logs such actions;
 * PlatformHost performs them on the runtime that a subclass names in hostName. PlatformFactory
 * chooses the class, and the rest of the game sees just the PlatformBase interface.
 */
import { guarded } from '#engine';
import { type ChnVer, CoolDownTool, Log, ProductConfig, qel, Singleton } from '#framework';
import { ask } from '#sdk';
import { AppConst } from './AppConst.ts';
import { edition } from './edition.ts';
import type { AppConfig } from './MulPlatformConfig.ts';
import { Platform2DUtils, PlatformUtils } from './PlatformUtils.ts';
import { type HostName, runtime, tellHost } from './runtime.ts';

/** The app that the game runs in, and what the game is called and can ask for there. */
export class PlatformBase extends Singleton {
  /** For the framework, which knows no host. */
  isDebug = (): boolean => PlatformUtils.isDebug();
  /**
   * This asks the edition, while the factory looks for a running TT host. In a plain page opened
   * inside that app, PlatformTT is chosen and isTT() still says false.
   */
  isTT = (): boolean => PlatformUtils.isTT();
  isIOS = (): boolean => PlatformUtils.isIOS();
  mayRequestsHang = (): boolean => PlatformUtils.isOppo();
  getChannel = (): ChnVer | undefined => edition.channel;

  getVersion(): string {
    // The config names a key, not a number: versionKey 'tt' gives '1.6.4', 'muvo' gives '5.0.3'.
    return AppConst.Version[this.getSdkConfig().versionKey];
  }
  getVersionKey(): string {
    return this.getSdkConfig().versionKey;
  }
  isSupportRemoteConfig(): boolean {
    return false;
  }
  getRemoteDirUrl(): string {
    return `${ProductConfig.OSSCfgUrl}debug/1.0.0/`;
  }
  getSdkConfig(): AppConfig {
    // A getter that reads edition.config on each call, so nothing is cached here.
    return AppConst.PlatformConfig.AppConfig;
  }
  showBeiAn(): boolean {
    return this.getSdkConfig().showBeiAn;
  }
  getBeiAnStr(): string {
    return this.getSdkConfig().beiAnStr;
  }
  getTopic(): string[] {
    return this.getSdkConfig().shareTopic;
  }
  getName(): string {
    return this.getSdkConfig().name;
  }
  restart(): void {
    Log.error('PlatformBase 未实现接口 platform restart');
  }
  showConfirmView(
    _title: string,
    _content: string,
    _callback?: (isConfirmed: boolean) => void,
    _showCancel = true,
  ): void {
    Log.error('PlatformBase 未实现接口 platform showConfirmView');
  }
  shake(): void {
    Log.warn('PlatformBase 平台 长振 未实现');
  }
  /**
   * Silent on purpose of the interface: callers may report a scene on whatever host they run, and
   * PlatformTT overrides this to pass it on.
   */
  reportScene(_scene: { sceneId: number }): void {}
}

class PlatformDebug extends PlatformBase {
  shake(): void {
    Log.log(qel.SettingMgr.getValByKey('canShake') ? 'PlatformDebug 振动' : 'PlatformDebug 不振动');
  }
}

/** A host app with a runtime of its own. */
export abstract class PlatformHost extends PlatformBase {
  abstract hostName: HostName;
  #coolDown = new CoolDownTool();

  /** The host restarts the game with the update that it has fetched. */
  restart(): void {
    guarded('The restart', () => runtime(this.hostName)!.getUpdateManager().applyUpdate());
  }
  /**
   * The callback hears true for a confirmation and false for a cancellation. When the dialog
   * cannot be opened at all, the error is logged and the callback is not called, so callers must
   * not count on an answer.
   */
  showConfirmView(title: string, content: string, callback?: (isConfirmed: boolean) => void, showCancel = true): void {
    ask(runtime(this.hostName), 'showModal', { title, content, showCancel }).then(
      ({ confirm, cancel, errMsg }) => {
        // A reply with neither flag is logged, and still reaches the callback as false.
        if (!confirm && !cancel) Log.error('showModal', errMsg);
        guarded('showModal', () => callback?.(!!confirm));
      },
      error => Log.error('showModal调用失败', error),
    );
  }
  shake(): void {
    // The setting is asked first, so a call made while vibration is switched off starts no
    // cool-down. A call during the cool-down is dropped, not queued.
    if (!qel.SettingMgr.getValByKey('canShake') || this.#coolDown.isCoolDown()) return;
    this.#coolDown.initialize(0.5);
    this.#coolDown.beginCoolDown();
    ask(runtime(this.hostName), 'vibrateLong', {}).catch(error => Log.error('vibrateLong调用失败', error));
  }
}

/** Also where the app that shows the plain page is this one. */
class PlatformTT extends PlatformHost {
  hostName: HostName = 'tt';

  reportScene(scene: { sceneId: number }): void {
    tellHost('tt', 'reportScene', scene);
  }
}

export const PlatformFactory = {
  // The edition's own class wins. Without one, a TT runtime decides between PlatformTT and
  // PlatformDebug.
  createPlatform: (): PlatformBase =>
    (edition.platform ?? (Platform2DUtils.isTT() ? PlatformTT : PlatformDebug)).getInstance(),
};
