import { animate, type Node, type Point, stopAnimations, type Touch, type TouchEvent, to } from '#engine';
import { Log, minus, plus } from '#framework';
import type { Class } from '../mixin.ts';
import { type Binding, fail, failIfTap, type GestureHost, type Heard, listen, playClick } from './touches.ts';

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
  endCallback?: (event: TouchEvent, target?: Node | null) => void;
  crashResultFun?: (event: TouchEvent) => boolean;
  crashFunReturnArr?: () => Verdict;
  /** After a drop that missed, and after any whose finger no longer counts. */
  crashOtherEndCallback?: (event: TouchEvent, isTap: boolean) => void;
  /** When it has gone back home after that. */
  homeCallback?: Heard;
  gobackWhenGameOver?: boolean;
  /** Before all those, whether the finger counts or not. */
  releaseCallback?: Heard;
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
      let isLeft = false;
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
          isLeft = isOwn(event);
          if (!isLeft) return;
          if (singlePoint) this.clear_currentTouch_RUSK();
          options.releaseCallback?.(event);
        },
        judge: event => isLeft && this.#judge(event, options),
        missed: event => isLeft && this.#miss(node, event, options),
      });
    }

    /** One finger at a time, which only tells its way: nothing is carried. */
    traceFinger(options: DragOptions): void {
      this.clickTarget({ singlePoint: true, limitedRange: 'callback', endType: 'userCallback', ...options });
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

    /** Answers whether it was no miss. */
    #judge(event: TouchEvent, options: DragOptions): boolean {
      const { endType = 'errorBack' } = options;
      if (endType in dropRules) return this.#drop(event, endType as DropType, options);
      if (endType === 'none' || (endType === 'error' && !failIfTap(this, event))) return true;
      if (endType === 'soundUserCallback') playClick();
      if (endType === 'errorBack') fail(this, event);
      options.endCallback?.(event);
      return endType !== 'errorBack';
    }

    #drop(event: TouchEvent, type: DropType, options: DragOptions): boolean {
      const { crashResultFun, crashFunReturnArr } = options;
      const { isStrict } = dropRules[type];
      if (isStrict && failIfTap(this, event)) {
        options.crashOtherEndCallback?.(event, true);
        return true;
      }
      if (this.gameOver) return !options.gobackWhenGameOver || type === 'crashCallback';
      const verdict: Verdict | undefined = crashResultFun ? [crashResultFun(event)] : crashFunReturnArr?.();
      if (verdict?.[0]) options.endCallback?.(event, verdict[1]);
      else if (verdict && isStrict) fail(this, event);
      return !verdict || verdict[0];
    }
    #miss(node: Node, event: TouchEvent, { endType = 'errorBack', homeCallback, ...on }: DragOptions): void {
      const goesBack = endType === 'errorBack' || dropRules[endType as DropType]?.goesBack;
      if (goesBack && !node.data.isNotMove) this.moveTargetTo(node, undefined, () => homeCallback?.(event));
      if (endType !== 'errorBack') on.crashOtherEndCallback?.(event, false);
    }

    moveTargetTo(node: Node, position: Point = node.data.startPos!, arrived = () => {}): void {
      this.stopDefaultMoveAction(node);
      animate(node, to(0.12, { position }), arrived).tag = wayBack;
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
