/*
 * Shows the outcome of an appraisal: the submitted price and the market's estimate, a seal for
 * genuine or forged, and buttons to double the income, take the reward or put the piece in the
 * bag. The window starts fully transparent and both seals start inactive.
 */
import { type Element, Layout, Sprite } from '#engine';
import { PopIn } from '#framework';
import { Btn, Confetti, Page, Text } from '#skin';
import { OldStuffCheckUpResultUI } from '#trade/antiques/OldStuffCheckUpResultUI.ts';
import { Sum } from '../parts/sum.tsx';

/**
 * `more` comes before the seal and so lies behind it. As a child of the same node it also stays
 * inactive until the seal is shown; only the genuine one uses this, for its confetti.
 */
const seal = (name: string, frame: string, text: string, more?: Element) => (
  <node name={name} active={false}>
    {more}
    <node x={236} y={-190} angle={-12}>
      <PopIn />
      <Sprite frame={`AllView/OldStuffRes/Room/${frame}`} />
      <Text look="light" size={42} text={text} />
    </node>
  </node>
);

export default (
  <node name="OldStuffCheckUpResultUI" opacity={0}>
    <OldStuffCheckUpResultUI />
    <Page y={-270} width={600} height={270}>
      <Text name="labName" look="head" size={46} y={72} width={300} height={60} />
      <Sum title="提交价格:" icon="sprOutput1" label="labUpPrice" x={-20} y={4} large />
      <Sum title="市场估价:" icon="sprOutput2" label="labMarketPrice" x={-20} y={-54} />
    </Page>
    {seal('sprReal', 'genuine', '真品', <Confetti y={100} />)}
    {seal('sprFake', 'forged', '赝品')}
    <Btn name="btnDouble" kind="video" size="XL" label="labMultipleIncome" y={-474} width={400} />
    <node y={-594}>
      <Layout spacingX={32} />
      <Btn name="btnGetIt" text="领取奖励" />
      <Btn name="btnInBag" kind="sure" text="放入背包" />
    </node>
  </node>
);
