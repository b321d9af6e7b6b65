import type { Brought, Made } from '#framework';

export const members = {
  // stands in until it is written
  DebugAutoTestLevelLemb: { requireAutoNextLevel(): void {} },
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
