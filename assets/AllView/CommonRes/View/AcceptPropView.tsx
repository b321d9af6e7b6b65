/*
 * Popup that lists the items received and offers one button to pack them. It has no close button.
 */
import { AcceptPropView } from '#hall/screens/rewards.ts';
import { Btn, Panel } from '#skin';
import { Rewards } from '../parts/rewards.tsx';

export default (
  <Panel name="AcceptPropView" title="获得道具" closes={false} width={620} height={760}>
    <AcceptPropView />
    <Rewards y={60} />
    <Btn name="btnSure" kind="sure" y={-266} text="放入背包" />
  </Panel>
);
