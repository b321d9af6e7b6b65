import type { BigNum } from './BigNum.ts';

export interface Unit {
  unit: string;
  pow: number;
}

let units: readonly Unit[] = [];

/** The rows of the unit table, the smallest unit first. */
export const setUnits = (rows: readonly Unit[]): void => {
  units = rows;
};

/** A written group of digits: as a number and with its leading zeros. Or a unit's word. */
export type Part = { text: string; digits?: string };

/** The sign and the parts of an amount, the highest group first, until so many units were met. */
export const split = (amount: BigNum, seeUnitLen: number): { sign: string; parts: Part[] } => {
  amount.std();
  const power = amount._power;
  const sign = amount._num < 0 ? '-' : '';
  const num = Math.abs(amount._num);
  if (!units.length || power < units[0].pow) {
    const text = String(Math.round(amount.getNormalNumber() * (sign ? -1 : 1)));
    return text === '0' ? { sign: '', parts: [] } : { sign, parts: [{ text }] };
  }
  const digits = String(num).replace('.', '');
  const parts: Part[] = [];
  const write = (from: number, to: number): boolean => {
    const group = digits.slice(power + 1 - to, power + 1 - from).padEnd(to - from, '0');
    if (Number(group) !== 0) parts.push({ text: String(Number(group)), digits: group });
    return Number(group) !== 0;
  };
  let top = power + 1;
  let met = 0;
  for (const { unit, pow } of units.filter(row => row.pow <= power).reverse()) {
    if (write(pow, top)) parts.push({ text: unit });
    top = pow;
    // an empty group shows no unit, but counts
    if (++met >= seeUnitLen) return { sign, parts };
  }
  write(0, top);
  return { sign, parts };
};

/** 123456789 as 1亿2345万: whole groups, the rest cut. */
export const GBigNumFormater = {
  formatString(amount: BigNum, seeUnitLen: number): string {
    const { sign, parts } = split(amount, seeUnitLen);
    return sign + parts.map(part => part.text).join('') || '0';
  },
};
