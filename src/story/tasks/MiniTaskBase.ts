import type { MainTaskRow, MiniTaskRow } from '#data';
import { EventSingleton, type GBigNum, Log, qel, tbl } from '#framework';

/** One condition of a main task, or of something that can be unlocked. It lives while somebody waits for it. */
export class MiniTaskBase extends EventSingleton {
  readonly VO: MiniTaskRow;
  readonly id: number;
  #onChange?: () => void;

  constructor(VO: MiniTaskRow) {
    super();
    this.VO = VO;
    this.id = VO.id;
  }
  onMade(): void {
    this.eventOn('StoryTalkFinish', () => this.handlerTriggerTaskBegin());
    this.eventOn('MainTaskNoStroyTalk', () => this.handlerTriggerTaskBegin());
  }
  destroy(): void {
    super.destroy();
    Log.log('MiniTaskBase 销毁任务 ', this.id);
  }

  /** Stops listening, without what belongs to its end. */
  drop(): void {
    super.destroy();
  }

  get numbers(): number[] {
    return this.VO.taskParamNum ?? [];
  }
  get texts(): string[] {
    return this.VO.taskParamStr ?? [];
  }

  isTaskCanFinish(): boolean {
    return false;
  }
  /** Starts the chore, after every talk that ends while the task waits. */
  handlerTriggerTaskBegin(): void {}

  registerChangeListener(callback: () => void): void {
    this.#onChange = callback;
  }
  handlerTaskChange(): void {
    this.triggerChangeCallback();
  }
  triggerChangeCallback(): void {
    this.#onChange?.();
  }

  requireFinishTask(): void {
    Log.error('MiniTaskBase 此接口 此任务 未支持 requireFinishTask');
  }
  /** Finishes it by the player's hand, where the type allows that. */
  requireFinishSonTask(_callback: (isDone: boolean) => void): void {
    Log.error('MiniTaskBase 此接口 此任务 未支持 requireFinishSonTask');
  }

  getMaxProgress(): number {
    const [max] = this.numbers;
    if (max === undefined) Log.error('MiniTaskBase taskParamNum == null', this.id);
    return max ?? 1;
  }
  getCurProgress(): number {
    return 0;
  }
  getProgressStr(): string {
    return `${this.getCurProgress()}/${this.getMaxProgress()}`;
  }

  getMyMainTask(): MainTaskRow | undefined {
    return tbl.MainTaskTable.findFirst(row => !!row.miniTaskIdList?.includes(this.id));
  }
  getDesc(): string {
    return '';
  }
  getCostInfo(): { itemId: number; cost: GBigNum } | null {
    return null;
  }
}

export class MiniTaskEmpty extends MiniTaskBase {
  requireFinishSonTask(callback: (isDone: boolean) => void): void {
    Log.warn('MiniTaskEmpty 这是一个空任务,无法完成,', JSON.stringify(this.VO));
    callback(false);
  }
}

/** Its items stand on the shopping list while it waits. */
export abstract class MiniTaskShopping extends MiniTaskBase {
  abstract getNeeds(): { id: number; amount: number }[];

  get #key(): string {
    return `MiniTask${this.VO.type}`;
  }
  onMade(): void {
    super.onMade();
    qel.ShoppingListMgr.setShoppingList(this.#key, this.getNeeds());
  }
  destroy(): void {
    super.destroy();
    qel.ShoppingListMgr.clearShoppingList(this.#key);
  }
  postNeedsAgain(): void {
    qel.ShoppingListMgr.clearShoppingList(this.#key);
    qel.ShoppingListMgr.setShoppingList(this.#key, this.getNeeds());
  }
}

/** The player may finish it by hand as soon as it is done. */
export class MiniTaskByHand extends MiniTaskBase {
  requireFinishSonTask(callback: (isDone: boolean) => void): void {
    const isDone = this.isTaskCanFinish();
    if (!isDone) Log.log('MiniTask 未完成 ', this.id, this.getProgressStr());
    callback(isDone);
  }
}
