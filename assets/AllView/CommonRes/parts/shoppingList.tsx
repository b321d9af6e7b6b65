/*
 * Lays out a small plaque, 216 by 120, with a heading badge and a masked, scrolling column of rows
 * that pair a name with a number. `ShoppingListComp` gets its scroll view, background and content
 * as node names, so these strings must stay equal to the `name` props below. The caller's props
 * are spread after `name` but before the anchor and size, so a caller can rename or move the list
 * but not resize it.
 */
import { type Element, Layout, Mask, type NodeProps, ScrollView, Sprite, Widget } from '#engine';
import { Badge, Board, Text } from '#skin';
import { ShoppingListComp } from '#trade/shopping/ShoppingListComp.ts';

/**
 * Shared by plaque, viewport and row, so they narrow together.
 */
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
      <Board kind="plaque" width={width} height={120}>
        <Widget top={0} bottom={-16} />
      </Board>
    </node>
    <node name="shoppingScroll" y={-28} anchor={[0.5, 1]} width={width - 24} height={82}>
      <Mask />
      <ScrollView content="shoppingContent" />
      <node name="shoppingContent" anchor={[0.5, 1]} width={width - 24}>
        <Layout kind="column" />
        <node name="row" width={width - 24} height={34}>
          <node name="sprBg" width={width - 30} height={32} color={0xecd8b2}>
            <Sprite frame="skin/pieces/white" />
          </node>
          <Text name="labName" size={22} align="left" x={-width / 2 + 20} width={118} height={32} />
          <Text name="labNum" size={23} align="right" x={width / 2 - 20} width={56} height={32} />
        </node>
      </node>
    </node>
    <Badge text="采购单" width={122} />
  </node>
);
