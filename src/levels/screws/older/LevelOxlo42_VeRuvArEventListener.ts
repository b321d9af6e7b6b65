/*
 * Subscribes to three events through one board and answers each with a call on the board that is
 * the current scene when the event fires.
 */
import { ProductConfig } from '#framework';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { BoardHelps, OlderLevel } from './BoardHelps.ts';

/**
 * The empty tuple means that the event carries no arguments.
 */
declare global {
  interface GameEvents {
    LevelRequireRemoveNail: [];
  }
}

/** Hands the host's requests for help to the board that is being played. */
export class LevelOxlo42_VeRuvArEventListener {
  initMain(level: OlderLevel, board: BoardHelps): void {
    // Looked up at each event, since the scene may have changed after initMain.
    const current = () => level.getSceneMgr().getCurScene() as BoardHelps;
    board.eventOn(LOEventName.LevelRequireSlotting, () =>
      ProductConfig.OxloTestLevel ? current().recallGame_1() : current().lockHole(),
    );
    board.eventOn(LOEventName.LevelRequireRevoke, () => current().recallGame_1());
    board.eventOn('LevelRequireRemoveNail', () => current().removeNailStart());
  }
}
