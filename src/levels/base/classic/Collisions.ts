/*
 * Offers two separate ways to notice contact, each with its own switch. The physical world is
 * switched by a flag on the shared `physics` object and reports through a listener on the node.
 * Overlaps of plain colliders are switched by a flag on the level, which a watch on the node reads
 * each frame before it compares the new overlaps with the last ones.
 */
import { Component, type Node } from '#engine';
import { Collider, physics } from '#engine/physics';
import type { Class } from '../../mixins/mixin.ts';
import { type ContactCallbacks, WriteLevel_PhysicalListener } from '../../mixins/physics/WriteLevel_Utils_Contact.ts';

type Entered = (other: Collider, own: Collider) => void;

/** Looks each frame what has come to overlap its node's colliders, among those that have no part in a body. */
class OverlapWatch extends Component {
  level = { isCollisionOn: false };
  entered: Entered = () => {};
  #overlapping = new Set<Collider>();

  lateUpdate(): void {
    // While switched off the old set is kept, so an overlap that outlasts the break isn't reported
    // again.
    if (!this.level.isCollisionOn) return;
    const before = this.#overlapping;
    const colliders = this.node.getComponents(Collider).filter(own => own.enabled);
    // Built anew, so whatever has moved away drops out and counts as new when it returns.
    this.#overlapping = new Set();
    // Goes over a copy, since a callback may add or remove colliders.
    for (const other of [...physics.parts]) {
      if (!(other instanceof Collider && other.plain) || other.node === this.node) continue;
      // One own collider is enough: the other is reported once, even if it meets several.
      const own = colliders.find(collider => collider.meets(other));
      if (own) this.#overlapping.add(other);
      if (own && !before.has(other)) this.entered(other, own);
    }
  }
}

/** The physical world, and overlaps of plain colliders beside it. */
export const Collisions = <B extends Class>(Base: B) =>
  class extends Base {
    isCollisionOn = false;

    openCollisionManager(): void {
      this.isCollisionOn = true;
    }
    closeCollisionManager(): void {
      this.isCollisionOn = false;
    }
    addCollisionScript({ elementNode, onCollisionEnter }: { elementNode: Node; onCollisionEnter: Entered }): Component {
      // Hands over the level itself and not the flag's value, so that later switching reaches the
      // watch.
      return elementNode.addComponent(OverlapWatch, { level: this, entered: onCollisionEnter });
    }

    openPhysics(): void {
      physics.isOn = true;
    }
    closePhysics(): void {
      physics.isOn = false;
    }
    addScriptV2({ node, ...callbacks }: { node: Node } & ContactCallbacks): WriteLevel_PhysicalListener {
      return node.addComponent<WriteLevel_PhysicalListener>(WriteLevel_PhysicalListener, callbacks);
    }
  };
