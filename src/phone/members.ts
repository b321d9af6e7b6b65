export { ChatContentShowMgr } from './chats/ChatContentShowMgr.ts';
export { ChatDelayTimeMgr } from './chats/ChatDelayTimeMgr.ts';
export { ChatFriendChatContentMgr } from './chats/ChatFriendChatContentMgr.ts';
export { ChatMgr } from './chats/ChatMgr.ts';
export { ChatTriggerMgr } from './chats/ChatTriggerMgr.ts';
export { ChatFriendMgr } from './friends/ChatFriendMgr.ts';
