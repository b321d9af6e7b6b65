/*
 * Fills the small cheat panel from a list of button rows and a list of sections, and keeps its
 * Gold label current. A subclass swaps the rows by overriding `buttons`, which onStart reads. The
 * nodes must be looked up first, since the sections and the label reach them through `dd`.
 */
import type { Node } from '#engine';
import {
  BasePopup,
  ComTouchLongTouchDelayRepeatTrigger,
  clickSound,
  LabelUtils,
  nodeMap,
  qel,
  ScrollView2DUtils,
  ViewInfo,
  WEvent,
} from '#framework';
import { type ButtonRow, GMBtnKolList, heldGold } from './GMConst.ts';
import { GMKolAddGold, GMKolAddItem, GMKolCircleFixSpeed, GMKolCirclePrice, GMKolOldStuffChance } from './sections.ts';

const red = 0xd8382b;
const sections = [GMKolAddGold, GMKolAddItem, GMKolCirclePrice, GMKolCircleFixSpeed, GMKolOldStuffChance];

/** The small cheat panel: Gold, items and luck. */
export class GMKolView extends BasePopup {
  declare dd: Nodes<'GMKolView'>;
  protected buttons = GMBtnKolList;

  onStart(): void {
    this.autoSearchNode();
    const { btnClose, ScrollViewBtn } = this.dd;
    this.onClick(btnClose, () => {
      qel.PopupLemb.closeView(ViewInfo.JobView);
      this.closeSelf();
    });
    // all copies first, or they would take along what makes the first one repeat
    ScrollView2DUtils.loadContent(ScrollViewBtn, this.buttons);
    for (const [i, row] of this.buttons.entries()) this.#bind(ScrollViewBtn.children[i], row);
    for (const section of sections) section(this);
    // Called once by hand, because the event tells only of later changes.
    this.handlerBagItemBNChange();
    this.eventOn(WEvent.BagItemBNChange, this.handlerBagItemBNChange);
  }

  handlerBagItemBNChange(): void {
    LabelUtils.setString(this.dd.labMoney, heldGold().formatString(3));
  }

  #bind(button: Node, { name, func, supportLongTouch, isFinal }: ButtonRow): void {
    const { lab } = nodeMap(button);
    LabelUtils.setString(lab, name);
    if (isFinal) lab.color = red;
    const act = () => func(this);
    // A button gets either the click handler or the repeating trigger, not both, so a tap on a
    // repeating one acts once.
    if (!supportLongTouch) return this.onClick(button, act);
    button.addComponent(ComTouchLongTouchDelayRepeatTrigger).initialize(0.3, 0.1, act, () => clickSound(), act);
  }
}
