/*
 * Casts people and checks the finished rig data: where hands and feet end up, which drawings the
 * slots get, and how a scene's names reach them. The tests of place work out a bone's position
 * through all its parents, and the others read slots, skins and animations directly.
 */
import { expect, test } from 'vitest';
import { displayAt, valueAt } from '../../src/engine/skeleton/rig.ts';
import type { Figure } from '../figure.ts';
import { builds, soleOf } from './builds.ts';
import { plays } from './moves.ts';
import { cast } from './person.ts';

const everyBuild = Object.keys(builds) as (keyof typeof builds)[];

/** Where a bone lies at a moment of the animation "act", y down. */
const placeOf = ({ data }: Figure, name: string, time = 0) => {
  // Starts at the bone's own origin and is carried into the space of one parent after another,
  // until a bone has none.
  let [x, y] = [0, 0];
  for (
    let bone = data.bones.find(it => it.name === name);
    bone;
    bone = data.bones.find(it => it.name === bone!.parent)
  ) {
    const tracks = data.animations.act.bones![bone.name] ?? {};
    // A track is added to the bone's value at rest; without a track the bone keeps that value.
    const now = (track: 'x' | 'y' | 'angle') =>
      (bone![track] ?? 0) + (tracks[track] ? valueAt(tracks[track], time) : 0);
    const turn = (now('angle') * Math.PI) / 180;
    // Both sums need the old x and y, hence the single assignment.
    [x, y] = [now('x') + x * Math.cos(turn) - y * Math.sin(turn), now('y') + x * Math.sin(turn) + y * Math.cos(turn)];
  }
  // The rig's y points up, that of the poses down.
  return { x, y: -y };
};

test.each(['normal', 'stout', 'hunched'] as const)('a %s hand reaches its place, however the body leans', build => {
  // Measured from the ground, the target doesn't move with the leaning body, so the hand has to
  // end at just these numbers.
  const act = { lean: 14, hip: [6, 10], far: { to: [112, -170], from: 'ground' } } as const;
  const { x, y } = placeOf(cast({ build }, { animations: { act } }), 'handFar');
  expect(Math.hypot(x - 112, y + 170)).toBeLessThan(0.5);
});

test.each(everyBuild)('a %s walker always has a foot on the ground, and none in it', build => {
  const figure = cast({ build }, { animations: { act: 'walk' } });
  // The eight keys of the walk are 0.1 apart, so every other sample falls midway between two,
  // where the bones are blended and not solved.
  for (let time = 0; time < 0.8; time += 0.05) {
    const lowest =
      Math.max(...['footNear', 'footFar'].map(foot => placeOf(figure, foot, time).y)) + soleOf(builds[build]);
    // With y down, the sole of the lower foot may sink by less than 2 and hover by less than 11.
    expect(lowest).toBeLessThan(2);
    expect(lowest).toBeGreaterThan(-11);
  }
});

test.each(everyBuild)('a %s body can do every move', build => {
  const { animations } = cast({ build }).data;
  expect(Object.keys(animations)).toEqual(Object.keys(plays));
  // what isn't a number is written as null
  expect(JSON.stringify(animations)).not.toContain('null');
});

test('a figure has only the faces, hands and things that it shows', () => {
  const { slots } = cast({}, { animations: { idle: 'idle', scold: 'point' } }).data;
  const counts = Object.fromEntries(slots.map(({ name, displays }) => [name, displays.length]));
  // Three mouths: that of `idle`, and the two between which the angry speaker alternates. The far
  // hand rests in one move and points in the other.
  expect(counts).toMatchObject({ brows: 2, mouth: 3, handFar: 2, sign: 1, top: 1 });
  for (const unused of ['blanket', 'heldFar', 'skirt']) expect(counts).not.toHaveProperty(unused);
});

test('what one move shows is put away by the next, and a skin has a piece for each', () => {
  const { data } = cast({}, { animations: { sit: 'sit', give: 'give' }, skins: { lady: { top: 'dress' } } });
  const shown = (move: string, slot: string) => displayAt(data.animations[move].slots![slot].display!, 0)!;
  // -1 empties the slot. `sit` has to say so itself, or the gift could stay in the hand after
  // `give`.
  expect([shown('give', 'heldFar'), shown('sit', 'heldFar')]).toEqual([0, -1]);
  const [seated, hanging] = ['sit', 'give'].map(
    move => data.attachments[data.skins!.lady.skirt[shown(move, 'skirt')]!],
  );
  expect(seated.picture).not.toBe(hanging.picture);
  // The person's own look has no skirt, but keeps an empty place for each piece that the skin has.
  expect(data.slots.find(({ name }) => name === 'skirt')!.displays).toEqual([null, null]);
});

test("a scene's names reach the shared moves, slots and outfits", () => {
  const { data } = cast(
    { top: 'vest' },
    {
      animations: { man_say: 'talk angry' },
      slots: {
        lian: { at: 'brows', new: true, displays: ['sad', 'happy'] },
        zui: 'mouth',
        toufa: { at: 'hair', displays: [{ hair: 'short' }, { hair: 'bun' }] },
      },
      skins: { poor: { top: 'tunic', poor: true } },
    },
  );
  expect(Object.keys(data.animations)).toEqual(['man_say']);
  expect(data.animations.man_say!.slots).toHaveProperty('zui');
  const slot = (name: string) => data.slots.find(({ name: own }) => own === name)!;
  // A new slot without `show` starts out empty, at -1, until one of its two faces is chosen.
  expect(slot('lian')).toMatchObject({ display: -1, displays: ['lian', 'lian_1'] });
  expect(slot('toufa').displays).toHaveLength(2);
  // `toufa` isn't `new`, so it takes the place of 'hair' instead of lying above it.
  expect(slot('hair')).toBeUndefined();
  expect(data.skins!.poor!.top).not.toEqual(slot('top').displays);
  // A wrong name has to fail while casting, with the word itself in the message.
  expect(() => cast({}, { slots: { bao: 'bag' } })).toThrow('bag');
  expect(() => cast({}, { animations: { idle: 'dance' } })).toThrow('dance');
});
