import type { Node } from '#engine';
import { BaseComponent } from '#framework';
import { edition } from '../edition.ts';

/** A panel's buttons for the desktop and the favourites, where the host has both. */
export class ComShortcutAndFavorite extends BaseComponent {
  declare dd: Record<'btnAddDestop' | 'btnCollect', Node>;

  fload(): void {
    this.autoSearchNode();
  }
  fstart(): void {
    const { btnAddDestop, btnCollect } = this.dd;
    const { addShortcut, showFavoriteGuide } = edition.uniqueApi ?? {};
    if (addShortcut && showFavoriteGuide) {
      this.onClick(btnAddDestop, () => addShortcut());
      this.onClick(btnCollect, () => showFavoriteGuide());
    } else for (const button of [btnAddDestop, btnCollect]) button.active = false;
  }
}
