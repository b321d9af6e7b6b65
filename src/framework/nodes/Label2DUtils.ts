import { Label, type Node, RichText } from '#engine';
import { Log } from '../core/Log.ts';

const labelOf = (node: Node): Label => node.getComponent(Label)!;
/** How many letters a line of the node holds. */
const capacity = (node: Node): number => Math.floor((node.width - 2) / (labelOf(node).size + 2));
const letterLength = (letter: string): number => (letter.charCodeAt(0) > 255 ? 2 : 1);

const setString = (node: Node, text: string | number): void => {
  const label = node.getComponent(Label) ?? node.getComponent(RichText);
  if (label) label.text = String(text);
  else Log.error('LabelUtils setString com == null', node.name);
};
/** Chinese letters count double. */
const strLength = (text: string): number => [...text].reduce((sum, letter) => sum + letterLength(letter), 0);

const getStringPPPByStrLength = (text: string, maxLength = 0, reserve = false): string => {
  if (strLength(text) <= maxLength) return text;
  if (!maxLength) return `${text}...`;
  let left = reserve ? maxLength - 3 : maxLength;
  const letters = [...text];
  const end = letters.findIndex(letter => (left -= letterLength(letter)) < 0);
  return `${letters.slice(0, end).join('')}...`;
};

/** The newer label tools: rich texts too, and texts that are too long. */
export const Label2DUtils = {
  setString,
  setFontSzie(node: Node, size: number): void {
    labelOf(node).size = size;
  },
  getString: (node: Node): string => labelOf(node).text,
  setColor(node: Node, color: number): void {
    node.color = color;
  },
  /** Ends in dots what is wider than the node. */
  setStringPPP(node: Node, text: string): void {
    const letters = [...text];
    const fits = capacity(node);
    setString(node, letters.length > fits ? `${letters.slice(0, Math.max(0, fits - 1)).join('')}...` : text);
    if (letters.length > fits) labelOf(node).align = 'left';
  },
  /** The height that the text needs at the node's width. */
  getFixWidthLabHeight(node: Node): number {
    const { text, size, lineHeight } = labelOf(node);
    const height = lineHeight || size * 1.25;
    const lines = Math.ceil([...text].length / capacity(node));
    return lines * height + height - size;
  },
  /** The last digits alone, when there are more: 1234 with width 3 gives 234. */
  prefixZero: (value: string | number, width: number): string => ('0'.repeat(width - 1) + value).slice(-width),
  strLength,
  setStringEmptyByMinLength(node: Node, text: string, minLength = 0): void {
    setString(node, ' '.repeat(Math.max(0, minLength - strLength(text))) + text);
  },
  getStringPPPByStrLength,
  setStringPPPByStrLength: (node: Node, text: string, maxLength?: number, reserve?: boolean): void =>
    setString(node, getStringPPPByStrLength(text, maxLength, reserve)),
};
