/*
 * Draws the upper half of the boardroom from qel.GroupGuMgr: the leader and his share, the
 * chairman's talk, and the player's share and income. It works on the view's own nodes, so the
 * view must have searched them before initialize runs. Manager events redraw everything, while the
 * timer touches only the countdown.
 */
import { BaseComponent, LabelUtils, qel, Time2DUtils } from '#framework';
import { GroupGuConst } from './GroupGuConst.ts';
import type { GroupGuView } from './GroupGuView.ts';
import { clockInterval, fillBar, percent, progressOf, timeLeft } from './showing.ts';

const { ChairmanId } = GroupGuConst;

/** Who sits in the chair, what a talk with him costs, and what the player owns and earns. */
export class GroupGuTopCom extends BaseComponent {
  declare dd: Nodes<'GroupGuView'>;

  initialize(view: GroupGuView): void {
    this.dd = view.dd;
    this.onClick(this.dd.btnTopTalk, () => qel.GroupGuMgr.requireTalkTo(ChairmanId));
    this.onClick(this.dd.btnTopTalking, () => view.openTalk(ChairmanId));
    // A takeover needs no event of its own here: it refreshes the income last, after the share has
    // moved and the talk is cleared, so that event's redraw finds the final state.
    for (const event of ['GroupGuEventUpdateEvent', 'GroupGuEventClearTalk', 'GroupGuEventUpdateSecIncome'] as const)
      this.eventOn(event, this.#draw);
    this.schedule(() => this.#drawClock(), clockInterval);
    this.#draw();
  }

  #draw(): void {
    const { dd } = this;
    const group = qel.GroupGuMgr;
    const isMine = group.IamTheLeader();
    dd.nodeLeaderMy.active = dd.btnTopCtrl.active = isMine;
    dd.nodeLeaderOther.active = dd.nodeAfterOwnHideAll.active = !isMine;
    dd.btnTopTalking.active = !isMine && group.isTalking(ChairmanId);
    dd.btnTopTalk.active = !isMine && !group.isTalking(ChairmanId);
    // Locked by share alone, not by money: the chairman asks for 60%, so 0.69 opens him.
    dd.nodeTopLocked.active = !group.isEnoughtConditionTalkTo(ChairmanId);
    LabelUtils.setString(dd.labLeaderName, `董事长:${group.getLeaderName()}`);
    LabelUtils.setString(dd.labTopStockPrecent, percent(group.getLeaderStockPrecent()));
    LabelUtils.setString(dd.labTalkPrice, group.getTalkPrice(ChairmanId).formatString(1));
    LabelUtils.setString(dd.labTopIncome, `收益:${group.getSecIncome().formatString(1)}/秒`);
    LabelUtils.setString(dd.labTopCtrlPrecent, `(控股:${percent(group.getMyStockPrecent())})`);
    LabelUtils.setString(dd.labTopTalkingProcess, percent(progressOf(ChairmanId)));
    fillBar(dd.barShare, group.getMyStockPrecent());
    this.#drawClock();
  }
  #drawClock(): void {
    this.dd.labTopCoolDown.active = !qel.GroupGuMgr.isFinishTalk(ChairmanId);
    LabelUtils.setString(this.dd.labTopCoolDown, Time2DUtils.getFormatString1(timeLeft()));
  }
}
