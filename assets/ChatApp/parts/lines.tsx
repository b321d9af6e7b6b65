import { Button, type Element, type NodeProps } from '#engine';
import { PopIn } from '#framework';
import { bubble } from '#phone/dialog/items/words.ts';
import { Board, Btn, colors, Icon, Stamp, Text } from '#skin';
import { Head, Pic } from './page.tsx';
import { app } from './sizes.ts';

/** The side of the screen on which somebody's lines stand. */
export const [friend, me] = [-1, 1];
type Props<More = object> = NodeProps & { side: number; children?: Element } & More;

const head = 80;
const tail = 12;
/** From the middle to where a bubble's tail touches its head. */
const reach = app.width / 2 - head - 22;

/** The root of whatever hangs in the dialog's list. */
export const Holder = ({ children, ...node }: NodeProps & { children: Element }): Element => (
  <node width={app.width} height={head} anchor={[0.5, 1]} {...node}>
    {children}
  </node>
);

/** A head, and the children springing from it: they hang from the tip of a bubble's tail. */
export const Said = ({ side, children }: Props): Element => (
  <>
    <Head side={head} x={side * (app.width / 2 - head / 2 - 16)} y={-head / 2} />
    <node x={side * reach}>
      <PopIn from={0.6} />
      {children}
    </node>
  </>
);

/** Children are measured from the middle of its upper edge. */
const Bubble = ({ side, frame, width = 0, children, ...node }: Props<{ frame: string }>): Element => (
  <Pic {...node} frame={frame} width={width + tail} anchor={[side === me ? 1 : 0, 1]}>
    <node x={-side * (tail + width / 2)}>{children}</node>
  </Pic>
);

const letters = 28;
const text = bubble.lettersALine * letters + 4;

export const Words = ({ side }: Props): Element => (
  <Said side={side}>
    <Bubble name="sprWordBg" side={side} frame={side === me ? 'mine' : 'theirs'} width={text + 40} height={61}>
      <Text
        name="labWord"
        size={letters}
        align="left"
        wrap
        lineHeight={bubble.lineHeight}
        anchor={[0.5, 1]}
        x={2}
        y={-10}
        width={text}
        height={bubble.lineHeight}
        text="<b></b>"
      />
    </Bubble>
  </Said>
);

export const cardHeight = 176;
const cardWidth = 400;

interface CardProps {
  frame: string;
  title: string;
  /** The names of its picture and its text. */
  icon: [name: string | undefined, frame?: string];
  label: string;
}
/** A transfer or a link: a picture and a text, over a strip that says what it is. */
export const Card = ({ icon: [name, frame], label, title, children, ...rest }: Props<CardProps>): Element => (
  <Bubble {...rest} width={cardWidth} height={cardHeight}>
    <Icon name={name} frame={frame} x={-142} y={-56} side={78} />
    <Text name={label} look="head" size={32} align="left" x={-90} y={-56} width={270} height={44} />
    <Text look="hint" color={colors.ink} align="left" x={-178} y={-139} text={title} />
    {children}
  </Bubble>
);

export const Received = (node: NodeProps): Element => (
  <node {...node} name="nodeHadReceive" y={-136} active={false}>
    <PopIn from={1.6} />
    <Board kind="tag" width={136} height={54} angle={-10} />
    <Stamp text="已收取" />
  </node>
);

/** A card of the friend's that is collected. */
export const Gift = (card: CardProps): Element => (
  <Said side={friend}>
    <Card {...card} side={friend}>
      <node name="btnNoAd" y={-cardHeight / 2} width={cardWidth} height={cardHeight}>
        <Button zoom={1} />
        <Text look="hint" color={colors.orange} align="right" x={168} y={-51} text="点击领取" />
      </node>
      <Btn name="btnAd" kind="video" size="S" x={112} y={-139} text="领取" />
      <Received x={122} />
    </Card>
  </Said>
);
