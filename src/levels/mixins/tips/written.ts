// A level's tips, from the lists in its words.
import type { StepTips } from './LevelVosk1DynamicTips.ts';

/** For steps whose keys have gaps. */
export const tipsByKey = (texts: Record<string, string>): StepTips =>
  Object.fromEntries(Object.entries(texts).map(([key, tips]) => [key, { tips }]));

/** The steps count up from "1", the hints for wrong moves down from "-1". */
export const tipsAndHints = (steps: readonly string[], hints: readonly string[] = []): StepTips =>
  Object.fromEntries([...steps.map((tips, i) => [i + 1, { tips }]), ...hints.map((tips, i) => [-1 - i, { tips }])]);

/** For `textData`: the first few steps, and all of them. */
export const shortAndLong = (steps: readonly string[], few = 3): string[] => {
  const numbered = steps.map((step, i) => `${i + 1}、${step}`);
  return [numbered.slice(0, few).join('\n'), numbered.join('\n')];
};
