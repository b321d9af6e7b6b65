import type { Brought, Made } from '#framework';

export const members = {
  // stands in until it is written
  ChatMgr: { isChatFinish: (_chat: number): boolean => false, triggerChat(_chat: number): void {} },
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
