/*
 * Lays out the weapon shop: the workshop as a backdrop, with a crate for each entry of
 * CarModifyConst.Positions and a button for restocking. Each crate has a price and a sold state
 * that starts inactive.
 */
import { Button, Sprite } from '#engine';
import { ComFlyMoney } from '#framework';
import { Board, Btn, Icon, Price, Screen, Stamp } from '#skin';
import { CarModifyConst } from '#trade/arms/CarModifyConst.ts';
import { CarSelectView } from '#trade/arms/CarSelectView.ts';
import { ShoppingList } from '../CommonRes/parts/shoppingList.tsx';
import { CompanyHeader } from '../parts/companyHeader.tsx';
import { oilCan, Workshop } from './parts/workshop.tsx';

/**
 * Frames are looked up here by position number, plus one called empty, so a new entry in Positions
 * needs a picture of the same name.
 */
const crates = `AllView/${CarModifyConst.Pictures}/ui`;

/** Two crates on the bench, two nearer on the belt. */
const base = (pos: number) => (
  <node x={pos % 2 ? -178 : 178} y={pos < 3 ? -118 : -408} scale={pos < 3 ? 1.04 : 1.12}>
    <node name={`btnCar${pos}`} width={310} height={240}>
      <Button zoom={0.95} />
      <node name={`sprCar${pos}`}>
        <Sprite frame={`${crates}/${pos}`} />
      </node>
    </node>
    <Price name={`nodeCarPrice${pos}`} label={`labCarPrice${pos}`} size="M" width={200} y={-62} />
    <node name={`sprSell${pos}`} active={false}>
      <Sprite frame={`${crates}/empty`} />
      <Board y={-54} angle={-6} width={170} height={88}>
        <Stamp text="已售出" y={3} angle={0} />
      </Board>
    </node>
  </node>
);

/**
 * ComFlyMoney is given its nodes by name, so renaming the note icon below means changing sprMoney
 * too. The prefab path is likewise plain text and must follow CarMBuyPanel if that moves. The
 * crates come after the workshop and the oil can and are painted over them.
 */
export default (
  <Screen
    name="CarMSelectView"
    header={<CompanyHeader viewName="FixCarView" locKey="SecretaryFetchForCar" />}
    note={<ShoppingList mgrName="CarModifyMgr" />}
    buttons={<Btn name="btnVideo" kind="video" size="XL" width={400} text="重新进货" hint="刷新将重置体验次数" />}
  >
    <CarSelectView CarMBuyPanelPrefab="AllView/CarModifyRes/CarMBuyPanel" />
    <ComFlyMoney sprMoney="note" parentNode="pnlMain" endNode="labGoldIcon" />
    <Workshop animation="idle" />
    {oilCan}
    {CarModifyConst.Positions.map(base)}
    <Icon name="note" frame="Texture/Things/note" side={60} active={false} />
  </Screen>
);
