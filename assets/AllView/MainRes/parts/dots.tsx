import type { Element } from '#engine';
import { MainTaskConst } from '#framework';
import {
  RedPointCompanyCanBuy,
  RedPointCurTaskId,
  RedPointMarket,
  RedPointNeedShoppingListItem,
  RedPointNeedShoppingListItemForCar,
  RedPointNeedShoppingListItemForCircle,
  RedPointNeedShoppingListItemForStore,
  RedPointNPCHasNeededItem,
  RedPointNPCHasNeededItemWithOldStuff,
} from '#story/dots/redPoints.ts';

/** When the red dot on a door shows, by the door's button. */
export const dots: Record<string, Element> = {
  btnFish: (
    <>
      <RedPointCompanyCanBuy sprRedPoint="dotFish" viewName="FishView" />
      <RedPointNeedShoppingListItem sprRedPoint="dotFish" tableName="FishTable" />
    </>
  ),
  btnUnderWater: (
    <>
      <RedPointCompanyCanBuy sprRedPoint="dotUnderWater" viewName="UnderWaterView" />
      <RedPointNeedShoppingListItem sprRedPoint="dotUnderWater" tableName="UnderWaterTable" />
    </>
  ),
  btnFixCar: (
    <>
      <RedPointCompanyCanBuy sprRedPoint="dotFixCar" viewName="FixCarView" />
      <RedPointNeedShoppingListItemForCar sprRedPoint="dotFixCar" />
    </>
  ),
  btnCircle: (
    <>
      <RedPointCompanyCanBuy sprRedPoint="dotCircle" viewName="ThrowCircleView" />
      <RedPointNeedShoppingListItemForCircle sprRedPoint="dotCircle" />
    </>
  ),
  btnGameList: (
    <>
      <RedPointCompanyCanBuy sprRedPoint="dotGameList" viewName="MarketView" />
      <RedPointMarket sprRedPoint="dotGameList" />
    </>
  ),
  btnNPCCollect: <RedPointNPCHasNeededItem sprRedPoint="dotNPCCollect" />,
  btnOldStuff: <RedPointNPCHasNeededItemWithOldStuff sprRedPoint="dotOldStuff" />,
  btnHunting: <RedPointNeedShoppingListItem sprRedPoint="dotHunting" tableName="HuntingTable" />,
  btnRubbish: <RedPointNeedShoppingListItem sprRedPoint="dotRubbish" tableName="RubbishTable" />,
  btnStore: <RedPointNeedShoppingListItemForStore sprRedPoint="dotStore" />,
  btnStreetStall: <RedPointCurTaskId sprRedPoint="dotStreetStall" taskIdList={[MainTaskConst.TaskId.TaskIdSellVase]} />,
  btnGroupLi: <RedPointCompanyCanBuy sprRedPoint="dotGroupLi" viewName="GroupLiView" />,
  btnCompose: <RedPointCompanyCanBuy sprRedPoint="dotCompose" viewName="ComposeNumber" />,
  btnElectronic: <RedPointCompanyCanBuy sprRedPoint="dotElectronic" viewName="GraduateSchool" />,
};
