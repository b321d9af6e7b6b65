/*
 * Passes the incident's text directly, as `desc`.
 */
import type { Example } from '../../../../tests/examples.ts';

export default { args: { desc: '你把最后一块煤留给了邻居。' } } satisfies Example<'IncidentNoConditionView'>;
