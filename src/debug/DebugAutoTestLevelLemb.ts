import { Log, qel, Singleton } from '#framework';
import { lacks } from './lacks.ts';

/** While it is on, every level that has just started asks for the next one of its chapter. */
export class DebugAutoTestLevelLemb extends Singleton {
  #isOn = false;

  requireSetJumpLevel(isOn: boolean): void {
    this.#isOn = isOn;
  }
  requireAutoNextLevel(): void {
    if (!this.#isOn) return;
    const { LevelLemb } = qel;
    Log.pLog('DebugAutoTestLevelLemb >>>>>>>> 31 自动测试关卡中 ', LevelLemb.getCurGameId(), LevelLemb.getCurLevel());
    lacks('chapters to take a next level from');
  }
}
