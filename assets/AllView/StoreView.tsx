import { Button, type Element, Mask, Sprite } from '#engine';
import { StoreView } from '#hall/screens/StoreView.ts';
import { Board, Btn, Figure, Gold, Icon, List, Panel, Price, Speech, Stamp, Text } from '#skin';
import { ShoppingList } from './CommonRes/parts/shoppingList.tsx';

const good: Element = (
  <Board name="good" width={180} height={196}>
    <Button zoom={0.95} />
    <Board kind="well" y={42} width={152} height={94}>
      <Icon side={88} />
    </Board>
    <Text name="labName" size={25} y={-25} width={164} height={34} />
    <Price name="nodePrice" y={-69} width={150} />
    <node name="sprSoldOut" active={false}>
      <Stamp y={42} text="已售空" />
    </node>
  </Board>
);

export default (
  <Panel name="StoreView" title="交易所" height={1130} y={-30}>
    <StoreView />
    <node name="nodeShop" y={386}>
      <Sprite frame="skin/shop/wall" />
    </node>
    <node x={-212} y={356} width={200} height={266}>
      <Mask />
      <Figure name="shopkeeper" skeleton="Figures/people/shopkeeper" y={-204} />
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
    <Gold x={188} y={228} />
    <List y={-112} width={600} height={628} columns={3}>
      {good}
    </List>
    <Btn name="btnRefresh" kind="video" y={-486} width={340} text="重新进货" />
    <ShoppingList mgrName="StoreMgr" x={196} y={466} />
  </Panel>
);
