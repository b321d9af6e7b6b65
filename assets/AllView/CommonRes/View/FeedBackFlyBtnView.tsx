/*
 * Puts a single feedback entry at the upper left of a node of the full design size.
 */
import { design } from '#engine';
import { FeedBackFlyBtnView } from '#hall/social/FeedBackFlyBtnView.ts';
import { Entry } from '../../MainRes/parts/entry.tsx';

export default (
  <node name="FeedBackFlyBtnView" {...design}>
    <FeedBackFlyBtnView />
    <Entry name="btnFly" picture="feedback" text="反馈" x={-339} y={497} />
  </node>
);
