import type { Element, NodeProps } from '#engine';
import { Icon, Text } from '#skin';

interface SumProps extends NodeProps {
  title: string;
  /** The names of its picture and of its figures. */
  icon: string;
  label: string;
  large?: boolean;
}

/** A line of a bill. */
export const Sum = ({ title, icon, label, large, ...node }: SumProps): Element => (
  <node {...node}>
    <Text align="right" x={-56} text={title} />
    <Icon name={icon} x={-16} side={large ? 54 : 44} />
    <Text
      name={label}
      look={large ? 'number' : 'body'}
      size={large ? 42 : 30}
      align="left"
      x={22}
      width={170}
      height={54}
      text="0"
    />
  </node>
);
