/** Every line that was logged since the test began, whatever its level. */
export const logged: string[] = [];
const errors: string[] = [];
const allowed: string[] = [];
const expected: (RegExp | string)[] = [];

const worded = (arg: unknown): string => {
  try {
    return typeof arg === 'object' && !(arg instanceof Error) ? JSON.stringify(arg) : String(arg);
  } catch {
    // it holds itself, as a node does
    return String(arg);
  }
};

export const hear = (isError: boolean, args: unknown[]): void => {
  const line = args.map(worded).join(' ');
  logged.push(line);
  const stacks = args.flatMap(arg => [arg, (arg as Error)?.cause].flatMap(error => (error as Error)?.stack ?? []));
  if (isError) errors.push([line, ...stacks].join('\n'));
};

/** A logged error fails its test, unless one of these matches it; and each of these must be logged. */
export const expectErrors = (...patterns: (RegExp | string)[]): void => void expected.push(...patterns);
/** The same for errors that only chance brings about. */
export const allowErrors = (...patterns: string[]): void => void allowed.push(...patterns);

/** What was wrong with the test's log; the next begins anew. */
export const judgeLog = (): string[] => {
  const [lines, patterns] = [errors.splice(0), expected.splice(0)];
  const known = [...patterns, ...allowed.splice(0)];
  logged.length = 0;
  const fits = (line: string, pattern: RegExp | string) =>
    typeof pattern === 'string' ? line.includes(pattern) : pattern.test(line);
  return [
    ...new Set(lines.filter(line => !known.some(pattern => fits(line, pattern)))),
    ...patterns.filter(pattern => !lines.some(line => fits(line, pattern))).map(pattern => `never logged: ${pattern}`),
  ];
};
