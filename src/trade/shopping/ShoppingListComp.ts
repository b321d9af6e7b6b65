import { Label, type Node, settings } from '#engine';
import { BaseComponent, Item2DUtils, Log, qel, ScrollView2DUtils, WEvent } from '#framework';
import type { Need } from './ShoppingListMgr.ts';

const highest = 235;
const border = 38;
const [missing, enough] = [0xd8482b, 0x53a223];

/** What of the shopping list a screen can give. */
export class ShoppingListComp extends BaseComponent {
  static settings = settings('mgrName', { scrollView: 'node', scrollviewBg: 'node', contentNode: 'node' });

  scrollView: Node | null = null;
  scrollviewBg: Node | null = null;
  contentNode: Node | null = null;
  /** Who knows what the screen gives: `getCareItemIdList` of this manager. */
  mgrName = '';

  onStart(): void {
    this.#fill();
    this.scheduleOnce(() => {
      const height = Math.min(this.contentNode!.height, highest);
      if (this.scrollView) this.scrollView.height = height;
      if (this.scrollviewBg) this.scrollviewBg.height = height + border;
    });
    this.eventOn(WEvent.BagItemBNChange, () => {
      if (this.#fill()) this.emit('ShoppingListFinishedList', this.mgrName);
    });
  }

  /** Answers whether everything is there. */
  #fill(): boolean {
    const giver = (qel as Record<string, unknown>)[this.mgrName] as { getCareItemIdList(): number[] } | undefined;
    if (!giver) Log.warn('ShoppingListComp onStart 没有找到管理器', this.mgrName);
    const given = giver?.getCareItemIdList() ?? [];
    const needs = qel.ShoppingListMgr.getShoppingList().filter(({ id }) => given.includes(id));
    if (!needs.length) {
      this.node.active = false;
      return true;
    }
    const isHeld = ({ id, amount }: Need) => qel.ItemGameMgr.isItemEngouht(id, amount);
    ScrollView2DUtils.loadContent(this.contentNode!, needs, (row, need, index) => {
      row.find('sprBg')!.active = index % 2 === 0;
      row.find('labName')!.getComponent(Label)!.text = Item2DUtils.getName(need.id);
      const count = row.find('labNum')!;
      count.getComponent(Label)!.text = `${qel.ItemGameMgr.getItemAmount(need.id).formatString()}/${need.amount}`;
      count.color = isHeld(need) ? enough : missing;
    });
    return needs.every(isHeld);
  }
}
