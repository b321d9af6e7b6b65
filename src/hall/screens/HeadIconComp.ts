import { BaseComponent, qel } from '#framework';

/** A sprite with the avatar that the player wears. */
export class HeadIconComp extends BaseComponent {
  onStart(): void {
    this.#show();
    this.eventOn('ChangeHeadIcon', this.#show);
  }
  #show(): void {
    qel.IconMgr.loadHeadIconByName(this.node, qel.HeadIconMgr.getCurrUsingHeadIconName());
  }
}
