/*
 * Greets the user by the name typed into an edit box. The box's events are listened for on its
 * node: a change of text updates the greeting, and the return key passes the second step.
 */
import { EditBox, Label } from '#engine';
import { Board, Text } from '#skin';
import { Sample, Stage } from './parts/sample.tsx';

class Writing extends Sample {
  steps = { write: 'Write your name', enter: 'Press return' };

  start(): void {
    const field = this.node.find('field')!;
    const hello = this.node.find('labHello')!.getComponent(Label)!;
    field.on('text-changed', (text: string) => {
      // An empty text is falsy and goes to the label as it is, so clearing the field removes the
      // greeting instead of leaving "Hello, !".
      hello.text = text && `Hello, ${text}!`;
      this.done('write');
    });
    field.on('editing-return', () => this.done('enter'));
  }
}

export default (
  <Stage name="Writing" title="An edit box">
    <Writing />
    <Board kind="field" name="field" y={220} width={520} height={88}>
      <EditBox placeholder="Your name" maxLength={12} />
    </Board>
    <Text name="labHello" look="head" y={80} width={600} height={60} />
  </Stage>
);
