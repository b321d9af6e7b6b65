/*
 * Writes a number as the player's language does: with Chinese units where ovs.LangMgr says
 * Chinese, else in groups of three digits. Without a LangMgr the number itself comes back, so
 * callers must accept both types.
 */
import { Log } from '../core/Log.ts';
import { NumUtils } from './NumUtils.ts';
import { ovs } from './ovs.ts';

/** 1234567 gives 1,234,567; for whole numbers from 0 on. */
const getNumStrByBreak = (number: number, size = 3, separator = ','): string => {
  const text = String(number);
  // The first group takes the leftover digits: 7 digits leave 1, while 6 leave 0, which becomes a
  // full group of 3.
  const first = text.length % size || size;
  const groups = [text.slice(0, first)];
  for (let i = first; i < text.length; i += size) groups.push(text.slice(i, i + size));
  return groups.join(separator);
};

export const MLangNumUtils = {
  getNumStrByBreak,
  getFormatNumStr0(number: number, units: readonly string[] = ['亿', '万']): string | number {
    if (ovs.LangMgr)
      return ovs.LangMgr.isCn() ? NumUtils.stdChineseNumber2String(number, units) : getNumStrByBreak(number);
    Log.log('MLangNumUtils 不支持多语言');
    return number;
  },
};
