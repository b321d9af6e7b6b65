import type { Element } from '#engine';
import { Board, Btn, List, Panel, Text } from '#skin';

/** What to do in a room or a plot; the child is its script. */
export const TipsPanel = ({ name, children }: { name: string; children: Element }): Element => (
  <Panel name={name} title="小提示" width={600} height={620}>
    {children}
    <Board kind="field" y={50} width={524} height={350} />
    <List y={48} width={500} height={320}>
      <Text name="labTips" size={30} lineHeight={50} align="left" anchor={[0.5, 0.5]} wrap width={480} />
    </List>
    <Btn name="btnSure" kind="sure" y={-202} text="确定" />
  </Panel>
);
