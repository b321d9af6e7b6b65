import { Button, type Element, Label, type NodeProps, Sprite, Toggle, ToggleGroup } from '#engine';
import { PriceTag } from '#framework';
import { colors, touchSize } from './style.ts';
import { Text } from './text.tsx';

const kinds = {
  /** Costs something. */
  buy: { color: colors.white, outline: 0xb5561c },
  /** Says yes. */
  sure: { color: colors.white, outline: 0x35743a },
  /** Starts a film: a clapper stands on it. */
  video: { color: colors.white, outline: 0x2a6ea8 },
  /** Says no, or later. */
  quiet: { color: colors.ink, outline: null },
  /** Can't be taken back. */
  danger: { color: colors.white, outline: 0x97302a },
};
export type ButtonKind = keyof typeof kinds;

const sizes = {
  L: { height: 84, lip: 6, text: 34, icon: 54, width: 280 },
  M: { height: 64, lip: 6, text: 28, icon: 44, width: 200 },
  S: { height: 44, lip: 4, text: 24, icon: 34, width: 146 },
};
type ButtonSize = keyof typeof sizes;

const clapper = 'Texture/Things/clapper';
export const money = 'Texture/Things/notes';

interface FaceProps {
  text?: string;
  kind?: ButtonKind;
  size?: ButtonSize;
  /** A frame; it stands left of the text. */
  icon?: string;
  /** The name of the text's node. */
  label?: string;
}

/** What stands on a button, and how far the middle of its face lies over the middle of the whole picture. */
const inside = (
  { text = '', kind = 'buy', size = 'L', icon = kind === 'video' ? clapper : undefined, label = 'lab' }: FaceProps,
  width: number,
): Element => {
  const look = kinds[kind];
  const { lip, text: letters, icon: side } = sizes[size];
  const start = icon ? side + sizes[size].height * 0.3 : sizes[size].height * 0.3;
  const room = width - start - sizes[size].height * 0.3;
  return (
    <>
      {icon && (
        <node name="sprAd" x={-width / 2 + sizes[size].height * 0.24 + side / 2} y={lip / 2} width={side} height={side}>
          <Sprite frame={icon} />
        </node>
      )}
      <node
        name={label}
        x={-width / 2 + start + room / 2}
        y={lip / 2}
        width={room}
        height={letters * 1.3}
        color={look.color}
      >
        <Label
          text={text}
          size={letters}
          outline={look.outline}
          outlineWidth={letters > 30 ? 3.5 : 2.5}
          overflow="shrink"
        />
      </node>
    </>
  );
};

interface BtnProps extends FaceProps, Omit<NodeProps, 'width' | 'height' | 'size'> {
  name: string;
  width?: number;
  /** Of a price: false is pale, with red figures. */
  enough?: boolean;
  /** Grey, and can't be clicked. */
  off?: boolean;
  /** More on its face, around its middle. */
  children?: Element;
}

/** A button. Its node is where a finger hits; the picture on it, which moves, may be smaller. */
export const Btn = (props: BtnProps): Element => {
  const {
    text,
    kind = 'buy',
    size = 'L',
    icon,
    label,
    children,
    name,
    width = sizes[size].width,
    off,
    ...node
  } = props;
  const { height, lip } = sizes[size];
  const face = `${name}Face`;
  return (
    <node {...node} name={name} width={Math.max(touchSize, width)} height={Math.max(touchSize, height + lip)}>
      <Button
        target={face}
        pressedFrame={`skin/buttons/${kind}${size}Down`}
        zoom={0.96}
        {...(off && { interactable: false })}
      />
      <node name={face} width={width} height={height + lip}>
        <Sprite frame={`skin/buttons/${kind}${size}`} />
        {inside({ text, kind, size, icon, label }, width)}
        {children}
      </node>
    </node>
  );
};

const Tag = ({ size, enough }: { size: ButtonSize; enough?: boolean }): Element => (
  <PriceTag
    normal={[`skin/buttons/buy${size}`, `skin/buttons/buy${size}Down`]}
    short={[`skin/buttons/short${size}`, `skin/buttons/short${size}Down`]}
    {...(enough === false && { enough })}
  />
);

/** A button that costs something; `PriceTag.enough` inside it tells whether the player has that much. */
export const BuyBtn = (props: BtnProps): Element => {
  const { size = 'L', icon = money, label = 'labPrice', enough, children, ...rest } = props;
  return (
    <Btn {...rest} size={size} icon={icon} label={label}>
      <Tag size={size} enough={enough} />
      {children}
    </Btn>
  );
};

/** What something costs; the card around it is what is tapped. */
export const Price = (props: Omit<BtnProps, 'name'> & { name?: string }): Element => {
  const { name = 'price', text, size = 'S', icon = money, label = 'labPrice', width = 146, enough, ...node } = props;
  return (
    <node {...node} name={name} width={width} height={sizes[size].height + sizes[size].lip}>
      <Sprite frame={`skin/buttons/buy${size}`} />
      <Tag size={size} enough={enough} />
      {inside({ text, size, icon, label }, width)}
    </node>
  );
};

/** A picture that is tapped, with its name under it. */
export const IconBtn = ({
  name,
  frame,
  side = 72,
  text,
  pressed,
  children,
  ...node
}: NodeProps & {
  name: string;
  frame: string;
  side?: number;
  text?: string;
  pressed?: string;
  children?: Element;
}): Element => (
  <node {...node} name={name} width={Math.max(touchSize, side)} height={Math.max(touchSize, side)}>
    <Button target={`${name}Face`} pressedFrame={pressed} />
    <node name={`${name}Face`} width={side} height={side}>
      <Sprite frame={frame} />
    </node>
    {text && <Text look="sign" size={24} y={-side / 2 - 12} text={text} />}
    {children}
  </node>
);

export const CloseBtn = ({ name = 'btnClose', ...node }: NodeProps): Element => (
  <node {...node} name={name} width={100} height={100}>
    <Button target={`${name}Face`} pressedFrame="skin/frames/closeDown" />
    <node name={`${name}Face`}>
      <Sprite frame="skin/frames/close" />
    </node>
  </node>
);

/** On or off, told by its children "nodeOpen" and "nodeClose". */
export const Switch = ({ name, on = true, ...node }: NodeProps & { name: string; on?: boolean }): Element => (
  <node {...node} name={name} width={124} height={touchSize}>
    <Button />
    <node name="nodeOpen" active={on}>
      <Sprite frame="skin/frames/switchOn" />
      <Text look="light" size={24} x={-22} text="开" />
    </node>
    <node name="nodeClose" active={!on}>
      <Sprite frame="skin/frames/switchOff" />
      <Text look="light" size={24} x={22} text="关" />
    </node>
  </node>
);

/** One of several pages; in `Tabs` one is on. Its node is a `Toggle`. */
export const Tab = ({
  name,
  text,
  on = false,
  width = 170,
  children,
  ...node
}: NodeProps & { name: string; text: string; on?: boolean; children?: Element }): Element => (
  <node {...node} name={name} width={width} height={touchSize}>
    <Toggle checkMark={`${name}On`} isChecked={on} zoom={0.96} />
    <node width={width} height={70}>
      <Sprite frame="skin/buttons/quietM" />
      <Text look="body" color={colors.inkSoft} width={width - 36} height={40} y={3} text={text} />
    </node>
    <node name={`${name}On`} width={width} height={70}>
      <Sprite frame="skin/buttons/buyM" />
      <node name="labOn" y={3} width={width - 36} height={40}>
        <Label text={text} size={30} outline={0xb5561c} outlineWidth={2.5} overflow="shrink" />
      </node>
    </node>
    {children}
  </node>
);

export const Tabs = ({ children, ...node }: NodeProps & { children: Element }): Element => (
  <node name="tabs" {...node}>
    <ToggleGroup />
    {children}
  </node>
);
