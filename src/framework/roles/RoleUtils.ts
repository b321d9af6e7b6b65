import { GBigNum } from '../money/GBigNum.ts';

const growth = (base: GBigNum, [power, factor, step]: readonly number[], x: number): GBigNum => {
  const value = base.mul(x ** power).mul(new GBigNum(factor).pow(x / step));
  return value.warNum(1) < 0 ? new GBigNum(1) : value;
};

/** Rules of numbers that upgrades share. */
export const RoleUtils = {
  /** a × x^b × c^(x / d), at least 1. */
  calculateCommonValue: ([base, ...curve]: readonly number[], x: number): GBigNum =>
    growth(new GBigNum(base), curve, x),
  calculateCommonValueWithBase: (curve: readonly number[], x: number, base: GBigNum): GBigNum => growth(base, curve, x),
  /** Prices are whole while a player can see their last digit. */
  calculateIntUpgrageCost: (amount: GBigNum): GBigNum =>
    amount.getPower() <= 12 ? new GBigNum(Math.ceil(amount.getSimpleNumber())) : amount,
};
