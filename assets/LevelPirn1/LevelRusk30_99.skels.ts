/*
 * Builds the animated figures of one level: a girl in three looks, four dancers, a speaker, a
 * barrel, a fridge and some spilt snacks. The girl's looks are cast one by one, the lighter two
 * have their moves shifted to fit the bones of the first, and all three are merged into one figure
 * whose moves are told apart by a name ending. The dancers share one pose cycle. The props are
 * drawn here and moved by lists of key values; in drawings y grows downwards, in those lists
 * upwards. Everything is built once, when the module is loaded.
 */
import { at, box, contact, dot, each, fill, flat, form, line, oval, pairs, part, poly, sparkle } from '#art/brush.ts';
import type { Figure } from '#art/figure.ts';
import { cycle, jointed } from '#art/jointed/jointed.ts';
import { personOf } from '#art/people/look.ts';
import { type Act, cast, type Look, type Scene } from '#art/people/person.ts';
import { leaveToScript, outfits } from '#art/scenes.ts';
import type { Key } from '../../src/engine/skeleton/data.ts';
import { balloon, barrel, dress, note, prince, she, snacks } from './parts/LevelRusk30_99.ts';

/**
 * Aims for both hands, high and to either side, spread into `crush`. `satisfies` checks them
 * against Act without widening the type.
 */
const raised = {
  near: { to: [-92, -140], grip: 'open', reversed: true },
  far: { to: [98, -140], grip: 'open' },
} satisfies Act;

/**
 * The moves that two of the girl's looks share, fitted to the build of each. The second waist
 * number sets how far out the carried dress sits and how wide it is drawn: a belly of 40 gives x
 * -56 and a width factor of 0.6 + 40 / 160 = 0.85.
 */
const deeds = (look: Look, ending: string): Scene['animations'] => {
  const [, belly] = personOf(look).body.waist;
  // One key of blowing up the balloon. Breath is the opposite of tilt, so a tilt of -5 goes with a
  // breath of 5. In `blow` each size comes twice with a different tilt, so she rocks once at 0.4,
  // once at 0.8 and once at 1.2.
  const blowing = (size: number, tilt: number): Act => ({
    tilt,
    breath: -tilt,
    near: { to: [-6, 22], from: 'mouth', grip: 'hold', holds: at(10, -6, balloon(), 78, size) },
  });
  // The idle isn't here, because each look has its own. Where the keys are made from `i`, even and
  // odd ones mirror each other: `chips` goes between hip -12 with lean 5 and hip 12 with lean -5.
  // An even count lets the swing carry on when the move repeats.
  const moves: Record<string, Act> = {
    jump: { do: 'happy', time: 0.8 },
    blow: {
      mood: 'content',
      time: 1.8,
      once: true,
      keys: [blowing(0.4, -5), blowing(0.4, 3), blowing(0.8, -5), blowing(0.8, 3), blowing(1.2, -6), blowing(1.2, -2)],
    },
    chips: {
      mood: 'surprised',
      gaze: [0, 5],
      time: 1.5,
      keys: Array.from({ length: 8 }, (_, i): Act => ({ hip: [i % 2 ? 12 : -12, 6], lean: i % 2 ? -5 : 5 })),
    },
    drink: {
      mood: 'content',
      lean: -7,
      tilt: -14,
      time: 0.4,
      near: { to: [40, -120], grip: 'open' },
      far: { to: [112, -136], grip: 'open' },
    },
    chisel: { do: 'work', time: 0.5 },
    crush: {
      ...raised,
      mood: 'hurt',
      time: 2.1,
      carries: at(-belly - 16, -6, dress, 0, 0.6 + belly / 160, 0.62),
      keys: Array.from({ length: 8 }, (_, i): Act => ({ lean: i % 2 ? 7 : -7, hip: [0, i % 2 ? 8 : 0] })),
    },
  };
  // The ending keeps the looks apart once they are merged: `jump` stays `jump` for the first look
  // and becomes `jump_2` for the second.
  return Object.fromEntries(Object.entries(moves).map(([name, move]) => [name + ending, move]));
};

/** Its moves as they are on the bones of another build. */
const movedOnto = ({ data: { bones } }: Figure, { data, pictures }: Figure): Figure => {
  // Adds an offset to the second entry of each key and leaves the rest of the key alone. A bone
  // with no track gets the single key [0, 0], so it still ends up with the constant offset: by 4,
  // that gives [[0, 4]]. `with` makes new keys, so none is changed in place.
  const shifted = (by: number, keys: Key[] = [[0, 0]]) => keys.map(key => key.with(1, key[1] + by) as Key);
  const animations = structuredClone(data.animations);
  // Bones are paired by index but tracks are looked up by name, so both builds must list the same
  // bones in the same order. The work is done on a clone, which leaves the given look as it was.
  for (const { bones: tracks } of Object.values(animations))
    for (const [i, { name, x = 0, y = 0 }] of data.bones.entries()) {
      const own = tracks![name];
      // The offset is the rest place in this look less the rest place in the base build. A bone at
      // y -50 here and -46 there gets -4 on its y keys, which puts it where this look wants it
      // though it hangs on the other skeleton. Other tracks, such as angles, pass through the
      // spread.
      tracks![name] = { ...own, x: shifted(x - (bones[i].x ?? 0), own?.x), y: shifted(y - (bones[i].y ?? 0), own?.y) };
    }
  return { pictures, data: { ...data, animations } };
};

/**
 * A side of -1 gives the near leg, 1 the far one; place and slant are mirrored, x -20 at -12
 * degrees against x 20 at 12. `inside` comes before the cloth in the drawing, so the cloth covers
 * the lower part of the snacks and they seem to stick out.
 */
const pocket = (side: number, inside: string) => ({
  at: side < 0 ? 'legNear' : 'legFar',
  new: true,
  show: 0,
  displays: [
    at(
      side * 20,
      44,
      inside +
        part(
          'M-25 -10Q0 -2 25 -10Q32 26 0 28Q-32 26 -25 -10Z',
          '#a678ec',
          line('M-19 0Q0 7 19 0', '#ffffff', 2, 0.8, '3 5'),
        ),
      side * 12,
    ),
  ],
});

/** Four outfits would weigh too much at full detail. */
const detail = 0.8;
const girl = (): Figure => {
  // This look sets the bones that the lighter ones are fitted to, so it goes first into `outfits`.
  // Its moves have no ending, and it alone brings the pocket slots.
  const wrapped = cast(she.wrapped, {
    detail,
    animations: {
      idle: {
        do: 'idle worried',
        gaze: [3, 4],
        tilt: 4,
        near: { to: [-10, -40] },
        far: { to: [84, -44], grip: 'give' },
      },
      ...deeds(she.wrapped, ''),
    },
    slots: {
      pocketNear: pocket(-1, at(10, -26, snacks[1], 14) + at(-8, -22, snacks[0], -14)),
      pocketFar: pocket(1, at(-10, -14, snacks[3]) + at(9, -22, snacks[2], 14)),
    },
  });
  // The halfway look repeats all the deeds under `_2`; the light one has nothing but its idle, so
  // there is no `jump_3`.
  const lighter = [
    cast(she.halfway, {
      detail,
      animations: {
        idle_2: {
          do: 'idle happy',
          near: { to: [-50, -44], grip: 'fist', turn: -20 },
          far: { to: [92, -100], grip: 'fist' },
        },
        ...deeds(she.halfway, '_2'),
      },
    }),
    cast(she.light, { detail, animations: { idle_3: { do: 'give glad', far: { holds: undefined } } } }),
  ];
  const figure = outfits(wrapped, ...lighter.map(look => movedOnto(wrapped, look)));
  // the pockets stay through all her looks, until the script empties them
  const isPocket = ({ name }: { name: string }) => name.startsWith('pocket');
  // Picked by the start of the name, so a pocket slot called something else would miss both this
  // list and the sorting below.
  const pockets = figure.data.slots.filter(isPocket).map(({ name }) => name);
  const { data, pictures } = leaveToScript(figure, pockets);
  // Pockets count as 1 and the rest as 0, which moves the pockets to the end of the slots. The
  // sort is stable, so the others keep their order.
  return { pictures, data: { ...data, slots: data.slots.toSorted((a, b) => +isPocket(a) - +isPocket(b)) } };
};

/**
 * Two keys that swing lean, hip and feet from side to side while the hands swap heights: near -80
 * and far -146, then near -144 and far -80. Four figures use it, so a change here shows in all of
 * them.
 */
const dancing: Act = {
  mood: 'glad',
  time: 0.9,
  near: { grip: 'open', reversed: true },
  far: { grip: 'open' },
  keys: [
    { lean: -7, hip: [8, 4], near: { to: [-100, -80] }, far: { to: [96, -146] }, feet: [[-10], [30, 20, 20]] },
    { lean: 6, hip: [-8, 4], near: { to: [-94, -144] }, far: { to: [112, -80] }, feet: [[-30, 20, 30], [8]] },
  ],
};
/**
 * `detail` here hides the module's constant of the same name: these dancers get 0.5 unless told
 * otherwise. The ending `_2` gives `play_2` and `idle_2`.
 */
const dancer = (look: Look, ending: string, detail = 0.5) =>
  cast(look, { detail, animations: { [`play${ending}`]: { do: 'happy', time: 0.8 }, [`idle${ending}`]: dancing } });
const troupe: Look = { top: 'jacket', trim: '#ffffff', legs: '#34467c', shoes: 'shoes', shoeColour: '#ffffff' };

/**
 * Three ovals inside each other, all sized from `r`: 20 gives 20, 15.2 and 6.
 */
const cone = (y: number, r: number) =>
  part(oval(0, y, r), '#ffc83d') + flat(oval(0, y, r * 0.76), '#3a3260') + flat(oval(0, y, r * 0.3), '#9a94c8');
/**
 * Two beats in one run. It starts and ends at 1, so the loop has no jump.
 */
const throb = { scaleX: [1, 1.16, 1, 1.16, 1], scaleY: [1, 1.16, 1, 1.16, 1] };
/**
 * The note is clear at both ends of its climb, which hides the leap from 60 back to 0. `start`
 * shifts the cycle, so with 0 and 0.5 the two notes take turns.
 */
const rising = (start: number) => ({ y: cycle([0, 20, 40, 60], start), opacity: cycle([0, 255, 255, 0], start) });

/**
 * An uneven block within the given width and height. The white glints sit at fixed distances from
 * the top left corner, so they don't scale with a smaller block.
 */
const ice = (x: number, y: number, w: number, h: number) =>
  form(
    poly(
      [
        [x, y + 8],
        [x + w * 0.6, y],
        [x + w, y + 10],
        [x + w - 4, y + h],
        [x + 6, y + h - 4],
      ],
      6,
    ),
    '#bfeaff',
    line(`M${x + 16} ${y + 40}l22 -22m-10 30l14 -14`, '#ffffff', 5),
    { lean: '#4a8ad8' },
  );
const blocks = [0, 1, 2];
/**
 * Parts and their tracks both get their names here, `ice0` to `ice2`, so they can't drift apart.
 * The blocks are 96 high and set 92 apart, so they overlap by 4 and leave no gap. In `play` the
 * last y, i * 92 - 230, cancels that spacing: from tops at 298, 206 and 114 above the base, each
 * block falls to 68 and has faded out by then.
 */
const byBlock = <T>(of: (i: number) => T) => Object.fromEntries(blocks.map(i => [`ice${i}`, of(i)]));

/** Where each comes to lie, from her feet. */
const spilt = pairs([-92, 14, -62, 36, 118, 6, 92, 22, 146, 20, 168, 10]);
/**
 * Names `snack0` to `snack5` for parts and tracks alike. Each is drawn where it ends up, so its
 * tracks end at 0. The start of y + 70 undoes the differing rest heights: for y 14 it is drawn 2
 * above her feet and starts 84 higher, for y 36 it is 20 below and starts 106 higher, both at 86.
 * Sideways it starts at 0.4 of its final x.
 */
const bySnack = <T>(of: (x: number, y: number, i: number) => T) =>
  Object.fromEntries(spilt.map(([x, y], i) => [`snack${i}`, of(x, y, i)]));

/**
 * The resting moves set the opacity of parts that another move changes, such as both notes of the
 * speaker, so a switch back doesn't rely on what was left behind.
 */
export default {
  girl: girl(),
  belle: cast(she.dressed, { detail, animations: { idle: dancing } }),
  man1: dancer({ ...troupe, colour: '#ff8a2c', hair: 'curly', skin: '#d89a6c' }, ''),
  man2: dancer(prince, '_2', 0.7),
  man3: dancer({ ...troupe, colour: '#28b8a0', hair: 'spiky', glasses: 'round' }, '_3'),
  speaker: jointed(
    {
      case: {
        draw: contact(0, 0, 56) + form(box(-50, -150, 100, 150, 14), '#564a94', dot(34, -134, 5, '#7dffa0')),
        pivot: 'bottom',
      },
      high: { draw: cone(-116, 20), on: 'case' },
      low: { draw: cone(-50, 38), on: 'case' },
      note1: { draw: at(62, -130, note('#f0447c')) },
      note2: { draw: at(-20, -160, note('#2a6ad8')), opacity: 0 },
    },
    {
      idle: [2, { note1: { angle: [-10, 10, -10], opacity: 255 }, note2: { opacity: 0 } }],
      idle_2: [
        0.8,
        { case: { scaleY: [1, 1.07, 1, 1.07, 1] }, high: throb, low: throb, note1: rising(0), note2: rising(0.5) },
      ],
    },
  ),
  /** Its mouth is at 0, 0. */
  barrel: jointed(
    { barrel: { draw: at(0, 144, barrel), pivot: [0, 0] } },
    { play: [1.8, { barrel: { angle: [70, 112, 120, 114, 126, 120, 132] } }] },
  ),
  fridge: jointed(
    {
      inside: {
        draw: [
          form(box(-70, -306, 140, 296, 16), '#f4fbff', fill(box(-58, -294, 116, 272, 8), '#a8d4f0')),
          each(
            blocks,
            i =>
              flat(box(-58, -208 + i * 90, 116, 7, 2), '#ffffff') +
              part(oval(-22, -227 + i * 90, 19), ['#f0463a', '#58c048', '#ffa020'][i]) +
              part(box(12, -262 + i * 90, 28, 54, 7), '#ffffff'),
          ),
        ].join(''),
      },
      ...byBlock(i => ({ draw: ice(-62, -298 + i * 92, 124, 96) })),
      shine: { draw: sparkle(-40, -270, 20) + sparkle(44, -170, 24) + sparkle(-30, -80, 16), opacity: 0 },
    },
    {
      idle: [1, byBlock(i => ({ x: cycle([0, 2, -2, 2, -2, 0], i / 3) }))],
      play: [
        1,
        byBlock(i => ({ y: [0, 10, -60, i * 92 - 230], angle: [0, 50 - i * 45], opacity: [255, 255, 255, 0] })),
      ],
      idle_2: [1, { ...byBlock(() => ({ opacity: 0 })), shine: { opacity: [0, 255, 140, 255] } }],
    },
  ),
  snacks: jointed(
    bySnack((x, y, i) => ({ draw: at(x, y - 16, snacks[i % 4], x * 0.6) })),
    {
      play: [
        0.7,
        bySnack((x, y, i) => ({ x: [-x * 0.6, 0], y: [y + 70, y + 130 + i * 12, y + 90, 0], angle: [x, 0] })),
      ],
    },
  ),
};
