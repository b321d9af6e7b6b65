// The places of the rich district, each around its foot and about 260 wide.
import {
  at,
  box,
  cap,
  clip,
  dot,
  down,
  each,
  fill,
  line,
  luck,
  oval,
  pairs,
  pale,
  part,
  rod,
  sparkle,
  spot,
  star,
} from '../brush.ts';
import { put, world } from './backdrop.ts';
import { arch, awning, block, door, gabled, pane, side, siding, smoke, tiledRoof, wall, windows } from './buildings.ts';
import { afterDark, glass, neon, pool, shining, spill } from './light.ts';
import { bark, blue, brights, cream, gold, green, lamplight, red, steel, teal, white } from './paints.ts';
import { campfire, crate, fence, garland, gift, lantern, tent } from './props.ts';
import { crag } from './street.ts';
import { drift, shadow, snowOn } from './terrain.ts';
import { pine, shrub } from './trees.ts';

/**
 * Neon tints shared by the places below: cyan edges the skyscraper and the observatory's plinth,
 * while pink and mint serve both as neon and as brews in the laboratory.
 */
const [cyan, pink, mint] = ['#5ce6ff', '#ff7ac8', '#6cf59a'];

/** Far towers across the widest screen, around x = 0 and up to `tallest` high. */
export const skyline = (y: number, tallest: number, colour: string, hasWindows = false) =>
  each(19, i => {
    // Towers start 52.4 apart, the last one 943.2 from the left edge. The seeds add `tallest` here
    // and `y` on the next line, so that rows of another height or position draw other numbers.
    const [x, w] = [i * 52.4 - world.width / 2, 40 + luck(i + tallest) * 18];
    const h = tallest * (0.4 + luck(i + y) * 0.6);
    // The counts follow from the tower's own size, so that the windows keep to its walls: one 49
    // wide and 70 high gets 4 across and 5 down.
    const lights = hasWindows
      ? windows(x + 7, y - h + 10, Math.floor((w - 6) / 10), Math.floor(h / 14), '#ffe0a0', 5, 7)
      : '';
    return fill(box(x, y - h, w, h, 2), colour) + fill(box(x - 1, y - h - 2, w + 2, 5, 2), pale(colour, 0.6)) + lights;
  });

/** Some floors of a tower of glass. */
const storeys = (w: number, h: number, depth: number, colour: string, front: string) => {
  // A slanting band, 26 high at both ends. For w 128 and h 212 its upper edge climbs from -64,
  // -63.6 to 64, -169.6. It goes before `front` in the block, so that the windows lie over it.
  const sheen = fill(`M${-w / 2} ${-h * 0.3}L${w / 2} ${-h * 0.8}v26L${-w / 2} ${26 - h * 0.3}Z`, white, 0.13);
  // The counts round down, so a shallow flank may get none: a depth of 38 gives 3 columns, 16
  // gives 1, and 10 gives 0.
  const flank = windows(5, 12 - h, Math.floor(depth / 12), Math.floor(h / 19), '#e8a85c', 7, 12);
  return block({ w, h, depth, colour, front: sheen + front, flank });
};

/**
 * Painted from the top down, so that lower storeys cover the feet of what stands on them. The
 * middle part stands at -210, 2 below the top of the 212 high base; the upper one at -316, since
 * 210 + 106 = 316. Change one height and the offsets above it must follow.
 */
export const skyscraper = () =>
  [
    shadow(10, -2, 104) + spill(0, 0, 96),
    rod('M8 -360V-400', steel, 2.4) + afterDark(spot(8, -402, 16, 16, '#ff5f5a')) + shining(dot(8, -402, 5, '#ff8a80')),
    at(4, -316, storeys(52, 52, 16, '#58a4f8', windows(-21, -42, 3, 2, '#a8f0ff', 10, 12))),
    at(2, -210, storeys(88, 106, 26, '#4490f0', windows(-37, -94, 5, 4)) + neon('M-44 0V-98M44 0V-98', cyan, 2.2)),
    storeys(128, 212, 38, '#387ce4', windows(-53, -198, 7, 7)) + neon('M-64 -58V-204M64 -58V-204', cyan, 2.2),
    each([-34, 0, 34], x => pane(x, -2, 28, 42, '#e8ac3c')) + shining(part(box(-74, -58, 148, 13, 4), gold)),
  ].join('');

/** The family's name stands under the crown. */
export const headquarters = () => {
  // Strokes around 0, 0, so that the name needs no font. They reach little more than 15 from the
  // middle and so stay within the dark disc of 21 behind them.
  const name = line('M-12 -9H12M0 -15V-3M-1 -8L-13 0M1 -8L13 0M-7 1H7L1 5V14l-4 -1M-13 8H13', '#ffe9a0', 2.6);
  const crest = at(0, -172, part(oval(0, 0, 26), gold) + dot(0, 0, 21, '#8d1c38') + name);
  // The relative steps add up to 64 across and 0 down, which makes the base level from -32 to 32
  // and puts the middle tip at 0, -258.
  const crown = part('M-32 -210l-7 -36l22 16l17 -28l17 28l22 -16l-7 36Z', gold) + sparkle(36, -248, 11);
  return (
    shadow(10, -2, 108) +
    at(-56, 0, storeys(56, 132, 10, '#8c54c4', windows(-21, -118, 3, 5, lamplight, 10))) +
    at(16, 0, [
      spill(0, 0, 60) + storeys(112, 204, 32, '#c44ca4', windows(-46, -140, 6, 4)),
      neon('M-56 -60V-196M56 -60V-196', pink, 2.2) + shining(crown + crest),
      pane(0, -2, 56, 42, '#e8ac3c') + awning(0, -60, 76, 12, '#e0425a', 5, 8),
    ])
  );
};

export const exchange = () => {
  const [stone, marble] = ['#a494e4', '#fff0e0'];
  // The dome spans -44 to 64, so its middle is x = 10, where both ribs start. The cap at -18, 56
  // wide, has the same middle; move them together.
  const dome = wall(
    'M-44 -150a54 56 0 0 1 108 0Z',
    '#fcc040',
    line('M10 -206q-30 20 -28 56M10 -206q30 20 28 56', '#c8801c', 2),
  );
  // The arches stand at -40, 0 and 40 because the marble columns, painted later, take the gaps at
  // -60, -20, 20 and 60.
  const hall =
    fill(box(-100, -112, 200, 100), down('#d87c30', lamplight)) +
    each([-40, 0, 40], x => part(arch(x, -14, 22, 60), '#fff6bd'));
  const coin = part(oval(0, -144, 14), gold) + line('M-5 -152l5 7l5 -7M0 -145v9M-5 -144h10M-5 -140h10', '#8a4412', 2);
  // Both lines climb from -110 to -120 and must keep between -126 and -102, the edges of the dark
  // board they are painted on.
  const rates =
    neon('M-102 -110l22 -8l16 8l26 -10l18 8l22 -8', mint, 2) +
    neon('M12 -110l20 -6l16 6l24 -10l14 6l16 -6', '#ff6a5a', 2);
  // From back to front. The gable rises 52 over a run of 120, about 23 degrees, hence the turns of
  // -23 and 23 for the caps on its slopes; another gable needs other turns.
  return [
    shadow(0, -2, 134) + spill(0, 0, 170) + side(104, 112, 24, stone) + dome + cap(-18, -200, 56, 14),
    shining(hall) + each([-92, -60, -20, 20, 60, 92], x => part(box(x - 8, -106, 16, 94, 2), marble)),
    wall('M-120 -124L0 -176L120 -124Z', stone) + shining(coin),
    at(-126, -127, cap(0, 0, 138, 13), -23) + at(0, -181, cap(0, 0, 138, 13), 23),
    part(box(-114, -126, 228, 24, 3), '#24245c') + rates,
    part(box(-112, -15, 224, 9, 2), marble) + part(box(-122, -7, 244, 10, 2), '#ecd8d4'),
  ].join('');
};

export const observatory = () => {
  const seams = line('M6 -148q-46 20 -44 76M-60 -104q66 -16 132 0', '#8c98dc', 2);
  const slit = shining(fill('M6 -150q24 24 20 78h28q2 -60 -30 -80Z', glass));
  // Drawn lying along the x axis with its near end close to 0, so that the turn of -46 swings the
  // wide end up and to the right.
  const tube =
    part(box(-4, -11, 56, 22, 3), white) + part(box(46, -15, 18, 30, 4), gold) + fill(oval(64, 0, 4, 12), '#a8f0ff');
  // An oval looks the same after half a turn, so three of them in steps of 60 degrees are spread
  // evenly.
  const atom = each(3, i => at(0, 0, line(oval(0, 0, 20, 7), '#2c3ca8'), i * 60)) + dot(0, 0, 4, red);
  const plinth = fill(box(-84, -14, 168, 14), '#34349c') + neon('M-84 -15H84', cyan, 2);
  return [
    shadow(6, -2, 116) + spill(0, 0, 36, '#a8f0ff'),
    wall('M-66 -72a72 76 0 0 1 144 0Z', '#d0d8ff', seams + slit) + at(38, -112, tube, -46) + at(-26, -108, atom),
    block({ w: 168, h: 68, depth: 22, colour: '#389cec', front: plinth }),
    each([-62, -34, 34, 62], x => part(oval(x, -36, 10), steel) + shining(dot(x, -36, 7.5, lamplight))),
    shining(part(arch(0, 0, 32, 50), '#a8f0ff', line('M0 0v-50', blue, 2))),
  ].join('');
};

const flask = (x: number, y: number, size: number, colour: string) => {
  const d = 'M-7 -58h14v20L26 -8q3 8 -6 8H-20q-9 0 -6 -8L-7 -38Z';
  // The brew is a plain box, wider than the glass and 28 high; clipping it to `d` gives it the
  // flask's shape. Its level stays below the neck, which begins at -38.
  const brew = fill(box(-30, -28, 60, 30), colour) + fill(oval(-6, -12, 3.4) + oval(7, -19, 2.4), white, 0.8);
  // The bubbles float above the mouth at -58, so they are added after the clip, which would cut
  // them away.
  const bubbles = line(oval(3, -70, 4) + oval(-5, -82, 2.6), colour, 2);
  return put(x, y, size, afterDark(line(d, colour, 9, 0.5)) + part(d, '#e4f4ff') + shining(clip(d, brew) + bubbles));
};

export const laboratory = () => {
  // The numbers are places in `brights`, which therefore needs at least five paints.
  const tubes = each([4, 3, 1, 2], (colour, i) => {
    const x = -70 + i * 24;
    // Odd tubes are filled 8 lower than even ones. The filling is 40 high and reaches past the
    // tube's foot at -18, so no gap stays under it.
    return part(box(x, -62, 15, 44, 7), white, fill(box(x, -52 + (i % 2) * 8, 15, 40), brights[colour]));
  });
  return [
    shadow(8, -2, 122) + spill(0, 0, 140, '#8cffd0'),
    block({ w: 184, h: 92, depth: 28, colour: '#28a0b0', front: fill(box(-92, -14, 184, 14), '#24548c') }),
    flask(-48, -100, 0.8, pink) + flask(66, -102, 0.7, '#ffd23e') + flask(10, -100, 0.98, mint),
    shining(part(box(-80, -72, 108, 50, 10), '#c8ffe4', tubes)),
    shining(part(box(40, -70, 40, 70, 8), '#a8ffd8', line('M60 0v-70', teal, 2))),
    rod('M116 -16V-64q0 -10 -12 -10', '#f8b82c', 5),
  ].join('');
};

/**
 * The garland is tied at -158, just under the pole tips at -160. Tents and fire come later, so
 * they stand in front of the poles.
 */
export const camp = () =>
  [
    each([-124, 128], x => rod(`M${x} -30V-160`, bark, 4)) + garland([-124, -158], [128, -158], 20, 11),
    tent(34, -44, 0.86, '#3cb0ac') + tent(-72, -14) + campfire(70, 0),
  ].join('');

export const bazaar = () => {
  const steamers = smoke(-4, -62, 0.4) + each(3, i => part(box(-22, -44 - i * 9, 44, 9, 4), '#e8b060'));
  // The gifts stand at -36, the upper edge of the counter. The crate stands 14 lower, and the
  // counter, painted after the wares, hides its foot.
  const wares = crate(-76, -22, '#f0453a', 56) + steamers + gift(63, -36, blue) + gift(90, -36, green, 1.15);
  return [
    shadow(-8, -2, 134) + spill(0, 0, 210) + wall(box(-116, -100, 232, 100), '#8a3c34'),
    shining(fill(box(-110, -96, 220, 64), down('#f08a3c', '#ffeaa0'))) + wares,
    wall(box(-118, -36, 236, 36, 2), '#c87440', siding('#c87440', 12)),
    each([-114, -38, 38, 114], x => part(box(x - 6, -100, 12, 102, 2), red)),
    wall(box(-58, -168, 116, 40), red) + each([-34, 0, 34], x => pane(x, -146, 20, 16, gold)),
    tiledRoof(-100, 130, 38, teal) + tiledRoof(-168, 78, 32, teal),
    each([-126, -38, 38, 126], x => lantern(x, -76, 0.95)),
  ].join('');
};

export const villa = () => {
  const upstairs = each([-30, 30], x => pane(x, -82, 26, 34, blue, arch(x, -82, 26, 34)));
  return [
    shadow(0, -2, 130) + pine(116, -16, 0.8),
    at(-90, 0, gabled({ w: 76, h: 70, depth: 30, colour: '#f8c8b0' }, 34, blue) + pane(-6, -24, 30, 30, blue)),
    gabled({ w: 124, h: 128, depth: 40, colour: cream }, 54, blue) + upstairs + door(0, 38, 58, red),
    fence(-126, 16, 5) + fence(46, 16, 5),
  ].join('');
};

/** A pavilion on its rock. */
export const pavilionHill = () =>
  crag() + at(-14, -134, each([-30, 0, 30], x => part(box(x - 4, -48, 8, 50, 2), red)) + tiledRoof(-48, 50, 30, teal));

/** The great tree on the roundabout, in its lights. */
export const festiveTree = () =>
  [
    snowOn(oval(0, -4, 60, 24)) + pool(0, -4, 56) + pine(0, 0, 0.9, '#1f9480'),
    garland([-42, -32], [42, -24], 6, 7) + garland([-32, -60], [32, -52], 6, 5) + garland([-22, -88], [22, -82], 6, 4),
    afterDark(spot(0, -136, 28, 28, '#ffb070', 0.8)) + shining(part(star(0, -136, 5, 15, 7, 2), '#ffe066')),
    shrub(-40, 4, 0.5) + drift(40, 6, 36),
  ].join('');

/** The two railings of a bridge that leads away from us, 150 apart at the near end. */
export const bridge = () => {
  const pillar = [
    part(box(-12, -40, 24, 42, 4), '#c8b8f0') + part(box(-15, -45, 30, 9, 3), white),
    afterDark(spot(0, -55, 24, 24, '#ff9c70', 0.9)) +
      shining(part(oval(0, -55, 10), lamplight) + dot(-1, -56, 6, '#fffbe8')),
  ];
  // Each pair is a point on a slanting rod, not its end: 9, -22 gives a rod from 1, -16 up to 9,
  // -38.
  const balusters = each(pairs([9, -22, 11, -40, 7, -58, 1, -74]), ([x, y]) =>
    rod(`M${x - 8} ${y + 6}l8 -22`, '#e8dcff', 3),
  );
  const handrail = 'M2 -30Q22 -76 -10 -112';
  // The far pillar, at 0.74 of the size, comes first and the near one last, so that the near one
  // covers the start of the handrail at 2, -30.
  const railing = [put(-12, -88, 0.74, pillar), balusters, rod(handrail, red, 6), ...pillar];
  return put(75, 0, 1, railing) + put(-75, 0, -1, railing);
};
