/*
 * Turns the rows exported by the Config bundle into the shared tables, then announces that loading
 * is over. The bundle must have come before `loadConfigByJs` runs, and `tbl` has no tables until
 * then.
 */
import type { tables } from '#data';
import { assets } from '#engine';
import { setUnits } from '../money/GBigNumFormater.ts';
import { qel } from './qel.ts';
import { Singleton } from './Singleton.ts';
import { Table } from './Table.ts';
import { WEvent } from './WEvent.ts';

type Sources = typeof tables;
/**
 * The type's side of the renaming below: ItemConfig becomes ItemTable, other names stay.
 */
type TableName<Module> = Module extends `${infer Name}Config` ? `${Name}Table` : Module;
type RowOf<Source> = Source extends { row?: infer Row extends object } ? NonNullable<Row> : never;
type Tables = { -readonly [Module in keyof Sources as TableName<Module>]: Table<RowOf<Sources[Module]>> };

/** All data tables by name, such as `tbl.ItemTable`; filled once at the start. */
export const tbl = {} as Tables;

export class TblMgr extends Singleton {
  loadConfigByJs(): void {
    const modules = assets.bundle('Config')!.exports as unknown as { rowsOf: () => [string, object[]][] };
    for (const [module, rows] of modules.rowsOf())
      (tbl as Record<string, unknown>)[module.replace('Config', 'Table')] = new Table(module, rows);
    // Needs the filled UnitTable, and comes before the events so that their listeners find the
    // units set.
    setUnits(tbl.UnitTable.VOList);
    qel.EventLemb.emit(WEvent.LoadingFinish);
    qel.EventLemb.emit(WEvent.LoadLocalConfigFinish);
  }
}
