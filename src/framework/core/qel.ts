import type { memberOrder } from './memberOrder.ts';

/** Whatever else has a name in a `members.ts` stops the compiler. */
type OnlyOrdered<All> = {
  [Name in Exclude<keyof All, (typeof memberOrder)[number]>]: 'needs its place in memberOrder.ts';
};

/** What the exports of a `members.ts` become in the registry: a class's one instance, what a factory made, or the value itself. */
export type Made<All extends OnlyOrdered<All>> = {
  [Name in keyof All]: All[Name] extends (new () => infer Instance) & { getInstance: unknown }
    ? Instance
    : All[Name] extends { getInstance(): infer Product }
      ? Product
      : All[Name];
};

/** The registry: every manager reaches every other as a member, under its class name. Empty until `Dask` fills it. */
export const qel = {} as Members;
