/*
 * Shows a fixed notice that a place is not open yet: a picture, a heading, a hint and one button.
 * Both texts are written here, so they are the same wherever it opens.
 */
import { Sprite } from '#engine';
import { ComingView } from '#framework';
import { Btn, Panel, Text } from '#skin';

export default (
  <Panel name="ComingView" title="雪岭镇" width={600} height={700} y={-20}>
    <ComingView />
    <node name="sprBuried" y={130}>
      <Sprite frame="AllView/Texture/Coming/buried" />
    </node>
    <Text name="labWhy" look="head" y={-68} width={500} height={46} text="这里还埋在雪里" />
    <Text
      name="labWhen"
      look="hint"
      size={26}
      y={-122}
      width={500}
      height={36}
      text="大家正在一铲一铲地挖，很快就能用上了"
    />
    <Btn name="btnSure" kind="sure" y={-234} text="好的，我等着" />
  </Panel>
);
