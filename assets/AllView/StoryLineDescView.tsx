import { Sprite } from '#engine';
import { Btn, Panel, Text } from '#skin';
import { StoryLineDescView } from '#story/lines/StoryLineDescView.ts';

export default (
  <Panel name="StoryLineDescView" title="故事" width={600} height={680}>
    <StoryLineDescView />
    <node name="sprTitle" y={132} width={200} height={200}>
      <Sprite />
    </node>
    <Text name="labDesc" size={30} lineHeight={46} wrap y={-76} width={500} height={190} />
    <Btn name="btnSure" kind="sure" y={-246} text="确定" />
  </Panel>
);
