/*
 * Shows one picture over the whole app: a dark sheet that starts fully transparent, a sprite
 * without a frame, and a click area on top.
 */
import { Sprite } from '#engine';
import { ChatImagePanel } from '#phone/dialog/ChatImagePanel.ts';
import { colors } from '#skin';
import { app } from '../parts/sizes.ts';

export default (
  <node name="ChatImagePanel">
    <ChatImagePanel />
    <node name="pnlMain" {...app}>
      <node name="sprBg" {...app} color={colors.night} opacity={0}>
        <Sprite frame="skin/pieces/white" />
      </node>
      <node name="sprImage">
        <Sprite />
      </node>
      <node name="btnClick" {...app} />
    </node>
  </node>
);
