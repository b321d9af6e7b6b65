/*
 * Joins the car pairs to their clicks once the nodes and data are set up, then looks for a crash
 * in every update and ends the level on one.
 */
import { WriteLevel_OXLO_lineNumber_1 } from '#levels/kits/cars/WriteLevel_OXLO_lineNumber_1.ts';
import { PlainLevel } from './PlainLevel.ts';

/** One line has to go round the other's end. */
export class LevelCars extends WriteLevel_OXLO_lineNumber_1(PlainLevel) {
  lineNumBer_count = 2;
  hasMoreOpportunitiesPlay = false;
  need_to_rotate_by_car_horizontal_flip = true;

  init_onReady(): void {
    this.init_node();
    this.init_data_1();
    for (const pair of this.pairs) this.clickOther(null, ...pair);
    // The wand is optional and is given one pair to work on.
    if (this.magic_wand) this.magic_wand_listener([['numA_2', 'numB_2']]);
  }
  update(): void {
    const [isCrash, cars] = this.check_collision();
    if (!isCrash) return;
    this.show_collision_effect(cars);
    this.lose();
  }
}
