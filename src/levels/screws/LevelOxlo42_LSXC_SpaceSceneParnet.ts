/*
 * Hosts one screw level: it names the level's single board, gets it from a BoardShelf and shows
 * the panels for winning and losing. The board fills in the shared parts once it loads, namely its
 * game and the colour component of the flying screw.
 */
import type { Node } from '#engine';
import { qel } from '#framework';
import { LevelOxlo_LevelTopicSceneMgr } from '../base/boards/LevelOxlo_LevelTopicSceneMgr.ts';
import type { LevelOxlo_SubLevelInfoMgr } from '../base/boards/LevelOxlo_SubLevelInfoMgr.ts';
import type { BoardNames } from '../base/boards/LevelOxlo_SubLevelInfoMgrWrapper.ts';
import { LevelOxlo42_DifficultySoars_emptySceneParent } from '../base/boards/LevelOxlo42_DifficultySoars_emptySceneParent.ts';
import { centre } from '../base/LevelJeftBase.ts';
import { HostedResults } from '../mixins/HostedResults.ts';
import { BoardShelf } from './BoardShelf.tsx';
import type { LevelOxlo422_LSXC_colorComp } from './colours/LevelOxlo422_LSXC_colorComp.ts';
import type { LevelOxlo42_LSXC_veRuvArGame } from './LevelOxlo42_LSXC_veRuvArGame.ts';
import { LevelOxlo42_veRuvArSceneMgr } from './LevelOxlo42_veRuvArSceneMgr.ts';
import { screwCommonImage } from './pictures.ts';

/** All fifty screw levels: each plays the board of its own number. */
export class LevelOxlo42_LSXC_SpaceSceneParnet extends HostedResults(LevelOxlo42_DifficultySoars_emptySceneParent) {
  static resUtils = screwCommonImage;

  className = qel.LevelGameMgr.getLevelName();
  /**
   * Depends on `className`, so it must stay below it. The `_A` ending is what BoardShelf looks for
   * when asked whether it has a board.
   */
  boardNames: BoardNames = { 1: `${this.className}_A` };
  readonly SubLevelPrefabMgr: LevelOxlo_SubLevelInfoMgr = new BoardShelf(this);
  /** The model of a screw that is out of its hole; it takes each one's colour before it is copied. */
  declare nailLiftAim: Node;
  declare nailLiftAimColorComp: LevelOxlo422_LSXC_colorComp;
  /**
   * Set by the board in `onLoadNext`; `declare` keeps this from creating a field that starts out
   * undefined.
   */
  declare VeRuvArGame: LevelOxlo42_LSXC_veRuvArGame;

  initSceneMgr(): void {
    this.sceneMgr = new LevelOxlo42_veRuvArSceneMgr(this, new LevelOxlo_LevelTopicSceneMgr());
  }
  initTopBar(): void {
    this.scheduleOnce(() => qel.LevelGameMgr.showTopBar({ level: this }), 0.12);
  }

  /**
   * The position is ignored; only the delay counts.
   */
  gameWin(_position = centre, delay = 1): void {
    this.showWinView(delay);
  }
  gameFail(_position = centre, delay = 1): void {
    this.showFailView(delay);
  }
}
