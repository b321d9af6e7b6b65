import type { memberOrder } from './memberOrder.ts';

/** Whatever else a `members.ts` exports stops the compiler. */
type OnlyOrdered<All> = {
  [Name in Exclude<keyof All, (typeof memberOrder)[number]>]: 'needs its place in memberOrder.ts';
};

/** What the features bring, as the registry has it: a class's one instance, what a factory made, or the value itself. */
type Made<All extends OnlyOrdered<All>> = {
  [Name in keyof All]: All[Name] extends (new () => infer Instance) & { getInstance: unknown }
    ? Instance
    : All[Name] extends { getInstance(): infer Product }
      ? Product
      : All[Name];
};

/** The registry: every manager reaches every other as a member, under its class name. Empty until `Dask` fills it. */
export const qel = {} as Made<Members>;
