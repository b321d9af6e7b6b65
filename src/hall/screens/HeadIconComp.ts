import { BaseComponent, qel } from '#framework';
import { HeadIconEvent } from './HeadIconMgr.ts';

/** A sprite with the avatar that the player wears. */
export class HeadIconComp extends BaseComponent {
  onStart(): void {
    this.#show();
    this.eventOn(HeadIconEvent.ChangeHeadIcon, this.#show);
  }
  #show(): void {
    qel.IconMgr.loadHeadIconByName(this.node, qel.HeadIconMgr.getCurrUsingHeadIconName());
  }
}
