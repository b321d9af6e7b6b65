import { Sprite } from '#engine';
import { ComingView } from '#framework';
import { Btn, Panel, Text } from '#skin';

export default (
  <Panel name="ComingView" title="雪岭镇" width={600} height={640}>
    <ComingView />
    <node name="sprBuried" y={82}>
      <Sprite frame="skin/frames/buried" />
    </node>
    <Text look="head" y={-98} width={500} height={46} text="这里还埋在雪里" />
    <Text look="hint" size={26} y={-146} width={500} height={36} text="大家正在一铲一铲地挖，很快就能进去了" />
    <Btn name="btnSure" kind="sure" y={-226} text="好的，等着" />
  </Panel>
);
