/*
 * Lays out the banner that presents a main task: its number under a scroll, its description, its
 * name on a ribbon and a button to close it.
 */
import { design } from '#engine';
import { Board, CloseBtn, Icon, Page, Ribbon, Text } from '#skin';
import { MainTaskView } from '#story/tasks/MainTaskView.ts';

/**
 * `bg0` starts a whole width to the right: its left edge is at 750 - 345 = 405, past the screen's
 * edge at 375, so it is out of sight until moved in.
 */
export default (
  <node name="MainTaskView" {...design}>
    <MainTaskView />
    <Page name="bg0" x={design.width} y={260} width={690} height={270}>
      <Board kind="well" x={-240} y={-12} width={140} height={150}>
        <Icon frame="Texture/Things/scroll" y={18} side={88} />
        <Text name="labTaskId" look="sign" size={26} y={-48} width={124} height={36} />
      </Board>
      <Text name="labTaskDesc" size={30} align="left" x={-150} y={-12} lineHeight={44} wrap width={456} height={150} />
      <Ribbon y={129} width={470}>
        <Text name="labTaskName" look="title" size={40} y={1} width={360} height={56} />
      </Ribbon>
      <CloseBtn x={321} y={121} />
    </Page>
  </node>
);
