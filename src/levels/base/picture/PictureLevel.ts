import type { Node, TouchEvent } from '#engine';
import { Collider } from '#engine/physics';
import { isInBox, Touch2DUtils } from '#framework';
import type { LevelClock } from '../clocks/LevelClock.ts';
import { TimedLevel } from '../clocks/TimedLevel.ts';
import type { PictureWindow } from './PictureWindow.ts';

/** A level that is played on a picture behind a window: what its scene's script can count on. */
export class PictureLevel<
  Window extends PictureWindow = PictureWindow,
  Clock extends LevelClock = LevelClock,
> extends TimedLevel<Clock> {
  declare bgMaskNode: Node;
  /** Its family makes it when the level is ready. */
  declare _mapMgr: Window;

  getMapMgr(): Window {
    return this._mapMgr;
  }
  /** Whatever the deciding move leads to can be seen. */
  setGameFinish(isFinished: boolean): void {
    super.setGameFinish(isFinished);
    if (isFinished) this._mapMgr?.showWhole();
  }
  openIsManualTouchMove(): void {
    this._mapMgr.setIsManualTouchMove(true);
  }
  closeIsManualTouchMove(): void {
    this._mapMgr.setIsManualTouchMove(false);
  }

  hadCollider(node: Node): boolean {
    return !!node.getComponent(Collider);
  }
  /** By its colliders, if it has any. */
  isTouchNode({ touch: { current } }: TouchEvent, node: Node): boolean {
    return this.hadCollider(node)
      ? node.getComponents(Collider).some(collider => collider.enabled && collider.holds(current))
      : isInBox(current, node.worldBox);
  }
  offTouch(node: Node): void {
    Touch2DUtils.removeAllTouch(node);
  }
}
