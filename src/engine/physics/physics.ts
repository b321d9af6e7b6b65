import type { World } from 'planck';
import type { Point } from '../geometry.ts';
import { guarded } from '../log.ts';
import { loop } from '../loop.ts';
import type { Node } from '../node.ts';
import type { Body } from './body.ts';
import type { Collider } from './collider.ts';
import type { Part } from './part.ts';
import type { Place } from './place.ts';

const step = 1 / 60;

/** The physical world: y up, in design units and degrees. It is off until asked for. */
class Physics {
  /** Who imports `Body` or a joint brings these, and the library with them; for outlines alone there is no world. */
  solids: { Body: new () => Body; openWorld(): World } | null = null;
  /** All that are enabled, whether the world is on or off. */
  readonly parts = new Set<Part>();
  world: World | null = null;
  /** Those of all bodies in the world. */
  readonly places = new Set<Place>();
  /** Counts the looks at where nodes stand. */
  turn = 1;
  #isOn = false;
  #isBusy = false;
  /** Seconds that the world owes, or has run ahead. */
  #late = 0;
  #changed = [new Set<Part>(), new Set<Part>(), new Set<Part>()] as const;
  #apart = new Set<string>();
  #stop = () => {};

  get isOn(): boolean {
    return this.#isOn;
  }
  /** Turned off in a contact callback, it ends after the step. Turned on again, everything begins at rest. */
  set isOn(on: boolean) {
    this.#isOn = on;
    this.settle();
  }

  bodyOf(node: Node): Body | null {
    return this.solids && node.getComponent(this.solids.Body);
  }
  /** Gives the node a body, if it has none. */
  embody(node: Node): Body {
    if (!this.solids) throw new Error(`"${node.name}" can't get a body: nothing on the scene has one`);
    return this.bodyOf(node) ?? node.addComponent(this.solids.Body);
  }

  /** From now on the bodies of these two groups, or of one, pass through each other. */
  ignore(group: string, other = group): void {
    this.#apart.add(`${group}/${other}`).add(`${other}/${group}`);
  }
  meet(a: Body, b: Body): boolean {
    return (!a.layer || !b.layer || a.layer === b.layer) && !this.#apart.has(`${a.group}/${b.group}`);
  }

  /** The first collider on the way; one that holds the start doesn't count. */
  ray(from: Point, to: Point): { collider: Collider; point: Point; normal: Point } | null {
    this.#look();
    let hit: ReturnType<Physics['ray']> = null;
    this.world?.rayCast(from, to, (fixture, { x, y }, normal, fraction) => {
      hit = { collider: fixture.getUserData() as Collider, point: { x, y }, normal: { x: normal.x, y: normal.y } };
      return fraction;
    });
    return hit;
  }

  colliderAt(point: Point): Collider | null {
    this.#look();
    let found: Collider | null = null;
    this.world?.queryAABB({ lowerBound: point, upperBound: point }, fixture => {
      if (fixture.testPoint(point)) found = fixture.getUserData() as Collider;
      return !found;
    });
    return found;
  }

  changed(part: Part): void {
    if (this.world) this.#changed[part.rank].add(part);
  }

  /** Carries out what has changed in the parts; during a step, that waits for its end. */
  settle(): void {
    if (this.#isBusy) return;
    this.#isBusy = true;
    this.turn++;
    if (this.#isOn && !this.world && this.solids) this.#open(this.solids.openWorld());
    if (!this.#isOn && this.world) this.#close();
    for (const parts of this.#changed)
      for (const part of parts) {
        let isDone = true;
        guarded(`${part.constructor.name}.build`, () => {
          if (part.stage.enabled) isDone = part.build();
          else part.release();
        });
        if (isDone) parts.delete(part);
      }
    this.#isBusy = false;
  }

  #open(world: World): void {
    this.world = world;
    this.#late = 0;
    this.#stop = loop.everyFrame(dt => this.#run(dt));
    for (const part of this.parts) this.changed(part);
  }

  #close(): void {
    this.#stop();
    for (const parts of [this.parts, ...this.#changed]) for (const part of parts) part.release();
    for (const parts of this.#changed) parts.clear();
    this.world = null;
  }

  #run(dt: number): void {
    // rounded, so that a screen with 60 pictures a second gets one step for each
    for (this.#late += dt; this.#late > step / 2; this.#late -= step) {
      this.#look();
      if (!this.world) return;
      this.#isBusy = true;
      this.world.step(step);
      this.#isBusy = false;
      this.turn++;
      for (const place of this.places) place.follow(this.turn);
    }
  }

  /** Brings everything up to date with its nodes and settings. */
  #look(): void {
    this.settle();
    if (this.#isBusy) return;
    this.turn++;
    for (const place of this.places) {
      place.look(this.turn);
      if (place.isAhead) (place.body!.getUserData() as Body).goToNode();
    }
    this.settle();
  }
}

export const physics = new Physics();
