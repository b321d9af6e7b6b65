import { Btn, Dialog } from '#skin';
import { IncidentNoConditionView } from '#story/incidents/IncidentView.ts';

export default (
  <Dialog name="IncidentNoConditionView" title="突发事件" width={620} height={440}>
    <IncidentNoConditionView />
    <Btn name="btnSure" kind="sure" y={-124} text="确定" />
  </Dialog>
);
