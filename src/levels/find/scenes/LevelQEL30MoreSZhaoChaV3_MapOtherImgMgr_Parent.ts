/*
 * Gives a level's script its place in the run of scenes. The level calls `onMade` for the first
 * scene and the two enter callbacks for later ones, and a full strip leads either to the win or to
 * the next scene. Scripts override the empty `initScene` methods and score through
 * `autoShowSceneRightCircle`, which passes new answers on to the level. The remaining methods hand
 * calls to the level's managers.
 */
import { Log } from '#framework';
import { LevelQEL30ZhaoCha_MapOtherImgMgr_Parent } from '../../base/verbs/LevelQEL30ZhaoCha_MapOtherImgMgr_Parent.ts';
import type { SayId } from '../../base/voices/sayRows.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import { SceneID } from './LevelQEL30MoreSZhaoChaV3_Const.ts';
import type { Scored } from './LevelQEL30MoreSZhaoChaV3_DaAnMgr.ts';
import type { LevelQEL30MoreSZhaoChaV3_Parent } from './LevelQEL30MoreSZhaoChaV3_Parent.ts';

/** The script of a level with several scenes: it wires each when that is entered, and says what a full strip leads to. */
export class LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent<
  Level extends LevelQEL30MoreSZhaoChaV3_Parent = LevelQEL30MoreSZhaoChaV3_Parent,
> extends LevelQEL30ZhaoCha_MapOtherImgMgr_Parent<Level> {
  /** These scenes stay when their strip is full. */
  protected _forbiddenSceneIDs: readonly number[] = [];

  onMade(): void {
    this.initScene1();
  }
  initScene1(): void {}
  initScene2(): void {}
  initScene3(): void {}
  initScene4(): void {}
  initScene5(): void {}
  initScene6(): void {}
  initScene7(): void {}
  initScene8(): void {}

  /**
   * Replaces the earlier list instead of adding to it.
   */
  setForbiddenSceneIDs(scenes: readonly number[]): void {
    this._forbiddenSceneIDs = scenes;
  }
  oneDaAnClickCb(...scored: Scored): void {
    Log.log('LevelQEL30MoreSZhaoChaV3_MapOtherImgMgr_Parent oneDaAnClickCb', ...scored);
  }
  /**
   * The hook for the delay has to run before the change, which reads the delay as soon as it is
   * called. A scene on the forbidden list still gets the hook, but then waits for someone to call
   * `changeNextScene`.
   */
  oneSceneFullCb(scene: number, isLast: boolean): void {
    if (isLast) return this.showWin();
    this.changeSceneDt(scene, isLast);
    if (!this._forbiddenSceneIDs.includes(scene)) this.changeNextScene();
  }
  /** Here a script sets how long a full scene is still seen. */
  changeSceneDt(_scene: number, _isLast: boolean): void {}
  /**
   * Runs while the screen is dark, with the index of the new scene, so the change of the bar is
   * not seen.
   */
  enterNewSceneBeforeCb(scene: number, _isLast: boolean): void {
    this.level.getPopupViewMgr().hideAllPopupView();
    this.level.getDaAnMgr().refreshBarStyle(scene);
  }
  /**
   * Scene 1 gives index 0 and so `initScene2`, and scene 7 gives index 6 and `initScene8`. An
   * index outside the list does nothing. The methods are taken from the instance, so overrides
   * count, and need `call` because they lose `this` in the array.
   */
  enterNewSceneAfterCb(scene: number, _isLast: boolean): void {
    const later = [this.initScene2, this.initScene3, this.initScene4, this.initScene5, this.initScene6];
    [...later, this.initScene7, this.initScene8][scene - SceneID.S2]?.call(this);
  }
  showWin(): void {
    this.level.checkWin();
  }

  /** Once, in levels whose answers fill slots; in the others the script has to see to that. */
  autoShowSceneRightCircle(scene: number, key: string): void {
    if (!this.level.getDaAnMgr().isExistInCollect(scene, key)) this.level.showRightCircle(scene, key);
  }
  /**
   * Has to stand above the fields that use it, since fields are set in order. The scoring method
   * is looked up at the time of the call, so an override or a spy on it is respected.
   */
  readonly #showOf = (scene: number) => (key: string) => this.autoShowSceneRightCircle(scene, key);
  autoShowRightCircleByS1 = this.#showOf(SceneID.S1);
  autoShowRightCircleByS2 = this.#showOf(SceneID.S2);
  autoShowRightCircleByS3 = this.#showOf(SceneID.S3);
  autoShowRightCircleByS4 = this.#showOf(SceneID.S4);
  autoShowRightCircleByS5 = this.#showOf(SceneID.S5);
  autoShowRightCircleByS6 = this.#showOf(SceneID.S6);
  autoShowRightCircleByS7 = this.#showOf(SceneID.S7);
  autoShowRightCircleByS8 = this.#showOf(SceneID.S8);
  isExistInCollectByKeys(scene: number, keys: readonly string[]): boolean {
    return this.level.getDaAnMgr().isExistInCollectByKeys(scene, keys);
  }

  /**
   * Without voices this quietly does nothing, and the same goes for `playById` without sounds.
   */
  callSayFuncByKey(key: SayId): void {
    this.level.getSayParent()?.callSayFuncByKey(key);
  }
  playById(id: SayId): void {
    this.level.getSoundMgr()?.playById(id);
  }
  changeNextScene(): void {
    this.level.getMSceneMgr().changeNextScene();
  }
  recoverMapScaleAndPos(): void {
    this.level.getMapMgr().recoverMapScaleAndPos();
  }
  openMapTouch(): void {
    this.level.openIsManualTouchMove();
  }
  closeMapTouch(): void {
    this.level.closeIsManualTouchMove();
  }

  /**
   * These are fields, set on each instance, so a method of the same name in a subclass would be
   * hidden by them.
   */
  changeSolt = bones.changeSoltDisplayIndex;
  changeSoltArr = bones.changeArrSoltDisplayIndex;
  playOnceX = bones.playOnceX;
  playLoopX = bones.playLoopX;
  interject = bones.interject;
}
