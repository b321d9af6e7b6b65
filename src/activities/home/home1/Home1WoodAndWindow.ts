/*
 * Lets a plank be dragged onto the open window once the bed is good, and requests the closing when
 * the shutting animation ends. #show draws one of three states: open, waiting for the plank, or
 * closed. The wind has a key of its own, by which it is stopped on closing or when the room goes.
 */
import { GuideConst, LTouchUtils, qel, SpineUtils } from '#framework';
import { Home1Part } from './Home1Part.ts';

const wind = 'Home1WoodAndWindow_NotFixWindowSound';

/** Snow blows in until the window is nailed up, once the bed is mended. */
export class Home1WoodAndWindow extends Home1Part {
  /**
   * Set with the first drag handler, since #show may find the window waiting more than once.
   */
  #isArmed = false;

  onQStart(): void {
    this.dd.skeFixWindow.active = false;
    this.eventOn('Home1ShowGoodBed', this.#show);
    this.eventOn('Home1CloseWindow', () => {
      qel.AudioCtrl.stopSoundWithKey(wind);
      this.#show();
    });
    this.#show();
    if (!this.#isClosed && qel.Home1Mgr.isBedGood()) qel.AudioCtrl.playSoundWithKey('NotFixWindowSound', true, wind);
  }
  onDestroy(): void {
    qel.AudioCtrl.stopSoundWithKey(wind);
  }

  get #isClosed(): boolean {
    return this.isPastFirstTask || qel.Home1Mgr.isWindowHadClose();
  }
  #show(): void {
    const { boxWindow, ptSnow, skeWindow, skeWoodWindow, sprWoodWindow } = this.dd;
    const isClosed = this.#isClosed;
    const isWaiting = !isClosed && qel.Home1Mgr.isBedGood();
    ptSnow.active = !isClosed;
    skeWoodWindow.active = isWaiting;
    if (isClosed) {
      sprWoodWindow.active = false;
      SpineUtils.playOnce(skeWindow, 'men-3');
    } else SpineUtils.playLoop(skeWindow, isWaiting ? 'shan' : 'men-1');
    // With the bed still broken nothing is armed; Home1ShowGoodBed brings #show back here.
    if (!isWaiting || this.#isArmed) return;
    this.#isArmed = true;
    LTouchUtils.touchMoveCollisionIfNotAndResetPosition(sprWoodWindow, boxWindow, () => this.#close());
  }
  #close(): void {
    const { ptSnow, skeFixWindow, skeWindow, sprWoodWindow } = this.dd;
    this.emit('Home1CloseWindowAnimationBegin');
    sprWoodWindow.active = false;
    this.hammer(skeFixWindow);
    SpineUtils.playOnce(skeWindow, 'men-2', () => {
      qel.GuideCtrl.requireReportGuide(GuideConst.ID.G106);
      qel.Home1Mgr.requireCloseWindow();
    });
    // The snow ends half a second into the closing, without waiting for the manager's event.
    this.scheduleOnce(() => {
      ptSnow.active = false;
    }, 0.5);
  }
}
