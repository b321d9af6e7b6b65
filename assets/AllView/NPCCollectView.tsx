/*
 * Lays out the view where a buyer takes wares: the shop scene above, and over its counter a page
 * with the list, the total and the buttons below. The scene hangs from one node whose origin is
 * the counter's top, so room, buyer, counter, scales and page keep together on screens of other
 * heights. The list gets a single row as its pattern, and NPCCollectView is the script that sits
 * beside it all.
 */
import { Button, Sprite, Widget } from '#engine';
import { PopIn } from '#framework';
import { Board, Btn, Burst, colors, Figure, Icon, ItemCell, List, money, Page, Screen, Speech, Text } from '#skin';
import { NPCCollectView } from '#trade/collector/NPCCollectView.ts';

const frames = 'AllView/NPCCollectRes/Shop/';
const figures = 'AllView/NPCCollectRes/Buyer/';
/**
 * The keys are the headings shown on the page and the values their x, used by the cells as well,
 * so a heading and its column move together.
 */
const columns = { 货品名: -176, 数量: -20, 价格: 98, 收购价: 242 };
const width = 660;

/**
 * The held and needed counts share x = -26, one aligned right and the other left, so they read as
 * one figure. The bubble is the last child and covers the prices, from -52 to 320, but leaves free
 * the ask button, which ends at -72.
 */
const row = (
  <Board name="row" width={width} height={92}>
    <ItemCell x={-278} y={3} side={72}>
      <Icon name="sprHeld" frame="Texture/Things/tick" x={28} y={-22} side={40} />
    </ItemCell>
    <Text name="labName" align="left" x={-228} y={21} width={156} height={36} />
    <node name="btnAsk" x={-200} width={256} height={92}>
      <Button />
      <Icon name="sprAsk" frame="Texture/Things/magnifier" x={-14} y={-16} side={30} />
      <Text look="hint" color={colors.blue} align="left" x={6} y={-16} text="哪里找" />
    </node>
    <Text name="labCur" align="right" x={columns.数量 - 6} y={3} width={50} height={36} />
    <Text name="labNeed" align="left" x={columns.数量 - 6} y={3} />
    <Text name="labPrice" look="hint" size={26} x={columns.价格} y={3} width={120} height={36} />
    <Text name="labCollectPrice" look="number" x={columns.收购价} y={22} width={150} height={38} />
    <Board kind="well" color={0xf0ffb8} x={columns.收购价} y={-20} width={92} height={32}>
      <Text name="labUpPrecent" look="small" color={colors.green} y={-1} width={80} height={30} />
    </Board>
    <node name="nodeCollectPlace" x={134} active={false}>
      <PopIn />
      <Speech label="labDesc" width={372} height={90} />
    </node>
  </Board>
);

/**
 * The counter is painted after the buyer and hides where she is cut off. It is 840 high around y =
 * -340, so its picture goes from 80 down to -760, the screen's foot given bottom={760}. The list's
 * 414 holds about 4.4 rows of 92 with gaps of 2, so a row cut in half shows that there is more.
 */
export default (
  <Screen
    name="NPCCollectView"
    title="收购"
    buttons={
      <>
        <Btn name="btnUploadItem" size="XL" text="交货" />
        <Btn name="btnAdUpPrice" kind="video" size="XL" text="加价出售" />
      </>
    }
  >
    <NPCCollectView />
    {/* all stands on the counter's top: a taller phone shows more of the room */}
    <node name="nodeShop">
      <Widget bottom={760} />
      <node anchor={[0.5, 0]}>
        <Sprite frame={`${frames}room`} />
      </node>
      <Figure name="skeBuyer" skeleton={`${figures}buyer`} x={-170} y={-140} scale={1.36} />
      <node y={-340}>
        <Sprite frame={`${frames}counter`} />
      </node>
      <Figure skeleton={`${figures}scales`} x={110} y={-2} />
      <Speech
        name="nodeWord"
        label="labBubbleTop"
        x={172}
        y={356}
        at={-34}
        width={372}
        height={136}
        size={26}
        text="<b></b>"
      />
      <Page y={-324} width={730} height={600}>
        {Object.entries(columns).map(([text, x]) => (
          <Text look="small" color={colors.inkSoft} x={x} y={250} text={text} />
        ))}
        <List y={21} width={width} height={414} gapY={2} more>
          {row}
        </List>
        <Board kind="cardOn" y={-226} width={width + 8} height={74}>
          <Icon name="sprTotal" frame={money} x={-210} y={3} side={58} />
          <Text name="labTotal" look="number" size={36} x={30} y={3} width={400} height={48} />
        </Board>
        <Burst y={-232} waits />
      </Page>
    </node>
  </Screen>
);
