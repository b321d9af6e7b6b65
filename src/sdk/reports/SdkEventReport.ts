/*
 * Turns calls from the game into events for the service's statistics, each sent under a kind such
 * as USER_ACTION or TIME_COST. A measured time needs its start call first, module events share the
 * visit that the entry opened, and collected actions wait in memory and storage until a batch goes
 * out. Guide, stage and module events first pass `#isIgnored`; an ignored one is logged, not sent,
 * and left unanswered. Everything leaves through `#send` or `#sendOne`.
 */
import { Log } from '#framework';
import { md5Hex } from '../client/SdkCipher.ts';
import { SdkPart } from '../client/SdkPart.ts';
import type { Reported } from '../client/SdkServerConf.ts';
import { getUUID, now, pick, twoDecimals, unanswered, wholeNow } from '../client/values.ts';

type Guide = { guide_id?: number };
type Stage = { stage?: number; groupState?: unknown };
/** A status of 0 is a win. */
type StageEnd = Stage & { status: number; extraData?: object } & {
  [Name in 'continueTimes' | 'operateTimes' | 'costTime']?: number;
};
/** Both ends of a measured time also write the seconds into the caller's record, as `cost`. */
type End = { result?: number; cost?: number };
type Module = { module: string };

/** From one entry into a module to the next. */
interface Visit {
  began?: number;
  session?: string;
  steps: number[];
}

const newSession = (): string => Math.random().toString(36).slice(7);
/**
 * What is thrown is a plain object with a code and a message, not an Error; inside the async
 * methods it becomes a rejection.
 */
const notBegun = (start: string) => ({ c: 10016, m: `请先调用 ZindoSDK.${start} 接口` });
/** So many collected actions go out without waiting for the minute. */
const batch = 5;

/** The events of the service's statistics. */
export class SdkEventReport extends SdkPart {
  beginLoadTimestamp?: number;
  #instanceSession = md5Hex(getUUID());
  #timers = new Map<string, number>();
  #visits = new Map<string, Visit>();
  #collected: object[] = [];
  #hasFlushed = false;

  reportUserGuide = ({ guide_id }: Guide) => this.#act('new_user_guide', 'guide_id', { guide_id });
  reportSkipGuide = ({ guide_id }: Guide) => this.#act('skip_guide', 'guide_id', { guide_id });
  reportEnterStage = ({ stage, groupState }: Stage) =>
    this.#act('enter_stage', 'stage', { stat_group: groupState, stage });
  reportEndStage = (end: StageEnd) =>
    this.#act('end_stage', 'stage', {
      stat_group: end.groupState,
      stage: end.stage,
      status: end.status,
      continue_times: end.continueTimes,
      op_times: end.operateTimes,
      cost_t: end.costTime,
      extra: end.extraData ?? {},
    });
  #act(action: string, field: 'guide_id' | 'stage', ext: Guide & Stage & Record<string, unknown>): Promise<unknown> {
    if (this.#isIgnored(field, ext[field])) return unanswered();
    return this.#send('USER_ACTION', [{ timestamp: wholeNow(), action, ext }]);
  }

  recordLoadingTimeStart = (): void => {
    this.beginLoadTimestamp = now();
  };
  recordLoadingTimeEnd = async (end: End & { isFirstLoad?: boolean }): Promise<unknown> => {
    const { isFirstLoad, result } = end;
    const timestamp = this.beginLoadTimestamp;
    if (!timestamp) throw notBegun('recordLoadingTimeStart');
    // Clearing the start makes a second end without a new start fail with 10016 instead of
    // reporting the same load twice.
    this.beginLoadTimestamp = undefined;
    if (!isFirstLoad) this.core.util.saveStorage('isFirstLoad', false);
    // A load begun 2500 ms ago gives 2.5 here; `recordTimeCostEnd` takes `wholeNow` at both ends
    // instead.
    end.cost = twoDecimals(now() - timestamp);
    const ext = { cost: end.cost, res: result };
    return this.#send('TIME_COST', [{ timestamp, action: isFirstLoad ? 'loading_1st' : 'loading_2nd', ext }]);
  };
  recordTimeCostStart = (action: string): void => void this.#timers.set(action, wholeNow());
  recordTimeCostEnd = async (end: End & { action: string }): Promise<unknown> => {
    const { action, result } = end;
    const timestamp = this.#timers.get(action);
    if (!timestamp) throw notBegun('recordTimeCostStart');
    this.#timers.delete(action);
    end.cost = wholeNow() - timestamp;
    return this.#send('TIME_COST', [{ timestamp, action, ext: { cost: end.cost, res: result } }]);
  };

  initEventReport = (entries: object[]) => this.#send('TIME_COST', entries);
  reportPageStay = (action: string, enter_ts: number) =>
    this.#send('ACTIVE_TIME', [{ timestamp: wholeNow(), action, ext: { enter_ts, leave_ts: wholeNow() } }]);
  reportCustomEvent = ({ event, ext }: { event: string; ext?: object }) =>
    this.#sendOne('CLIENT_EVENT', { session: this.#instanceSession, event, ext });
  reportErrorEvent = (error: { err_code: number; err_msg: string; ext?: object }) =>
    this.#sendOne('CLIENT_ERROR', pick(error, 'err_code', 'err_msg', 'ext'));

  reportModuleEnter = ({ module }: Module) =>
    this.#inModule(module, () => {
      this.#visits.set(module, { began: now(), session: newSession(), steps: [] });
      return 'ENTER';
    });
  reportModuleAction = ({ module, index }: Module & { index: number }) =>
    this.#inModule(module, () => {
      // The negated range also refuses a missing index or NaN, since comparisons with them are
      // false.
      if (!(index > 0 && index < 100)) throw { c: 2, m: 'index 数值不能大于等于 100 或者小于等于 0' };
      // An action without an entry still opens a record, but one without `began` or `session`, so
      // its events get a duration of 0 and a new session each time.
      const visit = this.#visits.get(module) ?? { steps: [] };
      const { began, steps } = visit;
      if (!began) Log.warn('没有调用 enter 事件', module);
      // Going from 9 to 10 passes, as 10 - 1 is 9; going from 10 to 9 warns, and so does a gap
      // such as 1 to 3. The first action of a visit has nothing to be compared with. A warning
      // doesn't hold the event back.
      if (steps.length && steps.at(-1) !== index - 1) Log.warn('事件的顺序不是递增的', module);
      if (began && steps.includes(index)) Log.warn('事件的打点重复了', module);
      this.#visits.set(module, { ...visit, steps: [...steps, index] });
      return `ACTION_${`${index}`.padStart(2, '0')}`;
    });
  reportModuleExit = ({ module }: Module) => this.#inModule(module, () => 'EXIT');
  /** `step` notes what happened and names it. */
  async #inModule(module: string, step: () => string): Promise<unknown> {
    // Without the `?? ''` a missing name would be tested as the text "undefined", which the
    // pattern accepts.
    if (!/^\w+$/.test(module ?? '')) throw { c: 1, m: 'module 不为仅有英文、数字、下划线组成的字符串' };
    if (this.#isIgnored('module', module)) return unanswered();
    // This must come after both checks, so that a refused or ignored event changes no visit, and
    // before the visit is read, so that an entry is sent with the session it has just stored.
    const action = step();
    const { began, session = newSession() } = this.#visits.get(module) ?? {};
    const duration = began ? twoDecimals(now() - began) : 0;
    return this.#sendOne('MODULE_EVENT', { duration, module, mod_session: session, action });
  }

  reportUserAction = ({ action, ext }: { action: string; ext?: object }): void => {
    if (!this.core.api.isReady) return;
    // `push` gives the new length, so the fifth action sends the batch. Below that the whole list
    // is stored again, for the next start to send if this run ends first.
    if (this.#collected.push({ timestamp: wholeNow(), action, ext }) >= batch) this.autoReportUserAction();
    else this.core.util.saveStorage('userAction', this.#collected);
  };
  /** The first time it sends what the last run left in storage, from then on what this one collects. */
  autoReportUserAction(): void {
    const { util } = this.core;
    const isFirst = !this.#hasFlushed;
    this.#hasFlushed = true;
    // `splice(0)` empties the list as it hands it over, so the next action starts a new batch at a
    // length of 1.
    const actions = isFirst ? util.getStorage('userAction') : this.#collected.splice(0);
    if (!Array.isArray(actions) || !actions.length)
      return util.consoleData(isFirst ? '缓存中无用户行为事件' : 'userActionArray 无用户行为事件');
    util.inBackground('autoReportUserAction', this.#send('USER_ACTION', actions));
    util.removeStorage('userAction');
  }

  #isIgnored(field: Reported, value: unknown): boolean {
    const isIgnored = this.core.conf.isIgnored(field, value);
    if (isIgnored) Log.error(`${field} 处在服务器禁止上报字段范围内，暂不上报`);
    return isIgnored;
  }
  #send(event_id: 'USER_ACTION' | 'TIME_COST' | 'ACTIVE_TIME', data: object[]): Promise<unknown> {
    return this.core.api.statEvent({ event_id, data });
  }
  /** These kinds carry no request id. */
  #sendOne(event_id: 'MODULE_EVENT' | 'CLIENT_EVENT' | 'CLIENT_ERROR', entry: object): Promise<unknown> {
    return this.core.api.statEventOut({ event_id, data: [{ timestamp: wholeNow(), ...entry }] });
  }
}
