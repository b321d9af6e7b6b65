import { Component, type SettingKind, settings } from '../component.ts';
import { physics } from './physics.ts';

/** A body, a collider or a joint. What changes in it takes effect before the next step. */
export abstract class Part extends Component {
  /** Bodies are brought up to date first (0), then colliders (1), then joints (2). */
  abstract readonly rank: 0 | 1 | 2;
  /** Where `withSettings` keeps them. */
  readonly values: Record<string, unknown> = {};

  onEnable(): void {
    physics.parts.add(this);
    this.apply();
  }
  onDisable(): void {
    physics.parts.delete(this);
    this.apply();
  }

  /** Needed only after a change inside a setting, such as a point of an outline. */
  apply(): void {
    physics.changed(this);
  }

  /** Makes it in the physical world, or brings it up to date there. False: it waits for something else. */
  abstract build(): boolean;
  /** Takes it out of the physical world. */
  abstract release(): void;
}

/** A base class with these settings, given with their defaults; a change to one is a change to the part. */
export const withSettings = <Base extends Part, Own extends object>(base: abstract new () => Base, own: Own) => {
  abstract class Settled extends (base as abstract new () => Part) {
    static settings = settings(...Object.keys(own));
    constructor() {
      super();
      Object.assign(this.values, structuredClone(own));
    }
  }
  for (const name of Object.keys(own))
    Object.defineProperty(Settled.prototype, name, {
      get(this: Part) {
        return this.values[name];
      },
      set(this: Part, value: unknown) {
        this.values[name] = value;
        this.apply();
      },
    });
  return Settled as unknown as (abstract new () => Base & Own) & { settings: Record<string, SettingKind> };
};
