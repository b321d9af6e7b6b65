/*
 * People stand about 400 tall, feet at 0, 0, and face right (`mirrored` turns them). Who they are is a `Look`;
 * what they do is words from `plays`, `moods` and `gazes`, or poses of the scene's own:
 *
 *   cast({ ...people.granny, poor: true }, {
 *     animations: {
 *       idle: 'sit freezing',
 *       thanks: 'sit clap loving',
 *       offer: { do: 'give', holds: bowl },
 *       knock: { mood: 'stern', lean: 6, time: 0.4, far: { grip: 'fist' },
 *         keys: [{ far: { to: [90, -110] } }, { far: { to: [116, -104] } }] },
 *     },
 *     slots: { coat: 'top', brooch: { at: 'scarf', new: true, displays: [brooch] } },
 *     skins: { rich: { poor: false, rich: true } },
 *   });
 *
 * Only what the animations show is packed. `posed(look, 'point')` is one moment as a drawing.
 */
import { at, box, clip, down, each, fill, pale, spot } from '../brush.ts';
import { cropped, type Drawing, type Figure, type Move, rig, type SlotPlan, without } from '../figure.ts';
import { type Picture, picture } from '../picture.ts';
import { still } from '../still.ts';
import { heightOf, hipOf } from './builds.ts';
import { waistOf } from './clothes.ts';
import { face } from './face.ts';
import { type Look, personOf } from './look.ts';
import { type Mood, moods } from './moods.ts';
import { motionOf } from './motion.ts';
import { type Act, playOf, plays } from './moves.ts';
import { drawn, faceParts, type Moment, parts } from './parts.ts';
import { bonesOf, chinOf } from './pose.ts';

export type { Act, Look };

/** What a scene shows in a slot: nothing, a drawing, the face of a mood, or the piece that somebody dressed so wears there. */
export type Shown = null | Mood | Drawing | Look;
export interface SceneSlot {
  /** The slot of `parts` that it is, or above which it lies. */
  at: string;
  /** A slot of its own above `at`, instead of that slot itself. A mood there is a whole face: lay it above 'brows'. */
  new?: boolean;
  /** The scene's script chooses among these; animations leave the slot alone. */
  displays?: Shown[];
  show?: number;
}
export interface Scene {
  animations?: Record<string, string | Act>;
  slots?: Record<string, string | SceneSlot>;
  /** Outfits and states: what differs from the person's own look. The build stays. */
  skins?: Record<string, Look>;
  /** How large the figure is shown, if not at its own size. */
  detail?: number;
}

const everyPlay = Object.fromEntries(Object.keys(plays).map(name => [name, name]));

/** A person under the names of a scene: its animations, slots and skins. Without animations all shared moves. */
export const cast = (
  look: Look,
  { animations = everyPlay, slots: named = {}, skins = {}, detail }: Scene = {},
): Figure => {
  const who = personOf(look);
  const wearers = [who, ...Object.values(skins).map(change => personOf({ ...look, ...change }))];
  const wishes = Object.entries(named).map(([name, wish]) => ({
    name,
    ...(typeof wish === 'string' ? { at: wish } : wish),
  }));
  const lost = wishes.find(wish => !(wish.at in parts));
  if (lost) throw new Error(`"${lost.name}" has no place: there is no slot "${lost.at}"`);
  const motions = Object.entries(animations).map(([name, wish]) => ({ name, ...motionOf(who, playOf(wish)) }));
  const moves = Object.fromEntries(motions.map(({ name, move }): [string, Move] => [name, { ...move, shows: {} }]));
  const slots: Record<string, SlotPlan> = {};
  const outfits = Object.fromEntries(Object.keys(skins).map(skin => [skin, {} as Record<string, string[]>]));

  /** The slot gets each drawing that some moment shows, once; an index means the same in every skin. */
  const animate = (name: string, part: string, show?: number) => {
    const displays: string[][] = [];
    const indexOf = (now: Moment) => {
      const versions = wearers.map(wearer => drawn(wearer, now, part));
      if (!versions.some(Boolean)) return -1;
      const known = displays.findIndex(other => other.every((version, i) => version === versions[i]));
      return known < 0 ? displays.push(versions) - 1 : known;
    };
    const timelines = motions.map(({ moments }) =>
      moments
        .map(([time, now]): [number, number] => [time, indexOf(now)])
        .filter(([, index], i, all) => index !== all[i - 1]?.[1]),
    );
    if (!displays.length) return;
    const [[, first]] = timelines[0];
    if (timelines.flat().some(([, index]) => index !== first))
      for (const [i, motion] of motions.entries()) moves[motion.name].shows![name] = timelines[i];
    slots[name] = { bone: parts[part][0], displays: displays.map(([own]) => own), show: show ?? first };
    for (const [i, outfit] of Object.values(outfits).entries())
      outfit[name] = displays.map(versions => versions[i + 1]);
  };
  const display = ({ at: part, new: isNew }: SceneSlot, what: Shown): Drawing | null => {
    if (typeof what === 'string' && what in moods)
      return drawn(who, { mood: what as Mood }, ...(isNew ? faceParts : [part]));
    if (what === null || typeof what === 'string' || 'body' in what) return what;
    return drawn(personOf({ ...look, ...what }), {}, part);
  };

  for (const [part, [bone]] of Object.entries(parts)) {
    const here = wishes.filter(wish => wish.at === part);
    const own = here.find(wish => !wish.new);
    if (!own?.displays) animate(own?.name ?? part, part, own?.show);
    for (const wish of here.filter(wish => wish.displays || wish.new))
      slots[wish.name] = {
        bone,
        displays: (wish.displays ?? []).map(what => display(wish, what)),
        show: wish.show ?? (wish.new ? -1 : 0),
      };
  }
  const width = who.body.waist[0] + who.body.waist[1] + 60;
  return rig({
    box: [-width / 2, 0, width, heightOf(who.body)],
    bones: bonesOf(who),
    slots,
    moves,
    skins: outfits,
    detail,
  });
};

export const person = (look: Look): Figure => cast(look);

/** One moment of a move as a drawing, the feet at 0, 0. */
export const posed = (look: Look, act: string | Act = 'idle', time = 0) =>
  still(cast(look, { animations: { act } }), 'act', time);

/** Without legs and shadow, for somebody behind a counter or a talk's box. */
export const waistUp = (figure: Figure) => without(figure, /^(ground|pelvis|leg|shin|foot)/);

/** Head, trunk and arms as a drawing, the neck at 0, 0. */
export const bust = (look: Look, act: string | Act = 'idle') => {
  const { body } = personOf(look);
  return at(-body.neck[0], hipOf(body) - body.neck[1], still(waistUp(cast(look, { animations: { act } })), 'act', 0));
};

/** A head icon: the face before a coloured ground, turned a little toward the player. */
export const headIcon = (look: Look, ground: string, size = 120): Picture => {
  const who = personOf(look);
  const now: Moment = { gaze: [0, 0] };
  const shoulders = at(-who.body.neck[0] - 4, chinOf(who) - who.body.neck[1], drawn(who, now, 'top', 'scarf'));
  const portrait = drawn(who, now, 'back', 'hairBack') + shoulders + drawn(who, now, ...faceParts, 'glasses', 'hat');
  const tile = box(0, 0, size, size, size * 0.2);
  const backdrop =
    fill(tile, down(pale(ground, 0.35), ground)) + spot(size / 2, size / 2, size / 2, size / 2, '#ffffff', 0.4);
  // a hat or high hair makes the head smaller, down to a limit
  const crop = cropped(portrait);
  const top = Math.min(crop.y + crop.picture.height / 2, 150) + 4;
  const scale = size / (top + 94);
  return {
    ...picture(size, size, clip(tile, backdrop + at(size / 2, top * scale, portrait, 0, scale))),
    shrinks: true,
  };
};

/** Clothes, wigs, hats and shoes by themselves, as somebody would wear them. */
export const garment = (look: Look, what: 'clothes' | 'hair' | 'hat' | 'scarf' | 'shoes'): Picture => {
  // the wearer is a dummy of wood
  const who = personOf({ ...look, skin: '#e6c9a0' });
  const { shoulders, arm } = who.body;
  const piece = (...names: string[]) => drawn(who, {}, ...names);
  const sleeve = (i: number) =>
    at(...shoulders[i], piece('armNear') + at(0, arm.lengths[0], piece('foreNear')), i ? -26 : 24);
  const shown = {
    clothes: () => sleeve(1) + piece('top') + at(0, waistOf(who), piece('skirt')) + piece('scarf') + sleeve(0),
    hair: () => piece('hairBack') + face(who) + piece('hair'),
    hat: () => piece('back', 'hat'),
    scarf: () => piece('scarf'),
    shoes: () => each([20, -20], x => at(x, -x / 4, piece('footNear'))),
  };
  return cropped(shown[what]()).picture;
};
