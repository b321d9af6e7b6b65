import { animate, type Node, stopAnimations, to } from '#engine';
import { BasePopup, LabelUtils, qel, Sprite2DUtils, TipsUtils } from '#framework';

/** The contract of a company; opened with the name of its place's screen. */
export class BuyCompanyView extends BasePopup<string> {
  declare dd: Nodes<'BuyCompanyView'>;
  #isSigning = false;

  fload(): void {
    this.autoSearchNode();
    this.dd.nodeName.active = this.dd.nodeHandPrints.active = false;
  }
  onStart(): void {
    const { btnSign, labDesc, labPrice } = this.dd;
    LabelUtils.setString(labDesc, `收购【${qel.BuyCompanyMgr.getSystemName(this.args)}】 `);
    LabelUtils.setString(labPrice, qel.BuyCompanyMgr.getPrice(this.args).formatString(0));
    for (const place of [this.dd.sprPlace, this.dd.sprOpened])
      Sprite2DUtils.setSpriteFrameByBundleInnerRes(place, 'AllView', `Texture/Companies/${this.args}`);
    this.onClick(btnSign, this.#sign);
    this.eventOn('BuyCompanySignSuc', () => {
      TipsUtils.showTips('签约成功', 1);
      this.#celebrate();
      this.closeSelf();
    });
  }

  /** Who closes it before the hand print is dry keeps the money. */
  onHide(): void {
    stopAnimations(this.dd.nodeHandPrints);
  }

  /** The opening outlasts the contract, and takes no taps. */
  #celebrate(): void {
    const opening = this.node.parent!.addChild(this.dd.nodeOpening);
    opening.active = true;
    animate(opening, 1.8, to(0.3, { scale: 0 }, 'backIn'), () => opening.destroy());
  }

  #sign(): void {
    // a second tap would only complain that the money is gone
    if (this.#isSigning || !qel.BuyCompanyMgr.hasEnoughtMoneyToBuyCompanyAndNotify(this.args)) return;
    this.#isSigning = true;
    const { nodeName, nodeHandPrints } = this.dd;
    grow(nodeName, 'width', () =>
      grow(nodeHandPrints, 'both', () => {
        this.#isSigning = false;
        qel.BuyCompanyMgr.requireBuyCompany(this.args);
      }),
    );
  }
}

const grow = (node: Node, sides: 'width' | 'both', done: () => void): void => {
  const { width, height } = node;
  node.setSize(0, sides === 'both' ? 0 : height);
  node.active = true;
  animate(node, to(0.5, { width, height }), done);
};
