import type { Node } from '#engine';
import { BaseComponent } from '#framework';
import { PlatformUtils } from '../PlatformUtils.ts';
import { UniqueAPITTUtils } from './uniqueApi.ts';

/** A panel's buttons for the desktop and the favourites, where the host has both. */
export class ComShortcutAndFavorite extends BaseComponent {
  declare dd: Record<'btnAddDestop' | 'btnCollect', Node>;

  fload(): void {
    this.autoSearchNode();
  }
  fstart(): void {
    const { btnAddDestop, btnCollect } = this.dd;
    if (PlatformUtils.isTT()) {
      this.onClick(btnAddDestop, () => UniqueAPITTUtils.addShortcut());
      this.onClick(btnCollect, () => UniqueAPITTUtils.showFavoriteGuide());
    } else for (const button of [btnAddDestop, btnCollect]) button.active = false;
  }
}
