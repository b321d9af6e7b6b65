/*
 * A yes-or-no dialog with no wording of its own beyond its two buttons.
 */
import { ComfirmView } from '#hall/screens/notices.ts';
import { Btn, Dialog } from '#skin';

export default (
  <Dialog name="ComfirmView">
    <ComfirmView />
    <Btn name="btnNo" kind="quiet" width={230} text="取消" />
    <Btn name="btnYes" kind="sure" width={230} text="确认" />
  </Dialog>
);
