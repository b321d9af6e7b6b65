import type { Node, TouchEvent } from '#engine';
import { Collider } from '#engine/physics';
import { isInBox, Touch2DUtils } from '#framework';
import type { TimeCfg } from '../../entry/MiniGameConst.ts';
import type { LevelClock } from '../clocks/LevelClock.ts';
import { TimedLevel } from '../clocks/TimedLevel.ts';
import type { MapBg, PictureWindow } from './PictureWindow.ts';

/** A level that is played on a picture behind a window: what its scene's script can count on. */
export class PictureLevel<
  Window extends PictureWindow = PictureWindow,
  Clock extends LevelClock = LevelClock,
> extends TimedLevel<Clock> {
  declare bgMaskNode: Node;
  declare _gameConfig: { mapBg: MapBg; timeCfg: TimeCfg };
  /** Its family makes it when the level is ready. */
  declare _mapMgr: Window;

  getGameCfg(): this['_gameConfig'] {
    return this._gameConfig;
  }
  setGameCfgWith2Key<Section extends keyof this['_gameConfig'], Key extends keyof this['_gameConfig'][Section]>(
    section: Section,
    key: Key,
    value: this['_gameConfig'][Section][Key],
  ): void {
    this.getGameCfg()[section][key] = value;
  }
  setMapBgData(minScale: number, maxScale: number, mapDir = this._gameConfig.mapBg.mapDir): void {
    Object.assign(this._gameConfig.mapBg, { minScale, maxScale, mapDir });
  }
  setWinDt(seconds: number): void {
    this._winDt = seconds;
  }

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
