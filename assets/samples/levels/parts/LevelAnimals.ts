/*
 * Sets up a four by four board for the animals puzzle: the parent kit builds it from the size and
 * the table given here, then this class paints its cells.
 */
import type { Node } from '#engine';
import type { Block } from '#levels/kits/animals/blocks.ts';
import { WriteLevel_animals_are_not_adjacent } from '#levels/kits/animals/WriteLevel_animals_are_not_adjacent.ts';
import { critterPictures } from './critterPictures.ts';
import { PlainLevel } from './PlainLevel.ts';

export class LevelAnimals extends WriteLevel_animals_are_not_adjacent(PlainLevel) {
  static resUtils = critterPictures('grid', 'fight_1', 'fight_2', 'fight_3');

  showEditorImage(): void {
    this.initDefaultBg();
    this.layer = this.level_mainLayer;
    this.init_onLoad();
  }
  /**
   * In the table 1 is a cell and 0 a hole; twelve cells remain here.
   */
  init_onLoad2(): void {
    this.grid_width = this.grid_height = 140;
    this.colorBlocks_arr = [
      [1, 1, 0, 1],
      [1, 1, 1, 1],
      [1, 0, 1, 1],
      [1, 1, 1, 0],
    ];
  }
  set_colorBlock_sprite(node: Node, { type }: Block): void {
    // Type 0 gets no picture, so holes stay bare.
    if (type) this.setNetWorkSpriteImage(LevelAnimals.resUtils.grid, node);
  }
}
