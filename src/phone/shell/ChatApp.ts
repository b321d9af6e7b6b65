import { BaseApp } from './BaseApp.ts';
import { ChatAppPnlMgr } from './ChatAppPnlMgr.ts';
import { ChatAppPnl } from './prefabs.ts';

/** The messenger: it opens with the list of friends, or with the panel that it is given. */
export class ChatApp extends BaseApp {
  #panel = ChatAppPnl.Friend;
  #args: unknown[] = [];

  initialize(panel = ChatAppPnl.Friend, ...args: unknown[]): void {
    this.#panel = panel;
    this.#args = args;
  }
  onAppStart(): void {
    ChatAppPnlMgr.getInstance().initChatApp(this.node);
    ChatAppPnlMgr.getInstance().showPnl(this.#panel, ...this.#args);
  }
}
