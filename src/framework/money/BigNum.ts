/*
 * Calculates with numbers too large for a plain double by keeping a mantissa beside its power of
 * ten. Operands pass through toBig, #align brings both to the higher power, and #make builds the
 * result, whose constructor normalises it. Alignment changes the operands in place, so after
 * arithmetic their getNum and getPower can give a pair outside the normal form until std is
 * called.
 */
import { Log } from '../core/Log.ts';
import { clean, roundTo, shift } from './decimal.ts';

type Made<T> = new (num?: number, power?: number) => T;

const DECIMALS = 1e12;
/**
 * The sign is taken off first because Math.round takes halves upwards, which would treat negative
 * amounts differently from positive ones.
 */
const round12 = (num: number) => (Math.sign(num) * Math.round(Math.abs(num) * DECIMALS)) / DECIMALS;

/** 1 <= |mantissa| < 10 with 12 decimals; zero is (0, 0). */
const normalise = (big: BigNum): void => {
  const { _num: num, _power: power } = big;
  // Zero has no finite logarithm, so it must not reach log10.
  if (num === 0 || Number.isNaN(num)) return;
  if (!Number.isFinite(num)) {
    Log.error('BigNum 死循环', num, power);
    return;
  }
  const size = Math.abs(num);
  if (size < 1 || size >= 10) {
    // For −0.00042 the logarithm is about −3.4, so up is −4 and the pair becomes −4.2 and −4.
    const up = Math.floor(Math.log10(size));
    big._num = shift(num, -up);
    big._power = power + up;
  }
  big._num = round12(big._num);
  // the logarithm can be off by one, and rounding can reach 10
  if (Math.abs(big._num) >= 10) {
    // 9.9999999999999 rounds to 10 and becomes 1 with a power one higher.
    big._num = round12(big._num / 10);
    big._power++;
  } else if (Math.abs(big._num) < 1) {
    big._num = round12(big._num * 10);
    big._power--;
  }
};

/**
 * A number as a mantissa and a power of ten. Arithmetic gives a new number, but brings both operands to one power:
 * they keep their values, not their pairs.
 */
export class BigNum {
  _num: number;
  _power: number;

  constructor(num = 0, power = 0) {
    // turns −0 into 0 as well
    this._num = num === 0 ? 0 : num;
    this._power = num === 0 ? 0 : power;
    // Defaults replace only undefined, so null arrives here; it is logged and not normalised.
    if (num == null) Log.error('GBigNum num == null');
    else if (power == null) Log.error('GBigNum power == null');
    else normalise(this);
  }

  static initWithBigNum<T extends BigNum>(this: Made<T>, other: BigNum): T {
    return new this(other._num, other._power);
  }
  static initWithPow<T extends BigNum>(this: Made<T>, base: number | BigNum, count: number): T {
    const factor = toBig(base);
    let result = new this(1);
    // A count of 0 gives 1; a base of 1.5 with a count of 3 gives 3.375.
    for (let i = 0; i < count; i++) result = result.mul(factor);
    return result;
  }

  std(): void {
    normalise(this);
  }
  getNum(): number {
    return this._num;
  }
  getPower(): number {
    return this._power;
  }
  sign(): number {
    return Math.sign(this._num);
  }
  clear(): void {
    this._num = this._power = 0;
  }
  getNormalNumber(): number {
    return clean(shift(this._num, this._power));
  }

  /**
   * Moves digits between the two parts: 5 at power 0 becomes 0.0005 at power 4. Zero keeps its
   * power, as it is zero at any. A distance over 1000 is cut to 1000 and logged.
   */
  convertPower(power: number): void {
    if (power === this._power || this._num === 0) return;
    const steps = Math.min(1000, Math.max(-1000, power - this._power));
    if (this._power + steps !== power)
      Log.error(`BigNum 超出1000位,异常数值 ${steps < 0 ? 1 : 2}`, this._num, this._power, power);
    this._num = shift(this._num, -steps);
    this._power += steps;
  }
  syncPower(first: BigNum, second: BigNum): void {
    const power = Math.max(first._power, second._power);
    first.convertPower(power);
    second.convertPower(power);
  }

  /** Makes the value whole. */
  toFixedPower(): void {
    // a mantissa has no more than 15 digits to round
    if (this._power >= 0 && this._power <= 100 && Math.abs(shift(this._num, this._power)) < 1e15)
      this._num = roundTo(this._num, this._power);
  }

  add(other: BigNum | number): this {
    return this.#sum(toBig(other), 1);
  }
  sub(other: BigNum | number): this {
    return this.#sum(toBig(other), -1);
  }
  mul(other: BigNum | number): this {
    // 2 × 10^3 times 50 is aligned to 2 and 0.05 at power 3. The product, 0.1 at power 6, is
    // normalised to 1 at power 5.
    const factor = toBig(other);
    this.#align(factor);
    return this.#make(this._num * factor._num, this._power + factor._power);
  }
  div(other: BigNum | number): this {
    const divisor = toBig(other);
    if (divisor._num === 0) {
      Log.error('BigNum div 除法,分子等于0,返回0, other.getNum() == 0');
      return this.#make(0, 0);
    }
    this.#align(divisor);
    return this.#make(this._num / divisor._num, this._power - divisor._power);
  }
  pow(power: number): this {
    const growth = power * Math.log(this._num);
    if (growth < 0) Log.warn('BigNum mi < 0,未知情况', power, this._num, this._power, growth);
    // A power must be whole, so its fraction goes into the mantissa: the root of 4 × 10^5 has
    // power 2.5, giving 2 × 10^0.5 at power 2.
    const whole = Math.floor(this._power * power);
    return this.#make(this._num ** power * 10 ** (this._power * power - whole), whole);
  }

  formatString(_shown?: number): string {
    return `[${this._num},${this._power}]`;
  }

  #make(num: number, power: number): this {
    // Using the object's own constructor makes a subclass calculate in its own type.
    return new (this.constructor as Made<this>)(num, power);
  }
  #sum(other: BigNum, sign: number): this {
    if (this._num === 0) return this.#make(sign * other._num, other._power);
    this.#align(other);
    // digits behind the 14th are noise: 10001 − 10000 is exactly 1
    const sum = Math.round((this._num + sign * other._num) * 1e14) / 1e14;
    // A zero operand keeps its lower power, so the higher one is the power of the sum.
    return this.#make(sum, Math.max(this._power, other._power));
  }
  /**
   * Both are normalised first because earlier arithmetic may have left either with a power that no
   * longer tells its size.
   */
  #align(other: BigNum): void {
    this.std();
    other.std();
    this.syncPower(this, other);
  }
}

const toBig = (value: BigNum | number): BigNum => (typeof value === 'number' ? new BigNum(value) : value);
