import type { Node, TouchEvent } from '#engine';
import { Collider } from '#engine/physics';
import { isInBox, Touch2DUtils } from '#framework';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import type { TimeCfg } from '../../entry/MiniGameConst.ts';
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
  /** The host's bar may be there before the pictures are, and with them the clock. */
  answerTimeRequests(timeCfg: () => TimeCfg): void {
    this.eventOn(LOEventName.LevelAskAddTimeSecond, answer => answer(timeCfg().video));
    this.eventOn(LOEventName.LevelRequirePause, () => this._timeMgr?.stopCount());
    this.eventOn(LOEventName.LevelRequireGoOn, () => this._timeMgr?.resumeCountDown());
    this.eventOn(LOEventName.LevelRequireAddTime, () => {
      if (this._timeMgr) this._timeMgr.addTime(timeCfg().video);
      else timeCfg().init += timeCfg().video;
    });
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
