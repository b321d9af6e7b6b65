import type { managers } from '../../managers.ts';

/** What a member of the registry is: a class's one instance, what a factory made, or the value itself. */
type Member<T> = T extends (new () => infer Instance) & { getInstance: unknown }
  ? Instance
  : T extends { getInstance(): infer Made }
    ? Made
    : T;

export type Qel = { [Name in keyof typeof managers]: Member<(typeof managers)[Name]> };

/** The registry: every manager reaches every other as a member, under its class name. Empty until `Dask` fills it. */
export const qel = {} as Qel;
