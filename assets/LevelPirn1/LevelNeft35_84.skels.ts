/*
 * Builds the figures for the level: two leads whose souls change places, the aunt and secretary,
 * and short effects such as the soap, the bump and the pillow fight. `dressed` casts a lead and
 * then gives the displays of the extra slots fixed names. After that, single animations are
 * patched to show or hide a slot. The swap and the pillow fight use the same two souls and the
 * same flight path, there and back.
 */
import { at, box, dot, each, flat, fluff, form, line, oval, part, rod, star } from '#art/brush.ts';
import { cropped, type Figure, markup } from '#art/figure.ts';
import { grows, jointed, type PartMove } from '#art/jointed/jointed.ts';
import { explosion } from '#art/jointed/things.ts';
import { type Act, cast, headIcon, type Look, type SceneSlot, type Shown } from '#art/people/person.ts';
import { gold, white } from '#art/places/paints.ts';
import {
  apron,
  aunt,
  book,
  boss,
  commanding,
  feather,
  fussing,
  housekeeper,
  lobster,
  pillow,
  salad,
  secretary,
  wagePacket,
} from './parts/LevelNeft35_84.ts';

/**
 * The body part the slot lies over, its drawings by name, and whether the first of them is visible
 * from the start.
 */
type Worn = [part: string, displays: Record<string, Shown>, isShown?: boolean];

/** Somebody with slots of their own, whose displays the script asks for by name. */
const dressed = (look: Look, scene: Parameters<typeof cast>[1], worn: Record<string, Worn>): Figure => {
  const slots = Object.entries(worn).map(([name, [part, displays, isShown]]): [string, SceneSlot] => [
    name,
    { at: part, new: true, displays: Object.values(displays), show: isShown ? 0 : -1 },
  ]);
  const figure = cast(look, { ...scene, slots: Object.fromEntries(slots) });
  const { attachments } = figure.data;
  // Only the slots declared in `worn` are renamed; the others keep the display names that `cast`
  // gave them.
  for (const slot of figure.data.slots.filter(({ name }) => name in worn)) {
    const names = Object.keys(worn[slot.name][1]);
    // Registers the same attachment under the chosen name as well. The keys and the values of one
    // record have the same order, so index i matches on both sides. A display name must be unique
    // within a figure, or the later slot would overwrite the earlier; `t_slot_01` can be a towel
    // for one lead and salad for the other because they are separate figures.
    for (const [i, name] of names.entries()) attachments[name] = attachments[slot.displays[i]!];
    // Comes after the loop, which still reads the old names from this list.
    slot.displays = names;
  }
  return figure;
};

/** Before the swap, and after the swap back. */
const asThemselves = { walk: 'walk', bump: 'frightened', dazed: 'sprawl puzzled', bow: 'happy' };
const toss: Act = { do: 'throw stern', once: true };

const duster =
  rod('M0 16V-50', '#b8763f', 6) + part(fluff(0, -76, 19, 44, 11), '#c070e8', line('M0 -40v-64', '#f0c8ff', 5));
/** What lies over his forearm, which points forward; its elbow is at 0, 0. */
const overArm = (drawing: string) => at(0, 0, drawing, 90);
const teaTowel = overArm(
  part('M-6 8H36L40 70L0 74Z', '#dfe6f6') +
    part(
      'M-10 -10Q-8 -19 2 -19H24Q32 -19 32 -10L36 54Q14 62 -12 56Z',
      white,
      line('M-11 38Q14 44 35 37M-11 47Q14 53 36 46', '#f0463a', 4),
    ),
);
const feast = at(0, 0, lobster, -4, 0.9);

/**
 * The towel is the only one of his slots visible at the start. The lobster drawing is shared, so
 * `man_03` is `woman_01` with a wage packet added.
 */
const inTheScullery = dressed(
  boss,
  {
    animations: {
      idle_1: fussing,
      idle_2: toss,
      idle_3: { ...fussing, mood: 'happy' },
      idle_4: toss,
      play_2: { do: 'wave', time: 1.2, near: fussing.near },
      ...asThemselves,
    },
    skins: { feasting: { hat: 'chef', hatColour: white, warm: true }, himself: { mood: 'proud' } },
  },
  {
    apron: ['skirt', { apron }],
    t_slot: ['foreNear', { t_slot_01: teaTowel, t_slot_02: overArm(at(12, -16, wagePacket, -6, 0.7)) }, true],
    man_slot: ['item', { woman_01: feast, man_03: feast + at(-56, 64, wagePacket, -6, 0.52) }],
  },
);
const { animations: moves } = inTheScullery.data;
// The apron starts hidden, so these two animations switch it on themselves.
for (const move of [moves.idle_3, moves.idle_4]) move.slots!.apron = { display: [[0, 0]] };
// In these scenes he is not yet, or no longer, the one doing the scullery work, so the towel he
// otherwise wears from the start is hidden with -1.
for (const move of Object.keys(asThemselves)) moves[move].slots!.t_slot = { display: [[0, -1]] };

const suited = {
  top: 'suit',
  colour: '#e8384a',
  trim: gold,
  legs: '#b02440',
  shoes: 'shoes',
  mood: 'sly',
} satisfies Look;
/**
 * `walk` is written after the spread so that it replaces the shared one. Both `man_slot` and
 * `man_slot_02` lie over the far hand, but only the duster is visible at first.
 */
const inTheOffice = dressed(
  { ...housekeeper, mood: 'stern' },
  { animations: { idle_1: commanding, idle_2: toss, ...asThemselves, walk: 'walk content' }, skins: { suited } },
  {
    htf_01: ['hat', { kerchief: { hat: 'kerchief' } }, true],
    man_slot: ['heldFar', { duster: at(0, 0, duster, 62) }, true],
    man_slot_02: ['heldFar', { t_slot_01: at(6, -26, salad, 0, 0.68) }],
    sb1_slot: ['item', { sb1_slot_03: at(-66, 4, book, 10, -0.8) }],
  },
);
// The duster is put away only for the bump and the bow; in `walk` and `dazed` she still holds it.
for (const move of ['bump', 'bow']) inTheOffice.data.animations[move].slots!.man_slot = { display: [[0, -1]] };

/** Whoever is inside, out for a moment: a face with a ghost's tail. */
const soul = (look: Look, glow: string) =>
  form('M-74 -10Q-74 -78 0 -78Q74 -78 74 -10Q76 70 10 84Q-10 100 10 122Q-76 96 -74 -10Z', glow) +
  markup(headIcon({ ...look, mood: 'surprised' }, glow, 108));
/**
 * `way` is 1 or -1 for the direction and `height` is the top of the arc. His soul starts at x =
 * -160 and ends 320 further on, at 160, where hers began. Both are at x = 0 on the third key, but
 * at heights 250 and 100, so they pass without colliding. The scale of 0.2 at the ends makes them
 * slip out of one body and into the other.
 */
const flight = (way: number, height: number): PartMove => ({
  x: [0, 0, 160, 320, 320].map(x => x * way),
  y: [-120, 90, height, 90, -120],
  scaleX: [0.2, 1, 1, 1, 0.2],
  scaleY: [0.2, 1, 1, 1, 0.2],
});
/**
 * They rest 320 apart, which is the distance `flight` covers; change one and the other must
 * follow.
 */
const souls = {
  his: { draw: soul(boss, '#a8dcff'), at: [-160, -400] },
  hers: { draw: soul(housekeeper, '#ffe08a'), at: [160, -400] },
} satisfies Parameters<typeof jointed>[0];

/**
 * Nine feathers on an ellipse, 0.7 radians apart. The last is at 5.6, short of a full turn of
 * about 6.28, so the ring does not overlap itself.
 */
const plumage = each(9, i => at(Math.cos(i * 0.7) * 130, Math.sin(i * 0.7) * 110, feather, i * 70));
const down = form(fluff(0, 0, 320, 260, 14), '#f4f0ff', '', { by: [20, -26], w: 4, lean: '#8f96d0' });
/**
 * The pillow comes in from far out, strikes at 0, draws back to 40, strikes again and leaves. With
 * `way` -1 the left one starts at -120 - 520 = -640.
 */
const swung = (way: number): PartMove => ({
  x: [520, 0, 40, 0, 60, 600].map(x => x * way),
  angle: [40, 0, 10, 0, 10, 50].map(angle => angle * way),
});
const bang = explosion(170);

/**
 * `pillows` replaces the x of each flight, so the souls start 320 away on the other's side and
 * return to 0, their own. Its cloud ends at size 0 and so clears the view. The explosion's `play`
 * is exported again as `idle_1`, the animation the scene's actors use by default, in a copy that
 * leaves `bang` itself unchanged.
 */
export default {
  // each lead is one figure for all of their nodes, which so share their pictures
  boss: inTheScullery,
  housekeeper: inTheOffice,
  aunt: cast(aunt, {
    animations: { idle_1: 'run happy', play_1: { do: 'hit', holds: at(20, -40, pillow, 60, 0.55), time: 0.9 } },
    detail: 0.7,
  }),
  secretary: cast(secretary, { animations: { idle_1: 'idle happy', run: 'run worried' }, detail: 0.8 }),
  soap: jointed(
    {
      soap: {
        draw:
          part(box(-40, -34, 80, 36, 15), '#ff9ad4', line('M-20 -22h30', white, 5)) +
          each([-54, 44, 62], (x, i) => flat(oval(x, -26 - i * 16, 13 - i * 2), '#dff4ff', 1.4)),
      },
    },
    { idle_2: [1.4, { soap: { x: [-460, -120, 0, 0], angle: [0, 8, -6, 0] } }] },
  ),
  bump: jointed(
    { flash: { draw: form(star(0, -380, 11, 210, 120, 6), gold, dot(0, -380, 90, '#fff6cf')) } },
    { idle_1: [0.8, { flash: grows([0.3, 1.15, 1, 1.1, 0.9]) }] },
  ),
  swap: jointed(souls, { idle_1: [2.2, { his: flight(1, 250), hers: flight(-1, 100) }] }),
  feathers: jointed({ plumage: { draw: plumage } }, { idle_1: [0.6, { plumage: grows([0.4, 1, 1.2]) }] }),
  pillows: jointed(
    {
      cloud: { draw: { ...cropped(down).picture, detail: 0.5 }, at: [0, -220] },
      left: { draw: pillow, at: [-120, -260] },
      right: { draw: pillow, at: [120, -260] },
      ...souls,
    },
    {
      idle_1: [
        1.8,
        {
          cloud: grows([1, 1.1, 1, 1.1, 1, 0]),
          left: swung(-1),
          right: swung(1),
          his: { ...flight(-1, 250), x: [320, 320, 160, 0, 0] },
          hers: { ...flight(1, 100), x: [-320, -320, -160, 0, 0] },
        },
      ],
    },
  ),
  bang: { ...bang, data: { ...bang.data, animations: { idle_1: bang.data.animations.play } } },
};
