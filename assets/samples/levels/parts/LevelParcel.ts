/*
 * Runs a timed level with a phone to click and a parcel to drag. A small base class brings the
 * clock; the level adds the voice lines, the tips and the handlers. Dropping the parcel on her
 * wins, and dropping it on the bag counts as a mistake.
 */
import { LevelQEL30ZhaoCha_TimeMgr } from '#levels/base/clocks/LevelQEL30ZhaoCha_TimeMgr.ts';
import { TimedLevel } from '#levels/base/clocks/TimedLevel.ts';
import { LevelOxlo42_SaysystemWrapper } from '#levels/base/voices/LevelOxlo42_SaysystemWrapper.ts';
import { WithNodes } from '#levels/base/WithNodes.ts';
import { picturesOf } from '#levels/entry/levelFiles.ts';
import { WriteLevel_Toast } from '#levels/mixins/pools/WriteLevel_Toast.ts';
import { WriteLevel_TextParentFS } from '#levels/mixins/WriteLevel_TextParentFS.ts';

/** The least that a family of levels has. */
class Family extends WithNodes('LevelParcel', TimedLevel<LevelQEL30ZhaoCha_TimeMgr>) {
  _gameConfig = { timeCfg: { init: 60, video: 60 } };
  _winDt = 1;

  init_onReady(): void {
    // The clock writes to the header's time label.
    this.setTimeMgr(new LevelQEL30ZhaoCha_TimeMgr(this, this.timeLabelNode));
  }
}

/** Ring the bell, and bring her the parcel. The bag is the wrong place for it. */
export class LevelParcel extends WriteLevel_Toast(WriteLevel_TextParentFS(Family)) {
  static resUtils = picturesOf('_LevelCommon/WriteLevel_ImageTipPeripheral', ['boundBox']);
  declare voices: LevelOxlo42_SaysystemWrapper;

  /**
   * The keys are the numbers given to onTipComplete: 2 for the phone, 1 for the delivery and -1
   * for the bag.
   */
  createTips = () => ({
    1: { tips: '把包裹交给她。', showIdx: 2 },
    2: { tips: '先打个电话。', showIdx: 1 },
    '-1': { tips: '别藏起来呀' },
  });

  init_onReady(): void {
    // Must stay first, since the family's step sets the time manager.
    super.init_onReady();
    const sayCfg = [
      { id: 'start', name: '1_start', soundTime: -2, bubbleText: '天这么冷，包裹怎么还没送到呀，我都等了一上午了。' },
      { id: '1', name: '2_thanks', bubbleText: '谢谢你！' },
    ];
    this.voices = new LevelOxlo42_SaysystemWrapper(this, { sayCfg });
    this.voices.sayById('start');
    this.clickCallBack({ elementNode: this.phone, endCallback: () => this.onTipComplete(2) });
    this.clickTarget({
      elementNode: this.parcel,
      limitedRange: 'default',
      endType: 'crashCallbackNotClick',
      // Tells the clock of the first touch when the drag starts.
      startCallback: () => this._timeMgr.fristTouch(),
      // Decides which ending is used: overlap with her leads to endCallback, otherwise
      // crashOtherEndCallback runs.
      crashResultFun: () => this.isIntersectsRect([this.parcel], [this.she]),
      endCallback: event => {
        this.rightIcon(event);
        this.voices.sayById(1);
        this.onTipComplete(1);
        this.showWinView();
      },
      crashOtherEndCallback: event => {
        // A parcel let go over neither her nor the bag costs nothing and shows no mark.
        if (!this.isIntersectsRect([this.parcel], [this.bag])) return;
        this.errorIcon(event);
        this.onTipComplete(-1);
      },
    });
  }
}
