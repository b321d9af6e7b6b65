/*
 * Lays out the bag: tabs on top, a masked scroll window with a row of four cells, and a strip at
 * the bottom for the chosen item. The tabs come from ItemConst.BagConfig, and BagView is the
 * component placed beside them. The empty notice lies on the board behind the scroll window.
 */
import { Button, Mask, ScrollView } from '#engine';
import { ItemConst } from '#framework';
import { BagView } from '#hall/screens/BagView.ts';
import { Board, CloseBtn, colors, Icon, money, Panel, Tab, Tabs, Text } from '#skin';

/**
 * The scroll window holds four cells and three gaps: 4 × 140 + 3 × 8 = 584 of the 596, which
 * leaves 6 at either side. A wider cell needs a wider window, or the mask cuts it off.
 */
const [width, height] = [596, 720];
const cell = { width: 140, height: 172 };

/**
 * The offset i − 1.5 centres exactly four things: cells stand at −222, −74, 74 and 222, and the
 * tabs are centred only while BagConfig has four entries. The content is anchored at its top and
 * placed at height / 2 = 360, so it grows downward from the window's upper edge. labHint and
 * description share the bottom strip, and description starts inactive. labName and labAmount occur
 * both in the cells and in description, so a search by name has to begin at the right parent.
 */
export default (
  <Panel name="BagView" title="物品背包" width={704} height={1150}>
    <BagView />
    <Board kind="plaque" y={34} width={width + 40} height={height + 54}>
      <node name="labEmpty">
        <Icon name="sprEmpty" frame="Texture/Things/bag" y={60} side={130} opacity={130} />
        <Text look="hint" size={28} y={-44} text="这里还是空的" />
      </node>
    </Board>
    <Tabs name="tabLayer" y={451}>
      {ItemConst.BagConfig.map(({ name }, i) => (
        <Tab name={`tabBg${i}`} x={(i - 1.5) * 146} width={146} text={name} on={!i} />
      ))}
    </Tabs>
    <node name="ScrollViewLayer" y={38}>
      <node name="storeScrollView" width={width} height={height}>
        <Mask />
        <ScrollView />
        <node name="content" y={height / 2} anchor={[0.5, 1]} width={width}>
          <node width={width} height={cell.height}>
            {[0, 1, 2, 3].map(i => (
              <node name="item" x={(i - 1.5) * (cell.width + 8)} {...cell}>
                <Board name="sprBg" {...cell} />
                <Board name="sprSelect" kind="cardOn" {...cell} active={false} />
                <Board kind="well" y={22} width={120} height={108} />
                <Icon y={24} side={96} />
                <Text name="labAmount" look="sign" size={23} align="right" x={56} y={-16} width={110} height={32} />
                <Text name="labName" look="small" y={-55} width={130} height={34} />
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
    <Board name="description" y={-444} width={width + 36} height={150} active={false}>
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
