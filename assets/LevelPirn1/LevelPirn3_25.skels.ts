/*
 * Casts the people of the climb and puts together a dog that carries a rope. Most poses and looks
 * come from the parts module; climbing and the dog are made here. The export's keys are the names
 * by which the scene asks for its figures.
 */
import { at, sparkle } from '#art/brush.ts';
import { type Figure, rig, without } from '#art/figure.ts';
import { animals } from '#art/jointed/animals.ts';
import { type Act, cast } from '#art/people/person.ts';
import { boot, braid, coil, doubting, lifting, looks, mane, painting, waiting } from './parts/LevelPirn3_25.ts';

/**
 * The two keys trade the high hand: first the near one at -104 over the far one at -70, then the
 * far one at -140 over the near one at -56. The feet take turns in the same way.
 */
const climbing: Act = {
  do: 'idle happy up',
  time: 0.4,
  lean: 5,
  tilt: -10,
  near: { grip: 'fist' },
  far: { grip: 'fist' },
  keys: [
    { near: { to: [56, -104] }, far: { to: [100, -70] }, feet: [[34, 48], [6]] },
    { near: { to: [44, -56] }, far: { to: [104, -140] }, feet: [[4], [36, 48]] },
  ],
};

/** With its rope in its mouth. */
const dog = (): Figure => {
  const { data, pictures } = animals.dog();
  // Bound to the head bone, so the rope follows each movement of the head.
  const slots = { shenzi: { bone: 'head', displays: [at(52, -16, coil, 0, 0.62)] } };
  // A rig with no bones or moves of its own, made only for its slot, attachment and picture. Its
  // head bone is the dog's, so it is of use only once merged below.
  const held = rig({ box: data.box, bones: {}, slots, moves: {} });
  // The rope's slot is added after the dog's own slots. Where names are equal the rope's entry
  // would win, and every picture gets detail 1 whatever it had before.
  return {
    pictures: Object.fromEntries(
      Object.entries({ ...pictures, ...held.pictures }).map(([name, drawn]) => [name, { ...drawn, detail: 1 }]),
    ),
    data: {
      ...data,
      slots: [...data.slots, ...held.data.slots],
      attachments: { ...data.attachments, ...held.data.attachments },
    },
  };
};

/**
 * without takes out what starts with "ground" for role and "sign" for man1. For nv the boot and
 * its sparkle have a slot each, so one can go without the other. For nv2 the braid fills hairBack,
 * while the loose hair has a slot of its own that starts on null.
 */
export default {
  role: without(
    cast(looks.role, {
      detail: 0.68,
      animations: {
        idle: waiting,
        doubt: doubting,
        thanks: { ...waiting, do: 'idle glad' },
        play: climbing,
        play_2: 'frightened',
      },
    }),
    /^ground/,
  ),
  man1: without(
    cast(looks.man1, {
      detail: 0.72,
      animations: { idle: lifting, play: { do: 'shrug surprised', time: 0.6 }, idle_2: 'thumb' },
    }),
    /^sign/,
  ),
  nv: cast(looks.nv, {
    detail: 0.72,
    animations: {
      idle: {
        do: 'idle happy',
        lean: -4,
        far: { to: [120, -56], grip: 'give' },
        near: { to: [-46, -30], grip: 'fist' },
      },
    },
    slots: {
      1: { at: 'heldFar', new: true, show: 0, displays: [at(14, -8, boot, 0, 0.9)] },
      2: { at: 'heldFar', new: true, show: 0, displays: [sparkle(62, -170, 16) + sparkle(70, -84, 11)] },
    },
  }),
  man2: cast(looks.man2, { detail: 0.72, animations: { idle: painting, idle_2: 'wave' } }),
  nv2: cast(looks.nv2, {
    detail: 0.72,
    animations: { idle: { do: 'think sad', gaze: [5, 1] }, idle_2: 'clap loving' },
    slots: {
      bianzi: { at: 'hairBack', displays: [braid] },
      toufa_2: { at: 'hairBack', new: true, show: 0, displays: [null, mane] },
    },
  }),
  dog: dog(),
};
