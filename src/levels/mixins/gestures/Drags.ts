import { animate, type Node, type Point, stopAnimations, type Touch, type TouchEvent, to } from '#engine';
import { Log, minus, plus } from '#framework';
import type { Class } from '../mixin.ts';
import { type Binding, fail, failIfTap, type GestureHost, type Heard, isSpent, listen, playClick } from './touches.ts';

/** The ends that judge a drop: whether a miss loses the level, and whether the thing goes home after it. */
const dropRules = {
  crashCallback: { isStrict: true, goesBack: true },
  crashCallbackNotBack: { isStrict: true, goesBack: false },
  crashCallbackNotClick: { isStrict: false, goesBack: true },
  crashCallbackNotClickAndBack: { isStrict: false, goesBack: false },
};
type DropType = keyof typeof dropRules;
type Verdict = readonly [isHit: boolean, target?: Node | null];

export interface DragOptions extends Binding {
  /** One finger at a time, among all bindings of the level that say so. */
  singlePoint?: boolean;
  useCapture?: boolean;
  startCallback?: Heard;

  /** The thing follows freely, within the level, or within `limitedCustomArr`; "callback" only reports the moves. */
  limitedRange?: 'default' | 'visible' | 'custom' | 'callback' | 'callabck' | 'unused' | 'none';
  limitedCustomArr?: { xMin?: number; xMax?: number; yMin?: number; yMax?: number };
  moveX?: boolean;
  moveY?: boolean;
  /** The phone is held on its side. */
  landscape?: boolean;
  /** For things in a parent that is scaled or turned. */
  parentTransform?: boolean;
  twoFinger?: boolean;
  oneFinger?: boolean;
  moveCallback?: Heard;

  endType?: 'error' | 'errorBack' | 'userCallback' | 'callback' | 'soundUserCallback' | 'none' | DropType;
  /** Where it isn't the end of a judged drop, ask `isSpent` before anything scores. */
  endCallback?: (event: TouchEvent, target?: Node | null) => void;
  crashResultFun?: () => boolean;
  crashFunReturnArr?: () => Verdict;
  /** After a drop that missed. */
  crashOtherEndCallback?: (event: TouchEvent, isTap: boolean) => void;
  gobackWhenGameOver?: boolean;
}

const wayBack = 555;

/** Things that follow a finger and are judged where it leaves them. A node with `data.isNotMove` stays where it is. */
export const Drags = <B extends Class<GestureHost>>(Base: B) =>
  class extends Base {
    /** The finger that has the level to itself. */
    currentTouch_RUSK: Touch | null = null;

    clickTarget(options: DragOptions = {}): void {
      const { elementNode: node = this.node, singlePoint, twoFinger, limitedRange = '', endType = '' } = options;
      const isOwn = ({ touch }: TouchEvent) => !singlePoint || touch === this.currentTouch_RUSK;
      const isCarried = ['default', 'visible', 'custom'].includes(limitedRange);
      node.data.startPos = node.position;
      listen(node, {
        stopPropagation: options.stopPropagation,
        useCapture: options.useCapture,
        // two fingers would carry a thing twice as far, and drop it twice
        isHeld: !twoFinger && (endType in dropRules || isCarried),
        start: event => {
          if (singlePoint && this.isExist_currentTouch_RUSK())
            return Log.pLog('WriteLevel >> 单指操作，触摸事件被占用');
          if (singlePoint) this.set_currentTouch_RUSK(event.touch);
          if (isCarried) this.stopDefaultMoveAction(node);
          options.startCallback?.(event);
        },
        move: event => isOwn(event) && this.#move(node, event, options),
        release: event => {
          if (!isOwn(event)) return;
          this.#release(node, event, options);
          if (singlePoint) this.clear_currentTouch_RUSK();
        },
      });
    }

    #move(node: Node, event: TouchEvent, options: DragOptions): void {
      const { limitedRange, twoFinger, oneFinger, moveX = true, moveY = true } = options;
      const fingers = event.touches.length;
      if (this.gameOver || node.data.isNotMove || (twoFinger ? fingers < 2 : oneFinger && fingers !== 1)) return;
      if (limitedRange === 'callback' || limitedRange === 'callabck') return options.moveCallback?.(event);
      const delta = options.parentTransform ? this.get_delta_refer_parent_transform(node, event) : event.touch.delta;
      const wanted = plus(node.position, options.landscape ? { x: -delta.y, y: delta.x } : delta);
      if (!this.#isInRange(node, wanted, options)) return;
      if (moveX) node.x = wanted.x;
      if (moveY) node.y = wanted.y;
      options.moveCallback?.(event);
    }

    #isInRange(node: Node, { x, y }: Point, { limitedRange, limitedCustomArr = {} }: DragOptions): boolean {
      const [right, top] = [this.node.width / 2, this.node.height / 2];
      if (limitedRange === 'visible')
        return Math.abs(x) <= right - node.width / 2 && Math.abs(y) <= top - node.height / 2;
      const { xMin = -right, xMax = right, yMin = -top, yMax = top } = limitedCustomArr;
      return limitedRange === 'custom' ? x >= xMin && x <= xMax && y >= yMin && y <= yMax : limitedRange === 'default';
    }

    #release(node: Node, event: TouchEvent, options: DragOptions): void {
      const { endType = 'errorBack' } = options;
      if (endType in dropRules) return this.#drop(node, event, endType as DropType, options);
      if (endType === 'none' || (endType === 'error' && !failIfTap(this, event))) return;
      if (endType === 'soundUserCallback') playClick();
      if (endType === 'errorBack') {
        fail(this, event);
        this.#goBack(node);
      }
      options.endCallback?.(event);
    }

    #drop(node: Node, event: TouchEvent, type: DropType, options: DragOptions): void {
      const { crashResultFun, crashFunReturnArr, crashOtherEndCallback: missed } = options;
      const { isStrict, goesBack } = dropRules[type];
      if (isStrict && failIfTap(this, event)) return missed?.(event, true);
      if (this.gameOver) {
        if (!options.gobackWhenGameOver || type === 'crashCallback') return;
      } else if (!isSpent(event)) {
        const verdict: Verdict | undefined = crashResultFun ? [crashResultFun()] : crashFunReturnArr?.();
        if (!verdict) return;
        if (verdict[0]) return options.endCallback?.(event, verdict[1]);
      }
      if (goesBack) this.#goBack(node);
      if (isStrict) fail(this, event);
      missed?.(event, false);
    }

    #goBack(node: Node): void {
      if (!node.data.isNotMove) this.moveTargetTo(node);
    }
    moveTargetTo(node: Node, position: Point = node.data.startPos!): void {
      this.stopDefaultMoveAction(node);
      animate(node, to(0.12, { position })).tag = wayBack;
    }
    stopDefaultMoveAction(node: Node): void {
      stopAnimations(node, wayBack);
    }

    get_delta_refer_parent_transform(node: Node, { touch }: TouchEvent): Point {
      return minus(node.parent!.toLocal(touch.current), node.parent!.toLocal(touch.previous));
    }

    set_currentTouch_RUSK(touch: Touch): void {
      this.currentTouch_RUSK = touch;
    }
    clear_currentTouch_RUSK(): void {
      this.currentTouch_RUSK = null;
    }
    /** A thing that vanishes under its finger never hears the release: the claim ends all the same. */
    isExist_currentTouch_RUSK(): boolean {
      return !!this.currentTouch_RUSK?.isDown;
    }
  };
