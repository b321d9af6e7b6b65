/*
 * Exports one shared effect under the name the scene's clip path ends in.
 */
import { effects } from '#art/effects.ts';

export default { '37_right': effects.right };
