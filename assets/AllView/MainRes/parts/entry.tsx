import { Button, type Element, type NodeProps } from '#engine';
import { Icon, Text, touchSize } from '#skin';

/** Any wider, it would reach the buttons of the widest panels. */
const side = 66;

/** A small round button at the screen's side, its word on its rim. */
export const Entry = ({
  picture,
  text,
  children,
  ...node
}: NodeProps & { name: string; picture: string; text: string; children?: Element }): Element => (
  <node {...node} width={side} height={touchSize}>
    <Button target={`${node.name}Face`} />
    <Icon name={`${node.name}Face`} frame={`AllView/MainRes/Entries/${picture}`} side={side} />
    <Text look="sign" size={22} y={-32} text={text} />
    {children}
  </node>
);
