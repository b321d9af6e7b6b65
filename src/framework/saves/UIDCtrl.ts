import { Singleton } from '../core/Singleton.ts';

/** The player's id, for whoever wants to keep one. */
export class UIDCtrl extends Singleton {
  #id = '9527';

  setUId(id: string): void {
    this.#id = id;
  }
  getUId(): string {
    return this.#id;
  }
}
