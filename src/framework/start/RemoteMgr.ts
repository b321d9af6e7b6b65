/*
 * Answers lookups of switches from a table written in the code. waitLoadRemoteConfigFinish must
 * run first: until then the table is empty, and each lookup logs an error and gives undefined. Its
 * event is one of the three that GameInitEventMgr waits for.
 */
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { Singleton } from '../core/Singleton.ts';
import { StdBool } from '../core/StdBool.ts';
import { WEvent } from '../core/WEvent.ts';

type Switches = Record<string, Record<string, Record<string, unknown>>>;

const builtIn: Switches = {
  CommonConfig: { StroyPlotToOffice: { desc: '开场剧情跳转事务所', isOpen: StdBool.False } },
};

/** The game's remote switches, which this build brings along: group, switch, field. */
export class RemoteMgr extends Singleton {
  #switches: Switches = {};
  #isLoaded = false;

  /** Everything is there when this returns. */
  waitLoadRemoteConfigFinish(done?: () => void): void {
    // A deep copy, so that a change to the working table can't reach the built-in one.
    this.#switches = structuredClone(builtIn);
    this.#isLoaded = true;
    // Sent after the table and the flag are set, so listeners can already read switches.
    qel.EventLemb.emit(WEvent.LoadRemoteConfigFinish);
    done?.();
  }
  isLoadFinish(): boolean {
    return this.#isLoaded;
  }

  getValueBy3Key(group: string, name: string, field: string): unknown {
    let found: any = this.#switches;
    for (const key of [group, name, field]) {
      found = found[key];
      // Stops at the first level that is missing and logs that key. A field holding false or 0 is
      // found and returned.
      if (found == null) {
        Log.error('RemoteMgr has no', key, 'for', group, name, field);
        return undefined;
      }
    }
    return found;
  }
}
