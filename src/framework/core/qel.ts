import type { memberOrder } from './memberOrder.ts';

/** What a feature's `members.ts` brings: only names that have their place in the order. */
export type Brought = Partial<Record<(typeof memberOrder)[number], unknown>>;

/** What members become in the registry: a class's one instance, what a factory made, or the value itself. */
export type Made<All> = {
  [Name in keyof All]: All[Name] extends (new () => infer Instance) & { getInstance: unknown }
    ? Instance
    : All[Name] extends { getInstance(): infer Product }
      ? Product
      : All[Name];
};

/** The registry: every manager reaches every other as a member, under its class name. Empty until `Dask` fills it. */
export const qel = {} as Members;
