import { type Node, settings } from '#engine';
import { BaseComponent, LabelUtils, qel } from '#framework';

/** In a company's header: its name, and its owner's once it is bought. */
export class ComTopCompanyName extends BaseComponent {
  static settings = settings('viewName', { labMyName: 'node', labViewName: 'node' });
  labMyName!: Node;
  labViewName!: Node;
  viewName = '';

  onStart(): void {
    this.labMyName.active = qel.BuyCompanyMgr.hadBuyCompany(this.viewName);
    LabelUtils.setString(this.labViewName, qel.BuyCompanyMgr.getSystemName(this.viewName));
  }
}

/** The same with what it earns. */
export class ComTopNameAndSecIncome extends ComTopCompanyName {
  static settings = settings({ labSec: 'node' });
  labSec!: Node;

  onStart(): void {
    super.onStart();
    const income = this.labMyName.active ? qel.SecIncomeMgr.getSecIncomePerSec(this.viewName).formatString(1) : 0;
    LabelUtils.setString(this.labSec, `收益:${income}/秒`);
  }
}
