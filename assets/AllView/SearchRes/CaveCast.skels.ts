/*
 * Builds the moving cast of the cave: the salvager, his fists, the cleaner and the tools, which
 * all know the movements jingzhi, gunzi and xichengqi. One list of beats drives both the
 * salvager's pose, through working, and the turn of the tool, through swung, so hands and tool
 * move together. The times 3, 1.7 and 2.2 recur in salvager, cleaner and tools and must agree, or
 * the figures drift apart.
 */
import { at, box, clip, each, fill, form, line, oval, part, rod, sparkle } from '#art/brush.ts';
import { cropped } from '#art/figure.ts';
import { jointed, type Part, type PartMove } from '#art/jointed/jointed.ts';
import type { Mood } from '#art/people/moods.ts';
import type { Act } from '#art/people/person.ts';
import { soft } from '#art/picture.ts';
import { rustyKey, smellySocks, tornMap } from '#art/things/goods.ts';
import { diamondRing, goldBangle, jewelBox } from '#art/things/jewels.ts';
import { along, between, fists, hero, holding, rays, sampled, splash, thing } from './parts/stage.ts';

/** Beside the shopping list. */
const ledge = { x: 268, y: 852, size: 1.16 };
/**
 * The tool's pivot and also the point the salvager holds, so that the tool turns in his hands.
 */
const grip: [number, number] = [339, 681];
/**
 * At 51 degrees below the level, the tip lies about 220 to the right of the grip and 272 under it,
 * near 559, 953.
 */
const [slope, length] = [-51, 350];
const end = along(grip, slope, length);

/** How far the tool is raised, and what the salvager makes of it. */
type Beat = [degrees: number, mood: Mood];
/**
 * The last beat repeats the first, so that the tool's loop closes without a jump.
 */
const waiting: Beat[] = [
  [0, 'calm'],
  [3, 'calm'],
  [0, 'calm'],
];
/**
 * Two dips, then the lift. In tools, the opacities of haul, shine and splash have eight values
 * too, one for each beat: the haul appears at the fourth, the second dip. A beat more here needs a
 * value more there.
 */
const dredging: Beat[] = [
  [0, 'stern'],
  [-11, 'stern'],
  [4, 'stern'],
  [-11, 'surprised'],
  [22, 'happy'],
  [42, 'glad'],
  [37, 'glad'],
  [40, 'glad'],
];
/**
 * A tremble between -1 and 2. As 17 is odd, it ends at -1, where it began.
 */
const sucking = Array.from({ length: 17 }, (_, i): Beat => [i % 2 ? 2 : -1, i < 5 ? 'surprised' : 'glad']);

/**
 * Waiting is known by identity, so a copy of the list would be played once. Its repeated last beat
 * is dropped for the looping pose. Lifting the tool straightens the salvager: at 42 degrees, lean
 * falls from 11 to -1.6.
 */
const working = (beats: Beat[], time: number): Act => ({
  time,
  once: beats !== waiting,
  feet: [[-18], [20]],
  hip: [0, 8],
  keys: (beats === waiting ? beats.slice(0, -1) : beats).map(([degrees, mood]) => ({
    ...holding(ledge, grip, slope + degrees),
    mood,
    lean: 11 - degrees * 0.3,
    tilt: 5 - degrees * 0.2,
    gaze: [4, 4],
  })),
});
/**
 * The net hangs on the tool and turns with it, so it is turned back by nine tenths: with the tool
 * at 42, 4.2 degrees remain and the bag still hangs down.
 */
const swung = (beats: Beat[]): Record<string, PartMove> => ({
  tool: { angle: beats.map(([degrees]) => degrees) },
  net: { angle: beats.map(([degrees]) => -degrees * 0.9) },
});

/**
 * Tools are drawn lying to the right from a grip at 0, 0. Slope counts upwards but at turns
 * clockwise, hence the minus.
 */
const laid = (tool: string) => at(...grip, tool, -slope);
const pole = rod(`M-30 0H${length - 50}`, '#e0a85c', 13) + line(`M90 0H${length - 60}`, '#8d4a22', 13, 1, '1 64');
/**
 * The nozzle's mouth lies at the full length, where the finds disappear. Pole and tube are two
 * drawings of one part, and show: 1 picks the tube.
 */
const tube = [
  rod(`M-30 0H${length - 60}`, '#d4dcf0', 26) + line(`M110 0H250`, '#f0554a', 27, 1, '2 60'),
  form(`M${length - 80} -18L${length} -56Q${length + 16} 0 ${length} 56L${length - 80} 18Z`, '#ffc83d'),
  part(oval(length, 0, 14, 54), '#4a3060'),
].join('');
const bag = 'M-58 -20Q-62 84 0 88Q62 84 58 -20Z';
/**
 * The crossing threads run past the bag and are clipped to it. The rim comes last to cover their
 * upper ends.
 */
const net = [
  fill(bag, '#ffffff', 0.16),
  clip(
    bag,
    each(13, i => line(`M${i * 20 - 170} -24l110 114M${i * 20 - 60} -24l-110 114`, '#fff3dc', 2.2)),
  ),
  line(bag, '#fff3dc', 3) + rod(oval(0, -22, 60, 15), '#f0554a', 7),
].join('');
/**
 * Stands on 0, 0, which is also its pivot in the export, so the pulsing scaleY stretches it
 * upwards and leaves the wheels on the ground.
 */
const cleaner = [
  rod('M20 -96C30 -150 90 -120 130 -160', '#8b9ab8', 18),
  form(box(-42, -104, 84, 94, 26), '#f0554a', fill(box(-42, -70, 84, 16), '#fff3dc')),
  part(oval(0, -62, 17), '#fff3dc') + line('M0 -62l8 -8', '#a82c30', 3),
  each([-26, 26], x => part(oval(x, -10, 14), '#4a4668') + part(oval(x, -10, 5), '#ffc83d')),
].join('');

/** What the cleaner pulls from the ground, and from how far. */
const sunken = [
  [goldBangle, -110, 170],
  [rustyKey, 150, 150],
  [tornMap, -230, 130],
  [smellySocks, 40, 190],
  [diamondRing, 180, 60],
] as const;
/**
 * The finds rest unseen at the tube's mouth, and sucked gives their distance from it. Both lists
 * take names and order from sunken, so they always match.
 */
const finds = sunken.map(([icon], i): [string, Part] => [`find${i}`, { draw: thing(icon, 1.1), at: end, opacity: 0 }]);
const sucked = sunken.map(([, x, y], i): [string, PartMove] => [
  `find${i}`,
  sampled(24, t => {
    // The finds set off one after another: find0 moves while t goes from 0 to 0.44, find4 from
    // 0.52 to 0.96, before the movement ends.
    const way = between(t, i * 0.13, 0.44 + i * 0.13);
    // Both powers make the pull quicken near the mouth. Halfway, 0.75 of the distance is left and
    // the size is still about 0.96; at the end it is 0.3.
    const [left, size] = [1 - way ** 2, 1 - way ** 4 * 0.7];
    // Sunken counts y downwards and moves count it upwards, hence the minus. A find shows just on
    // its way, not while it waits or after it is swallowed.
    return {
      x: x * left,
      y: -y * left,
      angle: way * 300,
      scaleX: size,
      scaleY: size,
      opacity: way > 0 && way < 1 ? 255 : 0,
    };
  }),
]);
/**
 * Half circles of radius 14, 32, 54 and 78, each begun where the last ended, form the spiral.
 */
const whirl = line(
  'M0 0a14 14 0 0 1 28 0a32 32 0 0 1 -64 0a54 54 0 0 1 108 0a78 78 0 0 1 -156 0',
  '#d8fcff',
  5,
  0.6,
  '60 16',
);
const bubbles = each(5, i => line(oval((i % 2) * 26, -i * 17, 8 - i), '#c8f6ff', 2, 0.8));
/**
 * Fades out before the end, so the jump back from 90 to 0 is not seen.
 */
const rising: PartMove = { y: [0, 90], opacity: [0, 255, 255, 0] };

const salvager = hero(
  ledge,
  {
    colour: '#f7a52c',
    trim: '#fff3dc',
    hat: 'helmet',
    hatColour: '#f0554a',
    scarf: '#f0554a',
    mittens: '#b8503c',
    warm: true,
  },
  { jingzhi: working(waiting, 3), gunzi: working(dredging, 1.7), xichengqi: working(sucking, 2.2) },
);

/**
 * In tools the haul comes before the net, so the mesh covers the catch. Both are set on tool and
 * follow its turn.
 */
export default {
  salvager,
  fists: fists(salvager),
  cleaner: jointed(
    { cleaner: { draw: cleaner, at: [110, 850], pivot: [110, 850] } },
    {
      jingzhi: [3, {}],
      gunzi: [1.7, {}],
      xichengqi: [2.2, { cleaner: { scaleY: sucking.map((_, i) => 1 + (i % 2) * 0.1) } }],
    },
  ),
  tools: jointed(
    {
      glint: { draw: sparkle(0, 0, 22), at: [236, 1036] },
      bubbles: { draw: bubbles, at: [420, 1080] },
      whirl: { draw: whirl, at: [end[0] + 16, end[1] + 40], opacity: 0 },
      shine: { draw: soft(cropped(rays(190, '#fff8dc')).picture), at: along(grip, slope + 40, length), opacity: 0 },
      tool: { draw: [laid(pole), laid(tube)], pivot: grip },
      haul: { draw: at(0, -26, thing(jewelBox, 1.3, -8)), at: end, on: 'tool', opacity: 0 },
      net: { draw: net, at: end, pivot: end, on: 'tool' },
      ...Object.fromEntries(finds),
      splash: { draw: splash, at: [628, 892], pivot: 'bottom', opacity: 0 },
    },
    {
      jingzhi: [3, { ...swung(waiting), bubbles: rising, glint: { scaleX: [0, 1, 0, 0], scaleY: [0, 1, 0, 0] } }],
      gunzi: [
        1.7,
        {
          ...swung(dredging),
          bubbles: rising,
          haul: { opacity: [0, 0, 0, 255, 255, 255, 255, 255], angle: swung(dredging).net.angle },
          shine: { opacity: [0, 0, 0, 0, 0, 255, 255, 255], angle: [0, -50] },
          splash: { opacity: [0, 0, 0, 0, 255, 255, 0, 0], scaleY: [0, 0, 0, 0, 1.2, 0.9, 0.2, 0] },
        },
      ],
      xichengqi: [
        2.2,
        {
          tool: { ...swung(sucking).tool, show: 1 },
          net: { opacity: 0 },
          whirl: { opacity: [0, 255, 255, 255, 255, 0], angle: [0, 360, 720, 1080] },
          bubbles: rising,
          ...Object.fromEntries(sucked),
        },
      ],
    },
  ),
};
