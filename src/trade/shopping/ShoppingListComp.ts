/*
 * Lists the needed items that one manager's feature can give, each with the amount held and the
 * amount asked for. The rows are filled at the start and again on each change in the bag; when
 * such a change leaves nothing missing, `ShoppingListFinishedList` goes out. With nothing to list,
 * the node switches itself off.
 */
import { type Node, settings } from '#engine';
import { BaseComponent, Item2DUtils, LabelUtils, nodeMap, qel, ScrollView2DUtils, WEvent } from '#framework';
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
    // Measured after the fill, since the rows decide the height. Content of 120 gives a background
    // of 158; content of 400 is cut to 235, with a background of 273. Later fills keep this size.
    this.scheduleOnce(() => {
      const height = Math.min(this.contentNode!.height, highest);
      if (this.scrollView) this.scrollView.height = height;
      if (this.scrollviewBg) this.scrollviewBg.height = height + border;
    });
    this.eventOn(WEvent.BagItemBNChange, () => {
      // The answer of the first fill is dropped, so a list that is complete from the start sends
      // nothing until the bag changes. An empty list counts as complete.
      if (this.#fill()) this.emit('ShoppingListFinishedList', this.mgrName);
    });
  }

  /** Answers whether everything is there. */
  #fill(): boolean {
    const needs = qel.ShoppingListMgr.getShoppingListFrom(this.mgrName);
    if (!needs.length) {
      this.node.active = false;
      return true;
    }
    const isHeld = ({ id, amount }: Need) => qel.ItemGameMgr.isItemEngouht(id, amount);
    ScrollView2DUtils.loadContent(this.contentNode!, needs, (row, need, index) => {
      const { labName, labNum, sprBg } = nodeMap(row);
      sprBg.active = index % 2 === 0;
      LabelUtils.setString(labName, Item2DUtils.getName(need.id));
      LabelUtils.setString(labNum, `${qel.ItemGameMgr.getItemAmount(need.id).formatString()}/${need.amount}`);
      labNum.color = isHeld(need) ? enough : missing;
    });
    return needs.every(isHeld);
  }
}
