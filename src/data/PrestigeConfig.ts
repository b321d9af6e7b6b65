/*
 * Computes 37 prestige rows by formula.
 */
import { rows } from './rows.ts';

export interface PrestigeRow {
  id: number;
  IQAmount: number;
  /** In per cent. */
  addition: number;
}

/**
 * The first row is `[1, 10, 60]`; the last, with `i` = 36, is `[37, 82, 2220]`.
 */
export const PrestigeConfig = rows<PrestigeRow>()(
  ['id', 'IQAmount', 'addition'],
  ...Array.from({ length: 37 }, (_, i): [number, number, number] => [i + 1, 10 + 2 * i, 60 * (i + 1)]),
);
