import { Resvg } from '@resvg/resvg-js';
import type {
  AnimationData,
  AttachmentData,
  BoneData,
  BoneTrack,
  Key,
  SkeletonData,
  SlotData,
} from '../src/engine/skeleton/data.ts';
import { at, rimmed } from './brush.ts';
import { type Picture, picture } from './picture.ts';

/** What a skeleton recipe exports: `<path>.skel.ts` one as default, `<path>.skels.ts` many by name. */
export interface Figure {
  data: SkeletonData;
  pictures: Record<string, Picture>;
}

/** Markup in the coordinates of its bone, y down; or a picture, which lies with its middle on the bone. */
export type Drawing = string | Picture;

/** The same as markup, its middle at 0, 0 if it is a picture. */
export const markup = (drawing: Drawing) =>
  typeof drawing === 'string'
    ? drawing
    : `<g transform="translate(${-drawing.width / 2} ${-drawing.height / 2})">${drawing.body}</g>`;

const crops = new Map<string, { picture: Picture; x: number; y: number }>();
/** The picture that just holds a drawing, and where its middle lies from the drawing's origin, y up. */
export const cropped = (drawing: string) => {
  let crop = crops.get(drawing);
  if (!crop) {
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9">${drawing}</svg>`;
    const box = new Resvg(svg, { font: { loadSystemFonts: false } }).getBBox();
    if (!box) throw new Error(`Nothing is drawn: ${drawing.slice(0, 200)}`);
    const [left, top] = [Math.floor(box.x) - 1, Math.floor(box.y) - 1];
    const [width, height] = [Math.ceil(box.x + box.width) + 1 - left, Math.ceil(box.y + box.height) + 1 - top];
    crop = {
      picture: picture(width, height, `<g transform="translate(${-left} ${-top})">${drawing}</g>`),
      x: left + width / 2,
      y: -top - height / 2,
    };
    crops.set(drawing, crop);
  }
  return crop;
};

/** Evenly spread over the animation; one number stands for its whole length. */
export type Track = number | number[];
export interface Move {
  time: number;
  bones?: Record<string, Partial<Record<BoneTrack, Track>>>;
  /** Display index, or how it changes: [second, index][]. */
  shows?: Record<string, number | [number, number][]>;
  /** 0 to 255. */
  opacity?: Record<string, Track>;
  events?: AnimationData['events'];
}

/** Slows down where a track turns and passes evenly through what lies between, so that nothing falters on its way. */
const keys = (time: number, track: Track): Key[] => {
  if (typeof track === 'number') return [[0, track]];
  const last = track.length - 1;
  const closed = track[0] === track[last];
  const turns = (i: number) => {
    const before = track[i || !closed ? i - 1 : last - 1] ?? track[i]!;
    const after = track[i < last || !closed ? i + 1 : 1] ?? track[i]!;
    return (track[i]! - before) * (after - track[i]!) <= 0;
  };
  return track.map((value, i): Key => {
    const key: Key = [+((i * time) / last).toFixed(3), value];
    return i < last && !(turns(i) && turns(i + 1)) ? [key[0], value, 'linear'] : key;
  });
};

export const animation = ({ time, bones = {}, shows = {}, opacity = {}, events }: Move): AnimationData => ({
  duration: time,
  bones: Object.fromEntries(
    Object.entries(bones).map(([bone, tracks]) => [
      bone,
      Object.fromEntries(Object.entries(tracks).map(([name, track]) => [name, keys(time, track)])),
    ]),
  ),
  slots: Object.fromEntries(
    [...new Set([...Object.keys(shows), ...Object.keys(opacity)])].map(slot => [
      slot,
      {
        ...(shows[slot] !== undefined && {
          display: typeof shows[slot] === 'number' ? [[0, shows[slot]] as [number, number]] : shows[slot],
        }),
        ...(opacity[slot] !== undefined && { opacity: keys(time, opacity[slot]) }),
      },
    ]),
  ),
  ...(events && { events }),
});

export interface SlotPlan {
  bone: string;
  displays: (Drawing | null)[];
  /** Which display shows at first; −1 none. */
  show?: number;
  opacity?: number;
}

/** Builds a figure from drawings on bones: crops the pictures, places them and keeps equal ones once. */
export const rig = (plan: {
  box: SkeletonData['box'];
  /** Parents first; places are relative to the parent, y up. */
  bones: Record<string, Omit<BoneData, 'name'>>;
  /** The hindmost first. */
  slots: Record<string, SlotPlan>;
  moves: Record<string, Move>;
  /** Skin → slot → displays. */
  skins?: Record<string, Record<string, (Drawing | null)[]>>;
  /** How large the figure is shown, if not at its own size. */
  detail?: number;
}): Figure => {
  const pictures: Record<string, Picture> = {};
  const attachments: Record<string, AttachmentData> = {};
  const names = new Map<string, string>();
  const attach = (name: string, drawing: Drawing | null) => {
    if (!drawing) return null;
    const { picture: shown, x, y } = typeof drawing === 'string' ? cropped(drawing) : { picture: drawing, x: 0, y: 0 };
    const known = names.get(shown.body) ?? name;
    names.set(shown.body, known);
    pictures[known] = plan.detail ? { ...shown, detail: plan.detail } : shown;
    attachments[name] = { picture: known, x, y };
    return name;
  };
  const shown = (prefix: string, displays: (Drawing | null)[]) =>
    displays.map((drawing, i) => attach(i ? `${prefix}_${i}` : prefix, drawing));
  const slots = Object.entries(plan.slots).map(([name, { displays, ...slot }]): SlotData => {
    const { show: display, ...rest } = slot;
    return { name, ...rest, displays: shown(name, displays), ...(display !== undefined && { display }) };
  });
  const skins = Object.fromEntries(
    Object.entries(plan.skins ?? {}).map(([skin, worn]) => [
      skin,
      Object.fromEntries(Object.entries(worn).map(([slot, displays]) => [slot, shown(`${skin}_${slot}`, displays)])),
    ]),
  );
  return {
    data: {
      box: plan.box,
      bones: Object.entries(plan.bones).map(([name, bone]) => ({ name, ...bone })),
      slots,
      attachments,
      ...(plan.skins && { skins }),
      animations: Object.fromEntries(Object.entries(plan.moves).map(([name, move]) => [name, animation(move)])),
    },
    pictures,
  };
};

/** The same figure looking the other way: all are drawn to face or go to the right. */
export const mirrored = ({ data, pictures }: Figure): Figure => {
  const [left, bottom, width, height] = data.box;
  const [root, ...bones] = data.bones;
  return {
    pictures,
    data: {
      ...data,
      box: [-left - width, bottom, width, height],
      bones: [
        root!,
        { name: 'mirror', parent: root!.name, scaleX: -1 },
        ...bones.map(bone => (bone.parent === root!.name ? { ...bone, parent: 'mirror' } : bone)),
      ],
    },
  };
};

const only = <T>(all: Record<string, T> = {}, isKept: (name: string) => boolean) =>
  Object.fromEntries(Object.entries(all).filter(([name]) => isKept(name)));

/** The figure without some slots and their pictures. */
export const without = ({ data, pictures }: Figure, unwanted: RegExp): Figure => {
  const isKept = (slot: string) => !unwanted.test(slot);
  const gone = data.slots.flatMap(({ name, displays }) => (isKept(name) ? [] : displays));
  const attachments = only(data.attachments, name => !gone.includes(name));
  const moves = Object.entries(data.animations).map(([name, move]) => [
    name,
    { ...move, slots: only(move.slots, isKept) },
  ]);
  return {
    data: {
      ...data,
      attachments,
      slots: data.slots.filter(({ name }) => isKept(name)),
      animations: Object.fromEntries(moves),
    },
    pictures: only(pictures, name => Object.values(attachments).some(shown => shown.picture === name)),
  };
};

/** A white rim around some slots. All rims lie behind the whole figure, so that none shows at a joint. */
export const outlined = (figure: Figure, around: RegExp, width = 3.5): Figure => {
  const { data, pictures } = structuredClone(figure);
  const rimOf = (name: string) => `${name}Rim`;
  const room = Math.ceil(width) + 2;
  const slots = data.slots.filter(({ name }) => around.test(name));
  for (const name of slots.flatMap(({ displays }) => displays.filter(shown => shown !== null))) {
    const shown = data.attachments[name];
    const { width: across, height, body } = pictures[shown.picture];
    data.attachments[rimOf(name)] = { ...shown, picture: rimOf(shown.picture) };
    pictures[rimOf(shown.picture)] = picture(
      across + 2 * room,
      height + 2 * room,
      at(room, room, rimmed(body, '#ffffff', width)),
    );
  }
  for (const { slots: tracks = {} } of Object.values(data.animations))
    for (const { name } of slots) if (tracks[name]) tracks[rimOf(name)] = tracks[name];
  data.slots.unshift(
    ...slots.map(slot => ({
      ...slot,
      name: rimOf(slot.name),
      displays: slot.displays.map(name => name && rimOf(name)),
    })),
  );
  return { data, pictures };
};
