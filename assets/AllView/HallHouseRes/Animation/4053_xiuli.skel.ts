/*
 * Exports the shared tool figure just as its maker returns it.
 */
import { tool } from '#art/jointed/things.ts';

export default tool();
