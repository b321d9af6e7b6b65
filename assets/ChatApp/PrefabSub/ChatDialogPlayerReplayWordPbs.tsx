/*
 * Offers one ready reply: the whole strip at the foot is the button, though only the field shrinks
 * when pressed.
 */
import { Button } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { ChatDialogPlayerReplayWordPbs } from '#phone/dialog/ChatDialogPlayerReplayWordPbs.ts';
import { Pill, Text } from '#skin';
import { field, footY, Pic, sendBtn } from '../parts/page.tsx';
import { app, footer } from '../parts/sizes.ts';

/**
 * `x={0}` must follow the spread: `nodeSend` already stands at 206, and the pill would otherwise
 * be shifted twice, to 412.
 */
export default (
  <node name="ChatDialogPlayerReplayWordPbs">
    <ChatDialogPlayerReplayWordPbs />
    <node name="btnSure" y={footY} width={app.width} height={footer}>
      <Button target="nodeReply" zoom={0.97} />
      <Pic name="nodeReply" frame="fieldOn" {...field}>
        <Text name="labWord" size={26} align="left" x={-180} width={368} height={38} />
      </Pic>
      <node name="nodeSend" x={sendBtn.x}>
        <ComBubbleScaleAnim endScale={1.08} duration={0.45} />
        <Pill kind="sure" {...sendBtn} x={0} />
      </node>
    </node>
  </node>
);
