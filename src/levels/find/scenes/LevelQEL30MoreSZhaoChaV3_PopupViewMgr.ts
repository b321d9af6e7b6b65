import type { Node } from '#engine';
import { hide } from '../../base/feel/changes.ts';

/** The close-ups that a scene lays over its picture. */
export class LevelQEL30MoreSZhaoChaV3_PopupViewMgr {
  readonly level: { popupNormalView: Node };

  constructor(level: { popupNormalView: Node }) {
    this.level = level;
  }
  hideAllPopupView(): void {
    hide(...this.level.popupNormalView.children);
  }
}
