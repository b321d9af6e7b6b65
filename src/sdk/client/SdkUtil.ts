/*
 * Wraps the host's storage and dialogs so that callers need no error handling. Storage access runs
 * through #store, which turns an exception into false; host calls that nobody waits for run
 * through tell and inBackground, which turn a rejection into a console line. Storage, toasts and
 * vibration reach the host only while config.onMiniGame is true, whereas confirm asks it
 * regardless. The lines of consoleData appear only while showConsole is on.
 */
import { clock } from '#engine';
import { Log } from '#framework';
import { ask } from '../ask.ts';
import type { Asked, Dialog, HostCall, MiniGameHost } from './host.ts';
import type { SdkEnvConfig } from './SdkEnvConfig.ts';

/** What the client keeps in the host's storage, by key. */
interface Stored {
  /** The last login. */
  user: { token: string; session: string; code: string };
  isReprtUserVerify: boolean;
  isFirstLoad: boolean;
  userAction: object[];
  /** JSON texts: the last copy of the save, and the counters of the locations. */
  archiveInfo: string;
  locCount: string;
  last_update_timestamp: number;
}

/**
 * A text pattern replaces just the first match: 'a\nb\nc' becomes 'a\r\nb\nc'.
 */
const firstBreak = (text: string): string => text.replace('\n', '\r\n');

/** The host's storage, dialogs and vibration, and the client's own lines in the log. */
export class SdkUtil {
  showConsole = false;
  #host: MiniGameHost;
  #config: SdkEnvConfig;
  #timer = new Map<string, number>();

  constructor(host: MiniGameHost, config: SdkEnvConfig) {
    this.#host = host;
    this.#config = config;
  }

  /** Only the key is logged: "user" holds the token and the session. */
  saveStorage<Key extends keyof Stored>(key: Key, value: Stored[Key]): boolean {
    return this.#store(key, () => {
      this.consoleData(`saveStorage:${key}`);
      this.#host.setStorageSync(key, value);
    });
  }
  removeStorage(key: keyof Stored): boolean {
    return this.#store(key, () => this.#host.removeStorageSync(key));
  }
  /**
   * Gives undefined when the read was skipped or failed; otherwise the host's value passes through
   * as it is. Its type is asserted by key, not checked.
   */
  getStorage<Key extends keyof Stored>(key: Key): Stored[Key] | undefined {
    let value: unknown;
    this.#store(key, () => (value = this.#host.getStorageSync(key)));
    return value as Stored[Key];
  }
  /**
   * False if this is no mini-game, the key is empty or act throws. Since only this flag comes
   * back, getStorage carries its value out through the closure.
   */
  #store(key: string, act: () => void): boolean {
    if (!this.#config.onMiniGame || !key) return false;
    try {
      act();
      return true;
    } catch (error) {
      Log.error('SdkUtil', key, error);
      return false;
    }
  }
  setUserCloudStorage(key: string, value: string): void {
    if (this.#config.onMiniGame) this.tell('setUserCloudStorage', { KVDataList: [{ key, value }] });
  }
  /** For what nobody waits for. */
  tell<Name extends HostCall>(name: Name, options: Asked<Name>): void {
    this.inBackground(name, ask(this.#host, name, options));
  }

  showToast(text: string, duration = 4500): void {
    if (this.#config.onMiniGame && text) this.tell('showToast', { title: firstBreak(text), icon: 'none', duration });
  }
  /** Whether the player agrees. */
  confirm(dialog: Dialog): Promise<boolean> {
    // A dialog that fails counts as not agreed, so the promise doesn't reject and callers can do
    // without a catch.
    return ask(this.#host, 'showModal', dialog).then(
      ({ confirm }) => !!confirm,
      () => false,
    );
  }
  showModal(content: string, onConfirm?: () => void, onCancel?: () => void): void {
    // onCancel also runs when the dialog could not be shown, as confirm answers false then.
    if (content) this.confirm({ title: '提示', content }).then(isAgreed => (isAgreed ? onConfirm : onCancel)?.());
  }
  showConfirm(content: string): void {
    if (content) this.confirm({ title: '提示', content: firstBreak(content), showCancel: false });
  }

  vibrateLong(): void {
    if (this.#config.onMiniGame) this.tell('vibrateLong', {});
    else this.logWarning('长震动');
  }
  vibrateShort(): void {
    if (this.#config.onMiniGame) this.tell('vibrateShort', {});
    else this.logWarning('短震动');
  }

  /** 01:02:05 */
  TimerFormat(ms = 0): string {
    // 3,725,000 ms are 3725 s: 1 hour, 125 / 60 gives 2 minutes, 3725 % 60 gives 5 seconds, so
    // 01:02:05. Hours don't wrap at 24: 90,000,000 ms read 25:00:00.
    const seconds = ms / 1000;
    return [seconds / 3600, (seconds % 3600) / 60, seconds % 60]
      .map(part => `${Math.floor(part)}`.padStart(2, '0'))
      .join(':');
  }
  TimeStart(key: string): void {
    this.#timer.set(key, clock.elapsed());
  }
  TimeEnd(key: string): number | undefined {
    // A key that was never started gives undefined, not 0. The start stays in the map, so a second
    // call measures from the same point.
    return this.#timer.has(key) ? clock.elapsed() - this.#timer.get(key)! : undefined;
  }

  /** For work that nobody waits for: its failure is a line in the log. */
  inBackground<T>(name: string, work: Promise<T>): Promise<T | undefined> {
    // After a failure the promise resolves to undefined, so a step of the start can await it and
    // go on.
    return work.catch(error => void this.consoleData(name, 'failed', error));
  }
  consoleData(title: string, detail = '', extra?: unknown): void {
    if (!this.showConsole) return;
    const at = new Date(clock.now());
    // getMonth counts from 0, hence the + 1. Parts aren't padded: 09:05:03.040 reads 9:5:3:40.
    const day = [at.getFullYear(), at.getMonth() + 1, at.getDate()].join('-');
    const time = [at.getHours(), at.getMinutes(), at.getSeconds(), at.getMilliseconds()].join(':');
    const line = `${day} ${time} [Prax]${title} ${detail}`;
    // An extra value, such as an error, raises the line to a warning; a falsy one is left out.
    if (extra) Log.warn(`${line}：`, extra);
    else Log.log(line);
  }
  logWarning(text: string): void {
    if (!this.#config.debug) return;
    // Outside a mini-game the line carries terminal codes, which turn the text green and then
    // reset the colour.
    if (this.#config.onMiniGame) Log.warn(`[W] ${text}`);
    else Log.info(`\x1b[32m[W] ${text}\x1b[0m`);
  }
}
