/*
 * A place sent by the friend, as a card with a button to go there. The button's y of -139 sets it
 * in the pale strip, which begins 106 down.
 */
import { ChatDialogItemOtherPlacePbs } from '#phone/dialog/items/ChatDialogItemOtherPlacePbs.ts';
import { Btn } from '#skin';
import { Card, cardHeight, friend, Holder, Said } from '../parts/lines.tsx';

export default (
  <Holder name="ChatDialogItemOtherPlacePbs" height={cardHeight}>
    <ChatDialogItemOtherPlacePbs />
    <Said side={friend}>
      <Card side={friend} frame="theirPlace" title="位置" icon={['sprPin', 'ChatApp/Texture/pin']} label="labName">
        <Btn name="btnJump" size="S" x={112} y={-139} text="前往" />
      </Card>
    </Said>
  </Holder>
);
