/*
 * Adds collider tests and body control to a level component. The geometry comes from the shared
 * collider helpers, while the other methods act on physics bodies, joints and animations.
 * Resetting a vehicle takes two steps, one at once and one scheduled, and hiding a node leaves a
 * mark in its data.
 */
import { animate, blink, Component, type Node, type Point, polygonsMeet, set } from '#engine';
import { Collider, PolygonCollider, physics, type WheelJoint } from '#engine/physics';
import { Log } from '#framework';
import type { Class } from '../mixin.ts';
import { change_to_world_points, WriteLevel_Utils_Collider } from './WriteLevel_Utils_Collider.ts';

type ColliderType = abstract new () => Collider;

interface Vehicle {
  position?: Point;
  /** By default the level's nodes "role", "wheel1" and "wheel2". */
  role?: Node;
  wheel_left?: Node;
  wheel_right?: Node;
}

declare global {
  interface NodeData {
    will_hide?: boolean;
  }
}

/** Holds a body where it is, whatever pushes it. */
class PositionPin extends Component {
  /**
   * Null means that the node moves freely; opening stores the place to hold, closing clears it.
   */
  #position: Point | null = null;

  open_update_body(): void {
    this.#position = this.node.position;
  }
  close_update_body(): void {
    this.#position = null;
  }
  /**
   * Runs after the frame's updates, so the stored place overrides movement made earlier in the
   * frame.
   */
  lateUpdate(): void {
    if (this.#position) this.node.position = this.#position;
  }
}

/** Colliders and bodies. */
export const Bodies = <B extends Class<Component>>(Base: B) =>
  class extends Base {
    readonly get_collider_world_points = WriteLevel_Utils_Collider.getColliderWorldPoints;
    readonly expandPoints = WriteLevel_Utils_Collider.expandPoints;
    readonly change_to_world_points = change_to_world_points;

    /**
     * Naming one type uses it for both nodes. If either lacks its collider, that is logged and
     * counts as no intersection.
     */
    check_intersection_2(a: Node, b: Node, typeA: ColliderType = PolygonCollider, typeB = typeA): boolean {
      const [first, second] = [a.getComponent(typeA), b.getComponent(typeB)];
      if (first && second) return this.check_intersection_by_collider(first, second);
      Log.log(' 找不到', first, second, a.name, b.name);
      return false;
    }
    check_intersection_by_collider(a: Collider, b: Collider): boolean {
      return polygonsMeet(this.get_collider_world_points(a), this.get_collider_world_points(b));
    }

    addScript_update_position(node: Node): PositionPin {
      return node.addComponent(PositionPin);
    }

    /** Brakes a vehicle, and a frame later sets it down at rest. */
    recover_role({ position = { x: 0, y: 0 }, ...given }: Vehicle = {}): void {
      const own = (name: string) => Reflect.get(this, name) as Node;
      const { role = own('role'), wheel_left = own('wheel1'), wheel_right = own('wheel2') } = given;
      const parts = [role, wheel_left, wheel_right];
      const brake = (isOn: boolean) => {
        // Both wheels need a wheel joint and all three parts need a body, or this throws.
        for (const wheel of [wheel_left, wheel_right]) (wheel.getComponent('WheelJoint') as WheelJoint).motor = !isOn;
        for (const part of parts) physics.bodyOf(part)!.linearDamping = isOn ? 100 : 0;
      };
      brake(true);
      this.scheduleOnce(() => {
        role.angle = 0;
        for (const part of parts) {
          part.position = position;
          // Speed is cleared while the damping is still 100; only then does `brake(false)` set
          // damping to 0 and turn the motors on again.
          physics.bodyOf(part)!.velocity = { x: 0, y: 0 };
        }
        brake(false);
      });
    }

    /** Out of the physical world at once, and then out of sight. */
    show_blink_and_hide(node: Node): void {
      // The mark is never taken back here, so repeated calls, as from several contacts, neither
      // destroy the parts twice nor restart the blinking.
      if (node.data.will_hide) return;
      node.data.will_hide = true;
      // The node may have no body, hence the optional call.
      for (const part of [...node.getComponents(Collider), physics.bodyOf(node)]) part?.destroy();
      animate(node, blink(0.2, 2), set({ active: false }));
    }
  };
