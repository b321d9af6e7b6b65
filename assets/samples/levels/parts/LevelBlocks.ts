/*
 * Gives the block puzzle's parent a full board of four rows by five columns, cells 110 wide and
 * high.
 */
import { LevelOxlo38_Parent_Orlik1311_1315 } from '#levels/kits/blocks/LevelOxlo38_Parent_Orlik1311_1315.ts';
import { critterPictures } from './critterPictures.ts';
import { PlainLevel } from './PlainLevel.ts';

export class LevelBlocks extends LevelOxlo38_Parent_Orlik1311_1315 {
  static resUtils = critterPictures('grid', 'animal_1', 'bg', 'common_river', 'close');
  /**
   * Borrowed from the prototype, as this class does not extend PlainLevel.
   */
  initTopBar = PlainLevel.prototype.initTopBar;

  init_onLoad2(): void {
    this.grid_width = this.grid_height = 110;
    this.colorBlocks_arr = Array.from({ length: 4 }, () => [1, 1, 1, 1, 1]);
  }
}
