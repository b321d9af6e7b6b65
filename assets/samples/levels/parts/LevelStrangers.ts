/*
 * Collects the open locks by their node name, hands them to the difference kit and shows how many
 * have been found.
 */
import { LabelUtils } from '#framework';
import { WithNodes } from '#levels/base/WithNodes.ts';
import { WriteLevel_Find_Different } from '#levels/kits/differences/WriteLevel_Find_Different.ts';
import { PlainLevel } from './PlainLevel.ts';

/** Three locks among many are open. The first miss is the last. */
export class LevelStrangers extends WriteLevel_Find_Different(WithNodes('LevelStrangers', PlainLevel)) {
  hasMoreOpportunitiesPlay = false;

  initGameOnLoad(): void {
    this.mainLayer = this.level_mainLayer;
    // Has to be filled before setTip, which takes both numbers from it: with one of three clicked
    // it reads 1/3.
    this.boxNodeArr = this.bg.children.filter(({ name }) => name === 'unlocked');
    this.startFindDifferent();
    this.set_title();
    this.setTip();
  }
  setTip(): void {
    // Counts the clicked marks on the nodes, so no separate counter can drift.
    const found = this.boxNodeArr.filter(({ data }) => data.isClicked).length;
    LabelUtils.setString(this.labTask, `找出打开的锁，点错就输 ${found}/${this.boxNodeArr.length}`);
  }
}
