/*
 * Places a button with a count badge at its upper right; its sprite names no frame, and the count
 * starts at 0.
 */
import { Sprite } from '#engine';
import { LVOxlo81_96_superFaPaiBtn } from '#levels/merge/panels/LVOxlo81_96_superFaPaiBtn.ts';
import { Badge } from '#skin';

export default (
  <node name="superFaPaiBtn" x={-245} y={110} width={100} height={100}>
    <LVOxlo81_96_superFaPaiBtn />
    <node name="sdl_game_replenish">
      <Sprite />
    </node>
    <Badge name="sdl_game_icon_nub" label="count" x={44} y={40} width={64} text="0" />
  </node>
);
