/*
 * Writes the version that DaskUtils reports into its own node's label when the component starts.
 */
import { LabelUtils } from '../nodes/LabelUtils.ts';
import { DaskUtils } from '../start/DaskUtils.ts';
import { BaseComponent } from './BaseComponent.ts';

/** Its label shows the game's version. */
export class ComGameVersion extends BaseComponent {
  onStart(): void {
    LabelUtils.setString(this.node, DaskUtils.getVersion());
  }
}
