import { type Element, Sprite } from '#engine';
import { ComingView } from '#framework';
import { Btn, Panel, Text } from '#skin';
import { CompanyHeader } from './parts/companyHeader.tsx';

/** Hangs under the frame on two ropes. */
const Sign = (company: Parameters<typeof CompanyHeader>[0]): Element => (
  <node name={`sign${company.viewName}`} y={-436} active={false}>
    {[-200, 200].map(x => (
      <node x={x} y={98} width={8} height={76} color={0x8d5431}>
        <Sprite frame="skin/pieces/white" />
      </node>
    ))}
    <CompanyHeader {...company} />
  </node>
);

export default (
  <Panel name="ComingView" title="雪岭镇" width={600} height={640}>
    <ComingView />
    <node name="sprBuried" y={82}>
      <Sprite frame="skin/frames/buried" />
    </node>
    <Text name="labWhy" look="head" y={-98} width={500} height={46} text="这里还埋在雪里" />
    <Text
      name="labWhen"
      look="hint"
      size={26}
      y={-146}
      width={500}
      height={36}
      text="大家正在一铲一铲地挖，很快就能用上了"
    />
    <Btn name="btnSure" kind="sure" y={-226} text="好的，我等着" />
    <Sign viewName="MarketView" />
    <Sign viewName="FixCarView" locKey="SecretaryFetchForCar" />
    <Sign viewName="ThrowCircleView" locKey="SecretaryFetchForCircle" />
    <Sign viewName="UnderWaterView" locKey="SecretaryFetchForUnderWater" />
    <Sign viewName="FishView" locKey="SecretaryFetchForFish" />
  </Panel>
);
