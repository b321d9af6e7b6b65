/*
 * Shows where the player stands in the current chapter and jumps to a typed level. Set-up reads
 * the services, fills the labels and then attaches the clicks; a failure on the way is logged, and
 * the clicks after it are not attached.
 */
import { Log } from '#framework';
import { services, TestLayer } from './TestLayer.ts';

/** Jumps to a level of the current chapter. */
export class _Chapter_Test_Layer extends TestLayer {
  declare dd: Nodes<'_Chapter_Test_Layer'>;

  onStart(): void {
    try {
      this.show_test_layer_data();
    } catch (error) {
      Log.error('ChapterScene ------------ 91 ', error);
    }
  }

  show_test_layer_data(): void {
    const { dd } = this;
    const { LevelLemb, LevelOrderManager: order, SceneLemb } = services;
    const count = order.getCurrentGameLevelCount();
    this.chosen = order.getCurrentGameCurrentLevel();
    this.append(dd.Label_1, order.getCurrentStartType());
    this.append(dd.Label_2, count);
    this.append(dd.Label_3, order.getCurrentLevelOrderTitle());
    this.append(dd.Label_4, this.chosen);
    this.append(dd.Label_5, order.getCurrentGameLastLevel());
    this.onClick(dd.Button, () => {
      if (!this.choose(level => level >= 1 && level <= count, `请输入[1, ${count}]之间的数字`)) return;
      // An empty box skips the range check and keeps the earlier choice, which may be 0 at first;
      // that then enters level 1.
      const level = Math.max(1, this.chosen);
      LevelLemb.setCurLevel(level);
      SceneLemb.loadSceneToLevelByIdx(level);
    });
    this.onClick(dd['Button-back'], () => SceneLemb.loadSceneToHall());
  }
}
