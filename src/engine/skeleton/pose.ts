import type { Texture } from 'pixi.js';
import type { SpriteFrame } from '../assetTypes.ts';
import { Piece } from '../display/view.ts';
import type { AttachmentData, SkeletonData } from './data.ts';
import { displayAt, isScale, type Motion, perBone, type Rig, rigOf, valueAt } from './rig.ts';

/** A place in the drawing order that shows one of its displays, or nothing. */
export class Slot {
  readonly name: string;
  /** Attachment names, as the skins worn give them; an empty display is called "nothing". */
  displays: string[] = [];
  /** A script has chosen what it shows: animations leave it alone. */
  isSet = false;
  opacity = 255;
  isStale = true;
  #index = 0;
  #shown: string | null = null;
  #changed: () => void;

  constructor(name: string, changed: () => void) {
    this.name = name;
    this.#changed = changed;
  }

  /** −1 shows nothing. */
  get displayIndex(): number {
    return this.#index;
  }
  set displayIndex(index: number) {
    this.isSet = true;
    this.show(index);
  }

  get attachment(): string | null {
    return this.#shown;
  }
  /** Any attachment of the skeleton, also one that the skin worn lacks. */
  set attachment(name: string | null) {
    this.isSet = true;
    this.show(this.displays.indexOf(name ?? ''), name);
  }

  show(index: number, name: string | null = this.displays[index] ?? null): void {
    this.#index = index;
    if (name === this.#shown) return;
    this.#shown = name;
    this.isStale = true;
    this.#changed();
  }

  wear(displays: (string | null)[]): void {
    this.displays = displays.map(name => name ?? 'nothing');
    if (this.#index >= 0) this.show(this.#index);
  }
}

/** An attachment ready to draw: its corners on the bone, left top first, clockwise. */
interface Shape {
  corners: number[];
  texture: Texture;
}

/** Where a slot's four corners lie in a piece that it may share with its neighbours. */
interface Place {
  piece: Piece;
  start: number;
}

/** All of one figure that changes while it plays. Nothing is made anew in a frame, and what rests is left alone. */
export class Pose {
  readonly rig: Rig;
  readonly slots: Slot[];
  #bones: Float32Array;
  #next: Float32Array;
  /** What the bones rest in that the animation doesn't move. */
  #base: Float32Array;
  #before: Float32Array;
  #world: Float32Array;
  #moved: Uint8Array;
  #shapes = new Map<string, Shape>();
  #places: Place[] = [];
  #pieces: Piece[] = [];

  constructor(data: SkeletonData, frameOf: (picture: string) => SpriteFrame | null, changed: () => void) {
    this.rig = rigOf(data);
    const { rest } = this.rig;
    this.slots = data.slots.map(({ name }) => new Slot(name, changed));
    this.#bones = new Float32Array(rest.length).fill(Number.NaN);
    this.#next = rest.slice();
    this.#base = rest.slice();
    this.#before = rest.slice();
    this.#world = new Float32Array(data.bones.length * 6);
    this.#moved = new Uint8Array(data.bones.length);
    this.wear([]);
    this.reset();
    for (const [name, attachment] of Object.entries(data.attachments)) {
      const frame = frameOf(attachment.picture);
      if (frame?.texture) this.#shapes.set(name, { corners: cornersOf(attachment, frame), texture: frame.texture });
    }
    if (this.#shapes.size) this.#layOut();
  }

  /** The later skin wins where both dress a slot. */
  wear(skins: string[]): void {
    const { data } = this.rig;
    for (const [i, { name, displays }] of data.slots.entries()) {
      const skin = skins.findLast(worn => data.skins?.[worn]?.[name]);
      this.slots[i].wear(skin ? data.skins![skin][name] : displays);
    }
  }

  /** The slots as the skeleton has them; those that a script has set only when told. */
  reset(all = false): void {
    for (const [i, slot] of this.slots.entries()) {
      const { display = 0, opacity = 255 } = this.rig.data.slots[i];
      if (all) slot.isSet = false;
      if (!slot.isSet) slot.show(display);
      this.#fade(i, opacity);
    }
  }

  /** Before another animation: `keeps` leaves what it doesn't move as it is now. */
  begin(keeps: boolean): void {
    this.#before.set(this.#next);
    this.#base.set(keeps ? this.#next : this.rig.rest);
    if (!keeps) this.reset();
  }

  /** Takes the pose of a moment; `part` below 1 is still partly the one before. */
  take(motion: Motion, time: number, part: number): void {
    const next = this.#next;
    const { rest } = this.rig;
    next.set(this.#base);
    for (const { target, keys } of motion.moves) {
      const value = valueAt(keys, time);
      next[target] = isScale(target) ? rest[target] * value : rest[target] + value;
    }
    if (part < 1) for (let i = 0; i < next.length; i++) next[i] = this.#before[i] + (next[i] - this.#before[i]) * part;
    for (const { target, keys } of motion.displays) {
      const index = this.slots[target].isSet ? null : displayAt(keys, time);
      if (index !== null) this.slots[target].show(index);
    }
    for (const { target, keys } of motion.opacities) this.#fade(target, valueAt(keys, time));
  }

  #fade(slot: number, opacity: number): void {
    if (opacity === this.slots[slot].opacity) return;
    this.slots[slot].opacity = opacity;
    this.slots[slot].isStale = true;
  }

  draw(color: number): readonly Piece[] {
    if (!this.#pieces.length) return this.#pieces;
    for (const piece of this.#pieces) piece.tint = color;
    this.#moveBones();
    for (let i = 0; i < this.slots.length; i++) {
      const bone = this.rig.slotBones[i];
      if (!this.slots[i].isStale && !this.#moved[bone]) continue;
      this.slots[i].isStale = false;
      this.#drawSlot(i, bone * 6);
    }
    return this.#pieces;
  }

  #moveBones(): void {
    const next = this.#next;
    const bones = this.#bones;
    const world = this.#world;
    const { parents } = this.rig;
    for (let bone = 0; bone < parents.length; bone++) {
      const at = bone * perBone;
      const parent = parents[bone];
      let moved = parent < 0 ? 0 : this.#moved[parent];
      for (let i = at; i < at + perBone; i++)
        if (next[i] !== bones[i]) {
          bones[i] = next[i];
          moved = 1;
        }
      this.#moved[bone] = moved;
      if (!moved) continue;
      const turn = (bones[at + 2] * Math.PI) / 180;
      const a = Math.cos(turn) * bones[at + 3];
      const b = Math.sin(turn) * bones[at + 3];
      const c = -Math.sin(turn) * bones[at + 4];
      const d = Math.cos(turn) * bones[at + 4];
      const to = bone * 6;
      const from = parent * 6;
      const pa = parent < 0 ? 1 : world[from];
      const pb = parent < 0 ? 0 : world[from + 1];
      const pc = parent < 0 ? 0 : world[from + 2];
      const pd = parent < 0 ? 1 : world[from + 3];
      world[to] = pa * a + pc * b;
      world[to + 1] = pb * a + pd * b;
      world[to + 2] = pa * c + pc * d;
      world[to + 3] = pb * c + pd * d;
      world[to + 4] = pa * bones[at] + pc * bones[at + 1] + (parent < 0 ? 0 : world[from + 4]);
      world[to + 5] = pb * bones[at] + pd * bones[at + 1] + (parent < 0 ? 0 : world[from + 5]);
    }
  }

  #drawSlot(slot: number, bone: number): void {
    const { attachment, opacity } = this.slots[slot];
    const { piece, start } = this.#places[slot];
    const shape = attachment === null ? undefined : this.#shapes.get(attachment);
    if (!shape) {
      piece.positions.fill(0, start, start + 8);
      return;
    }
    const world = this.#world;
    for (let i = 0; i < 8; i += 2) {
      const x = shape.corners[i];
      const y = shape.corners[i + 1];
      piece.positions[start + i] = world[bone] * x + world[bone + 2] * y + world[bone + 4];
      piece.positions[start + i + 1] = -(world[bone + 1] * x + world[bone + 3] * y + world[bone + 5]);
    }
    const { x0, y0, x1, y1, x2, y2, x3, y3 } = shape.texture.uvs;
    const { uvs } = piece;
    uvs[start] = x0;
    uvs[start + 1] = y0;
    uvs[start + 2] = x1;
    uvs[start + 3] = y1;
    uvs[start + 4] = x2;
    uvs[start + 5] = y2;
    uvs[start + 6] = x3;
    uvs[start + 7] = y3;
    piece.texture = shape.texture;
    piece.opacity = opacity / 255;
  }

  /** Neighbours whose pictures lie on one page are drawn as one piece; a slot that fades stands alone. */
  #layOut(): void {
    const { data, motions } = this.rig;
    const fading = new Set([...motions.values()].flatMap(motion => motion.opacities.map(({ target }) => target)));
    let last: { page: unknown; slots: number } | null = null;
    const groups: { page: unknown; slots: number }[] = [];
    const starts = data.slots.map(({ name, displays, opacity = 255 }, i) => {
      const worn = Object.values(data.skins ?? {}).flatMap(skin => skin[name] ?? []);
      const pages = new Set([...displays, ...worn].map(shown => this.#shapes.get(shown ?? '')?.texture.source));
      pages.delete(undefined);
      const page = pages.size > 1 || opacity < 255 || fading.has(i) ? null : [...pages][0];
      if (!last || !page || last.page !== page) groups.push((last = { page, slots: 0 }));
      return { group: groups.length - 1, start: last.slots++ * 8 };
    });
    this.#pieces = groups.map(({ slots }) => {
      const piece = new Piece();
      piece.packAsQuad = false;
      piece.positions = new Float32Array(slots * 8);
      piece.uvs = new Float32Array(slots * 8);
      piece.attributeSize = slots * 4;
      piece.indexSize = slots * 6;
      return piece;
    });
    this.#places = starts.map(({ group, start }) => ({ piece: this.#pieces[group], start }));
  }
}

const cornersOf = (
  { x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 }: AttachmentData,
  { width, height }: SpriteFrame,
): number[] => {
  const turn = (angle * Math.PI) / 180;
  return [
    [-1, 1],
    [1, 1],
    [1, -1],
    [-1, -1],
  ].flatMap(([right, up]) => {
    const across = (right * width * scaleX) / 2;
    const along = (up * height * scaleY) / 2;
    return [x + Math.cos(turn) * across - Math.sin(turn) * along, y + Math.sin(turn) * across + Math.cos(turn) * along];
  });
};
