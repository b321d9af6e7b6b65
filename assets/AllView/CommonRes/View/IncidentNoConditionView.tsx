/*
 * Incident dialog with a single confirm button; its title and icon match those of `IncidentView`.
 */
import { Btn, Dialog } from '#skin';
import { IncidentNoConditionView } from '#story/incidents/IncidentView.ts';

export default (
  <Dialog name="IncidentNoConditionView" icon="Texture/Things/mail" title="突发事件">
    <IncidentNoConditionView />
    <Btn name="btnSure" kind="sure" text="确定" />
  </Dialog>
);
