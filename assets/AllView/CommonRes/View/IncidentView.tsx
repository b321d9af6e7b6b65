import { Btn, Dialog } from '#skin';
import { IncidentView } from '#story/incidents/IncidentView.ts';

export default (
  <Dialog name="IncidentView" title="突发事件" width={620} height={480}>
    <IncidentView />
    <Btn name="btnSure" kind="sure" y={-142} text="确定" />
  </Dialog>
);
