/*
 * Keeps the player's settings in a saved record, read when the game reports ready.
 */
import { WEvent } from '../core/WEvent.ts';
import { DataLemb } from './DataLemb.ts';

interface Settings {
  canShake: boolean;
}

/** What the player has set; known once the game is ready. */
export class SettingMgr extends DataLemb {
  /**
   * Empty until then, so a read gives undefined, and a value set that early does not get into the
   * record.
   */
  #info: Partial<Settings> = {};

  onMade(): void {
    this.init('SettingMgr');
    this.eventOn(WEvent.GameInitReadyFinish, () => {
      this.#info = this.getValue('info', { canShake: true });
    });
  }
  getValByKey<K extends keyof Settings>(key: K): Settings[K] | undefined {
    return this.#info[key];
  }
  setValByKey<K extends keyof Settings>(key: K, value: Settings[K]): void {
    // Once loaded, this is the record's own object, so saving is enough.
    this.#info[key] = value;
    this.saveData();
  }
}
