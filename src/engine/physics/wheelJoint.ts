import { WheelJoint as Made } from 'planck';
import { withSettings } from '../component.ts';
import type { Body } from './body.ts';
import { centre, Joint } from './joint.ts';

/** Its node is a wheel of the other one: it turns freely, and is sprung along an axis. */
export class WheelJoint extends withSettings(Joint, {
  /** In the other node's space. */
  axis: { x: 0, y: 1 },
  frequency: 2,
  dampingRatio: 0.7,
  motor: false,
  /** The motor's, in degrees a second, counter-clockwise. */
  speed: 0,
  /** The most that the motor can do; by default anything. */
  torque: Number.POSITIVE_INFINITY,
}) {
  protected make(own: Body, other: Body): Made {
    const here = this.anchor ?? centre;
    const axis = other.toBody(this.axis);
    const length = Math.hypot(axis.x, axis.y);
    return new Made({
      bodyA: other.made!,
      bodyB: own.made!,
      localAnchorA: other.toBody(this.toAnchor ?? other.node.toLocal(own.node.toWorld(here))),
      localAnchorB: own.toBody(here),
      localAxisA: { x: axis.x / length, y: axis.y / length },
      frequencyHz: this.frequency,
      dampingRatio: this.dampingRatio,
      enableMotor: this.motor,
      motorSpeed: (this.speed * Math.PI) / 180,
      maxMotorTorque: this.torque,
    });
  }
}
