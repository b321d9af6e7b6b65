/*
 * Passes the shared level background on under the key commonBG.
 */
import { levelBackground } from '../../../../../../art/places/levels.ts';

export default { commonBG: levelBackground };
