/*
 * Makes one card of a stack: a face picture with its number as a child, which starts hidden.
 */
import { LevelOxlo81_Vrel_MoveItem } from '#levels/merge/slots/LevelOxlo81_Vrel_MoveItem.ts';
import { Text } from '#skin';
import { Piece } from '../parts/pieces.tsx';

export default (
  <node name="LVOxlo81_96_moveItem">
    <LevelOxlo81_Vrel_MoveItem />
    <Piece name="lvBg" frame="sdl_game_beans1">
      <Text name="lvNum" look="title" size={56} y={1} active={false} />
    </Piece>
  </node>
);
