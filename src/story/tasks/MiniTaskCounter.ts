import { DataLemb, type EventName, qel, tbl } from '#framework';
import { MiniTaskBase, MiniTaskByHand } from './MiniTaskBase.ts';

declare global {
  interface GameEvents {
    MiniTaskDataChange: [];
    // what activities send when something that tasks count happened
    ClickComposeNumberFaPaiBtn: [];
    CarModifyAddTimesSucc: [];
    StoneDrop: [];
    HallPlayerClickFlyMoney: [];
    TriggerOneAutoClick: [];
    GameHallEnterGame: [];
    FishThrowRod: [];
  }
}

export interface Counted {
  events: EventName[];
  /** How much one event counts. */
  step?(): number;
  /** It only counts: it announces nothing, shows no progress, and can't be finished by hand. */
  isQuiet?: boolean;
}

/** What was counted for one sub-task. It goes on counting when the task is done, so that it must outlive it. */
export class MiniTaskDataBase extends DataLemb {
  readonly #id: number;
  readonly #counted: Counted;

  constructor(id: number, counted: Counted) {
    super();
    this.#id = id;
    this.#counted = counted;
  }
  onMade(): void {
    this.init(`MNTD${this.#id}`);
    this.eventOnEventList(this.#counted.events, () => {
      this.#count.times += this.#counted.step?.() ?? 1;
      this.saveData();
      if (!this.#counted.isQuiet) qel.EventLemb.emit('MiniTaskDataChange');
    });
  }
  get #count(): { times: number } {
    return this.getValue('i', { times: 0 });
  }
  getTimes(): number {
    return this.#count.times;
  }
  isTaskCanFinish(): boolean {
    const [target = Number.POSITIVE_INFINITY] = tbl.MiniTaskTable.findById(this.#id)?.taskParamNum ?? [];
    return this.getTimes() >= target;
  }
}

/** A task that counts; made by `counting` for each kind. */
export const counting = (counted: Counted) =>
  class extends (counted.isQuiet ? MiniTaskBase : MiniTaskByHand) {
    readonly data = qel.MiniTaskFactory.getCounter(this.id, counted);

    onMade(): void {
      super.onMade();
      if (!counted.isQuiet) for (const name of counted.events) this.eventOn(name, () => this.handlerTaskChange());
    }
    isTaskCanFinish(): boolean {
      return this.data.isTaskCanFinish();
    }
    getCurProgress(): number {
      return counted.isQuiet ? 0 : this.data.getTimes();
    }
  };
