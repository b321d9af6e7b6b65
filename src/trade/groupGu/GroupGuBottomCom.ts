/*
 * Fills the boardroom's list with a row for each partner after the chairman, and keeps the rows in
 * step with qel.GroupGuMgr. The rows are built once and their nodes kept with the partner's id.
 * From then on a single redraw asks the manager for everything afresh, on talk events and on a
 * timer, so no talk state is held here. Taps go to the manager or open the talk through the view.
 */
import { BaseComponent, LabelUtils, nodeMap, qel, ScrollView2DUtils, Time2DUtils, tbl } from '#framework';
import { GroupGuConst } from './GroupGuConst.ts';
import type { GroupGuView } from './GroupGuView.ts';
import { clockInterval, fillBar, percent, progressOf, timeLeft } from './showing.ts';

/** The partners other than the chairman, and how far the player has got with each. */
export class GroupGuBottomCom extends BaseComponent {
  #entries: { id: number; dd: Nodes<'GroupGuView'> }[] = [];

  initialize(view: GroupGuView): void {
    const partners = tbl.GroupGuPartnerTable.findAll(({ id }) => id > GroupGuConst.ChairmanId);
    ScrollView2DUtils.loadContent(view.dd.content, partners, (entry, { id, name, icon }) => {
      const dd = nodeMap(entry);
      this.#entries.push({ id, dd });
      LabelUtils.setString(dd.labName, name);
      LabelUtils.setString(dd.labPrice, qel.GroupGuMgr.getTalkPrice(id).formatString(1));
      qel.IconMgr.loadHeadIconByName(dd.sprIcon, icon);
      this.onClick(dd.btnTalk, () => qel.GroupGuMgr.requireTalkTo(id));
      for (const button of [dd.nodeTalking, dd.btnFinish]) this.onClick(button, () => view.openTalk(id));
    });
    for (const event of ['GroupGuEventTalkFinish', 'GroupGuEventUpdateEvent', 'GroupGuEventFinishParner'] as const)
      this.eventOn(event, this.#draw);
    this.schedule(() => this.#draw(), clockInterval);
    this.#draw();
  }

  #draw(): void {
    const group = qel.GroupGuMgr;
    for (const { id, dd } of this.#entries) {
      // A won talk that waits for its takeover is finished and still talking, so its row shows
      // btnFinish while nodeTalking and btnTalk stay hidden. After the takeover only isWon is
      // left.
      const [isWon, isFinished, isTalking] = [group.isControl(id), group.isFinishTalk(id), group.isTalking(id)];
      dd.nodeCtrl.active = isWon;
      dd.btnFinish.active = isFinished;
      dd.nodeTalking.active = isTalking && !isFinished;
      dd.btnTalk.active = dd.nodePrice.active = !isWon && !isTalking;
      dd.labCountDown.active = dd.sprTalking.active = isTalking;
      dd.nodeLocked.active = !group.isEnoughtConditionTalkTo(id);
      LabelUtils.setString(dd.labStockPrecent, percent(group.getStockPrecent(id)));
      LabelUtils.setString(dd.labProcess, percent(progressOf(id)));
      LabelUtils.setString(dd.labCountDown, Time2DUtils.getFormatStringXX_XX(timeLeft()));
      fillBar(dd.barProcess, progressOf(id));
    }
  }
}
