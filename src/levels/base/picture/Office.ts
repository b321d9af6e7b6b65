import { picturesOf } from '../../entry/levelFiles.ts';
import type { Class } from '../../mixins/mixin.ts';
import type { Level } from '../Level.ts';
import { WithNodes } from '../WithNodes.ts';

/** The `resUtils` of an office level: the circles that all share, and a picture for each of its places. */
export const officePictures = (level: string, places: object): Record<string, string> => ({
  ...picturesOf('OfficeKit', ['circleTip', 'circleRight']),
  ...picturesOf(level, Object.keys(places)),
});

/** What an office level extends: its family, with the nodes of its scene and a picture for each of its places. */
export const Office = <Script extends keyof NodeNames, B extends Class<Level>, Place extends string>(
  script: Script,
  Family: B,
  places: Record<Place, unknown>,
  /** Further names for some of the pictures. */
  twins: Record<string, NoInfer<Place>> = {},
  ...clash: Parameters<typeof WithNodes<Script, B>> extends [Script, B, ...infer Clash] ? Clash : never
) => {
  const Base = WithNodes(script, Family, ...(clash as never));
  const pictures = officePictures(script, places);
  for (const [twin, drawn] of Object.entries<string>(twins)) pictures[twin] = pictures[drawn];
  return Object.assign(class extends (Base as Class<Level>) {}, { resUtils: pictures }) as unknown as typeof Base;
};
