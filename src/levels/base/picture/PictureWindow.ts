import { animate, clock, Mask, type Node, type Point, set, type TouchEvent, to, touch } from '#engine';
import { NodeUtils, TouchUtils } from '#framework';
import { device } from '#host';
import { LevelQEL30ZhaoCha_TouchScaleCom, type Zoomed } from './LevelQEL30ZhaoCha_TouchScaleCom.ts';
import type { PictureLevel } from './PictureLevel.ts';
import { widestWindow } from './places.ts';

/** Which side of the window a picture is fitted to. */
export const MapDir = { Horizozntal: 1, Vertical: 2 } as const;

/** The bounds of a picture's first scale. */
export interface MapBg {
  minScale: number;
  maxScale: number;
  mapDir: number;
}

/** Two fingers that come down within so many milliseconds mean the picture, whatever lies under them. */
const together = 250;

/**
 * Turns touches on a level's window into pans and pinches, and starts the clock when the first one ends. It hears every
 * touch before the things in the picture do, so that they can forbid panning for the rest of it.
 */
export class PictureWindow {
  readonly level: PictureLevel;
  readonly mapBgTouchScaleCom: LevelQEL30ZhaoCha_TouchScaleCom;
  protected readonly picture: Node;
  protected _isManualTouchMove = true;
  protected _isManualMapScale = true;
  readonly #shown: () => Node;
  #isTouchMove = false;
  #movesWhenNarrow = false;
  #movesWhenLow = false;
  #pressedAt = 0;
  #isPinch = false;

  /** The picture is as large as the node that is `shown`. */
  constructor(level: PictureLevel, picture: Node, maxWidth = widestWindow, shown = () => picture) {
    this.level = level;
    this.picture = picture;
    this.#shown = shown;
    const zoom = (this.mapBgTouchScaleCom = picture.getComponent(LevelQEL30ZhaoCha_TouchScaleCom)!);
    const { bgMaskNode } = level;
    const { position } = picture;
    const frame = () => {
      bgMaskNode.width = Math.min(level.node.width, maxWidth);
      this.recoverMapScaleAndPos(position);
    };
    this.refreshMapMask();
    frame();
    // a frame later what is shown has found its new size too
    level.node.on('size-changed', () => level.scheduleOnce(frame));
    if (device.os() === 'Windows') bgMaskNode.on('wheel', event => this.hearsWheel && zoom.mouseWheelCall(event));
    bgMaskNode.on('touch-start-capture', this.#press, this);
    bgMaskNode.on('touch-move-capture', this.#move, this);
    for (const phase of ['end', 'cancel']) bgMaskNode.on(`touch-${phase}-capture`, this.#release, this);
  }

  protected get hearsWheel(): boolean {
    return this._isManualMapScale;
  }

  /** What lies over the picture may be carried or scrolled by itself. */
  #isOnPicture({ target }: TouchEvent): boolean {
    return target === this.level.bgMaskNode || NodeUtils.isMyNode(this.picture, target);
  }
  #press(event: TouchEvent): void {
    const [now, isOnPicture] = [clock.elapsed(), this.#isOnPicture(event)];
    this.#isTouchMove = false;
    this.#isPinch = isOnPicture && event.touches.length === 2 && now - this.#pressedAt < together;
    this.#pressedAt = isOnPicture && this._isManualTouchMove ? now : 0;
  }
  #move(event: TouchEvent): void {
    const { mapBgTouchScaleCom: zoom } = this;
    if (this.level.gameOver || TouchUtils.isClick(event) || (event.touch.isSpent && !this.#isPinch)) return;
    // one that is on its way pairs with none that comes later
    this.#pressedAt = 0;
    if (this.#isPinch) {
      // what they hold goes home
      touch.spend();
      event.takeOver();
    } else if (!this._isManualTouchMove) return;
    this.#isTouchMove = true;
    if (!this.#isOnPicture(event)) return;
    zoom.moveCall(event, this.#movesWhenNarrow, this.#movesWhenLow);
    if (this._isManualMapScale && zoom.scaleCall(event)) this.#isPinch = true;
  }
  #release(): void {
    // the other was only tapping
    this.#isPinch &&= this.#isTouchMove;
    this.mapBgTouchScaleCom.touchMoveEnd();
    this.handleFirstTouchMap();
  }

  refreshMapMask(): void {
    this.level.bgMaskNode.getComponent(Mask)!.enabled = true;
  }
  refreshMapScale(): void {
    const { minScale, maxScale, mapDir } = this.level.getGameCfg().mapBg;
    const { width, height } = this.#shown();
    this.picture.setSize(width, height);
    const side = ({ [MapDir.Horizozntal]: 'width', [MapDir.Vertical]: 'height' } as const)[mapDir];
    const fitting = side ? this.level.bgMaskNode[side] / this.picture[side] : 1;
    this.picture.scale = Math.max(minScale, Math.min(maxScale, fitting));
  }
  recoverMapScaleAndPos(position: Point = { x: 0, y: 0 }): void {
    this.refreshMapScale();
    this.picture.position = position;
  }
  /** The same, to be watched. */
  showWhole(): void {
    const { picture } = this;
    const now = { scale: picture.scale, position: picture.position };
    this.recoverMapScaleAndPos();
    animate(picture, set(now), to(0.4, { scale: picture.scale, position: picture.position }, 'quadOut'));
  }
  handleFirstTouchMap(): void {
    this.level.getTimeMgr().fristTouch();
  }

  /** The touch has left its place while panning was allowed. */
  getIsTouchMove = (): boolean => this.#isTouchMove;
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
