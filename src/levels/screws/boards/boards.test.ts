/*
 * Checks the board data without playing a game. Each layout's planks are turned into outlines and
 * holes at their starting places, and every broken rule is collected as a sentence, so that one
 * failure lists all flaws of a board. A second test compares the pictures that all boards together
 * ask for with those that are drawn.
 */
import { expect, test } from 'vitest';
import { isInPolygon, type Point, polygonsMeet } from '#engine';
import older from '../../../../res/Yelk/Fenk/veRuvAr/eliminateimg.pic.ts';
import newer from '../../../../res/Yelk/Fenk/veRuvAr/eliminateimgNew.pic.ts';
import { addressOf } from '../../../../tools/pack/addresses.ts';
import { field, loadLayout, picturesOfBoard, plankOf } from './index.ts';
import { placed } from './layout.ts';

const [screwRadius, tapArea] = [23, 70];
const names = [...Array.from({ length: 50 }, (_, i) => `${i + 1}_A`), '1_B'];
const load = (name: string) => loadLayout(`LevelOxlo423_${name}`);

const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);
/** How far within an outline a point lies; negative outside. */
const depth = (point: Point, outline: Point[]) => {
  // At index 0 `at(-1)` gives the last corner, which closes the outline.
  const toEdges = outline.map((a, i) => {
    const b = outline.at(i - 1)!;
    // The point's projection on the edge, 0 at `a` and 1 at `b`; clamping keeps the nearest spot
    // on the edge. For an edge from 0,0 to 10,0 and the point 13,4 it is 1.3, clamped to 1, so the
    // distance is 5.
    const along = ((point.x - a.x) * (b.x - a.x) + (point.y - a.y) * (b.y - a.y)) / distance(a, b) ** 2;
    const part = Math.min(1, Math.max(0, along));
    return distance(point, { x: a.x + (b.x - a.x) * part, y: a.y + (b.y - a.y) * part });
  });
  return Math.min(...toEdges) * (isInPolygon(point, outline) ? 1 : -1);
};

test.each(names)('board %s is sound: what looks free can be tapped, and nothing starts stuck', async name => {
  const { layers } = await load(name);
  const planks = layers.flatMap((rows, layer) =>
    rows.map(row => {
      const plank = plankOf(row);
      return { row, layer, outline: placed(plank, plank.outline), holes: placed(plank, plank.holes) };
    }),
  );
  const screws = planks.flatMap(plank => plank.holes.map(hole => ({ ...hole, plank })));
  const flaws: string[] = [];

  for (const { row, layer, outline } of planks) {
    // One unit of slack: in a field 720 wide, a corner at x 361 still passes.
    if (outline.some(({ x, y }) => Math.abs(x) > field.width / 2 + 1 || Math.abs(y) > field.height / 2 + 1))
      flaws.push(`${row} leaves the field`);
    // Planks of different layers may overlap; a pair within one layer is reported from both sides.
    for (const other of planks)
      if (other.row !== row && other.layer === layer && polygonsMeet(outline, other.outline))
        flaws.push(`${row} overlaps ${other.row}`);
  }
  for (const screw of screws) {
    const { row, layer, outline } = screw.plank;
    if (depth(screw, outline) < 18) flaws.push(`${row} has a hole at its edge`);
    for (const higher of planks.filter(plank => plank.layer > layer)) {
      const cover = depth(screw, higher.outline);
      // A higher plank must clear the screw or cover it well: a depth of -23 or 11.5 passes,
      // anything between is a flaw.
      if (cover > -screwRadius && cover < screwRadius / 2) flaws.push(`${higher.row} grazes a screw of ${row}`);
    }
    // two screws may be close only if the plank of one hides the other
    for (const other of screws.filter(other => other !== screw && other.plank.layer >= layer)) {
      // Only screws of the same or a higher layer are compared, so a pair from two layers is
      // judged once, from the lower screw.
      const isHidden = other.plank.layer > layer && isInPolygon(screw, other.plank.outline);
      if (!isHidden && distance(screw, other) < tapArea) flaws.push(`screws of ${row} and ${other.plank.row} crowd`);
    }
  }
  expect(flaws).toEqual([]);

  // Names without an entry give undefined and fall back to the list. Each count allowed is a
  // multiple of three, the number of screws that a box takes.
  const fixed = { '1_A': 9, '1_B': 15 }[name];
  expect(fixed ? [fixed] : [36, 39, 42, 45, 48, 51, 54, 57, 60]).toContain(screws.length);
  const free = screws.filter(screw =>
    planks.every(({ layer, outline }) => layer <= screw.plank.layer || !isInPolygon(screw, outline)),
  );
  // Of 36 screws, at least 10 must be uncovered at the start.
  expect(free.length).toBeGreaterThan(screws.length / 4);
});

test('the boards ask for the pictures of all 121 shapes, and for no others', async () => {
  const tables = await Promise.all(names.map(async name => picturesOfBoard(await load(name))));
  // Cuts off whatever precedes the marker, so that addresses are compared by their endings.
  const tail = (address: string) => address.slice(address.indexOf('_old_version_'));
  const drawn = Object.entries({ eliminateimg: older, eliminateimgNew: newer }).flatMap(([folder, pictures]) =>
    Object.keys(pictures).map(key => tail(addressOf(`res/Yelk/Fenk/veRuvAr/${folder}.pic.ts`, key))),
  );
  expect(drawn).toHaveLength(2 * 121);
  // As sets, a picture shared by several boards counts once, while a missing or a surplus one
  // fails.
  expect(new Set(tables.flatMap(Object.values).map(tail))).toEqual(new Set(drawn));
});
