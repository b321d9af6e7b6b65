import { CircleShape, type Body as Made, PolygonShape, type Shape } from 'planck';
import { withSettings } from '../component.ts';
import type { Point } from '../geometry.ts';
import { CircleCollider } from './circleCollider.ts';
import type { Collider } from './collider.ts';
import { splitConvex } from './convex.ts';
import type { Joint } from './joint.ts';
import { Part } from './part.ts';
import { physics } from './physics.ts';
import { type Place, placeOf } from './place.ts';
import { openWorld } from './world.ts';

const degrees = 180 / Math.PI;

/** What a body is to do before the next step. */
interface Asked {
  velocity?: Point;
  spin?: number;
  force?: Point;
  awake?: boolean;
}

/** Lets its node fall, swing and bump; the node's colliders give it its shape. */
export class Body extends withSettings(Part, {
  type: 'dynamic' as 'dynamic' | 'static' | 'kinematic',
  /** Groups pass through each other where `physics.ignore` says so. */
  group: '',
  /** Bodies of different layers pass through each other; those without one meet all. */
  layer: '',
  gravityScale: 1,
  linearDamping: 0,
  angularDamping: 0,
  fixedRotation: false,
  /** However fast, it doesn't pass through another moving body. */
  bullet: false,
}) {
  readonly rank = 0;
  made: Made | null = null;
  declare place: Place;
  #asked: Asked = {};
  #filter = '';
  /** The node's width and height in the world for each unit of its own, and the area. */
  #size = [0, 0, 0];

  onMade(): void {
    this.place = placeOf(this.node);
  }

  /** Design units a second. */
  get velocity(): Point {
    const { x, y } = this.#asked.velocity ?? this.made?.getLinearVelocity() ?? { x: 0, y: 0 };
    return { x, y };
  }
  set velocity({ x, y }: Point) {
    this.#ask({ velocity: { x, y } });
  }
  /** Degrees a second, counter-clockwise. */
  get angularVelocity(): number {
    return this.#asked.spin ?? (this.made?.getAngularVelocity() ?? 0) * degrees;
  }
  set angularVelocity(spin: number) {
    this.#ask({ spin });
  }
  /** A body that has come to rest sleeps until something touches it. */
  get awake(): boolean {
    return this.#asked.awake ?? this.made?.isAwake() ?? false;
  }
  set awake(awake: boolean) {
    this.#ask({ awake });
  }
  /** Pushes at the centre during the next step; a body weighs its area times its density. */
  push(force: Point, wakes = true): void {
    if (!wakes && !this.awake) return;
    const { x, y } = this.#asked.force ?? { x: 0, y: 0 };
    this.#ask({ force: { x: x + force.x, y: y + force.y } });
  }
  #ask(what: Asked): void {
    Object.assign(this.#asked, what);
    this.changed();
  }

  /** The joints that hold it now, its own and those of others. */
  get joints(): Joint[] {
    physics.settle();
    return this.#joints;
  }
  get #joints(): Joint[] {
    const joints: Joint[] = [];
    for (let edge = this.made?.getJointList(); edge; edge = edge.next) joints.push(edge.joint!.getUserData() as Joint);
    return joints;
  }

  build(): boolean {
    const { type, gravityScale, linearDamping, angularDamping, fixedRotation, bullet } = this;
    if (!this.made) {
      this.made = this.place.body = physics.world!.createBody({ userData: this });
      physics.places.add(this.place);
      this.place.look(physics.turn);
      this.goToNode();
    }
    const { made } = this;
    made.setType(type);
    made.setGravityScale(gravityScale);
    made.setLinearDamping(linearDamping);
    made.setAngularDamping(angularDamping);
    made.setFixedRotation(fixedRotation);
    made.setBullet(bullet);
    const filter = `${this.group}/${this.layer}`;
    if (filter !== this.#filter)
      for (let fixture = made.getFixtureList(); fixture; fixture = fixture.getNext()) fixture.refilter();
    this.#filter = filter;
    const { velocity, spin, awake, force } = this.#asked;
    this.#asked = {};
    if (velocity) made.setLinearVelocity(velocity);
    if (spin !== undefined) made.setAngularVelocity(spin / degrees);
    if (awake !== undefined) made.setAwake(awake);
    if (force) made.applyForceToCenter(force);
    return true;
  }
  release(): void {
    if (!this.made) return;
    for (const joint of this.#joints) {
      joint.release();
      joint.changed();
    }
    physics.world!.destroyBody(this.made);
    physics.places.delete(this.place);
    this.made = this.place.body = null;
    this.#size = [0, 0, 0];
  }

  /** In place of the one that it had from this collider. */
  takeShape(collider: Collider): void {
    this.dropShape(collider);
    if (!this.made || collider.plain) return;
    const { density, friction, restitution, sensor: isSensor } = collider;
    for (const shape of this.#shapesOf(collider)) {
      const fixture = this.made.createFixture(shape, { density, friction, restitution, isSensor, userData: collider });
      fixture.shouldCollide = other => physics.meet(this, other.getBody().getUserData() as Body);
    }
  }
  dropShape(collider: Collider): void {
    for (let fixture = this.made?.getFixtureList(); fixture; ) {
      const next = fixture.getNext();
      if (fixture.getUserData() === collider) this.made!.destroyFixture(fixture);
      fixture = next;
    }
  }
  #shapesOf(collider: Collider): Shape[] {
    if (collider instanceof CircleCollider)
      return [new CircleShape(this.toBody(collider.offset), collider.reach * this.scale)];
    return collider.outlines
      .flatMap(outline => splitConvex(outline.map(point => this.toBody(point))))
      .map(piece => new PolygonShape(piece));
  }

  /** After its node was moved. */
  goToNode(): void {
    this.place.isAhead = false;
    const { a, b, c, d, tx, ty } = this.place.world;
    const made = this.made!;
    made.setTransform({ x: tx, y: -ty }, Math.atan2(-b, a));
    // what rested on it or hung from it would sleep on in the air
    for (let edge = made.getContactList(); edge; edge = edge.next) edge.other!.setAwake(true);
    for (let edge = made.getJointList(); edge; edge = edge.next) edge.other!.setAwake(true);
    const size = [Math.hypot(a, b), Math.hypot(c, d), a * d - b * c];
    if (size.every((length, i) => Math.abs(length - this.#size[i]) < 1e-6)) return;
    this.#size = size;
    for (const part of this.node.components) if (part instanceof Part && part !== this) part.changed();
    for (const joint of this.#joints) joint.changed();
  }

  /** How much larger the node is in the world. */
  get scale(): number {
    return this.#size[0];
  }
  /** From the node's space to the body's, which is neither scaled nor mirrored. */
  toBody({ x, y }: Point): Point {
    const { a, b, c, d } = this.place.world;
    return this.made!.getLocalVector({ x: a * x - c * y, y: d * y - b * x });
  }
}

physics.solids = { Body, openWorld };
// it may have been asked for already
physics.settle();
