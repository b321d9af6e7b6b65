/*
 * Draws the booth's present and its ring as strings of SVG, in whatever colours are handed in. The
 * ring is layered from one shared oval: the tinted tube first, the white stripes over it, so
 * either can also be used alone.
 */
import { at, box, dark, dot, each, fill, form, line, mix, oval, pale, part } from '#art/brush.ts';

/** 62 wide, its foot at 0, 20. */
export const present = (colour: string, band: string) =>
  [
    form(box(-27, -22, 54, 42, 5), colour, [
      fill(box(-6, -22, 12, 44), band),
      fill(box(-27, -22, 54, 13), dark(colour, 0.5), 0.35),
    ]),
    part(box(-31, -29, 62, 15, 4), pale(colour, 0.12), fill(box(-7, -30, 14, 18), band)),
    each([1, -1], side => at(0, -30, part('M0 0Q8 -22 21 -14Q26 0 0 0Z', band), 0, side)),
    dot(0, -31, 5, dark(band, 0.15)),
  ].join('');

const round = oval(0, 0, 78, 34);
/** A ring lying flat, without its stripes; a white one can be tinted. */
export const tube = (colour: string) => {
  // Wide dark strokes go first and narrower ones over them; the copies 4 lower give the tube its
  // thickness.
  const rim = mix(dark(colour, 0.6), '#351552', 0.2);
  return [
    at(0, 4, line(round, rim, 26)),
    line(round, rim, 24),
    at(0, 4, line(round, dark(colour, 0.28), 21)),
    line(round, colour, 18),
  ].join('');
};
/**
 * The oval is about 365.6 around and a dash with its gap takes 45.7, so eight stripes close
 * without a seam.
 */
export const stripes =
  `<path d="${round}" fill="none" stroke="#fff8e6" stroke-width="18" stroke-dasharray="15 30.7"/>` +
  line('M-76 -14Q-58 -36 -10 -38M-50 22Q-10 34 34 27', '#ffffff', 3.6, 0.75);
export const hoop = (colour: string) => tube(colour) + stripes;
