import { GetPropView } from '#hall/screens/notices.ts';
import { Btn, Dialog } from '#skin';

export default (
  <Dialog name="GetPropView" title="道具获取" closes width={620} height={480}>
    <GetPropView />
    <Btn name="btnCancel" kind="quiet" x={-138} y={-142} width={256} text="以后再说" />
    <Btn name="btnSure" kind="sure" x={138} y={-142} width={256} text="前往查看" />
  </Dialog>
);
