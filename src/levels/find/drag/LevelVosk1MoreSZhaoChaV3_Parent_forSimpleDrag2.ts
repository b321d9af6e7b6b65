import { LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag } from './LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag.ts';

/** An answer counts only when its line is over, so that the win waits for the last one. */
export class LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag2 extends LevelVosk1MoreSZhaoChaV3_Parent_forSimpleDrag {
  protected showAnswer(scene: number, key: string): void {
    this.onItemDisabled([key], true, scene);
    this.updateProgress(key);
    this.showSayFun(scene, key, () => this.countAnswer(scene, key));
  }
}
