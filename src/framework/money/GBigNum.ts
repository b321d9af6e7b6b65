/*
 * Adds to BigNum what amounts need outside arithmetic: reading from tables and saves, comparing,
 * and writing as text through two formatters. Results of the inherited arithmetic are GBigNum too,
 * so calls can be chained.
 */
import { Log } from '../core/Log.ts';
import { BigNum } from './BigNum.ts';
import { GBigNumFormater } from './GBigNumFormater.ts';
import { GBigNumFormater2 } from './GBigNumFormater2.ts';

/** An amount as saves hold it. */
export interface MathPowNumber {
  num: number;
  pow: number;
}

/** The game's amounts: money, items, prices, incomes. */
export class GBigNum extends BigNum {
  /** Reads a table's amount: "5|4" is 50000, "1000" is 1000. */
  static initWithExcelStr(text: string | number | null | undefined): GBigNum {
    if (text == null || text === '') {
      Log.error('GBigNum str == null');
      return new GBigNum();
    }
    // A text without "|" has one part, so the power falls back to 0; parts after the second are
    // ignored.
    const [num, power = 0] = String(text).split('|').map(Number);
    return new GBigNum(num, power);
  }
  static override initWithBigNum<T extends BigNum>(
    this: new (
      num?: number,
      power?: number,
    ) => T,
    other?: BigNum | null,
  ): T {
    // A missing number gives undefined for both parts, and the constructor's defaults make it
    // zero.
    return new this(other?._num, other?._power);
  }
  static initWithMathPowNumber(info?: MathPowNumber | null): GBigNum {
    return new GBigNum(info?.num, info?.pow);
  }

  clone(): GBigNum {
    return new GBigNum(this._num, this._power);
  }
  /** −1, 0 or 1: less than the other, equal, more. */
  warNum(other: BigNum | number): number {
    // The difference is rounded first, so 10^20 + 1 counts as equal to 10^20.
    return this.sub(other).sign();
  }
  equalNum(number: number): boolean {
    return this.warNum(number) === 0;
  }
  getMathPowNumber(): MathPowNumber {
    // The pair may be left aligned by arithmetic; initWithMathPowNumber normalises it again on
    // reading.
    return { num: this._num, pow: this._power };
  }
  getSimpleNumber(): number {
    return this.getNormalNumber();
  }
  override formatString(seeUnitLen = 2): string {
    return GBigNumFormater.formatString(this, seeUnitLen);
  }
  formatString2(decimals = 1): string {
    return GBigNumFormater2.formatString(this, decimals);
  }
}
