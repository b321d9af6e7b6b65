import { clock } from '#engine';
import type { Fields } from './host.ts';

/** Seconds since 1970, with their fraction. */
export const now = (): number => clock.now() / 1000;
export const wholeNow = (): number => Math.floor(now());
export const twoDecimals = (value: number): number => Number(value.toFixed(2));

const signs = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';
export const randomText = (length: number, from = signs): string =>
  Array.from({ length }, () => from[Math.floor(Math.random() * from.length)]).join('');
export const getUUID = (): string => [8, 4, 4, 4, 12].map(length => randomText(length, '0123456789abcdef')).join('-');

/** Those of the named fields that are set. */
export const pick = (record: Fields, ...names: string[]): Fields =>
  Object.fromEntries(names.filter(name => record[name] !== undefined).map(name => [name, record[name]]));
export const omit = (record: Fields, ...names: string[]): Fields =>
  Object.fromEntries(Object.entries(record).filter(([name]) => !names.includes(name)));
export const withoutEmpty = (record: Fields): Fields =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value));

/** The record in a JSON text; anything else counts as absent. */
export const parsed = (text: unknown): Fields | undefined => {
  try {
    const value = JSON.parse(text as string);
    return value && typeof value === 'object' ? value : undefined;
  } catch {
    return undefined;
  }
};

/** For a request that is dropped: its caller hears neither of success nor of failure. */
export const unanswered = (): Promise<never> => new Promise(() => {});
