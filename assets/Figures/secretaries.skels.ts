/*
 * Pairs each secretary's look with one idle act and casts the two into a figure under the same
 * name. The table of manners is typed by the keys of the looks, so a secretary added there without
 * a manner fails to compile. The export then walks the manners and looks each name up again.
 */
import { type Act, cast } from '#art/people/person.ts';
import { props } from '#art/people/props.ts';
import { secretaries } from '#art/people/secretaries.ts';

const onHip = { to: [-48, -30], grip: 'fist', turn: -20 } as const;

/** Each stands in a way of her own, which tells her from the others even as a black shape. */
const manners: Record<keyof typeof secretaries, Act> = {
  Animation1003: { tilt: 4, near: { to: [14, -50] }, far: { to: [92, -58], grip: 'hold', holds: props.clipboard } },
  Animation1004: { do: 'wave', time: 1.6, near: { to: [-84, -34], grip: 'open' }, feet: [[-44, 34, 60], [0]] },
  Animation1005: { mood: 'wink', lean: -3, near: onHip, far: { to: [98, -62], grip: 'give', holds: props.tea } },
  Animation1006: { tilt: -4, near: onHip, far: { to: [62, -22], from: 'mouth', turn: -50 }, feet: [[-26], [26]] },
  Animation1007: {
    tilt: 6,
    near: { to: [-88, -26], reversed: true },
    far: { to: [94, -66], grip: 'hold', holds: props.fan },
  },
  Animation1009: { near: onHip, far: { to: [80, -18], grip: 'fist', holds: props.briefcase }, feet: [[-22], [24]] },
  Animation1010: {
    mood: 'happy',
    tilt: -7,
    near: { to: [-92, -60], grip: 'open', reversed: true },
    far: { to: [104, -70], grip: 'thumb' },
  },
};

/**
 * Object.entries gives plain strings for keys, hence the cast back to the key type; it holds
 * because the names come from the manners themselves.
 */
export default Object.fromEntries(
  Object.entries(manners).map(([name, idle]) => [
    name,
    cast(secretaries[name as keyof typeof manners], { animations: { idle } }),
  ]),
);
