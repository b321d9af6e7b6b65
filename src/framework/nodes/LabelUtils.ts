/*
 * Reads and writes the text of a node's label, at once or letter by letter. One lookup serves all
 * the tools, and a write without a label ends there.
 */
import { Label, type Node } from '#engine';
import { Log } from '../core/Log.ts';

const labelOf = (node: Node): Label | null => {
  const label = node.getComponent(Label);
  if (!label) Log.error('LabelUtils 找不到label组件,返回空字符串', node.name);
  return label;
};

/** The older label tools: a node without a label is reported and reads as the empty text. */
export const LabelUtils = {
  setString(node: Node, text: string | number): void {
    const label = labelOf(node);
    if (label) label.text = String(text);
  },
  getString: (node: Node): string => labelOf(node)?.text ?? '',
  // An empty label gives 0, as `Number('')` does, so only a missing label gives ''.
  getNum(node: Node): number | '' {
    const label = labelOf(node);
    return label ? Number(label.text) : '';
  },
  /** Like a typewriter. */
  setStringOneByOne(node: Node, text: string, done?: (() => void) | null, interval = 0.05): void {
    const label = labelOf(node);
    if (!label) return;
    // Splits by code points, so an emoji made of two UTF-16 units appears whole.
    const letters = [...text];
    let shown = 0;
    const step = () => {
      label.text = letters.slice(0, ++shown).join('');
      if (shown >= letters.length) done?.();
    };
    // The last argument counts the repeats after the first call: three letters need 2. An empty
    // text takes one step at once, which clears the label and calls `done`.
    if (letters.length) label.schedule(step, interval, letters.length - 1);
    else step();
  },
};
