// A place is drawn once, by day and open. What shines in it is marked, and from the marks come its night and its shut look.
import { down, each, fill, line, mix, oval, times } from '../brush.ts';
import { ownIds } from '../picture.ts';
import { white } from './paints.ts';

/** A window, a flame, a bulb: night doesn't dim it, and in a shut place it is dark. Don't nest it. */
export const shining = (body: string) => `<!--lit-->${body}<!--lit-->`;
/** What a shut place lacks: smoke, wares, whoever lives there. */
export const whileOpen = (body: string) => `<!--open-->${body}<!--open-->`;
const unseen = '<g class="night" display="none">';
/** Light that only the night shows. */
export const afterDark = (body: string) => whileOpen(shining(`${unseen}${body}</g>`));

type Repaint = (colour: string) => string;
const repainted = (drawing: string, walls: Repaint, lights: Repaint) =>
  each(drawing.split('<!--lit-->'), (piece, i) =>
    ownIds(
      piece.replace(/"#([\da-f]{3}|[\da-f]{6})"/g, (_, digits: string) => {
        const colour = `#${digits.length === 3 ? digits.replace(/./g, '$&$&') : digits}`;
        return `"${(i % 2 ? lights : walls)(colour)}"`;
      }),
    ),
  );
const lit = (drawing: string) => drawing.replaceAll(unseen, '<g>');

/** A drawing under the moon, for a picture that is never seen by day. */
export const byNight = (drawing: string, moonlight = '#8088dc') =>
  repainted(
    lit(drawing),
    colour => times(colour, moonlight),
    colour => colour,
  );

/** Only what shines of a drawing: it is laid over the tinted picture at night. */
export const lightsOf = (drawing: string) => {
  const stencil = repainted(
    lit(drawing),
    () => '#000000',
    () => white,
  );
  return ownIds(`<mask id="lights">${stencil}</mask><g mask="url(#lights)">${lit(drawing)}</g>`);
};

const brightness = (colour: string) =>
  [0.3, 0.55, 0.15].reduce(
    (sum, share, i) => sum + share * Number.parseInt(colour.slice(1 + 2 * i, 3 + 2 * i), 16),
    0,
  ) / 255;
/** Nobody is there: the colours are frozen out of it and its windows are dark. */
export const shut = (drawing: string) =>
  repainted(
    drawing.replace(/<!--open-->.*?<!--open-->/gs, ''),
    colour => mix(colour, mix('#1c2458', '#e4ecff', brightness(colour)), 0.68),
    colour => mix('#1c2450', '#4c5c94', brightness(colour)),
  );

/** What a lit window is filled with. */
export const glass = down('#fff6bd', '#ffb43c');

export const neon = (d: string, colour: string, width = 3) =>
  afterDark(line(d, colour, width * 3.4, 0.4)) + shining(line(d, colour, width * 1.4) + line(d, white, width / 2, 0.9));

/** Lamplight on the ground at night. Yellow thinned over blue turns grey, so it steps through rose and apricot. */
export const pool = (x: number, y: number, reach: number) => {
  const ring = (share: number, colour: string, opacity: number) =>
    fill(oval(x, y, reach * share, reach * share * 0.32), colour, opacity);
  return afterDark(ring(1, '#d884d0', 0.6) + ring(0.74, '#ffac98', 0.8) + ring(0.46, '#ffe6a8', 1));
};

/** What falls out of a door or a shop window at night. */
export const spill = (x: number, y: number, width: number, colour?: string) =>
  afterDark(
    fill(
      `M${x - width / 2} ${y}h${width}l24 36h${-width - 48}Z`,
      down([0, colour ?? '#ffe6a8'], [0.45, colour ?? '#ffac98', 0.8], [1, colour ?? '#d884d0', 0.1]),
    ),
  );
