/*
 * Lets the player accept, refuse or go back to the contacts, in three rows 90 apart.
 */
import { ChatDialogPlayerReplaySelectPbs } from '#phone/dialog/choosers.ts';
import { Btn, Icon, money, Text } from '#skin';
import { Tray } from '../parts/page.tsx';

/**
 * The accept button carries three faces in one place, for words, money or an item, and all start
 * active. In the item's, the name ends at 30 and the amount starts at 34, so a long name grows
 * leftwards.
 */
export default (
  <node name="ChatDialogPlayerReplaySelectPbs">
    <ChatDialogPlayerReplaySelectPbs />
    <Tray height={300}>
      <Btn name="btnSure" y={90} size="M" width={520}>
        <node name="skinWord" y={4}>
          <Text name="labWord" look="carved" size={30} width={470} height={42} />
        </node>
        <node name="skinMoney" y={4}>
          <Icon frame={money} x={-60} side={52} />
          <Text name="labGoldAmount" look="carved" size={30} align="left" x={-24} />
        </node>
        <node name="skinItem" y={4}>
          <Text name="labItemName" look="carved" size={30} align="right" x={30} />
          <Text name="labItemAmount" look="carved" size={30} align="left" x={34} />
        </node>
      </Btn>
      <Btn name="btnCancel" kind="danger" size="M" width={520} label="labCancel" />
      <Btn name="btnFriend2" kind="quiet" y={-90} size="M" width={260} text="返回联系人" />
    </Tray>
  </node>
);
