/*
 * Defines a board with a single arrow: sliding it wins.
 */
import { LevelOxlo_SubLevelSceneBase } from '#levels/base/boards/LevelOxlo_SubLevelSceneBase.ts';
import { Thing } from '../../levels/parts/stage.tsx';

/** A board that is only that. */
class Board_B extends LevelOxlo_SubLevelSceneBase {
  /**
   * With declare this only narrows the type and creates no field, so a value set by the base class
   * is not overwritten.
   */
  declare KK: Nodes<'Board_B'>;

  onReady(): void {
    this.slideTarget({ elementNode: this.KK.arrow, showLose: false, endCallback: () => this.win(0.2) });
  }
}

export default (
  <node name="Board_B">
    <Board_B />
    <Thing name="arrow" icon="arrowRight" />
  </node>
);
