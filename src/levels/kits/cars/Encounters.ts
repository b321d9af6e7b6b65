/*
 * Decides a meeting between a driving car and an enemy by their levels, and shows the outcome
 * through one shared portal. check_collision_enemy halts the column, then either recruit brings
 * the beaten enemy over as a follower or recruit_arr turns the whole column into the other look
 * before the level is lost. Both pass through #swallow, which calls back with the exit point once
 * the bodies are gone, and both close the portal themselves.
 */
import { animate, by, type Node, type Point, stopAnimations, to } from '#engine';
import { Log, plus } from '#framework';
import type { Class } from '../../mixins/mixin.ts';
import { WriteLevel_Utils_DragonBones } from '../../mixins/skeletons/WriteLevel_Utils_DragonBones.ts';
import type { Driven } from './Driving.ts';
import { followersOf, rowOf, show } from './Followers.ts';
import { beats, levelAfter } from './routes.ts';

const { playOnceX, playLoopX } = WriteLevel_Utils_DragonBones;
/**
 * Seconds for each step at the portal. Movements and the timers beside them share it, so they end
 * together.
 */
const beat = 0.3;

/** What is seen of a car; a follower is all picture. */
const bodyOf = (node: Node): Node => {
  let body = node;
  node.walk(({ name, parent, isValid }) => name === 'wrapper' && isValid && (body = parent!));
  return body;
};

/**
 * A speed of 0 holds the route where it is, and 1 lets it go on from there.
 */
const setGoing = (leader: Node, isGoing: boolean): void => {
  for (const node of [leader, ...followersOf(leader)]) {
    if (node.data.actionObj) node.data.actionObj.speed = isGoing ? 1 : 0;
    if (isGoing) show(node, 'run');
    else show(node, 'idle', 'playOnce');
  }
};

/** A car with a level meets another: the weaker goes through a portal and comes out on the stronger's side. */
export const Encounters = <B extends Class<Driven>>(Base: B) =>
  class extends Base {
    off_portal_action = false;

    check_collision_enemy(own: Node, seat: Node): void {
      // The colliding node must lie exactly four levels below its car, and the seat directly below
      // the enemy.
      const [car, other] = [own.parent!.parent!.parent!.parent!, seat.parent!];
      const leader = car.data.driver ?? car.find('white_sheep')!;
      if (!this.off_portal_action) setGoing(leader, false);
      if (beats(Number(rowOf(car)!.level), `${rowOf(other)!.level}`)) return this.recruit(car, other, leader);
      // The followers are lost along with their car.
      this.recruit_arr([car, ...followersOf(leader)], 'black_sheep', leader, () => {
        this.clearAllData(0);
        this.gameFail();
        this.replayLevel_delayed(1);
      });
    }

    recruit(car: Node, other: Node, leader: Node): void {
      const [row, otherRow, body] = [rowOf(car)!, rowOf(other)!, bodyOf(other)];
      // Read before the level is set to 0, as levelAfter needs the old value once the portal has
      // played.
      const met = `${otherRow.level}`;
      otherRow.level = 0;
      this.#swallow([body], exit => {
        body.parent!.destroy();
        const follower = this.create_car_2('white_sheep', exit);
        animate(follower, by(beat, { x: -50 }), () => {
          this.#closePortal();
          row.level = levelAfter(Number(row.level), met);
          // The follower joins before setGoing, so that it starts to run with the rest.
          this.addFollower(leader, follower);
          setGoing(leader, true);
        });
      });
    }
    recruit_arr(nodes: readonly Node[], look: string, leader: Node, done?: () => void): void {
      const bodies = nodes.map(bodyOf);
      for (const node of [leader, ...bodies]) stopAnimations(node);
      // Measured before the portal draws the bodies in, so each newcomer can glide to where its
      // forerunner stood.
      const places = bodies.map(body => this.convertToNodeAR(body, this.teammate));
      this.#swallow(bodies, exit => {
        for (const position of places) animate(this.create_car_2(look, exit), to(beat, { position }));
        animate(this, beat, () => {
          this.#closePortal();
          done?.();
        });
      });
    }

    /** Tells where in the world they come out again. */
    #swallow(bodies: Node[], gone: (exit: Point) => void): void {
      const { portal } = this;
      const mouth = plus(bodies[0].worldPosition, { x: 50, y: 50 });
      const finish = () => gone(plus(mouth, { x: 0, y: -25 }));
      portal.worldPosition = mouth;
      // Without the portal the bodies shrink to nothing and the callback runs at once, before this
      // method returns.
      if (this.off_portal_action) {
        for (const body of bodies) body.scale = 0;
        return finish();
      }
      const spin = () => {
        Log.pLog('传送门开启中');
        for (const body of bodies)
          this.absorbAction({ elementNode: body, dt: beat, movePos: body.parent!.toLocal(mouth) });
        animate(this, beat, finish);
      };
      portal.active = true;
      // Once the gate has appeared it idles for 0.3 seconds and draws the bodies in for another
      // 0.3, so they come out 0.6 seconds later.
      playOnceX(this.#gate, 'appear', () => {
        playLoopX(this.#gate, 'idle');
        animate(this, beat, spin);
      });
    }
    #closePortal(): void {
      // A portal that was skipped isn't active and has nothing to close.
      if (this.portal.active) playOnceX(this.#gate, 'close', () => (this.portal.active = false));
    }
    get #gate(): Node {
      return this.portal.child('dragon_sprite')!;
    }
  };
