/*
 * Builds the four figures that the scene's skeleton paths name.
 */
import { pigeon, snake } from '#art/jointed/wildlife.ts';
import { man, woman } from './parts/LevelVosk2_5.ts';

export default { he: man(), she: woman(), pigeon: pigeon(), snake: snake() };
