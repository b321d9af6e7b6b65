import { type Element, Layout, type NodeProps, Sprite } from '#engine';
import { BoxCollider } from '#engine/physics';
import { Board, Btn, colors, Field, Page, Text } from '#skin';
import { hidden, strokes } from './field.ts';

/** Some strokes of the field, or all of it in ink; each `side` long. */
export const Strokes = (props: NodeProps & { side: number; only?: number[] }): Element => {
  const { side, only = hidden.田, color = colors.ink, ...node } = props;
  return only.map(i => (
    <node {...node} x={strokes[i].x * side} y={strokes[i].y * side} angle={strokes[i].angle}>
      <BoxCollider size={{ width: side - 50, height: 88 }} />
      <node width={side + 26} height={26} color={color}>
        <Sprite frame="skin/pieces/white" />
      </node>
    </node>
  ));
};

/** The count, and the row of the characters that were found. */
export const Found = ({ y }: { y: number }): Element => (
  <Board kind="field" y={y} width={600} height={140}>
    <Text name="tips" y={36} />
    <node name="text_layer" y={-24}>
      <Layout spacingX={10} />
    </node>
    <Text name="text_p" look="number" size={46} active={false} />
  </Board>
);

/** A page for the kits that are typed into; what they show lies around y 0 of the children. */
export const TypingPage = ({ children }: { children: Element }): Element => (
  <>
    <Page y={20} width={690} height={820}>
      <node y={150}>{children}</node>
      <Found y={-155} />
      <Field name="edit_box" x={-110} y={-300} width={380} placeholder="点这里，输入一个字" />
      <Btn name="bt" kind="sure" x={200} y={-300} width={200} text="确定" />
    </Page>
    <Btn name="next_bt" y={-460} text="够了，过关" />
    <Btn name="testBtn" kind="quiet" size="S" x={260} y={-460} text="自动填写" />
  </>
);
