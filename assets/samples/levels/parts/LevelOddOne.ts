/*
 * Fills a shelf from one usual and one odd node in a grid of 5 by 4, and lets touches in after the
 * grid is set up.
 */
import { WithNodes } from '#levels/base/WithNodes.ts';
import { OddItem } from '#levels/kits/puzzles/OddItem.ts';
import { PlainLevel } from './PlainLevel.ts';

export class LevelOddOne extends OddItem(WithNodes('LevelOddOne', PlainLevel)) {
  init_onReady(): void {
    this.find_the_difference_init({
      parent: this.shelf,
      normal_node: this.usual,
      special_node: this.odd,
      count_line: 5,
      count_column: 4,
      interval_line: 16,
      interval_column: 24,
    });
    this.find_the_difference_opentouch();
  }
}
