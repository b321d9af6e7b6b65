/*
 * Shows what the buyer asks for, row by row, and lets the player hand it over or raise the price
 * with a video. The figures come from qel.NPCCollectMgr and the item helpers each time #fill runs,
 * and nothing is kept in the view. Requests go to the manager and come back as events: a raise
 * fills the rows anew, a delivery closes the popup.
 */
import { type Node, Particles, RichText } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { BasePopup, Item2DUtils, LabelUtils, nodeMap, qel, ScrollView2DUtils, TipsUtils } from '#framework';
import { AdConst, watchVideo } from '#host';
import type { Need } from '../shopping/ShoppingListMgr.ts';

const [missing, enough] = [0xe15737, 0x53a233];

/** The buyer's counter: what she asks for, where it is found, and what she would pay. */
export class NPCCollectView extends BasePopup {
  declare dd: Nodes<'NPCCollectView'>;

  onStart(): void {
    this.autoSearchNode();
    const { dd } = this;
    const buyer = qel.NPCCollectMgr;
    LabelUtils.setString(dd.labTitle, buyer.getCurTitle());
    dd.labBubbleTop.getComponent(RichText)!.text = buyer.getBubble();
    dd.nodeWord.active = !!buyer.getBubble();
    this.#fill();
    if (buyer.canUploadItems()) this.#act('pleased');

    this.onClick(dd.btnUploadItem, () =>
      buyer.canUploadItems() ? buyer.requireUploadItem() : this.#refuse('道具不足'),
    );
    this.onClick(dd.btnAdUpPrice, () => {
      // Asked before the video starts, so that nobody watches one for a raise that would be turned
      // down.
      if (!buyer.canAdUpPrice()) return this.#refuse('不能再增加钱了');
      watchVideo(AdConst.Type.NPCCollectUpPrice, () => buyer.requireAdUpPrice());
    });
    this.eventOn('NPCCollectAdUpPrice', this.#showRaise);
    this.eventOn('NPCCollectUploadItem', this.closeSelf);
  }

  #fill(): void {
    const buyer = qel.NPCCollectMgr;
    LabelUtils.setString(this.dd.labTotal, `收购总价: ${buyer.getCurCollectTotalGold().formatString(2)}`);
    ScrollView2DUtils.loadContent(this.dd.content, buyer.getCurNeedItemList(), (row, need) => this.#fillRow(row, need));
  }
  #fillRow(row: Node, { id, amount }: Need): void {
    const nodes = nodeMap(row);
    // The keys are the names of the labels in the row, so renaming a node means renaming its key.
    // The percentage is rounded because sums such as 0.1 + 0.4 * 3 come out slightly above 1.3; it
    // then reads +130%.
    const texts = {
      labName: Item2DUtils.getName(id),
      labCur: qel.ItemGameMgr.getItemAmount(id).formatString(1),
      labNeed: `/${amount}`,
      labPrice: Item2DUtils.getSellPrice(id, amount).formatString(2),
      labCollectPrice: qel.NPCCollectMgr.getCollectPrice(id, amount).formatString2(1),
      labUpPrecent: `+${Math.round(qel.NPCCollectMgr.getUpPrecent() * 100)}%`,
      labDesc: Item2DUtils.getTips(id),
    };
    for (const [name, text] of Object.entries(texts)) LabelUtils.setString(row.find(name)!, text);
    qel.IconMgr.loadItemIcon(nodes.sprIcon, id);
    // Decides the colour of both amounts as well, so the mark and the numbers cannot disagree.
    nodes.sprHeld.active = qel.ItemGameMgr.isItemEngouht(id, amount);
    nodes.labCur.color = nodes.labNeed.color = nodes.sprHeld.active ? enough : missing;
    nodes.nodeCollectPlace.active = false;
    this.onClick(nodes.btnAsk, () => {
      // Opens the hint of this row and closes those of all others. Another press on the same row
      // leaves it open.
      for (const other of this.dd.content.children) other.child('nodeCollectPlace')!.active = other === row;
    });
  }

  #showRaise(): void {
    // Filled first, so that the new prices already stand there when the burst and the sound begin.
    this.#fill();
    this.dd.burst.getComponent(Particles)!.restart();
    qel.AudioCtrl.playSound('FlyMoney');
    this.#act('startled');
  }
  #refuse(why: string): void {
    TipsUtils.showTips(why);
    this.#act('refuse');
  }
  #act(animation: 'pleased' | 'startled' | 'refuse'): void {
    this.dd.skeBuyer.getComponent(TrackSkeleton)!.interject(animation);
  }
}
