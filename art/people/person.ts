import type { BoneData } from '../../src/engine/skeleton/data.ts';
import { cropped, type Drawing, type Figure, type Move, markup, rig, type SlotPlan } from '../figure.ts';
import { clip, darker, down, ellipse, emoji, group, lighter, line, path, rect, shadow } from '../kit.ts';
import { type Picture, picture } from '../picture.ts';
import {
  type Cloth,
  foreArm,
  glasses,
  hand,
  hats,
  patches,
  scarf,
  shin,
  shoes,
  type Top,
  thigh,
  tops,
  upperArm,
  veilBack,
} from './clothes.ts';
import { beard, type beards, brows, eyes, face, hairBack, hairFront, type hairs, mouths, signs } from './head.ts';
import { faceOf, type Mood, moods, moveOf, plays } from './moves.ts';

export interface Look {
  hair?: keyof typeof hairs;
  hairColour?: string;
  beard?: (typeof beards)[number];
  skin?: string;
  /** Pointed ears, as goblins have them. */
  ears?: string;
  age?: 'child' | 'adult' | 'old';
  build?: 'slim' | 'normal' | 'stout';
  top?: keyof typeof tops;
  colour?: string;
  /** Collars, buttons, ribbons, hems. */
  trim?: string;
  /** Trousers or, with a dress, stockings. */
  legs?: string;
  shoes?: keyof typeof shoes;
  shoeColour?: string;
  hat?: keyof typeof hats;
  hatColour?: string;
  glasses?: keyof typeof glasses;
  scarf?: string;
  mittens?: string;
  /** Clothes that were mended. */
  poor?: boolean;
  /** The face when nothing moves it. */
  mood?: Mood;
}

const widths = { slim: 31, normal: 36, stout: 45 };
/** How far the hanging arms stand out. */
const restArm = 14;
const feature = { brows: 'brows', eyes: 'eyes', mouth: 'mouth', sign: 'sign' };

/** The knees of somebody who sits, seen from the front. */
const lap = (colour: string) =>
  [-1, 1]
    .map(
      x =>
        line(`M${x * 13} 2 L${x * 18} 12`, darker(colour, 0.1), 31) +
        line(`M${x * 18} 11 v1`, lighter(colour, 0.06), 29),
    )
    .join('');

/** Every slot of a person, the hindmost first. */
const wear = (look: Look): Record<string, SlotPlan> => {
  const {
    hair: own = 'short',
    skin = '#f1c3a5',
    age = 'adult',
    top = 'parka',
    colour = '#c9573f',
    shoes: shoe = 'boots',
  } = look;
  /** No bun stands out over a hat. */
  const hair = own === 'bun' && look.hat && look.hat !== 'veil' && look.hat !== 'crown' ? 'neat' : own;
  const hairColour = look.hairColour ?? (age === 'old' ? '#d5d8dc' : '#2c1b18');
  const trim = look.trim ?? '#f0c48a';
  const cut: Top = tops[top];
  const cloth: Cloth = { colour, trim, skin, w: widths[look.build ?? 'normal'] };
  const bare = cut.sleeves === 'bare';
  const under = { ...cloth, colour: bare ? skin : '#e9e2d3', w: cloth.w - 4 };
  const legs = look.legs ?? (cut.bareLegs ? skin : '#3a4257');
  const sleeves = cut.sleeves ?? 'coat';
  const sleeve = sleeves === 'under' ? trim : darker(colour, 0.06);
  const cuff = sleeves === 'under' ? darker(trim, 0.2) : sleeves === 'wide' ? trim : darker(colour, 0.28);
  const thick = cut.bareLegs ? 15 : 22;
  const hands = hand(look.mittens ?? skin, !!look.mittens);
  const rest = faceOf(look.mood ?? 'calm');
  const one = (bone: string, drawing: Drawing | null | undefined | false, show?: number): SlotPlan => ({
    bone,
    displays: drawing ? [drawing] : [],
    ...(show !== undefined && { show }),
  });
  const ribbon = look.hatColour ?? '#ef6a57';
  return {
    ground: one('ground', shadow(0, 0, 104, '#2b3550')),
    back: one('head', look.hat === 'veil' && veilBack),
    hairBack: one('head', hairBack(hair, hairColour, ribbon)),
    armL: one('armL', upperArm(sleeves, sleeve, skin)),
    armR: one('armR', upperArm(sleeves, sleeve, skin)),
    legL: one('legL', thigh(legs, thick)),
    legR: one('legR', thigh(legs, thick)),
    shinL: one('shinL', shin(legs, shoe, look.shoeColour ?? '#4a3228', thick)),
    shinR: one('shinR', shin(legs, shoe, look.shoeColour ?? '#4a3228', thick)),
    under: one('chest', tops.under.body(under)),
    skirt: one('skirt', cut.skirt?.(cloth)),
    top: one('chest', cut.body(cloth) + (look.poor ? patches(colour) : '')),
    lap: one('hips', lap(cut.skirt ? colour : legs), -1),
    scarf: one('chest', look.scarf && scarf(look.scarf)),
    face: one('head', face(skin, { cheeks: age === 'child' ? 0.45 : 0.24, wrinkles: age === 'old', ears: look.ears })),
    mouth: { bone: 'look', displays: mouths, show: rest.mouth },
    beard: one('look', look.beard && beard(look.beard, hairColour)),
    eyes: { bone: 'look', displays: eyes, show: rest.eyes },
    brows: { bone: 'look', displays: brows(darker(hairColour, 0.2)), show: rest.brows },
    glasses: one('look', look.glasses && glasses[look.glasses]('#3a3440')),
    hair: one('head', hairFront(hair, hairColour, ribbon)),
    hat: one('head', look.hat && hats[look.hat](look.hatColour ?? '#4f74b3', trim)),
    sign: { bone: 'look', displays: signs, show: rest.sign },
    item: { bone: 'chest', displays: [], show: -1 },
    foreL: one('foreL', foreArm(sleeves, sleeve, cuff, skin)),
    handL: one('handL', hands),
    held: { bone: 'handR', displays: [], show: -1 },
    foreR: one('foreR', foreArm(sleeves, sleeve, cuff, skin)),
    handR: one('handR', hands),
  };
};

const bones = ({ build = 'normal', age }: Look) => {
  const child = age === 'child';
  const pair = (name: string, parent: string, bone: Omit<BoneData, 'name'>) => ({
    [`${name}L`]: { parent: `${parent}L`, ...bone },
    [`${name}R`]: { parent: `${parent}R`, ...bone },
  });
  return {
    root: {},
    ground: { parent: 'root' },
    body: { parent: 'root', ...(child && { scaleX: 0.72, scaleY: 0.72 }) },
    hips: { parent: 'body', y: 62 },
    skirt: { parent: 'hips' },
    hipL: { parent: 'hips', scaleX: -1 },
    hipR: { parent: 'hips' },
    ...pair('leg', 'hip', { x: 14 }),
    ...pair('shin', 'leg', { y: -28 }),
    chest: { parent: 'hips' },
    sideL: { parent: 'chest', scaleX: -1 },
    sideR: { parent: 'chest' },
    ...pair('arm', 'side', { x: widths[build] - 6, y: 84, angle: restArm }),
    ...pair('fore', 'arm', { y: -28 }),
    ...pair('hand', 'fore', { y: -26 }),
    head: { parent: 'chest', y: 98, scaleX: child ? 1.32 : 1.1, scaleY: child ? 1.32 : 1.1 },
    look: { parent: 'head' },
  };
};

/** What a scene shows in a slot: nothing, a drawing, a mood's whole face, or the piece that somebody dressed so wears there. */
export type Shown = null | Mood | Drawing | Look;
export interface SceneSlot {
  /** The shared slot that it is, or above which it lies. */
  at: keyof typeof feature | string;
  /** A slot of its own above `at`, instead of that slot itself. */
  new?: boolean;
  displays?: Shown[];
  show?: number;
}
export interface Act {
  /** Words of `moveOf`. */
  do: string;
  /** In the right hand, which is at 0, 0; it stands upright when the move begins. */
  holds?: Drawing;
  /** In both arms, its middle at 0, 0. */
  carries?: Drawing;
}
/** What a move needs in the hands unless the scene gives something else. */
const things = (words: string): Partial<Act> => {
  const [play] = words.split(' ');
  if (play === 'work') return { holds: line('M0 14 V-36', '#b9784a', 6) + rect(-17, -48, 34, 16, 4, '#7d8798') };
  if (play === 'give') return { holds: emoji('wrapped-gift', 0, -14, 38) };
  if (play === 'eat') return { holds: emoji('bread', 0, -4, 32) };
  if (play === 'carry' || play === 'haul') return { carries: emoji('package', 0, 0, 70) };
  return {};
};
export interface Scene {
  animations?: Record<string, string | Act>;
  slots?: Record<string, string | SceneSlot>;
  /** Outfits: what differs from the person's own look. */
  skins?: Record<string, Look>;
}

/** A person under the names of a scene: its animations, slots and skins. Without animations all shared moves. */
export const cast = (look: Look, scene: Scene = {}): Figure => {
  const worn = wear(look);
  const named = new Map<string, string>();
  const moves: Record<string, Move> = {};
  const prop = (slot: 'held' | 'item', thing: string) => {
    const { displays } = worn[slot]!;
    return { [slot]: displays.includes(thing) ? displays.indexOf(thing) : displays.push(thing) - 1 };
  };
  for (const [name, wish] of Object.entries(
    scene.animations ?? Object.fromEntries(Object.keys(plays).map(p => [p, p])),
  )) {
    const { do: words, ...wanted }: Act = typeof wish === 'string' ? { do: wish } : wish;
    const move = moveOf(words, look.mood);
    const { holds, carries } = { ...things(words), ...wanted };
    const [arm, fore] = [move.bones?.armR?.angle ?? 0, move.bones?.foreR?.angle ?? 0].map(track => [track].flat()[0]!);
    moves[name] = {
      ...move,
      shows: {
        ...move.shows,
        ...(holds && prop('held', group(markup(holds), { y: 7, rotate: restArm + arm! + fore! }))),
        ...(carries && prop('item', group(markup(carries), { y: -36 }))),
      },
    };
  }
  const shown = (slot: string, what: Shown): Drawing | null => {
    if (typeof what === 'string' && what in moods) return wholeFace(look, what as Mood);
    if (what === null || typeof what === 'string' || 'body' in what) return what;
    return wear({ ...look, ...what })[slot]?.displays[0] ?? null;
  };
  const slots: Record<string, SlotPlan> = {};
  const wishes = Object.entries(scene.slots ?? {}).map(([name, wish]) => ({
    name,
    ...(typeof wish === 'string' ? { at: wish } : wish),
  }));
  for (const [slot, plan] of Object.entries(worn)) {
    const own = wishes.find(wish => wish.at === slot && !wish.new);
    if (own) named.set(slot, own.name);
    slots[own?.name ?? slot] = {
      ...plan,
      ...(own?.displays && { displays: own.displays.map(what => shown(slot, what)) }),
      ...(own?.show !== undefined && { show: own.show }),
    };
    for (const { name, displays = [], show = -1 } of wishes.filter(wish => wish.at === slot && wish.new))
      slots[name] = { bone: plan.bone, displays: displays.map(what => shown(slot, what)), show };
  }
  const missing = wishes.find(wish => !(wish.name in slots));
  if (missing) throw new Error(`"${missing.name}" has no place: there is no slot "${missing.at}"`);
  for (const move of Object.values(moves))
    move.shows = Object.fromEntries(
      Object.entries(move.shows ?? {}).map(([slot, show]) => [named.get(slot) ?? slot, show]),
    );
  const skins = Object.fromEntries(
    Object.entries(scene.skins ?? {}).map(([skin, change]) => {
      const outfit = wear({ ...look, ...change });
      return [
        skin,
        Object.fromEntries(Object.keys(worn).map(slot => [named.get(slot) ?? slot, outfit[slot]?.displays ?? []])),
      ];
    }),
  );
  for (const slot of Object.keys(slots))
    if (!slots[slot]!.displays.length && !Object.values(skins).some(skin => skin[slot]?.length)) delete slots[slot];
  const height = look.age === 'child' ? 220 : 284;
  const width = 2 * widths[look.build ?? 'normal'] + 40;
  return rig({ box: [-width / 2, 0, width, height], bones: bones(look), slots, moves, ...(scene.skins && { skins }) });
};

export const person = (look: Look): Figure => cast(look);

const drawn = (slots: Record<string, SlotPlan>, names: string[], y = 0) =>
  group(
    names.map(name => {
      const slot = slots[name];
      const shown = slot?.displays[slot.show ?? 0];
      return typeof shown === 'string' ? shown : '';
    }),
    { y },
  );
const features = ['mouth', 'beard', 'eyes', 'brows', 'glasses'];

/** A face that covers whatever face is under it. */
const wholeFace = (look: Look, mood: Mood) => drawn(wear({ ...look, mood }), ['face', ...features, 'sign']);

/** Head and shoulders, the neck at 0, 0. */
export const bust = (look: Look, mood = look.mood) => {
  const slots = wear({ ...look, mood });
  return (
    drawn(slots, ['back', 'hairBack']) +
    drawn(slots, ['under', 'top', 'scarf'], 98) +
    drawn(slots, ['face', ...features, 'hair', 'hat', 'sign'])
  );
};

/** A head icon: the bust before a coloured ground. */
export const headIcon = (look: Look, ground: string, size = 120): Picture => {
  const tile = rect(0, 0, size, size, size * 0.2, '#ffffff');
  const portrait = bust(look);
  const { y, picture: seen } = cropped(portrait);
  // a tall hat makes the head smaller
  const scale = Math.min(size / 160, (size * 0.83) / (y + seen.height / 2));
  return picture(
    size,
    size,
    clip(tile, [
      rect(0, 0, size, size, 0, down(lighter(ground, 0.35), ground)),
      path(`M0 ${size} V${size * 0.7} Q${size / 2} ${size * 0.5} ${size} ${size * 0.7} V${size}Z`, '#ffffff', {
        opacity: 0.16,
      }),
      group(portrait, { x: size / 2, y: size * 0.86, scale }),
    ]),
  );
};

/** Clothes, wigs, hats and shoes by themselves, as somebody would wear them. */
export const garment = (look: Look, what: 'clothes' | 'hair' | 'hat' | 'scarf' | 'shoes'): Picture => {
  const { colour = '#c9573f', shoes: shoe = 'boots', shoeColour = '#4a3228' } = look;
  const slots = wear({ ...look, skin: darker(colour, 0.5) });
  const { sleeves }: Top = tops[look.top ?? 'parka'];
  const sleeve = sleeves === 'bare' ? '' : drawn(slots, ['armR']) + drawn(slots, ['foreR'], 28);
  const place = { x: widths[look.build ?? 'normal'] - 6, y: -84, rotate: -restArm };
  const shown = {
    clothes: () =>
      group(group(sleeve, place), { scale: [-1, 1] }) + group(sleeve, place) + drawn(slots, ['skirt', 'top']),
    // a wig hangs on a head of wood
    hair: () => drawn(slots, ['hairBack']) + ellipse(0, -46, 42, 49, '#ead3b4') + drawn(slots, ['hair']),
    hat: () => drawn(slots, ['hat']),
    scarf: () => drawn(slots, ['scarf']),
    shoes: () => group(shoes[shoe](shoeColour), { x: -18 }) + group(shoes[shoe](shoeColour), { x: 18 }),
  };
  return cropped(shown[what]()).picture;
};
