import { clock } from '#engine';
import { mended, parsed } from '#framework';

/** Seconds since 1970, with their fraction. */
export const now = (): number => clock.now() / 1000;
/** Seconds that only go forward, whatever is done to the date: for spans. */
export const elapsed = (): number => clock.elapsed() / 1000;
export const wholeNow = (): number => Math.floor(now());
export const twoDecimals = (value: number): number => Number(value.toFixed(2));

const signs = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
export const randomText = (length: number, from = signs): string =>
  Array.from({ length }, () => from[Math.floor(Math.random() * from.length)]).join('');
export const getUUID = (): string => [8, 4, 4, 4, 12].map(length => randomText(length, '0123456789abcdef')).join('-');

const filtered = (record: object, test: (name: string, value: unknown) => boolean): object =>
  Object.fromEntries(Object.entries(record).filter(([name, value]) => test(name, value)));
/** Those of the named fields that are set. */
export const pick = <T extends object, Name extends keyof T>(record: T, ...names: Name[]): Partial<Pick<T, Name>> =>
  filtered(record, (name, value) => names.includes(name as Name) && value !== undefined);
export const omit = <T extends object, Name extends string>(record: T, ...names: Name[]): Omit<T, Name> =>
  filtered(record, name => !names.includes(name as Name)) as Omit<T, Name>;
export const withoutEmpty = <T extends object>(record: T): Partial<T> => filtered(record, (_, value) => !!value);

/** The record in a JSON text, held against its shape; anything else counts as absent. */
export const parsedAs = <T>(text: unknown, shape: T): T | undefined => {
  const value = parsed(text as string);
  return value && typeof value === 'object' ? mended(value, shape, () => {}) : undefined;
};

/** For a request that is dropped: its caller hears neither of success nor of failure. */
export const unanswered = (): Promise<never> => new Promise(() => {});

export const pause = (seconds: number): Promise<void> => new Promise(done => void clock.after(1000 * seconds, done));
/** Seconds that the launch waits for what the game can do without. */
export const spare = 2;
/** Fails when the answer takes longer than so many seconds; what comes later is dropped. */
export const within = <T>(seconds: number, answer: Promise<T>): Promise<T> =>
  new Promise((done, fail) => {
    const callOff = clock.after(1000 * seconds, () => fail(new Error('No answer came in time')));
    answer.then(done, fail).finally(callOff);
  });
