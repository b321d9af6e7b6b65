import { Log, qel } from '#framework';

declare global {
  interface GameEvents {
    EVENT_COLLECT_OVER: [];
  }
}

interface StateRow {
  state: string;
  nowState: unknown;
  targetState: unknown;
}

/** Tells everybody when each of its states is as it should be. */
export class LevelNeft35StateCollect {
  static readonly EVENT_COLLECT_OVER = 'EVENT_COLLECT_OVER';
  readonly #rows = new Map<string, StateRow>();

  init(rows: readonly StateRow[] = []): void {
    for (const row of rows) this.#rows.set(row.state, row);
  }
  isCollect(state: string): boolean {
    const { nowState, targetState } = this.#rows.get(state)!;
    return nowState === targetState;
  }
  collect(state: string): void {
    const row = this.#rows.get(state)!;
    row.nowState = row.targetState;
    if (this.isCollectOver()) this.emitCollectOverEvents();
  }
  isCollectOver(): boolean {
    return [...this.#rows.keys()].every(state => this.isCollect(state));
  }

  registerCollectOverEvents(callback: () => void): void {
    qel.EventLemb.on(LevelNeft35StateCollect.EVENT_COLLECT_OVER, callback);
  }
  emitCollectOverEvents(): void {
    Log.log('LevelNeft35StateCollect 状态已全部收集结束！！！');
    qel.EventLemb.emit(LevelNeft35StateCollect.EVENT_COLLECT_OVER);
  }
}
