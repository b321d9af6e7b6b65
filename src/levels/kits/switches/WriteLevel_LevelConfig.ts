import { Events } from '#engine';

/** Whether the pieces of that series bear their numbers; a build that wants them sets `_show`. */
const PiecesNum = { _show: false, isShow: (): boolean => PiecesNum._show };

export const WriteLevel_LevelConfig = {
  /** For level code that wants a channel of its own. */
  eventTarget: new Events(),
  SeriesLevel: { ConnectionOneTime_KOL: { PiecesNum } },
};
