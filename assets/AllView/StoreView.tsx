import { Button, type Element, Mask, Sprite, Widget } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { ComingView } from '#framework';
import { Board, Btn, Counter, Icon, List, Panel, Price, Speech, Stamp, Text } from '#skin';
import { ShoppingList } from './CommonRes/parts/shoppingList.tsx';

const Good = ({
  id,
  name,
  price,
  soldOut,
}: {
  id: number;
  name: string;
  price: string;
  soldOut?: boolean;
}): Element => (
  <Board name="good" width={180} height={196}>
    <Button zoom={0.95} />
    <Board kind="well" y={42} width={152} height={94}>
      <Icon frame={`Texture/Icon/item_0${id}`} side={88} />
    </Board>
    <Text name="labName" size={25} y={-25} width={164} height={34} text={name} />
    <Price name="nodePrice" y={-69} width={150} text={price} />
    <node name="sprSoldOut" active={!!soldOut}>
      <Stamp y={42} text="已售空" />
    </node>
  </Board>
);

export default (
  <Panel name="StoreView" title="小卖部" height={1130} y={-30}>
    <ComingView />
    <node name="nodeShop" y={386}>
      <Sprite frame="skin/shop/wall" />
    </node>
    <node x={-212} y={373} width={200} height={300}>
      <Mask />
      <node name="shopkeeper" y={-221}>
        <TrackSkeleton skeleton="Figures/people/shopkeeper" animation="idle" />
      </node>
    </node>
    <Speech
      name="nodeTalk"
      x={-16}
      y={390}
      width={200}
      height={134}
      size={25}
      text="没有需要的商品，可以试试【重新进货】"
    />
    <node y={228}>
      <Sprite frame="skin/shop/counter" />
    </node>
    <List y={-112} width={600} height={628} columns={3}>
      <Good id={21} name="方便面" price="200" />
      <Good id={20} name="名表" price="5万" />
      <Good id={22} name="解毒药剂" price="1.5万" />
      <Good id={23} name="平底锅" price="800" />
      <Good id={24} name="火腿肠" price="600" soldOut />
      <Good id={25} name="蜡烛" price="120" />
      <Good id={26} name="净水设备" price="3万" />
      <Good id={27} name="塑料桶" price="90" />
      <Good id={28} name="放射药剂" price="50" />
    </List>
    <Btn name="btnRefresh" kind="video" y={-486} width={340} text="重新进货" />
    <ShoppingList mgrName="StoreMgr" x={194} y={466} />
    <node width={220} height={52}>
      <Widget to="screen" top={14} left={24} />
      <Counter />
    </node>
  </Panel>
);
