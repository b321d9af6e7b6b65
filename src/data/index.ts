import * as tables from './tables.ts';

export type * from './cells.ts';
export { records, type TableData } from './rows.ts';
export type * from './tables.ts';
export { tables };
