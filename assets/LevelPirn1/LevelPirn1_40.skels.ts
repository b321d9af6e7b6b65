/*
 * Draws two people, nan and nv, each as one figure with a fine and a plain outfit. couple casts
 * both looks from one table of moves, joins them with outfits and passes the names of the plain
 * outfit's slots to leaveToScript. The small drawings at the top end up as displays in those
 * slots.
 */
import { at, box, dot, each, flat, form, line, oval, part, rod } from '#art/brush.ts';
import { onHip } from '#art/people/moves.ts';
import { type Act, cast, type Look, type Scene } from '#art/people/person.ts';
import { props } from '#art/people/props.ts';
import { leaveToScript, outfits } from '#art/scenes.ts';
import { cream, cyan, gold, he, headset, magenta, she, tag } from './parts/LevelPirn1_40.ts';

const gamepad = at(
  10,
  -22,
  [
    part('M-26 -18H26Q42 -16 44 14Q40 30 20 10H-20Q-40 30 -44 14Q-42 -16 -26 -18Z', gold),
    line('M-30 -3h16M-22 -11v16', '#5a3070', 5) + dot(18, 0, 4.5, magenta) + dot(28, -8, 4.5, cyan),
  ],
  -14,
);
const book = at(8, -24, part(box(-22, -30, 46, 58, 4), '#d8604c', flat(box(-10, -18, 26, 14, 2), cream, 1)), 12);
/**
 * The handle is drawn first, so the body hides its ends: they reach down to y 22, while the body
 * starts at 18.
 */
const bag = (colour: string, on: string) =>
  rod('M-16 22C-18 -14 18 -14 16 22', colour, 3) + form('M-28 18H28L35 70H-35Z', colour, on);
/**
 * With i from 0 to 3 the strokes to the right start at x -66, -44, -22 and 0, those to the left at
 * 0, 22, 44 and 66. Each drops 52 from y 18 and so ends on the bag's lower edge at 70.
 */
const handbag = bag(
  '#e02868',
  each(4, i => line(`M${i * 22 - 66} 18l52 52M${i * 22} 18l-52 52`, gold, 1.6)) + flat(oval(0, 34, 8), gold),
);
const shopping =
  rod('M10 24L26 -6', '#f4f8e0', 7) +
  rod('M26 -6L34 -26M26 -6L44 -18', '#58b058', 5) +
  bag('#e8d4a4', line('M-32 56H32', '#c8705c', 6));
const hairpin = at(-34, -52, rod('M-12 -4L12 4M-12 6L12 -6', '#f0c05c', 3));
const pencil = at(-44, -22, rod('M-22 10L18 -10', '#f0b03c', 5));

/** Before and after the card. The script's slots belong to the plain one, and lie behind the other. */
const couple = (
  { fine, plain }: Record<'fine' | 'plain', Look>,
  moves: Record<string, string | Act>,
  calm: Act,
  slots: NonNullable<Scene['slots']>,
  finery: Scene['slots'],
) => {
  // Only idle differs between the outfits; the plain one takes the calm act and shares the rest.
  const plainMoves = { ...moves, idle: calm };
  // The suffix keeps the two sets apart within one figure: nan has idle, wince and cheer when
  // fine, and idle_2, wince_2 and cheer_2 when plain.
  const animations = Object.fromEntries(Object.entries(plainMoves).map(([name, move]) => [`${name}_2`, move]));
  // Goes to the fine outfit alone. It is spread in last, so a finery slot that was also called
  // price would be lost.
  const price = { at: 'scarf', new: true, show: 0, displays: [tag(22, -92, -10, 1.1)] };
  const figure = outfits(
    cast(plain, { animations, slots, detail: 1.1 }),
    cast(fine, { animations: moves, slots: { ...finery, price }, detail: 1.1 }),
  );
  return leaveToScript(figure, Object.keys(slots));
};

/**
 * Every act of both people keeps the far hand at this point, so whatever fills heldFar stays put
 * when the act changes.
 */
const holding = { to: [76, -60], grip: 'hold' } satisfies Act['far'];

/**
 * show picks the display to begin with, and null is an empty one: nan starts with the gamepad (1)
 * and without the pencil, nv without the hairpin.
 */
export default {
  nan: couple(
    he,
    {
      idle: { do: 'idle worried', lean: -3, far: holding },
      wince: { do: 'idle crying', time: 0.7, near: { to: [-42, 8], from: 'mouth', grip: 'fist' }, far: holding },
      cheer: { do: 'happy', far: holding },
    },
    { do: 'idle happy', far: holding },
    {
      ren: { at: 'hat', new: true, show: 1, displays: [pencil, null] },
      shou: { at: 'heldFar', new: true, show: 1, displays: [book, gamepad] },
      tong: { at: 'ground', new: true, show: 0, displays: [null, at(-80, -54, props.bucket, 0, 0.8)] },
    },
    { headset: { at: 'hat', new: true, show: 0, displays: [headset] } },
  ),
  nv: couple(
    she,
    {
      idle: { do: 'idle stern', near: onHip, far: holding },
      scold: { do: 'angry', far: holding },
      cheer: { do: 'laugh', time: 0.7, lean: 0, far: holding },
    },
    { do: 'idle happy', far: holding },
    {
      ren: { at: 'hat', new: true, show: 0, displays: [null, hairpin] },
      1: { at: 'heldFar', new: true, displays: [handbag, shopping] },
    },
    {},
  ),
};
