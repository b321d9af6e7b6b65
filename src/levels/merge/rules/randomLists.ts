/** A whole number from one to the other, both included. */
export type Dice = (low: number, high: number) => number;

/** So many different numbers of a range. */
export const random_int_list = (dice: Dice, low: number, high: number, count: number): number[] => {
  const left = Array.from({ length: high - low + 1 }, (_, i) => low + i);
  return Array.from({ length: Math.min(count, left.length) }, () => left.splice(dice(0, left.length - 1), 1)[0]);
};

/** One random order of the range after another, the first always whole; `fits` may refuse a further one. */
export const random_int_list_2 = (
  dice: Dice,
  low: number,
  high: number,
  count: number,
  fits = (_last: number, _next: number) => true,
): number[] => {
  const list = random_int_list(dice, low, high, high - low + 1);
  while (list.length < count) {
    const more = random_int_list(dice, low, high, count - list.length);
    if (fits(list.at(-1)!, more[0])) list.push(...more);
  }
  return list;
};

/** The same, but the highest never comes twice in a row. */
export const random_int_list_3 = (dice: Dice, low: number, high: number, count: number): number[] =>
  random_int_list_2(dice, low, high, count, (last, next) => last !== high || next !== high);
