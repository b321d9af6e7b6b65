/*
 * Chooser root whose `pnlMain` starts empty, ready for content.
 */
import { ChatDialogPlayerReplayPb } from '#phone/dialog/choosers.ts';

export default (
  <node name="ChatDialogPlayerReplayPb">
    <ChatDialogPlayerReplayPb />
    <node name="pnlMain" />
  </node>
);
