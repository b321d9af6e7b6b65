import { ScrollView } from '#engine';
import { BaseComponent } from '#framework';

/** How much of the older lines a pull brings into view. */
const peek = 240;

/** Follows the newest line, and keeps the reader's place when older ones come. */
export class ChatDialogPanelScrollview extends BaseComponent {
  get #scroll(): ScrollView {
    return this.getComponent(ScrollView)!;
  }

  setBounceToTopCallback(callback: () => void): void {
    this.node.on('bounce-top', () => {
      const content = this.#scroll.content!;
      const before = content.height;
      callback();
      const y = content.height - before;
      if (!y) return;
      this.#scroll.scrollToOffset({ x: 0, y });
      this.#scroll.scrollToOffset({ x: 0, y: y - peek }, 0.4);
    });
  }
  scrollToBottom(): void {
    if (this.#scroll.content!.children.length > 1) this.#scroll.scrollToBottom(0.25);
    else this.#scroll.scrollToTop();
  }
}
