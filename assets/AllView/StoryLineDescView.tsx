/*
 * Lays out a panel with a picture, a wrapped description and a button to confirm; the picture and
 * the text are left blank here, to be filled by name.
 */
import { Sprite } from '#engine';
import { Btn, Panel, Text } from '#skin';
import { StoryLineDescView } from '#story/lines/StoryLineDescView.ts';

export default (
  <Panel name="StoryLineDescView" title="故事" width={620} height={820}>
    <StoryLineDescView />
    <node name="sprTitle" y={170} width={540} height={330}>
      <Sprite />
    </node>
    <Text name="labDesc" size={30} lineHeight={46} wrap y={-110} width={500} height={190} />
    <Btn name="btnSure" kind="sure" y={-300} text="确定" />
  </Panel>
);
