/*
 * Shows how long the empty shelf still has to wait, read anew from the manager every second, and
 * hands over to the shelf panel once a refill is announced.
 */
import { BaseComponent, LabelUtils, qel, WEvent } from '#framework';
import type { OldStuffView } from './OldStuffView.ts';

/** Stands on the empty shelf until new antiques come. */
export class OldStuffCoolDownView extends BaseComponent {
  declare dd: Nodes<'OldStuffCoolDownView'>;

  initialize(view: OldStuffView): void {
    this.autoSearchNode();
    this.#showTime();
    this.schedule(this.#showTime, 1);
    this.eventOn(WEvent.OldStuffRefreshOldStuff, () => view.showShelf());
  }

  #showTime(): void {
    const left = qel.OldStuffMgr.getRemainCoolDownTime() ?? 0;
    // At null or 0 the last number stays.
    if (left > 0) LabelUtils.setString(this.dd.labTime, Math.floor(left));
  }
}
