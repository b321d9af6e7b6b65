import { DaskUtils } from '../start/DaskUtils.ts';
import { LabelUtils } from '../utils/LabelUtils.ts';
import { BaseComponent } from './BaseComponent.ts';

/** Its label shows the game's version. */
export class ComGameVersion extends BaseComponent {
  onStart(): void {
    LabelUtils.setString(this.node, DaskUtils.getVersion());
  }
}
