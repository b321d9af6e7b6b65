/*
 * Passes init02 on unchanged under the name load.
 */
import { ScrollviewUtils } from './ScrollviewUtils.ts';

export const LayoutGridUtils = { load: ScrollviewUtils.init02 };
