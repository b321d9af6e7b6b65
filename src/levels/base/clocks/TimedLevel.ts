import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { TimeCfg } from '../../entry/MiniGameConst.ts';
import { LevelQELBase } from '../LevelQELBase.ts';
import type { LevelClock } from './LevelClock.ts';
import { LevelNeft34TimeEvent } from './LevelNeft34TimeEvent.ts';

/** A level against the clock: its seconds, the clock itself, and what the host hears and wants of both. */
export class TimedLevel<Clock extends LevelClock = LevelClock> extends LevelQELBase {
  declare _gameConfig: { timeCfg: TimeCfg };
  /** From when the level is ready. */
  declare _timeMgr: Clock;
  readonly _Event = new LevelNeft34TimeEvent(this);

  initGame(): void {
    super.initGame();
    this.initOnlineTimeCfg();
    this.initDataMember();
  }
  /** For families and levels: here they set their data. */
  initDataMember(): void {}
  /** The host may know better seconds; an answer counts only if both are numbers. */
  initOnlineTimeCfg(): void {
    this.emit(LOEventName.GetWenZiTimeData, (...answer) => {
      const [init, video] = answer.map(seconds => Number.parseFloat(`${seconds}`));
      if (Number.isFinite(init + video)) Object.assign(this._gameConfig.timeCfg, { init, video });
    });
  }
  addEventListener(): void {
    this.initEvent();
  }
  initEvent(): void {
    this._Event.follow(() => this._timeMgr, this._gameConfig.timeCfg);
  }

  /** For its family, which has made the clock. */
  setTimeMgr(clock: Clock): void {
    this._timeMgr = clock;
    clock.setNeedFormat(true);
    clock.setInitTime(this._gameConfig.timeCfg.init);
  }
  getTimeMgr(): Clock {
    return this._timeMgr;
  }
}
