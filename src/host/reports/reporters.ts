/*
 * Decides which reports reach the publisher's service, by a list of report names for each kind of
 * host. The lists are put together from the small groups at the top, and the union of all groups
 * is also the type of name that report accepts. The recorders are made once on loading and shared.
 */
import { Log, qel } from '#framework';
import type { TorvaLemb } from '../torva/TorvaLemb.ts';

const always = ['dotModuleIndex', 'reportUserGuide'] as const;
const modules = ['reportModuleEnter', 'reportModuleAction', 'reportModuleExit', 'reportModule'] as const;
const stages = ['reportEnterStage', 'reportEndStage'] as const;
const loading = ['dotRecordLoadingTimeStart', 'dotRecordLoadingTimeEnd'] as const;
const games = ['dotGameEnter', 'dotGameExit'] as const;
const levels = ['dotLevelEnter', 'dotLevelSuccess'] as const;
/**
 * A new kind of report has to join one of these groups, or report will not accept its name.
 */
const all = [...always, ...modules, ...stages, ...loading, ...games, ...levels];

type Report = (typeof all)[number];

/** Passes on to the publisher's service what a host's statistics take; the rest ends in the log. */
class RecorderBase {
  #sent: readonly Report[];

  constructor(sent: readonly Report[] = [...always, ...modules]) {
    this.#sent = sent;
  }
  /**
   * The controller is looked up at the moment of the call, so the recorders can be made before it
   * exists. The argument types follow the controller's method of the same name.
   */
  report<Name extends Report>(name: Name, ...args: Parameters<TorvaLemb[Name]>): void {
    if (this.#sent.includes(name)) (qel.TorvaLemb[name] as (...args: Parameters<TorvaLemb[Name]>) => void)(...args);
    else Log.pLog('RecorderLemb', name, ...args);
  }
}

/** Where the service counts stages, the first level's start and its win are steps of the guide. */
class RecorderTorvaBaseLemb extends RecorderBase {
  constructor(...sent: Report[]) {
    super([...always, ...modules, ...stages, ...loading, ...sent]);
  }
  dotEnterGameFirst(id: number): void {
    this.report('reportUserGuide', { id });
  }
  /**
   * The same function under a second name; it uses this, so call it on the recorder and not
   * detached.
   */
  dotEnterGameSuccessViewFirst = this.dotEnterGameFirst;
}

export const reporters = {
  RecorderDebugLemb: new RecorderBase(always),
  RecorderSelfLemb: new RecorderBase(),
  RecorderTTLemb: new RecorderTorvaBaseLemb(),
  RecorderWXLemb: new RecorderTorvaBaseLemb(),
  RecorderAndroidLemb: new RecorderTorvaBaseLemb(...games),
  RecorderIOSLemb: new RecorderTorvaBaseLemb(...games, ...levels),
};
