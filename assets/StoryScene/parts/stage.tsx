// What the scenes of all plots are put together from.
import { BlockInput, Canvas, design, type Element, Layout, type NodeProps, Sprite, sceneRoot, Widget } from '#engine';
import { ComAutoFloat, PopIn } from '#framework';
import { Board, Btn, colors, IconBtn, Ribbon, Speech, Text } from '#skin';
import { ComBubbleText } from '#story/plots/stage/ComBubbleText.ts';
import { ComTitleTips } from '#story/plots/stage/ComTitleTips.ts';
import { type Lines, spoken } from '#story/plots/stage/lines.ts';
import { BlackPage, everywhere } from '../../resources/Prefab/parts/curtain.tsx';

export { everywhere };

/** The voices of a plot's lines, and its effects. */
export const clipsOf = (plot: string, lines: Lines, ...effects: string[]): string[] =>
  [...spoken(lines).map(({ clip }) => clip), ...effects].map(name => `StoryScene/${plot}/Sound/${name}`);

/** Gives a node that shows one of a recipe's pictures. */
export const picturesOf =
  (recipe: string) =>
  ({ frame, children, ...node }: NodeProps & { frame: string; children?: Element }): Element => (
    <node {...node}>
      <Sprite frame={`StoryScene/${recipe}/${frame}`} />
      {children}
    </node>
  );
export const Mark = picturesOf('Marks');

/** The tap area of somebody at whom no hand points: a mark hops over their head. */
export const Invitation = (node: NodeProps & { height: number }): Element => (
  <node {...node}>
    <node y={node.height / 2 - 60}>
      <PopIn />
      <Mark frame="mark" width={84} height={96}>
        <ComAutoFloat offsetPos={{ x: 0, y: 18 }} duration={0.35} />
      </Mark>
    </node>
  </node>
);

/** Types what somebody says. A bubble is shown a little transparent: two sheets keep the scenery out of its words. */
export const Bubble = ({ name, x, y, ...speech }: Parameters<typeof Speech>[0] & { name: string }): Element => (
  <node name={name} x={x} y={y} active={false}>
    <ComBubbleText labBubble={`${name}Text`} />
    <Board kind="bubble" width={speech.width} height={speech.height} />
    <Speech size={30} {...speech} label={`${name}Text`} />
  </node>
);

/** A question mark until its picture and its name are shown. */
const Card = ({ isOpen }: { isOpen?: boolean }): Element => (
  <Board kind="card" width={136} height={146}>
    <Board kind="well" y={18} width={92} height={92}>
      <Text color={0x7ba6d8} size={60} text="?" />
    </Board>
    <node name="sprIcon" y={18} width={94} height={94} active={!!isOpen}>
      <PopIn from={2} />
      <Sprite />
    </node>
    <Text name="labName" look="small" y={-46} width={120} height={32} active={!!isOpen} />
  </Board>
);

/** A row of cards for the foot of the stage. */
export const Cards = ({ count, areOpen, ...node }: NodeProps & { count: number; areOpen?: boolean }): Element => (
  <node {...node} active={false}>
    <Layout spacingX={22} />
    {Array.from({ length: count }, () => (
      <Card isOpen={areOpen} />
    ))}
  </node>
);

const Band = (node: NodeProps): Element => (
  <node width={everywhere.width} height={120} {...node}>
    <Sprite frame="skin/frames/band" />
  </node>
);
const Block = ({ name }: { name: string }): Element => (
  <node name={name} {...everywhere} active={false}>
    <BlockInput />
  </node>
);

interface StageProps {
  /** Of the scene. */
  name: string;
  /** The plot's level, with its clips. */
  script: Element;
  title: string;
  /** `Cards`, of which the game play shows one row at a time. */
  cards?: Element;
  /** Over the scenes and the cards. */
  front?: Element;
  /** Drawn on the curtain, under its sentence. */
  curtain?: Element;
  /** The scenes: nodes with "scene" in their names. */
  children: Element;
}

/** A plot's whole scene. Its buttons stay free while the play area is blocked. */
export const Stage = ({ name, script, title, cards, front, curtain, children }: StageProps): Element => (
  <node name={name} {...sceneRoot}>
    {script}
    <node name="Canvas" {...design}>
      <Canvas />
      <node name="level_mainLayer" {...design}>
        <node name="sceneLayer">{children}</node>
      </node>
      {cards && (
        <node name="iconLayer" width={design.width} height={150}>
          <Widget bottom={0} centerX={0} />
          <Band y={-14} height={130} angle={180} />
          <node name="iconLayer1" y={8}>
            {cards}
          </node>
        </node>
      )}
      {front}
      <node name="ItemTouchLayer" />
      <Board kind="bubble" name="captionBubble" y={-440} width={640} height={100} active={false}>
        <ComBubbleText labBubble="labBubble" />
        <Text name="labBubble" size={30} wrap width={600} height={88} />
      </Board>
      <Ribbon name="titleTips" y={-440} width={540} active={false}>
        <ComTitleTips tipsNode="labCaption" labTitle="labPlotTitle" delayTime={1} />
        <Text name="labCaption" look="title" size={60} y={2} width={400} height={76} />
      </Ribbon>
      <Block name="itemBlockNode" />
      <Block name="sayBlockNode" />
      <node name="topRect1" width={design.width} height={104}>
        <Widget top={0} centerX={0} />
        <Band y={-8} />
        <Text name="labPlotTitle" look="sign" color={colors.lamp} size={38} x={-150} y={2} text={title} />
      </node>
      <node name="topRect2" width={design.width} height={104}>
        <Widget top={0} centerX={0} />
        <IconBtn name="btnBack" x={-322} y={2} frame="skin/frames/back" pressed="skin/frames/backDown" side={84} />
        <Btn name="btnTips" size="M" x={96} y={2} width={128} text="提示" />
        <Btn name="btnFinishPlot" kind="quiet" size="M" x={268} y={2} width={184} text="跳过剧情" />
      </node>
      <node name="pnlLayer" {...design}>
        <Widget left={0} right={0} top={0} bottom={0} />
      </node>
      <node name="maxTopLayer">
        <BlackPage>{curtain}</BlackPage>
      </node>
      <node name="btnView" {...everywhere} />
    </node>
  </node>
);
