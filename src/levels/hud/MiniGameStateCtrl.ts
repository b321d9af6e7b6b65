import { type BasePopup, qel } from '#framework';
import { MiniGameConst } from '../entry/MiniGameConst.ts';

const { GameWin, GameFail, GameReplay } = MiniGameConst.Event;

/** Hands what the level reports to the host, for as long as the bar is there. */
export class MiniGameStateCtrl {
  constructor(bar: BasePopup) {
    bar.eventOn(GameWin, () => {
      qel.RecordScreenLemb.stopRecordVideo();
      qel.LevelResultMgr.reuqireWin();
    });
    bar.eventOn(GameFail, () => {
      qel.RecordScreenLemb.stopRecordVideo();
      qel.LevelResultMgr.reuqireLose();
    });
    bar.eventOn(GameReplay, () => bar.closeSelf());
  }
}
