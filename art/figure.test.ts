/*
 * Tests that the names used in skeleton recipes lead somewhere, and tries rig and animation on
 * small made-up figures. The recipes are found by their file names, so a new one is tested without
 * being listed here.
 */
import { expect, test } from 'vitest';
import { dot } from './brush.ts';
import { animation, type Figure, rig } from './figure.ts';

/**
 * The glob yields functions that import on call, so a recipe is loaded within its own test.
 */
const recipes = import.meta.glob<{ default: Record<string, Figure> }>('../assets/Figures/*.skels.ts');

test.each(Object.entries(recipes))(
  '%s: every bone, slot, display and picture that is named exists',
  async (_, load) => {
    const figures = (await load()).default;
    for (const [name, { data, pictures }] of Object.entries(figures)) {
      const bones = new Set<string>();
      for (const { name: bone, parent } of data.bones) {
        // The set holds just the bones passed so far, so a parent that comes later fails as a
        // missing one does.
        if (parent) expect(bones, `${name}: ${bone} comes after its parent`).toContain(parent);
        bones.add(bone);
      }
      const slots = new Map(data.slots.map(slot => [slot.name, slot]));
      for (const { bone, displays } of data.slots) {
        expect(bones).toContain(bone);
        for (const display of displays)
          if (display) expect(pictures).toHaveProperty([data.attachments[display]!.picture]);
      }
      for (const [move, { bones: moved = {}, slots: shown = {} }] of Object.entries(data.animations)) {
        for (const bone of Object.keys(moved)) expect(bones, `${name} ${move}`).toContain(bone);
        // Only the upper end is checked, which lets −1, for no display, pass.
        for (const [slot, { display = [] }] of Object.entries(shown))
          for (const [, index] of display)
            expect(index, `${name} ${move} ${slot}`).toBeLessThan(slots.get(slot)!.displays.length);
      }
    }
  },
);

test('equal drawings are one picture, wherever they lie', () => {
  const ball = dot(0, 0, 9, '#ff0000');
  const { data, pictures } = rig({
    box: [0, 0, 1, 1],
    bones: { left: { x: -9 }, right: { x: 9 } },
    slots: { a: { bone: 'left', displays: [ball] }, b: { bone: 'right', displays: [null, ball] } },
    moves: {},
  });
  expect(Object.keys(pictures)).toHaveLength(1);
  expect(data.slots[1]!.displays[0]).toBeNull();
  // The picture bears the name of the first slot that used it; b_1 is an attachment of its own
  // that points to a.
  expect(data.attachments[data.slots[1]!.displays[1]!]!.picture).toBe(data.slots[0]!.displays[0]);
});

test('a track rests where it turns and passes evenly through what lies between', () => {
  const { bones } = animation({ time: 4, bones: { arm: { angle: [0, 5, 10, 0, 10] } } });
  // 5 lies between its neighbours, so the keys on both sides of that passage are linear. From 10
  // to 0 and back the track turns at each key, and the last key has nothing to lead to.
  expect(bones!.arm!.angle).toEqual([
    [0, 0, 'linear'],
    [1, 5, 'linear'],
    [2, 10],
    [3, 0],
    [4, 10],
  ]);
});
