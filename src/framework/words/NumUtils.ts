/*
 * Turns numbers into text and rounds them. The Chinese formatter looks up its unit names in the
 * table here, drops the unknown ones and works from the biggest unit down. The two keepDecimal
 * methods parse their input first and answer false when no number can be read, so callers must
 * tell false from 0.
 */
import { Log } from '../core/Log.ts';
import { roundTo } from '../money/decimal.ts';

interface ChineseUnit {
  name: string;
  value: number;
}

const chineseUnits: ChineseUnit[] = [
  { name: '万', value: 1e4 },
  { name: '千万', value: 1e7 },
  { name: '亿', value: 1e8 },
];

const getUnitConfigByName = (name: string): ChineseUnit | undefined => chineseUnits.find(unit => unit.name === name);
const filterChineseUnitConfig = (names: readonly string[]): ChineseUnit[] =>
  names.map(getUnitConfigByName).filter(unit => unit !== undefined);
/**
 * Sorts the given array in place and returns that same array; filterChineseUnitConfig makes a new
 * one, so the table above keeps its order.
 */
const sortUnitConfigFromBig2Small = (list: ChineseUnit[]): ChineseUnit[] => list.sort((a, b) => b.value - a.value);

export const NumUtils = {
  // Tolerates rounding noise: 2.99995 is 0.00005 away from 3 and counts as whole, 2.5 doesn't.
  isInteger: (value: number): boolean => Math.abs(value - Math.round(value)) < 0.0001,
  /** Zeros in front until the whole part is so wide: 7.5 gives 007.5. */
  formatOccupyPlace: (value: number, width: number): string =>
    '0'.repeat(Math.max(0, width - String(Math.floor(value)).length)) + value,
  getUnitConfigByName,
  filterChineseUnitConfig,
  sortUnitConfigFromBig2Small,
  /** 123456789 with 亿 and 万 gives 1亿2345万6789. */
  stdChineseNumber2String(number: number, names: readonly string[]): string {
    let left = Math.abs(number);
    let text = '';
    // Big units must come first, for each passes on only its remainder: 123456789 gives 1亿 and
    // leaves 23456789, which gives 2345万 and leaves 6789.
    for (const { name, value } of sortUnitConfigFromBig2Small(filterChineseUnitConfig(names))) {
      if (left >= value) text += Math.floor(left / value) + name;
      left %= value;
    }
    if (left) text += left;
    return text ? (number < 0 ? '-' : '') + text : '0';
  },
  keepDecimalAI(value: unknown, decimals: number): number | false {
    // parseFloat reads the number at the start of a text, so '12abc' counts as 12.
    const number = Number.parseFloat(String(value));
    if (!Number.isNaN(number)) return roundTo(number, decimals);
    Log.error('传递参数错误，请检查！');
    return false;
  },
  /** The same as text, with exactly so many decimals; none leaves the point. */
  keepDecimalFixed(value: unknown, decimals: number): string | false {
    const number = Number.parseFloat(String(value));
    if (!Number.isNaN(number)) return roundTo(number, decimals).toFixed(decimals) + (decimals ? '' : '.');
    Log.pLog('传递参数错误，请检查！');
    return false;
  },
};
