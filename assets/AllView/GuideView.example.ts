/*
 * Asks for GuideView at task 2, with guide 203 opened.
 */
import type { Example } from '../../tests/examples.ts';

export default { task: 2, guide: 203, args: { id: 203 } } satisfies Example<'GuideView'>;
