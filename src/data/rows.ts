/** A table as data: its field names, and one tuple of cells for each row. */
export interface TableData<Row> {
  fields: readonly (keyof Row & string)[];
  values: readonly (readonly unknown[])[];
  /** Never set: it only carries the type of a row. */
  row?: Row;
}

type Cells<Row, F extends readonly unknown[]> = F extends readonly [infer K extends keyof Row, ...infer Rest]
  ? [...(object extends Pick<Row, K> ? [Row[K]?] : [Row[K]]), ...Cells<Row, Rest>]
  : [];

type Complete<Row, F extends readonly unknown[]> = [keyof Row] extends [F[number]]
  ? unknown
  : { missing: Exclude<keyof Row, F[number]> };

/** Types every cell by its field: `rows<Row>()(['id', 'name'], [1, 'first'], [2, 'second'])`. */
export const rows =
  <Row>() =>
  <const F extends readonly (keyof Row & string)[]>(
    fields: F & Complete<Row, F>,
    ...values: Cells<Row, F>[]
  ): TableData<Row> => ({ fields, values });

/** As `rows`, where the compiler knows the ids, since code names them. `Absent` ones are asked for, but have no row. */
export const namedRows =
  <Row extends { id: string }, Absent extends string = never>() =>
  <const F extends readonly ['id', ...(keyof Row & string)[]], Id extends string>(
    fields: F & Complete<Row, F>,
    ...values: (Cells<Row, F> & readonly [Id, ...unknown[]])[]
  ): TableData<Row & { id: Id | Absent }> => ({ fields, values });
export type IdOf<Table> = Table extends { row?: { id: infer Id } } ? Id : never;

/** The rows as objects, in the table's order; a missing cell stays absent. */
export const records = <Row>({ fields, values }: TableData<Row>): Row[] =>
  values.map(cells => Object.fromEntries(cells.map((cell, i) => [fields[i], cell])) as Row);
