/*
 * A picture sent by the friend: plain, blurred or behind a button, each inactive at first. All
 * three hang by their upper left corner, 12 past the tip, where a bubble's body would begin.
 */
import { Sprite } from '#engine';
import { ChatDialogItemOtherImagePbs } from '#phone/dialog/items/ChatDialogItemOtherImagePbs.ts';
import { Icon } from '#skin';
import { friend, Holder, Said } from '../parts/lines.tsx';

export default (
  <Holder name="ChatDialogItemOtherImagePbs">
    <ChatDialogItemOtherImagePbs />
    <Said side={friend}>
      {['sprImage', 'sprImageBlur'].map(name => (
        <node name={name} x={12} anchor={[0, 1]} active={false}>
          <Sprite />
        </node>
      ))}
      <node name="btnAd" x={12} anchor={[0, 1]} active={false}>
        <Icon name="sprAd" frame="Texture/Things/clapper" side={72} />
      </node>
    </Said>
  </Holder>
);
