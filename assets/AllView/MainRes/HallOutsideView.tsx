import { design, Sprite } from '#engine';
import { PopIn } from '#framework';
import { Darkness } from '#hall/places/Darkness.ts';
import { HallItemCar } from '#hall/places/HallItemCar.ts';
import { HallOutsideView } from '#hall/places/HallOutsideView.ts';
import { Figure, Snow } from '#skin';
import { dots } from './parts/dots.tsx';
import { Door, type DoorProps, Income } from './parts/place.tsx';

const street = 'AllView/MainRes/Street/';

const back: DoorProps[] = [
  { name: 'btnHunting', label: '后山', frame: 'hill', x: -248, y: 348 },
  { name: 'btnFixCar', label: '军工厂', frame: 'arms', x: 250, y: 340 },
  { name: 'btnGameList', label: '机器工厂', frame: 'factory', x: 0, y: 318, smoke: [-32, 162] },
  { name: 'btnStore', label: '交易所', frame: 'store', x: -244, y: 110, smoke: [48, 158] },
  { name: 'btnUnderWater', label: '冰洞', frame: 'cave', x: 246, y: 112 },
  { name: 'btnNPCCollect', label: '事务处', frame: 'office', x: 4, y: 92, smoke: [52, 124] },
];
const front: DoorProps[] = [
  { name: 'btnFish', label: '鱼塘', frame: 'pond', x: -238, y: -128 },
  { name: 'btnCircle', label: '套雪人', frame: 'rings', x: 244, y: -122 },
  { name: 'btnStreetStall', label: '地摊', frame: 'stall', x: -236, y: -348 },
  { name: 'btnRubbish', label: '垃圾站', frame: 'rubbish', x: 240, y: -344 },
];

/** Which way the car looks on the leg that begins there. */
const stops: [x: number, y: number, heading: string][] = [
  [620, 36, 'leftCar'],
  [-42, 36, 'downCar'],
  [-60, -1010, 'rightCar'],
  [60, -1010, 'topCar'],
  [42, 8, 'rightCar'],
  [620, 8, 'leftCar'],
];

export default (
  <node name="HallOutsideView" {...design}>
    <HallOutsideView />
    <node name="pnlMain" {...design}>
      <PopIn from={1.06} />
      <node name="background">
        <Sprite frame={`${street}background`} />
      </node>
      <node name="nodeNight" width={1000} height={1834} opacity={0}>
        <Darkness />
        <Sprite frame={`${street}night`} />
      </node>
      {back.map(door => (
        <Door {...door} frame={street + door.frame}>
          {dots[door.name]}
          {door.name === 'btnStore' && (
            <node name="woyn_dtts" y={128}>
              <Sprite frame={`${street}shop`} />
            </node>
          )}
        </Door>
      ))}
      <node name="car" x={-42} y={-190} scale={0.8}>
        <HallItemCar pathLayer="pathLayer" topCar="topCar" downCar="downCar" leftCar="leftCar" rightCar="rightCar" />
        {['leftCar', 'rightCar', 'topCar', 'downCar'].map(heading => (
          <node name={heading} y={40} active={heading === 'downCar'}>
            <Sprite frame={street + heading} />
          </node>
        ))}
      </node>
      <node name="pathLayer">
        {stops.map(([x, y, heading]) => (
          <node x={x} y={y}>
            <node name={heading} />
          </node>
        ))}
      </node>
      {front.map(door => (
        <Door {...door} frame={street + door.frame}>
          {dots[door.name]}
        </Door>
      ))}
      <Figure skeleton="Figures/people/granny" animation="cold" x={102} y={-466} scale={0.42} />
      <node x={156} y={-445}>
        <Sprite frame={`${street}fire`} />
      </node>
      <Figure skeleton="Figures/people/worker" animation="talk" x={208} y={-512} scale={0.4} />
      <Figure skeleton="Figures/people/child" animation="happy" x={-112} y={-474} scale={0.46} />
      <Figure name="dog" skeleton="Figures/animals/dog" x={-190} y={-484} scale={0.5} />
      <Snow y={930} width={1100} rate={10} />
      <Income of="Fish" x={-180} y={24} />
      <Income of="UnderWater" x={290} y={262} />
      <Income of="Circle" x={290} y={34} />
      <Income of="FixCar" x={290} y={474} />
      <Income of="Market" x={40} y={486} />
    </node>
  </node>
);
