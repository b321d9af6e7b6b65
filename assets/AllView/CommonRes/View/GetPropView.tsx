/*
 * Dialog about getting an item: the player can put it off, go and look, or close it.
 */
import { GetPropView } from '#hall/screens/notices.ts';
import { Btn, Dialog } from '#skin';

export default (
  <Dialog name="GetPropView" icon="Texture/Things/magnifier" title="道具获取" closes>
    <GetPropView />
    <Btn name="btnCancel" kind="quiet" width={244} text="以后再说" />
    <Btn name="btnSure" kind="sure" width={244} text="前往查看" />
  </Dialog>
);
