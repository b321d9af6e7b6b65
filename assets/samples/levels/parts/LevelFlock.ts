/*
 * Reuses the setup of the car level for a single line of sheep and a boar, with its own rows of
 * data and its own way to judge a meeting.
 */
import type { CarRow } from '#levels/kits/cars/Followers.ts';
import { critterPictures } from './critterPictures.ts';
import { LevelCars } from './LevelCars.ts';

const row = (level: CarRow['level'], dragonNodeName = 'black_sheep'): CarRow => ({
  level,
  dragonNodeName,
  levelBgImgName: 'common_button',
  seatImgName: 'seat',
});

/** The boar before the house is too strong for a sheep that goes there straight. */
export class LevelFlock extends LevelCars {
  static resUtils = critterPictures('common_button', 'seat');
  lineNumBer_count = 1;
  hasMoreOpportunitiesPlay = true;
  find_2_from_1 = true;
  moveToTarget_3_NodeName = 'white_sheep';
  /**
   * The last row carries the role and hangs on numA_1; its level is 2, against the 5 of the third
   * row.
   */
  car_data_arr = [
    row(1),
    row('x2', 'white_sheep'),
    row(5),
    { ...row(2, 'white_sheep'), isRole: true, parentName: 'numA_1' },
  ];

  /**
   * Replaces the parent's update, where any crash loses; here a meeting is passed on to be
   * decided.
   */
  update(): void {
    const [isMet, met] = this.check_collision_2();
    if (isMet) this.check_collision_enemy(...met);
  }
}
