/*
 * Checks the step chains of `PirnanimMgr` on small figures built in memory, with one slot and two
 * animations. The first test lets time pass in measured pieces to see when each step begins. The
 * second dresses a hidden figure, and the third gives chains steps that fail or don't apply.
 */
import { afterEach, expect, test } from 'vitest';
import { loop, Node } from '#engine';
import { type SkeletonData, SlotSkeleton, TrackSkeleton } from '#engine/skeleton';
import { expectErrors } from '../../../tests/log.ts';
import { run } from '../../../tests/player.ts';
import { PirnanimMgr } from './LevelPirnAnimationMgr.ts';

/**
 * `gold` is reached only through the skin `rich`, where it takes the place that `hand` has in the
 * slot's own displays.
 */
const data: SkeletonData = {
  box: [0, 0, 80, 200],
  bones: [{ name: 'root' }],
  slots: [{ name: 'hand', bone: 'root', displays: ['hand', 'cup'] }],
  attachments: { hand: { picture: 'a' }, cup: { picture: 'a' }, gold: { picture: 'a' } },
  skins: { rich: { hand: ['gold', 'cup'] } },
  animations: { throw: { duration: 1 }, idle: { duration: 1 } },
};
/**
 * `held` is a function so that each call reads what the slot holds at that moment.
 */
const figure = (type: typeof SlotSkeleton | typeof TrackSkeleton) => {
  const node = loop.root.addChild(new Node('figure'));
  const skeleton = node.addComponent<SlotSkeleton | TrackSkeleton>(type);
  skeleton.skeleton = { assetPath: 'Figures/somebody', data };
  return { node, skeleton, held: () => skeleton.slot('hand')!.attachment };
};
afterEach(() => loop.reset());

test.for([SlotSkeleton, TrackSkeleton])(
  'each step of a chain waits for the one before, at every start (%#)',
  async type => {
    const { node, skeleton } = figure(type);
    // Counts the calls made. The promise around the count never settles, so a chain that waited
    // for it would never reach `idle`.
    let calls = 0;
    const chain = PirnanimMgr.create(node).playOnce('throw').delay(0.5);
    chain.call(() => new Promise(() => calls++)).playLoop('idle');
    // The throw lasts 1 s and the delay 0.5 s, so `idle` is due at 1.5 s: not yet at 1.4, but
    // there at 1.8. The second round starts the same chain again and finds `calls` at 1.
    for (const before of [0, 1]) {
      const results = chain.start();
      await run(1.4);
      expect([skeleton.animation, calls]).toEqual(['throw', before]);
      await run(0.4);
      expect([skeleton.animation, calls]).toEqual(['idle', before + 1]);
      expect(await results).toHaveLength(4);
    }
  },
);

test('a hidden figure is dressed and stays hidden', async () => {
  const { node, held } = figure(TrackSkeleton);
  node.active = false;
  // The steps share one figure, so each starts from what the last one left: the unknown `sword`
  // leaves `gold` in the hand. The last chain puts in the `cup` first, since otherwise the `gold`
  // already held would prove nothing about `setSkin`.
  const steps: [() => Promise<unknown>, string | null][] = [
    [() => PirnanimMgr.changeSlot(node, 'hand', 'cup'), 'cup'],
    [() => PirnanimMgr.changeSlot(node, 'hand', -1), null],
    [() => PirnanimMgr.changeSlot(node, 'hand'), 'hand'],
    [() => PirnanimMgr.setAttachment(node, 'gold'), 'gold'],
    [() => PirnanimMgr.setAttachment(node, 'sword'), 'gold'],
    [() => PirnanimMgr.create(node).changeSlot('hand', 'cup').setSkin('rich').start(), 'gold'],
  ];
  for (const [step, shown] of steps) {
    await step();
    expect([held(), node.active, node.opacity]).toEqual([shown, false, 255]);
  }
});

test('what cannot be done is passed over at once', async () => {
  expectErrors('没有找到spine或龙骨组件', '没有这个动作名字 fly', 'no animation "fly"', /boom/);
  // It throws while the step runs, so `start` catches it, logs it and goes on.
  const fail = () => {
    throw new Error('boom');
  };
  const [slots, tracks] = [figure(SlotSkeleton), figure(TrackSkeleton)];
  let ended = 0;
  // No time is played here, so a `playOnce` that waited for the missing `fly` would hang the test.
  // The node without a skeleton must also reach the last call, which makes `ended` 3.
  for (const node of [new Node('nobody'), slots.node, tracks.node]) {
    const chain = PirnanimMgr.create(node).playOnce('fly').call(fail).pause().running().changeSlot('hand', -1);
    await chain.call(() => ended++).start();
  }
  expect([ended, slots.held(), tracks.held()]).toEqual([3, null, null]);
});
