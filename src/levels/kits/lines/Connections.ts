/*
 * Lets the player drag a line from a left icon to a right one and judges once each left icon has a
 * line. `connectionIcon` checks its lists, puts the right icons in their places and then listens:
 * the icons only take hold of a touch, while the level's node follows it and handles its end.
 * `held` and `joined` carry the state between these handlers.
 */
import type { Node, Point, Touch, TouchEvent } from '#engine';
import { isInBox, Log, PointUtils } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import { type Heard, listen } from '../../mixins/gestures/touches.ts';
import type { Class } from '../../mixins/mixin.ts';

interface ConnectOptions {
  /** The first child of each is its line, which lies to the right of its own anchor. */
  leftIconArr?: readonly Node[];
  /** Their partners, in the same order. */
  rightIconArr?: readonly Node[];
  /** Whose place each right icon takes. */
  initOrderArr?: readonly number[];
  /** The length of a line that isn't stretched. */
  lineWidth?: number;
  extraWinFun?: () => boolean;
  winCallback?: Heard;
  endCallback?: (event: TouchEvent, icon: Node) => void;
}

/** Icons on the left that are joined to their partners on the right. */
export const Connections = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    connectionIcon(options: ConnectOptions): void {
      const { leftIconArr: left, rightIconArr: right, initOrderArr: order, lineWidth = 200 } = options;
      if (!left || !right || !order || left.length !== right.length) return;
      if (order.length !== left.length) return Log.warn(`{输入数组长度不合法--${order}}`);
      if (!order.every(place => right[place])) return Log.warn(`{数组元素数字不合法--${order}}`);
      // All places are read before the first is written, so an order of [1, 0] swaps two icons.
      for (const [i, position] of order.map(place => right[place].position).entries()) right[i].position = position;
      if (!left.every(icon => icon.children.length)) return Log.warn('没有子节点line');

      /** For each joined icon, whether it is on its partner. */
      const joined = new Map<Node, boolean>();
      // It isn't emptied on release; a new icon can be taken as soon as this touch is no longer
      // down.
      let held: { icon: Node; touch: Touch } | null = null;
      const part = (icon: Node) => {
        joined.delete(icon);
        icon.children[0].active = false;
      };
      const aim = (icon: Node, world: Point) => {
        const [line, target] = [icon.children[0], icon.toLocal(world)];
        const distance = PointUtils.getDisatance(target, line.position);
        line.angle = this.calculate_Angle(target, line.position);
        // A target 300 away stretches a line of 200 by 1.5. Up to 50 the length and visibility
        // stay as they were, so a small tremble shows no line.
        if (distance > 50) Object.assign(line, { active: true, scaleX: distance / lineWidth });
      };
      const judge: Heard = event => {
        // `extraWinFun` can only withhold a win, not grant one. A wrong set loses and takes away
        // all lines, so the icons start unjoined again.
        if ((options.extraWinFun?.() ?? true) && [...joined.values()].every(Boolean))
          return options.winCallback ? options.winCallback(event) : this.winOverEvent(undefined, event);
        this.loseOver(undefined, event);
        left.forEach(part);
      };

      for (const icon of left) {
        part(icon);
        listen(icon, {
          start: ({ touch }) => {
            if (!this.gameOver && !held?.touch.isDown) held = { icon, touch };
          },
        });
      }
      listen(this.node, {
        move: ({ touch }) => touch === held?.touch && aim(held.icon, touch.current),
        missed: ({ touch }) => touch === held?.touch && part(held.icon),
        judge: event => {
          if (event.touch !== held?.touch) return;
          const { icon } = held;
          const under = right.filter(other => isInBox(event.touch.current, other.worldBox));
          // Partners share an index. Where right icons overlap, the partner counts even if the
          // line snaps to another, the last in the list.
          const isPartner = under.includes(right[left.indexOf(icon)]);
          Log.pLog(`${isPartner}`);
          if (under.length) {
            aim(icon, under.at(-1)!.worldPosition);
            // Drawing from an icon again replaces its earlier answer, and a release beside the
            // right icons removes it.
            joined.set(icon, isPartner);
          } else part(icon);
          options.endCallback?.(event, icon);
          if (joined.size === left.length) judge(event);
        },
      });
    }
  };
