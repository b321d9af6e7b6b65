import type { Joint as Made } from 'planck';
import { settings, withSettings } from '../component.ts';
import type { Point } from '../geometry.ts';
import type { Node } from '../node.ts';
import { Body } from './body.ts';
import { Part } from './part.ts';
import { physics } from './physics.ts';

export const centre = { x: 0, y: 0 };

/** Holds its node's body to that of another node. Both can be changed while the world runs. */
export abstract class Joint extends withSettings(Part, {
  to: null as Node | null,
  /** Where it holds its own node, in that node's space. */
  anchor: null as Point | null,
  /** Where it holds the other one, in that one's space. */
  toAnchor: null as Point | null,
}) {
  static settings = settings({ to: 'node' });
  readonly rank = 2;
  #made: Made | null = null;

  build(): boolean {
    this.release();
    if (!this.to?.isValid) return true;
    const [own, other] = [this.node, this.to].map(node => node.getComponent(Body));
    if (!own?.made || !other?.made) return false;
    this.#made = physics.world!.createJoint(this.make(own, other));
    this.#made!.setUserData(this);
    own.made.setAwake(true);
    return true;
  }
  release(): void {
    if (this.#made) physics.world!.destroyJoint(this.#made);
    this.#made = null;
  }

  protected abstract make(own: Body, other: Body): Made;
}
