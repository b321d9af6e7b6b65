/*
 * Lays out the exchange screen: a hall with chart and broker on top, three market tabs, a list of
 * assets, and a refresh button below. States are not built on demand: rising and falling charts,
 * tab looks, row backgrounds and trade buttons all exist at once in the same spots, and the view's
 * code is expected to show the fitting ones by node name. Node names and frame names therefore
 * have to stay in step with that code and with the hall's pictures.
 */
import { Button, Sprite, Widget } from '#engine';
import { ComBubbleScaleAnim, ComFlyMoney } from '#framework';
import { Board, Btn, Burst, colors, Figure, Icon, List, Screen, Text, touchSize } from '#skin';
import { ExchangeHallView } from '#trade/exchange/ExchangeHallView.ts';
import { TradeTypeScrollView } from '#trade/exchange/TradeTypeScrollView.ts';

const frames = 'AllView/ExchangeHallRes/Hall/';
const figures = 'AllView/ExchangeHallRes/People/';
/**
 * The width of the `row` pictures, shared by page, list and rows.
 */
const width = 668;

/**
 * Node names with their labels. All four buttons are placed at the same point of the row, so no
 * more than one should be visible at a time.
 */
const buttons = { btnBuy: '买入', btnLowBuy: '低价买入', btnSell: '卖出', btnHightSell: '高价卖出' };
/**
 * The template of one list row. `nodeHeld` comes first, so that its coloured card covers the plain
 * board but stays beneath icon, texts and buttons; it is inactive until needed.
 */
const row = (
  <Board width={width} height={112}>
    <node name="nodeHeld" active={false}>
      {['Gain', 'Even', 'Loss'].map(look => (
        <node name={`spr${look}`}>
          <Sprite frame={`${frames}row${look}`} />
        </node>
      ))}
    </node>
    <Board kind="well" x={-276} y={3} width={92} height={92}>
      <Icon side={94} />
    </Board>
    <Text name="labName" look="head" size={32} align="left" x={-214} y={24} width={170} height={42} />
    <Text name="labStr2" look="hint" align="left" x={-214} y={-18} text="原价：" />
    <Text name="labCost2" size={25} align="left" x={-156} y={-18} width={132} height={34} />
    <Text name="labStr1" look="light" size={22} align="left" x={48} y={26} text="现价：" />
    <Text name="labCost1" look="light" size={32} align="left" x={4} y={-14} width={152} height={42} />
    {Object.entries(buttons).map(([name, text]) => (
      <Btn name={name} size="M" x={246} y={2} width={156} text={text} />
    ))}
  </Board>
);

/**
 * Tabs are centred at -222, 0 and 222 and are 218 wide, which leaves gaps of 4. Each one holds
 * both looks, a grey and a selected background and label, one over the other.
 */
const tabs = Object.entries({ btnScenery: '地产', btnMine: '股市', btnEnergy: '期货' }).map(([name, text], i) => (
  <node name={name} x={(i - 1) * 222} width={218} height={touchSize}>
    <Button zoom={1} />
    <node name="sprBg" y={-3} width={210} height={54}>
      <Sprite frame="skin/frames/tabOff" />
    </node>
    <node name="sprBgSelect" y={-2} width={218} height={84}>
      <Sprite frame="skin/frames/tabOn" />
    </node>
    <Text name="labTabGray" look="light" size={30} color={colors.lamp} y={-3} text={text} />
    <Text name="labTabNormal" look="head" size={38} color={colors.red} text={text} />
  </node>
));

/**
 * `nodeChart` lies exactly over the board painted into the hall picture, so moving one means
 * moving the other. The counter comes after the brokers and covers the hall's lower edge, where
 * their figures, set at y = -236, are cut off.
 */
const head = (
  <>
    <node>
      <Sprite frame={`${frames}hall`} />
    </node>
    <node name="nodeChart" x={146} y={38}>
      {['chartUp', 'chartDown'].map(name => (
        <node name={name}>
          <Sprite frame={frames + name} />
        </node>
      ))}
    </node>
    <Burst x={-220} y={20} waits />
    {['brokerUp', 'brokerDown'].map(name => (
      <Figure name={name} skeleton={figures + name} x={-236} y={-236} />
    ))}
    <node y={-154}>
      <Sprite frame={`${frames}counter`} />
    </node>
    <Board kind="plaque" name="downDesc" x={118} y={-114} width={494} height={86}>
      <node name="layout" y={4}>
        <Text name="labMarket" x={-24} width={396} height={40} />
        {['arrowUp', 'arrowDown'].map(name => (
          <node name={name} x={204}>
            <ComBubbleScaleAnim endScale={1.14} duration={0.5} />
            <Sprite frame={frames + name} />
          </node>
        ))}
      </node>
    </Board>
  </>
);

/**
 * The page holds two layers of equal size, and the scrolling one starts inactive. `ComFlyMoney`
 * finds its note by the name `sprNote`, which is the inactive icon at the end of the screen, so
 * that icon must stay although it is not visible itself.
 */
export default (
  <Screen
    name="ExchangeHallView"
    title="资产交易所"
    head={head}
    tabs={tabs}
    page={
      <>
        <node name="PageLayer" width={width} height={600}>
          <Widget top={0} bottom={0} />
        </node>
        <node name="pageScrollView" width={width} height={600} active={false}>
          <Widget top={0} bottom={0} />
          <TradeTypeScrollView />
          <ComFlyMoney sprMoney="sprNote" parentNode="nodeTop" endNode="labGoldIcon" />
          <List name="ScrollView" width={width} gapY={6} fills more>
            {row}
          </List>
        </node>
      </>
    }
    buttons={
      <>
        <node width={330} height={60}>
          <Text look="light" align="left" x={-160} text="累计盈利次数 ：" />
          <Text
            name="labExchangeNum"
            look="light"
            size={46}
            color={0xffd45e}
            align="left"
            x={44}
            width={130}
            height={58}
          />
        </node>
        <Btn name="btnRefresh" kind="video" size="XL" text="刷新行情" hint="每天0点刷新" />
      </>
    }
  >
    <ExchangeHallView />
    <Icon name="sprNote" frame="Texture/Things/note" side={60} active={false} />
  </Screen>
);
