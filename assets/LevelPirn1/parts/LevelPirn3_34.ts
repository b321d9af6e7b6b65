// What the figures and the pictures of office 15 share: the couple, and the things that remind him of her.
import { at, box, dot, each, fill, flat, fluff, form, line, oval, pairs, part, rod } from '#art/brush.ts';
import { gold } from '#art/people/face.ts';
import { onHip, plays } from '#art/people/moves.ts';
import { type Act, cast } from '#art/people/person.ts';

/**
 * The bride's robe and legs, the veil, the sash and the rosettes all take this red, so the
 * couple's wedding things match.
 */
export const red = '#e02c34';
/**
 * The legs of `nan`. A leg drawn with this constant fits onto his.
 */
export const trousers = '#34406c';
/**
 * His tunic, and also the big round shape he carries in `play`. The two must stay the same colour
 * for the ball to pass for his blown up tunic.
 */
const blue = '#2f62c4';
/**
 * The bare metal of the scale, the tape's end, the dumbbell's bar and the pump's rod.
 */
const steel = '#dfe6f4';

/** The sign of a wedding, 100 wide, around its middle. */
export const doubleJoy = (colour: string) =>
  each([-25, 25], x =>
    at(
      x,
      0,
      line(
        'M-25 -39H25M0 -48V-28M-15 -28H15M-14 -17h28v13h-28ZM-8 -4V12M8 -4V12M-25 12H25M-15 25h30v19h-30Z',
        colour,
        6,
      ),
    ),
  );

// Each thing lies around its middle.
export const scale = [
  rod('M0 -34V-14', steel, 10),
  form('M-30 -20H30L42 46Q42 52 34 52H-34Q-42 52 -42 46Z', '#2f8fe0'),
  form('M-50 -52H50Q42 -30 0 -30T-50 -52Z', steel),
  flat(oval(0, 17, 28), '#fffdf4'),
  each(12, i => at(0, 17, line('M0 -24v5', '#4a3a5c', 2), i * 30)),
  line('M0 17L13 2', red, 4) + dot(0, 17, 4, red),
].join('');
/**
 * Here `each` joins pieces of path, not finished lines, so the six marks are a single stroke: `M12
 * 19v12`, `M19 19v7` and so on, long and short in turn. The strip comes first because the case,
 * drawn later, covers its left end.
 */
export const tape = [
  flat(box(-10, 18, 60, 21, 2), '#fff3a0') +
    line(
      each(6, i => `M${12 + i * 7} 19v${i % 2 ? 7 : 12}`),
      '#4a2a2a',
      2,
    ),
  part(box(46, 14, 6, 28, 2), steel),
  form('M-50 0A34 36 0 0 1 18 0V40H-38Q-50 40 -50 28Z', '#ff9a1c'),
  part(oval(-16, 3, 20), '#3c3a58') + dot(-16, 3, 7, steel) + part(box(-6, -40, 18, 10, 3), '#3c3a58'),
].join('');
/**
 * Used twice at 0.6: in his near hand while he eats in `idle_2`, and in the cloud of `qi`. The
 * roots come first, so the bulb covers their upper ends.
 */
export const garlic = [
  line('M-10 40l-4 7M0 40v8M10 40l4 7', '#a87848', 3),
  form(
    'M-6 -48L9 -46C6 -16 44 -20 44 14C44 38 18 42 0 42S-44 38 -44 14C-44 -20 -4 -16 -6 -48Z',
    '#fffaf0',
    line('M-1 -28C-28 0 -32 24 -18 42M2 -28C-4 0 -4 24 0 42M4 -28C28 0 32 24 18 42', '#b884c0', 3),
  ),
].join('');
/**
 * Only the right half is written out; `side` as the scale gives -1 for the mirrored left one. The
 * outer plate ends at x 61 and the bar at 64, which leaves a short stub showing.
 */
export const dumbbell =
  rod('M-64 0H64', steel, 12) +
  each([1, -1], side =>
    at(0, 0, part(box(46, -25, 15, 50, 6), '#55508c') + form(box(24, -35, 24, 70, 9), '#6c62b4'), 0, side),
  );
/**
 * The hose starts at -12, 42, inside the cylinder that is drawn over it, so no loose end shows.
 * The middle of the handle is at -22, -50. `pumping` hangs the pump at 20, 46, which brings the
 * handle to -2, -4, close to the hand's own 0, 0. If the handle moves, that offset has to move
 * with it.
 */
export const pump = [
  rod('M-12 42C30 62 20 -14 42 -12Q54 -10 52 18', '#3c3a58', 5) + part(box(46, 16, 12, 18, 3), gold),
  rod('M-22 -48V-16', steel, 6) + rod('M-50 -50H6', '#3c3a58', 10),
  form(box(-35, -26, 26, 76, 6), red, fill(box(-36, -8, 28, 10), '#ffffff')),
  part(box(-54, 46, 64, 10, 4), '#3c3a58'),
].join('');
/** Drawn from its ankle, like a shoe. */
export const sock = part(
  'M-14 -8H14C15 3 24 5 33 7C44 10 45 22 34 22H-10Q-19 20 -16 6Z',
  '#fffaf0',
  fill(oval(40, 15, 12) + oval(-16, 18, 11), red) + line('M-16 -2H16', red, 4),
);
/**
 * `x`, `y` is the foot of the middle column. Three wisps stand 22 apart and rise 36 each; the
 * middle one starts 8 higher, so they don't look like a fence.
 */
export const fumes = (x: number, y: number) =>
  each([-22, 0, 22], (dx, i) => rod(`M${x + dx} ${y - (i % 2) * 8}q-9 -9 0 -18t0 -18`, '#b4e04c', 3.5));
/** The end of the party blower, around the middle of its curl. */
export const curl =
  each([-50, -15, 20], (turn, i) =>
    at(0, 0, part('M16 0Q34 -12 46 0Q34 10 16 0Z', ['#62c4f5', '#ff7ab0', '#8fdc6a'][i]), turn),
  ) +
  part(oval(0, 0, 21), gold, line('M0 0a4 4 0 0 1 8 0a9 9 0 0 1 -18 0a14 14 0 0 1 28 0a18 18 0 0 1 -18 19', red, 4));
export const paperTube = (length: number, width: number) =>
  part(
    box(0, -width / 2, length, width),
    gold,
    each(Math.ceil(length / width), i => line(`M${i * width} ${width}l${width} ${-2 * width}`, red, width / 3)),
  );

/**
 * `x`, `y` is the middle of the flower, and the ribbons hang below it. They are drawn first, so
 * the petals cover the place where they are tied.
 */
const rosette = (x: number, y: number) =>
  at(x, y, [
    part('M-6 10L-22 54L-8 48L0 58L6 12ZM4 10L14 54L22 44L32 48L14 6Z', red),
    form(fluff(0, 0, 28, 26, 9), red) + part(fluff(0, 0, 16, 15, 6), '#ff5a50') + dot(0, 0, 5, gold),
  ]);

/** His feet and his head stay where they are: what can be stretched begins there. */
const planted: Act = { feet: [[-34], [46]], hip: [0, 0], lean: 0, tilt: 0 };
/**
 * Puts a thing that is drawn around its middle into his far hand, a little smaller. `y` lifts it:
 * the tape takes the usual -44, the scale -50 and the shoe -52. In the slot `yaling` they follow a
 * `null`, so 1 is the shoe, 2 the scale and 3 the tape; whoever picks by number depends on that
 * order.
 */
const inHand = (thing: string, y = -44) => at(12, y, thing, 0, 0.85);

// biome-ignore format: a pose on few lines
export const nan = cast(
  { skull: 'oval', nose: 'bulb', eyes: 'round', brows: 1.6, hair: 'short', hat: 'skullcap', hatColour: '#2c2c54',
    top: 'tunic', colour: blue, trim: gold, legs: trousers, shoes: 'shoes', shoeColour: '#d8443c' },
  {
    detail: 0.9,
    animations: {
      idle: { ...planted, do: 'idle worried up', near: onHip, far: { grip: 'give' },
        keys: [{ far: { to: [92, -40] } }, { breath: 1.5, far: { to: [96, -48] } }] },
      idle_2: { ...planted, do: 'eat', near: { holds: at(4, -14, garlic, 20, 0.6) } },
      idle_4: { ...planted, do: 'talk happy', time: 1.4, near: onHip, keys: [{ far: { to: [110, -62] } }, { far: { to: [112, -70] } }] },
      pumping: { ...planted, do: 'idle happy talk', time: 0.64, near: onHip,
        far: { grip: 'fist', holds: at(20, 46, pump) }, keys: [{ far: { to: [96, -76] } }, { far: { to: [96, -46] } }] },
      play: { do: 'happy surprised', time: 1,
        carries: at(-72, 40, form(oval(0, 0, 104, 88), blue, line('M30 -90Q64 0 30 90', gold, 5) + fill(oval(-44, -40, 22, 12), '#ffffff', 0.4)) + rosette(44, -26)),
        feet: [[-30, 0, 40], [30, 0, 40]], near: { to: [-110, -110] }, far: { to: [116, -116] },
        keys: [{ shift: [10, -50], turn: -5 }, { shift: [0, -84], turn: 6 }] },
      amazed: 'shrug surprised',
      joy: { do: 'talk loving', lean: 3, near: onHip, keys: [{ far: { to: [96, -50] } }, { tilt: -4, far: { to: [100, -56] } }] },
    },
    slots: {
      sash: { at: 'top', new: true, show: 0, displays: [rod('M-34 -108Q10 -60 48 -12', red, 13) + rosette(18, -52)] },
      // the foot that stretches has no shoe until the wedding; the other loses its own when tapped
      xie_0: { at: 'footFar', show: 2, displays: [sock, sock, {}] },
      hindFoot: { at: 'footNear', displays: [{}, sock] },
      yaling: { at: 'heldFar', new: true, displays: [null,
        inHand(at(-16, 6, part('M-16 0Q0 6 13 -1C18 5 26 5 33 7C44 10 45 17 43 22H-17Q-20 10 -16 0Z', '#d8443c', fill(box(-24, 17, 72, 8), '#fffaf0')), -10, 1.9), -52),
        inHand(scale, -50), inHand(tape)] },
      dou: { at: 'heldFar', new: true, displays: [at(10, -12, dumbbell, -70, 0.9)] },
      tou_1: { at: 'brows', new: true, displays: ['crying', null, 'asleep'] },
      blower: { at: 'glasses', new: true, displays: [at(24, 48, paperTube(58, 15) + at(62, -13, curl), -8)] },
      qi: { at: 'hat', new: true, displays: [
        each([[52, 44, 12], [84, 26, 22], [146, -16, 48]], ([x, y, r]) => form(fluff(x, y, r * 1.2, r, 8), '#cdeb7a')) + at(146, -16, garlic, 12, 0.6)] },
    },
  },
);

/** It leaves her smile free. */
const hem = 'Q-56 62 -34 38Q20 16 62 32Q72 50 88 58';
/**
 * `hem` is used twice, in the outline and in the gold band, so the band can't drift from the edge.
 * It has no starting point of its own: both paths must arrive at -96, 72 before it, and it ends at
 * 88, 58, where the outline began. The two tassels hang from these same corners and come first, so
 * the veil and its band cover their tops.
 */
const veil = [
  each(pairs([-96, 72, 88, 58]), ([x, y]) => part(`M${x} ${y - 6}l7 30h-14Z`, gold)),
  form(
    `M88 58C76 -10 88 -104 0 -104S-80 -10 -96 72${hem}Z`,
    red,
    fill(oval(20, -80, 36, 12), '#ff8a70', 0.6) +
      line(`M-96 72${hem}`, gold, 16) +
      line('M-26 -92Q-56 -50 -56 30M-50 -70Q-70 -20 -74 44', '#a81830', 4, 0.6) +
      at(18, -34, doubleJoy(gold), 0, 0.6),
  ),
  part(oval(0, -108, 10), gold),
].join('');
/**
 * The second display of the bride's `veil` slot; the veil itself is 0 and shown at the start. The
 * index picks size and colour: flower 2 is the big one, and red and gold alternate, beginning with
 * gold.
 */
const coronet =
  each([-58, -30, 2, 34, 58], (x, i) => {
    // A parabola that follows the top of the head. At x 2 the flower sits at about -92, at 58 or
    // -58 at about -66.
    const y = -92 + (x * x) / 130;
    // The dotted strings at -78 and 80 hang outside the outermost flowers and end in a red drop.
    return part(fluff(x, y, i === 2 ? 20 : 14, i === 2 ? 20 : 14, 6), i % 2 ? red : gold) + dot(x, y, 5, '#fffaf0');
  }) + each([-78, 80], x => line(`M${x} -56V6`, gold, 6, 1, '1 9') + part(oval(x, 14, 5, 9), red));

// biome-ignore format: a pose on few lines
export const nv = cast(
  { build: 'slim', skull: 'heart', skin: '#fbd2b0', lashes: true, brows: 0.7, lips: '#d82c48', hair: 'neat', earring: gold,
    top: 'robe', colour: red, trim: gold, legs: red, shoes: 'shoes', shoeColour: '#b01c34' },
  {
    detail: 0.8,
    animations: {
      idle: { near: { to: [14, -34] }, far: { to: [46, -36] }, time: 2.4, keys: [{ tilt: -3 }, { tilt: 4, breath: 2 }] },
      // a foot's length between her hands; one has no idea
      idle_2: { do: 'clap happy', time: 1, keys: [{ near: { to: [-10, -70], grip: 'open' }, far: { to: [104, -78], grip: 'open' } }] },
      idle_3: 'shrug puzzled',
      idle_4: { do: 'idle loving', lean: 3, tilt: -6, near: { to: [20, -60], grip: 'fist' }, far: { to: [96, -52], grip: 'give' } },
      leave: { do: 'walk happy', time: 0.5, far: { grip: 'open' },
        keys: plays.walk.keys.map((key, i) => ({ ...key, far: { to: [104, -124], turn: i < 4 ? -14 : 22 } })) },
    },
    slots: { veil: { at: 'hat', new: true, show: 0, displays: [veil, coronet] } },
  },
);
