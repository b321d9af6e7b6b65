import { type Element, Layout, Mask, type NodeProps, ScrollView, Sprite } from '#engine';
import { Text } from '#skin';
import { ShoppingListComp } from '#trade/shopping/ShoppingListComp.ts';

const width = 216;

/** What the player still needs of that which this screen's manager gives. */
export const ShoppingList = ({ mgrName, ...node }: NodeProps & { mgrName: string }): Element => (
  <node name="nodeShoppingList" {...node} anchor={[0.5, 1]} width={width} height={120}>
    <ShoppingListComp
      scrollView="shoppingScroll"
      scrollviewBg="shoppingBg"
      contentNode="shoppingContent"
      mgrName={mgrName}
    />
    <node name="shoppingBg" anchor={[0.5, 1]} width={width} height={120}>
      <Sprite frame="skin/shop/note" />
    </node>
    <node name="shoppingScroll" y={-19} anchor={[0.5, 1]} width={width - 24} height={82}>
      <Mask />
      <ScrollView content="shoppingContent" />
      <node name="shoppingContent" anchor={[0.5, 1]} width={width - 24}>
        <Layout kind="column" />
        <node name="row" width={width - 24} height={40}>
          <node name="sprBg" width={width - 24} height={40} color={0xf1dfbf}>
            <Sprite frame="skin/pieces/white" />
          </node>
          <Text name="labName" size={21} align="left" x={-width / 2 + 20} width={112} height={32} />
          <Text name="labNum" size={21} align="right" x={width / 2 - 20} width={62} height={32} />
        </node>
      </node>
    </node>
    <node width={116} height={48}>
      <Sprite frame="skin/buttons/dangerS" />
      <Text look="light" size={22} y={2} text="采购单" />
    </node>
  </node>
);
