/*
 * Turns events of the game into reports under module names built from game and level, and hands
 * them to one recorder chosen when the object is made. That recorder decides, by report name,
 * whether a call goes on to qel.TorvaLemb or ends in the log. Most level reports are visits: enter
 * a module, send a numbered step, exit. Some visits are split over two calls, so the begin method
 * has to run before its end method, with the same game and level. The names marked as already
 * reported are kept in the saved data.
 */
import { DataLemb, Log, listOf, mapOf, qel } from '#framework';
import { PlatformUtils, QelConst } from '../PlatformUtils.ts';
import type { StageRecord } from '../torva/BaseTorvaPlatformLemb.ts';
import { reporters } from './reporters.ts';
import {
  bandName,
  getDotGameLevelAdShowedV2ModuleName,
  getDotGameLevelAdShowV2ModuleName,
  getReportStageModuleName,
  getStayNoWinStageReportModuleName,
  getStayWinStageReportModuleName,
  type LevelName,
  stageNumber,
  stepOf,
} from './stageNames.ts';

/** Tells the publisher's statistics how far players come. */
export class RecorderLemb extends DataLemb {
  #info!: { dotMainRoleLevel: number[]; hadDotNameMap: Record<string, boolean> };
  /**
   * Outside the TT host, or in an empty package, the debug recorder is taken, which lets only
   * dotModuleIndex and reportUserGuide through.
   */
  #recorder = !QelConst.IsEmptyPackage && PlatformUtils.isTT() ? reporters.RecorderTTLemb : reporters.RecorderDebugLemb;

  onMade(): void {
    this.#info = this.init('RecorderLemb').getValue('info', {
      dotMainRoleLevel: listOf(0),
      hadDotNameMap: mapOf(true),
    });
  }

  /** A visit of a module with one step. */
  #reportStep(module: string, step: number, printKey = ''): void {
    this.#recorder.report('reportModuleEnter', module, printKey);
    this.#endStep(module, step, printKey);
  }
  /**
   * Closes a module that was entered earlier, with the step sent before the exit; reportEndStage
   * and dotGameSeeAdEnd use it for visits begun in another call.
   */
  #endStep(module: string, step: number, printKey = ''): void {
    this.#recorder.report('reportModuleAction', module, step, printKey);
    this.#recorder.report('reportModuleExit', module, printKey);
  }

  /** Two modules stay open until the level ends: how long the winners stayed, and how long the others. */
  reportEnterStage(stage: StageRecord): void {
    const { gameId, level } = stage;
    if (gameId == null || level == null)
      return Log.error('RecorderLemb param.gameId == null || param.level == null param = ', JSON.stringify(stage));
    // Written into the caller's record before the report, because the host's controller sends
    // martLevel and not gameId or level.
    stage.martLevel = stageNumber(gameId, level);
    this.#recorder.report('reportEnterStage', stage);
    const entered = getReportStageModuleName(gameId, level, 'EnterGame');
    // Game 3, level 57 visits EnterGame3_51_100 with step 7.
    this.#reportStep(entered, stepOf(level), entered);
    for (const nameOf of [getStayWinStageReportModuleName, getStayNoWinStageReportModuleName]) {
      const stay = nameOf(gameId, level);
      this.#recorder.report('reportModuleEnter', stay, stay);
    }
  }
  reportEndStage(stage: StageRecord): void {
    const { gameId, level, isWin } = stage;
    stage.martLevel = stageNumber(gameId, level);
    // Only the stay module that fits the outcome gets its step and exit; a missing isWin counts as
    // not won. The name comes out as it did on entering only if gameId and level are unchanged.
    const stay = (isWin ? getStayWinStageReportModuleName : getStayNoWinStageReportModuleName)(gameId, level);
    // A level that was not won sends neither the stage's end nor a WinGame visit, just the step
    // and exit of its stay module.
    if (isWin) {
      this.#recorder.report('reportEndStage', stage);
      const won = getReportStageModuleName(gameId, level, 'WinGame');
      this.#reportStep(won, stepOf(level), won);
    }
    this.#endStep(stay, stepOf(level), stay);
  }

  /**
   * The defaults are read at each call, so the ad reports follow the level being played, while the
   * unlock reports pass the level they mean. Game 3, level 57 with the LevelAdShow_V2 name gives
   * 3_51_100_LevelAdShow_V2 and step 7.
   */
  #dotLevel(nameOf: LevelName, gameId = qel.LevelLemb.getCurGameId(), level = qel.LevelLemb.getCurLevel()): void {
    this.#reportStep(nameOf(gameId, level), stepOf(level));
  }
  dotRecordRewardAdInLevelBegin(): void {
    this.#dotLevel(getDotGameLevelAdShowV2ModuleName);
  }
  dotRecordRewardAdInLevelEnd(): void {
    this.#dotLevel(getDotGameLevelAdShowedV2ModuleName);
  }
  dotUnlockLevelByVideoBegin(gameId: number, level: number): void {
    this.#dotLevel(bandName('UnlockLevelVideoBegin_V2'), gameId, level);
  }
  dotUnlockLevelByVideoEnd(gameId: number, level: number): void {
    this.#dotLevel(bandName('UnlockLevelVideoEnd_V2'), gameId, level);
  }

  dotTaskBegin(taskId: number): void {
    this.#recorder.report('dotModuleIndex', 'TaskBegin0', taskId, `完成任务: ${taskId}`);
  }
  dotOfficeBeginGame(level: number): void {
    this.#recorder.report('dotModuleIndex', 'OfficeViewBeginGame', level, '事务所文字关卡进入游戏打点');
  }
  dotOfficeFinishGame(level: number): void {
    this.#recorder.report('dotModuleIndex', 'OfficeViewFinishGame', level, '事务所文字关卡完成游戏打点');
  }
  /** Neither the service's start nor single steps of a level are counted. */
  dotLoadSdkFinish(): void {}
  dotSplitTipLevelOperate(_level: string, _step: string): void {}
  dotSkillGuide(value: number): void {
    this.#recorder.report('dotModuleIndex', 'SkillGuideClickValue', value, '技术性新手引导上报数值');
  }
  dotLoadingAny(module: string, step: number, printKey = ''): void {
    this.#recorder.report('dotModuleIndex', module, step, printKey);
  }

  /**
   * Guide steps are moved up by 100, so dotId 7 is reported as 107. Number() matters because the
   * id may be text: without it 100 + '7' would be '1007'.
   */
  dotGuide(_text: string, dotId: number | string): void {
    this.dotNewerLoadingGuide(100 + Number(dotId));
  }
  dotNewerLoadingGuide(id: number): void {
    this.#recorder.report('reportUserGuide', { id });
  }

  dotRecordLoadingTimeStart(): void {
    this.#recorder.report('dotRecordLoadingTimeStart', { isFirstLoad: qel.NewHandLemb.isNewHand() });
  }
  dotRecordLoadingTimeEnd(): void {
    this.#recorder.report('dotRecordLoadingTimeEnd', { isFirstLoad: qel.NewHandLemb.isNewHand() });
  }

  /**
   * Enters the module and sends step 1 but leaves it open; dotGameSeeAdEnd sends step 2 and the
   * exit.
   */
  dotGameSeeAdBegin(): void {
    this.#recorder.report('reportModuleEnter', seeAd(), 'dotGameSeeAdBegin_module_see_ad');
    this.#recorder.report('reportModuleAction', seeAd(), 1, 'dotGameSeeAdEnd_module_see_ad');
  }
  dotGameSeeAdEnd(): void {
    this.#endStep(seeAd(), 2, 'dotGameSeeAdEnd_module_see_ad');
  }
  /**
   * An unlock has no steps, so reportModule enters and leaves at once; beginning and end are two
   * separate modules.
   */
  dotUnlockGameByVideoBegin(gameId: number): void {
    this.#recorder.report('reportModule', `${gameId}_unlock_game_by_video_begin`, 'dotUnlockGameByVideoBegin');
  }
  dotUnlockGameByVideoEnd(gameId: number): void {
    this.#recorder.report('reportModule', `${gameId}_unlock_game_by_video_End`, 'dotUnlockGameByVideoEnd');
  }

  reportScene(scene: { sceneId: number }): void {
    qel.Platform.reportScene(scene);
  }

  isKeyHadDot(name: string): boolean {
    return !!this.#info.hadDotNameMap[name];
  }
  /**
   * The map is changed in place, so saveData has to follow for the mark to be stored.
   */
  markDotName(name: string): void {
    this.#info.hadDotNameMap[name] = true;
    this.saveData();
  }
}

/**
 * Built anew from the current game at each call, so begin and end meet in one module only while
 * the current game stays the same.
 */
const seeAd = (): string => `${qel.LevelLemb.getCurGameId()}_module_see_ad`;
