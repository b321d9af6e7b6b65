/*
 * Poses a skeleton at one moment and writes it as SVG groups. Bones come first, each adding its
 * own transform to its parent's; the slots then hang their pictures on the finished chains, in the
 * order of the list, so later slots cover earlier ones.
 */
import type { Key } from '../src/engine/skeleton/data.ts';
import { displayAt, valueAt } from '../src/engine/skeleton/rig.ts';
import type { Figure } from './figure.ts';

/**
 * A missing or empty track gives `rest`: 0 for what is added, 1 for what is multiplied.
 */
const at = (keys: Key[] | undefined, time: number, rest: number) => (keys?.length ? valueAt(keys, time) : rest);

/** Skeletons have y up, drawings have it down. */
const transform = (x: number, y: number, angle: number, scaleX: number, scaleY: number): string =>
  `translate(${x} ${-y}) rotate(${-angle}) scale(${scaleX} ${scaleY})`;

/** A figure at one moment of an animation, as a drawing around its root bone. */
export const still = ({ data, pictures }: Figure, name: string, time: number): string => {
  const move = data.animations[name];
  if (!move) throw new Error(`No animation "${name}" among ${Object.keys(data.animations).join(', ')}`);
  const bones = new Map<string, string>();
  for (const { name: bone, parent, x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 } of data.bones) {
    const track = move.bones?.[bone];
    const own = transform(
      x + at(track?.x, time, 0),
      y + at(track?.y, time, 0),
      angle + at(track?.angle, time, 0),
      scaleX * at(track?.scaleX, time, 1),
      scaleY * at(track?.scaleY, time, 1),
    );
    // Parents must come before their children in the list, since the parent's chain is read here
    // already finished.
    bones.set(bone, parent ? `${bones.get(parent)} ${own}` : own);
  }
  const shapes = data.slots.map(slot => {
    const track = move.slots?.[slot.name];
    // The animation's choice wins, then the slot's own, then the first display. An index without a
    // picture draws nothing.
    const index = displayAt(track?.display ?? [], time) ?? slot.display ?? 0;
    const shown = data.attachments[slot.displays[index] ?? ''];
    if (!shown) return '';
    const { x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 } = shown;
    const { width, height, body } = pictures[shown.picture];
    const place = `${bones.get(slot.bone)} ${transform(x, y, angle, scaleX, scaleY)}`;
    const opacity = at(track?.opacity, time, slot.opacity ?? 255) / 255;
    return `<g opacity="${opacity}" transform="${place} translate(${-width / 2} ${-height / 2})">${body}</g>`;
  });
  return shapes.join('');
};
