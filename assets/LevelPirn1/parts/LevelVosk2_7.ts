// What the figures and the pictures of office 1 share.
import { at, contact, dot, each, fill, flat, form, line, oval } from '#art/brush.ts';
import { people } from '#art/people/cast.ts';
import type { Act, Look } from '#art/people/person.ts';
import { flame, rust } from '#art/rooms/index.ts';

/**
 * Spreading makes a new look, so the grandpa that other scenes take from people keeps his own
 * beard.
 */
const grandpa: Look = { ...people.grandpa, beard: 'walrus' };

const grandma: Look = { ...people.granny, top: 'coat' };

/**
 * Both looks start from the same grandpa, so he stays recognisable, and the keys after the spread
 * win over his. With satisfies the compiler still knows exactly the keys poor and rich, and
 * rejects he.other.
 */
export const he = {
  poor: { ...grandpa, poor: true, colour: '#e09a1c', trim: '#f3d9a4' },
  rich: { ...grandpa, rich: true, warm: true, colour: '#3a62b0', hat: 'skullcap', hatColour: '#2a4a94' },
} satisfies Record<string, Look>;

/**
 * The undefined hat in rich is needed: it overrides whatever hat the spread brings along, which
 * leaving the key out would not do. The poor look keeps that hat and only recolours it.
 */
export const she = {
  poor: { ...grandma, poor: true, colour: '#b8509a', hatColour: '#e0483c' },
  rich: { ...grandma, rich: true, warm: true, colour: '#d42c48', hat: undefined, earring: '#4fc08a' },
} satisfies Record<string, Look>;

/** He tells her that it won't be long. */
export const comforting: Act = {
  do: 'idle worried',
  lean: 6,
  tilt: 4,
  gaze: [5, 2],
  near: { to: [-4, -44], turn: -30 },
  far: { to: [92, -78], grip: 'give', turn: -6 },
};

/** A dented wash basin on two bricks, and the last twigs. */
export const basin = {
  back:
    contact(0, -4, 82) +
    each([-62, 14], x => form(`M${x} -24h48v24h-48Z`, '#b8705a', '', { by: [3, -3] })) +
    flat(oval(0, -76, 84, 23), '#dfe6f2') +
    fill(oval(0, -75, 73, 17), '#4a3040') +
    fill(oval(0, -70, 52, 12), '#e8642a'),
  flame: at(0, -64, flame(), 0, 0.8),
  front: form(
    'M-84 -76Q0 -36 84 -76Q78 -30 52 -22Q0 -12 -52 -22Q-78 -30 -84 -76Z',
    '#dfe6f2',
    line('M-84 -73Q0 -33 84 -73', '#4a78c4', 9) + rust(-44, -32) + rust(52, -40, 9) + dot(8, -30, 5, '#3a3850'),
  ),
};
