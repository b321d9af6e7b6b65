import {
  BlockInput,
  design,
  type Element,
  Layout,
  Mask,
  type NodeProps,
  type Part,
  Sprite,
  type Tree,
  Widget,
} from '#engine';
import { ItemAmountComp } from '#hall/economy/itemWidgets.ts';
import { CloseBtn, IconBtn, money } from './buttons.tsx';
import { Shine } from './life.tsx';
import { Text } from './text.tsx';
import { Icon } from './things.tsx';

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
    <Widget to="screen" left={0} right={0} top={0} bottom={0} />
    <BlockInput />
  </node>
);

/** A title on red cloth; children stand around the cloth's middle. */
export const Ribbon = ({ text, width = 430, children, ...node }: NodeProps & Children & { text?: string }): Element => (
  <node name="ribbon" {...node} width={width} height={108}>
    <Sprite frame="skin/frames/ribbon" />
    {text !== undefined && <Text name="labTitle" look="title" y={1} width={width - 110} height={64} text={text} />}
    {children}
  </node>
);

/** Cream paper in a wooden frame, 22 wide and 34 at its foot; it follows its node's size. */
export const Page = ({ children, ...node }: NodeProps & Children): Element => (
  <node {...node}>
    <Sprite frame="skin/frames/panel" />
    <node width={64} height={64}>
      <Sprite frame="skin/pieces/paper" />
      <Widget left={20} right={20} top={26} bottom={36} />
    </node>
    {children}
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
    <Page {...panel} name="pnlMain" width={width} height={height}>
      <BlockInput />
      {nodes(children)}
      <Ribbon y={height / 2 - 6} width={Math.min(470, width - 150)} text={title} />
      {closes && <CloseBtn x={width / 2 - 24} y={height / 2 - 14} />}
    </Page>
  </node>
);

/** A small popup for a question or a notice: a picture, its text, and its children in a row at its foot. */
export const Dialog = ({
  title = '提示',
  text = '',
  label = 'labDesc',
  icon,
  width = 600,
  height = icon ? 600 : 440,
  children,
  ...panel
}: Omit<PanelProps, 'title'> & { title?: string; text?: string; label?: string; icon?: string }): Element => (
  <Panel closes={false} {...panel} title={title} width={width} height={height}>
    {icon && (
      <node y={height / 2 - 140}>
        <Shine width={230} />
        <Icon name="sprNotice" frame={icon} side={112} />
      </node>
    )}
    <Text
      name={label}
      look="head"
      size={32}
      lineHeight={46}
      wrap
      y={icon ? -28 : 44}
      width={width - 90}
      height={height - (icon ? 390 : 240)}
      text={text}
    />
    {scripts(children)}
    <node y={108 - height / 2}>
      <Layout spacingX={20} />
      {nodes(children)}
    </node>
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
  <node {...node} width={width} height={50}>
    <Sprite frame="skin/pieces/dark" />
    <node name={`${name}Icon`} x={-width / 2 + 16} width={64} height={64}>
      <Sprite frame={icon} />
    </node>
    <node name="counter" x={18}>
      <Text name={name} look="light" size={30} width={width - 66} height={40} text={text}>
        {children}
      </Text>
    </node>
  </node>
);

/** What the player has. */
export const Gold = (place: NodeProps): Element => (
  <Counter {...place} name="labGold">
    <ItemAmountComp length={2} />
  </Counter>
);

/** Of a whole screen, from its top or its foot. */
const heights = { band: 104, head: 330, foot: 150, tabs: 76 };
/** Between the way back and the Gold. */
export const titleX = -48;
/** The widest window. */
const widest = 1002;

/** What the buttons at a screen's foot stand on. */
const feet = {
  none: null,
  night: (
    <node width={widest} height={heights.foot + 24} y={12} angle={180}>
      <Sprite frame="skin/frames/band" />
    </node>
  ),
  wood: (
    <node width={widest} height={170} y={10}>
      <Sprite frame="skin/frames/planks" mode="tiled" />
    </node>
  ),
};

interface ScreenProps extends Children {
  name: string;
  title?: string;
  /** Instead of the title: a `CompanyHeader`. */
  header?: Element;
  /** The name of the way back. */
  back?: string;
  /** At the band's right end, instead of the Gold. */
  strip?: Element;
  /** Hangs at the left edge, under the feedback button: a `ShoppingList`. */
  note?: Element;
  /** A picture of 1002 × 1834 behind all, of which every phone shows the middle 750 × 1334. Without one: cream. */
  ground?: string;
  /** A scene of 1002 × 330 under the band, around its middle and cut off at its edges. */
  head?: Element;
  /** On a page from the head to the foot, 668 wide and as high as the phone allows: a `List` that `fills`. */
  page?: Element;
  /** `Tabs` on top of the page. */
  tabs?: Element;
  /** In a row at the foot: buttons of the size XL. Those that are not active leave no gap. */
  buttons?: Element;
  foot?: keyof typeof feet;
}

/**
 * A whole screen: its ground, the children around its middle, a band on top with the way back, the title and the Gold,
 * and buttons at its foot. "pnlMain" is as large as the window.
 */
export const Screen = (props: ScreenProps): Element => {
  const { name, title, header, back = 'btnClose', note, ground, head, page, tabs, buttons, children } = props;
  const { strip = <Gold x={280} width={166} />, foot = page ? 'night' : 'none' } = props;
  const pageTop = heights.band + (head ? heights.head : 0) + 16 + (tabs ? heights.tabs : 0);
  return (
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
          <node name="sprBg" {...design} color={page ? 0x43262a : 0xf6e9d0}>
            <Sprite frame="skin/pieces/white" />
            <Widget left={0} right={0} top={0} bottom={0} />
          </node>
        )}
        {head && (
          <node name="nodeHead" width={widest} height={heights.head}>
            <Widget top={heights.band} centerX={0} />
            <Mask />
            {head}
          </node>
        )}
        {page && (
          <Page name="nodePage" width={730} height={600}>
            <Widget top={pageTop} bottom={buttons ? heights.foot - 80 : 10} centerX={0} />
            <node width={668} height={600}>
              <Widget top={30} bottom={buttons ? 80 : 40} />
              {page}
            </node>
            <node>
              <Widget top={-23} />
              {tabs}
            </node>
          </Page>
        )}
        {nodes(children)}
        {buttons && (
          <node name="nodeFoot" width={design.width} height={heights.foot}>
            <Widget bottom={0} centerX={0} />
            {feet[foot]}
            <node name="nodeButtons" y={-2}>
              <Layout spacingX={32} />
              {buttons}
            </node>
          </node>
        )}
        <node name="nodeTop" width={design.width} height={heights.band}>
          <Widget top={0} centerX={0} />
          <node name="strip" y={-8} width={widest} height={120}>
            <Sprite frame="skin/frames/band" />
          </node>
          {note && (
            <node x={-260} y={-186}>
              {note}
            </node>
          )}
          {header ?? (title && <Ribbon x={titleX} y={-3} text={title} />)}
          <IconBtn name={back} x={-322} y={2} frame="skin/frames/back" pressed="skin/frames/backDown" side={84} />
          {strip}
        </node>
      </node>
    </node>
  );
};
