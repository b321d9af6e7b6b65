/*
 * Runs a puzzle in which eight notes are dragged onto targets that belong to one of two trainees.
 * A hit hides both the note and the target, and the hidden targets are the score: shares, beam and
 * verdict are worked out from them, with no counter to keep in step. Once no note is left both
 * finish buttons appear, and the second press judges. An unfair split ends in the same reset that
 * sets up the screen.
 */
import type { TipId } from '#data';
import { animate, type Node, Particles, type Point, set, stopAnimations, to } from '#engine';
import {
  BasePopup,
  isCrossing,
  LabelUtils,
  LTouchUtils,
  PlotID,
  qel,
  SpineUtils,
  TipsHelper,
  tbl,
  ViewInfo,
} from '#framework';
import { type Reaction, type Trainee, targets, trainees } from './trainees.ts';

const both = ['Boy', 'Girl'] as const;
const tip = (id: TipId) => tbl.TipsTable.findById(id)?.word ?? '';

/** Eight notes for two new employees, who only work if they get the same. */
export class DragMoneyStaffTrainingView extends BasePopup {
  declare dd: Nodes<'DragMoneyStaffTrainingView'>;

  /**
   * Where each note lay when the screen opened; a missed drop and a reset bring it back there.
   */
  #origins = new Map<Node, Point>();

  onStart(): void {
    this.autoSearchNode();
    const { dd } = this;
    for (const note of dd.nodeMoney.children) {
      this.#origins.set(note, note.position);
      LTouchUtils.beginTouch(note, () => this.#lift(note, true));
      LTouchUtils.touchMoveX(note, undefined, () => this.#drop(note));
    }
    // Has to follow the loop, which fills the origins that the reset reads.
    this.#reset();
    this.onClick(dd.btnTips, () => qel.PopupLemb.showView(ViewInfo.StoryTipView, tip('TrainStaffTips')));
    for (const who of both) this.onClick(dd[`btnFinish${who}`], () => this.#finish(who));
    qel.BundleLemb.loadBundleInnerDirByName('AllView', 'DragMoneyStaffTrainingRes/Audio', 'sound');
  }
  /** A verdict that is still to come leaves with the screen. */
  onHide(): void {
    this.unscheduleAll();
  }

  #reset(): void {
    const { dd } = this;
    dd.block.active = false;
    for (const [note, position] of this.#origins) Object.assign(note, { position, active: true });
    for (const [target, , bought] of targets) {
      dd[target].active = true;
      if (bought) dd[bought].active = false;
    }
    for (const who of both) {
      dd[`btnFinish${who}`].active = dd[`talk${who}`].active = false;
      SpineUtils.hidAllSkin(dd[`ske${who}`]);
      SpineUtils.playLoop(dd[`ske${who}`], trainees[who].rest);
    }
    this.#weigh();
  }

  #shareOf(who: Trainee): number {
    return targets.filter(([target, owner]) => owner === who && !this.dd[target].active).length;
  }
  /** How many notes one has more than the other. */
  #leadOf(who: Trainee): number {
    return this.#shareOf(who) - this.#shareOf(who === 'Boy' ? 'Girl' : 'Boy');
  }
  #weigh(): void {
    const tilt = (node: Node, angle: number) => {
      // A drop within half a second of the last one would otherwise leave two animations pulling
      // at the same angle.
      stopAnimations(node);
      animate(node, to(0.5, { angle }, 'backOut'));
    };
    // The arctangent flattens large leads: 1 gives about 6.3, 5 about 11, and none can reach 4π,
    // about 12.6. Equal shares give 0, and a lead of the girl's a negative angle.
    const angle = Math.atan(this.#leadOf('Boy')) * 8;
    tilt(this.dd.nodeBeam, angle);
    for (const who of both) {
      tilt(this.dd[`pan${who}`], -angle);
      LabelUtils.setString(this.dd[`labShare${who}`], `${this.#shareOf(who)}`);
    }
  }

  #lift(note: Node, isUp: boolean): void {
    note.zIndex = +isUp;
    note.children[0].scale = isUp ? 1.3 : 1;
  }
  #drop(note: Node): void {
    const { dd } = this;
    this.#lift(note, false);
    // Paid targets are inactive and are passed over, so none takes a second note.
    const hit = targets.find(([target]) => dd[target].active && isCrossing(dd[target].worldBox, note.worldBox));
    if (!hit) {
      note.position = this.#origins.get(note)!;
      return;
    }
    const [target, who, bought] = hit;
    // Must come before #weigh and the check for notes left, since both read these flags.
    note.active = dd[target].active = false;
    qel.AudioCtrl.playSound('Click');
    if (bought) dd[bought].active = true;
    else {
      SpineUtils.setSkin(dd[`ske${who}`], 'paid');
      this.#react(who, trainees[who].reactions.thanks);
    }
    dd.ptPaid.worldPosition = note.worldPosition;
    dd.ptPaid.getComponent(Particles)!.restart();
    this.#weigh();
    // Goes by the notes, not the targets: there are ten targets for eight notes, so two stay
    // unpaid.
    dd.btnFinishBoy.active = dd.btnFinishGirl.active = dd.nodeMoney.children.every(other => !other.active);
  }
  #react(who: Trainee, { animation, voice, text }: Reaction): void {
    SpineUtils.playLoop(this.dd[`ske${who}`], animation);
    qel.AudioCtrl.playSound(voice);
    const talk = this.dd[`talk${who}`];
    LabelUtils.setString(this.dd[`labTalk${who}`], text);
    // Stops the timer of an earlier line, which would hide this one too soon.
    stopAnimations(talk);
    talk.active = true;
    animate(talk, 2, set({ active: false }));
  }

  #finish(who: Trainee): void {
    const { dd } = this;
    const lead = this.#leadOf(who);
    dd[`btnFinish${who}`].active = false;
    // Waits for the second press. The lead is 0 for 4 against 4; at 5 against 3 it is 2 or -2,
    // depending on who is asked, and both fail.
    if (!dd.btnFinishBoy.active && !dd.btnFinishGirl.active) this.#judge(!lead);
    const { fair, more, less } = trainees[who].reactions;
    this.#react(who, lead ? (lead > 0 ? more : less) : fair);
  }
  #judge(isFair: boolean): void {
    this.dd.block.active = true;
    this.dd.confetti.active = isFair;
    // Recorded now, a second before the verdict is shown, so closing the screen in between loses
    // the message but not the win.
    if (isFair) qel.StoryPlotDataMgr.requireAddFinishedPlot(PlotID.P100);
    const desc = tip(isFair ? 'TrainStaffWin' : 'TrainStaffFail');
    // a verdict that waits in the queue or for its files can outlast the screen
    const yesCb = () => this.isValid && (isFair ? this.closeSelf() : this.#reset());
    this.scheduleOnce(() => TipsHelper.showConfirmViewQueue({ desc, btnNoVisible: false, yesCb }), 1);
  }
}
