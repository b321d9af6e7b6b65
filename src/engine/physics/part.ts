import { Component } from '../component.ts';
import { physics } from './physics.ts';

/** A body, a collider or a joint. What changes in it takes effect before the next step. */
export abstract class Part extends Component {
  /** Bodies are brought up to date first (0), then colliders (1), then joints (2). */
  abstract readonly rank: 0 | 1 | 2;

  onEnable(): void {
    physics.parts.add(this);
    this.changed();
  }
  onDisable(): void {
    physics.parts.delete(this);
    this.changed();
  }

  /** By hand only after a change inside a setting, such as a point of an outline. */
  changed(): void {
    physics.changed(this);
  }

  /** Makes it in the physical world, or brings it up to date there. False: it waits for something else. */
  abstract build(): boolean;
  /** Takes it out of the physical world. */
  abstract release(): void;
}
