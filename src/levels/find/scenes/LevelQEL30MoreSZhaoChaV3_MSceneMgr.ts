import { animate, type Node, to } from '#engine';
import { Log } from '#framework';
import { slotsOf } from '../../base/AnswerStrip.ts';
import type { AtScene } from './LevelQEL30MoreSZhaoChaV3_DaAnMgr.ts';
import type { LevelQEL30MoreSZhaoChaV3_Parent as Level } from './LevelQEL30MoreSZhaoChaV3_Parent.ts';

/** Seconds of a change: into the dark, in it, and out of it. */
const fade = { in: 0.8, dark: 0.85, out: 0.2 };

/** Which scene is on show, how much of each was found, and the fade from one to the next. */
export class LevelQEL30MoreSZhaoChaV3_MSceneMgr {
  readonly level: Level;
  readonly #found: number[];
  readonly #slots: number[];
  #scene = 0;
  #interval = 1;
  #changeSceneDt = 3;
  #before?: (...at: AtScene) => void;
  #after?: (...at: AtScene) => void;

  constructor(level: Level) {
    this.level = level;
    const [length, rows] = [level.getSceneCount(), level.answerLayer.children];
    if (length > rows.length)
      Log.error(`LevelQEL30MoreSZhaoChaV3_MSceneMgr ${length} scenes, but ${rows.length} strips`);
    this.#slots = Array.from({ length }, (_, scene) => slotsOf(rows[scene]).length);
    this.#found = this.#slots.map(() => 0);
    Log.log('LevelQEL30MoreSZhaoChaV3_MSceneMgr answers of each scene:', this.#slots);
  }

  getCurSceneIdx = () => this.#scene;
  isLastSceneIdx = () => this.#scene === this.#slots.length - 1;
  getSceneInterval = () => this.#interval;
  getBeiJinArr = (): Node[] => this.level.getBeiJinArr();
  getCurScene = (): Node | undefined => this.getBeiJinArr()[this.#scene];
  getPreScene = (): Node | undefined => this.getBeiJinArr()[this.#scene - this.#interval];
  /** How many answers of the scene on show were found, and how many it has. */
  getCurDaAnIdx = () => this.#found[this.#scene];
  getCurMaxIdx = () => this.#slots[this.#scene];
  isCurLastDaAnIdx = () => this.getCurDaAnIdx() === this.getCurMaxIdx();

  addCurDaAnIdx(): void {
    this.#found[this.#scene]++;
  }
  addCurDaAnIdxSafe(): boolean {
    const hasRoom = !this.isCurLastDaAnIdx();
    if (hasRoom) this.addCurDaAnIdx();
    return hasRoom;
  }
  setChangeSceneDt(seconds: number): void {
    this.#changeSceneDt = seconds;
  }
  setSceneInterval(step: number): void {
    this.#interval = step;
  }
  setEnterNewSceneBeforeCb(cb: (...at: AtScene) => void): void {
    this.#before = cb;
  }
  setEnterNewSceneAfterCb(cb: (...at: AtScene) => void): void {
    this.#after = cb;
  }

  showBeiJin1(): void {
    this.#showOnly(this.getBeiJinArr(), 0);
  }
  #showOnly(nodes: Node[], scene: number): void {
    // a scene that has none of its own keeps what is there
    if (nodes[scene]) for (const [i, node] of nodes.entries()) node.active = i === scene;
  }

  /** What is scored from this call on counts for the new scene. */
  changeNextScene(delay?: number): void {
    if (this.isLastSceneIdx()) return;
    this.#scene += this.#interval;
    const at: AtScene = [this.#scene, this.isLastSceneIdx()];
    const { blackView, mengban, answerLayer } = this.level;
    Object.assign(blackView, { active: true, opacity: 255 });
    Object.assign(mengban, { active: true, opacity: 0 });
    const inTheDark = () => {
      this.#before?.(...at);
      this.#showOnly(this.getBeiJinArr(), at[0]);
      this.level.getMapMgr().recoverMapScaleAndPos();
      this.#showOnly(answerLayer.children, at[0]);
    };
    const arrive = () => {
      blackView.active = false;
      this.#after?.(...at);
    };
    // on the level's timers: the end of an earlier change puts the cover to sleep
    const start = delay || this.#changeSceneDt;
    this.level.scheduleOnce(() => animate(mengban, to(fade.in, { opacity: 255 })), start);
    this.level.scheduleOnce(inTheDark, start + fade.in);
    this.level.scheduleOnce(() => animate(blackView, to(fade.out, { opacity: 0 })), start + fade.in + fade.dark);
    this.level.scheduleOnce(arrive, start + fade.in + fade.dark + fade.out);
  }
}
