/*
 * Exports the dog's and the mouse's skeletons, built by `animals`.
 */
import { animals } from '#art/jointed/animals.ts';

export default { dog: animals.dog(), mouse: animals.mouse() };
