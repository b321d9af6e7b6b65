import { design } from '#engine';
import { Board, CloseBtn, Text } from '#skin';
import { MainTaskView } from '#story/tasks/MainTaskView.ts';

export default (
  <node name="MainTaskView" {...design}>
    <MainTaskView />
    <Board name="bg0" x={design.width} y={260} width={680} height={240}>
      <Text name="labTaskId" look="number" align="left" x={-300} y={72} width={160} height={40} />
      <Text name="labTaskName" look="head" y={72} width={280} height={44} />
      <Text name="labTaskDesc" align="left" x={-300} y={-26} lineHeight={42} wrap width={600} height={120} />
      <CloseBtn x={310} y={100} />
    </Board>
  </node>
);
