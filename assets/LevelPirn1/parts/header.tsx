import { type Element, Sprite } from '#engine';
import { WriteLevel_CountDown } from '#levels/mixins/components/WriteLevel_CountDown.ts';
import { WriteLevel_NodeHump } from '#levels/mixins/components/WriteLevel_NodeHump.ts';
import { Board, Icon, Text } from '#skin';

/** The top of an office scene: the band on which the bar's buttons lie, the clock between them, and the title below. */
export const Header = ({ title }: { title: string }): Element => (
  <node name="NodeHump">
    <WriteLevel_NodeHump autoSetTitle={false} autoSetTimeLabelNode={false} />
    <node y={40} width={1002} height={120}>
      <Sprite frame="skin/frames/band" />
    </node>
    <Board kind="dark" y={50} width={200} height={60}>
      <Icon frame="Texture/Things/clock" side={54} x={-66} y={2} />
    </Board>
    <Text name="timeLabelNode" look="light" size={36} x={26} y={50} text="00:00">
      <WriteLevel_CountDown />
    </Text>
    <Text name="title" look="sign" size={38} y={-48} width={700} height={54} text={title} />
  </node>
);
