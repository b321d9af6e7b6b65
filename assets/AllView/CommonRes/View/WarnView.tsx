/*
 * One-button warning whose message and button text are both named labels.
 */
import { WarnView } from '#hall/screens/notices.ts';
import { Btn, Dialog } from '#skin';

export default (
  <Dialog name="WarnView" label="labContent">
    <WarnView />
    <Btn name="btnSure" kind="sure" label="labSureStr" />
  </Dialog>
);
