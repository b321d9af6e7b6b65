/*
 * Asks the secretary manager ten times a second about the company in viewName and writes the
 * multiple and the remaining time into two labels. A tap opens the secretaries' screen with the
 * video's type and that same name.
 */
import { type Node, settings } from '#engine';
import { BaseComponent, LabelUtils, qel, Time2DUtils, ViewInfo } from '#framework';
import { AdConst } from '#host';

/** In a company's header: how much its secretaries multiply, for how long, and the way to them. */
export class ComBtnSecretary extends BaseComponent {
  static settings = settings('viewName', 'locKey', {
    btn: 'node',
    labAddition: 'node',
    nodeCoolDown: 'node',
    labCoolDown: 'node',
  });
  btn!: Node;
  labAddition!: Node;
  nodeCoolDown!: Node;
  labCoolDown!: Node;
  viewName = '';
  /** Of the video. */
  locKey: keyof typeof AdConst.Type = 'SecretaryFetchForCar';

  onStart(): void {
    this.onClick(this.btn, () =>
      qel.PopupLemb.showView(ViewInfo.SecretaryView, [AdConst.Type[this.locKey], this.viewName]),
    );
    this.schedule(this.#show, 0.1);
    // Fills the labels at once instead of leaving that to the schedule.
    this.#show();
  }
  #show(): void {
    const multiple = qel.SecretaryMgr.getSecretaryMultiple(this.viewName);
    // A multiple of 1 counts as no bonus: the label reads 收益XN and the countdown is hidden, while
    // 2 gives 收益X2.
    LabelUtils.setString(this.labAddition, `收益X${multiple === 1 ? 'N' : multiple}`);
    this.nodeCoolDown.active = multiple !== 1;
    LabelUtils.setString(this.labCoolDown, Time2DUtils.getFormatString0(qel.SecretaryMgr.getValidSec(this.viewName)));
  }
}
