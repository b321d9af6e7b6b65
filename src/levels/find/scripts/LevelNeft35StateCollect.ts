/*
 * Keeps a set of named states and emits one event on the level when all of them have reached their
 * targets. `init` stores the rows, `collect` moves one state to its target and then checks them
 * all.
 */
import { type BaseComponent, Log } from '#framework';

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

type Listener = Pick<BaseComponent, 'eventOn' | 'emit'>;

/** Tells everybody when each of its states is as it should be. */
export class LevelNeft35StateCollect {
  static readonly EVENT_COLLECT_OVER = 'EVENT_COLLECT_OVER';
  readonly #level: Listener;
  readonly #rows = new Map<string, StateRow>();

  constructor(level: Listener) {
    this.#level = level;
  }

  init(rows: readonly StateRow[] = []): void {
    // A later row of the same name replaces the earlier one. Nothing is emitted here, even if
    // every state is already reached.
    for (const row of rows) this.#rows.set(row.state, row);
  }
  isCollect(state: string): boolean {
    const { nowState, targetState } = this.#rows.get(state)!;
    return nowState === targetState;
  }
  collect(state: string): void {
    // `init` must have been given this name; an unknown one throws on the next line.
    const row = this.#rows.get(state)!;
    row.nowState = row.targetState;
    if (this.isCollectOver()) this.emitCollectOverEvents();
  }
  isCollectOver(): boolean {
    // Without rows this is true.
    return [...this.#rows.keys()].every(state => this.isCollect(state));
  }

  registerCollectOverEvents(callback: () => void): void {
    this.#level.eventOn(LevelNeft35StateCollect.EVENT_COLLECT_OVER, callback);
  }
  emitCollectOverEvents(): void {
    Log.log('LevelNeft35StateCollect 状态已全部收集结束！！！');
    this.#level.emit(LevelNeft35StateCollect.EVENT_COLLECT_OVER);
  }
}
