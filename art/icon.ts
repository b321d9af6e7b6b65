import { createRequire } from 'node:module';
import { at, edge, line } from './brush.ts';
import { ownIds } from './picture.ts';

const set = createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/icons.json') as {
  icons: Record<string, { body: string }>;
};
/** The set draws on a square of this side. */
const grid = 32;

/** Paints the strip that the drawing's shifted copy leaves uncovered, on top of `under`. */
const strip = (under: string, result: string, dx: number, dy: number, colour: string, opacity: number) =>
  `<feOffset in="SourceAlpha" dx="${dx}" dy="${dy}" result="moved"/><feFlood flood-color="${colour}" flood-opacity="${opacity}"/>` +
  `<feComposite in2="moved" operator="out"/><feComposite in2="${under}" operator="atop" result="${result}"/>`;

/** Gives a flat drawing what the brush gives a solid: an outline in its own colours, shade and a pale rim. */
const brushed = (body: string, width: number) => {
  const outline = body.replace(
    /fill="(#[0-9a-f]{6})"(?![^>]*stroke=)/gi,
    (_, c) => `fill="${edge(c)}" stroke="${edge(c)}"`,
  );
  const light =
    strip('SourceGraphic', 'shaded', 1.3, -1.5, '#6a2848', 0.24) + strip('shaded', 'lit', -0.5, 0.9, '#fff6dc', 0.45);
  return ownIds(
    `<filter id="light" color-interpolation-filters="sRGB">${light}</filter>` +
      `<g stroke-width="${2 * width}" stroke-linejoin="round">${outline}</g><g filter="url(#light)">${body}</g>`,
  );
};

/**
 * A thing of the emoji set with its middle at x, y, in the brush's look: for icons only, never as scenery.
 * `colours` swaps colours of the drawing, `#RRGGBB` as written there; a negative `scale` mirrors it.
 */
export const emoji = (
  name: string,
  x: number,
  y: number,
  size: number,
  colours: Record<string, string> = {},
  { rotate = 0, scale = 1 } = {},
) => {
  const icon = set.icons[name];
  if (!icon) throw new Error(`No emoji is called "${name}"`);
  const body = icon.body
    .replace(/"#(\w)(\w)(\w)"/g, '"#$1$1$2$2$3$3"')
    .replace(/#[0-9a-f]{6}\b/gi, colour => colours[colour.toUpperCase()] ?? colour);
  const width = (Math.min(2.4, 1 + size / 70) * grid) / size;
  return at(x, y, at(-grid / 2, -grid / 2, brushed(body, width)), rotate, (scale * size) / grid);
};

/** The stroke of light on something polished. */
export const gloss = (d: string, width = 4, strength = 0.7) => line(d, '#ffffff', width, strength);
