import { qel } from '#framework';
import { MiniPanleConfig } from '../entry/MiniGameConfig.ts';
import { MiniGameConst, type TimeCfg } from '../entry/MiniGameConst.ts';
import type { LevelTopBarBase } from './LevelTopBarBase.ts';

/** Offers more time when the level's clock has run out. */
export class MiniGameTimeCtrl {
  constructor(bar: LevelTopBarBase, { init = 180, video = 120 }: Partial<TimeCfg> = {}) {
    const offer = () => bar.isDecided || qel.MiniGameMgr.OpenPanle(MiniPanleConfig.MiniGameTimeOutPnl, { init, video });
    bar.eventOn(MiniGameConst.Event.TimeOut, isWin => {
      if (bar.isDecided) return;
      if (isWin) bar.emit(MiniGameConst.Event.GameWin);
      // what was dropped with the last second scores a frame later
      else bar.scheduleOnce(offer, 0.1);
    });
  }
}
