/*
 * Passes the shared morning picture on under the key commonBG.
 */
import { morning } from '#art/places/levels.ts';

export default { commonBG: morning };
