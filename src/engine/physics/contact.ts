import type { Contact as Touching, World } from 'planck';
import type { Collider } from './collider.ts';

/**
 * Two colliders that touch, from their first touch until they part. The nodes of both hear of it, each by the events
 * "contact-begin", "contact-end" and, around each step in which they press on each other, "contact-solve" and
 * "contact-solved". Listeners get the contact, the node's own collider and the other one.
 */
export class Contact {
  isRefused = false;
  /** How many pairs of their pieces touch. */
  pairs = 0;

  /** The two pass through each other until they have parted. */
  refuse(): void {
    this.isRefused = true;
  }
}

/** The two colliders, and what is known of them since they met. */
const read = (touching: Touching): [Collider, Collider, Contact | undefined] => {
  const a = touching.getFixtureA().getUserData() as Collider;
  const b = touching.getFixtureB().getUserData() as Collider;
  return [a, b, a.contacts.get(b)];
};

const tellBoth = (event: string, contact: Contact, a: Collider, b: Collider): void => {
  a.node.emit(event, contact, a, b);
  b.node.emit(event, contact, b, a);
};

export const reportContacts = (world: World): void => {
  world.on('begin-contact', touching => {
    const [a, b, contact = new Contact()] = read(touching);
    if (contact.pairs++) return;
    a.contacts.set(b, contact);
    b.contacts.set(a, contact);
    tellBoth('contact-begin', contact, a, b);
  });
  world.on('end-contact', touching => {
    const [a, b, contact] = read(touching);
    if (!contact || --contact.pairs) return;
    a.contacts.delete(b);
    b.contacts.delete(a);
    tellBoth('contact-end', contact, a, b);
  });
  world.on('pre-solve', touching => {
    const [a, b, contact] = read(touching);
    tellBoth('contact-solve', contact!, a, b);
    // the library forgets it after each step
    if (contact!.isRefused) touching.setEnabled(false);
  });
  world.on('post-solve', touching => {
    const [a, b, contact] = read(touching);
    tellBoth('contact-solved', contact!, a, b);
  });
};
