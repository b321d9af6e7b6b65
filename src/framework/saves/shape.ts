import { tbl } from '../core/tbl.ts';

// A record's default is also its shape: what was stored and doesn't fit gives way to the default. Where a default can't
// tell the shape (an empty list, a null), one of the functions below stands in its place.

/** Told whenever something stored had to go. */
type Hurt = () => void;
const misfit = Symbol('misfit');

class Rule {
  fresh!: () => unknown;
  fit!: (value: unknown, hurt: Hurt) => unknown;
}
/** To the compiler a rule is the value that it stands for. */
const rule = <T>(fresh: Rule['fresh'], fit: Rule['fit']): T => Object.assign(new Rule(), { fresh, fit }) as T;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  !!value && typeof value === 'object' && !Array.isArray(value);

/** The default that a shape describes, as an object of its own. */
export const fresh = <T>(shape: T): T => {
  if (shape instanceof Rule) return shape.fresh() as T;
  if (Array.isArray(shape)) return shape.map(fresh) as T;
  if (!isRecord(shape)) return shape;
  return Object.fromEntries(Object.entries(shape).map(([name, own]) => [name, fresh(own)])) as T;
};

/** Mends in place, so that whoever holds the value holds the mended one. Members that the shape doesn't name stay. */
const fitted = (value: unknown, shape: unknown, hurt: Hurt): unknown => {
  if (shape instanceof Rule) return shape.fit(value, hurt);
  if (shape == null) return value;
  if (Array.isArray(shape)) {
    // a list that begins with something in it doesn't come back empty
    const list = fitted(value, listOf(shape[0]), hurt);
    return shape.length && Array.isArray(list) && !list.length ? misfit : list;
  }
  if (typeof shape === 'number') return Number.isFinite(value) ? value : misfit;
  if (!isRecord(shape)) return typeof value === typeof shape ? value : misfit;
  return isRecord(value) ? fitMembers(value, shape, hurt) : misfit;
};
const fitMembers = (value: Record<string, unknown>, shape: object, hurt: Hurt): unknown => {
  for (const [name, own] of Object.entries(shape)) {
    if (fitted(value[name], own, hurt) !== misfit) continue;
    // older records lack what came later
    if (name in value) hurt();
    if ((value[name] = fresh(own)) === misfit) return misfit;
  }
  return value;
};

/** What was stored, as far as it fits; else the default. */
export const mended = <T>(value: unknown, shape: T, hurt: Hurt): T => {
  if (fitted(value, shape, hurt) !== misfit) return value as T;
  hurt();
  return fresh(shape);
};

const keeps = (entry: unknown, shape: unknown, hurt: Hurt): boolean => {
  const isKept = fitted(entry, shape, hurt) !== misfit;
  if (!isKept) hurt();
  return isKept;
};

/** Empty at first; an entry that doesn't fit is dropped. */
export const listOf = <T>(entry: T): T[] =>
  rule(
    () => [],
    (list, hurt) => {
      if (!Array.isArray(list)) return misfit;
      list.splice(0, list.length, ...list.filter(own => keeps(own, entry, hurt)));
      return list;
    },
  );
/** The same, by keys. */
export const mapOf = <T>(entry: T): Record<string, T> =>
  rule(
    () => ({}),
    (map, hurt) => {
      if (!isRecord(map)) return misfit;
      for (const key of Object.keys(map)) if (!keeps(map[key], entry, hurt)) delete map[key];
      return map;
    },
  );
/** A list whose places each have a shape of their own. */
export const tupleOf = <T extends unknown[]>(...places: T): T =>
  rule(
    () => fresh(places),
    (list, hurt) => (Array.isArray(list) ? fitMembers(list as never, places, hurt) : misfit),
  );
/** Null at first. */
export const maybe = <T>(shape: T): T | null =>
  rule(
    () => null,
    (value, hurt) => (value === null ? value : fitted(value, shape, hurt)),
  );
/** For what has more to it than a type. Without a default, what fails the test costs the entry that holds it. */
export const where = <T>(test: (value: T) => boolean, fallback: T | typeof misfit = misfit): T =>
  rule(
    () => fallback,
    value => (test(value as T) ? value : misfit),
  );
/** The id of a table's row; until the tables are loaded, any number. */
export const idOf = (table: keyof typeof tbl): number =>
  where<number>(id => Number.isFinite(id) && (!tbl[table] || !!tbl[table].findById(id as never)));
/** A number within bounds, which are included. */
export const within = (low: number, high: number, fallback = low): number =>
  where(value => Number.isFinite(value) && value >= low && value <= high, fallback);

/** The two halves of an amount. */
export const savedNum = within(0, 1e100);
export const savedPower = where<number>(power => Number.isInteger(power) && Math.abs(power) < 1000, 0);
export const savedAmount = { num: savedNum, pow: savedPower };
