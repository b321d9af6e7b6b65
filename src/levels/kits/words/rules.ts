/** Why a typed text doesn't count; nothing when it does. */
export const refusalOf = (input: string, found: readonly string[], answer: readonly string[]): string | undefined => {
  if (!input) return '请输入汉字！';
  if ([...input].length !== 1) return '请输入一个字';
  if (found.includes(input)) return '不能重复哦！';
  if (!answer.includes(input)) return '没有这个字哦！';
};

export const freeGap = ' ';

/** The gap that takes a slash lying on these places of the text, or -1. The one after the last character takes none. */
export const gapFor = (places: readonly string[], hits: readonly number[]): number => {
  if (!hits.length) return -1;
  const taken = hits.findLast(hit => places[hit] === freeGap) ?? hits[0];
  return [taken, taken - 1, taken + 1].find(at => places[at] === freeGap && at < places.length - 1) ?? -1;
};

/** In the answer "/" is a break that must be made, "-" one that may. */
export const isSplitRight = (text: string, answer: string): boolean => {
  const left = [...text];
  return [...answer].every(symbol => {
    if (symbol !== '-') return left.shift() === symbol;
    if (left[0] === '/') left.shift();
    return true;
  });
};

export interface Cell {
  rowFlag: number;
  colFlag: number;
}

/** The direction in which a trace first skips a cell. */
export const jumpIn = (trace: readonly Cell[]): keyof Cell | undefined =>
  trace
    .slice(1)
    .flatMap((cell, i) => (['rowFlag', 'colFlag'] as const).filter(axis => Math.abs(cell[axis] - trace[i][axis]) > 1))
    .at(0);
