/*
 * Keeps the avatars that are owned and the one that is worn in a single saved record, by number,
 * while its callers mostly speak in names. Wearing and unlocking are separate steps: wearing
 * doesn't ask about ownership, so the caller has to, and it also emits the event declared here.
 */
import { DataLemb } from '#framework';

declare global {
  interface GameEvents {
    ChangeHeadIcon: [];
  }
}

const names = ['nztx_001', 'nztx_002', 'nztx_003'];

/** The player's avatars: which are owned and which is worn. They count from 1. */
export class HeadIconMgr extends DataLemb {
  onMade(): void {
    this.init('HeadIconMgr');
  }
  get #info(): { id: number; iconMap: number[] } {
    return this.getValue('info', { id: 1, iconMap: [1] });
  }

  getHeadIconNameArray(): readonly string[] {
    return names;
  }
  getCurrUsingHeadIconName(): string {
    // Number 2 reads names[1], which is nztx_002; a number outside the list falls back to the
    // first avatar.
    return names[this.#info.id - 1] ?? names[0];
  }
  /** 0 for a name that is no avatar's. */
  getHeadIndexByName(name: string): number {
    return names.indexOf(name) + 1;
  }
  isUsingIconWithName(name: string): boolean {
    return this.#info.id === this.getHeadIndexByName(name);
  }
  isHadHeadIcon(index: number): boolean {
    return this.#info.iconMap.includes(index);
  }
  isHadHeadIconByName(name: string): boolean {
    return this.isHadHeadIcon(this.getHeadIndexByName(name));
  }
  setCurrUsingIconWithName(name: string): void {
    this.#info.id = this.getHeadIndexByName(name);
    this.saveData();
  }
  requireUnlockHeadIcon(index: number): void {
    // Keeps a number from entering the list twice, and spares a needless save.
    if (this.isHadHeadIcon(index)) return;
    this.#info.iconMap.push(index);
    this.saveData();
  }
  requireUnlockHeadIconByName(name: string): void {
    this.requireUnlockHeadIcon(this.getHeadIndexByName(name));
  }
}
