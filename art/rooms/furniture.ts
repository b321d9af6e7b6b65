// Drawn at scale 1 around the foot, to be set down with `stand` or `standing`; what hangs, around its own middle.
import {
  at,
  box,
  clip,
  dark,
  dot,
  each,
  edge,
  fill,
  flat,
  fluff,
  form,
  line,
  oval,
  pale,
  part,
  patch,
  rod,
  shade,
  spot,
} from '../brush.ts';
import { room, type State, sizes } from './sizes.ts';
import { flame } from './stove.ts';
import { oldWood, plank } from './wear.ts';

const gold = '#ffc83d';
/**
 * Table, chair and dresser look up their wood by state here, so a new state needs an entry.
 */
const woods = { broken: oldWood, poor: '#c08a54', good: '#9a4228' };
/**
 * `y` is the underside. Two bricks at 2 and -13 touch exactly, as one is 15 high.
 */
const brick = (x: number, y: number) => part(box(x - 24, y - 15, 48, 15, 2), '#b8705a');

export const table = (state: State, cloth = '#fff0d0') => {
  // Heights are negative because the foot is at 0 and y grows downwards.
  const [wood, top] = [woods[state], -sizes.table];
  if (state === 'good') {
    // Six scallops of 34 add up to 204, the width of the cloth, and their drops of 6, 8, 3, -3, -8
    // and -6 add up to 0. Both sums must hold, or the right edge no longer meets its upper corner.
    const hem = 'q17 20 34 6q17 22 34 8q17 20 34 3q17 17 34 -3q17 14 34 -8q17 14 34 -6';
    return (
      rod('M-62 -110Q-74 -50 -66 -4M62 -110Q74 -50 66 -4', wood, 15) +
      form(`M-102 ${top}v54${hem}v-54Z`, cloth, line(`M-102 ${top + 38}q102 36 204 0`, '#e0463c', 5), {
        by: [10, -4],
      }) +
      flat(oval(0, top, 102, 36), pale(cloth, 0.5))
    );
  }
  const isBroken = state === 'broken';
  // The broken table has its right front leg cut short at -34, with bricks beneath, a loose plank,
  // and a notch in the front edge. The notch goes up 14 and back down 14, so the edge continues
  // level after it.
  return (
    rod('M-48 -120V-34M48 -120V-34', shade(wood), 11) +
    rod(`M-74 -120L-80 -4M74 -120L80 ${isBroken ? -34 : -4}`, wood, 14) +
    (isBroken ? brick(78, 2) + brick(82, -13) + at(0, -68, plank(170, 15), 9) : '') +
    form(box(-102, top + 22, 204, 16), shade(wood)) +
    form(
      `M-78 ${top - 24}H78l24 46H48${isBroken ? 'l-8 -14l-6 14' : ''}H-102Z`,
      wood,
      line(`M-90 ${top - 8}H90M-96 ${top + 7}H96`, edge(wood), 1.8),
    )
  );
};

/** For somebody who faces right. A broken one is a stool, a good one an armchair of `cloth`. */
export const chair = (state: State, cloth = '#2f8f86') => {
  // The seat height comes from `sizes`, and the legs and seats are measured from it, though the
  // backs use fixed heights.
  const [wood, seat] = [woods[state], -sizes.seat];
  // These are functions, so just the chosen chair is drawn; the call at the end runs it.
  return {
    broken: () =>
      rod(`M34 ${seat + 14}L46 -10`, shade(wood), 10) +
      rod(`M-48 ${seat + 14}L-64 -2M4 ${seat + 14}L10 4M-56 -30l60 6`, wood, 11) +
      line('M-66 -30l18 6M-68 -22l18 6M-64 -38l18 6', '#e0cc98', 4) +
      at(0, seat + 9, plank(140, 18, '#dcb98a'), -2),
    poor: () =>
      rod(`M-22 -18V${seat}L-30 -216M54 -18V${seat}`, shade(wood), 11) +
      each([-192, -146], y => rod(`M-66 ${y}l38 -12`, wood, 15)) +
      rod(`M-60 -2V${seat}L-70 -208M28 0V${seat}M-60 -34H28`, wood, 12) +
      form(
        `M-68 ${seat + 2}l36 -16H64v14l-26 18H-68Z`,
        pale(wood, 0.12),
        line(`M-68 ${seat + 3}H38l26 -16`, edge(wood), 1.6),
      ),
    good: () =>
      form(
        'M-84 -60C-94 -130 -98 -206 -60 -216C-20 -220 -10 -180 -10 -60Z',
        cloth,
        dot(-70, -172, 3.4, gold) + dot(-68, -130, 3.4, gold),
      ) +
      rod('M-68 -40l-8 38M20 -40l2 42M58 -44l4 32', wood, 13) +
      form(box(-88, seat, 166, 48, 18), cloth, line('M-88 -46H78', gold, 4)),
  }[state]();
};

export const dresser = (state: State, wood = woods[state]) => {
  const top = -sizes.dresser;
  // Drawn around its middle so that a broken one can be hung at an angle.
  const drawer =
    part(box(-80, -28, 160, 56, 5), pale(wood, 0.15)) +
    each([-40, 40], x => flat(oval(x, 0, 7), state === 'good' ? gold : dark(wood)));
  // Draws the drawer in slot `i`, counted from the top.
  const place = (i: number) => {
    // Slots are 66 apart and drawers 56 high, which leaves 10 between them: middles at 60, 126 and
    // 192 below the top.
    const y = top + 60 + i * 66;
    // Even in a broken dresser the top drawer stays in place.
    if (state !== 'broken' || !i) return at(0, y, drawer);
    // The other two slots become dark holes. The middle one still has its drawer, 12 lower and
    // tilted by 8; the bottom one is empty.
    return fill(box(-80, y - 28, 160, 56, 4), '#2f2238') + (i === 1 ? at(6, y + 12, drawer, 8) : '');
  };
  // The body follows the feet and hides their upper ends; the slab on top comes last and covers
  // the body's upper edge.
  return (
    each([-76, 76], x => part(box(x - 12, -30, 24, 30, 5), shade(wood))) +
    form(box(-96, top + 14, 192, 216, 6), wood, '', { by: [10, -4] }) +
    each(3, place) +
    form(box(-106, top, 212, 20, 6), wood)
  );
};

/** Flat on the floor, around its middle. */
export const rug = (state: State, colour = state === 'good' ? '#b8303a' : '#b0705c') => {
  if (state === 'broken') {
    const mat =
      'M-230 -60L220 -66l14 26l-12 8l34 24l-8 14l30 44l-90 6l-18 -16l-20 22L-190 70l-10 -18l-26 14l-62 -4l28 -46l-10 -12Z';
    // The threads are 17 apart at the back and 22 at the front, so they fan out towards the
    // viewer: the first leans 66 to the left, the one numbered 13 by just 1.
    const weave =
      each(28, i => `M${-230 + i * 17} -70L${-296 + i * 22} 74`) + each(5, i => `M-300 ${-46 + i * 25}H300`);
    return form(mat, '#b8a89c', line(weave, '#857468', 1.8, 0.6), { by: [0, -4] });
  }
  // The height shrinks by 0.42 of the inset, which keeps the inner rings flat too. An inset of 74
  // gives half axes of 246 and about 73.
  const ring = (inset: number) => oval(0, 0, 320 - inset, 104 - inset * 0.42);
  // A good rug has gold borders and a centre piece; a poor one has six dashed rings in two
  // alternating colours, with insets from 24 to 204, and a faded patch.
  const pattern =
    state === 'good'
      ? line(ring(26), gold, 5) +
        line(ring(50), '#f6d9a0', 6, 1, '1 16') +
        fill(ring(74), '#f6d08c') +
        line(fluff(0, 0, 184, 46, 20), '#e09a54', 3)
      : each(6, i => line(ring(24 + i * 36), i % 2 ? '#6f8aa8' : pale(colour, 0.4), 11, 0.8, '26 13')) +
        at(190, 40, patch(0, 0, 76, 56, '#6f8aa8', 14), 0, 1, 0.55);
  return form(ring(0), colour, pattern, { by: [0, -6] });
};

/** On the wall; things stand on it at y 0. */
export const shelf = (w: number, wood = woods.poor) =>
  each([24 - w / 2, w / 2 - 24], x => part(`M${x - 7} 12h14v36l-14 -12Z`, shade(wood))) +
  form(box(-w / 2, 0, w, 17, 4), wood, '', { by: [2, -5] });

export const painting = () => {
  // Serves as the paper and as the clip shape, so the landscape ends exactly at the paper's edge.
  const sheet = box(-44, -46, 88, 92, 2);
  const land =
    dot(20, -22, 13, '#f0644a') +
    fill('M-44 46V16l22 -30l20 26l14 -14l32 34v14Z', '#6fb0a4') +
    fill('M-44 46V34q34 -22 88 6v6Z', '#3f8478');
  // The first box is the frame's shadow, the same size but 3 to the right and 8 lower.
  return (
    fill(box(-51, -48, 108, 112, 6), '#7a3a20', 0.25) +
    part(box(-54, -56, 108, 112, 6), '#e0a232') +
    flat(sheet, '#fff6e0') +
    clip(sheet, land)
  );
};

/** Hangs from the ceiling down to x, y: an oil lamp, cracked or burning, or a red lantern. */
export const lamp = (x: number, y: number, state: State) => {
  // The cord is in room coordinates, while the lamp is drawn around 0, 0 and moved. It ends 40
  // above `y`, within the lantern's upper cap or just below the top of the oil lamp's handle.
  const cord =
    line(`M${x} ${room.beam - 90}V${y - 40}`, '#3a2a30', 3) + flat(oval(x, room.beam - 90, 12, 5), '#55547a');
  if (state === 'good') {
    const paper = oval(0, 0, 54, 44);
    const glow =
      spot(0, 4, 54, 46, '#ffb040') +
      spot(0, 4, 32, 34, '#fffbd0') +
      line(oval(0, 0, 36, 44) + oval(0, 0, 14, 44), '#e0582a', 1.8, 0.7);
    const tassel = line('M0 44V62', gold, 3) + flat('M-5 58h10l4 30h-18Z', '#f0463a', 1.4);
    // The two gold caps span -51 to -39 and 39 to 51, covering the paper's ends at -44 and 44 and
    // the start of the tassel.
    return (
      cord +
      at(x, y, tassel + form(paper, '#f0402e', glow) + each([-51, 39], top => flat(box(-21, top, 42, 12, 4), gold)))
    );
  }
  const isBroken = state === 'broken';
  // Both outlines share the left side and the start of the curve on the right. Whatever is filled
  // in must begin with the last two points of that curve. The broken edge zigzags from 22, 0 to
  // -2, -18, level with the starting point, and `Z` closes it.
  const glass = `M-14 -18C-30 6 -22 28 -14 34H14C22 28 ${isBroken ? '28 12 22 0l-10 6l-4 -14l-8 4l-2 -14' : '30 6 14 -18'}Z`;
  // The flame lies over the glass, and the cap and oil tank follow to cover the glass's ends.
  const body =
    line('M-26 36C-40 -10 -20 -40 0 -42C20 -40 40 -10 26 36', '#3a3850', 4) +
    flat(glass, isBroken ? '#a8bcdc' : '#ffe9a8') +
    at(0, 32, flame(), 0, isBroken ? 0.2 : 0.45) +
    part('M-22 -18L-12 -34H12L22 -18Z', '#6f6a80') +
    part(box(-28, 32, 56, 20, 7), '#6f6a80');
  // A cracked lamp hangs tilted by 7 while its cord stays straight.
  return cord + at(x, y, body, isBroken ? 7 : 0);
};
