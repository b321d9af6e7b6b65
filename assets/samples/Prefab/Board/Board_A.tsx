/*
 * Defines a whole level that can also serve as a board, with one button that wins and one that
 * counts as an error. The class stacks a reset mixin on a base that knows the nodes of Board_A by
 * name, so btnWin and btnLose have to keep their names in the markup.
 */
import { design, Sprite } from '#engine';
import { LevelOxlo_mixins_ResetLevelMethod } from '#levels/base/boards/LevelOxlo_mixins_ResetLevelMethod.ts';
import { LevelOxloBaseWrapper } from '#levels/base/LevelOxloBaseWrapper.ts';
import { WithNodes } from '#levels/base/WithNodes.ts';
import { picturesOf } from '#levels/entry/levelFiles.ts';
import { Thing } from '../../levels/parts/stage.tsx';

/** A board that is a whole level. */
class Board_A extends LevelOxlo_mixins_ResetLevelMethod(WithNodes('Board_A', LevelOxloBaseWrapper)) {
  /**
   * The picture asked for is that of boundBox, whose sprite has no frame in the markup.
   */
  static resUtils = picturesOf('_LevelCommon/WriteLevel_ImageTipPeripheral', ['boundBox']);

  init_onReady(): void {
    // The win is called from the end callback, so it waits until the click has been dealt with.
    this.clickCallBack({ elementNode: this.btnWin, endCallback: () => this.win(0.2) });
    this.clickError({ elementNode: this.btnLose });
  }
}

export default (
  <node name="Board_A">
    <Board_A />
    <node name="level_mainLayer" {...design}>
      <node name="boundBox" y={200}>
        <Sprite />
      </node>
      <Thing name="btnWin" icon="tick" x={-140} />
      <Thing name="btnLose" icon="cross" x={140} />
    </node>
  </node>
);
