/*
 * Lays out the stall's screen from back to front: street, awning, customers, keeper, counter and
 * the goods on it. Street and stall are tied to the screen's foot and the awning to its top, so
 * the pictures meet at any height. The six places for goods are built in layers, one for each kind
 * of part, and the child at an index belongs to the same grid in every layer. `StreetStallView`
 * gets the customers as prefab paths, with korvin apart from the others.
 */
import { Button, type Element, Sprite, Widget } from '#engine';
import { ComBubbleScaleAnim, ComFlyMoney } from '#framework';
import { Board, Btn, Figure, Icon, money, Screen, Snow, Steam, Text } from '#skin';
import { ComStreetStallPropItem } from '#trade/stall/ComStreetStallPropItem.ts';
import { StreetStallView } from '#trade/stall/StreetStallView.ts';
import { GuideLayer } from './parts/guideHand.tsx';

const frames = 'AllView/StreetStallRes/Stall/';
const customer = (name: string) => `Animation/StreetStall/Prefab/${name}`;

/**
 * Three columns and two rows around the middle: index 4 gives x = (4 % 3 - 1) * 234 = 0 and y =
 * -96. Trays of 224 × 184 leave gaps of 10 across and 8 down. The order counts, since every layer
 * takes its children's indexes from it.
 */
const grids = [0, 1, 2, 3, 4, 5].map(i => ({ x: ((i % 3) - 1) * 234, y: i < 3 ? 96 : -96 }));
/** One kind of part for all six grids, each so far from its grid's middle. */
const layer = (name: string, x: number, y: number, part: (place: { x: number; y: number }, i: number) => Element) => (
  <node name={name}>{grids.map((grid, i) => part({ x: grid.x + x, y: grid.y + y }, i))}</node>
);

/**
 * The layers are stacked in the order written, so a cover lies over its tray and icon. At first
 * only the trays and the plus signs show, which makes all six grids look open and empty; the rest
 * is inactive. Offsets are added to the grid's middle: the price of grid 0 stands at -234 + 22 =
 * -212 and 96 - 58 = 38. `guideClickNode` comes last and is as large as the tray beneath it.
 */
const propItem = (
  <node name="propItem" y={374}>
    <ComStreetStallPropItem />
    {layer('sprBgLayer', 0, 0, (place, i) => (
      <node {...place} name={`sprBg${i}`} width={224} height={184}>
        <Button zoom={0.96} />
        <Sprite frame={`${frames}tray`} />
      </node>
    ))}
    {layer('sprIconLayer', 0, 44, place => (
      <Icon {...place} side={98} active={false} />
    ))}
    {layer('sprAddLayer', 0, 12, place => (
      <node {...place}>
        <node y={14}>
          <Sprite frame={`${frames}plus`} />
          <ComBubbleScaleAnim endScale={1.1} duration={0.7} />
        </node>
        <Text look="carved" y={-74} text="摆上货物" />
      </node>
    ))}
    {layer('sprVideoLayer', 0, 0, place => (
      <node {...place} active={false}>
        <Sprite frame={`${frames}cover`} />
        <Icon frame="Texture/Things/clapper" side={72} y={22} />
        <Text look="sign" size={26} y={-40} text="解锁摊位" />
      </node>
    ))}
    {layer('sprCostBgLayer', 0, -61, place => (
      <Board {...place} kind="card" width={176} height={48} active={false} />
    ))}
    {layer('sprCostIconLayer', -58, -58, place => (
      <Icon {...place} frame={money} side={46} active={false} />
    ))}
    {layer('labCostLayer', 22, -58, place => (
      <Text {...place} look="number" size={28} width={112} height={36} active={false} />
    ))}
    {layer('labIconLayer', 0, -18, place => (
      <Text {...place} look="small" width={184} height={36} active={false} />
    ))}
    {/* the first grid is open and empty whenever the stall opens */}
    <node name="guideClickNode" {...grids[0]} width={224} height={184} />
  </node>
);

/**
 * Inside `nodeStall`, y is the height above the foot. Customers in `rLayer1` stand at 705 with a
 * scale of 0.94, those in `rLayer5` at 637 with 1, so later layers are lower, larger and in front.
 * The keeper precedes the counter, which hides where he is cut off at the waist. `ComFlyMoney` is
 * given its nodes as names, so the hidden `note` at the end has to keep its own.
 */
export default (
  <Screen
    name="StreetStallView"
    title="地摊"
    buttons={
      <>
        <Btn name="btnAddPrice" kind="video" size="XL" text="涨价" hint="售价+50%" />
        <Btn name="btnSellAll" kind="video" size="XL" text="一键售卖" hint="卖光摊上货物" />
      </>
    }
  >
    <StreetStallView
      roleArr={['walker', 'student', 'worker', 'child', 'grandpa'].map(customer)}
      korvin={customer('korvin')}
    />
    <ComFlyMoney sprMoney="note" parentNode="pnlMain" endNode="labGoldIcon" />
    {/* all stands on the screen's foot: a taller phone shows more sky */}
    <node name="nodeStreet">
      <Widget bottom={560} />
      <node anchor={[0.5, 0]}>
        <Sprite frame={`${frames}street`} />
      </node>
      <Snow y={1240} rate={6} />
    </node>
    <node name="nodeAwning" anchor={[0.5, 1]}>
      <Widget top={60} />
      <Sprite frame={`${frames}awning`} />
    </node>
    <node name="nodeStall">
      <Widget bottom={0} />
      <node name="roleLayer">
        {[1, 2, 3, 4, 5].map(n => (
          <node name={`rLayer${n}`} y={722 - n * 17} scale={0.925 + n * 0.015} />
        ))}
      </node>
      <node name="keeper" y={446}>
        <Figure name="skeKeeper" skeleton="AllView/StreetStallRes/people/keeper" scale={1.14} />
      </node>
      <node anchor={[0.5, 0]}>
        <Sprite frame={`${frames}counter`} />
      </node>
      <Steam x={162} y={646} width={10} />
      {propItem}
      <Text
        look="light"
        size={22}
        y={162}
        width={716}
        height={32}
        text="可从【后山】、【垃圾站】、【鱼塘】、 【交易所】、【套雪人】获得摆摊物品"
      />
    </node>
    <GuideLayer />
    <Icon name="note" frame="Texture/Things/note" side={60} active={false} />
  </Screen>
);
