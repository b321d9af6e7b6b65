// A diamond, or an ashtray.
import { at, box, each, fill, flat, fluff, form, line, oval, part, poly, sparkle } from '#art/brush.ts';
import { gloss } from '#art/icon.ts';
import { gold } from '#art/places/paints.ts';
import { buried } from '../parts/dirt.ts';

/**
 * Both versions begin by filling this one silhouette, so it has to suit the diamond on its stand
 * as well as the ashtray.
 */
const outline = poly([-125, -140, 125, -140, 205, -40, 48, 150, 96, 200, -96, 200, -48, 150, -205, -40], 12);
/**
 * Used twice: as the relief given to `buried` and as the white lines on the real stone.
 */
const cuts =
  'M-205 -40H205M-125 -140L-100 -40L-42 -140L0 -40L42 -140L100 -40L125 -140M-100 -40L0 200L100 -40M0 -40V200';
/**
 * Path to colour, painted in this order. Three triangles of the upper row and the one right of the
 * middle below have no entry: there the pale fill of the outline shows as a colour of its own.
 */
const facets = {
  'M-205 -40L-125 -140L-100 -40Z': '#8fd8fa',
  'M-100 -40L-42 -140L0 -40Z': '#e6f9ff',
  'M0 -40L42 -140L100 -40Z': '#ffffff',
  'M100 -40L125 -140L205 -40Z': '#e6dcff',
  'M-205 -40H-100L0 200Z': '#4a9ae8',
  'M-100 -40H0V200Z': '#74ccf8',
  'M100 -40H205L0 200Z': '#66b8f4',
};
/**
 * A cigarette end, 100 long, turned around its middle at x, y. The orange end is to the right
 * before the turn.
 */
const stub = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    part(
      box(-50, -11, 100, 22, 4),
      '#fffaf0',
      fill(box(14, -12, 40, 24), '#e8963c') + fill(box(-52, -12, 14, 24), '#5a4a60'),
    ),
    turn,
  );

/**
 * In the fake, the seven grooves start 54 apart at y 0 and close up to 12 apart at y 150,
 * following the bowl as it narrows to its foot. The stubs come after the ash so that they lie on
 * top of it.
 */
export default buried(1, {
  outline,
  relief: cuts,
  coat: '#5cb8f4',
  real: [
    fill(outline, '#b8ecff'),
    each(Object.entries(facets), ([d, colour]) => fill(d, colour)),
    line(cuts, '#ffffff', 4, 0.9),
    form('M-110 204L-50 150L-84 84L-30 120L0 76L30 120L84 84L50 150L110 204Z', gold) +
      part(oval(0, 158, 17), '#e8413a'),
    sparkle(70, -66, 52, '#ffffff') + sparkle(-66, 14, 28, '#ffffff'),
  ],
  fake: [
    fill(outline, '#6fa890'),
    each(7, i => line(`M${i * 54 - 162} 0L${i * 12 - 36} 150`, '#4f8878', 9)),
    form(box(-110, 150, 220, 60), '#5a9480'),
    form('M-210 -40Q0 70 210 -40L130 -146H-130Z', '#a4d0b4'),
    flat(oval(0, -66, 136, 54), '#4a6a68', 4) + part(fluff(-8, -48, 92, 28, 11), '#b4aab8'),
    each([-158, 158], x => flat(box(x - 24, -70, 48, 24, 12), '#5a8a7c')),
    stub(-44, -72, -150) + stub(112, -62, 4) + stub(20, -84, -50),
    gloss('M120 20L70 90', 8, 0.4) + line('M-84 4l16 26l-12 18l22 26', '#35584f', 4),
  ],
});
