import { Button, Mask, ScrollView } from '#engine';
import { ItemConst } from '#framework';
import { BagView } from '#hall/screens/BagView.ts';
import { Board, CloseBtn, colors, Icon, money, Panel, Tab, Tabs, Text } from '#skin';

const [width, height] = [604, 720];
const cell = { width: 142, height: 172 };

export default (
  <Panel name="BagView" title="物品背包" width={690} height={1150}>
    <BagView />
    <Tabs name="tabLayer" y={432}>
      {ItemConst.BagConfig.map(({ name }, i) => (
        <Tab name={`tabBg${i}`} x={(i - 1.5) * 154} width={148} text={name} on={!i} />
      ))}
    </Tabs>
    <Board kind="field" y={10} width={width + 20} height={height + 16}>
      <Text name="labEmpty" look="hint" size={28} text="这里还是空的" />
    </Board>
    <node name="ScrollViewLayer" y={10}>
      <node name="storeScrollView" width={width} height={height}>
        <Mask />
        <ScrollView />
        <node name="content" y={height / 2} anchor={[0.5, 1]} width={width}>
          <node width={width} height={cell.height}>
            {[0, 1, 2, 3].map(i => (
              <node name="item" x={(i - 1.5) * (cell.width + 8)} {...cell}>
                <Board name="sprBg" {...cell} />
                <Board name="sprSelect" kind="cardOn" {...cell} active={false} />
                <Icon y={24} side={96} />
                <Text name="labAmount" look="sign" size={23} align="right" x={62} y={-14} width={110} height={32} />
                <Text name="labName" look="small" y={-54} width={130} height={34} />
                <node name="sprNode" {...cell}>
                  <Button target="item" zoom={0.95} />
                </node>
              </node>
            ))}
          </node>
        </node>
      </node>
    </node>
    <Text name="labHint" look="hint" size={26} y={-442} text="点一下物品，看看它值多少" />
    <Board name="description" y={-442} width={width + 20} height={150} active={false}>
      <Board kind="well" x={-236} width={118} height={118}>
        <Icon side={96} />
      </Board>
      <Text name="labName" look="head" align="left" x={-160} y={32} width={230} height={46} />
      <Text name="labAmount" look="number" align="left" x={84} y={32} width={130} height={40} />
      <Text align="left" x={-160} y={-28} color={colors.inkSoft} text="售价：" />
      <Icon name="sprMoney" frame={money} x={-48} y={-27} side={46} />
      <Text name="labPrice" look="number" align="left" x={-16} y={-28} width={200} height={40} />
      <CloseBtn name="btnCloseDesc" x={266} y={36} scale={0.8} />
    </Board>
  </Panel>
);
