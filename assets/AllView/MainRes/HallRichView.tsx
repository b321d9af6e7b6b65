import { design, Sprite } from '#engine';
import { PopIn } from '#framework';
import { Darkness } from '#hall/places/Darkness.ts';
import { HallRichView } from '#hall/places/HallRichView.ts';
import { Figure, Snow } from '#skin';
import { dots } from './parts/dots.tsx';
import { Door, type DoorProps, Income } from './parts/place.tsx';

const rich = 'AllView/MainRes/Rich/';

const doors: DoorProps[] = [
  { name: 'btnHill', label: '', frame: 'slope', x: -262, y: 284, height: 170 },
  { name: 'btnHouseLi', label: '', frame: 'villa', x: 262, y: 284, height: 170 },
  { name: 'btnGroupGu', label: '摩 天 大 厦', frame: 'tower', x: 0, y: 130, tall: 390, height: 300 },
  { name: 'btnExchange', label: '资 产 交 易 所', frame: 'exchange', x: -240, y: 112 },
  { name: 'btnGroupLi', label: '李 氏 集 团', frame: 'invest', x: 240, y: 112, tall: 250, height: 210 },
  { name: 'btnCompose', label: '科 研 中 心', frame: 'science', x: -240, y: -118 },
  { name: 'btnElectronic', label: '实 验 中 心', frame: 'lab', x: 240, y: -118 },
  { name: 'btnHouseGu', label: '幸 存 者 营 地', frame: 'camp', x: -236, y: -350 },
  { name: 'btnOldStuff', label: '幸 存 者 集 市', frame: 'bazaar', x: 236, y: -350 },
];

export default (
  <node name="HallRichView" {...design}>
    <HallRichView />
    <node name="pnlMain" {...design}>
      <PopIn from={1.06} />
      <node name="background">
        <Sprite frame={`${rich}background`} />
      </node>
      <node opacity={125}>
        <node name="nodeNight" width={1000} height={1834} color={0x1a1560}>
          <Darkness />
          <Sprite frame="skin/pieces/white" />
        </node>
      </node>
      {doors.map(door => (
        <Door {...door} frame={rich + door.frame} sign={`${rich}sign`}>
          {dots[door.name]}
        </Door>
      ))}
      <Figure skeleton="Figures/people/partner4" animation="talk" x={-52} y={-150} scale={0.4} />
      <Figure skeleton="Figures/people/partner3" x={34} y={-170} scale={0.4} />
      <Figure skeleton="Figures/people/korvin" animation="wave" x={-66} y={-470} scale={0.46} />
      <Figure skeleton="Figures/animals/cat" x={56} y={-484} scale={0.44} />
      <Snow y={930} width={1100} rate={7} />
      <Income of="GroupGu" x={0} y={456} />
      <Income of="GroupLi" x={282} y={286} />
    </node>
  </node>
);
