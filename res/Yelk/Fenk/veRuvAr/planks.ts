/*
 * Turns a shape's corners into two SVG pictures to be stacked. One outline serves as fill, clip
 * and edge in both, so body, gleam and details coincide. planksIn picks the shapes of one folder
 * and pairs pictures with keys by position, so the order plankPictures returns has to match
 * keysOf.
 */
import { blur, box, clip, crescent, down, fill, line, moved, poly } from '#art/brush.ts';
import { type Picture, type Pictures, picture } from '#art/picture.ts';
import { outlineOf } from '#levels/screws/boards/outline.ts';
import { folderOf, keysOf, pictureMargin } from '#levels/screws/boards/pictures.ts';
import { type ShapeName, shapes } from '#levels/screws/boards/shapes.ts';
import { details, pen } from './details.ts';

/** A plank is glass. The first picture is white and takes its layer's tint; the second has the gleam and the details. */
export const plankPictures = (name: ShapeName): Picture[] => {
  const { width, height, corners } = shapes[name];
  // Shapes have y up, so y is negated here, once for everything below.
  const d = poly(outlineOf(corners, width, height, 6).map(({ x, y }) => [+x.toFixed(2), -y.toFixed(2)]));
  const [w, h] = [width + 2 * pictureMargin, height + 2 * pictureMargin];
  const body = fill(d, down('#ffffff', '#fbf2f6')) + clip(d, crescent(d, 0, -10, '#c8a4c4')) + line(d, '#7e5490', 4);
  // Frame and plank in one even-odd path leave only the area outside the plank, so the shadow
  // doesn't darken the glass.
  const shadow = `<path d="${box(-w / 2, -h / 2, w, h)}${d}" clip-rule="evenodd"/>`;
  const streak = (x: number, wide: number) => `M${x + h * 0.3} ${-h / 2}h${wide}l${-h * 0.6} ${h}h${-wide}Z`;
  const top = moved(d, 0, -10);
  // The id carries the shape's own, so that clips of different shapes don't clash in one document.
  const over = [
    `<clipPath id="outside${shapes[name].id}">${shadow}</clipPath>`,
    `<g clip-path="url(#outside${shapes[name].id})">${blur(3, fill(moved(d, 0, 3), '#101a5a', 0.5))}</g>`,
    clip(d, [
      crescent(d, 0, -10, '#8c1450', 0.28),
      clip(top, [
        fill(d, down([0, '#ffffff', 0.4], [0.4, '#ffffff', 0.12], [0.8, '#ffffff', 0])),
        fill(streak(-width * 0.26, 20) + streak(28 - width * 0.26, 7), '#ffffff', 0.22),
        details[name]?.(pen(width, height)) ?? '',
        line(d, '#ffffff', 15, 0.2),
        crescent(d, 3, 6, '#ffffff', 0.9),
      ]),
      line(top, '#ffffff', 1.5, 0.45),
    ]),
    line(d, '#4a2870', 2.4, 0.55),
  ];
  return [body, over.join('')].map(drawn => picture(w, h, `<g transform="translate(${w / 2} ${h / 2})">${drawn}</g>`));
};

export const planksIn = (folder: string): Pictures =>
  Object.fromEntries(
    (Object.keys(shapes) as ShapeName[])
      .filter(name => folderOf(name) === folder)
      .flatMap(name => plankPictures(name).map((drawn, i) => [keysOf(name)[i], drawn])),
  );
