/*
 * Turns the given keys into pictures from the critters' folder by way of `picturesOf`.
 */
import { picturesOf } from '#levels/entry/levelFiles.ts';

export const critterPictures = (...keys: string[]) => picturesOf('_Samples/Critters', keys);
