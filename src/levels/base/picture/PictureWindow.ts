import { Mask, type Node, type Point } from '#engine';
import { TouchUtils } from '#framework';
import { device } from '#host';
import { LevelQEL30ZhaoCha_TouchScaleCom, type Zoomed } from './LevelQEL30ZhaoCha_TouchScaleCom.ts';
import type { PictureLevel } from './PictureLevel.ts';

/** Which side of the window a picture is fitted to. */
export const MapDir = { Horizozntal: 1, Vertical: 2 } as const;

/** The bounds of a picture's first scale. */
export interface MapBg {
  minScale: number;
  maxScale: number;
  mapDir: number;
}

export const widestWindow = 852;

/**
 * Turns touches on a level's window into pans and pinches, and starts the clock when the first one ends. It hears every
 * touch before the things in the picture do, so that they can forbid panning for the rest of it.
 */
export abstract class PictureWindow {
  readonly level: PictureLevel;
  readonly mapBgTouchScaleCom: LevelQEL30ZhaoCha_TouchScaleCom;
  protected readonly picture: Node;
  protected _isManualTouchMove = true;
  protected _isManualMapScale = true;
  readonly #fit: MapBg;
  #isTouchMove = false;
  #movesWhenNarrow = false;
  #movesWhenLow = false;

  constructor(level: PictureLevel, picture: Node, fit: MapBg, maxWidth = widestWindow) {
    this.level = level;
    this.picture = picture;
    this.#fit = fit;
    const zoom = (this.mapBgTouchScaleCom = picture.getComponent(LevelQEL30ZhaoCha_TouchScaleCom)!);
    const { bgMaskNode } = level;
    bgMaskNode.width = Math.min(level.node.width, maxWidth);
    if (device.os() === 'Windows') bgMaskNode.on('wheel', event => this.hearsWheel && zoom.mouseWheelCall(event));
    level.clickTarget({
      elementNode: bgMaskNode,
      useCapture: true,
      limitedRange: 'callback',
      endType: 'callback',
      startCallback: () => (this.#isTouchMove = false),
      moveCallback: event => {
        if (!this._isManualTouchMove || TouchUtils.isClick(event)) return;
        this.#isTouchMove = true;
        zoom.moveCall(event, this.#movesWhenNarrow, this.#movesWhenLow);
        if (this._isManualMapScale) zoom.scaleCall(event);
      },
      endCallback: () => {
        zoom.touchMoveEnd();
        this.handleFirstTouchMap();
      },
    });
  }

  protected abstract get hearsWheel(): boolean;

  refreshMapMask(): void {
    this.level.bgMaskNode.getComponent(Mask)!.enabled = true;
  }
  refreshMapScale(): void {
    const { minScale, maxScale, mapDir } = this.#fit;
    const side = ({ [MapDir.Horizozntal]: 'width', [MapDir.Vertical]: 'height' } as const)[mapDir];
    const fitting = side ? this.level.bgMaskNode[side] / this.picture[side] : 1;
    this.picture.scale = Math.max(minScale, Math.min(maxScale, fitting));
  }
  recoverMapScaleAndPos(position: Point = { x: 0, y: 0 }): void {
    this.refreshMapScale();
    this.picture.position = position;
  }
  handleFirstTouchMap(): void {
    this.level.getTimeMgr().fristTouch();
  }

  /** The touch has left its place while panning was allowed. */
  getIsTouchMove(): boolean {
    return this.#isTouchMove;
  }
  /** Without panning there is no pinching either. */
  setIsManualTouchMove(isAllowed: boolean): void {
    this._isManualTouchMove = isAllowed;
  }
  setIsManualMapScale(isAllowed: boolean): void {
    this._isManualMapScale = isAllowed;
  }
  setIsAllowMoveXWhenSmallWidth(isAllowed: boolean): void {
    this.#movesWhenNarrow = isAllowed;
  }
  setIsAllowMoveXWhenSmallHeight(isAllowed: boolean): void {
    this.#movesWhenLow = isAllowed;
  }
  setNodeScaleCb(zoomed: Zoomed): void {
    this.mapBgTouchScaleCom.setNodeScaleCb(zoomed);
  }
}
