/*
 * On start, writes the version that DaskUtils reports into the label of the component's node.
 */
import { DaskUtils } from '../start/DaskUtils.ts';
import { BaseComponent } from '../ui/BaseComponent.ts';
import { LabelUtils } from '../utils/LabelUtils.ts';

/** Its label shows the game's version. */
export class ComGameVersion extends BaseComponent {
  onStart(): void {
    LabelUtils.setString(this.node, DaskUtils.getVersion());
  }
}
