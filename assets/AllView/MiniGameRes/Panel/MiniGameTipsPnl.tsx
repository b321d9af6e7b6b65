/*
 * Lays out the tips panel: the thinking hero in a strip above, and below it a board that holds
 * either text or a picture.
 */
import { Mask, Sprite } from '#engine';
import { MiniGameTipsPnl } from '#levels/hud/MiniGameTipsPnl.ts';
import { Board, Figure, Icon, List, Panel, Shine, Text } from '#skin';
import { art } from './parts/panels.tsx';

/** Not a whole number of lines, so that one sees when more follow. */
const room = { width: 540, height: 676 };

/**
 * The mask cuts the strip at 95 below its middle, while the hero's origin is at -234, so just his
 * upper part shows. Text and picture use the same room; at 50 a line it holds 13 and a half lines.
 * The text is anchored at its top, so longer tips grow downward.
 */
export default (
  <Panel name="MiniGameTipsPnl" title="提 示" height={1040} y={-20}>
    <MiniGameTipsPnl />
    <node y={364} width={584} height={190}>
      <Mask />
      <Figure skeleton="AllView/MiniGameRes/Hero/thinking" x={-190} y={-234} scale={0.74} />
      <Shine x={-70} y={10} width={170} />
      <Icon frame={art('bulb')} side={96} x={-70} y={10} angle={-12} />
      <Text look="head" x={140} y={-14} text="别急，一步一步来" />
    </node>
    <Board y={-94} width={584} height={730}>
      <List y={3} {...room}>
        <Text
          name="labDesc"
          active={false}
          size={30}
          lineHeight={50}
          align="left"
          anchor={[0.5, 1]}
          wrap
          width={room.width}
        />
      </List>
      <node name="nodeImageLimit" {...room}>
        <node name="sprItem" active={false}>
          <Sprite />
        </node>
      </node>
    </Board>
  </Panel>
);
