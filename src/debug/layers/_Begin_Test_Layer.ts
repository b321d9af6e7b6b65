/*
 * Shows the chapters' ids and the current one, and jumps to the chapter typed in the box, either
 * to the chapter itself or to its level from LevelLemb.
 */
import { services, TestLayer } from './TestLayer.ts';

/** Jumps to a chapter. */
export class _Begin_Test_Layer extends TestLayer {
  declare dd: Nodes<'_Begin_Test_Layer'>;

  onStart(): void {
    try {
      this.show_test_layer_data();
    } catch {
      // without chapters only its captions stand
    }
  }

  show_test_layer_data(): void {
    const { dd } = this;
    const { LevelCfg, LevelLemb, LevelOrderManager, SceneLemb } = services;
    // Asked before anything is appended: if the chapter services are lacking, the failure leaves
    // the captions untouched.
    const ids = LevelCfg.getGameIds();
    this.chosen = LevelOrderManager.getCurrentStartType();
    this.append(dd.Label_1, JSON.stringify(ids));
    this.append(dd.Label_2, this.chosen);
    const isChosen = () => this.choose(id => ids.includes(id), '请输入合理的的数字');
    this.onClick(dd.Button, () => {
      if (isChosen()) SceneLemb.loadMarkSceneToChapter(this.chosen);
    });
    this.onClick(dd['Button-2'], () => {
      if (isChosen()) SceneLemb.loadMarkSceneToLevelByTwoId(this.chosen, LevelLemb.getCurChapterSafeLastLevel());
    });
  }
}
