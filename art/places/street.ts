// The places of the street, each around its foot and about 260 wide.
import { at, box, cap, dark, dot, down, each, fill, form, line, oval, part, rod, snow, spot, star } from '../brush.ts';
import { put } from './backdrop.ts';
import {
  arch,
  awning,
  bricks,
  chimney,
  door,
  flatRoof,
  gabled,
  pane,
  side,
  siding,
  tiledRoof,
  wall,
} from './buildings.ts';
import { afterDark, glass, pool, shining, spill, whileOpen } from './light.ts';
import { bark, blue, brights, cream, gold, green, ink, iron, plank, red, steel, teal, white, wood } from './paints.ts';
import { barrel, bulb, crate, flag, garland, gear, gift, lantern, snowman, stall, tyre } from './props.ts';
import { drift, icicles, sag, shadow, snowOn, water } from './terrain.ts';
import { pine } from './trees.ts';

/**
 * Legs come first so that the body hides their upper ends, and the head comes last, over neck and
 * antlers. The eye and nose lie right of the head's middle, so the animal looks to the right.
 */
const deer = (x: number, y: number) => {
  const coat = '#dc8a40';
  return at(x, y, [
    rod('M-16 -18l-3 18M-9 -18v18M10 -18v18M15 -18l4 18', '#b0652f', 1.6),
    rod('M14 -28l6 -14', coat, 7) + part(oval(0, -24, 21, 11), coat, fill(oval(-6, -28, 2) + oval(3, -26, 2), white)),
    line('M19 -50l-5 -16m3 9l-8 -3M24 -50l5 -16m-3 9l8 -3', bark),
    part(oval(24, -45, 10, 7), coat) + dot(25, -47, 1.6, ink) + dot(33, -44, 2, ink),
  ]);
};

/** A cliff 290 wide with a flat top at y = -135, for something to stand on. */
export const crag = () => {
  const cracks = line('M-100 -84l12 36l-14 30M72 -88l-6 34l20 26M-56 -110l-8 36', '#5a50a0');
  // The path must have reached 70, -108 before sag takes over, since sag returns curves without a
  // move of its own. Its five lobes go back leftwards, 36 each: the first bends through 52, -90.8
  // and ends at 34, -107.2. The last ends on the starting point, so Z adds no edge.
  const top = snowOn(`M-110 -104L-80 -170H50L70 -108${sag([70, -108], [-110, -104], 5, 12)}Z`);
  const cliff = 'M-134 -16L-124 -64L-104 -84L-76 -134Q-14 -158 40 -136L72 -88L104 -72L128 -16Z';
  const slope = 'M-142 -4Q-126 -46 -90 -38Q-50 -76 10 -72Q60 -70 80 -40Q120 -44 138 -4Q0 26 -142 -4Z';
  // Drawn twice below, 14 wide and then 11 wide, which leaves a darker rim of 1.5 on both sides.
  // The wide stroke has to come first.
  const trail = 'M20 4Q80 -16 30 -38T-4 -80Q30 -96 6 -122';
  return [
    shadow(-6, 0, 146, 20) + form(cliff, '#948cd0', cracks + top, { by: [-20, -6], w: 2 }),
    snow(slope, { by: [-14, -10] }),
    line(trail, '#c8a088', 14) + line(trail, '#f0d4b0', 11),
    pine(-88, -104, 0.46) + pine(66, -92, 0.42) + pine(-118, -30, 0.6) + pine(104, -22, 0.58),
  ].join('');
};

export const huntingHill = () => {
  const cabin = gabled({ w: 48, h: 32, depth: 16, colour: '#e0904c' }, 20, red) + pane(0, -12, 20, 16);
  const stilts = rod('M-22 0L-16 -36M22 0L16 -36M-20 -4L17 -32M20 -4L-17 -32', wood, 3.4);
  const lookout = stilts + at(0, -36, cabin + part(box(-32, -4, 76, 7, 2), bark));
  // The lookout's foot is put at y = -130, 5 below the crag's flat top, so the stilts stand in the
  // snow and not on its very edge. The pool and the torch share the point 54, -28 and have to move
  // together; the pool goes first, to lie beneath the torch.
  return crag() + at(-16, -130, lookout) + whileOpen(deer(-62, -12)) + pool(54, -28, 30) + at(54, -28, torch());
};
const torch = () => rod('M0 0V-34', bark, 2.4) + lantern(0, -44, 0.7);

export const arsenal = () => {
  const olive = '#7ea452';
  const camouflage = fill(oval(-70, -40, 24, 13) + oval(56, -60, 22, 12) + oval(60, -14, 26, 10), '#54763e');
  const radar = rod('M96 -60V-140', '#8890a8', 3) + at(96, -146, part('M-24 -8a24 20 0 0 0 48 0Z', steel), -35);
  // Spans the gateway's full width, from -56 to 36, and ends at y = -40. The glass behind it
  // starts at -42, so the two overlap by 2 and no gap shows between them. Move one edge and the
  // other has to follow.
  const shutter = part(box(-56, -70, 92, 30), '#8890a8', siding('#8890a8', 9));
  const tank = at(100, 8, [
    rod('M-10 -36l-44 -10', olive, 5) + part(box(-18, -46, 42, 22, 9), olive),
    part(
      box(-36, -26, 78, 26, 13),
      '#4c5a48',
      each(4, i => dot(-22 + i * 17, -13, 6, '#aab4a0')),
    ),
    cap(-20, -46, 46, 12),
  ]);
  // Leaves off at 132, -62, which is where sag is told to begin. Sag covers just the right end, as
  // far as 66, -70; the curves written after it lead back over the roof to -112, -52. Those three
  // points have to stay in step.
  const blanket = 'M-112 -52C-96 -120 -30 -142 36 -138C90 -134 124 -104 132 -62';
  return [
    shadow(0, -4, 136) + spill(-10, 0, 90) + radar,
    wall('M-90 0C-96 -110 -20 -130 36 -128C104 -124 136 -80 132 -18L84 0Z', '#54763e'),
    wall('M-112 0C-112 -146 92 -146 92 0Z', olive, camouflage),
    part(arch(-10, 0, 92, 68), '#3c4a48', shining(fill(box(-50, -42, 80, 42), glass)) + shutter),
    put(-34, 4, 0.7, barrel(0, 0, red)) + part(star(-10, -84, 5, 13, 6), gold),
    snowOn(`${blanket}${sag([132, -62], [66, -70], 2, 12)}Q20 -116 -20 -104Q-70 -100 -92 -56Q-104 -40 -112 -52Z`),
    tank,
  ].join('');
};

export const factory = () => {
  const brick = '#e06c4c';
  // The shaft is cut off at y = -90 and narrows from 30 wide to 22 at the top. Stacks are drawn
  // before the sawtooth wall, whose edge lies at about -117 above x = 48, so that it hides the cut
  // end there. Stripes start at the top and repeat every 36, so a taller stack keeps the same
  // pattern at its mouth.
  const stack = (x: number, h: number) => {
    const stripes = each(3, i => fill(box(x - 20, -h + i * 36, 40, 18), red));
    const shaft = wall(`M${x - 15} -90L${x - 11} ${-h}h22L${x + 15} -90Z`, cream, stripes);
    return shaft + part(box(x - 15, -h - 5, 30, 9, 3), '#5a5a84');
  };
  const robot = at(-10, 0, [
    part(box(-12, -22, 24, 22, 4), '#6fb2ea') + part(box(-15, -43, 30, 21, 7), '#cfe6ff'),
    dot(-6, -33, 3, '#27406b') + dot(6, -33, 3, '#27406b'),
  ]);
  // Teeth rise at x = -110, -44 and 22. The snow caps below repeat this step of 66 and are turned
  // by 29 degrees, because a slope that falls 36 over 66 leans by 28.6. Change the teeth and the
  // caps' step and angle must change too.
  const sawtooth = 'M-110 0V-132L-44 -96V-132L22 -96V-132L90 -92V0Z';
  return [
    shadow(0, -4, 132) + spill(-10, 0, 58) + stack(48, 190) + stack(88, 164),
    side(90, 92, 40, brick, pane(20, -40, 16, 28)) + flatRoof(180, 92, 40),
    wall(sawtooth, brick, bricks(brick) + fill(box(-112, -16, 204, 16), '#7a6c94')),
    each(3, i => at(-114 + i * 66, -135, cap(0, 0, 78, 17), 29)),
    pane(-80, -36, 34, 36, iron) + part(box(-46, -72, 72, 72, 4), iron),
    shining(fill(box(-39, -52, 58, 52), glass)) + line('M-39 -66h58M-39 -59h58', '#9db4dc', 3) + whileOpen(robot),
    gear(58, -58, 25) + gear(76, -26, 15, '#9db4dc') + drift(-96, 4, 70) + drift(104, 0, 64),
  ].join('');
};

export const iceCave = () => {
  const facets = fill('M-116 -76L-60 -70L-30 -152L-90 -120ZM36 -138L40 -84L92 -92Z', '#d4f2ff', 0.7);
  const crystal = (x: number, h: number, turn: number) => {
    // The shoulders lie 16 below the tip: at h = 48 the sides rise to -32 and meet at -48. So h
    // has to stay well above 16, or the sides would have no length. The darker box covers the
    // right half and is 14 wide against the crystal's 12, which leaves no light strip at the edge.
    const d = `M-12 0V${16 - h}L0 ${-h}L12 ${16 - h}V0Z`;
    return at(x, 0, part(d, '#b4ecff', fill(box(0, -h, 14, h), '#4aa4ec', 0.6)), turn);
  };
  const depths = shining(fill(arch(-4, 0, 78, 66), down('#2c6cd8', '#6cf0f0')) + fill(arch(-4, 0, 40, 38), '#d8fff8'));
  // Ends at 98, -92. The six relative lobes added below go 210 to the left and 8 down in sum, to
  // -112, -84, right under the start, and Z closes the last 4. Being relative, they all shift when
  // this end point does.
  const blanket = 'M-112 -88Q-104 -112 -72 -122Q-52 -164 -24 -160L34 -148Q72 -132 98 -92';
  return [
    shadow(0, -2, 136) + spill(-4, 0, 76, '#8cf0f8'),
    form('M-128 0L-116 -76L-70 -112L-30 -152L36 -138L92 -92L128 0Z', '#62c0f4', facets, {
      by: [-16, -8],
      lean: '#2c4ca8',
    }),
    wall(arch(-4, 0, 116, 98), '#1c3a7c', depths) + icicles(-42, -88, 80, 26),
    snowOn(`${blanket}q-14 14 -30 -8q-16 6 -28 -14q-22 12 -38 -4q-26 16 -44 4q-14 26 -36 16q-18 26 -34 14Z`),
    crystal(-106, 74, -12) + crystal(-80, 48, 8) + crystal(84, 84, 10) + crystal(108, 52, 20),
    whileOpen(at(50, 6, rod('M0 0V-52', wood, 3.4) + part('M-24 -44Q0 -66 24 -44Q0 -54 -24 -44Z', steel), 14)),
  ].join('');
};

export const office = () => {
  const plaster = '#fae2b0';
  // Placed with its foot at y = -124, while the main wall reaches up to -88 only. The tiled roof,
  // drawn afterwards, has to bridge these 36, or the tower would float. The clock's hands meet at
  // 0, -46, the middle of its face, and show about four o'clock.
  const tower = at(14, -124, [
    side(24, 72, 16, plaster) + wall(box(-24, -72, 48, 72), plaster),
    shining(part(oval(0, -46, 17), '#fffbe8')) + line('M0 -57v11l8 5', ink, 2.8) + flag(4, -104, 30),
    wall('M-36 -70L4 -114L50 -74Z', blue, fill('M-22 -88q10 10 18 2q12 9 20 -1q8 6 16 0L4 -120Z', white)),
  ]);
  const trim = fill(box(-90, -18, 180, 18), '#c98a68') + fill(box(-90, -88, 180, 14), '#a8683c', 0.3);
  return [
    shadow(6, -2, 120) + tower,
    side(88, 88, 26, plaster) + wall(box(-88, -88, 176, 88), plaster, trim) + at(12, 0, tiledRoof(-88, 112, 46, blue)),
    each([-60, 60], x => pane(x, -28, 26, 38, blue, arch(x, -28, 26, 38))) + door(0, 46, 70),
    each([-32, 32], x => part(box(x - 5, -78, 10, 78, 2), red)),
    part(box(-44, -3, 88, 9, 3), '#c3c8e4') + drift(-80, 4, 56) + drift(98, 2, 64),
  ].join('');
};

export const ringToss = () => {
  const folds = line(
    each(10, i => `M${-90 + i * 20} -116v104`),
    '#54287c',
    5,
  );
  // The red stroke lies on the white rod with dashes of 4 and gaps of 17, so a mark comes every
  // 21: over its length of 108 that makes six.
  const pole = (x: number) => rod(`M${x} -4V-116`, white, 7) + line(`M${x} -8V-116`, red, 7, 1, '4 17');
  return [
    shadow(0, 0, 130) + wall(box(-96, -116, 192, 104), '#8442a8', folds + afterDark(spot(0, -56, 110, 70, '#ffa45c'))),
    wall('M-100 -24H100L120 4H-120Z', '#e0425a') + pole(-100) + pole(100),
    snowman(-60, -8, 0.88, green) + snowman(60, -8, 0.88, blue) + snowman(0, -2),
    whileOpen(rod('M-27 -28a28 9 0 1 0 54 0', gold, 3.6)),
    awning(0, -152, 120, 36, '#b850d0', 7, 58) + garland([-100, -104], [100, -104], 6, 9, bulb),
    snowOn(`M-84 -138Q-40 -164 0 -186Q40 -164 84 -138${sag([84, -138], [-84, -138], 5)}Z`),
    shining(part(star(0, -194, 5, 17, 8, 2), gold)),
    whileOpen(rod(oval(-108, 10, 17, 6), '#2fd0c8', 3) + rod(oval(104, 12, 17, 6), '#ff8ad0', 3)),
  ].join('');
};

/**
 * Drawn around its own middle, not around a foot, and facing left. That lets it be turned and
 * scaled freely: upright enough for a leap at 60 degrees, or at half size as the sign on the hut.
 */
const fish = (colour: string) =>
  part('M14 0l16 -11v22Z', red) +
  part('M-22 0Q-4 -22 20 0Q-4 20 -22 0Z', colour, fill(oval(-2, 9, 18, 6), cream)) +
  dot(-12, -3, 3.6, white) +
  dot(-13, -3, 2, ink);

/** The `angler` stands at the end of the jetty. */
export const fishPond = (angler = '') => {
  const shore =
    'M-140 -24C-140 -70 -40 -72 30 -72C110 -74 152 -48 140 -16C126 20 50 16 -10 22C-84 28 -140 10 -140 -24Z';
  const gleam = line('M-40 20L20 -70M-14 20L46 -70', white, 9, 0.28);
  const cracks = line('M-126 -6l40 -8l18 12m-18 -12l10 -16M110 -50l-12 14l30 10', '#eaffff', 1.8);
  // Seams start at x = -30 and repeat every 15 up to 90. Each runs from y = -10 to 4, the same as
  // the jetty's upper and lower edge, so both have to change together.
  const planks = line(
    each(9, i => `M${-30 + i * 15} -10l5 14`),
    bark,
    1.5,
  );
  const jetty = rod('M-30 0v16M26 0v18M84 0v18', bark, 5) + wall('M-48 -10H92L100 4H-44Z', plank, planks);
  const hut = at(-4, -6, [
    gabled({ w: 78, h: 56, depth: 32, colour: teal, front: siding(teal, 11) }, 34, '#c8552f'),
    pane(-16, -22, 22, 24) + part(box(6, -46, 24, 46, 3), '#f2b04c') + put(0, -64, 0.5, fish(cream)),
  ]);
  // These are coordinates of the whole place, whereas the jetty is drawn on its own and then moved
  // by -88, -44. Its end at 92 thus comes to lie at x = 4, and the angler at -8 stands 12 short of
  // it. Rod, line and hole don't follow if the jetty is moved.
  const bite = [
    fill('M48 -16l-6 -20l14 10l6 -14l8 13l16 -12l-3 23Z', '#d4f4ff') + at(74, -58, fish('#ff9a2c'), 60, 1.1),
    at(-8, -46, angler) + line('M6 -80Q44 -134 64 -108', bark, 3) + line('M64 -108L63 -78', white, 1.4),
  ];
  return [
    water(shore, gleam + cracks) + fill(oval(66, -18, 40, 15), '#eaffff') + fill(oval(66, -17, 31, 10), '#1a56a8'),
    pool(-100, -18, 44) + at(-88, -44, jetty + hut) + whileOpen(bite.join('')),
  ].join('');
};

const raccoon = (x: number, y: number) => {
  const mask = fill(oval(-10, -1, 10, 6) + oval(10, -1, 10, 6), '#3a3658') + fill(oval(0, 10, 10, 7), white);
  return at(x, y, [
    each([-14, 14], ear => part(oval(ear, -14, 7), '#8c88a4')) + part(oval(0, 0, 21, 17), '#b8b4cc', mask),
    shining(dot(-8, -1, 2.8, white) + dot(8, -1, 2.8, white)) + dot(0, 6, 3, ink),
  ]);
};

export const rubbishHeap = () => {
  const tin = each(9, i => {
    const ribs = line(`M${-107 + i * 26} -110v110m9 0v-110`, '#351552', 1.5, 0.25);
    // The term (i * 7) % 13 gives 0, 7, 1, 8, 2, 9, 3, 10, 4, so neighbouring sheets differ in
    // height by 6 or 7 and the fence looks ragged, yet comes out the same each time.
    return part(box(-116 + i * 26, -92 - ((i * 7) % 13), 26, 88, 2), ['#5cacc0', '#dc8450', '#84b874'][i % 3], ribs);
  });
  const crane = rod('M96 -20V-150L20 -172', '#f8b82c', 7) + line('M96 -120L60 -160M24 -170v26', bark, 2.6);
  // Its bow peaks at 24, -145, and the crane's cable comes down at x = 24 to -144. Drawn after the
  // crane, the magnet hides the cable's end.
  const magnet = rod('M13 -126v-8a11 11 0 0 1 22 0v8', red, 7) + line('M13 -124v3m22 0v-3', white, 7);
  const television = [
    line('M0 -18l-10 -14M0 -18l12 -12', ink, 2) + part(box(-25, -18, 50, 38, 6), '#d9824c'),
    shining(part(box(-19, -12, 30, 26, 6), '#8fe8f0')),
  ];
  // Has to be drawn after the raccoon, whose face reaches down to y = -49, while the rim starts at
  // -57: so it peers over the edge instead of hovering before it.
  const skip = wall('M-112 -52H-28L-34 0H-106Z', '#3fb066', line('M-92 -44v38M-70 -44v38M-48 -44v38', '#1f6a44', 3));
  return [
    shadow(0, -2, 128) + pool(0, 2, 116) + tin + cap(-120, -98, 90, 14) + crane + magnet,
    rod('M-112 -96V-138', wood, 3) + garland([-112, -136], [96, -132], 12, 8),
    wall('M-70 -2Q-50 -66 4 -96Q60 -80 104 -4Z', '#9c8aa4', afterDark(spot(14, -44, 80, 56, '#ffc08c', 0.8))),
    gear(-22, -66, 20, '#eca04c') + at(26, -72, television, 12) + barrel(68, -6, blue, -16),
    part(box(-8, -42, 44, 36, 3), plank, fill(box(9, -42, 9, 16), cream)) + tyre(100, 6) + tyre(97, -9),
    whileOpen(raccoon(-70, -66)) + skip + part(box(-117, -57, 94, 10, 4), '#5cd080') + drift(10, 4, 100, 16),
  ].join('');
};

export const store = () => {
  const colour = '#f0ac58';
  const front = siding(colour) + fill(box(-90, -18, 180, 18), '#9a7c8c');
  // Five columns 15.5 apart, in two rows. The upper row takes colours 0, 2, 4, 1, 3 and the lower
  // 1, 3, 0, 2, 4, so no jar has its own colour beside or below it. Upper jars end at y = -58,
  // just over the shelf line drawn at -56.
  const jars = each(10, i =>
    part(box(-69 + (i % 5) * 15.5, i < 5 ? -74 : -49, 10, 16, 3), brights[(i < 5 ? i * 2 : i * 2 + 1) % 5]),
  );
  const display = part(box(-78, -90, 92, 64, 4), bark) + shining(fill(box(-73, -86, 82, 55), glass) + jars);
  const entrance = part(box(26, -90, 50, 90, 4), teal) + shining(fill(box(33, -78, 36, 38, 3), glass));
  return [
    shadow(14, -4, 130) + spill(0, 0, 150) + chimney(-63, -196, 26, 64),
    gabled({ w: 176, h: 122, depth: 46, colour, front, flank: siding(dark(colour)) + pane(23, -44, 22, 40) }, 66),
    display + line('M-73 -56h82', bark, 3.4),
    entrance + at(51, -58, part(box(-9, -9, 18, 18, 1), red), 45) + dot(34, -30, 3, gold),
    awning(0, -120, 176, 24, red, 9) + cap(-92, -120, 74, 12) + cap(30, -120, 60, 11),
    lantern(-106, -82) + lantern(106, -84) + crate(-66, 8, '#f0453a') + crate(-16, 10, '#ffa52c') + drift(116, -2, 60),
  ].join('');
};

/**
 * Wares on the counter share the base y = -52: the vase ends there, the radio's box runs from -76
 * down to it, and the gift is placed on it. A new ware needs the same base. Without a `keeper` the
 * stall is drawn unattended.
 */
export const streetStall = (keeper = '') => {
  const vase = part('M-76 -52q-14 -16 -2 -26v-8h12v8q12 10 -2 26Z', '#eaf4ff', line('M-86 -66h28', blue, 5));
  const radio =
    part(box(-52, -76, 36, 24, 4), red) + dot(-41, -64, 7, cream) + line('M-29 -68h8m-8 7h8M-24 -76l8 -14', ink, 2);
  const mat = wall('M-100 -16H100L114 16H-114Z', blue, line('M-96 -10H96L105 10H-105Z', cream, 2.4, 1, '7 7'));
  return [
    shadow(-10, 2, 120) + mat,
    stall(vase + radio + gift(68, -52, green), keeper) + lantern(-98, -98, 0.8),
    crate(-88, 12, '#8fd05c') + whileOpen(gift(90, 10, '#b06ce0', 1.1)),
  ].join('');
};
