import type { Brought, Made } from '#framework';
import { ChatContentShowMgr } from './chats/ChatContentShowMgr.ts';
import { ChatDelayTimeMgr } from './chats/ChatDelayTimeMgr.ts';
import { ChatFriendChatContentMgr } from './chats/ChatFriendChatContentMgr.ts';
import { ChatMgr } from './chats/ChatMgr.ts';
import { ChatTriggerMgr } from './chats/ChatTriggerMgr.ts';
import { ChatFriendMgr } from './friends/ChatFriendMgr.ts';

export const members = {
  ChatMgr,
  ChatFriendMgr,
  ChatTriggerMgr,
  ChatFriendChatContentMgr,
  ChatContentShowMgr,
  ChatDelayTimeMgr,
} satisfies Brought;

declare global {
  interface Members extends Made<typeof members> {}
}
