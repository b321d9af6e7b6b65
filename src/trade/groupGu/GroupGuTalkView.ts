/*
 * Shows one partner's talk while it runs, and its outcome once it is won or has run out. The
 * manager owns the talk; the view keeps just the entries it has drawn, the last progress it showed
 * and the moment of the last payment. Each update event adds the missing entries, then moves the
 * bar and the figures by comparing the new progress with the old. The end is drawn by #drawEnd,
 * which also runs on opening, since a won talk can be opened again from the boardroom.
 */
import {
  animate,
  clock,
  copy,
  Layout,
  type Node,
  Particles,
  ProgressBar,
  ScrollView,
  stopAnimations,
  to,
} from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { BasePopup, LabelUtils, qel, Time2DUtils, TipsUtils, tbl, ViewInfo } from '#framework';
import { AdConst } from '#host';
import { GroupGuTalkCom } from './GroupGuTalkCom.ts';
import { clockInterval, fillBar, percent, progressOf, timeLeft } from './showing.ts';

/** The least milliseconds between two payments. */
const payPause = 120;
/** From so many entries on, news brings the list back to its top. */
const longList = 5;

/** Across the table from one partner, whose id it is opened with. */
export class GroupGuTalkView extends BasePopup<number> {
  declare dd: Nodes<'GroupGuTalkView'>;
  /** In the order in which the events came. */
  #entries: GroupGuTalkCom[] = [];
  /**
   * Minus infinity lets the first payment through, whatever the clock reads.
   */
  #paidAt = Number.NEGATIVE_INFINITY;
  /**
   * The progress last shown, against which #react tells a rise from a fall.
   */
  #progress = 0;

  onStart(): void {
    this.autoSearchNode();
    const { dd, args: id } = this;
    const group = qel.GroupGuMgr;
    this.#partner.active = true;
    this.#progress = progressOf(id);
    fillBar(dd.barProgress, this.#progress);
    LabelUtils.setString(dd.labTitle, `与${tbl.GroupGuPartnerTable.findById(id)?.name}谈判`);
    LabelUtils.setString(dd.labPayMoney, group.getPayEventGold(id).formatString(1));

    this.onClick(dd.btnClose, this.#leave);
    // every tap comes through, so that a hasty one can be answered
    this.onClick(dd.btnPay, this.#pay, this, -1);
    this.onClick(dd.btnAd, () => group.watchVideo(AdConst.Type.GroupGuTalkAdPay, () => group.requirePayEventAd()));
    this.onClick(dd.btnFinish, () => {
      // The boardroom is asked for before the takeover brings up its own notice. After a talk that
      // ran out, the button does no more than leave.
      this.#leave();
      if (group.isFinishTalk(id)) group.requireCtrlParner(id);
    });
    dd.scrollview.on('scrolling', this.#hideUnseen, this);
    this.eventOn('GroupGuEventUpdateEvent', () => {
      this.#drawEvents();
      this.#react();
      if (this.#entries.length >= longList) this.#list.scrollToTop(0.5);
    });
    this.eventOn('GroupGuEventClearTalk', this.#drawEnd);
    this.eventOn('GroupGuEventFinishParner', () => {
      this.#drawEnd();
      qel.AudioCtrl.playSound('LevelUp355');
    });
    this.schedule(() => this.#drawClock(), clockInterval);
    this.#drawEvents();
    this.#drawEnd();
  }
  get #partner(): Node {
    return this.getC(`skePartner${this.args}`)!;
  }
  get #list(): ScrollView {
    return this.dd.scrollview.getComponent(ScrollView)!;
  }
  get #isWon(): boolean {
    return qel.GroupGuMgr.isFinishTalk(this.args);
  }

  #leave(): void {
    this.closeSelf();
    qel.PopupLemb.showView(ViewInfo.GroupGuView);
  }
  #pay(): void {
    // Measured in elapsed time and not by the date, so turning the date back doesn't lock the
    // button. A tap that comes too soon leaves #paidAt alone and so doesn't lengthen the pause.
    if (clock.elapsed() - this.#paidAt < payPause) return TipsUtils.showTips('别急，再等一会就好');
    this.#paidAt = clock.elapsed();
    qel.GroupGuMgr.requirePayEvent(this.args);
  }

  #drawEvents(): void {
    const events = qel.GroupGuMgr.getEventTextConfigList();
    // Entries that exist are shown again with their new distance from the newest: of three events,
    // the oldest gets index 2 and the last gets 0.
    for (const [eventIdx, textInfo] of events.entries()) {
      this.#entries[eventIdx] ??= this.#addEntry();
      this.#entries[eventIdx].show({ textInfo, eventIdx, index: events.length - 1 - eventIdx });
    }
    LabelUtils.setString(this.dd.labSupposeRate, `完成进度:${percent(progressOf(this.args))}`);
    this.#hideUnseen();
  }
  #addEntry(): GroupGuTalkCom {
    const entry = this.dd.content.addChild(copy(this.dd.talkItem));
    // Entries are made oldest first and each goes to the top, which leaves the newest above the
    // others.
    entry.siblingIndex = 0;
    entry.active = true;
    return entry.addComponent(GroupGuTalkCom).initialize(entry);
  }
  /** A talk can have hundreds of entries. */
  #hideUnseen(): void {
    const { content, scrollview } = this.dd;
    // The layout has to place new entries before their positions are compared. An entry stays
    // visible while its centre is nearer to the window's than half their summed heights. With a
    // window of 600 at offset 0 and an entry of 100, the limit is 350: at y -620 the distance is
    // 320 and it shows, at -660 it is 360 and it is hidden.
    content.getComponent(Layout)!.refresh();
    const middle = this.#list.offset.y + scrollview.height / 2;
    for (const entry of content.children)
      entry.opacity = Math.abs(entry.y + middle) < (scrollview.height + entry.height) / 2 ? 255 : 0;
  }

  #drawClock(): void {
    const { labRemainTime, labRemainTimeKey, nodeClock } = this.dd;
    nodeClock.active = labRemainTime.active = labRemainTimeKey.active = !this.#isWon;
    if (this.#isWon) return;
    LabelUtils.setString(labRemainTime, Time2DUtils.getFormatString1(timeLeft()));
    if (timeLeft() <= 0.1) this.emit('GroupGuEventCountDownFinsih');
  }
  /** A talk that is won or has run out leaves one button. */
  #drawEnd(): void {
    const { dd } = this;
    const hasEnded = this.#isWon || qel.GroupGuMgr.isTalkOver();
    dd.btnFinish.active = hasEnded;
    dd.btnPay.active = dd.btnAd.active = !hasEnded;
    dd.nodeDeal.active = this.#isWon;
    this.#drawClock();
    if (!hasEnded) return;
    for (const figure of this.#figures) {
      // Drops any handler still waiting for an earlier animation, so that it can't act on the
      // closing one set next.
      figure.onComplete = null;
      figure.setAnimation(this.#isWon ? 'deal' : 'fall', true);
    }
  }

  get #figures(): TrackSkeleton[] {
    return [this.dd.skeHero, this.#partner].map(node => node.getComponent(TrackSkeleton)!);
  }
  /** Both sides take the news as it moves the bar. */
  #react(): void {
    const progress = progressOf(this.args);
    // A progress that stays the same, as when a rumour arrives with a change of 0, doesn't count
    // as a rise.
    const isRise = progress > this.#progress;
    this.#progress = progress;
    const bar = this.dd.barProgress.getComponent(ProgressBar)!;
    // The new movement starts from where the bar stands, with no older one still pulling at it.
    stopAnimations(bar);
    animate(bar, to(0.3, { progress }, 'sineOut'));
    // The step that wins still gets its reaction, because the update event precedes the finish,
    // and #drawEnd then takes over. Later news of a won talk moves just the bar.
    if (this.#isWon) return;
    for (const figure of this.#figures) figure.interject(isRise ? 'rise' : 'fall');
    qel.AudioCtrl.playSound(isRise ? 'soundRight' : 'WXMsg');
    if (isRise) this.dd.burst.getComponent(Particles)!.restart();
  }
}
