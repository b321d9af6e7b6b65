import { type Element, Layout } from '#engine';
import { PopIn } from '#framework';
import { ItemCell, Shine, Text } from '#skin';

/** What a player gets, with its worth; `rewards.ts` fills it. */
export const Rewards = ({ y = 0 }: { y?: number }): Element => (
  <node y={y}>
    <Shine y={20} width={520} />
    <node name="nodeRoom" y={20} width={540} height={390}>
      <node name="layout">
        <Layout kind="grid" columns={3} spacingX={24} spacingY={16} />
        <node width={156} height={190}>
          <PopIn delay={0.2} stagger={0.1} />
          <ItemCell y={19} side={150} amount="1" />
          <Text name="labName" size={26} y={-76} width={156} height={36} />
        </node>
      </node>
    </node>
    <Text align="right" x={36} y={-214} text="物品价值：" />
    <Text name="labValue" look="number" align="left" x={40} y={-214} width={180} height={40} />
  </node>
);
