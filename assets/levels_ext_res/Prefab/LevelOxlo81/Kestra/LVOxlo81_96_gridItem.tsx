/*
 * Builds one slot of the merge board in layers: the groove, two glows that start hidden, the lock
 * shutters and the small signs on top. The shutters lie under a mask of the slot's own size, while
 * the signs are outside it and are not cut.
 */
import { Mask, Sprite } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { LevelOxlo81_Vrel_GridItem } from '#levels/merge/slots/LevelOxlo81_Vrel_GridItem.ts';
import { slotSize } from '#levels/merge/slots/measures.ts';
import { Badge, Icon, Text } from '#skin';
import { Piece } from '../parts/pieces.tsx';

/**
 * The three lock pictures all start active, one over the other, unlike the glows and the rise
 * sign. The two mark nodes share one name, so only their place among the children of marks tells
 * them apart.
 */
export default (
  <node name="LVOxlo81_96_gridItem" {...slotSize}>
    <LevelOxlo81_Vrel_GridItem />
    <Piece frame="sdl_game_groove" />
    <Piece frame="sdl_game_circle" active={false} />
    <Piece frame="picked" active={false} />
    <node name="gridLock">
      <node name="mask" {...slotSize}>
        <Mask />
        <Piece name="lockBg" frame="sdl_game_groove_lock1" />
        <Piece name="canLockBg" frame="sdl_game_groove_lock2">
          <node y={-66}>
            <ComBubbleScaleAnim endScale={1.1} duration={0.45} />
            <Badge kind="sure" width={112} scale={1.1} text="解锁" />
          </node>
        </Piece>
        <Piece name="tempLockBg" frame="sdl_game_groove_lock3">
          <Badge kind="video" y={-66} width={128} scale={1.05} text="" />
          <Icon frame="Texture/Things/clapper" side={36} x={-35} y={-63} />
          <Text look="sign" size={25} x={18} y={-64} text="解锁" />
        </Piece>
      </node>
    </node>
    <node name="signs">
      <Piece name="canUpGradle" frame="rise" y={-46} active={false}>
        <ComBubbleScaleAnim endScale={1.14} duration={0.4} />
      </Piece>
      {/* a stack has room for two hidden runs */}
      <node name="marks">
        {[1, 2].map(() => (
          <node name="sdl_game_icon_mark1" active={false}>
            <Sprite />
          </node>
        ))}
      </node>
    </node>
  </node>
);
