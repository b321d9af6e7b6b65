/** Saves and tables hold ids as numbers or as texts: 3 equals "3", and absent equals absent. */
// biome-ignore lint/suspicious/noDoubleEquals: that is the point
export const looseEqual = (a: unknown, b: unknown): boolean => a == b;
