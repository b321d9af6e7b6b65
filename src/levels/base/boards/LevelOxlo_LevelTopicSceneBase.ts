import { LevelOxloBase_CommonTemplates_Comp } from '../LevelOxloBase_CommonTemplates_Comp.ts';
import type { LevelOxloBaseWrapper } from '../LevelOxloBaseWrapper.ts';
import type { LevelOxlo_LevelTopicSceneMgr } from './LevelOxlo_LevelTopicSceneMgr.ts';

/** On the root of a board: one of the scenes that a level plays one after the other. */
export class LevelOxlo_LevelTopicSceneBase extends LevelOxloBase_CommonTemplates_Comp {
  /** These four are given by the level. */
  declare level: LevelOxloBaseWrapper;
  sceneName = this.constructor.name;
  nextSceneName: string | null = null;
  sceneIndex = 0;
  declare sceneMgr: LevelOxlo_LevelTopicSceneMgr;
  aboutBeDestroyed = false;
  #beforeEnd: (() => void)[] = [];

  /** It has become the current one; it may still be asleep. */
  sceneShow(_chain: LevelOxlo_LevelTopicSceneMgr): void {}

  setNextSceneName(name: string | null): void {
    this.nextSceneName = name;
  }
  /** Answers whether it is the one that the chain wants; if not, it hands over to the next. */
  show(chain: LevelOxlo_LevelTopicSceneMgr): boolean {
    this.sceneMgr = chain;
    const isWanted = chain.curSceneName === this.sceneName;
    if (isWanted) this.sceneShow(chain);
    else chain.setCurScene(this.nextSceneName ?? '');
    return isWanted;
  }
  /** The board is won. After the last one the level is, so many seconds later. */
  nextScene(delay?: number): void {
    if (!this.nextSceneName) return this.sceneMgr.showLastSceneFinish(delay);
    this.sceneMgr.curSceneName = this.nextSceneName;
    this.sceneMgr.showScene();
  }

  pushDestroyBeforeFn(fn: () => void): void {
    this.#beforeEnd.push(fn);
  }
  destroyBeforeFn(): void {
    for (const fn of this.#beforeEnd.splice(0)) fn();
  }
}
