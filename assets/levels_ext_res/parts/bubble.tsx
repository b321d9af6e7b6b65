import { type Element, type NodeProps, Sprite } from '#engine';
import { SpeechBubble } from '#levels/base/voices/SpeechBubble.ts';
import { Board, Text } from '#skin';

/** What somebody in a level says. Its place is the tip of its tail; it is hidden until a line is spoken. */
export const Bubble = ({
  name = 'bubble',
  lean = 0,
  widest = 440,
  ...node
}: NodeProps & { lean?: number; widest?: number }): Element => (
  <node name={name} active={false} {...node}>
    <SpeechBubble lean={lean} widest={widest} />
    <node>
      <Board kind="bubble" name="bubbleGround" width={200} height={76} />
      <node y={13}>
        <Sprite frame="skin/pieces/tail" />
      </node>
      <Text name="bubbleLabel" size={30} lineHeight={40} />
    </node>
  </node>
);
