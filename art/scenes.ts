// What the recipes of office scenes share. A scene is drawn whole, around the middle of the screen.
import type { AnimationData } from '../src/engine/skeleton/data.ts';
import type { Place, Stand } from '../src/levels/base/picture/places.ts';
import { at, type Body, blend, box, line } from './brush.ts';
import type { Figure } from './figure.ts';
import { type Picture, type Pictures, picture } from './picture.ts';
import { type Speaker, voice } from './voices.ts';

/** Each drawing is cut out at its place; a finished picture is taken as it is. Calm, large ones do with less detail. */
export const cutOut = <Key extends string>(
  places: Record<Key, Place>,
  drawings: Record<Key, Body | Picture>,
  details: Partial<Record<NoInfer<Key>, number>> = {},
): Pictures =>
  Object.fromEntries(
    (Object.keys(places) as Key[]).map(key => {
      const [[left, top, width, height], drawn]: [Place, Body | Picture] = [places[key], drawings[key]];
      if (typeof drawn === 'object' && 'body' in drawn) return [key, drawn];
      return [key, { ...picture(width, height, at(-left, -top, drawn)), detail: details[key] }];
    }),
  );

/** Somebody drawn with the feet at 0, 0; a `facing` of −1 turns them round. */
export const atStand = ({ x, y, scale }: Stand, drawing: Body, facing = 1) => at(x, y, drawing, 0, facing * scale);

/** For a level's card: the part of a scene that has this upper left corner and width, under a `lightMap`. */
export const thumbnail = (scene: Body, [left, top, width]: number[], light?: Picture): Picture => {
  const lit = light ? blend('multiply', at(-light.width / 2, -light.height / 2, light.body)) : '';
  const scale = 192 / width;
  const photo = at(-left * scale, -top * scale, [scene, lit].flat(), 0, scale);
  // it lies askew on its card: in the card's colour nobody sees the steps of its edge
  return { ...picture(192, 170, photo + line(box(0, 0, 192, 170), '#e8d2ac', 2)), detail: 1.5 };
};

/** The clips of a scene's lines. */
export const clipsOf = (lines: readonly { name: string; bubbleText: string; speaker: Speaker }[]) =>
  Object.fromEntries(lines.map(({ name, bubbleText, speaker }) => [name, voice(bubbleText, speaker)]));

/** One person whose animation decides what they wear: casts of one build, each with animations of its own. */
export const outfits = (...casts: Figure[]): Figure => {
  const named = <T>(i: number, all: Record<string, T>) =>
    Object.entries(all).map(([name, it]) => [own(i, name), it] as const);
  const own = (i: number, name: string) => (i ? `outfit${i + 1}_${name}` : name);
  const slots = casts.flatMap(({ data }, i) =>
    data.slots.map(slot => ({
      outfit: i,
      track: slot.name,
      slot: { ...slot, name: own(i, slot.name), displays: slot.displays.map(name => name && own(i, name)) },
    })),
  );
  const dressed = (move: AnimationData, worn: number): AnimationData => ({
    ...move,
    slots: Object.fromEntries(
      slots.map(({ outfit, track, slot }) => [
        slot.name,
        outfit === worn ? { display: [[0, slot.display ?? 0]], ...move.slots?.[track] } : { display: [[0, -1]] },
      ]),
    ),
  });
  const all = <T>(of: (cast: Figure, i: number) => (readonly [string, T])[]) => Object.fromEntries(casts.flatMap(of));
  return {
    pictures: all(({ pictures }, i) => named(i, pictures)),
    data: {
      ...casts[0].data,
      slots: slots.map(({ slot }) => slot),
      attachments: all(({ data }, i) =>
        named(i, data.attachments).map(([name, shown]) => [name, { ...shown, picture: own(i, shown.picture) }]),
      ),
      animations: all(({ data }, i) => Object.entries(data.animations).map(([name, move]) => [name, dressed(move, i)])),
    },
  };
};

/** No change of outfit touches these slots: a scene's script sets them. */
export const leaveToScript = (figure: Figure, names: string[]): Figure => {
  for (const { slots } of Object.values(figure.data.animations)) for (const name of names) delete slots![name];
  return figure;
};
