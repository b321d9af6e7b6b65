/*
 * Wires up the parts of the cheat panel that add Gold or items and override luck. Each section is
 * a function that takes the panel, finds its nodes in `dd` and attaches clicks, so it must run
 * after the nodes were looked up. Amounts go through addTyped to the inventory, overrides through
 * qel.GMCtrl. Only the item section keeps something of its own: the chosen item, for as long as
 * its panel lives.
 */
import { EditBox, type Node } from '#engine';
import {
  GMConstKeyConfig,
  type GMKey,
  GMOldStuffChanceTypeName,
  GMThrowCircleBlinkBoxTypeName,
  GMThrowCirclePriceTypeName,
  ItemConst,
  LabelUtils,
  nodeMap,
  qel,
  ScrollView2DUtils,
  TipsUtils,
  tbl,
} from '#framework';
import { addTyped } from './amounts.ts';
import type { GMKolView } from './GMKolView.ts';

type Name = keyof GMKolView['dd'];

/** The currencies stand before it. */
const firstGoodsId = 20;

const typedIn = (box: Node): string => box.getComponent(EditBox)!.text;

export const GMKolAddGold = (view: GMKolView): void =>
  view.onClick(view.dd.btnAddGold0, () =>
    addTyped(ItemConst.ItemId.Gold, typedIn(view.dd.goldEditBox), '添加金币成功'),
  );

export const GMKolAddItem = (view: GMKolView): void => {
  const { itemList, addItemLayout, nodeAddItemsItemName, btnSelectItem, btnAddItem, itemEditBox } = view.dd;
  let chosen: number | undefined;
  // The item list and the panel's top part take turns: one is active exactly when the other is
  // not.
  const showList = (isShown: boolean) => {
    itemList.active = isShown;
    view.dd.ScrollViewTop.active = !isShown;
  };
  const items = tbl.ItemTable.VOList.filter(({ id }) => id >= firstGoodsId);
  ScrollView2DUtils.loadContent(addItemLayout, items, (entry, { id, name }) => {
    LabelUtils.setString(nodeMap(entry).itemName, name);
    view.onClick(entry, () => {
      chosen = id;
      showList(false);
      LabelUtils.setString(nodeAddItemsItemName, `【${name}】`);
    });
  });
  // A second press closes the list again and leaves the earlier choice as it was.
  view.onClick(btnSelectItem, () => showList(!itemList.active));
  view.onClick(btnAddItem, () => {
    if (chosen === undefined) TipsUtils.showTips('请先选择道具');
    else addTyped(chosen, typedIn(itemEditBox), '添加道具成功');
  });
};

export const GMKolCircleFixSpeed = (view: GMKolView): void =>
  view.onClick(view.dd.btnCircleFixSpeed, () => {
    const power = Number(typedIn(view.dd.boxCircleFixSpeed));
    // Text that is no number becomes NaN, which fails both comparisons and is refused. 0 and 100
    // are allowed, and an empty box counts as 0.
    const isPower = power >= 0 && power <= 100;
    if (isPower) qel.GMCtrl.setVal(GMConstKeyConfig.CircleFixSpeed, power);
    TipsUtils.showTips(isPower ? '设置成功' : '设置错误');
  });

/** An override with a few values: the list holds a button for each, in the order of the values. */
const choice =
  (key: GMKey, names: readonly string[], toggle: Name, label: Name, list: Name) =>
  (view: GMKolView): void => {
    const { dd } = view;
    // Reads the stored value each time, so a reopened panel shows the override that is in force.
    const show = () => LabelUtils.setString(dd[label], `【${names[qel.GMCtrl.getVal(key)!]}】`);
    show();
    view.onClick(dd[toggle], () => {
      dd[list].active = !dd[list].active;
    });
    // A button's position is the value it stores: the third sets 2 and shows names[2]. Reordering
    // the buttons in the prefab would change what they mean.
    for (const [value, button] of dd[list].children.entries())
      view.onClick(button, () => {
        dd[list].active = false;
        // Stored before `show`, which reads it back for the label.
        qel.GMCtrl.setVal(key, value);
        show();
        TipsUtils.showTips('设置成功');
      });
  };

export const GMKolCirclePrice = choice(
  GMConstKeyConfig.CirclePrice,
  GMThrowCirclePriceTypeName,
  'btnCirclePriceUp',
  'labCirclePriceDesc',
  'circlePriceList',
);
export const GMKolOldStuffChance = choice(
  GMConstKeyConfig.OldStuffChance,
  GMOldStuffChanceTypeName,
  'btnOldStuffChanceUp',
  'labOldStuffDesc',
  'OldStuffChanceList',
);
/** No panel shows it: nothing in play draws from a box. */
export const GMKolCircleBlinkBox = choice(
  GMConstKeyConfig.CircleBlinkBox,
  GMThrowCircleBlinkBoxTypeName,
  'btnCircleBlinkBoxUp',
  'labCircleBlinkBoxDesc',
  'circleBlinkList',
);
