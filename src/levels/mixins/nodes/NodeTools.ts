/*
 * Adds small helpers to a component class: node lookup, placement around the component's own node,
 * short animations, clip events and chance. The methods keep no state between calls; they work on
 * the nodes or lists handed to them, mostly by changing them directly.
 */
import { animate, by, type Component, type FrameAnimation, type Node, type Point, parallel, set, to } from '#engine';
import { Log, Random2DUtils, RandomUtils } from '#framework';
import type { Class } from '../mixin.ts';
import { find_node } from './find_node.ts';

interface AbsorbOptions {
  elementNode: Node;
  dt?: number;
  rotateValue?: number;
  scaleValue?: number;
  movePos?: Point;
  callback?: () => void;
}

interface FrameEvents {
  /** Pictures a second. */
  sample: number;
  func: string;
  frame_index_arr: number[];
  params_arr?: unknown[][];
}

/** Small helps: finding, placing and moving nodes, and chance. */
export const NodeTools = <B extends Class<Component>>(Base: B) =>
  class extends Base {
    find_node(name: string, root?: Node | null, warn = true): Node | null {
      return find_node(name, root, warn);
    }

    /**
     * The half widths add up to the distance between centres, so both nodes need centred anchors
     * and a shared origin. With widths 1000 and 200 and a margin of 10, x becomes -610.
     */
    add_outside_the_window_left(node: Node, margin = 0): void {
      node.x = -(this.node.width + node.width) / 2 - margin;
    }
    add_outside_the_window_right(node: Node, margin = 0): void {
      node.x = (this.node.width + node.width) / 2 + margin;
    }
    /** Edge to edge, in a row around `offsetX`. */
    alignTitle({ elementArr = [], offsetX = 0 }: { elementArr?: Node[]; offsetX?: number }): void {
      // `left` is the running left edge. Widths 100 and 200 around 0 start it at -150, which puts
      // the centres at -100 and 50.
      let left = offsetX - elementArr.reduce((sum, { width }) => sum + width, 0) / 2;
      for (const node of elementArr) {
        node.x = left + node.width / 2;
        left += node.width;
      }
    }
    setSiblingValue(node: Node, reference: Node, offset = 0): void {
      node.siblingIndex = reference.siblingIndex + offset;
    }

    /** As down a drain. */
    absorbAction(options: AbsorbOptions): void {
      const { dt = 0.5, rotateValue = 1080, scaleValue: scale = 0, movePos: position = { x: 0, y: 0 } } = options;
      const whirl = parallel(by(dt, { angle: rotateValue }), to(dt, { scale, position }));
      animate(options.elementNode, whirl, options.callback ?? 0);
    }
    /** A short flicker. */
    showMouth(node: Node): void {
      // Read before the animation sets it to 0, so that the node gets its own opacity back before
      // it is switched off.
      const { opacity } = node;
      node.active = true;
      animate(node, 0.05, set({ opacity: 0 }), 0.05, set({ opacity }), 0.05, set({ active: false }));
    }

    addNetWorkAnimationStateArg(
      animation: FrameAnimation | null,
      clipName: string,
      props: Partial<Pick<FrameAnimation, 'plays' | 'seconds' | 'rate'>>,
    ): FrameAnimation | null {
      if (!animation) Log.pLog(this.constructor.name, '没有动画', clipName);
      return animation && Object.assign(animation, props);
    }
    get_anim_events({ sample, func, frame_index_arr: frames, params_arr: params }: FrameEvents) {
      // A mismatch is only logged: surplus params are dropped, and frames without a partner get
      // undefined.
      if (params && params.length !== frames.length) Log.error('frame_index_arr的长度要与params_arr的长度一致');
      // Frame 12 at 24 pictures a second fires at 0.5 seconds. Without a params list, each event
      // carries its frame number as text.
      return frames.map((frame, i) => ({ frame: frame / sample, func, params: params ? params[i] : [`${frame}`] }));
    }

    /** Both ends included. */
    random_int(min: number, max: number): number {
      return Random2DUtils.randInt(min, max);
    }
    /**
     * Reorders the caller's own array and returns that same array.
     */
    shuffle<T>(list: T[]): T[] {
      RandomUtils.randSortArray(list);
      return list;
    }
    /** As it would be written in a level's script. */
    logPath(points: readonly Point[]): string {
      return `[${points.map(({ x, y }) => `{ x: ${x}, y: ${y} }`).join(', ')}]`;
    }
  };
