/*
 * Takes the result of the service's start apart into the game's own settings, and sends stage,
 * module and ranking calls to the service. The settings are all stored before TorvaSdkInitFinish
 * goes out. Reports pass through optional calls, so a service that is absent or lacks a method is
 * simply skipped. Module reports are first checked against the forbidden names, and their outcome
 * only reaches the log.
 */
import { Log, looseEqual, qel } from '#framework';
import { type Answers, type InitResult, type Zindo, zindo } from '#sdk';
import { PlatformUtils } from '../PlatformUtils.ts';
import { RecorderConst } from '../reports/RecorderConst.ts';
import { BaseTorvaPlatformLemb, type StageRecord, type TorvaOperations } from './BaseTorvaPlatformLemb.ts';

/** The controller of a host with the publisher's service: what all of them make of its start, and their reports. */
export class BaseTorvaHostLemb extends BaseTorvaPlatformLemb {
  /** Everybody who hears of the start finds its results in place. */
  protected acceptInitResult(result: InitResult): void {
    // The configuration may lie at the top of the result or within userConf; the top one wins.
    const conf = result.conf ?? result.userConf?.conf;
    qel.ServerLemb.setUUID(result.userConf?.hashed_uid ?? result.hashed_uid);
    if (conf) qel.ServerLemb.setElderIn(looseEqual(conf.audit_status, 1));
    else Log.error('BaseTorvaInitLemb 找不到配置 audit_status = null');
    this.#acceptStrategy(result);
    this.#acceptGameConfig(result);
    const labels = result.userConf?.conf?.user_labels;
    // Labels count on TT and KS alone; without them the tester flag is left as it was.
    if (labels && (PlatformUtils.isTT() || PlatformUtils.isKS())) qel.ServerLemb.setIsTestER(labels.includes('TESTER'));
    if (result.userConf) qel.UserDataCtrl.setUserData(result.userConf.asset);
    // Has to stay last, because listeners read the values set above.
    qel.EventLemb.emit('TorvaSdkInitFinish', result);
  }

  /**
   * The top-level game_conf is preferred, and even an empty list there hides the one in userConf.
   * Should several game_control entries come, the last one decides, but one without a value ends
   * the search.
   */
  #acceptStrategy({ conf, userConf }: InitResult): void {
    for (const { key, value } of conf?.game_conf ?? userConf?.conf?.game_conf ?? []) {
      if (key !== 'game_control') continue;
      if (!value) return Log.warn('BaseTorvaInitLemb  element.value == null,element = ', key);
      qel.ServerLemb.setTorvaShield(looseEqual(value.strategy_configure, 0));
    }
  }
  #acceptGameConfig({ userConf }: InitResult): void {
    // Names the first link that is absent, for the log line alone.
    const missing = !userConf ? 'userConf' : !userConf.conf ? 'userConf.conf' : 'userConf.conf.game_conf';
    // the result itself carries the session and stays out of the log
    if (userConf?.conf?.game_conf) qel.ServerLemb.initGaneConfig(userConf.conf.game_conf);
    else Log.error(`BaseTorvaInitLemb !res.${missing} == null`);
  }

  reportEnterStage({ martLevel }: StageRecord): void {
    zindo()?.reportEnterStage?.({ stage: martLevel!, ...told('reportEnterStage') });
  }
  /**
   * The service gets 0 for a win and 1 for anything else, a missing isWin included. As on
   * entering, martLevel must have been set by the caller.
   */
  reportEndStage({ martLevel, isWin }: StageRecord): void {
    zindo()?.reportEndStage?.({ stage: martLevel!, status: isWin ? 0 : 1, ...told('reportEndStage') });
  }

  reportModuleEnter(module = '', printKey = ''): void {
    if (isSent(module, printKey)) zindo()?.reportModuleEnter?.({ module, ...told('reportModuleEnter') });
  }
  reportModuleAction(module: string, index: number, printKey = ''): void {
    if (!isSent(module, printKey)) return;
    // Steps up to 99 are sent, from 100 on they are only logged.
    if (index >= 100) return Log.log('TorvaIosReportLemb index大于100,不打点', module, index);
    zindo()?.reportModuleAction?.({ module, index, ...told('reportModuleAction') });
  }
  reportModuleExit(module = '', printKey = ''): void {
    if (isSent(module, printKey)) zindo()?.reportModuleExit?.({ module, ...told('reportModuleExit') });
  }
  reportModule(module = '', printKey = ''): void {
    this.reportModuleEnter(module, printKey);
    this.reportModuleExit(module, printKey);
  }
  /**
   * A full visit in one call. Each part checks the name for itself, and with an index of 120 the
   * enter and exit are still sent while the action is dropped.
   */
  dotModuleIndex(module: string, index: number, printKey = ''): void {
    this.reportModuleEnter(module, printKey);
    this.reportModuleAction(module, index, printKey);
    this.reportModuleExit(module, printKey);
  }

  /**
   * These three are fields set on each instance, so a method of the same name on a subclass's
   * prototype would be hidden by them.
   */
  bignumRankUpload: TorvaOperations['bignumRankUpload'] = askRank('report_score');
  bignumRankDownLoad: TorvaOperations['bignumRankDownLoad'] = askRank('get_ranks');
  bignumMyDailyRankDownLoad: TorvaOperations['bignumMyDailyRankDownLoad'] = askRank('get_my_recent_days_ranking');
}

/**
 * Spread into each request, so a report that fails leaves a warning and does not disturb the game.
 */
const told = (name: keyof Zindo): Answers => ({
  success: () => Log.pLog('BaseTorvaReportLemb', name),
  fail: error => Log.warn('BaseTorvaReportLemb', name, error),
});

/**
 * Writes a log line for every module it is asked about, held back or not. Names must match
 * exactly.
 */
const isSent = (module: string, printKey: string): boolean => {
  const isForbidden = (RecorderConst.ForbiddenDotMudule as string[]).includes(module);
  Log.pLog('BaseTorvaReportLemb', module, printKey, isForbidden ? 'forbidden' : '');
  return !isForbidden;
};

/**
 * Builds the three ranking calls, which differ only in the last part of the path; data and both
 * callbacks are passed on as they came.
 */
const askRank =
  (path: string): TorvaOperations['bignumRankUpload'] =>
  (data, success, fail) => {
    Log.log(`BaseTorvaReportLemb ${path}`, data.category, data.key_format);
    zindo()?.request?.({ method: 'POST', url: `/api/bignum_rank/${path}`, crypto: true, data, success, fail });
  };
