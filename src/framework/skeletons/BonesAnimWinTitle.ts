import { BaseComponent } from '../ui/BaseComponent.ts';
import { DragonBonesUtils } from './DragonBonesUtils.ts';

/** A title that comes in, then moves gently for ever. */
export class BonesAnimWinTitle extends BaseComponent {
  onStart(): void {
    DragonBonesUtils.playOnce(this.node, 'clearance_1', () => DragonBonesUtils.playLoop(this.node, 'clearance_2'));
  }
}
