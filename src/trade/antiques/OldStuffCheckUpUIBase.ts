/*
 * Gives appraisal panels their view and their named nodes; initialize must run before a panel uses
 * either, and subclasses may take further arguments after the view.
 */
import type { Node } from '#engine';
import { BaseComponent, qel, SysCostSysName } from '#framework';
import type { OldStuffCheckUpView } from './OldStuffCheckUpView.ts';

/** A panel of the appraisal. */
export class OldStuffCheckUpUIBase extends BaseComponent {
  protected view!: OldStuffCheckUpView;

  initialize(view: OldStuffCheckUpView, ..._more: unknown[]): void {
    this.view = view;
    this.autoSearchNode();
  }
  protected showCurrency(...icons: Node[]): void {
    for (const icon of icons)
      qel.IconMgr.loadItemIcon(icon, qel.SysCostMgr.getSysOutputItemId(SysCostSysName.OldStuff));
  }
}
