import { Button, type Element, Label, type NodeProps, Sprite, Toggle, ToggleGroup } from '#engine';
import { PriceTag } from '#framework';
import { buttonSizes, colors, touchSize } from './style.ts';
import { Text } from './text.tsx';

const kinds = {
  /** Costs something. */
  buy: { color: colors.white, outline: colors.brown },
  /** Says yes. */
  sure: { color: colors.white, outline: 0x2f5a30 },
  /** Starts a film: a clapper stands on it. */
  video: { color: colors.white, outline: 0x24487a },
  /** Says no, or later. */
  quiet: { color: colors.ink, outline: null },
  /** Can't be taken back. */
  danger: { color: colors.white, outline: colors.redDeep },
  /** Can't be had yet: a padlock stands on it. */
  locked: { color: colors.white, outline: 0x594f6e },
};
export type ButtonKind = keyof typeof kinds;

type ButtonSize = keyof typeof buttonSizes;
const pill = (kind: ButtonKind | 'short', size: ButtonSize) => `skin/buttons/${kind}${size === 'XL' ? 'L' : size}`;

const icons: Partial<Record<ButtonKind, string>> = {
  video: 'Texture/Things/clapper',
  locked: 'Texture/Things/locked',
};
export const money = 'Texture/Things/notes';

interface FaceProps {
  text?: string;
  kind?: ButtonKind;
  size?: ButtonSize;
  /** A frame; it stands left of the text. */
  icon?: string;
  /** A small second line, on the sizes L and XL. */
  hint?: string;
  /** The name of the text's node. */
  label?: string;
}

/** What stands on a button's face, whose middle lies over that of the whole picture. */
const inside = (face: FaceProps, width: number): Element => {
  const { text = '', hint, kind = 'buy', size = 'L', icon = icons[kind], label = 'lab' } = face;
  const { color, outline } = kinds[kind];
  const { height, lip, text: letters, icon: side } = buttonSizes[size];
  const margin = height * 0.24;
  const room = width - 2 * margin - (icon ? side : 0);
  const writing = (name: string, words: string, size: number, y: number) => (
    <node name={name} x={icon ? side / 2 : 0} y={lip / 2 + y} width={room} height={size * 1.3} color={color}>
      <Label text={words} size={size} outline={outline} outlineWidth={size / 8} overflow="shrink" />
    </node>
  );
  return (
    <>
      {icon && (
        <node name="sprAd" x={room > side / 2 ? margin + (side - width) / 2 : 0} y={lip / 2} width={side} height={side}>
          <Sprite frame={icon} />
        </node>
      )}
      {writing(label, text, hint ? letters * 0.84 : letters, hint ? 14 : 0)}
      {hint && writing(`${label}Hint`, hint, 22, -height * 0.24)}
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
    hint,
    kind = 'buy',
    size = 'L',
    icon,
    label,
    children,
    name,
    width = buttonSizes[size].width,
    off,
    ...node
  } = props;
  const { height, lip } = buttonSizes[size];
  const face = `${name}Face`;
  return (
    <node {...node} name={name} width={Math.max(touchSize, width)} height={Math.max(touchSize, height + lip)}>
      <Button
        target={face}
        pressedFrame={`${pill(kind, size)}Down`}
        zoom={0.96}
        {...(off && { interactable: false })}
      />
      <node name={face} width={width} height={height + lip}>
        <Sprite frame={pill(kind, size)} />
        {inside({ text, hint, kind, size, icon, label }, width)}
        {children}
      </node>
    </node>
  );
};

const Tag = ({ size, enough }: { size: ButtonSize; enough?: boolean }): Element => (
  <PriceTag
    normal={[pill('buy', size), `${pill('buy', size)}Down`]}
    short={[pill('short', size), `${pill('short', size)}Down`]}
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
    <node {...node} name={name} width={width} height={buttonSizes[size].height + buttonSizes[size].lip}>
      <Sprite frame={pill('buy', size)} />
      <Tag size={size} enough={enough} />
      {inside({ text, size, icon, label }, width)}
    </node>
  );
};

/** The look of a button: on something larger that is tapped as a whole, or "locked" over a button's own face. */
export const Pill = ({
  text,
  kind = 'buy',
  size = 'M',
  width = 200,
  ...node
}: Omit<BtnProps, 'name'> & { name?: string }): Element => (
  <node {...node} width={width} height={buttonSizes[size].height + buttonSizes[size].lip}>
    <Sprite frame={pill(kind, size)} />
    {inside({ text, kind, size }, width)}
  </node>
);

/** A word on a small pill that is not tapped: on a button's shoulder, or as the title of a plaque. */
export const Badge = ({
  text,
  kind = 'danger',
  label = 'labBadge',
  width = [...text].length * 23 + 36,
  ...node
}: NodeProps & { text: string; kind?: ButtonKind; label?: string }): Element => (
  <node {...node} width={width} height={44}>
    <Sprite frame={pill(kind, 'S')} />
    <node name={label} y={2} width={width - 20} height={32} color={kinds[kind].color}>
      <Label text={text} size={23} outline={kinds[kind].outline} outlineWidth={3} overflow="shrink" />
    </node>
  </node>
);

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
    {text && <Text look="sign" size={27} y={-side / 2 - 4} text={text} />}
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

/** One of several pages; in `Tabs` one is on. Its node is a `Toggle`, and stands 28 over the top of its page. */
export const Tab = ({
  name,
  text,
  on = false,
  width = 170,
  children,
  ...node
}: NodeProps & { name: string; text: string; on?: boolean; children?: Element }): Element => (
  <node {...node} name={name} width={width} height={touchSize}>
    <Toggle checkMark={`${name}On`} isChecked={on} zoom={1} />
    <node y={-3} width={width - 8} height={54}>
      <Sprite frame="skin/frames/tabOff" />
      <Text look="light" color={colors.lamp} width={width - 36} height={40} text={text} />
    </node>
    <node name={`${name}On`} y={-2} width={width} height={84}>
      <Sprite frame="skin/frames/tabOn" />
      <Text name="labOn" look="head" color={colors.red} width={width - 36} height={46} y={2} text={text} />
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
