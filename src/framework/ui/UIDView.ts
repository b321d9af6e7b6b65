import { qel } from '../core/qel.ts';
import { LabelUtils } from '../nodes/LabelUtils.ts';
import { BasePopup } from './BasePopup.ts';

/** A small line with the player's id and the game's version, for whoever sends us a picture of the screen. */
export class UIDView extends BasePopup {
  onStart(): void {
    LabelUtils.setString(this.getC('labUid')!, `UID:${qel.ServerLemb.getUUID()}-V${qel.Platform.getVersion()}`);
  }
}
