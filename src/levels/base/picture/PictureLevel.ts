import type { Node, TouchEvent } from '#engine';
import { Collider } from '#engine/physics';
import { isInBox, Touch2DUtils } from '#framework';
import type { LevelClock } from '../clocks/LevelClock.ts';
import { LevelQELBase } from '../LevelQELBase.ts';
import type { PictureWindow } from './PictureWindow.ts';

/** A level that is played on a picture behind a window: what its scene's script can count on. */
export class PictureLevel<
  Window extends PictureWindow = PictureWindow,
  Clock extends LevelClock = LevelClock,
> extends LevelQELBase {
  declare bgMaskNode: Node;
  /** Its family makes both when the level is ready. */
  declare _mapMgr: Window;
  declare _timeMgr: Clock;

  getMapMgr(): Window {
    return this._mapMgr;
  }
  getTimeMgr(): Clock {
    return this._timeMgr;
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
