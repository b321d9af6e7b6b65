/*
 * Lets a plank be dragged onto the broken bed, plays the hammering and then asks Home1Mgr for the
 * good bed. #show redraws from the manager's state at the start and on both events.
 */
import { GuideConst, LTouchUtils, qel } from '#framework';
import { Home1Part } from './Home1Part.ts';

/** The bed has fallen in; a plank mends it. */
export class Home1WoodAndBed extends Home1Part {
  /**
   * #show runs several times; this keeps the plank from getting its drag handler twice.
   */
  #isArmed = false;

  onQStart(): void {
    this.dd.skeFixBed.active = false;
    for (const name of ['Home1TriggerWarming', 'Home1ShowGoodBed'] as const) this.eventOn(name, this.#show);
    this.#show();
  }
  #show(): void {
    const { boxBadBed, skeBadBedLight, skeWoodBed, sprBadBed, sprGoodBed, sprWoodBed } = this.dd;
    const isGood = this.isPastFirstTask || qel.Home1Mgr.isBedGood();
    const isWaiting = !isGood && !qel.Home1Mgr.isBeforeTriggerWarming();
    sprBadBed.active = !isGood;
    sprGoodBed.active = isGood;
    if (isGood) sprWoodBed.active = false;
    skeBadBedLight.active = skeWoodBed.active = isWaiting;
    if (!isWaiting || this.#isArmed) return;
    this.#isArmed = true;
    LTouchUtils.touchMoveCollisionIfNotAndResetPosition(sprWoodBed, boxBadBed, () => this.#mend());
  }
  #mend(): void {
    this.emit('Home1BeginFixBed');
    this.dd.sprWoodBed.active = false;
    this.hammer(this.dd.skeFixBed, () => {
      // Guide and manager are told only after the hammering, so the good bed cannot appear under
      // it.
      qel.GuideCtrl.requireReportGuide(GuideConst.ID.G107);
      qel.Home1Mgr.requireShowGoodBed();
    });
  }
}
