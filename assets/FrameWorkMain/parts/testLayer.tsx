/*
 * Lays out a test panel that grows with its captions. Rows are placed from the top edge and the
 * field and buttons from the bottom edge, so a longer list widens only the gap between them. The
 * caller's script comes in as a child.
 */
import type { Element } from '#engine';
import { Btn, Field, Panel, Text } from '#skin';

interface Props {
  name: string;
  title: string;
  /** Of "Label_1", "Label_2" and so on. */
  captions: string[];
  placeholder: string;
  /** Of "Button", and of the one beside it. */
  enter: string;
  other: { name: string; text: string };
  children: Element;
}

const line = 56;

export const TestLayer = ({ name, title, captions, placeholder, enter, other, children }: Props): Element => {
  // Two captions give 370 + 2 * 56 = 482, five give 650. Labels are named from 1, so a caption's
  // place in the list decides its node's name.
  const height = 370 + captions.length * line;
  return (
    <Panel name={name} title={title} closes={false} height={height}>
      {children}
      {captions.map((text, i) => (
        <Text
          name={`Label_${i + 1}`}
          align="left"
          x={-280}
          y={height / 2 - 110 - i * line}
          width={560}
          height={40}
          text={text}
        />
      ))}
      <Field name="EditBox" y={220 - height / 2} width={576} placeholder={placeholder} />
      <Btn name="Button" kind="sure" x={-148} y={104 - height / 2} text={enter} />
      <Btn {...other} kind="quiet" x={148} y={104 - height / 2} />
    </Panel>
  );
};
