import { Btn, List, Panel, Text } from '#skin';
import { StoryTipView } from '#story/tips/StoryTipView.ts';

export default (
  <Panel name="StoryTipView" title="小提示" width={600} height={620}>
    <StoryTipView />
    <List y={32} width={500} height={350}>
      <Text name="labTips" size={30} lineHeight={50} align="left" anchor={[0.5, 0.5]} wrap width={480} />
    </List>
    <Btn name="btnSure" kind="sure" y={-216} text="确定" />
  </Panel>
);
