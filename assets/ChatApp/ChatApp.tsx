/*
 * The messenger's root: wallpaper standing on the lower edge, then two empty nodes, `nodeImage`
 * drawn above `nodePnl`.
 */
import { ChatApp } from '#phone/shell/ChatApp.ts';
import { Pic } from './parts/page.tsx';
import { app } from './parts/sizes.ts';

export default (
  <node name="ChatApp">
    <ChatApp />
    <node name="pnlMain" {...app}>
      <Pic frame="wallpaper" y={-app.height / 2} anchor={[0.5, 0]} />
      <node name="nodePnl" />
      <node name="nodeImage" />
    </node>
  </node>
);
