/*
 * Sets up the listing panel for item 20, with one in stock. The `!` relies on the table having a
 * row with that id.
 */
import { records, tables } from '#data';
import type { Example } from '../../tests/examples.ts';

export default {
  task: 4,
  items: { 20: 1 },
  args: { data: records(tables.ItemConfig).find(row => row.id === 20)! },
} satisfies Example<'StreetStallListingView'>;
