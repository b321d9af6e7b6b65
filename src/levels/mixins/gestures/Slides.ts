/*
 * Binds a stroke that is judged when the finger leaves, and a push that moves a node along with
 * the finger. A stroke is measured from where the finger came down to where it left, along one
 * axis only. The node's `data` carries the finger count from the moves to the judging, and a
 * success from one stroke to the next.
 */
import type { Node, Point, TouchEvent } from '#engine';
import { minus } from '#framework';
import type { Class } from '../mixin.ts';
import { type Binding, failIfTap, type GestureHost, type Heard, isTap, listen } from './touches.ts';

/** How far a way leads in each direction. */
const reach = {
  // Drift along the other axis is ignored. A way from (100, 200) to (40, 210) is (-60, 10):
  // `leftX` gives 60 and passes a `winDis` of 55, `rightX` gives -60.
  rightX: ({ x }: Point) => x,
  leftX: ({ x }: Point) => -x,
  topY: ({ y }: Point) => y,
  bottomY: ({ y }: Point) => -y,
};

interface SlideOptions extends Binding {
  direction?: keyof typeof reach;
  winDis?: number;
  fingerType?: 'one' | 'two' | 'both';
  twoFinger?: boolean;
  /** Slides after the first count too. */
  repeat?: boolean;
  /** A tap loses the level. */
  showLose?: boolean;
  endCallback?: (event: TouchEvent, fingers: 'one' | 'two') => void;
}

interface PanOptions {
  elementNode?: Node;
  direction?: 'x' | 'y';
  twoFinger?: boolean;
  moveCallback?: Heard;
}

/** A stroke in one direction, and a layer that is pushed aside. */
export const Slides = <B extends Class<GestureHost>>(Base: B) =>
  class extends Base {
    isSlideOver = false;

    slideTarget(options: SlideOptions = {}): void {
      const { elementNode = this.node, direction = 'rightX', winDis = 55, repeat = true, showLose = true } = options;
      const wanted = options.twoFinger ? 'two' : (options.fingerType ?? 'both');
      const slide = elementNode.data;
      slide.isSlideOver = slide.isSlideTwoFinger = false;
      listen(elementNode, {
        stopPropagation: options.stopPropagation,
        move: ({ touches }) => {
          if (!this.gameOver && touches.length > 1) slide.isSlideTwoFinger = true;
        },
        judge: event => {
          const fingers = slide.isSlideTwoFinger ? 'two' : 'one';
          // Cleared before any return, so that a failed stroke can't lend its second finger to the
          // next one.
          slide.isSlideTwoFinger = false;
          if (this.gameOver) return;
          if (showLose && isTap(event)) return void failIfTap(this, event);
          const isFar = reach[direction](minus(event.touch.current, event.touch.start)) >= winDis;
          if (!isFar || (wanted !== 'both' && wanted !== fingers) || (slide.isSlideOver && !repeat)) return;
          options.endCallback?.(event, fingers);
          // Set after the callback, which can thus still tell the first success from a repeat.
          this.isSlideOver = slide.isSlideOver = true;
        },
        // A spent finger is never judged, so the flag is cleared here instead.
        missed: () => (slide.isSlideTwoFinger = false),
      });
    }

    clickMainLayer(elementNode: Node, twoFinger = false, moveCallback?: Heard): void {
      this.clickMainLayer_2({ elementNode, twoFinger, moveCallback });
    }

    /** A finger anywhere on the level pushes the node, at most a screen far. */
    clickMainLayer_2({
      elementNode: node = this.node,
      direction = 'x',
      twoFinger,
      moveCallback,
    }: PanOptions = {}): void {
      listen(this.node, {
        move: event => {
          if (this.gameOver || node.data.isNotMove || (twoFinger && event.touches.length < 2)) return;
          const wanted = node[direction] + event.touch.delta[direction];
          // A step past the limit is dropped whole, not shortened: at 740 of 750, a step of 20
          // leaves the node at 740.
          if (Math.abs(wanted) > (direction === 'x' ? this.node.width : this.node.height)) return;
          node[direction] = wanted;
          moveCallback?.(event);
        },
      });
    }
  };
