import { type Element, Label, type NodeProps, RichText } from '#engine';
import { type Look, looks } from './style.ts';

interface TextProps extends NodeProps {
  /** With `<color=…>`, `<size=…>` and `<b>` it is a rich text. */
  text?: string;
  look?: Look;
  align?: 'left' | 'center' | 'right';
  /** Breaks lines at its width and grows downwards as far as it needs, or fits them into its height. */
  wrap?: boolean;
  size?: number;
  lineHeight?: number;
  /** Components that write the text. */
  children?: Element;
}

/** A text in one of the game's looks. With a width it never runs out of it: long words shrink. */
export const Text = ({
  text = '',
  look = 'body',
  align,
  wrap,
  size,
  lineHeight,
  children,
  ...node
}: TextProps): Element => {
  const { color, ...letters } = looks[look];
  const settings = {
    ...letters,
    text,
    ...(size && { size }),
    ...(align && { align }),
    ...(lineHeight && { lineHeight }),
    ...(wrap && { wrap }),
    ...(node.width && { overflow: wrap && !node.height ? ('grow' as const) : ('shrink' as const) }),
  };
  const anchor = node.anchor ?? (align && [{ left: 0, center: 0.5, right: 1 }[align], 0.5]);
  return (
    <node color={color} {...node} {...(anchor && { anchor: anchor as [number, number] })}>
      {/<(color|size|b|br)\b/.test(text) ? <RichText {...settings} /> : <Label {...settings} />}
      {children}
    </node>
  );
};
