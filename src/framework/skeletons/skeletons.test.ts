/*
 * Checks when the two kinds of figures call back and which attachment their slot shows. figure
 * builds a node from one small skeleton and puts it under the loop's root; run then moves the loop
 * by hand, so the timings don't depend on the real clock. The loop is reset after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { loop, Node } from '#engine';
import { type SkeletonData, SlotSkeleton, TrackSkeleton } from '#engine/skeleton';
import { expectErrors } from '../../../tests/log.ts';
import { ComSpine, DBone2DUtils, DragonBonesUtils, SpineUtils } from '../index.ts';

/**
 * Both animations last half a second and key the same slot: talk shows display 1, 'open', and sulk
 * shows display 0, 'smile'. The attachment thus tells which one is driving the mouth.
 */
const data: SkeletonData = {
  box: [-40, 0, 80, 200],
  bones: [{ name: 'root' }],
  slots: [{ name: 'mouth', bone: 'root', displays: ['smile', 'open'] }],
  attachments: { smile: { picture: 'a' }, open: { picture: 'a' } },
  animations: {
    talk: { duration: 0.5, slots: { mouth: { display: [[0, 1]] } } },
    sulk: { duration: 0.5, slots: { mouth: { display: [[0, 0]] } } },
  },
};
const figure = (type: typeof SlotSkeleton | typeof TrackSkeleton): Node => {
  const node = new Node('figure');
  node.addComponent<SlotSkeleton | TrackSkeleton>(type).skeleton = { assetPath: 'Figures/somebody', data };
  loop.root.addChild(node);
  loop.step(0.01);
  return node;
};
const run = (seconds: number) => {
  // Twenty steps of 0.05 make a second, so run(1.4) takes 28 steps.
  for (let i = 0; i < Math.round(seconds * 20); i++) loop.step(0.05);
};
afterEach(() => loop.reset());

test('figures that count their plays call back once, in chains and for unknown names too', () => {
  expectErrors('没有这个动作名字 fly');
  const node = figure(SlotSkeleton);
  const [once, unknown, counted, next, done] = Array.from({ length: 5 }, () => vi.fn());
  DragonBonesUtils.playOnce(node, 'talk', once);
  run(1);
  DragonBonesUtils.playOnce(node, 'fly', unknown);
  // No step has run since the call: an unknown name calls back at once instead of leaving a chain
  // waiting.
  expect(unknown).toHaveBeenCalledOnce();
  // Three plays of 0.5 seconds end at 1.5, so nothing is heard after 1.4, and the callback has
  // come by 2.4.
  DBone2DUtils.playOnceXByCountCb(node, 'sulk', 3, counted);
  run(1.4);
  expect(counted).not.toHaveBeenCalled();
  run(1);
  DBone2DUtils.playMulAni(node, ['talk', 'sulk'], next, done);
  run(3);
  // A play without a callback must not wake one of the earlier ones, hence the counts of 1 below.
  DBone2DUtils.play(node, 'talk');
  run(1);
  expect([once, counted, next, done].map(fn => fn.mock.calls.length)).toEqual([1, 1, 1, 1]);
});

test('figures with one track hear the newest play only, and a set slot stays through animations', () => {
  const node = figure(TrackSkeleton);
  const mouth = () => node.getComponent(TrackSkeleton)!.slot('mouth')!.attachment;
  const [first, second] = [vi.fn(), vi.fn()];
  SpineUtils.playOnce(node, 'talk', first);
  SpineUtils.playLoop(node, 'sulk', second);
  run(1.6);
  // The loop ends at 0.5, 1.0 and 1.5 seconds, which makes three calls; the first play was
  // replaced before its end.
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 3]);

  const spine = node.addComponent(ComSpine).initialize(node);
  const idle = vi.fn(() => true);
  spine.changeSoltDisplayIndex('mouth', 1);
  spine.showAnimation('sulk', false, () => spine.showAnimation('sulk', true, idle));
  run(2.1);
  // sulk keys 'smile', yet the display set by hand holds. The callback idle, which returns true,
  // is heard once although the loop ends several times in this span.
  expect([mouth(), idle.mock.calls.length]).toEqual(['open', 1]);
  spine.removeSoltDisplayIndex('mouth');
  spine.showAnimation('sulk', true);
  run(0.1);
  // With the hand-set display removed, the animation's own key shows again.
  expect(mouth()).toBe('smile');
  spine.changeSoltDisplayIndex('mouth', -1);
  expect(mouth()).toBeNull();
});
