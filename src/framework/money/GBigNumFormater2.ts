import type { BigNum } from './BigNum.ts';
import { split } from './GBigNumFormater.ts';

/** 123456789 as 1.2亿: the highest unit with decimals, the rest cut. */
export const GBigNumFormater2 = {
  formatString(amount: BigNum, decimals: number): string {
    const { sign, parts } = split(amount, 2);
    const [top, unit, next] = parts;
    if (!top) return '0';
    const fraction = next?.digits?.slice(0, decimals);
    return sign + top.text + (fraction ? `.${fraction}` : '') + (unit?.text ?? '');
  },
};
