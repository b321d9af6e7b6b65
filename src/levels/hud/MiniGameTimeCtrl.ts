import { qel } from '#framework';
import { MiniPanleConfig } from '../entry/MiniGameConfig.ts';
import { MiniGameConst, type TimeCfg } from '../entry/MiniGameConst.ts';
import type { LevelTopBarBase } from './LevelTopBarBase.ts';

const { GameWin, TimeOut, AddTime } = MiniGameConst.Event;
const { MiniGameTimeOutPnl } = MiniPanleConfig;

/** Offers more time when the level's clock has run out, until some is added, whoever adds it. */
export class MiniGameTimeCtrl {
  constructor(bar: LevelTopBarBase, { init = 180, video = 120 }: Partial<TimeCfg> = {}) {
    let isOut = false;
    const isDue = () => isOut && !bar.isDecided;
    const withdraw = () => isDue() || qel.MiniGameMgr.closePnl(MiniGameTimeOutPnl);
    const offer = () =>
      // one that is still loading can't be closed yet
      isDue() && qel.MiniGameMgr.OpenPanle(MiniGameTimeOutPnl, { init, video }, { loadFinishCb: withdraw });
    bar.eventOn(TimeOut, isWin => {
      if (bar.isDecided) return;
      isOut = !isWin;
      if (isWin) bar.emit(GameWin);
      // what was dropped with the last second scores a frame later
      else bar.scheduleOnce(offer, 0.1);
    });
    bar.eventOn(AddTime, () => {
      isOut = false;
      withdraw();
    });
  }
}
