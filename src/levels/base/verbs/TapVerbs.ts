/*
 * Binds taps, slides, rubs and long presses to nodes that stay in place. Taps and slides share one
 * path: a release is judged, and if it fits and the node is armed, the node is disarmed and its
 * callback runs on the next frame. A callback that answers exactly false arms the node again. Rubs
 * and long presses are handed to the level instead, while the scaling and reordering helpers
 * ignore the flag altogether.
 */
import { animate, type Node, type Point, stopAnimations, type TouchEvent, to } from '#engine';
import { Log, minus, TouchUtils } from '#framework';
import { type Heard, listen } from '../../mixins/gestures/touches.ts';
import type { PictureLevel } from '../picture/PictureLevel.ts';
import { type Fired, Targets, who } from './Targets.ts';

/** Each axis in its own sense; 0 leaves it free. */
const reaches = ({ touch }: TouchEvent, least: Point): boolean => {
  const way = minus(touch.current, touch.start);
  // The sign of the limit picks the direction. For least { x: -50, y: 0 } a move of -60 in x gives
  // 60 >= 50 and passes, while +60 gives -60 and fails; y always passes as 0 >= 0.
  return (['x', 'y'] as const).every(axis => way[axis] * Math.sign(least[axis]) >= Math.abs(least[axis]));
};

/** The verbs that leave their node where it is: taps, slides, rubs and presses. */
export class TapVerbs<Level extends PictureLevel> extends Targets<Level> {
  touchClick(node: Node, cb: Fired): void {
    this.#atRelease(node, cb, event => {
      // This only logs; the click itself is held back in #fireIfArmed.
      if (!this.isCanClick(node)) Log.log(`${who} >> 不允许点击：tNode.data.isCanClick`, node.name);
      return TouchUtils.isClick(event) && this.level.isTouchNode(event, node);
    });
  }
  touchClickClose(nodes: readonly Node[]): void {
    // The assignment evaluates to false, which arms the node again, so it can be closed anew once
    // it is shown again.
    for (const node of nodes) this.touchClick(node, () => (node.active = false));
  }
  touchDoubleClick(node: Node, cb: Fired): void {
    this.pushAndInitTNode(node);
    const isMeant = (event: TouchEvent) => !event.touch.isSpent && TouchUtils.isClick(event);
    TouchUtils.doubleClick(node, event => isMeant(event) && this.#fireIfArmed(node, cb, event));
  }

  /** Only within the picture's window, and while it may be panned. */
  touchSlide(node: Node, least: Point, cb: Fired): void {
    this.#atRelease(node, cb, event => this.level.getMapMgr().getIsTouchMove() && reaches(event, least));
  }
  touchSlide2(node: Node, least: Point, cb: Fired): void {
    this.#atRelease(node, cb, event => reaches(event, least));
  }
  touchManySlide(node: Node, least: Point, cb: Fired, times = 2): void {
    this.touchSlide(node, least, event => {
      // The count lives on the node between touches. With times = 2 the first slide makes it 1 and
      // answers false, which arms the node for the next; the second makes it 2, clears the count
      // and calls back.
      node.data.manySlideCount = (node.data.manySlideCount ?? 0) + 1;
      if (node.data.manySlideCount < times) return false;
      delete node.data.manySlideCount;
      cb(event, node);
    });
  }

  #atRelease(node: Node, cb: Fired, isMeant: (event: TouchEvent) => boolean): void {
    this.pushAndInitTNode(node);
    listen(node, { judge: event => isMeant(event) && this.#fireIfArmed(node, cb, event) });
  }
  #fireIfArmed(node: Node, cb: Fired, event: TouchEvent): boolean {
    // Read before firing, because fire clears the flag at once; the answer must tell whether this
    // touch counted.
    const isArmed = this.isCanClick(node);
    if (isArmed) this.fire(node, () => cb(event, node));
    return isArmed;
  }

  touchRub(node: Node, cb: Fired): void {
    this.touchRubByCount(node, cb, 4);
  }
  touchRubByCount(node: Node, cb: Fired, maxCount: number): void {
    this.pushAndInitTNode(node);
    listen(node, {
      move: () => this.level.closeIsManualTouchMove(),
      release: () => this.level.openIsManualTouchMove(),
    });
    const rubCallback = (event: TouchEvent) => {
      // the callback may hide the node, which then hears no release
      this.level.openIsManualTouchMove();
      // Unlike a tap, the callback runs right here and not on the next frame.
      this._judgeIsFailCb(node, cb(event, node));
    };
    this.level.rubTarget({ elementNode: node, maxCount, rubCallback });
  }

  longPressTarget(node: Node, started?: Heard, won?: Heard, ended?: () => void): void {
    this.longPressTarget2(node, 1.5, started, won, ended);
  }
  longPressTarget2(node: Node, dt: number, startCallback?: Heard, winCallback?: Heard, endCallback?: () => void): void {
    this.pushAndInitTNode(node);
    const quietly = { showLose: false, music_click: false };
    this.level.longPressTarget({ elementNode: node, dt, ...quietly, startCallback, winCallback, endCallback });
  }

  /** For as long as it is pressed. */
  touchScale(node: Node | null, scale: number, seconds = 0.3): void {
    if (!node?.isValid) return;
    // Taken once at binding, so each release returns to this scale, whatever it was changed to
    // since.
    const resting = node.scale;
    listen(node, {
      useCapture: true,
      start: () => animate(node, to(seconds, { scale })),
      release: () => {
        // The animation has to stop first, or it could go on changing the scale after the reset.
        stopAnimations(node);
        node.scale = resting;
      },
    });
  }
  /** What is pressed comes to lie on top. */
  touchChangeSiblingIndex(nodes: readonly Node[]): void {
    for (const node of nodes) listen(node, { start: () => (node.siblingIndex = node.parent!.children.length - 1) });
  }
}
