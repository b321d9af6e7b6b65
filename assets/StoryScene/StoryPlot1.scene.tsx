/*
 * Lays out the scene as one tree of named nodes and hands it to `Stage`, together with the script,
 * the cards, the diary page in front and a curtain. Much of the tree starts inactive, such as the
 * bubbles, the guide and most of the tap areas. `Role` wraps a figure so that its children follow
 * the person's place but not the mirroring: a size of -1.12 gives the figure a scale of -1.12 by
 * 1.12 and leaves the children alone.
 */
import { type Element, type NodeProps, Particles, Sprite } from '#engine';
import { ComBubbleScaleAnim, PopIn } from '#framework';
import { colors, Figure, Snow, Text } from '#skin';
import { lines } from '#story/plots/prologue/lines.ts';
import { StoryPlot1 } from '#story/plots/prologue/StoryPlot1.ts';
import { Bubble, Cards, clipsOf, everywhere, Invitation, Mark, picturesOf, Stage } from './parts/stage.tsx';

/**
 * These follow `Sound/storyBGM` in the script's `audiosClip`, so the music keeps the first place
 * in that list.
 */
const clips = clipsOf('Plot1', lines, '1882_dao', 'chuairen', 'clue');
/**
 * `Thing` takes short frame names such as `water`, while a plain `Sprite` or `Particles` here
 * needs the whole path.
 */
const Thing = picturesOf('Plot1/Things');

/** Its node lies at the hip; a negative size looks to the left. */
const Role = ({
  size = 1,
  aside = 0,
  animation,
  children,
  ...node
}: NodeProps & { name: string; size?: number; aside?: number; animation?: string; children?: Element }): Element => (
  <node {...node}>
    <Figure
      name="ske"
      skeleton={`Figures/plot1/${node.name}`}
      animation={animation}
      x={aside}
      y={-135}
      scale={[size, Math.abs(size)]}
    />
    <node x={aside}>{children}</node>
  </node>
);

/**
 * Shared by the invitations on the boy and the girl, and measured from the person's own node, so
 * they move along when the person does. The boy carries two with the same rectangle, told apart by
 * name.
 */
const tall = { y: 130, width: 164, height: 600, active: false };

/**
 * The diary text begins with a line break on purpose. Its top is at 224, close under the heading
 * at 236, and the empty first line pushes the writing down by one `lineHeight` of 60. The shade
 * lies before the page in the tree so that it stays behind it.
 */
const paper = (
  <node name="paperPnl" {...everywhere} active={false}>
    <node {...everywhere}>
      <Sprite frame="skin/pieces/shade" />
    </node>
    <node name="page" y={40} angle={3} scale={1.1}>
      <Sprite />
      <PopIn from={0.3} />
      <Text look="head" color={colors.red} x={-188} y={236} align="left" text="小满的日记 · 腊月初八" size={30} />
      <Text
        size={30}
        lineHeight={60}
        align="left"
        anchor={[0, 1]}
        x={-188}
        y={224}
        text={'\n今天他又把口粮让给了别人，\n还骗我说吃过了。\n喜欢他三年了，\n还是没敢说出口……'}
      />
    </node>
    <Text look="sign" color={colors.lamp} size={38} y={-410} text="点一下，合上日记">
      <ComBubbleScaleAnim endScale={1.1} duration={0.5} />
    </Text>
  </node>
);

/**
 * Goes to `Stage` as the curtain rather than into `scene1`, so `sunk` does not shift it.
 */
const homeward = (
  <node name="homeward" y={190}>
    <Sprite />
    <Figure skeleton="Figures/plot1/boy" animation="walk" x={-40} y={-176} scale={0.56} />
    <Figure skeleton="Figures/plot1/girl" animation="walk" x={-160} y={-186} scale={0.54} />
  </node>
);

/** The scene lies this far under the screen's middle, so that the gate has room for its people. */
const sunk = 130;

/**
 * `scene1` is lowered by 130 and the gate's node raised by 130, so the gate and its lettering stay
 * centred while the people sink. The snow adds `sunk` for the same reason and ends up at 930. The
 * spotlight sits 230 above `guideMask1` at 100, which puts it at 330, the height of `rBox101`;
 * move one and the other has to follow.
 */
export default (
  <Stage
    name="StoryPlot1"
    title="被逐出营地"
    script={<StoryPlot1 audiosClip={['Sound/storyBGM', ...clips]} />}
    cards={[<Cards name="iLayer102" count={4} />, <Cards name="iLayer202" count={2} />]}
    front={paper}
    curtain={homeward}
  >
    <node name="scene1" y={-sunk}>
      <node y={sunk}>
        <Sprite frame="StoryScene/Plot1/Camp/gate" />
        <Text look="head" color={0xffd45e} size={30} x={291} y={316} text="顾家营地" />
      </node>
      <node name="porch">
        <Role name="man" x={-58} y={255} />
        <Role name="lady" x={-238} y={250} />
      </node>
      <Role name="enemy" animation="walk" size={1.15} x={-520} y={-4} opacity={0} active={false} />
      <Role name="boy" size={-1.12} x={92} y={-35}>
        <Invitation name="rBox103" {...tall} />
        <Invitation name="rBox202" {...tall} />
      </Role>
      <node name="rLayer102" />
      <Role name="girl" size={-1.12} aside={-44} x={300} y={-205}>
        <Invitation name="rBox102" {...tall} />
        <node name="splash" y={270} active={false}>
          <Particles
            frame="StoryScene/Plot1/Things/drop"
            burst={26}
            rate={0}
            seconds={0.1}
            life={[0.5, 0.9]}
            speed={[160, 440]}
            direction={[0, 180]}
            gravity={[0, -1500]}
            sizes={[36, 22]}
          />
        </node>
      </Role>
      <node name="rLayerTop198" />
      <Thing name="water" frame="water" x={-30} y={170} angle={30} scale={0.6} opacity={0} active={false} />
      <Mark name="bang" frame="bang" x={60} y={-10} active={false} />
      <Snow y={930 + sunk} rate={12} />

      <node name="rBox101" x={-245} y={330} width={210} height={450} />
      <node name="rBox104" x={-70} y={270} width={136} height={200} active={false} />
      <node name="rBox201" x={-210} y={100} width={260} height={490} active={false} />

      <node name="guideMask1" x={-248} y={100} active={false}>
        <Thing frame="spotlight" y={230} width={2900} height={2900} />
      </node>
      <Thing name="guideCircle" frame="ring" active={false} />
      <node name="guideHand" active={false}>
        <Mark name="guidHandIcon" frame="hand" />
      </node>

      <Bubble name="ladyBubble" tail="down" at={-150} x={-80} y={626} width={560} height={108} />
      <Bubble name="manBubble" tail="down" at={-30} x={-10} y={630} width={540} height={108} />
      <Bubble name="girlBubble" tail="right" at={-36} x={4} y={-6} width={262} height={140} size={27} />
      <Bubble name="enemyBubble" tail="down" at={-110} x={-74} y={450} width={570} height={108} />
      <Bubble name="boyBubble" tail="down" at={90} x={184} y={240} width={356} height={150} />
    </node>
  </Stage>
);
