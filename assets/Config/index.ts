import { records, type TableData, tables } from '#data';

/** Every table's module name with its rows, in the tables' order. */
export const rowsOf = () =>
  Object.entries(tables).map(([name, table]) => [name, records(table as unknown as TableData<object>)]);
