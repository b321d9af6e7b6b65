/*
 * Folds amounts into one new `GBigNum`; an undefined entry adds 0.
 */
import { GBigNum } from './GBigNum.ts';

export const sum = (amounts: (GBigNum | undefined)[]): GBigNum =>
  amounts.reduce<GBigNum>((all, amount) => all.add(amount ?? 0), new GBigNum());
