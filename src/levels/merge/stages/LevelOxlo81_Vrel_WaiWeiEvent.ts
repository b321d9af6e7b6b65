import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import { GameEvent } from '../board/events.ts';
import type { LevelOxlo81_Vrel_subParent as Board } from '../board/LevelOxlo81_Vrel_subParent.ts';

const saveMoments = [
  GameEvent.Landed,
  // what was paid for, with Gold or a video, is kept from that frame on
  GameEvent.CardsSent,
  GameEvent.RemoveOldFastListNodeAnimationAllFinish,
  GameEvent.UnLockAnimationFinish,
  GameEvent.LockAnimationStart,
];

/** Tells the host of a board's progress, and has the board saved whenever it has changed. */
export class LevelOxlo81_Vrel_WaiWeiEvent {
  constructor(board: Board) {
    const { levelDataMgr: data } = board.container;
    // while it slides in, what it hears of are the last cards of the board before
    for (const moment of saveMoments) board.eventOn(moment, () => board.isPlaying && data.saveLevelDataToServer(board));
    board.eventOn(GameEvent.StartGuideAfter, () => board.emit(LOEventName.SarvEnterOneLevel, data.getCurLevelID()));
    board.eventOn(GameEvent.FinishLvTargetList, (finished, next) => {
      Object.assign(board.container, { oldTargetLvList: finished, newTargetLvList: next });
      board.emit(LOEventName.SarvPassStage, finished[0], finished.at(-1)!);
    });
    board.eventOn(GameEvent.PlayGridUpgradleAnimAllFinish, () => {
      const { curMaxLv } = board.game;
      if (data.getCurLevelID() > curMaxLv) return;
      board.emit(LOEventName.SarvPassOneLevel, curMaxLv);
      if (curMaxLv === board.manjiLvNum) return;
      data.trySetCurLevelID(curMaxLv + 1);
      board.emit(LOEventName.SarvEnterOneLevel, curMaxLv + 1);
    });
  }
}
