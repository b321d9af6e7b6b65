/*
 * Draws the skin's frames, keys, bars, switches, tabs and signs as vector pictures, which the
 * components fetch as `skin/frames/` and the name. Shapes are joined as strings and painted in
 * that order, so what lies behind must come first. The optional four numbers of `picture` (left,
 * top, right, bottom) are the edges that keep their shape when a node is larger than its picture.
 * The calls at the end put some of the pictures on shared pages.
 */
import { at, box, cap, clip, crescent, dot, down, each, fill, form, line, oval, poly, sparkle } from '#art/brush.ts';
import { onPage, type Pictures, picture, soft } from '#art/picture.ts';
import { cream, framed, type Glaze, glazes, ink, key, night, wood } from './parts/paint.ts';

/** The title's cloth with snow on its corners. */
const ribbon = () => {
  const cloth = box(38, 16, 354, 78, 18);
  // Only the right tail is drawn, from the ribbon's middle at 215; a side of -1 mirrors it to the
  // left. The cloth is painted later and covers the inner part of both.
  const tail = poly([150, 32, 212, 32, 193, 67, 212, 105, 150, 105], 3);
  const sheen = fill(box(38, 16, 354, 42), down([0, '#ff9a80', 0.8], [1, '#ff9a80', 0.05]));
  return [
    each([1, -1], side =>
      at(215, 0, form(tail, '#b3352f', fill('M150 90H177L150 105Z', '#6d1d1b'), { by: [0, -4], lip: 0 }), 0, side),
    ),
    fill(box(36, 22, 358, 79, 20), '#2a0a1a', 0.3),
    form(cloth, '#dc463a', sheen, { by: [0, -6], lip: 0.6, w: 3 }),
    line('M58 82H372', '#ffd9a0', 2, 0.6, '8 7'),
    cap(32, 16, 106, 19),
    cap(318, 16, 78, 16),
  ].join('');
};

/** A key with a sign on it, at rest and pressed. */
const signed = (name: string, side: number, glaze: Glaze, radius: number, sign: string): Pictures => {
  // The sign sinks by 6 with the pressed key: for a side of 76 its middle goes from y 36 to 42.
  const draw = (isPressed: boolean) =>
    picture(
      side,
      side + 4,
      key(side, side + 4, glaze, { radius, isPressed }) + at(side / 2, side / 2 + (isPressed ? 4 : -2), sign),
    );
  // `IconBtn` and `CloseBtn` are given the second name as their pressed frame, so both must exist.
  return { [name]: draw(false), [`${name}Down`]: draw(true) };
};
/**
 * Drawn around 0, 0, because `signed` moves the sign to its place on the key.
 */
const cross = 'M-12 -12L12 12M12 -12L-12 12';
/**
 * The wider line lies beneath, so (15 - 9) / 2 = 3 of the outline shows on each side of the white.
 */
const white = (d: string, outline: string) => line(d, outline, 15) + line(d, '#ffffff', 9);

/** What fills a bar. */
const track = ([top, bottom]: Glaze) =>
  picture(
    44,
    28,
    fill(box(0, 0, 44, 28, 14), down(top, bottom)) + fill(box(7, 4, 30, 7, 3.5), '#ffffff', 0.5),
    [16, 0, 16, 0],
  );

/**
 * 58 wide, half of a switch's 116: x 0 puts it at the left end for off, x 58 at the right end for
 * on.
 */
const knob = (x: number) => at(x, 0, key(58, 62, glazes.quiet, { lip: 5 }));
const groove = (colour: string) => form(box(2, 7, 112, 48, 24), colour, '', { by: [0, 6], lip: 0, w: 3 });

/** A page's tab is open at its foot, where it joins the paper. */
const tabOn = [
  form(box(2, 2, 76, 110, 26), wood.top, '', { by: [0, 0], w: 0 }),
  line('M2 66V28q0 -26 26 -26H52q26 0 26 26V66', wood.edge, 3),
  line(box(11, 11, 58, 110, 18), wood.lip, 3),
  fill(box(11, 11, 58, 110, 18), cream),
].join('');

/** Golden, with a white rim, so that it is seen on snow and by night. */
const moneyBubble = () => {
  // The body reaches from x 8 to 172 and the tip down to y 73. The white line, 12 wide, adds 6 on
  // each side, so it spans 2 to 178 and just fits the width of 180.
  const d = 'M33 8H147a25 25 0 0 1 0 50H103L90 73L77 58H33a25 25 0 0 1 0 -50Z';
  // The golden fill covers the inner half of both lines, which leaves 3 of brown and then 3 of
  // white around it.
  return [
    at(1, 4, line(d, '#232a6e', 12, 0.25)),
    line(d, '#ffffff', 12),
    line(d, '#8a4412', 6),
    fill(d, down('#ffe978', '#f9a02c')),
    fill(box(22, 12, 138, 17, 8), '#ffffff', 0.42),
    sparkle(166, 12, 12),
  ].join('');
};

/** The top band, with the shadow that it casts. */
const band = [
  fill(box(0, 104, 16, 16), down([0, '#0c1230', 0.45], [1, '#0c1230', 0])),
  fill(box(0, 0, 16, 104), down(night.top, night.bottom)),
  fill(box(0, 100, 16, 4), night.rim),
].join('');

/** A counter's edge over upright planks; it is laid side by side. */
const planks = [
  fill(box(0, 0, 84, 170), down('#6d3f28', '#4d2b1c')),
  line('M42 0V170', '#351c14', 3, 0.6),
  fill(box(0, 0, 84, 36), night.shadow, 0.25),
  fill(box(0, 0, 84, 28), wood.edge),
  fill(box(0, 2.5, 84, 23), down('#dba06a', '#b9784a')),
  fill(box(0, 2.5, 84, 4), wood.light),
].join('');

/**
 * Serves as both the sign's shape and the clip of its highlight, so the light can't spill over the
 * edge.
 */
const plank = box(3, 9, 90, 42, 10);
/**
 * Points up from the origin, strongest at its tip and fading outwards. Its length of 196 stays
 * within the 200 from the middle of `rays` to the edge. Each is about 14 degrees wide, so twelve
 * at steps of 30 leave gaps.
 */
const ray = fill('M0 0L-24 -196H24Z', down([0, '#ffd45e', 0], [0.5, '#ffd45e', 0.6], [1, '#fff3b0', 0.9]));

/**
 * The uneven edges follow the drawing. The ribbon's snow caps lie within its left 142 and right
 * 116, so a wider title stretches only the cloth between them.
 */
const frames: Pictures = {
  panel: picture(128, 148, framed(128, 148, 44, 17), [56, 56, 56, 68]),
  ribbon: picture(430, 108, ribbon(), [142, 0, 116, 0]),
  ...signed('close', 76, glazes.danger, 36, white(cross, '#7a1c1c')),
  ...signed('back', 84, glazes.quiet, 24, line('M3 -18L-16 0L3 18M-14 0H18', ink, 9)),
  barWarm: track(glazes.buy),
  barBlue: track(glazes.video),
  barGreen: track(glazes.sure),
  handle: picture(58, 62, knob(0) + dot(29, 28, 11, down('#f79a2c', '#ffd45e')) + line(oval(29, 28, 11), '#c66a17', 2)),
  switchOn: picture(116, 62, groove('#62b855') + knob(58)),
  switchOff: picture(116, 62, groove('#b5a596') + knob(0)),
  tabOn: picture(80, 84, tabOn, [32, 0, 32, 0]),
  tabOff: picture(
    80,
    54,
    form(box(2, 2, 76, 80, 24), '#9a6444', fill(box(0, 40, 80, 14), wood.edge, 0.25), { by: [0, -6], w: 3 }),
    [30, 0, 30, 0],
  ),
  /** "Sold out" and the like stand on it. */
  stamp: picture(
    132,
    48,
    fill(box(3, 3, 126, 42, 12), '#fffaf0') +
      line(box(3, 3, 126, 42, 12), '#d8382b', 4) +
      line(box(8, 8, 116, 32, 7), '#d8382b', 1.2, 0.6),
  ),
  /** A place's name stands on it. */
  sign: picture(
    98,
    58,
    fill(box(5, 14, 92, 43, 10), '#232a6e', 0.28) +
      form(plank, '#a85f30', clip(plank, crescent(plank, 0, 3, wood.light, 0.5)), { by: [0, -5] }) +
      cap(0, 9, 40, 11),
    [44, 0, 18, 0],
  ),
  moneyBubble: picture(180, 84, moneyBubble()),
  band: picture(16, 120, band, [4, 0, 4, 0]),
  planks: picture(84, 170, planks),
  /** Behind a prize. */
  rays: soft(
    picture(
      400,
      400,
      each(12, i => at(200, 200, ray, i * 30)),
    ),
  ),
};
// The names in these lists must be keys of `frames`. Others, such as `rays`, are named on neither
// page.
onPage('hall', 'band ribbon panel', frames);
export default onPage('prologue', 'close closeDown back backDown', frames);
