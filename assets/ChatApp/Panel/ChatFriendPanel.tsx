/*
 * Lists the friends who have written, each row a button with head, name, last words and a red dot.
 * The header comes after the list, so its snowy hem is drawn over the rows.
 */
import { Button } from '#engine';
import { ChatFriendPanel } from '#phone/friends/ChatFriendPanel.ts';
import { colors, List, RedDot, Text } from '#skin';
import { Head, Header, Pic } from '../parts/page.tsx';
import { app, header } from '../parts/sizes.ts';

/**
 * The list is 896 high around y -59: its top is 22 below the header and its foot meets the app's
 * lower edge.
 */
export default (
  <node name="ChatFriendPanel">
    <ChatFriendPanel />
    <List y={-header / 2 - 11} width={app.width} height={app.height - header - 22} gapY={10}>
      <node name="item" width={app.width} height={136}>
        <Pic name="btn" frame="row" width={app.width - 24} height={136}>
          <Button zoom={0.97} />
          <Head side={98} x={-214} y={4} />
          <Text name="labName" look="head" size={32} align="left" x={-148} y={27} width={380} height={42} />
          <Text name="labWord" look="hint" size={25} align="left" x={-148} y={-19} width={382} height={34} />
          <Pic frame="chevron" x={254} y={4} />
          <RedDot name="sprRedPoint" x={-169} y={47} />
        </Pic>
      </node>
    </List>
    <Text name="labNobody" color={colors.inkSoft} y={120} text="还没有人来信" />
    <Header text="聊天">
      <Pic frame="logo" x={-84} y={-42} />
    </Header>
  </node>
);
