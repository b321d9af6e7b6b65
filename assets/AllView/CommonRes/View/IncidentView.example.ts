/*
 * Passes the number 2 instead of a text.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { args: 2 } satisfies Example<'IncidentView'>;
