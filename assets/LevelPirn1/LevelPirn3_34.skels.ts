/*
 * Passes on the two figures that the scene loads as its nan and nv skeletons.
 */
import { nan, nv } from './parts/LevelPirn3_34.ts';

export default { nan, nv };
