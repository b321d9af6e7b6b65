import { animate, by, type Component, type Node, stopAnimations, type TouchEvent } from '#engine';
import { Log, PointUtils, RectUtils } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';

declare global {
  interface NodeData {
    /** A piece's box, and the frame. */
    startParent?: Node | null;
    moveParent?: Node;
    minScale?: number;
    maxScale?: number;
  }
}

/** Pieces of a character that are dragged from their boxes and put together in a frame. */
export const TextMakeUp = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    /** The first child of each box is a piece; the piece's child "node" is the point at which all are to meet. */
    declare boxLayer: Node;
    declare frame: Component;
    /** The side of the square in which a piece may lie. */
    declare maxFrameWidth: number;
    /** How far apart those points may be. */
    declare maxDis: number;
    /** Submits. */
    declare bt: Component;
    boxNodeArr: Node[] = [];
    textNodeArr: Node[] = [];

    makeUpText_initData(): void {
      this.boxNodeArr = [...this.boxLayer.children];
      this.textNodeArr = this.boxNodeArr.map(box => box.children[0]);
      for (const { data, parent, scale } of this.textNodeArr) {
        [data.startParent, data.moveParent] = [parent, this.frame.node];
        [data.minScale, data.maxScale] = [scale, 1];
      }
    }

    /** How small each piece is in its box. */
    makeUpText_ChangeSize(scales: readonly number[] = []): void {
      for (const [i, piece] of this.textNodeArr.entries()) piece.scale = piece.data.minScale = scales[i] ?? 1;
    }

    makeUpTextEvent(): void {
      const oneFinger = { singlePoint: true, endType: 'soundUserCallback' } as const;
      for (const piece of this.textNodeArr)
        this.clickTarget({
          ...oneFinger,
          elementNode: piece,
          limitedRange: 'default',
          startCallback: () => {
            if (this.gameOver) return this.clear_currentTouch_RUSK();
            stopAnimations(piece);
            piece.moveTo(piece.data.moveParent!);
            piece.scale = piece.data.maxScale!;
          },
          releaseCallback: () => this.#drop(piece),
        });
      this.clickTarget({ ...oneFinger, elementNode: this.bt.node, endCallback: event => this.#judge(event) });
    }

    #drop(piece: Node): void {
      const square = this.changeRectBySizeValue(this.frame.node.worldBox, this.maxFrameWidth, this.maxFrameWidth);
      if (RectUtils.rectInsideRect(piece.worldBox, square)) return;
      piece.moveTo(piece.data.startParent!);
      piece.scale = piece.data.minScale!;
      this.moveTargetTo(piece);
    }

    #judge(event: TouchEvent): void {
      if (this.gameOver) return;
      const points = this.textNodeArr.map(piece => this.convertToNodeAR(piece.child('node'), this.frame.node));
      const distances = points.flatMap((a, i) => points.slice(i + 1).map(b => PointUtils.getDisatance(a, b)));
      Log.pLog(distances.length ? `result: ${distances}` : '个数不足');
      if (!distances.length || Math.max(...distances) > this.maxDis) return this.loseOver(undefined, event);
      for (const [i, { x, y }] of points.entries()) animate(this.textNodeArr[i], by(0.12, { x: -x, y: -y }));
      this.winOverEvent(2, this.frame.node);
    }
  };
