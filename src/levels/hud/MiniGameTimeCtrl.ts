import { type BasePopup, qel } from '#framework';
import { MiniPanleConfig } from '../entry/MiniGameConfig.ts';
import { MiniGameConst, type TimeCfg } from '../entry/MiniGameConst.ts';

/** Offers more time when the level's clock has run out. */
export class MiniGameTimeCtrl {
  constructor(bar: BasePopup, { init = 180, video = 120 }: Partial<TimeCfg> = {}) {
    bar.eventOn(MiniGameConst.Event.TimeOut, isWin => {
      if (qel.LevelGameMgr.hasResult) return;
      if (isWin) bar.emit(MiniGameConst.Event.GameWin);
      else qel.MiniGameMgr.OpenPanle(MiniPanleConfig.MiniGameTimeOutPnl, { init, video });
    });
  }
}
