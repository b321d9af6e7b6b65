/*
 * Builds the market screen from back to front: room, keeper, counter, speech bubble and an empty
 * node for panels. OldStuffView gets its two panels as paths, not as children.
 */
import { Sprite } from '#engine';
import { Btn, Figure, Screen, Speech } from '#skin';
import { OldStuffView } from '#trade/antiques/OldStuffView.ts';
import { ShoppingList } from '../../CommonRes/parts/shoppingList.tsx';

/**
 * The room rises from y -20 and the counter hangs from 70, so they overlap by 90. The negative x
 * scale mirrors the keeper.
 */
export default (
  <Screen
    name="OldStuffView"
    title="幸存者集市"
    note={<ShoppingList mgrName="OldStuffMgr" />}
    buttons={<Btn name="btnRefresh" kind="video" size="XL" width={360} text="重新进货" />}
  >
    <OldStuffView
      SelectViewPrefab="AllView/OldStuffRes/View/OldStuffSelectView"
      CoolDownViewPrefab="AllView/OldStuffRes/View/OldStuffCoolDownView"
    />
    <node y={-20} anchor={[0.5, 0]}>
      <Sprite frame="AllView/OldStuffRes/Shop/room" />
    </node>
    <Figure name="skeKeeper" skeleton="AllView/OldStuffRes/Keeper" x={180} y={-150} scale={[-1.5, 1.5]} />
    <node y={70} anchor={[0.5, 1]}>
      <Sprite frame="AllView/OldStuffRes/Shop/counter" />
    </node>
    <Speech name="nodeWord" label="labWord" tail="right" at={20} x={-254} y={140} width={212} height={112} size={32} />
    <node name="nodePanels" />
  </Screen>
);
