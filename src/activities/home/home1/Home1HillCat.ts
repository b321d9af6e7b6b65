import { ItemConst, qel, WEvent } from '#framework';
import { Home1Part } from './Home1Part.ts';

/** The puppy lives here once the player has it. */
export class Home1HillCat extends Home1Part {
  onQStart(): void {
    this.eventOn(WEvent.MainTaskTaskFinish, this.#show);
    this.#show();
  }
  #show(): void {
    this.dd.skeCat.active = qel.ItemGameMgr.has(ItemConst.ItemId.HillCat);
  }
}
