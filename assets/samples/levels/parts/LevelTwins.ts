import { WriteLevel_Find_Different } from '#levels/kits/differences/WriteLevel_Find_Different.ts';
import { PlainLevel } from './PlainLevel.ts';

/** Two shelves, one above the other, differ in three things. */
export class LevelTwins extends WriteLevel_Find_Different(PlainLevel) {
  initGameOnLoad(): void {
    this.symmetry_x();
    this.touch_bg_init_data();
    this.touch_bg_init();
    this.startTouchBg();
    this.set_title();
  }
}
