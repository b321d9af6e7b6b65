import { BaseComponent, qel } from '#framework';
import type { Placement } from '#host';

/** Makes its node a way out of the level. */
export class MiniGameBtnClose extends BaseComponent {
  #adType: Placement | null = null;

  initialize(_topBar?: unknown, _callback?: unknown, adType: Placement | null = null): void {
    this.#adType = adType;
    this.onClick(this.node, () => qel.LevelGameMgr.requireCloseGame());
  }
  getAdTpye(): Placement | null {
    return this.#adType;
  }
}
