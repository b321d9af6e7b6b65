/*
 * Holds the number the player has reached and passes board records between the level's events and
 * ComposeNumberMgr. The constructor first registers its own answer to GetLevelDataFromServer and
 * only then emits that event, so a record already in the manager can reach it at once. Whatever
 * record arrives is kept for the board and may raise the current number.
 */
import { qel } from '#framework';
import { LOEventName, LOLevelConst } from '../../entry/LevelOutside_Const.ts';
import type { LevelOxlo81_Vrel_subParent as Board } from '../board/LevelOxlo81_Vrel_subParent.ts';
import { type BoardRecord, recordOf } from '../rules/record.ts';
import type { LevelOxlo81_103 } from './LevelOxlo81_103.ts';

/** Keeps the board between visits, and knows the number that the player works toward. */
export class LevelOxlo81_Vrel_LevelDataMgr {
  /** The board as it was left at the last visit. */
  dunskGuanData: BoardRecord | null = null;
  readonly #gameKey: string;
  #curLevelID = 5;

  constructor(level: LevelOxlo81_103) {
    this.#gameKey = level.getSaveDataType();
    level.eventOn(LOEventName.GetLevelDataFromServer, (_, answer) => {
      // Without a record list it gives no answer, and unless another listener does, dunskGuanData
      // stays null and the number stays at 5.
      if (qel.ComposeNumberMgr.checkHasRecordList()) answer(qel.ComposeNumberMgr.getRecordList());
    });
    level.eventOn(LOEventName.GetDataFromLevel, (type, answer) => {
      if (type === LOLevelConst.SaveDataType.SarvCurrentID) (answer as (id: number) => void)(this.#curLevelID);
    });
    level.emit(LOEventName.GetLevelDataFromServer, this.#gameKey, record => {
      this.dunskGuanData = record as BoardRecord;
      this.trySetCurLevelID(this.dunskGuanData._Vrel_curLevelID);
    });
  }

  getCurLevelID(): number {
    return this.#curLevelID;
  }
  setCurLevelID(id: number): void {
    this.#curLevelID = id;
  }
  /**
   * Only ever raises the number: at 5, an id of 3 leaves 5 and an id of 8 gives 8. setCurLevelID
   * can also lower it.
   */
  trySetCurLevelID(id: number): void {
    this.#curLevelID = Math.max(this.#curLevelID, id);
  }

  saveLevelDataToServer(board: Board): void {
    const record = recordOf(board.game.gameM.gridList, board.lvTargetList, this.#curLevelID);
    board.emit(LOEventName.SaveLevelDataToServer, this.#gameKey, record);
    qel.ComposeNumberMgr.requireSetRecordList(record);
  }
}
