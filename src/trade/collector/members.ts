import type { Brought, Made } from '#framework';

export const members = {
  // stands in until it is written
  NPCCollectMgr: { hasNeededItem: (): boolean => false, setBtNPCClick(_on: boolean): void {} },
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
  interface GameEvents {
    NPCCollectUploadItem: [];
  }
}
