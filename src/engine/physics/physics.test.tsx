/*
 * Plays small scenes through the real loop and the real physical world, and checks where nodes end
 * up and which contacts they hear of. Each test builds its nodes under the loop's root, steps the
 * loop by hand and compares positions with numbers that follow from sizes and a gravity of 1000.
 * The loop and `physics` are shared by all tests, so the hooks reset the one and close the world
 * of the other around each test.
 */
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { type Element, loop, make, type Node, type Point, type Tree } from '#engine';
import {
  Body,
  BoxCollider,
  CircleCollider,
  type Collider,
  type Contact,
  DistanceJoint,
  LineCollider,
  PolygonCollider,
  physics,
  RevoluteJoint,
  WheelJoint,
} from '#engine/physics';

// Switching on opens a new world only because the last test's was closed: the setter leaves a
// world that is already open as it is.
beforeEach(() => {
  loop.reset();
  physics.isOn = true;
});
afterEach(() => {
  physics.isOn = false;
});

/**
 * Hangs the parts into the running scene and answers its nodes by name. Names must differ within a
 * test, as a later node replaces an earlier one of the same name.
 */
const show = (...parts: Element[]): Record<string, Node> => {
  const scene = make((<node name="scene">{parts}</node>) as Tree);
  loop.root.addChild(scene);
  const nodes: Record<string, Node> = { scene };
  scene.walk(node => {
    nodes[node.name] = node;
  });
  return nodes;
};
/**
 * Frames of 1/60 second give one physical step each, so `run(0.5)` makes 30 steps and `run(1 /
 * 60)` a single one.
 */
const run = (seconds: number) => {
  for (let frame = 0; frame < seconds * 60; frame++) loop.step(1 / 60);
};
const near = ({ x, y }: Point, toX: number, toY: number, by = 1) => {
  expect(Math.abs(x - toX), `x ${x}, not ${toX}`).toBeLessThan(by);
  expect(Math.abs(y - toY), `y ${y}, not ${toY}`).toBeLessThan(by);
};

const ball = (name: string, x: number, y: number) => (
  <node name={name} x={x} y={y} width={40} height={40}>
    <Body />
    <CircleCollider />
  </node>
);
/**
 * Its top is 10 above its place, so a ball with a radius of 20 comes to rest 30 above it.
 */
const floor = (y = 0) => (
  <node name="floor" y={y} width={1000} height={20}>
    <Body type="static" />
    <BoxCollider />
  </node>
);

test('things fall in fixed steps, however long the frames are, and come to rest', () => {
  const { ball: a } = show(ball('ball', 0, 500), floor());
  run(0.5);
  // Half a second of falling is 1000 * 0.5² / 2 = 125. Thirty separate steps add up to about 129
  // instead, hence the tolerance of 5.
  near(a.position, 0, 500 - 125, 5);
  const { y } = a;
  loop.reset();
  physics.isOn = false;
  physics.isOn = true;
  const { ball: b, floor: ground } = show(ball('ball', 0, 500), floor());
  // Five long frames of six steps each make the same 30 steps as before, so the height has to
  // agree to six decimals.
  for (let frame = 0; frame < 5; frame++) loop.step(0.1);
  expect(b.y).toBeCloseTo(y, 6);
  run(3);
  near(b.position, 0, 30);
  expect(b.getComponent(Body)!.awake).toBe(false);
  // The ball is asleep by now and still has to follow when its floor is taken away: -200 + 10 + 20
  // = -170.
  ground.y = -200;
  run(3);
  near(b.position, 0, -170);
  physics.isOn = false;
  b.y = 500;
  run(1);
  expect(b.y).toBe(500);
});

test('a plank turns about its last screw, falls without one, and can be screwed on again', () => {
  const { board, plank, left, right } = show(
    <node name="board" x={300} y={900} angle={90} scale={[0.5, 0.5]}>
      <node name="plank" scale={2} width={200} height={30}>
        <Body />
        <BoxCollider />
        <RevoluteJoint to="left" />
        <RevoluteJoint to="right" />
        <node name="screws">
          <node name="left" x={-80}>
            <Body type="static" />
          </node>
          <node name="right" x={80}>
            <Body type="static" />
          </node>
        </node>
      </node>
    </node>,
  );
  // The board's scale of 0.5 and the plank's of 2 cancel out, and the quarter turn puts the screws
  // at 820 and 980, below and above the plank's centre.
  run(1);
  near(plank.worldPosition, 300, 900);
  const [joint, other] = plank.getComponents(RevoluteJoint);
  expect(right.getComponent(Body)!.joints).toEqual([other]);
  other.enabled = false;
  expect(right.getComponent(Body)!.joints).toEqual([]);
  // Held only by the lower screw, the plank stands upright in balance; the push makes sure that it
  // tips over.
  plank.getComponent(Body)!.angularVelocity = 100;
  run(0.5);
  // The screws are children of the plank, but their static bodies keep them in place in the world
  // while it swings.
  near(left.worldPosition, 300, 820);
  near(right.worldPosition, 300, 980);
  expect(Math.abs(plank.worldPosition.x - 300)).toBeGreaterThan(20);
  expect(Math.hypot(plank.worldPosition.x - 300, plank.worldPosition.y - 820)).toBeCloseTo(80, 0);
  joint.enabled = false;
  run(1);
  expect(plank.worldPosition.y).toBeLessThan(600);
  near(left.worldPosition, 300, 820);
  // The plank goes first: its child `right` would be carried along if it were placed before.
  plank.worldPosition = { x: 300, y: 740 };
  right.worldPosition = { x: 300, y: 820 };
  joint.to = right;
  joint.anchor = { x: 80, y: 0 };
  joint.enabled = true;
  run(5);
  near(right.worldPosition, 300, 820);
  near(plank.toWorld({ x: 80, y: 0 }), 300, 820);
  expect(board.position).toEqual({ x: 300, y: 900 });
});

// a cup, open at the top
const cup = [
  { x: -60, y: 60 },
  { x: -60, y: -60 },
  { x: 60, y: -60 },
  { x: 60, y: 60 },
  { x: 40, y: 60 },
  { x: 40, y: -40 },
  { x: -40, y: -40 },
  { x: -40, y: 60 },
];

test('a concave body holds what falls into it, also mirrored and on a scaled parent', () => {
  // Mirrored about the table, the cup's middle lies at 100 - 10 = 90, and its hollow reaches from
  // 50 to 130.
  const { cup: node, ball: caught } = show(
    <node name="table" scale={[-1, 1.5]}>
      <node name="cup" x={-100}>
        <Body type="static" />
        <PolygonCollider points={cup.map(({ x, y }) => ({ x: x + 10, y }))} offset={{ x: 0, y: 5 }} />
      </node>
    </node>,
    ball('ball', 95, 300),
  );
  run(3);
  // The hollow's floor is at (-40 + 5) * 1.5 = -52.5, so the ball's centre rests near -32.5.
  near(caught.position, 95, (-40 + 5) * 1.5 + 20, 8);
  const collider = node.getComponent(PolygonCollider)!;
  expect(physics.colliderAt({ x: 90, y: -30 })).toBe(caught.getComponent(CircleCollider));
  // Above the ball the hollow is empty, though the outline's bounding box holds this point; the
  // next one lies in the wall between 30 and 50.
  expect(physics.colliderAt({ x: 90, y: 60 })).toBeNull();
  expect(physics.colliderAt({ x: 40, y: 60 })).toBe(collider);
});

test('a refused contact stays refused until the two part, and is told once', () => {
  const {
    ghost,
    wall,
    ball: other,
  } = show(
    <node name="wall" scale={2}>
      <Body type="static" />
      <PolygonCollider points={cup} tag={7} />
    </node>,
    ball('ghost', 0, 300),
    ball('ball', 100, 300),
  );
  const heard: string[] = [];
  ghost.on('contact-begin', (contact: Contact, own: Collider, met: Collider) => {
    heard.push(`begin ${own.node.name} ${met.tag}`);
    contact.refuse();
  });
  wall.on('contact-end', (_: Contact, own: Collider, met: Collider) => heard.push(`end ${own.tag} ${met.node.name}`));
  // The doubled cup has its rim at 120. The ghost drops through the base in the middle, while the
  // other ball lands on the rim at 120 + 20 = 140.
  run(1.5);
  expect(heard).toEqual(['begin ghost 7', 'end 7 ghost']);
  expect(ghost.y).toBeLessThan(-200);
  near(other.position, 100, 140, 2);
  ghost.position = { x: -100, y: 300 };
  ghost.getComponent(Body)!.velocity = { x: 0, y: 0 };
  // In 0.8 seconds the ghost falls about 320, into the side wall but not out of it: one more begin
  // and no end yet.
  run(0.8);
  expect(heard).toHaveLength(3);
});

test('what is switched on while it is on keeps its contacts', () => {
  const { ball: one } = show(ball('ball', 0, 40), floor());
  const begun = vi.fn();
  one.on('contact-begin', begun);
  run(1);
  // Setting what is already set mustn't make the collider anew, or the same contact would begin a
  // second time.
  one.getComponent(CircleCollider)!.enabled = true;
  run(1);
  expect(begun).toHaveBeenCalledOnce();
});

test('what a contact callback changes takes effect after the step', () => {
  const {
    ball: fallen,
    stone,
    lifted,
    floor: ground,
  } = show(ball('ball', 0, 100), ball('stone', 200, 400), ball('lifted', 400, 400), floor());
  // Runs in the middle of a step, where `settle` returns at once, so these changes are collected
  // until the step is over. The last line unhooks it, as other things may land later.
  const spawn = vi.fn(() => {
    fallen.active = false;
    stone.getComponent(Body)!.type = 'static';
    lifted.y = 2000;
    const late = make(ball('late', -200, 300) as Tree);
    loop.root.addChild(late);
    late.getComponent(Body)!.velocity = { x: 60, y: 0 };
    ground.off('contact-begin');
  });
  ground.on('contact-begin', spawn);
  run(1);
  expect(spawn).toHaveBeenCalledOnce();
  expect(stone.y).toBeGreaterThan(250);
  expect(lifted.y).toBeGreaterThan(1200);
  const late = loop.root.find('late')!;
  // The ball lands after about 0.37 seconds, which leaves the new one some 0.6 seconds at 60 a
  // second: from -200 to about -163.
  expect(late.x).toBeGreaterThan(-180);
  near(fallen.position, 0, 30, 5);
  // a body is made anew where its node stands when it wakes
  fallen.position = { x: 100, y: 600 };
  expect(physics.colliderAt({ x: 0, y: 30 })).toBeNull();
  fallen.active = true;
  run(1 / 60);
  near(fallen.position, 100, 600);
  // Even the world can be switched off from inside its own step: it is closed at the next look,
  // before another step is made.
  ground.on('contact-begin', () => {
    physics.isOn = false;
    fallen.destroy();
  });
  run(2);
  expect(physics.isOn).toBe(false);
  expect(physics.world).toBeNull();
});

test('sensors tell and let pass; layers and groups pass through each other', () => {
  const { gate, red, blue, free, first, second, ...nodes } = show(
    <node name="gate" y={200} width={1000} height={10}>
      <Body type="static" />
      <BoxCollider sensor />
    </node>,
    ball('red', 0, 300),
    ball('blue', 200, 300),
    ball('free', 400, 300),
    ball('first', -200, 300),
    ball('second', -200, 100),
    floor(),
  );
  const passed: string[] = [];
  // `second` starts below the gate and never crosses it, so it is missing from the list.
  gate.on('contact-begin', (_: Contact, _own: Collider, { node }: Collider) => passed.push(node.name));
  const bodyOf = (node: Node) => node.getComponent(Body)!;
  bodyOf(nodes.floor).layer = 'a';
  bodyOf(red).layer = 'a';
  bodyOf(blue).layer = 'b';
  // These two end up in the same place on the floor, which only works if they pass through each
  // other. The ignored pair outlives the world, so it holds for later tests too.
  bodyOf(first).group = bodyOf(second).group = 'ball';
  physics.ignore('ball');
  run(2);
  expect(passed.sort()).toEqual(['blue', 'first', 'free', 'red']);
  expect([red, free, first, second].map(node => Math.round(node.y))).toEqual([30, 30, 30, 30]);
  expect(blue.y).toBeLessThan(-200);
  bodyOf(red).layer = 'b';
  // A ball at rest may be asleep, and a sleeping body doesn't fall when its floor stops holding
  // it.
  bodyOf(red).awake = true;
  run(1);
  expect(red.y).toBeLessThan(-200);
});

test('a ray finds the nearest; colliders answer with the world off', () => {
  const {
    near: close,
    line,
    ball: round,
  } = show(
    ball('far', 300, 0),
    ball('near', 100, 0),
    <node name="line" angle={90}>
      <LineCollider
        points={[
          { x: 0, y: 0 },
          { x: 0, y: 0 },
          { x: 100, y: 0 },
          { x: 100, y: 50 },
        ]}
        lineWidth={10}
      />
    </node>,
    ball('ball', 0, 115),
  );
  // The far ball was made first, so the order of making can't give the right answer. The near one
  // is met at 100 - 20 = 80.
  const hit = physics.ray({ x: -100, y: 0 }, { x: 500, y: 0 })!;
  expect(hit.collider.node).toBe(close);
  near(hit.point, 80, 0);
  near(hit.normal, -1, 0, 0.01);
  // Starts inside the line, which therefore doesn't count, and passes above both balls.
  expect(physics.ray({ x: 0, y: 50 }, { x: 500, y: 50 })).toBeNull();
  // No frame runs in between: the ray itself brings the bodies up to date before it looks.
  close.x = 400;
  expect(physics.ray({ x: -100, y: 0 }, { x: 500, y: 0 })!.collider.node.name).toBe('far');

  physics.isOn = false;
  expect(physics.colliderAt({ x: 400, y: 0 })).toBeNull();
  const wall = line.getComponent(LineCollider)!;
  // Turned by 90 degrees, the line goes up to (0, 100) and then left to (-50, 100), 5 thick to
  // each side.
  expect([wall.holds({ x: 4, y: 50 }), wall.holds({ x: 6, y: 50 }), wall.holds({ x: -30, y: 100 })]).toEqual([
    true,
    false,
    true,
  ]);
  // The line's upper edge is at 105. The ball reaches down to 95 here, and only to 110 once it is
  // moved.
  expect(wall.meets(round.getComponent(CircleCollider)!)).toBe(true);
  round.y = 130;
  expect(wall.meets(round.getComponent(CircleCollider)!)).toBe(false);
});

test('rods keep their length, wheels drive; a joint waits for its other body', () => {
  const { bob, hook, car, back } = show(
    <node name="hook" y={1000}>
      <Body type="static" />
    </node>,
    <node name="bob" x={100} y={1000} width={20} height={20}>
      <Body />
      <BoxCollider />
      <DistanceJoint to="hook" />
    </node>,
    <node name="car" y={60} width={200} height={30}>
      <Body />
      <BoxCollider />
    </node>,
    ...['back', 'front'].map((name, i) => (
      <node name={name} x={i * 160 - 80} y={35} width={50} height={50} active={name === 'front'}>
        <Body />
        <CircleCollider friction={1} />
        <WheelJoint to="car" motor speed={-360} frequency={8} />
      </node>
    )),
    floor(),
  );
  back.active = true;
  run(1);
  expect(Math.hypot(bob.x - hook.x, bob.y - hook.y)).toBeCloseTo(100, 0);
  // One turn a second of a wheel with a radius of 25 covers about 157, less what getting up to
  // speed costs. The negative speed turns clockwise, so the car goes right.
  expect(car.x).toBeGreaterThan(80);
  expect(Math.hypot(back.x - car.x + 80, back.y - car.y + 25)).toBeLessThan(15);
  hook.active = false;
  run(1);
  expect(bob.y).toBeLessThan(800);
  hook.active = true;
  // Taken before the rod is made again: it should keep the distance found then, not the old 100. A
  // precision of -1 allows a difference of 5.
  const { x, y } = bob;
  run(1);
  expect(Math.hypot(bob.x - hook.x, bob.y - hook.y)).toBeCloseTo(Math.hypot(x - hook.x, y - hook.y), -1);
});

test('outlines need no library; a world that was asked for before there were bodies opens with them', () => {
  const { solids } = physics;
  onTestFinished(() => {
    physics.solids = solids;
  });
  physics.isOn = false;
  physics.solids = null;
  // Without `solids` no world opens, but the wish is kept, and the later `settle` fulfils it.
  physics.isOn = true;
  const { box } = show(
    <node name="box" width={40} height={40}>
      <BoxCollider />
    </node>,
  );
  run(0.5);
  expect(box.getComponent(BoxCollider)!.holds({ x: 19, y: 19 })).toBe(true);
  expect(() => physics.embody(box)).toThrow('"box" can\'t get a body');

  physics.solids = solids;
  physics.settle();
  physics.embody(box);
  run(0.5);
  expect(box.y).toBeLessThan(-100);
});
