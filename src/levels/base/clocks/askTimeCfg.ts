import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { TimeCfg } from '../../entry/MiniGameConst.ts';
import type { Subscriber } from '../../mixins/Subscriptions.ts';

/** The host may know better seconds for a level's clock; an answer counts only if both are numbers. */
export const askTimeCfg = (level: Subscriber, timeCfg: TimeCfg): void =>
  level.emit(LOEventName.GetWenZiTimeData, (...answer) => {
    const [init, video] = answer.map(seconds => Number.parseFloat(`${seconds}`));
    if (Number.isFinite(init + video)) Object.assign(timeCfg, { init, video });
  });
