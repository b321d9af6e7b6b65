import { clock, type Node, type Point, type TouchEvent } from '#engine';
import { isCrossing, Log, minus, PointUtils } from '#framework';
import { listen } from '../../mixins/gestures/touches.ts';
import { Carrying } from './Carrying.ts';
import { LevelPirn_animCtr } from './LevelPirn_animCtr.ts';
import { LevelPirn_BubbleCtr } from './LevelPirn_BubbleCtr.ts';
import { ScriptTools } from './ScriptTools.ts';

type Told = (event: TouchEvent, node: Node) => void;

interface StretchOptions {
  sprNode: Node;
  touchNode?: Node;
  /** Its tip, which has to reach the target. */
  detectionNode?: Node | null;
  targetNode: Node;
  /** Its width is stretched, or its height. */
  isDir?: 'w' | 'h';
  /** Where it points at rest. */
  Facing?: Point;
  startCb?: () => void;
  moveCb?: () => void;
  successCb?: () => void;
  failCb?: () => void;
}

interface ClickOptions {
  tNode: Node;
  click?: Told;
  doubleClick?: Told;
  longPress?: Told;
  /** With it the node follows a finger that has stayed for a moment. */
  move?: Told;
}

/** The toolbox of a scripted scene, made with its level: carrying, gestures, lines and movements. */
export class LevelPirnMgr extends Carrying(LevelPirn_BubbleCtr(LevelPirn_animCtr(ScriptTools))) {
  /** Milliseconds: a press that is shorter is a tap, and one that is longer is long. */
  doubleSubTime = 200;
  longSubTime = 600;
  #taps = 0;

  click(node: Node, callback: (event: TouchEvent) => void, target?: unknown): void {
    listen(node, { end: event => callback.call(target, event) });
  }

  onClick({ tNode: node, click, doubleClick, longPress, move }: ClickOptions): void {
    let pressedAt = 0;
    listen(node, {
      isHeld: true,
      start: () => {
        pressedAt = clock.elapsed();
      },
      move: event => {
        if (!move || clock.elapsed() - pressedAt <= 150) return;
        node.worldPosition = event.touch.current;
        move(event, node);
      },
      end: event => {
        const held = clock.elapsed() - pressedAt;
        if (held > this.longSubTime) longPress?.(event, node);
        if (held >= this.doubleSubTime) return;
        this.#taps++;
        this.level.scheduleOnce(() => {
          const heard = [undefined, click, doubleClick][this.#taps];
          this.#taps = 0;
          heard?.(event, node);
        }, 0.2);
      },
    });
  }

  /** At least as far as `least` says, in each direction that isn't 0. `data.NoTouchSlide` ends it. */
  touchSlide(node: Node, least: Point, slid: Told, once = false): void {
    listen(node, {
      isHeld: true,
      judge: event => {
        const way = minus(event.touch.current, event.touch.start);
        const isFar = (axis: 'x' | 'y') => way[axis] * Math.sign(least[axis]) >= Math.abs(least[axis]);
        if (!isFar('x') || !isFar('y')) return;
        this.level.scheduleOnce(() => {
          if (node.data.NoTouchSlide) return Log.log('PirnTEXT', '不可滑动');
          node.data.NoTouchSlide = once;
          slid(event, node);
        });
      },
    });
  }

  /** A picture is stretched from its anchor to the finger. Answers how it lay, for the caller to put it back. */
  imgDrag(options: StretchOptions): { width: number; height: number; position: Point } {
    const { sprNode: node, touchNode = node, detectionNode: tip = node.child('detectionNode') } = options;
    const { isDir = 'w', Facing = { x: -1, y: 0 } } = options;
    listen(touchNode, {
      isHeld: true,
      start: () => options.startCb?.(),
      move: ({ touch }) => {
        const way = minus(touch.current, node.worldPosition);
        node[isDir === 'w' ? 'width' : 'height'] = Math.hypot(way.x, way.y);
        node.angle = PointUtils.getAngleByVector(way) - PointUtils.getAngleByVector(Facing) - (isDir === 'w' ? 0 : 90);
        options.moveCb?.();
      },
      judge: () => !!tip && isCrossing(tip.worldBox, options.targetNode.worldBox) && void options.successCb?.(),
      missed: () => tip && options.failCb?.(),
    });
    return { width: node.width, height: node.height, position: node.position };
  }
}
