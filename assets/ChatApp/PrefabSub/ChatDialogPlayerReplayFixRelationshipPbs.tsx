/*
 * Offered after an unsuitable reply: go back to the contacts or choose again. At 200 high, the
 * tray rises 76 above the usual footer to fit the text over the buttons.
 */
import { ChatDialogPlayerReplayFixRelationshipPbs } from '#phone/dialog/choosers.ts';
import { Btn, Text } from '#skin';
import { Tray } from '../parts/page.tsx';

export default (
  <node name="ChatDialogPlayerReplayFixRelationshipPbs">
    <ChatDialogPlayerReplayFixRelationshipPbs />
    <Tray height={200}>
      <Text name="labDefriend" y={50} text="回复似乎不太合适" />
      <Btn name="btnFriend2" kind="quiet" x={-140} y={-34} size="M" width={260} text="返回联系人" />
      <Btn name="btnSure" kind="video" x={140} y={-34} size="M" width={260} label="labWord" text="重新选择" />
    </Tray>
  </node>
);
