/*
 * Passes on helpers of StringUtils, joins texts with a separator of the caller's choice, and reads
 * an item text into its id and a big amount. A missing item text is logged and gives null, so
 * callers have to check the result.
 */
import { Log } from '../core/Log.ts';
import { GBigNum } from '../money/GBigNum.ts';
import { StringUtils } from './StringUtils.ts';

/**
 * These can be taken off their object because none of them uses this.
 */
const { isStrHead, isStrHeadIgnoreCase, slice, sub, SplitStr, getVersionNumber, small, getStrCode } = StringUtils;

export const String2DUtils = {
  isStrHead,
  isStrHeadIgnoreCase,
  slice,
  sub,
  SplitStr,
  getVersionNumber,
  small,
  getStrCode,
  concatStr: (items: readonly string[], separator: string): string => items.join(separator),
  /** [1001|5] is five of item 1001. */
  parseStringItem(text?: string | null): { id: number; amount: GBigNum } | null {
    if (text == null) {
      Log.error('StringUtils str == null');
      return null;
    }
    const [id, amount] = text.replace('[', '').replace(']', '').split('|');
    return { id: Number(id), amount: GBigNum.initWithExcelStr(amount) };
  },
};
