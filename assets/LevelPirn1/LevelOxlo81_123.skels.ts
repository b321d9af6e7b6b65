/*
 * Draws the skeletons that the scene of this level shows, keyed by the names it passes to figure.
 * People are made by cast from a look and a table of animations, animals are ready-made figures
 * whose animations playing picks out and renames, and cares is jointed together from separate
 * drawings. The animation keys are a contract with the scene and the script: the scene asks for
 * names such as "hungry", "spoilt" and "leaving", so a key has to be renamed on both sides.
 */
import { at, box, each, flat, fluff, form, line, oval, part, star } from '#art/brush.ts';
import type { Figure } from '#art/figure.ts';
import { animals } from '#art/jointed/animals.ts';
import { cycle, jointed } from '#art/jointed/jointed.ts';
import { uprightMouse } from '#art/jointed/mouse.ts';
import { cast, type Look } from '#art/people/person.ts';
import { props } from '#art/people/props.ts';
import { note, stack } from '#art/things/money.ts';
import { stands } from '#levels/find/LevelOxlo81_123/places.ts';
import {
  bone,
  broke,
  chit,
  dish,
  he,
  mint,
  peach,
  phone,
  she,
  shutDoor,
  sponging,
  workCap,
} from './parts/LevelOxlo81_123.ts';

/** With only these animations, each under the name that the script calls it by. */
const playing = ({ data, pictures }: Figure, names: Record<string, string>): Figure => ({
  pictures,
  data: {
    ...data,
    animations: Object.fromEntries(Object.entries(names).map(([name, own]) => [name, data.animations[own]])),
  },
});

/**
 * Built on the boyfriend's own look, so he stays recognisable in work clothes. The beard has to be
 * set to undefined, or the spread would bring it along.
 */
const courier: Look = { ...he, beard: undefined, hair: 'short', top: 'jacket', colour: '#ffc21c', trim: '#3a62b0' };
/**
 * Two bags in one hand, leaning apart: the first is at x -12 turned by 10, the second at x 10
 * turned by -12. The handle is drawn before its bag, so the bag covers the handle's ends.
 */
const bags = each(['#f0566c', '#8a6ad8'], (colour, i) =>
  at(i * 22 - 12, 0, line('M-12 22Q0 -18 12 22', '#5a3a4c', 3) + part(box(-26, 20, 52, 58, 4), colour), 10 - i * 22),
);

/** A piece of the room, seen from where the creditor stands. */
const fixture = (drawing: string) => {
  // The drawing is in room coordinates, but the slot moves and scales with the creditor's stand.
  // Shifting by (-x, -y) and scaling by 1 / scale undoes both: at a scale of 0.8, a point 40 to
  // the right of his stand is drawn at 50 and shows at 40 again.
  const { x, y, scale } = stands.creditor;
  return { at: 'sign', new: true, show: 0, displays: [at(0, 0, at(-x, -y, drawing), 0, 1 / scale)] };
};
/**
 * Besides the man himself, this skeleton carries the shut door and the chit as two extra slots.
 * The loop after it finds them as the last two slots and ties them to the root bone, so a further
 * slot added behind them would make it pick the wrong pair.
 */
const creditor = cast(
  {
    build: 'normal',
    skull: 'jowly',
    nose: 'round',
    eyes: 'bead',
    brows: 'bushy',
    hair: 'balding',
    hairColour: '#8a8498',
    beard: 'walrus',
    glasses: 'square',
    top: 'waistcoat',
    colour: '#8a3c50',
    shoes: 'shoes',
  },
  {
    detail: 0.8,
    animations: {
      idle: { do: 'idle stern', gaze: [4, 4], near: { to: [10, -40] }, far: { to: [50, -40] } },
      play: { do: 'frightened surprised', time: 0.7 },
      idle_3: { do: 'talk', near: { to: [-46, -30], grip: 'fist' }, far: { holds: at(4, -10, workCap) } },
      idle_4: 'thumb glad',
    },
    slots: { men: fixture(shutDoor), level369_chit_1: fixture(chit) },
  },
);
// they lie before him, and stand still whatever he does
for (const slot of creditor.data.slots.slice(-2)) slot.bone = 'root';

const cloud = (x: number, y: number, a: number, b: number, colour: string) =>
  form(fluff(x, y, a, b, 8), colour, '', { by: [3, -5] });
/**
 * These names key both the parts of cares and their tracks in play, so the two must stay in step.
 * The pieces are 38 apart from x -90 to 328, and the remainder by 240 scatters their heights:
 * piece 4 gets 70 + 280 % 240 = 110. They start at opacity 0, idle leaves them alone, and play
 * brings them to 255.
 */
const confetti = Array.from({ length: 12 }, (_, i) => `confetti${i}`);

/**
 * In spoilt, spreading sponging.near first keeps the pose of the hand while holds is replaced by
 * the bags and the phone. The mouse's three notes are fanned out at angles of -70, -38 and -6.
 */
export default {
  shePoor: cast(she.poor, { animations: { idle: broke, thanks: 'clap', happy: 'happy' } }),
  sheGlad: cast(she.glad, {
    animations: {
      idle: {
        do: 'idle happy',
        tilt: -5,
        near: { to: [-46, -30], grip: 'fist' },
        far: { to: [84, -56], grip: 'hold', holds: props.tea },
      },
      thanks: 'clap',
      happy: 'happy loving',
    },
  }),
  he: cast(he, {
    animations: {
      idle: sponging,
      spoilt: { ...sponging, do: 'sit gloating', near: { ...sponging.near, holds: bags + phone('#ffc83d') } },
      sheepish: 'shrug worried',
      leaving: { do: 'talk proud', near: { grip: 'hold', holds: bags } },
      play: { do: 'wave wink', near: { grip: 'hold', holds: bags } },
    },
  }),
  courier: cast(
    { ...courier, hat: 'cap', hatColour: '#ffc21c', shoes: 'boots', shoeColour: '#3a62b0' },
    { detail: 0.8, animations: { idle: 'carry happy' } },
  ),
  creditor,
  dog: playing(animals.dog(), { hungry: 'lie', run: 'run', play: 'hop' }),
  mouse: playing(
    uprightMouse(
      '#d8483c',
      each(3, i => at(0, 4, at(16, 0, note(), 0, 0.56), -70 + i * 32)),
      at(8, -2, stack, -8, 0.62),
    ),
    { wait: 'idle', idle: 'run', idle_2: 'carry' },
  ),
  /** What hangs over her and her dog, drawn where it is in the room; at the end, confetti. */
  cares: jointed(
    {
      dou: { draw: at(-96, 500, dish('#c8d0e4', line('M8 -14l-6 8l6 8', '#5a3c58', 2))) },
      gou: { draw: flat(oval(22, 384, 6), '#ffffff') + cloud(64, 352, 42, 26, '#ffffff') + at(64, 352, bone, -14) },
      ren: {
        draw:
          each(4, i => line(`M${-330 + i * 20} ${52 + (i % 2) * 8}l-4 14`, '#8fd8ff', 4)) +
          cloud(-302, 26, 48, 22, '#8c86b4'),
      },
      ...Object.fromEntries(
        confetti.map((name, i) => [
          name,
          {
            draw: flat(star(-90 + i * 38, 70 + ((i * 70) % 240), 5, 15, 7, 2), [peach, mint, '#ffd83d'][i % 3]),
            opacity: 0,
          },
        ]),
      ),
    },
    {
      idle: [2, { gou: { y: [0, 6, 0] }, ren: { x: [0, 8, 0] } }],
      play: [
        1.6,
        Object.fromEntries(
          confetti.map((name, i) => [name, { y: cycle([0, 30, 44, 30], i / 4), angle: [0, 144], opacity: 255 }]),
        ),
      ],
    },
  ),
};
