import { design, type Element, Widget } from '#engine';
import { ComBubbleScaleAnim, PopIn } from '#framework';
import { Backdrop, Board, colors, Icon, Text } from '#skin';
import { StoryTalkView } from '#story/talks/StoryTalkView.ts';

const [width, height] = [710, 300];

/** The speaker looks over the edge of the board, on one of its sides. */
const Speaker = ({ name, end, side }: { name: string; end: 0 | 1; side: -1 | 1 }): Element => (
  <node name={name} x={side * (width / 2 - 126)} y={height / 2 + 78} active={false}>
    <PopIn from={0.7} />
    <Board kind="dark" x={-side * 214} y={-76} width={290} height={60}>
      <Text name={`labName${end}`} look="light" size={28} y={1} width={240} height={40} />
    </Board>
    <Board width={212} height={212}>
      <Icon name={`sprIcon${end}`} side={184} y={3} />
    </Board>
  </node>
);

export default (
  <node name="StoryTalkRes" {...design}>
    <StoryTalkView />
    <Backdrop opacity={150} />
    <node name="nodeTalk" y={-430} width={width} height={height}>
      <Widget bottom={86} />
      <Board width={width} height={height}>
        <PopIn from={0.8} />
        <Text
          name="labWord"
          look="head"
          align="left"
          anchor={[0, 1]}
          lineHeight={52}
          wrap
          x={-width / 2 + 44}
          y={height / 2 - 58}
          width={width - 88}
        />
        <node name="nodeGoOn" x={width / 2 - 92} y={-height / 2 + 40}>
          <ComBubbleScaleAnim endScale={1.12} duration={0.4} />
          <Text size={28} color={colors.orange} text="继续 ▸" />
        </node>
      </Board>
      <Speaker name="nodeLeft" end={0} side={-1} />
      <Speaker name="nodeRight" end={1} side={1} />
    </node>
    <node name="btnFast" {...design}>
      <Widget left={0} right={0} top={0} bottom={0} />
    </node>
  </node>
);
