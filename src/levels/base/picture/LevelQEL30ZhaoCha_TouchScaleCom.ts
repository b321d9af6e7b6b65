import { Component, type Node, settings, type TouchEvent } from '#engine';
import { MathUtils, PointUtils } from '#framework';

export type Zoomed = (scale: number, minScale: number, maxScale: number) => void;

/** Pans and zooms a picture in its window: a larger one always covers it, a smaller one stays inside. */
export class LevelQEL30ZhaoCha_TouchScaleCom extends Component {
  static settings = settings('touchSpeed', 'scaleNum', 'minScale', 'maxScale', 'covers', { maskNode: 'node' });

  /** The picture's parent; both are anchored at their middles. */
  maskNode!: Node;
  touchSpeed = 1;
  /** The change of scale for each unit that two fingers part. */
  scaleNum = 0.005;
  minScale = 0.5;
  maxScale = 3.5;
  /** It never gets narrower than its window. */
  covers = false;
  #lastDistance = 0;
  #zoomed?: Zoomed;

  setMoveScaleMinMax(minScale: number, maxScale: number): void {
    Object.assign(this, { minScale, maxScale });
  }
  setMaskNode(node: Node): void {
    this.maskNode = node;
  }
  setNodeScaleCb(zoomed: Zoomed): void {
    this.#zoomed = zoomed;
  }
  isLessThanMaskWidth = (): boolean => this.#spare('width') < 0;
  isLessThanMaskHeight = (): boolean => this.#spare('height') < 0;
  /** How far the picture reaches beyond its window at each end. */
  #spare(side: 'width' | 'height'): number {
    return (this.node[side] * this.node.scale - this.maskNode[side]) / 2;
  }

  /** The flags let a picture move along a side on which it is smaller than its window. */
  moveCall({ touch: { delta }, touches }: TouchEvent, whenNarrow = true, whenLow = true): void {
    if (touches.length !== 1) return;
    this._setResictPos(
      whenNarrow || !this.isLessThanMaskWidth() ? delta.x * this.touchSpeed : 0,
      whenLow || !this.isLessThanMaskHeight() ? delta.y * this.touchSpeed : 0,
    );
  }
  /** Answers whether it was a step; the first event only measures how far apart the fingers are. */
  scaleCall({ touches }: TouchEvent): boolean {
    if (touches.length !== 2) return false;
    const last = this.#lastDistance;
    this.#lastDistance = PointUtils.getDisatance(touches[0].current, touches[1].current);
    if (last) this._updateMapScale(this.#lastDistance - last);
    return !!last;
  }
  moveOrScaleCall(event: TouchEvent): void {
    this.moveCall(event);
    this.scaleCall(event);
  }
  touchMoveEnd(): void {
    this.#lastDistance = 0;
  }
  mouseWheelCall({ scrollY }: { scrollY: number }): void {
    this._updateMapScale(scrollY / 10);
  }

  _setResictPos(dx = 0, dy = 0): void {
    const within = (place: number, spare: number) =>
      MathUtils.fixNumberInRange(place, [-Math.abs(spare), Math.abs(spare)]);
    const { x, y } = this.node;
    this.node.position = { x: within(x + dx, this.#spare('width')), y: within(y + dy, this.#spare('height')) };
  }
  /** What lies in the middle of the window stays there. */
  _updateMapScale(change: number): void {
    const { node, maxScale } = this;
    const minScale = Math.max(this.minScale, this.covers ? this.maskNode.width / node.width : 0);
    const scale = MathUtils.fixNumberInRange(node.scale + change * this.scaleNum, [minScale, maxScale]);
    node.position = { x: (node.x * scale) / node.scale, y: (node.y * scale) / node.scale };
    node.scale = scale;
    this._setResictPos();
    this.#zoomed?.(scale, minScale, maxScale);
  }
}
