import { DataLemb, Log, listOf, mapOf, qel } from '#framework';
import { PlatformUtils, QelConst } from '../PlatformUtils.ts';
import type { StageRecord } from '../torva/BaseTorvaPlatformLemb.ts';
import type { TorvaLemb } from '../torva/TorvaLemb.ts';
import { getDotGameLevelModuleName, getReportStageModuleName, stageNumber, stepOf } from './stageNames.ts';

type Report =
  | 'reportEnterStage'
  | 'reportEndStage'
  | 'reportModuleEnter'
  | 'reportModuleAction'
  | 'reportModuleExit'
  | 'reportModule'
  | 'dotModuleIndex'
  | 'reportUserGuide'
  | 'dotRecordLoadingTimeStart'
  | 'dotRecordLoadingTimeEnd';

/** Without a host's statistics only these go on to the publisher's service; the others end in the log. */
const alwaysSent: Report[] = ['dotModuleIndex', 'reportUserGuide'];

/** Tells the publisher's statistics how far players come. */
export class RecorderLemb extends DataLemb {
  #info!: { dotMainRoleLevel: number[]; hadDotNameMap: Record<string, boolean> };
  #sendsAll = false;

  onMade(): void {
    super.onMade();
    this.#info = this.init('RecorderLemb').getValue('info', {
      dotMainRoleLevel: listOf(0),
      hadDotNameMap: mapOf(true),
    });
    this.#sendsAll = !QelConst.IsEmptyPackage && PlatformUtils.isTT();
  }

  #report<Name extends Report>(name: Name, ...args: Parameters<TorvaLemb[Name]>): void {
    if (this.#sendsAll || alwaysSent.includes(name))
      (qel.TorvaLemb[name] as (...args: Parameters<TorvaLemb[Name]>) => void)(...args);
    else Log.pLog('RecorderLemb', name, ...args);
  }
  /** A visit of a module with one step. */
  #reportStep(module: string, step: number, printKey = ''): void {
    this.#report('reportModuleEnter', module, printKey);
    this.#endStep(module, step, printKey);
  }
  #endStep(module: string, step: number, printKey = ''): void {
    this.#report('reportModuleAction', module, step, printKey);
    this.#report('reportModuleExit', module, printKey);
  }

  /** Two modules stay open until the level ends: how long the winners stayed, and how long the others. */
  reportEnterStage(stage: StageRecord): void {
    const { gameId, level } = stage;
    if (gameId == null || level == null)
      return Log.error('RecorderLemb param.gameId == null || param.level == null param = ', JSON.stringify(stage));
    stage.martLevel = stageNumber(gameId, level);
    this.#report('reportEnterStage', stage);
    const entered = getReportStageModuleName(gameId, level, 'EnterGame');
    this.#reportStep(entered, stepOf(level), entered);
    for (const prefix of ['StayWinGame', 'StayFailExitGame']) {
      const stay = getReportStageModuleName(gameId, level, prefix);
      this.#report('reportModuleEnter', stay, stay);
    }
  }
  reportEndStage(stage: StageRecord): void {
    const { gameId, level, isWin } = stage;
    stage.martLevel = stageNumber(gameId, level);
    const stay = getReportStageModuleName(gameId, level, isWin ? 'StayWinGame' : 'StayFailExitGame');
    if (isWin) {
      this.#report('reportEndStage', stage);
      const won = getReportStageModuleName(gameId, level, 'WinGame');
      this.#reportStep(won, stepOf(level), won);
    }
    this.#endStep(stay, stepOf(level), stay);
  }

  #dotLevel(suffix: string, gameId = qel.LevelLemb.getCurGameId(), level = qel.LevelLemb.getCurLevel()): void {
    this.#reportStep(getDotGameLevelModuleName(gameId, level, suffix), stepOf(level));
  }
  dotRecordRewardAdInLevelBegin(): void {
    this.#dotLevel('LevelAdShow_V2');
  }
  dotRecordRewardAdInLevelEnd(): void {
    this.#dotLevel('LevelAdShowed_V2');
  }
  dotUnlockLevelByVideoBegin(gameId: number, level: number): void {
    this.#dotLevel('UnlockLevelVideoBegin_V2', gameId, level);
  }
  dotUnlockLevelByVideoEnd(gameId: number, level: number): void {
    this.#dotLevel('UnlockLevelVideoEnd_V2', gameId, level);
  }

  dotTaskBegin(taskId: number): void {
    this.#report('dotModuleIndex', 'TaskBegin0', taskId, `完成任务: ${taskId}`);
  }
  dotOfficeBeginGame(level: number): void {
    this.#report('dotModuleIndex', 'OfficeViewBeginGame', level, '事务所文字关卡进入游戏打点');
  }
  dotOfficeFinishGame(level: number): void {
    this.#report('dotModuleIndex', 'OfficeViewFinishGame', level, '事务所文字关卡完成游戏打点');
  }
  /** Neither the service's start nor single steps of a level are counted. */
  dotLoadSdkFinish(): void {}
  dotSplitTipLevelOperate(_level: string, _step: string): void {}
  dotSkillGuide(value: number): void {
    this.#report('dotModuleIndex', 'SkillGuideClickValue', value, '技术性新手引导上报数值');
  }
  dotLoadingAny(module: string, step: number, printKey = ''): void {
    this.#report('dotModuleIndex', module, step, printKey);
  }

  dotGuide(_text: string, dotId: number | string): void {
    this.dotNewerLoadingGuide(100 + Number(dotId));
  }
  dotNewerLoadingGuide(id: number): void {
    this.#report('reportUserGuide', { id });
  }

  dotRecordLoadingTimeStart(): void {
    this.#report('dotRecordLoadingTimeStart', { isFirstLoad: qel.NewHandLemb.isNewHand() });
  }
  dotRecordLoadingTimeEnd(): void {
    this.#report('dotRecordLoadingTimeEnd', { isFirstLoad: qel.NewHandLemb.isNewHand() });
  }

  dotGameSeeAdBegin(): void {
    this.#report('reportModuleEnter', seeAd(), 'dotGameSeeAdBegin_module_see_ad');
    this.#report('reportModuleAction', seeAd(), 1, 'dotGameSeeAdEnd_module_see_ad');
  }
  dotGameSeeAdEnd(): void {
    this.#endStep(seeAd(), 2, 'dotGameSeeAdEnd_module_see_ad');
  }
  dotUnlockGameByVideoBegin(gameId: number): void {
    this.#report('reportModule', `${gameId}_unlock_game_by_video_begin`, 'dotUnlockGameByVideoBegin');
  }
  dotUnlockGameByVideoEnd(gameId: number): void {
    this.#report('reportModule', `${gameId}_unlock_game_by_video_End`, 'dotUnlockGameByVideoEnd');
  }

  reportScene(scene: { sceneId: number }): void {
    qel.Platform.reportScene(scene);
  }

  isKeyHadDot(name: string): boolean {
    return !!this.#info.hadDotNameMap[name];
  }
  markDotName(name: string): void {
    this.#info.hadDotNameMap[name] = true;
    this.saveData();
  }
}

const seeAd = (): string => `${qel.LevelLemb.getCurGameId()}_module_see_ad`;
