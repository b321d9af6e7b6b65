// Buildings stand on y = 0 around x = 0. They show their front and, in shade, their right side.
import { at, box, cap, clip, dark, dot, each, edge, fill, fluff, form, line, luck, pale, part, rod } from '../brush.ts';
import { put } from './backdrop.ts';
import { glass, shining, spill, whileOpen } from './light.ts';
import { cream, gold, lamplight, red, teal, white } from './paints.ts';
import { drift, icicles, sag, shadow, snowOn } from './terrain.ts';

/** How much a side wall rises for each unit that it goes back. */
const recede = 0.3;

export const wall = (d: string, colour: string, inside = '') => form(d, colour, inside, { by: [-4, -4], w: 2.6 });

/** The side wall that begins at `x`; what is `inside` is measured from there. */
export const side = (x: number, h: number, depth: number, colour: string, inside = '') => {
  const d = box(0, -h, depth, h);
  const face = fill(d, dark(colour, 0.32)) + clip(d, inside) + line(d, edge(colour), 2.6);
  return `<g transform="matrix(1 ${-recede} 0 1 ${x} 0)">${face}</g>`;
};

// What walls are made of, for the `inside` of one.
export const siding = (colour: string, gap = 14) =>
  line(
    each(Math.ceil(220 / gap), i => `M-140 ${-i * gap}h280`),
    dark(colour, 0.35),
    1.6,
    0.5,
  );
export const bricks = (colour: string) =>
  each(60, i => {
    const brick = box(-130 + Math.floor(luck(i) * 14) * 19, -12 - Math.floor(luck(i + 0.5) * 16) * 11, 16, 8, 2);
    return fill(brick, i % 2 ? pale(colour) : dark(colour, 0.2), 0.7);
  });

/** The outline of a round-headed door or window; x, y is the middle of its sill. */
export const arch = (x: number, y: number, w: number, h: number) =>
  `M${x - w / 2} ${y}v${w / 2 - h}a${w / 2} ${w / 2} 0 0 1 ${w} 0v${h - w / 2}Z`;

/** A lit window with a cross; x, y is the middle of its sill. */
export const pane = (x: number, y: number, w: number, h: number, frame = cream, d = box(x - w / 2, y - h, w, h, 3)) =>
  line(d, edge(frame), 8) +
  shining(fill(d, glass)) +
  line(`M${x} ${y}v${-h}M${x - w / 2} ${y - h / 2}h${w}`, frame, 2.6) +
  line(d, frame, 4.4);

/** The many windows of a tall building, from the upper left; some are dark. */
export const windows = (x: number, y: number, columns: number, rows: number, colour = lamplight, w = 11, h = 14) =>
  each(columns * rows, i => {
    const d = box(x + (i % columns) * (w + 5), y + Math.floor(i / columns) * (h + 6), w, h, 1.5);
    const chance = luck(i + rows / 10);
    return chance < 0.3 ? fill(d, '#1c2a74', 0.55) : shining(fill(d, chance > 0.8 ? pale(colour, 0.6) : colour));
  });

export const door = (x: number, w: number, h: number, colour = teal) =>
  spill(x, 0, w) +
  part(arch(x, 0, w, h), colour) +
  shining(fill(arch(x, -h * 0.58, w * 0.56, h * 0.3), glass)) +
  dot(x + w * 0.28, -h * 0.38, 2.6, gold);

export const smoke = (x: number, y: number, size = 1) => {
  const puff = (x: number, y: number, r: number) =>
    form(fluff(x, y, r * 1.15, r * 0.85, 7), white, '', { by: [-3, -4], w: 0, lean: '#6679d6' });
  return whileOpen(put(x, y, size, puff(40, -58, 20) + puff(17, -33, 15) + puff(2, -11, 10)));
};

/** x, y is the middle of its top. */
export const chimney = (x: number, y: number, w = 22, h = 56) =>
  part(box(x - w / 2, y, w, h, 2), '#c8553c', line(`M${x - w / 2} ${y + 13}h${w}m0 11h${-w}`, '#7a2c28', 1.5)) +
  cap(x - w / 2 - 4, y, w + 8, 10);

/** The snow on a flat roof. */
export const flatRoof = (w: number, h: number, depth: number) => {
  const [left, right, back] = [-w / 2 - 6, w / 2 + 4, -h - depth * recede - 8];
  const eaves = sag([right, 4 - h], [left, -h], Math.ceil(w / 30));
  return snowOn(
    `M${left} ${-h}q-2 -9 8 -11L${depth - w / 2} ${back}H${w / 2 + depth}q10 4 3 12L${right} ${4 - h}${eaves}Z`,
  );
};

export interface Block {
  w: number;
  h: number;
  depth: number;
  colour: string;
  /** What is painted on its front, and on its side. */
  front?: string;
  flank?: string;
}
/** Walls under a flat roof. */
export const block = ({ w, h, depth, colour, front, flank }: Block) =>
  side(w / 2, h, depth, colour, flank) + wall(box(-w / 2, -h, w, h), colour, front) + flatRoof(w, h, depth);

/** Walls under a pitched roof, whose gable faces us and goes up by `rise`. */
export const gabled = ({ w, h, depth, colour, front = '', flank }: Block, rise: number, roof = '#b3352f') => {
  const [eave, ridge, back] = [w / 2 + 15, -h - rise, depth * recede];
  const gable = `M${-eave} ${8 - h}L0 ${ridge}L${eave} ${8 - h}`;
  const blanket = [
    `M${-eave - 5} ${3 - h}q-3 -13 13 -20L-12 ${ridge - 14}q8 -7 20 -8L${depth - 4} ${ridge - back - 15}q10 -2 18 7`,
    `L${eave + depth + 2} ${-h - back - 8}q7 8 -2 12`,
    sag([eave + depth, 4 - h - back], [eave, 3 - h], 3, 6),
    sag([eave, 3 - h], [0, ridge - 4], 3, 6),
    sag([0, ridge - 4], [-eave - 5, 3 - h], 3, 6),
    'Z',
  ].join('');
  const farSlope = `M6 ${ridge - 12}l${depth + 20} ${-back - 8}L${eave + depth + 30} ${-h}L${eave + 8} ${12 - h}Z`;
  const underEaves = at(0, 12, line(gable, dark(colour, 0.6), 18, 0.35));
  return [
    side(w / 2, h, depth, colour, flank),
    wall(`M${-w / 2} 0V${-h}L0 ${ridge}L${w / 2} ${-h}V0Z`, colour, front + underEaves),
    rod(`${gable}l${depth} ${-back}`, roof, 8),
    fill(blanket, '#f7fbff') + clip(blanket, fill(farSlope, '#c9d5f8')) + line(blanket, '#6679d6', 1.6),
  ].join('');
};

/** A tiled roof with turned-up eaves at height `y`, seen from its long side; `w` is half its width. */
export const tiledRoof = (y: number, w: number, h: number, colour: string) => {
  const slopes = `M${-w - 12} -14Q${-w * 0.78} -16 ${-w * 0.62} ${-h}H${w * 0.62}Q${w * 0.78} -16 ${w + 12} -14`;
  const eaves = `Q${w + 4} 4 ${w - 14} 4H${14 - w}Q${-w - 4} 4 ${-w - 12} -14Z`;
  const ribs = each(17, i => `M${(i - 8) * w * 0.08} ${-h}L${(i - 8) * w * 0.125} 4`);
  const [reach, hem] = [w * 0.88, -h * 0.46];
  const crown = `Q${-w * 0.74} ${-h * 0.6} ${-w * 0.68} ${-h - 3}Q0 ${-h - 16} ${w * 0.68} ${-h - 3}Q${w * 0.74} ${-h * 0.6} ${reach} ${hem}`;
  return at(0, y, [
    wall(slopes + eaves, colour, line(ribs, dark(colour, 0.45), 2.2)),
    snowOn(`M${-reach} ${hem}${crown}${sag([reach, hem], [-reach, hem], 7, 9)}Z`),
  ]);
};

/** Striped cloth; x, y is the middle of its upper edge, and its hem is wider by `flare` on each side. */
export const awning = (x: number, y: number, w: number, h: number, colour = red, stripes = 7, flare = 13) => {
  const [top, hem] = [w / stripes, (w + 2 * flare) / stripes];
  return each(stripes, i => {
    const [left, cloth] = [x - w / 2 - flare + i * hem, i % 2 ? cream : colour];
    const scallop = `L${left + hem} ${y + h}v5a${hem / 2} ${hem / 2.6} 0 0 1 ${-hem} 0v-5Z`;
    const d = `M${x - w / 2 + i * top} ${y}h${top}${scallop}`;
    return fill(d, cloth) + fill(`M${left} ${y + h}${scallop}`, dark(cloth, 0.2)) + line(d, edge(colour), 1.8);
  });
};

/** Somebody's home: 170 wide and, with one floor, 140 high at size 1. */
export const house = (x: number, y: number, size = 1, colour = '#e0964c', floors = 1) => {
  const h = 28 + floors * 40;
  const upstairs = each(floors - 1, i => each([-24, 24], x => pane(x, -66 - i * 40, 22, 22)));
  const flank = siding(dark(colour)) + each(floors, i => pane(22, -26 - i * 40, 16, 22));
  return put(x, y, size, [
    shadow(16, -2, 88),
    gabled({ w: 100, h, depth: 44, colour, front: siding(colour), flank }, 46),
    smoke(52, -h - 70, 0.6) + chimney(52, -h - 66, 18, 30),
    pane(-22, -22, 26, 26) + upstairs + door(22, 28, 50, dark(colour, 0.4)),
    pane(0, -h - 8, 13, 15, cream, arch(0, -h - 8, 13, 15)),
    icicles(66, -h + 4, 16, 14) + drift(-44, 3, 50, 13) + drift(80, -5, 50, 14),
  ]);
};
