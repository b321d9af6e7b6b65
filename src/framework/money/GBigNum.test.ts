/*
 * Checks how amounts are normalised, calculated, compared, read and written. Every test starts
 * with the same 24 units, and pair shows the inner form where the value alone would not reveal a
 * mistake. The collected log is compared as well, to prove which calls stay silent.
 */
import { beforeEach, expect, test } from 'vitest';
import { expectErrors, logged } from '../../../tests/log.ts';
import { GBigNum } from './GBigNum.ts';
import { setUnits } from './GBigNumFormater.ts';

const words = [...'万亿兆京垓秭穰沟涧正载极'];

beforeEach(() => {
  // Twelve words and the same twelve with 极 behind them give units from 10^4 to 10^96 in steps of
  // four powers.
  setUnits([...words, ...words.map(word => `${word}极`)].map((unit, i) => ({ unit, pow: 4 * (i + 1) })));
});

const pair = (big: GBigNum) => [big.getNum(), big.getPower()];
const at = (num: number, power = 0) => new GBigNum(num, power);

// The columns after the pair are the text with two units, one unit and three units, and with one
// decimal. Digits are cut, not rounded: 99999999 is 9999.9万. A group of zeros is left out but uses
// up a unit, so 100000001 shows its last 1 only with three.
test.each([
  [0, 0, '0', '0', '0', '0'],
  [9999, 0, '9999', '9999', '9999', '9999'],
  [10000, 0, '1万', '1万', '1万', '1万'],
  [10001, 0, '1万1', '1万', '1万1', '1.0万'],
  [99999999, 0, '9999万9999', '9999万', '9999万9999', '9999.9万'],
  [100000001, 0, '1亿', '1亿', '1亿1', '1亿'],
  [100020000, 0, '1亿2万', '1亿', '1亿2万', '1.0亿'],
  [123456789, 0, '1亿2345万', '1亿', '1亿2345万6789', '1.2亿'],
  [1.5, 12, '1兆5000亿', '1兆', '1兆5000亿', '1.5兆'],
  [-12345, 0, '-1万2345', '-1万', '-1万2345', '-1.2万'],
  [1.2345678, 93, '12载极3456正极', '12载极', '12载极3456正极7800涧极', '12.3载极'],
  [5, 99, '5000极极', '5000极极', '5000极极', '5000极极'],
  [-0.2, 0, '0', '0', '0', '0'],
])('%d × 10^%d is written %s', (num, power, two, one, three, decimal) => {
  const amount = at(num, power);
  expect([amount.formatString(), amount.formatString(1), amount.formatString(3), amount.formatString2(1)]).toEqual([
    two,
    one,
    three,
    decimal,
  ]);
  expect(amount.formatString(0)).toBe(one);
});

test('keeps one normal form, also where rounding reaches 10', () => {
  expect(pair(at(0, 7))).toEqual([0, 0]);
  expect(pair(at(-0.00042))).toEqual([-4.2, -4]);
  expect(pair(at(0.1 + 0.2))).toEqual([3, -1]);
  expect(pair(at(9.9999999999999))).toEqual([1, 1]);
  expect(pair(at(1000))).toEqual([1, 3]);
  // Neither part is in range by itself, but together they are 10^10.
  expect(pair(at(1e-300, 310))).toEqual([1, 10]);
});

test('calculates', () => {
  expectErrors('BigNum div');
  expect(pair(at(2, 3).mul(50))).toEqual([1, 5]);
  expect(pair(at(1, 10).div(400))).toEqual([2.5, 7]);
  expect(pair(at(5).add(30000))).toEqual([3.0005, 4]);
  expect(pair(at(0).sub(25))).toEqual([-2.5, 1]);
  // The root goes through floating point, so it is compared to nine decimals.
  expect(pair(at(4, 5).pow(0.5)).map(value => Math.round(value * 1e9) / 1e9)).toEqual([6.32455532, 2]);
  expect(pair(GBigNum.initWithPow(1.5, 3))).toEqual([3.375, 0]);
  // Nothing may be logged before the division by zero, which then adds the one expected entry.
  expect(logged).toEqual([]);
  expect(pair(at(7).div(0))).toEqual([0, 0]);
  expect(logged).toHaveLength(1);
});

test('spending nearly everything leaves an exact rest', () => {
  expect(at(10001).sub(10000).warNum(1)).toBe(0);
  // Aligned at power 13 the mantissas differ by 10^−13, just coarse enough to survive the rounding
  // of the sum.
  expect(at(1, 13).sub(9999999999999).getSimpleNumber()).toBe(1);
  expect(at(30000).warNum(5)).toBe(1);
  expect(at(30000).equalNum(30000)).toBe(true);
});

test('operands keep their value, however far apart the numbers were', () => {
  const [five, three, huge] = [at(5), at(3), at(1, 96)];
  // This leaves five as a tiny mantissa at power 96; its value and its text must not show it.
  huge.add(five);
  huge.add(three);
  expect(five.sub(three).getSimpleNumber()).toBe(2);
  expect(five.formatString()).toBe('5');
});

test('reads table cells and saves', () => {
  expectErrors('GBigNum str == null');
  expect(GBigNum.initWithExcelStr('5|4').formatString()).toBe('5万');
  expect(pair(GBigNum.initWithExcelStr('1000'))).toEqual([1, 3]);
  expect(at(25000).getMathPowNumber()).toEqual({ num: 2.5, pow: 4 });
  expect(GBigNum.initWithMathPowNumber({ num: 2.5, pow: 4 }).equalNum(25000)).toBe(true);
  // A missing save is a silent zero, while an empty table cell is a zero that is logged.
  expect(GBigNum.initWithMathPowNumber(null).sign()).toBe(0);
  expect(logged).toEqual([]);
  expect(GBigNum.initWithExcelStr('').sign()).toBe(0);
  expect(logged).toEqual(['GBigNum str == null']);
});

test('makes amounts whole', () => {
  // 100.5 shows that halves are rounded up and 123.456 that the rest is rounded down.
  const [amount, half] = [at(123.456), at(100.5)];
  amount.toFixedPower();
  half.toFixedPower();
  expect([amount.getSimpleNumber(), half.getSimpleNumber()]).toEqual([123, 101]);
});
