/*
 * Passes a node's four contact events on to optional callbacks. Listeners are registered on load
 * and removed on destruction, with the component as receiver. Each callback is looked up when its
 * event arrives, so it may be set, swapped or cleared after loading.
 */
import { Component } from '#engine';
import type { Collider, Contact } from '#engine/physics';

export type ContactCallback = (contact: Contact, own: Collider, other: Collider) => void;

const events = {
  onBeginContact: 'contact-begin',
  onEndContact: 'contact-end',
  onPreSolve: 'contact-solve',
  onPostSolve: 'contact-solved',
} as const;

export type ContactCallbacks = Partial<Record<keyof typeof events, ContactCallback>>;

/** Hands what its node's body touches to the callbacks that are set on it. */
export class WriteLevel_Utils_Contact extends Component {
  onBeginContact?: ContactCallback;
  onEndContact?: ContactCallback;
  onPreSolve?: ContactCallback;
  onPostSolve?: ContactCallback;

  onLoad(): void {
    for (const [callback, event] of Object.entries(events))
      this.node.on(
        event,
        (...args: Parameters<ContactCallback>) => this[callback as keyof typeof events]?.(...args),
        this,
      );
  }
  onDestroy(): void {
    this.node.offReceiver(this);
  }
}

/** The same, with all four at once. */
export class WriteLevel_PhysicalListener extends WriteLevel_Utils_Contact {
  /**
   * The order is begin, end, pre-solve, post-solve. A callback left out becomes undefined, which
   * also clears one set earlier.
   */
  initialize(...callbacks: (ContactCallback | undefined)[]): void {
    [this.onBeginContact, this.onEndContact, this.onPreSolve, this.onPostSolve] = callbacks;
  }
}
