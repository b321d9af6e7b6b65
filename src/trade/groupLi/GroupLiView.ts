/*
 * Shows the industries as rows and turns a held finger into purchases. onStart builds the rows and
 * hands each one two callbacks; after that, events from the bag and from GroupLiMgr refresh the
 * rows and the total income. Two private fields, shared by all rows, decide when a hold stops
 * buying.
 */
import { clock } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { BasePopup, LabelUtils, MainTaskConst, qel, ScrollView2DUtils, ViewInfo, WEvent } from '#framework';
import { GroupLiConst, GroupLiEvent } from './GroupLiConst.ts';
import { IndustryRow } from './IndustryRow.ts';

/** Milliseconds after a video in which holding buys nothing. */
const restAfterVideo = 3000;

/** The Li group's five industries, under the office that looks out on them. */
export class GroupLiView extends BasePopup {
  declare dd: Nodes<'GroupLiView'>;
  /** The present hold ran out of Gold. */
  #isNoMoney = false;
  /**
   * Endlessly long ago, so that the first hold is not taken for one that follows a video.
   */
  #videoTime = Number.NEGATIVE_INFINITY;

  onStart(): void {
    this.autoSearchNode();
    const { dd } = this;
    this.onClick(dd.btnPrestige, () => qel.PopupLemb.showView(ViewInfo.PrestigeIncomeView, { viewMgr: 'GroupLiMgr' }));
    dd.woman.active = qel.MainTaskMgr.isTaskFinish(MainTaskConst.TaskId.RoleSendMessLi);
    ScrollView2DUtils.loadContent(dd.content, qel.GroupLiMgr.getVOList());
    // Rows and industries are matched by position, so the content has to be loaded before this and
    // keep the order of the list.
    for (const [i, industry] of qel.GroupLiMgr.getVOList().entries())
      this.#rows[i].initialize(industry, {
        begin: () => (this.#isNoMoney = false),
        repeat: () => this.#buyHeld(industry.id),
      });
    this.eventOn(WEvent.BagItemBNChange, this.#refresh);
    this.eventOn(GroupLiEvent.InvestmentItemsUnlock, this.#celebrate);
    this.eventOn(GroupLiEvent.InvestmentItemsUpgrade, this.#celebrate);
    this.#refresh();
  }
  get #rows(): IndustryRow[] {
    return this.dd.content.getComponentsInChildren(IndustryRow);
  }

  #refresh(): void {
    LabelUtils.setString(this.dd.labTopIncome, `收益:${qel.GroupLiMgr.getSecIncomePerSec().formatString(1)}/秒`);
    for (const [i, row] of this.#rows.entries()) row.refillIn(0.02 * i);
  }
  #celebrate(id: number): void {
    // A rank gained by a video spends no Gold, so the bag's event can't be relied on for this
    // refresh.
    this.#refresh();
    this.#rows.find(row => row.industry.id === id)?.celebrate();
    for (const person of this.dd.nodeHead.getComponentsInChildren(TrackSkeleton))
      if (person.animation === 'idle') person.interject('cheer');
  }

  /** One hold asks for one video at most. */
  #buyHeld(id: number): void {
    if (this.#isNoMoney || clock.elapsed() - this.#videoTime < restAfterVideo) return;
    // Item and None let the hold go on. After Ad it buys nothing more until a new press calls
    // begin.
    if (qel.GroupLiMgr.requireUpgradeGoldWithAd(id, 1) !== GroupLiConst.UpgradeUseResource.Ad) return;
    this.#videoTime = clock.elapsed();
    this.#isNoMoney = true;
  }
}
