import { animate, type Node, repeat, settings, stopAnimations, to } from '#engine';
import {
  BaseComponent,
  type GBigNum,
  type ItemChange,
  ItemConst,
  LabelUtils,
  qel,
  SysCostSysName,
  WEvent,
} from '#framework';

const rollSteps = 15;
const rollSeconds = 0.25;

/** What shows how much of an item is held. */
abstract class HeldItemComp extends BaseComponent {
  static settings = settings('itemId', 'length');
  itemId: number = ItemConst.ItemId.Gold;
  /** Groups of units shown: 1亿 or 1亿2345万. */
  length = 1;

  setItemId(id: number): void {
    this.itemId = id;
  }
  setLength(length: number): void {
    this.length = length;
  }
}

/** A label with the held amount of an item; it beats and counts when that changes. */
export class ItemAmountComp extends HeldItemComp {
  onStart(): void {
    this.#show(qel.ItemGameMgr.getItemAmount(this.itemId));
    this.eventOn(WEvent.BagItemBNChange, this.#follow);
  }
  #show(amount: GBigNum): void {
    LabelUtils.setString(this.node, amount.formatString(this.length));
  }
  #follow({ id, fromAmount, toAmount, addAmount }: ItemChange): void {
    if (id !== this.itemId || addAmount.sign() === 0) return;
    stopAnimations(this.node);
    animate(this.node, to(rollSeconds, { scale: 1.2 }), to(rollSeconds, { scale: 1 }));
    const step = addAmount.getSimpleNumber() / rollSteps;
    let shown = fromAmount.clone();
    const roll = () => {
      shown = shown.add(step);
      this.#show(shown);
    };
    animate(this.node, repeat(rollSteps, rollSeconds / rollSteps, roll), () => this.#show(toAmount));
  }
}

/** An item's icon with its held amount. */
export class ItemSpriteAndAmountComp extends HeldItemComp {
  static settings = settings({ itemSpriteNode: 'node', itemLabelNode: 'node' });
  itemSpriteNode: Node | null = null;
  itemLabelNode: Node | null = null;

  onStart(): void {
    if (this.itemSpriteNode) qel.IconMgr.loadItemIcon(this.itemSpriteNode, this.itemId);
    this.#show();
    this.eventOn(WEvent.BagItemBNChange, this.#show);
  }
  #show(): void {
    if (this.itemLabelNode)
      LabelUtils.setString(this.itemLabelNode, qel.ItemGameMgr.getItemAmount(this.itemId).formatString(this.length));
  }
}

export class ItemSpriteComp extends BaseComponent {
  static settings = settings('itemID');
  itemID: number = ItemConst.ItemId.Gold;

  onStart(): void {
    qel.IconMgr.loadItemIcon(this.node, this.itemID);
  }
}

/** The icon of what an activity pays out. */
export class ItemSysOutput extends BaseComponent {
  static settings = settings('sysName');
  sysName: number = SysCostSysName.Workder;

  onStart(): void {
    qel.IconMgr.loadItemIcon(this.node, qel.SysCostMgr.getSysOutputItemId(this.sysName));
  }
}
/** It shows the same item as its twin. */
export class ItemSysCost extends ItemSysOutput {}
