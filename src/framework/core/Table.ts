import { looseEqual } from '../values/looseEqual.ts';

/** A data table: its rows in their order, and an index by `id` that keeps the key's kind. */
export class Table<Row extends object> {
  readonly name: string;
  readonly VOList: readonly Row[];
  readonly VOMap: ReadonlyMap<unknown, Row>;

  constructor(name: string, rows: readonly Row[]) {
    this.name = name;
    this.VOList = rows;
    this.VOMap = new Map(rows.map(row => [(row as { id?: unknown }).id, row]));
  }

  findById(id: Row extends { id: infer Id } ? Id : unknown): Row | undefined {
    return this.VOMap.get(id);
  }
  /** Numbers equal their texts. */
  findByMulKey(conditions: Partial<Record<keyof Row, unknown>>): Row | undefined {
    const asked = Object.entries(conditions) as [keyof Row, unknown][];
    return this.findFirst(row => asked.every(([field, value]) => looseEqual(row[field], value)));
  }
  findFirst(test: (row: Row) => boolean): Row | undefined {
    return this.VOList.find(test);
  }
  findAll(test: (row: Row) => boolean): Row[] {
    return this.VOList.filter(test);
  }
  /** Stops after the row for which the function answers "break". */
  forEach(fn: (row: Row) => unknown): void {
    for (const row of this.VOList) if (fn(row) === 'break') return;
  }
}
