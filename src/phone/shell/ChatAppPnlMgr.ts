/*
 * Shows and removes the messenger's panels by name inside the app's node. Loading ends in a
 * callback, and only then does a new panel replace the one of the same name and the event go out.
 * initChatApp has to run first, since the other methods look for their parent nodes in the app.
 */
import type { Node } from '#engine';
import { Log, qel, Singleton } from '#framework';
import { ChatAppPnl, type PrefabRow, placePage } from './prefabs.ts';

declare global {
  interface GameEvents {
    /** Any panel of the messenger was shown. */
    PhoneShowDialogPnl: [panel: PrefabRow];
    PhoneChatShowFinishWord: [];
  }
}

/** The messenger's panels, at most one of a name. */
export class ChatAppPnlMgr extends Singleton {
  #app!: Node;
  #panels = new Map<string, Node>();

  initChatApp(node: Node): void {
    this.#app = node;
    // Only forgets the nodes of an earlier app; it doesn't destroy them.
    this.#panels.clear();
  }
  showPnl(panel: PrefabRow, ...args: unknown[]): void {
    placePage(panel, this.#app.find('nodePnl')!, args, node => {
      this.#panels.get(panel.name)?.destroy();
      this.#panels.set(panel.name, node);
      qel.EventLemb.emit('PhoneShowDialogPnl', panel);
    });
  }
  removePnl({ name }: PrefabRow): void {
    const node = this.#panels.get(name);
    if (!node) return Log.warn('ChatAppPnlMgr node == null,name = ', name);
    this.#panels.delete(name);
    node.destroy();
  }
  backToFriends(): void {
    this.showPnl(ChatAppPnl.Friend);
    this.removePnl(ChatAppPnl.Dialog);
  }
  /** Enlarges the picture that this node shows. */
  showImage(node: Node): void {
    // Not entered in the map, so removePnl can't find it.
    placePage(ChatAppPnl.Image, this.#app.find('nodeImage')!, [node]);
  }
}
