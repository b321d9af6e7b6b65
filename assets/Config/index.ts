import { records, type TableData, tables } from '#data';

/** Every table's module name with its rows, in the order in which they are built: by name, whatever the case. */
export const rowsOf = () =>
  Object.entries(tables)
    .map(([name, table]): [string, object[]] => [name, records(table as unknown as TableData<object>)])
    .sort(([one], [other]) => (one.toLowerCase() < other.toLowerCase() ? -1 : 1));
