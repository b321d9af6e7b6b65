/*
 * Lays out a story conversation: a text box at the bottom, a speaker on either side and a name
 * ribbon for each. Sibling order decides what covers what: portraits, then the box, then the
 * names, and last a full-screen button. `end` numbers a speaker's nodes, while `side` places them
 * to the left (-1) or right (1).
 */
import { design, type Element, Sprite, Widget } from '#engine';
import { SlotSkeleton } from '#engine/skeleton';
import { ComBubbleScaleAnim, PopIn } from '#framework';
import { Backdrop, colors, Icon, Page, Ribbon, Text } from '#skin';
import { StoryTalkView } from '#story/talks/StoryTalkView.ts';

/** High enough to hide the hall's buttons whole. */
const [width, height] = [738, 272];

/**
 * The box's upper edge, 136 above its middle; most heights below are measured from it.
 */
const top = height / 2;

/** The speaker stands behind the box, on one of its sides, and faces the middle. */
const Portrait = ({ end, side }: { end: 0 | 1; side: -1 | 1 }): Element => (
  <node name={`skePortrait${end}`} x={side * 180} y={top - 166} scale={[-side * 1.5, 1.5]}>
    <SlotSkeleton />
  </node>
);

/**
 * Starts inactive, so neither name shows until it is switched on. The ribbon is 540 * 0.7 = 378
 * wide, so at x 166 it reaches 355 and stays inside the box's half width of 369.
 */
const Name = ({ name, end, side }: { name: string; end: 0 | 1; side: -1 | 1 }): Element => (
  <node name={name} x={side * 166} y={top - 8} active={false}>
    <PopIn from={0.85} />
    <Ribbon width={540} scale={0.7} />
    <Icon name={`sprIcon${end}`} side={44} x={-112} y={2} />
    <Text name={`labName${end}`} look="title" size={28} x={28} y={1} width={222} height={44} />
  </node>
);

/**
 * `labWord` is anchored at its top left corner, (-317, 80), so more lines grow downwards.
 * `btnFast` comes last and is stretched to all four edges; placed earlier, it would lie under the
 * box.
 */
export default (
  <node name="StoryTalkRes" {...design}>
    <StoryTalkView />
    <Backdrop opacity={150} />
    <node name="nodeBeside" color={colors.night} height={height - 50}>
      <Sprite frame="skin/pieces/white" />
      <Widget left={0} right={0} bottom={0} />
    </node>
    <node name="nodeTalk" width={width} height={height}>
      <Widget bottom={6} />
      <Portrait end={0} side={-1} />
      <Portrait end={1} side={1} />
      {/* the names of the hall's buttons reach a little lower than the box */}
      <node color={colors.night} y={8 - top} width={640} height={12}>
        <Sprite frame="skin/pieces/white" />
      </node>
      <Page width={width} height={height}>
        <Text
          name="labWord"
          look="head"
          align="left"
          anchor={[0, 1]}
          lineHeight={50}
          wrap
          x={-width / 2 + 52}
          y={top - 56}
          width={width - 104}
        />
        <node name="nodeGoOn" x={width / 2 - 100} y={-top + 66}>
          <ComBubbleScaleAnim endScale={1.12} duration={0.4} />
          <Text size={28} color={colors.orange} text="继续 ▸" />
        </node>
      </Page>
      <Name name="nodeLeft" end={0} side={-1} />
      <Name name="nodeRight" end={1} side={1} />
    </node>
    <node name="btnFast" {...design}>
      <Widget left={0} right={0} top={0} bottom={0} />
    </node>
  </node>
);
