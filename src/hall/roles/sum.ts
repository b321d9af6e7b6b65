/*
 * Adds amounts up from zero, so an empty list gives zero; undefined entries count as nothing.
 */
import { GBigNum } from '#framework';

export const sum = (amounts: (GBigNum | undefined)[]): GBigNum =>
  amounts.reduce<GBigNum>((all, amount) => all.add(amount ?? 0), new GBigNum());
