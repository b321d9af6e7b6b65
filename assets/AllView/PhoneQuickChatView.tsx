/*
 * Shows the held phone with a mail icon and its caption on the desktop layer, which lies under the
 * app layer of HeldPhone.
 */
import { design } from '#engine';
import { PhoneQuickChatView } from '#phone/shell/PhoneView.ts';
import { Icon, Text } from '#skin';
import { HeldPhone } from './PhoneRes/parts/held.tsx';

export default (
  <node name="PhoneQuickChatView" {...design}>
    <PhoneQuickChatView />
    <HeldPhone>
      <node name="nodeDestopLayer">
        <Icon frame="Texture/Things/mail" x={-200} y={410} />
        <Text look="small" x={-200} y={346} text="聊天" />
      </node>
    </HeldPhone>
  </node>
);
