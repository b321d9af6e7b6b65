import { type Element, Layout, Sprite } from '#engine';
import { PopIn } from '#framework';
import { Board, Burst, Icon, ItemCell, money, Shine, Text } from '#skin';

/** What a player gets, with its worth; `rewards.ts` fills it. */
export const Rewards = ({ y = 0 }: { y?: number }): Element => (
  <node y={y}>
    <node y={36}>
      <Sprite frame="AllView/Texture/Rewards/sky" />
      <Shine width={412} />
      <Burst kind="sparks" width={300} height={160} />
    </node>
    <node name="nodeRoom" y={36} width={520} height={390}>
      <node name="layout">
        <Layout kind="grid" columns={3} spacingX={16} spacingY={16} />
        <node width={156} height={190}>
          <PopIn delay={0.2} stagger={0.1} />
          <Board kind="cardOn" width={156} height={190} />
          <ItemCell y={23} side={126} amount="1" />
          <Text name="labName" size={25} y={-62} width={138} height={36} />
        </node>
      </node>
    </node>
    <node y={-214}>
      <Layout spacingX={8} />
      <Text text="物品价值：" />
      <Icon name="sprValue" frame={money} side={46} />
      <Text name="labValue" look="number" />
    </node>
  </node>
);
