import { DistanceJoint as Made } from 'planck';
import { withSettings } from '../component.ts';
import type { Body } from './body.ts';
import { centre, Joint } from './joint.ts';

/** A rod between two points, by default the centres; with a frequency, a spring. */
export class DistanceJoint extends withSettings(Joint, {
  /** By default as far as they are from each other. */
  length: null as number | null,
  /** How often the spring swings in a second. */
  frequency: 0,
  /** 0 swings for ever, 1 doesn't swing. */
  dampingRatio: 0,
}) {
  protected make(own: Body, other: Body): Made {
    return new Made({
      bodyA: own.made!,
      bodyB: other.made!,
      localAnchorA: own.toBody(this.anchor ?? centre),
      localAnchorB: other.toBody(this.toAnchor ?? centre),
      length: this.length === null ? undefined : this.length * own.scale,
      frequencyHz: this.frequency,
      dampingRatio: this.dampingRatio,
    });
  }
}
