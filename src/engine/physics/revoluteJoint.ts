import { RevoluteJoint as Made } from 'planck';
import type { Body } from './body.ts';
import { centre, Joint } from './joint.ts';

/** A screw: its node turns about a point of the other one, by default that one's centre. */
export class RevoluteJoint extends Joint {
  protected make(own: Body, other: Body): Made {
    const there = this.toAnchor ?? centre;
    const here = this.anchor ?? own.node.toLocal(other.node.toWorld(there));
    return new Made({
      bodyA: own.made!,
      bodyB: other.made!,
      localAnchorA: own.toBody(here),
      localAnchorB: other.toBody(there),
    });
  }
}
