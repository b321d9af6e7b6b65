import { picturesOf } from '../../entry/levelFiles.ts';

/** The `resUtils` of an office level: the circles that all share, and a picture for each of its places. */
export const officePictures = (level: string, places: object): Record<string, string> => ({
  ...picturesOf('OfficeKit', ['circleTip', 'circleRight']),
  ...picturesOf(level, Object.keys(places)),
});
