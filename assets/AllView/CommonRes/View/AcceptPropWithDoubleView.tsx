/*
 * Reward popup with a video button for double above the plain one. It is 110 taller than
 * `AcceptPropView` and `Rewards` sits 55 higher, so the top margin stays 320.
 */
import { AcceptPropWithDoubleView } from '#hall/screens/rewards.ts';
import { Btn, Panel } from '#skin';
import { Rewards } from '../parts/rewards.tsx';

export default (
  <Panel name="AcceptPropWithDoubleView" title="获得道具" closes={false} width={620} height={870}>
    <AcceptPropWithDoubleView />
    <Rewards y={115} />
    <Btn name="btnDouble" kind="video" y={-206} width={340} text="双倍领取" />
    <Btn name="btnSure" kind="sure" y={-322} width={340} text="放入背包" />
  </Panel>
);
