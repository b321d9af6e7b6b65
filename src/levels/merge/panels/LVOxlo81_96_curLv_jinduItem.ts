/*
 * Dresses one target card for its number: the board sets the background picture, picked by what
 * convertToLv makes of the number, while the label takes the number itself and an outline derived
 * from it.
 */
import { Label } from '#engine';
import { LevelOxloBase_CommonTemplates_Comp } from '../../base/LevelOxloBase_CommonTemplates_Comp.ts';
import type { LevelOxlo81_Vrel_subParent as Board } from '../board/LevelOxlo81_Vrel_subParent.ts';
import { convertToLv, outlineOf } from '../slots/measures.ts';

/** A target: its number on a small card. */
export class LVOxlo81_96_curLv_jinduItem extends LevelOxloBase_CommonTemplates_Comp {
  declare KK: Nodes<'LVOxlo81_96_curLv_jinduItem'>;

  setLv(board: Board, lv: number): void {
    board.setImg(`sdl_game_beans${convertToLv(lv)}_1`, this.KK.lvBg);
    Object.assign(this.KK.lvNum.getComponent(Label)!, { text: `${lv}`, outline: outlineOf(lv) });
  }
}
