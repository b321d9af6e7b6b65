/*
 * Writes the id that ServerLemb holds into its node's label at start, and again on
 * TimeToInitGameConfig, when that id may have changed.
 */
import { qel } from '../core/qel.ts';
import { WEvent } from '../core/WEvent.ts';
import { LabelUtils } from '../nodes/LabelUtils.ts';
import { BaseComponent } from './BaseComponent.ts';

/** Its label shows the player's id. */
export class ComUserUuid extends BaseComponent {
  onStart(): void {
    this.#show();
    this.eventOn(WEvent.TimeToInitGameConfig, this.#show);
  }
  #show(): void {
    LabelUtils.setString(this.node, qel.ServerLemb.getUUID());
  }
}
