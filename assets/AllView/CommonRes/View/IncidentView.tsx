/*
 * Incident dialog with one button; the title is fixed and no text is given here.
 */
import { Btn, Dialog } from '#skin';
import { IncidentView } from '#story/incidents/IncidentView.ts';

export default (
  <Dialog name="IncidentView" icon="Texture/Things/mail" title="突发事件">
    <IncidentView />
    <Btn name="btnSure" kind="sure" text="确定" />
  </Dialog>
);
