/*
 * Extends a level class with stateless helpers for room scripts. Flags are written on the level
 * itself and occupancy marks into a node's `data`, so both live as long as their owner. The
 * geometric helpers bring a node's place into another parent's coordinates before using it, or
 * compare boxes in world space.
 */
import { animate, type Box, copy, Node, type Point, set, type TouchEvent, to } from '#engine';
import { isCrossing, isInBox, Log } from '#framework';
import type { LevelJeftBase } from '../../base/LevelJeftBase.ts';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_DragonBones as bones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';

type Then = () => void;

/** Small tools for the scripts of rooms: flags, marks, fades, figures and places. */
export const RoomTools = <B extends Class<LevelJeftBase>>(Base: B) =>
  class extends Base {
    /** The level's own member of that name. */
    getV(name: string): unknown {
      const value = Reflect.get(this, name);
      Log.log('getV', name, value);
      return value;
    }
    /**
     * Writes by name with no check that the member exists: an unknown name simply creates it.
     */
    openV(name: string): void {
      Log.log('openV', name, true);
      Reflect.set(this, name, true);
    }
    closeV(name: string): void {
      Log.log('closeV', name, false);
      Reflect.set(this, name, false);
    }

    /**
     * A node that was never marked has no `_occupy`, and `!!` turns that into false, so it counts
     * as free.
     */
    isOccupy(node: Node): boolean {
      Log.log('isOccupy', node.name);
      return !!node.data._occupy;
    }
    openOccupy(node: Node): void {
      Log.log('openOccupy', node.name);
      node.data._occupy = true;
    }
    closeOccupy(node: Node): void {
      Log.log('closeOccupy', node.name);
      node.data._occupy = false;
    }

    fadeInFun(node: Node, then?: Then, seconds = 0.15): void {
      Object.assign(node, { active: true, opacity: 0 });
      animate(node, to(seconds, { opacity: 255 }), then ?? 0);
    }
    fadeOutFun(node: Node, then?: Then, seconds = 0.15): void {
      Object.assign(node, { active: true, opacity: 255 });
      // Opacity returns to 255 before the node is switched off, so setting `active` alone shows it
      // fully next time. `then` runs once the node is inactive.
      animate(node, to(seconds, { opacity: 0 }), set({ opacity: 255 }), () => {
        node.active = false;
        then?.();
      });
    }

    playBonesLoopX(figure: Node, animation: string, wait = 0.5, then?: Then): void {
      bones.playLoopXByTimeCb(figure, animation, wait, then);
    }
    playBonesOnceX(figure: Node, animation: string, times = 1, then?: Then): void {
      bones.playOnceXByCountCb(figure, animation, times, then);
    }
    /** A loop calls `then` after each round. */
    playAnim(figure: Node, animation: string, mode?: string, then?: Then): void {
      bones[mode === 'loop' ? 'playLoopX' : 'playOnceX'](figure, animation, then);
    }
    getSkeNode(node: Node, name = ''): Node | null {
      return node.child(name) ?? node.children[0] ?? null;
    }

    /**
     * Sideways has to win clearly: a delta of (12, 10) gives 'Y' because 12 is not above 13, while
     * (14, 10) gives 'X'. No movement at all also gives 'Y'.
     */
    judgeMoveXOrY({ touch: { delta } }: TouchEvent): 'X' | 'Y' {
      return Math.abs(delta.x) > 1.3 * Math.abs(delta.y) ? 'X' : 'Y';
    }
    /**
     * A node given as `place` is converted into the parent's coordinates; a point is used as it
     * is, so it must already be in them.
     */
    createNodeTemp(template: Node, parent: Node, place: Node | Point): Node {
      const position = place instanceof Node ? this.convertToNodeAR(place, parent) : place;
      return Object.assign(copy(template), { parent, position });
    }
    /** Where `node` has to stand to lie on `target`. */
    changeToPos(target: Node | null, node: Node | null, apply = true): Point {
      const position = this.convertToNodeAR(node && target, node?.parent ?? undefined);
      if (apply && node && target) node.position = position;
      return position;
    }
    /**
     * The point is compared with a world box, so a plain `Box` has to be in world coordinates too.
     */
    checkPointIsInRect(world: Point, area: Node | Box): boolean {
      return isInBox(world, area instanceof Node ? area.worldBox : area);
    }
    checkCollider(a: Node, b: Node): boolean {
      return isCrossing(a.worldBox, b.worldBox);
    }
  };
