/*
 * Turns a plot's tips and answers into the text of the tips panel, and offers forgiving lookups
 * for its tables. The tips texts that follow the answers share `tipsByScene`, which picks and
 * numbers the lines; Chinese numerals serve for the act headings.
 */
import { Log } from '#framework';
import type { AnswerCfg, TipsCfg } from './configs.ts';

type Maybe<T> = T | null | undefined;

const getZhNumTextWithNumLessTanTen = (digit: number): string => '零一二三四五六七八九十'[digit] ?? '';

/** Right below 100,000. */
const getZhNumTextWithNum = (n: number): string => {
  // 1005 gives the digits 0 1 0 0 5 and the words 零一千零零五. Runs of 零 shrink to one, then one at
  // either end is dropped, which leaves 一千零五. For 0 nothing is left, hence the final 零.
  const digits = [Math.floor(n / 10_000), ...[1000, 100, 10, 1].map(unit => Math.floor(n / unit) % 10)];
  const words = digits.map((digit, i) => getZhNumTextWithNumLessTanTen(digit) + ((digit && '万千百十'[i]) || ''));
  return (
    words
      .join('')
      .replace(/零+/g, '零')
      .replace(/^零|零$/g, '') || '零'
  );
};

/** The numbered tips of each scene, up to the first scene that is missing. */
const tipsByScene = (tips: Maybe<TipsCfg>, answers: Maybe<AnswerCfg>): string[][] => {
  const scenes: string[][] = [];
  for (const scene of answers ?? []) {
    if (!scene || !tips) break;
    // Keys that are whole numbers come out in ascending order, whatever order they were written
    // in. The number counts answers, not tips: if the second of three has no tip, the lines read 1
    // and 3.
    const keys = Object.entries(scene).map(([key, { tipsKey }]) => tipsKey || key);
    scenes.push(keys.flatMap((key, i) => (tips[key] ? `${i + 1}.${tips[key].tips}\n` : [])));
  }
  return scenes;
};

export const StoryPlotUtils = {
  getZhNumTextWithNum,
  getZhNumTextWithNumLessTanTen,
  // Tips whose key contains a hyphen are left out.
  getAllRightTipsText: (tips: Maybe<TipsCfg>): string =>
    Object.entries(tips ?? {})
      .map(([key, tip]) => (key.includes('-') ? '' : `${tip.tips}\n`))
      .join(''),
  getAllTipsTextWithAnswer: (tips: Maybe<TipsCfg>, answers: Maybe<AnswerCfg>): string =>
    tipsByScene(tips, answers).flat().join(''),
  /** Under the heading of each act. */
  getAllTipsTextWithAnswerAndCurtain: (tips: Maybe<TipsCfg>, answers: Maybe<AnswerCfg>): string =>
    tipsByScene(tips, answers)
      .map((lines, i) => [`第${getZhNumTextWithNum(i + 1)}幕\n`, ...lines].join('  '))
      .join(''),

  // Only null, undefined and the empty string are replaced; 0 and false are kept.
  getSafeValue: <T>(value: Maybe<T>, otherwise: T): T => (value == null || value === '' ? otherwise : value),
  getDataWithConfigByKey<T>(map: Maybe<Record<string, T>>, key: Maybe<string>): T | null {
    if (map && key) return map[key] ?? null;
    Log.error('StoryPlotUtils - getDataWithConfigByKey >>>>>>>> config or key = null');
    return null;
  },
  getDataWithArrayByKey<T, K extends keyof T>(list: Maybe<T[]>, field: K, value: T[K]): T | null {
    const found = list?.find(item => item[field] === value) ?? null;
    if (!found) Log.error(`StoryPlotUtils - getDataWithArrayByKey >>>>>>>> ${list ? `no ${value}` : 'array = null'}`);
    return found;
  },
};
