import {
  Button,
  type Element,
  Layout,
  Mask,
  type NodeProps,
  ProgressBar,
  ScrollView,
  Slider,
  Sprite,
  Widget,
} from '#engine';
import { ComAutoFloat, ComBubbleScaleAnim, MoreBelow, PopIn, TimeSpaceScaleComp } from '#framework';
import { money } from './buttons.tsx';
import { colors, gap, touchSize } from './style.ts';
import { Text } from './text.tsx';

type Props<More = object> = NodeProps & { children?: Element } & More;

/** A picture that is stretched to its node: any frame of `skin/pieces`. */
export const Board = ({
  kind = 'card',
  children,
  ...node
}: Props<{
  kind?: 'plaque' | 'card' | 'cardOff' | 'cardOn' | 'well' | 'field' | 'dark' | 'bubble' | 'tag';
}>): Element => (
  <node {...node}>
    <Sprite frame={`skin/pieces/${kind}`} />
    {children}
  </node>
);

/** A picture fitted into a square; scripts change it by its name. */
export const Icon = ({
  name = 'sprIcon',
  frame = null,
  side = 96,
  ...node
}: NodeProps & { frame?: string | null; side?: number }): Element => (
  <node {...node} name={name} width={side} height={side}>
    <Sprite frame={frame} />
  </node>
);

/** An item in its blue well, with its amount in the corner. */
export const ItemCell = ({
  frame,
  amount = '',
  side = 120,
  children,
  ...node
}: Props<{ frame?: string | null; amount?: string; side?: number }>): Element => (
  <Board kind="well" {...node} width={side} height={side}>
    <Icon frame={frame} side={side * 0.74} y={amount ? side * 0.05 : 0} />
    <Text
      name="labNum"
      look="sign"
      size={Math.max(22, side * 0.21)}
      align="right"
      x={side / 2 - 8}
      y={-side / 2 + side * 0.14}
      text={amount}
    />
    {children}
  </Board>
);

/** A row of a list: a picture, a name with a line under it, and room for what stands at its end. */
export const Row = ({
  frame,
  text = '',
  hint = '',
  width = 580,
  height = 124,
  children,
  ...node
}: Props<{ frame?: string | null; text?: string; hint?: string }>): Element => (
  <Board {...node} width={width} height={height}>
    <ItemCell x={-width / 2 + height / 2 + 2} y={3} side={height - 32} frame={frame} />
    <Text
      name="labName"
      look="body"
      align="left"
      x={-width / 2 + height + gap.small}
      y={hint ? 24 : 3}
      width={width - height - 200}
      height={38}
      text={text}
    />
    {hint && (
      <Text
        name="labDesc"
        look="hint"
        align="left"
        x={-width / 2 + height + gap.small}
        y={-18}
        width={width - height - 200}
        height={30}
        text={hint}
      />
    )}
    {children}
  </Board>
);

interface ListProps extends NodeProps {
  /** Of a grid; 1 makes a column. */
  columns?: number;
  gapX?: number;
  gapY?: number;
  /** Runs sideways. */
  across?: boolean;
  /** Is as high as its parent, however high that is on this phone. */
  fills?: boolean;
  /** Says so while there is more below. */
  more?: boolean;
  /** Its first child is the template of the others. */
  children?: Element;
}

/** At the end of what is seen of a list: where to pull it for more. */
export const PullTag = ({ way, text, ...node }: NodeProps & { way: 'Up' | 'Down'; text: string }): Element => {
  const width = [...text].length * 22 + 84;
  return (
    <Board kind="tag" {...node} width={width} height={38}>
      <Text look="hint" color={colors.ink} x={14} y={1} text={text} />
      <node x={33 - width / 2} y={-2} width={28} height={28} color={colors.orange}>
        <ComAutoFloat offsetPos={{ x: 0, y: 5 }} duration={0.5} />
        <Sprite frame={`Texture/Things/arrow${way}`} />
      </node>
    </Board>
  );
};

/** A window over "content", which is moved by a finger when it is longer. */
export const List = ({
  name = 'scrollView',
  columns = 1,
  gapX = gap.normal,
  gapY = gap.normal,
  across,
  fills,
  more,
  children,
  width = 0,
  height = 0,
  ...node
}: ListProps): Element => (
  <node {...node} name={name} width={width} height={height} {...(fills && { anchor: [0.5, 1] })}>
    {fills && <Widget top={0} bottom={0} />}
    <Mask />
    <ScrollView horizontal={!!across} vertical={!across} />
    {across ? (
      <node name="content" x={-width / 2} anchor={[0, 0.5]} height={height}>
        <Layout kind="row" spacingX={gapX} />
        {children}
      </node>
    ) : (
      <node name="content" y={fills ? 0 : height / 2} anchor={[0.5, 1]} width={width}>
        <Layout kind="grid" columns={columns} spacingX={gapX} spacingY={gapY} paddingBottom={gap.small} />
        {children}
      </node>
    )}
    {more && (
      <node name="nodeMore" width={width} height={72}>
        <Widget bottom={0} />
        <MoreBelow />
        <Sprite frame="skin/pieces/mist" />
        <PullTag way="Up" y={-17} text="上滑查看更多" />
      </node>
    )}
  </node>
);

/** A bar on the way to its end; its node is a `ProgressBar`. */
export const Bar = ({
  name = 'bar',
  fill = 'Warm',
  progress = 0.5,
  width = 300,
  text,
  ...node
}: NodeProps & { fill?: 'Warm' | 'Blue' | 'Green'; progress?: number; text?: string }): Element => (
  <node {...node} name={name} width={width} height={36}>
    <Sprite frame="skin/pieces/barBack" />
    <ProgressBar bar={`${name}Fill`} length={width - 8} progress={progress} />
    <node name={`${name}Fill`} x={-width / 2 + 4} anchor={[0, 0.5]} width={width - 8} height={28}>
      <Sprite frame={`skin/frames/bar${fill}`} />
    </node>
    {text !== undefined && <Text name="labBar" look="sign" size={22} width={width - 40} height={32} text={text} />}
  </node>
);

/** A handle that is drawn along a bar; its node is a `Slider`. */
export const SlideBar = ({
  name = 'slider',
  progress = 0,
  width = 280,
  ...node
}: NodeProps & { progress?: number }): Element => (
  <node {...node} name={name} width={width} height={touchSize}>
    <Slider handle={`${name}Handle`} progress={progress} />
    <node width={width + 36} height={28}>
      <Sprite frame="skin/pieces/barBack" />
    </node>
    <node name={`${name}Handle`}>
      <Sprite frame="skin/frames/handle" />
    </node>
  </node>
);

/** Something new waits behind what it sits on. */
export const RedDot = ({ name = 'redDot', ...node }: NodeProps): Element => (
  <node {...node} name={name}>
    <TimeSpaceScaleComp timeSpace={1.5} scaleTo={1.3} scaleTime={0.16} scaleRepeatTime={2} />
    <Sprite frame="Texture/Things/dot" />
  </node>
);

const tails = { left: [-1, 0, -90], right: [1, 0, 90], down: [0, -1, 0], up: [0, 1, 180] } as const;

/** What somebody says; the tail points at them. */
export const Speech = ({
  tail = 'left',
  at = 0,
  text = '',
  label = 'labTalk',
  width = 400,
  height = 88,
  size = 28,
  align,
  children,
  ...node
}: Props<{
  tail?: keyof typeof tails;
  /** Where the tail sits along its side. */
  at?: number;
  text?: string;
  label?: string;
  size?: number;
  align?: 'left';
}>): Element => {
  const [x, y, angle] = tails[tail];
  return (
    <node {...node} width={width} height={height}>
      <Board kind="bubble" name="bubble" width={width} height={height}>
        <Text
          name={label}
          size={size}
          lineHeight={size * 1.4}
          align={align}
          anchor={[0.5, 0.5]}
          wrap
          width={width - 32}
          height={height - 12}
          text={text}
        />
      </Board>
      <node x={x * (width / 2 + 9) + (y ? at : 0)} y={y * (height / 2 + 9) + (x ? at : 0)} angle={angle}>
        <Sprite frame="skin/pieces/tail" />
      </node>
      {children}
    </node>
  );
};

/** Money that waits to be collected, over the place that earned it; it hops with every second's income. */
export const MoneyBubble = ({
  label = 'labMoney',
  text = '',
  ...node
}: NodeProps & { label?: string; text?: string }): Element => (
  <node {...node} width={180} height={touchSize}>
    <Button />
    <node>
      <PopIn />
      <node name="bubble" y={-9}>
        <Sprite frame="skin/frames/moneyBubble" />
        <ComBubbleScaleAnim endScale={1.07} duration={0.5} />
        <Icon name="sprMoney" frame={money} side={60} x={-64} y={11} />
        <Text name={label} look="carved" x={23} y={9} width={96} height={36} text={text} />
      </node>
    </node>
  </node>
);

/** A place's name on a snowy plank. */
export const WoodSign = ({
  text,
  width = [...text].length * 26 + 40,
  children,
  ...node
}: Props<{ text: string }>): Element => (
  <node {...node} width={width} height={58}>
    <Sprite frame="skin/frames/sign" />
    <Text look="carved" y={-1} width={width - 24} height={36} text={text} />
    {children}
  </node>
);

/** Words in a red frame across something that is sold out, done or closed. */
export const Stamp = ({ text, angle = -10, ...node }: NodeProps & { text: string }): Element => (
  <node {...node} angle={angle}>
    <Sprite frame="skin/frames/stamp" />
    <Text color={colors.red} size={26} width={112} height={36} text={text} />
  </node>
);
