/**
 * Choices that a tester can force in place of the normal behaviour. Each number is also the index
 * of its label in the matching name array, so 2 in the price type reads as the third label;
 * reordering either side alone mislabels the choices.
 */
export const GMThrowCirclePriceType = { Normal: 0, Lowest: 1, Hightest: 2 };
export const GMThrowCircleBlinkBoxType = { Normal: 0, ZhenZhu: 1 };
export const GMOldStuffChanceType = { Normal: 0, Fake: 1, Real: 2 };

/** What testers read, by value. */
export const GMThrowCirclePriceTypeName = ['正常变动', '必定最低', '必定最高'];
export const GMThrowCircleBlinkBoxTypeName = ['正常变动', '必出珍珠'];
export const GMOldStuffChanceTypeName = ['正常变动', '必定赝品', '必定真品'];

export interface GMKey {
  name: string;
  /**
   * CircleFixSpeed leaves this out, so its key brings no fallback.
   */
  default?: number;
}

/** What testers may override while the game runs; features ask `qel.GMCtrl.getVal`. */
export const GMConstKeyConfig = {
  CirclePrice: { name: 'CirclePrice', default: GMThrowCirclePriceType.Normal },
  CircleFixSpeed: { name: 'CircleFixSpeed' },
  CircleBlinkBox: { name: 'CircleBlinkBox', default: GMThrowCircleBlinkBoxType.Normal },
  OldStuffChance: { name: 'OldStuffChance', default: GMOldStuffChanceType.Normal },
} satisfies Record<string, GMKey>;
