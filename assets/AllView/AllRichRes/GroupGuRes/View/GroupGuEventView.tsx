/*
 * Lays out the dialog for a rumour, with the component that runs it and two buttons: a quiet one
 * to refuse and a video one to accept.
 */
import { Btn, Dialog } from '#skin';
import { GroupGuEventView } from '#trade/groupGu/GroupGuEventView.ts';

export default (
  <Dialog name="GroupGuEventView" title="小道消息" label="labContent" icon="Texture/Things/mail" height={520}>
    <GroupGuEventView />
    <Btn name="btnCancel" kind="quiet" width={240} text="拒绝" />
    <Btn name="btnSure" kind="video" width={240} text="确定" />
  </Dialog>
);
