import { BlockInput, design, type Element, type NodeProps, type Part, Sprite, type Tree, Widget } from '#engine';
import { ItemAmountComp } from '#hall/economy/itemWidgets.ts';
import { CloseBtn, IconBtn, money } from './buttons.tsx';
import { Text } from './text.tsx';

type Children = { children?: Element };

const listOf = (children: any): (Part | Tree)[] =>
  [children].flat(Number.POSITIVE_INFINITY).filter(item => item && typeof item === 'object');
/** Components given to a whole view are its scripts and stand on its root. */
const scripts = (children: Element): Element => listOf(children).filter(item => 'component' in item);
const nodes = (children: Element): Element => listOf(children).filter(item => 'components' in item);

/** Darkens what lies behind a popup and keeps its taps. */
export const Backdrop = (node: NodeProps): Element => (
  <node name="sprBlack" {...design} {...node}>
    <Sprite frame="skin/pieces/shade" />
    <Widget left={0} right={0} top={0} bottom={0} />
    <BlockInput />
  </node>
);

interface PanelProps extends NodeProps, Children {
  /** Of the view. */
  name: string;
  title: string;
  /** Without a button to close it, its own buttons must do that. */
  closes?: boolean;
}

/**
 * A whole popup: the dark backdrop, and in the middle a wooden panel with its title on a ribbon. Children lie around the
 * panel's middle, from 90 below its top to 30 above its bottom and 30 from its sides; components among them, the view's
 * scripts, go to its root.
 */
export const Panel = ({
  name,
  title,
  closes = true,
  width = 660,
  height = 900,
  children,
  ...panel
}: PanelProps): Element => (
  <node name={name} {...design}>
    {scripts(children)}
    <Backdrop />
    <node {...panel} name="pnlMain" width={width} height={height}>
      <BlockInput />
      <Sprite frame="skin/frames/panel" />
      <node y={5} width={width - 39} height={height - 49}>
        <Sprite frame="skin/pieces/paper" />
      </node>
      {nodes(children)}
      <node name="ribbon" y={height / 2 - 8}>
        <Sprite frame="skin/frames/ribbon" />
        <node x={-142} y={46}>
          <Sprite frame="skin/frames/snowLeft" />
        </node>
        <node x={172} y={48}>
          <Sprite frame="skin/frames/snowRight" />
        </node>
        <Text name="labTitle" look="title" y={6} width={370} height={70} text={title} />
      </node>
      {closes && <CloseBtn x={width / 2 - 24} y={height / 2 - 8} />}
    </node>
  </node>
);

/** A small popup for a question or a notice: its text, and buttons in a row at its foot. */
export const Dialog = ({
  title = '提示',
  text = '',
  label = 'labDesc',
  width = 580,
  height = 420,
  children,
  ...panel
}: Omit<PanelProps, 'title'> & { title?: string; text?: string; label?: string }): Element => (
  <Panel closes={false} {...panel} title={title} width={width} height={height}>
    <Text
      name={label}
      look="head"
      size={32}
      lineHeight={46}
      wrap
      y={24}
      width={width - 90}
      height={height - 240}
      text={text}
    />
    {children}
  </Panel>
);

/** An amount in a dark pill with its picture; components given to it go to the text. */
export const Counter = ({
  name = 'labMoney',
  icon = money,
  width = 220,
  text = '0',
  children,
  ...node
}: NodeProps & Children & { name?: string; icon?: string; text?: string }): Element => (
  <node {...node} width={width} height={52}>
    <Sprite frame="skin/pieces/dark" />
    <node name={`${name}Icon`} x={-width / 2 + 24} width={58} height={58}>
      <Sprite frame={icon} />
    </node>
    <node name="counter" x={24}>
      <Text name={name} look="light" size={30} width={width - 76} height={40} text={text}>
        {children}
      </Text>
    </node>
  </node>
);

/** What the player has. */
export const Gold = (place: NodeProps): Element => (
  <Counter {...place} name="labGold">
    <ItemAmountComp />
  </Counter>
);

interface ScreenProps extends NodeProps, Children {
  name: string;
  title?: string;
  /** A frame that is larger than any window; without one the cream ground. */
  ground?: string;
  /** The name of the way back. */
  back?: string;
  /** In the strip, right of the way back. */
  strip?: Element;
}

/**
 * A whole screen: its ground, the children around its middle, and on top a strip with the way back, the title and the
 * Gold. "pnlMain" is as large as the window.
 */
export const Screen = ({
  name,
  title,
  ground,
  back = 'btnClose',
  strip = <Gold x={226} />,
  children,
}: ScreenProps): Element => (
  <node name={name} {...design}>
    {scripts(children)}
    <node name="pnlMain" {...design}>
      <Widget left={0} right={0} top={0} bottom={0} />
      <BlockInput />
      {ground ? (
        <node name="sprBg">
          <Sprite frame={ground} />
        </node>
      ) : (
        <node name="sprBg" {...design} color={0xf6e9d0}>
          <Sprite frame="skin/pieces/white" />
          <Widget left={0} right={0} top={0} bottom={0} />
        </node>
      )}
      {nodes(children)}
      <node name="nodeTop" width={750} height={108}>
        <Widget top={0} centerX={0} />
        <node name="strip" width={1000} height={140} y={24}>
          <Sprite frame="skin/pieces/dark" />
        </node>
        <IconBtn name={back} x={-316} frame="skin/frames/back" pressed="skin/frames/backDown" side={84} />
        {title && <Text name="labTitle" look="light" size={38} x={-80} width={300} height={56} text={title} />}
        {strip}
      </node>
    </node>
  </node>
);
