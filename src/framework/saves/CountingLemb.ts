/*
 * Counts things by name in one saved record. The methods that take a config pass on just its name,
 * and every change ends in setCountingByName, which stores the number, saves and then tells the
 * listeners. The counts are loaded in onMade, so a change made before that would not reach the
 * record.
 */
import { Log } from '../core/Log.ts';
import { qel } from '../core/qel.ts';
import { WEvent } from '../core/WEvent.ts';
import { DataLemb } from './DataLemb.ts';
import { mapOf } from './shape.ts';

export interface CountingConfig {
  name: string;
}

export const CountingConst = {
  CountingsConfig: { RewardAdVideoTime: { name: 'RewardAdVideoTime' } },
  RewardVideoRewardCount: { name: 'RewardVideoRewardCount' },
};

/** Named counters that outlive a run; an unknown one is 0. */
export class CountingLemb extends DataLemb {
  #counts: Record<string, number> = {};

  onMade(): void {
    // This is the record's own object, so a number written into it is what saveData stores.
    this.#counts = this.init('CountingLemb').getValue('Counting', mapOf(0));
  }

  getCounting(config: CountingConfig): number | undefined {
    // A missing config becomes a missing name, which is logged further on instead of throwing
    // here.
    return this.getCountingByName(config?.name);
  }
  addCounting(config: CountingConfig, n?: number): void {
    this.addCountingByName(config?.name, n);
  }
  setCounting(config: CountingConfig, value: number): void {
    this.setCountingByName(config?.name, value);
  }
  resetCounting(config: CountingConfig): void {
    this.resetCountingByName(config?.name);
  }

  getCountingByName(name: string): number | undefined {
    if (name) return this.#counts[name] ?? 0;
    Log.error('CountingLemb name == null');
  }
  addCountingByName(name: string, n = 1): void {
    // A new name starts from 0, so a first call without n stores 1. An empty name is turned away
    // by the setter.
    this.setCountingByName(name, (this.#counts[name] ?? 0) + n);
  }
  setCountingByName(name: string, value: number): void {
    if (!name) return Log.error('CountingLemb name == null');
    this.#counts[name] = value;
    this.saveData();
    // Listeners get the name alone; the new number is already in place when they ask for it.
    qel.EventLemb.emit(WEvent.CountingChange, name);
  }
  resetCountingByName(name: string): void {
    this.setCountingByName(name, 0);
  }
}
