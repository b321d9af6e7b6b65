import type { Component } from '#engine';
import { Log, RandomUtils } from '#framework';
import type { Class } from '../../mixins/mixin.ts';
import type { Subscriber } from '../../mixins/Subscriptions.ts';

/** Lets a level of questions answer them itself, if the host says that this run is not a normal one. */
export const LevelVosk1MoreSZhaoChaV3_Parent_autoPlay = <B extends Class<Component & Subscriber>>(Base: B) =>
  class extends Base {
    /** `answerData` has an answer for each question; −1 is the special move. */
    aiConfig = { openAi: false, aiWin: false, aiIntervalTime: 1, answerData: null as number[] | null };
    isNormal = true;
    canWin = false;
    duiHuaShowTime = 0;
    currQuestionIndex = 0;

    /** For the level: a step begins, and its two kinds of move. */
    onAiProcessing(): void {}
    normalProcessing(_answer: number): void {}
    specialProcessing(_answer: number): void {}
    getQuestionMap(): readonly unknown[] {
      return [];
    }

    initGetDataFromChoose(): void {
      this.#ask('GetDataFromChoose');
    }
    initGetDataFromDuiHua(): void {
      this.#ask('GetDataFromDuiHua');
    }
    #ask(question: 'GetDataFromChoose' | 'GetDataFromDuiHua'): void {
      this.isNormal = true;
      this.emit(question, (isNormal, canWin, duiHuaShowTime = 0) => {
        Object.assign(this, { isNormal, canWin, duiHuaShowTime });
      });
    }

    openAi(makeAnswers?: (wins: boolean) => number[]): void {
      if (this.isNormal) return;
      const answerData = makeAnswers?.(this.canWin) ?? null;
      this.aiConfig = { openAi: true, aiWin: this.canWin, aiIntervalTime: this.duiHuaShowTime || 1, answerData };
      Log.log('LevelVosk1MoreSZhaoChaV3_Parent_autoPlay answerData', answerData);
    }
    openAiForTest(aiWin: boolean, answerData: number[]): void {
      this.aiConfig = { openAi: true, aiWin, aiIntervalTime: 1, answerData };
    }
    isOpenAi(): boolean {
      return this.aiConfig.openAi;
    }
    getAiIntervalTime(): number {
      return this.aiConfig.aiIntervalTime;
    }

    /** The script calls it with each question that it has put. */
    aiProcessing(index?: number): void {
      if (!this.isOpenAi()) return;
      this.onAiProcessing();
      this.scheduleOnce(() => {
        const answer = this.aiConfig.answerData?.[index ?? this.currQuestionIndex];
        if (answer === -1) this.specialProcessing(answer);
        else if (answer !== undefined) this.normalProcessing(answer);
      }, this.getAiIntervalTime());
    }
    setAnswerItemData(index: number, answer: number): void {
      if (this.aiConfig.answerData) this.aiConfig.answerData[index] = answer;
    }
    /** So many ones among noughts, in any order. */
    getAiAnswerData(rightCount: number, total = this.getQuestionMap().length): number[] {
      const answers = Array.from({ length: total }, (_, i) => (i < rightCount ? 1 : 0));
      RandomUtils.randSortArray(answers);
      return answers;
    }
  };
