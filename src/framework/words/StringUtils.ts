/**
 * Small helpers that cut, compare and search texts without keeping any state.
 */
const slice = (text: string, from: number, to?: number): string => text.slice(from, to);

export const StringUtils = {
  isStrHead: (text: string, head: string): boolean => text.startsWith(head),
  isStrHeadIgnoreCase: (text: string, head: string): boolean => text.toLowerCase().startsWith(head.toLowerCase()),
  slice,
  sub: slice,
  // Splits by code point, so an emoji outside the basic plane stays one piece, where split('')
  // would break it in two.
  SplitStr: (text: string): string[] => [...text],
  /** 12.2.10 gives 120210. */
  getVersionNumber(version: string): number {
    // The second and third parts have to stay below 100 for versions to compare rightly: 1.100.0
    // and 2.0.0 both give 20000.
    const [a, b, c] = version.split('.').map(Number);
    return a * 10000 + b * 100 + c;
  },
  small: (text: string): string => `<small>${text}</small>`,
  getStrCode(): void {},
  concatStr: (items: readonly string[]): string => items.join('_'),
  // The point goes too: 'a1.5' gives '15', where extractNumberArr gives ['1.5'].
  extractNumber: (text: string): string => text.replace(/\D/g, ''),
  // Gives null, not an empty array, when the text holds no digit.
  extractNumberArr: (text: string): string[] | null => text.match(/\d+(\.\d+)?/g),
};
