const tens = Array.from({ length: 309 }, (_, power) => Number(`1e${power}`));

/** value × 10^power, without the detour over an inexact power. */
export const shift = (value: number, power: number): number => {
  if (power >= 0) return power < 309 ? value * tens[power] : shift(value * tens[308], power - 308);
  return power > -309 ? value / tens[-power] : shift(value / tens[308], power + 308);
};

/** Drops the noise behind the 15th digit: 10000.999999999998 is 10001. */
export const clean = (value: number): number => Number(value.toPrecision(15));

/** Rounds to so many decimals as on paper, halves up: 1.005 gives 1.01. */
export const roundTo = (value: number, decimals: number): number =>
  shift(Math.round(clean(shift(value, decimals))), -decimals);
