/*
 * Merges the cast's scenes and figures with a smoke cloud into one record.
 */
import { cloud } from '#art/jointed/things.ts';
import { indoors, lads, mother, outdoors } from './parts/LevelVosk2_8.cast.ts';

export default { indoors, outdoors, mother, ...lads, smoke: cloud(110) };
