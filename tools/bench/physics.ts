/** 100 planks that swing on a screw each, every one tied to two others: by our physics or by bare planck. */
import { Container } from 'pixi.js';
import { Box, DistanceJoint as PlanckDistance, RevoluteJoint as PlanckRevolute, World } from 'planck';
import { loop, Node } from '#engine';
import { Body, BoxCollider, DistanceJoint, physics, RevoluteJoint } from '#engine/physics';

/**
 * Two builders answer the same three calls, so `run` can put one scene on either physics and
 * compare like with like. It first hangs the whole grid, then ties the planks, because a tie needs
 * both of its ends, and then calls `frame` once for each animation frame. What `hang` returns is
 * opaque to `run`, which only hands it back to `tie` of the same bench.
 */
interface Bench {
  /** Answers a plank that hangs on a screw by its left end. */
  hang(x: number, y: number): unknown;
  tie(plank: unknown, other: unknown): void;
  frame(): void;
}

const ours = (): Bench => {
  physics.isOn = true;
  return {
    hang(x, y) {
      const screw = new Node();
      screw.position = { x: x - 70, y };
      screw.addComponent(Body, { type: 'static' });
      loop.root.addChild(screw);
      const plank = new Node();
      plank.position = { x, y };
      plank.setSize(160, 30);
      plank.addComponent(Body);
      plank.addComponent(BoxCollider);
      plank.addComponent(RevoluteJoint, { to: screw });
      return loop.root.addChild(plank);
    },
    tie: (plank, other) => (plank as Node).addComponent(DistanceJoint, { to: other as Node, frequency: 1 }),
    frame: () => loop.step(1 / 60),
  };
};

const bare = (): Bench => {
  // the same tolerances as ours: they are set where our physics is read
  const world = new World({ x: 0, y: -1000 });
  const planks: [ReturnType<World['createBody']>, Container][] = [];
  return {
    hang(x, y) {
      // A body made without a type is static in planck, so the screw stays put. It sits at x - 70
      // while the plank reaches 80 to the left of x: the pivot lies 10 inside the plank's end.
      const screw = world.createBody({ x: x - 70, y });
      const plank = world.createDynamicBody({ x, y });
      // `Box` takes half sizes, so 80 by 15 is the same plank as 160 by 30 in `ours`.
      plank.createFixture(new Box(80, 15), { density: 1, friction: 0.2 });
      world.createJoint(new PlanckRevolute({}, plank, screw, screw.getPosition()));
      planks.push([plank, new Container()]);
      return plank;
    },
    tie(plank, other) {
      const [a, b] = [plank, other] as ReturnType<World['createBody']>[];
      // The anchors are the centres at this moment, and their distance becomes the rest length:
      // 400 between neighbours in a row. Tying after a step would change these lengths.
      world.createJoint(new PlanckDistance({ frequencyHz: 1 }, a, b, a.getPosition(), b.getPosition()));
    },
    frame() {
      world.step(1 / 60);
      for (const [plank, picture] of planks) {
        const { x, y } = plank.getPosition();
        // Planck's y points up and Pixi's down, so both the height and the turn change sign.
        picture.position.set(x, -y);
        picture.rotation = -plank.getAngle();
      }
    },
  };
};

export const run = (which: 'ours' | 'bare'): void => {
  const bench = which === 'ours' ? ours() : bare();
  const planks = Array.from({ length: 100 }, (_, i) => bench.hang((i % 10) * 400, Math.floor(i / 10) * 400));
  planks.forEach((plank, i) => {
    // The remainder closes the ring: plank 99 is tied to plank 0, and below, plank 95 to plank 5.
    // That makes 200 ties.
    bench.tie(plank, planks[(i + 1) % 100]);
    bench.tie(plank, planks[(i + 10) % 100]);
  });
  const frame = () => {
    requestAnimationFrame(frame);
    bench.frame();
  };
  frame();
};
