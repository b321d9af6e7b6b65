/*
 * Defines the animated figures of the level, most of them cast from a look plus named acts. The
 * greatest part of the work goes into taizi, whose moves exist in pairs, without and with robes.
 * The moves table is read twice for him: first for the acts given to cast, then for extra tracks
 * that move the thing and switch robes and things on or off. At the end holding gives the displays
 * of the hand slots plain numbered names; pingmin's bowl goes through it too.
 */
import { at, box, each, flat, form, line, oval } from '#art/brush.ts';
import { animation, type Figure, type Move, rig } from '#art/figure.ts';
import { onHip } from '#art/people/moves.ts';
import { type Act, bust, cast } from '#art/people/person.ts';
import { props } from '#art/people/props.ts';
import { cradling, looks, pendant, robes } from './parts/LevelPirn3_44.ts';
import { banner, bowl, bun, buns, gold, ingots, mill, parrot, tofu, token } from './parts/LevelPirn3_44Things.ts';

/** Some slots hold the displays of the first of them, under these names. */
const holding = ({ data, pictures }: Figure, slots: string[], names: string[]): Figure => {
  // The first slot named is the model: its displays are read here, and a slot that does not exist
  // would throw at this point. It needs at least as many displays as there are names.
  const { displays } = data.slots.find(({ name }) => name === slots[0])!;
  // Adds a second name for the same attachment, paired by position: for pingmin, 'nr-2' becomes
  // the second display, the bowl with the bun.
  for (const [i, name] of names.entries()) data.attachments[name] = data.attachments[displays[i]!];
  // The slots listed share one array of names, so an index means the same thing in each, even in
  // 'dj-2', which is created without displays of its own.
  for (const slot of data.slots) if (slots.includes(slot.name)) slot.displays = names;
  return { data, pictures };
};

const raised = { to: [104, -116], grip: 'give' } satisfies Act['far'];
/**
 * The ingots are drawn as part of the hand here. That is why the shenshou row in moves has no
 * fourth entry, and both dj slots stay at opacity 0 during it.
 */
const snatched = { to: [96, -104], grip: 'give', holds: at(6, -30, ingots, 0, 0.55) } satisfies Act['far'];

/** The false prince's moves by their names without and with his robes, and what the thing in his hand does. */
const moves: [bare: string, robed: string, Act, thing?: Move['bones']][] = [
  [
    'idle',
    'idle2',
    { lean: -4, tilt: -5, near: onHip, far: { to: [100, -104], grip: 'hold', holds: at(0, 0, props.fan, -22, 0.9) } },
  ],
  ['deyi', 'deyi2', { do: 'thumb proud', far: { to: [112, -96] } }],
  [
    'reng1',
    'reng2',
    {
      do: 'idle angry',
      time: 1.2,
      once: true,
      near: onHip,
      far: raised,
      keys: [{}, { lean: -3 }, { lean: -12 }, { lean: 14, far: { to: [120, -120], grip: 'open' } }, { lean: 6 }],
    },
    { thing: { x: [0, -8, -44, 90, 300], y: [0, 6, 22, 230, 260], angle: [0, 0, 12, -120, -320] } },
  ],
  [
    'shenshou',
    'shenshou2',
    {
      do: 'idle gloating',
      time: 1.6,
      once: true,
      near: onHip,
      far: snatched,
      keys: [
        { far: { grip: 'open', holds: '' } },
        { lean: 16, hip: [22, 6], far: { to: [124, -116] } },
        { lean: -6 },
        { lean: -8 },
        { lean: -6 },
      ],
    },
  ],
  ['xiao', 'xiao2', { do: 'laugh', far: raised }, { thing: { x: -24, y: [10, 16, 10] } }],
];

/**
 * Its five keys go with the five values of swelling and of the robes' opacity in taizi: he leaps
 * at the third, and the robes are gone at the fourth. Change the number or order of keys in one
 * place and the others must follow.
 */
const puffing: Act = {
  time: 1.4,
  once: true,
  near: onHip,
  keys: [
    { mood: 'content' },
    { mood: 'surprised', hip: [-8, 10], lean: 8 },
    { mood: 'surprised', shift: [0, -46], far: { ...raised, grip: 'open' } },
    { mood: 'surprised' },
    { mood: 'surprised' },
  ],
};

/**
 * The order of work matters: cast makes the figure, then its data gets new bones, slots are hung
 * on them, tracks are merged into the finished animations, and last the displays are renamed.
 */
const taizi = (): Figure => {
  // Their order is what fixes the numbers: ingots become dj-1, token dj-2, and so on to buns as
  // dj-6.
  const thrown = [ingots, token, parrot, banner, mill, buns].map(thing => at(0, 0, thing, 0, 0.76));
  // Each of the five rows is entered under both of its names with the very same act, which makes
  // ten animations, and fangpi is added to them. What sets bare and robed apart comes only later,
  // through add.
  const figure = cast(looks.taizi, {
    detail: 0.9,
    animations: {
      ...Object.fromEntries(moves.flatMap(([bare, robed, act]) => [bare, robed].map(name => [name, act]))),
      fangpi: puffing,
    },
    slots: {
      robes,
      'dj-1': { at: 'sign', new: true, displays: thrown },
      'dj-2': { at: 'sign', new: true },
    },
  });
  const { bones, slots, animations } = figure.data;
  // what he holds flies off, and so do his robes: both need a bone of their own
  bones.push({ name: 'thing', parent: 'root', x: 140, y: 296 }, { name: 'robes', parent: 'skirt' });
  // Without this the new bones would move with nothing hanging on them. Slots that are neither dj
  // nor robes keep the bone that cast gave them.
  for (const slot of slots) slot.bone = /^dj/.test(slot.name) ? 'thing' : slot.name === 'robes' ? 'robes' : slot.bone;
  const add = (name: string, move: Omit<Move, 'time'>) => {
    // The extra tracks are built with the duration of the finished act, so that both parts of the
    // merged animation run equally long.
    const [own, more] = [animations[name], animation({ ...move, time: animations[name].duration })];
    // Where both have a track for the same bone or slot, the added one replaces the whole track;
    // the two are not blended.
    animations[name] = { ...own, bones: { ...own.bones, ...more.bones }, slots: { ...own.slots, ...more.slots } };
  };
  // The empty place in the pattern skips the act, which cast has already used. Only the reng and
  // xiao rows carry a track for the thing, so only they get 255 and show it.
  for (const [bare, robed, , thing] of moves) {
    const seen = thing ? 255 : 0;
    // Bare moves show the thing through 'dj-1' and robed ones through 'dj-2', with the other slot
    // at 0. A thing chosen for one slot therefore does not appear in the other half of the pair.
    add(bare, { bones: thing, opacity: { robes: 0, 'dj-1': seen, 'dj-2': 0 } });
    add(robed, { bones: thing, opacity: { robes: 255, 'dj-1': 0, 'dj-2': seen } });
  }
  // The robes swell to 1.9 while they fade out, and return to size 1 only in the last key, when
  // their opacity is already 0 and the shrinking cannot be seen.
  const swelling = [1, 1.12, 1.2, 1.9, 1];
  add('fangpi', {
    bones: { robes: { scaleX: swelling, scaleY: swelling } },
    opacity: { robes: [255, 255, 255, 0, 0], 'dj-1': 0, 'dj-2': 0 },
  });
  // Runs after the loop above has hung the slots on their bone; it changes only which displays
  // they list, so bones and opacity tracks still hold.
  return holding(
    figure,
    ['dj-1', 'dj-2'],
    thrown.map((_, i) => `dj-${i + 1}`),
  );
};

const offering = { to: [80, -40], grip: 'give' } satisfies Act['far'];
/**
 * The bowl is shrunk together with its food, so the food is enlarged beforehand: the bun's 1.7
 * times 0.56 comes to about 0.95 of its drawn size.
 */
const inBowl = (food: string) => at(6, -36, bowl(food), 0, 0.56);

/**
 * The far arm reaches to the same point in each act, so the bowl in that hand stays offered while
 * the mood changes; alarm only adds a turn of 0. The cheer hops twice in its 1.6 seconds, since
 * every second key shifts him by 24.
 */
const pingmin = cast(looks.pingmin, {
  detail: 0.9,
  animations: {
    idle: { do: 'idle sad ahead', lean: 4, near: { to: [2, -34] }, far: offering },
    idle2: { do: 'idle calm ahead', near: onHip, far: offering },
    cheer: {
      do: 'idle glad',
      time: 1.6,
      near: { to: [-94, -130], grip: 'fist', reversed: true },
      far: offering,
      keys: [{}, { shift: [0, -24] }, {}, { shift: [0, -24] }],
    },
    alarm: { do: 'frightened', time: 1.5, far: { ...offering, turn: 0 } },
  },
  slots: {
    pendant: { at: 'scarf', new: true, show: 0, displays: [pendant] },
    'nr-1': {
      at: 'heldFar',
      displays: ['', at(0, -10, bun, 0, 1.7), at(0, -14, tofu, 0, 1.8)].map(inBowl),
    },
  },
});

const lacquer = (d: string, inside: string) => form(d, '#a8502e', inside, { by: [10, -7] });
/**
 * Two bands 20 wide, from -92 to -72 and from 72 to 92, and so even about a middle at 0. Whatever
 * they are drawn on must have its middle there or be shifted to it.
 */
const straps = (top: number, height: number) => each([-92, 72], x => flat(box(x, top, 20, height), '#e8b048'));

/**
 * In guancai the lid hangs on a bone at x -116, the left edge of the chest, so that it turns on
 * that corner. Its shape runs from -4 to 236 and so overhangs the chest by 4 at each side, and its
 * straps are shifted by 116 to meet those of the chest. In gai the hider sinks by 70 as the lid
 * comes down; then both rise by 20 and the lid tilts by 8, which makes the gap he peeps through.
 */
export default {
  taizi: taizi(),
  pingmin: holding(pingmin, ['nr-1'], ['nr-1', 'nr-2', 'nr-3']),
  huanghou: cast(looks.huanghou, {
    detail: 0.7,
    animations: {
      idle: { do: 'sit asleep', seat: 96, tilt: 8, ...cradling },
      huan: {
        do: 'sit asleep',
        seat: 96,
        time: 1.4,
        ...cradling,
        keys: [{ tilt: 8 }, { tilt: -10, lean: -6, far: { to: [104, -90] } }],
      },
    },
  }),
  feizi: cast(looks.feizi, {
    detail: 0.8,
    animations: {
      idle: { do: 'idle', near: { to: [30, -66], grip: 'fist' }, far: { to: [62, -70], grip: 'fist' } },
      sneak: { do: 'idle gloating talk', time: 1.4, lean: 6, feet: [[-20], [24, 6, 20]], ...cradling },
    },
  }),
  /** He dives into a chest, and peeps out under its lid. */
  guancai: rig({
    box: [-120, 0, 240, 440],
    detail: 0.7,
    bones: { root: {}, hider: { parent: 'root', y: 190 }, lid: { parent: 'root', x: -116, y: 200 } },
    slots: {
      hider: { bone: 'hider', displays: [bust(looks.pingmin, 'idle frightened')] },
      chest: {
        bone: 'root',
        displays: [
          lacquer(
            box(-116, -200, 232, 200, 10),
            line('M-116 -134H116M-116 -68H116', '#7a3420', 3) + straps(-204, 208) + flat(oval(0, -160, 24), gold),
          ) + flat(box(-6, -170, 12, 26, 5), '#7a3420'),
        ],
      },
      lid: { bone: 'lid', displays: [lacquer('M-4 0V-24Q116 -84 236 -24V0Z', at(116, 0, straps(-70, 74)))] },
    },
    moves: {
      gai: {
        time: 1.2,
        bones: {
          hider: { y: [30, -40, -40, -20, -20] },
          lid: { y: [240, 110, 110, 130, 130], angle: [30, 0, 0, 8, 8] },
        },
      },
    },
  }),
};
