/*
 * Lays out the store as a screen with two fixed ends: the awning keeps to the top, while counter,
 * shopkeeper and goods keep to the foot. Goods come from one template that the list repeats in
 * three columns. Siblings are drawn in order, so what stands behind the counter has to come before
 * it.
 */
import { Button, type Element, Sprite, Widget } from '#engine';
import { StoreView } from '#hall/screens/StoreView.ts';
import { Btn, Burst, Figure, Icon, List, Price, Screen, Speech, Stamp, Text } from '#skin';
import { ShoppingList } from './CommonRes/parts/shoppingList.tsx';

const frames = 'AllView/Texture/Store/';
/** From the screen's foot: the shop above it takes what room the phone has left. */
const counterTop = 886;

/**
 * The template for one good. Three of them with two gaps take 3 * 232 + 2 * 4 = 704 of the list's
 * 712, so a wider card would no longer fit. The stamp comes last to lie over the icon, and starts
 * hidden.
 */
const good: Element = (
  <node name="good" width={232} height={226}>
    <Button zoom={0.95} />
    <node y={19}>
      <Sprite frame={`${frames}niche`} />
    </node>
    <Icon y={38} scale={1.2} />
    <Text name="labName" size={26} y={-46} width={200} height={34} />
    <Price name="nodePrice" y={-88} width={164} />
    <Stamp name="sprSoldOut" y={30} scale={1.15} text="已售空" active={false} />
  </node>
);

/**
 * The widget puts the origin of `nodeShop` 886 above the foot, so positive y is above the counter
 * and negative y below. The board hangs from there by its upper edge and is 886 high, which just
 * reaches the foot. The list spans y -40 to -736 and leaves the lowest 150 to the button.
 */
export default (
  <Screen
    name="StoreView"
    title="交易所"
    note={<ShoppingList mgrName="StoreMgr" />}
    foot="night"
    buttons={<Btn name="btnRefresh" kind="video" size="XL" width={380} text="重新进货" />}
  >
    <StoreView />
    <node name="nodeShop">
      <Widget bottom={counterTop} />
      <node anchor={[0.5, 0]}>
        <Sprite frame={`${frames}shop`} />
      </node>
      <node width={1000} height={120}>
        <Widget to="screen" top={98} />
        <Sprite frame={`${frames}awning`} />
      </node>
      <Figure name="shopkeeper" skeleton="AllView/Texture/Shopkeeper" x={-24} y={-160} scale={1.25} />
      <node anchor={[0.5, 1]} width={1002} height={counterTop}>
        <Sprite frame={`${frames}board`} mode="tiled" />
      </node>
      <node y={21}>
        <Sprite frame={`${frames}counter`} />
      </node>
      <node name="sprBasket" x={240} y={-12} anchor={[0.5, 0]}>
        <Sprite frame={`${frames}basket`} />
        <Burst kind="sparks" y={70} waits />
      </node>
      <Speech
        name="nodeTalk"
        x={232}
        y={204}
        width={264}
        height={124}
        size={25}
        align="left"
        text={'没有需要的商品，可\n以试试\n【重新进货】'}
      />
      <List y={-388} width={712} height={696} columns={3} gapX={4} gapY={4}>
        {good}
      </List>
    </node>
  </Screen>
);
