import { BaseComponent } from '#framework';

/** A row of chapter buttons takes no room while it shows none. */
export class MoreChapterButtons extends BaseComponent {
  fupdateUI(): void {
    for (const row of [this.getC('$layer1'), this.getC('$layer2')])
      if (row) row.active = row.children.some(button => button.active);
  }
}
