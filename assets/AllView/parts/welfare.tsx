/*
 * Builds the panel for fetching a reward. `Welfare` lays the reward, a middle node and three
 * buttons over one another; the `Steps` it is given as children all share that middle node and
 * start inactive, so one must be switched on to be seen.
 */
import type { Element } from '#engine';
import { Board, Btn, Icon, money, Panel, Shine, Text } from '#skin';

/**
 * Pictures for the steps before the gift, by index: with three of them, a list of steps can hold
 * four entries at most.
 */
const pictures = ['Texture/Things/hand', 'Texture/Things/phone', 'Texture/Things/heart'];

/** The way to the reward in one edition; its last step is the gift. */
export const Steps = ({ name, steps }: { name: string; steps: string[] }): Element => {
  // The steps share a fixed height of 372. Three get 124 each and stand at y 124, 0 and -124, on
  // boards 112 high.
  const pitch = 372 / steps.length;
  return (
    <node name={name} active={false}>
      {steps.map((text, i) => (
        <Board y={((steps.length - 1) / 2 - i) * pitch} width={560} height={pitch - 12}>
          <Icon frame={i < steps.length - 1 ? pictures[i] : 'Texture/Things/gift'} x={-216} y={3} side={pitch * 0.6} />
          <Text look="head" size={32} align="left" x={-156} y={3} width={410} height={46} text={text} />
        </Board>
      ))}
    </node>
  );
};

/** Its children are the editions' `Steps`. */
export const Welfare = ({ name, script, children }: { name: string; script: Element; children: Element }): Element => (
  <Panel name={name} title="入口奖励" height={880}>
    {script}
    <node y={256}>
      <Shine x={-84} width={260} />
      <Icon name="sprReward" frame={money} x={-84} side={128} />
      <Text name="labMoney" look="number" size={72} align="left" x={4} />
    </node>
    <node name="nodeMid" y={-46}>
      {children}
    </node>
    <Btn name="btnFetch" kind="sure" y={-318} text="领取" />
    <Btn name="btnNoFetch" kind="quiet" y={-318} text="已领取" />
    <Btn name="btnEnterSidebar" y={-318} width={320} text="进入侧边栏" />
  </Panel>
);
