/*
 * Builds the street outside the home: sky, land, a car on its tour, doors to other places,
 * passers-by and marks for income. The road's points are worked out once, when the module loads,
 * and become nodes in `pathLayer`, each with a child named after the car to show there.
 * `HallItemCar` gets that layer and the four cars by name, so a node renamed here must be renamed
 * in its props too. Later nodes lie over earlier ones, so the doors cover the car.
 */
import { curve } from '#art/places/curve.ts';
import { design } from '#engine';
import { HallItemCar } from '#hall/places/HallItemCar.ts';
import { HallOutsideView } from '#hall/places/HallOutsideView.ts';
import { Snow } from '#skin';
import { dots } from './parts/dots.tsx';
import { Door, type DoorProps, Income, Lamps, Moonlit, moonlight, Passer, Standing } from './parts/place.tsx';
import { horizon, landTop, onMap, road } from './parts/plans.ts';
import { Sky } from './parts/sky.tsx';

/**
 * Ends in a slash because frame names are added straight to it.
 */
const street = 'AllView/MainRes/Street/';

/** The farthest first. */
const doors: DoorProps[] = [
  { name: 'btnFixCar', label: '军工厂', frame: 'arms', x: 362, y: 356, width: 190, height: 110 },
  { name: 'btnHunting', label: '后山', frame: 'hill', x: 126, y: 416, height: 200 },
  { name: 'btnGameList', label: '机器工厂', frame: 'factory', x: 630, y: 484, height: 140, smoke: [40, 166] },
  { name: 'btnNPCCollect', label: '事务处', frame: 'office', x: 436, y: 572, width: 180, height: 166 },
  { name: 'btnUnderWater', label: '冰洞', frame: 'cave', x: 116, y: 606, height: 130 },
  { name: 'btnCircle', label: '套雪人', frame: 'rings', x: 640, y: 716, height: 170 },
  { name: 'btnFish', label: '鱼塘', frame: 'pond', x: 164, y: 816, width: 280, height: 150 },
  { name: 'btnRubbish', label: '垃圾站', frame: 'rubbish', x: 634, y: 922, height: 150 },
  { name: 'btnStore', label: '交易所', frame: 'store', x: 140, y: 1132, width: 260, height: 230, smoke: [-69, 222] },
  { name: 'btnStreetStall', label: '地摊', frame: 'stall', x: 636, y: 1144, height: 170 },
];

/**
 * Two pictures serve four headings, as -1 in x mirrors them.
 */
const mirrored: [number, number] = [-1, 1];
/** Seen from a corner, the car heads down left, down right, up left or up right. */
const headings = {
  leftCar: { frame: `${street}carFront` },
  downCar: { frame: `${street}carFront`, scale: mirrored },
  topCar: { frame: `${street}carBack`, scale: mirrored },
  rightCar: { frame: `${street}carBack` },
};
/**
 * Leaves out the road's last point. The tour below copies this list before `reverse`, which would
 * otherwise turn it around in place, and skips the first point on the way back: A, B, C gives C,
 * B, A, B, C, with no doubled turning point.
 */
const uphill = curve(road.slice(0, -1), 4);
/** Down from the pass, and up again. */
const tour = [...[...uphill].reverse(), ...uphill.slice(1)].map(([x, y, width], i, all) => {
  // The last point has no next one and is compared with itself, which makes it a `rightCar`.
  const [toX, toY] = all[i + 1] ?? [x, y];
  // Map y grows downwards, so a larger `toY` means driving down. From 300, 500 to 260, 560 the car
  // goes down left, `leftCar`. An equal y counts as up, an equal x as right.
  const heading = toY > y ? (toX < x ? 'leftCar' : 'downCar') : toX < x ? 'topCar' : 'rightCar';
  // The car grows with the road's width, but more slowly once the road is wider than about 108: a
  // width of 62 gives 0.5, and 200 gives 1.1 instead of 1.61.
  const scale = Math.min(width / 124, 0.6 + width / 400);
  // The shift shrinks with the car: at scale 0.5 it sits 7 below the road's point.
  return { place: { ...onMap(x, y + 14 * scale), scale }, heading };
});

/**
 * All four cars start inactive. For a door, `frame` stands after the spread, so the full path
 * replaces the short name: `cave` becomes `AllView/MainRes/Street/cave`.
 */
export default (
  <node name="HallOutsideView" {...design}>
    <HallOutsideView />
    <node name="pnlMain" {...design}>
      <Sky horizon={horizon.street} x={262} />
      <Moonlit name="background" frame={`${street}background`} {...onMap(375, landTop.street)} anchor={[0.5, 1]} />
      <node name="car">
        <HallItemCar
          moveSpeed={80}
          pathLayer="pathLayer"
          topCar="topCar"
          downCar="downCar"
          leftCar="leftCar"
          rightCar="rightCar"
        />
        {Object.entries(headings).map(([name, look]) => (
          <Standing name={name} {...look} active={false} />
        ))}
      </node>
      <node name="pathLayer">
        {tour.map(({ place, heading }) => (
          <node {...place}>
            <node name={heading} />
          </node>
        ))}
      </node>
      <Lamps
        at={[
          [350, 800, 0.7],
          [206, 1366, 0.95],
        ]}
      />
      {doors.map(door => (
        <Door {...door} frame={street + door.frame}>
          {dots[door.name]}
          {door.name === 'btnStore' && (
            <Moonlit name="woyn_dtts" y={162} frame={`${street}coin`} tint={moonlight.open} />
          )}
        </Door>
      ))}
      <Passer who="child" x={272} y={922} scale={0.25} />
      <Passer who="worker" x={316} y={1180} scale={0.27} />
      <Passer who="dog" x={256} y={1198} scale={0.36} />
      <Snow y={930} width={1100} rate={10} />
      <Income of="Fish" x={262} y={646} />
      <Income of="UnderWater" x={116} y={500} />
      <Income of="Circle" x={656} y={568} />
      <Income of="FixCar" x={384} y={240} />
      <Income of="Market" x={580} y={330} />
    </node>
  </node>
);
