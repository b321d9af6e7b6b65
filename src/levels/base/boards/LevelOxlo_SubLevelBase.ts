/*
 * Gives a board the answers that gestures expect and ties it to the level on the canvas. Marks are
 * passed on to that level, while a win sets the board's own flag and then leads on through
 * `nextScene`. `MainLevel` is filled only in `onLoadNext`, so a mark or a win needs that to have
 * run.
 */
import type { Point } from '#engine';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import { Subscriptions } from '../../mixins/Subscriptions.ts';
import { WriteLevel, WriteLevel_1 } from '../../mixins/WriteLevel.ts';
import { centre } from '../LevelJeftBase.ts';
import { LevelOxlo_LevelTopicSceneBase } from './LevelOxlo_LevelTopicSceneBase.ts';
import { type MainLevel, mainLevel } from './mainLevel.ts';

/** What gestures ask of a board; its marks are the level's. */
class JudgedBoard extends Subscriptions(LevelOxlo_LevelTopicSceneBase) {
  declare MainLevel: MainLevel;
  gameOver = false;

  win(delay = 0): void {
    // Set at once, so that the board already counts as over while `delay` runs.
    this.gameOver = true;
    this.MainLevel.showRightSprite(centre);
    this.scheduleOnce(() => this.nextScene(), delay);
  }
  lose(): void {}
  showRightSprite(position: Point): void {
    this.MainLevel.showRightSprite(position);
  }
  showErrorSprite(position: Point): void {
    this.MainLevel.showErrorSprite(position);
  }
}

/** A board on which gestures can be bound, with subscriptions of its own. */
export class LevelOxlo_SubLevelBase extends WriteLevel_1(WriteLevel(JudgedBoard)) {
  onLoadNext(): void {
    this.level = this.MainLevel = mainLevel();
    // `resetSceneConfig` gives a board its index before its node is added to the level.
    this.emit(LOEventName.SubLevelID, this.sceneIndex);
  }
  destroyBeforeFn(): void {
    super.destroyBeforeFn();
    this.destroyEvent();
  }
}
