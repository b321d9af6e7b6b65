/*
 * Turns a tap into a request for the super deal and displays the count that the board announces.
 * It keeps no count of its own: with the test-level switch on it opens the mode directly,
 * otherwise it emits an event and leaves the answer to listeners.
 */
import { Component } from '#engine';
import { LabelUtils, Log, ProductConfig, TouchUtils } from '#framework';
import { LOEventName } from '../../entry/LevelOutside_Const.ts';
import { GameEvent } from '../board/events.ts';
import type { LevelOxlo81_Vrel_subParent as Board } from '../board/LevelOxlo81_Vrel_subParent.ts';

/** Asks the host for the super deal, and shows how many are left. */
export class LVOxlo81_96_superFaPaiBtn extends Component {
  initialize(board: Board): void {
    board.eventOn(GameEvent.ChangeCurCount, count => LabelUtils.setString(this.node.find('count')!, `${count}`));
    this.node.on('touch-end', event => {
      if (!TouchUtils.isClick(event, 25) || board.game.isSuperFaPaiMode()) return;
      Log.warn('网页预览版直接开启超级发牌模式');
      if (ProductConfig.OxloTestLevel) board.game.openSuperFaPaiMode();
      else board.emit(LOEventName.LevelSupplementPlate);
    });
  }
}
