import { EditBox, type Element, Label, type NodeProps } from '#engine';
import { looks, touchSize } from './style.ts';
import { Board } from './things.tsx';

/** A line that is typed into; its node is an `EditBox`. */
export const Field = ({
  placeholder = '',
  width = 400,
  ...node
}: NodeProps & { name: string; placeholder?: string }): Element => (
  <Board kind="field" {...node} width={width} height={touchSize}>
    <EditBox placeholder={placeholder} />
    <node width={width - 36} height={48} color={looks.small.color}>
      <Label size={looks.small.size} align="left" overflow="clip" />
    </node>
  </Board>
);
