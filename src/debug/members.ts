import type { Brought, GMKey, Made } from '#framework';

export const members = {
  // stands in until it is written
  DebugAutoTestLevelLemb: { requireAutoNextLevel(): void {} },
  // stands in until testers can override anything
  GMCtrl: { getVal: (key: GMKey): number | undefined => key.default },
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
