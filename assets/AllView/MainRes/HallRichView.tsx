/*
 * Builds the node tree of a city district from back to front: sky, skyline, land, lamps and
 * scenery, places with a door, strollers, snow and income bubbles. Positions are written as map
 * points and turned into node positions by `onMap`, here or inside the parts. The `doors` table
 * drives the places, and each door's name also picks its red dot from `dots`. A name without an
 * entry there simply gets no child.
 */
import { design } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { HallRichView } from '#hall/places/HallRichView.ts';
import { Snow } from '#skin';
import { dots } from './parts/dots.tsx';
import { Door, type DoorProps, Income, Lamps, Moonlit, Passer, Standing } from './parts/place.tsx';
import { horizon, landTop, onMap } from './parts/plans.ts';
import { InSky, Sky } from './parts/sky.tsx';

/**
 * The parts add endings to these paths: "tower" becomes ".../Rich/tower", then `Standing` asks for
 * "towerLights" and `Door` for "towerDark".
 */
const rich = 'AllView/MainRes/Rich/';

/** The farthest first. */
const doors: DoorProps[] = [
  { name: 'btnHill', label: '', frame: 'slope', x: 104, y: 420, width: 180, height: 140 },
  { name: 'btnHouseLi', label: '', frame: 'villa', x: 680, y: 420, width: 110, height: 100 },
  { name: 'btnGroupGu', label: '摩 天 大 厦', frame: 'tower', x: 336, y: 562, width: 170, height: 370 },
  { name: 'btnGroupLi', label: '李 氏 集 团', frame: 'invest', x: 546, y: 624, width: 180, height: 250 },
  { name: 'btnExchange', label: '资 产 交 易 所', frame: 'exchange', x: 124, y: 684, width: 220, height: 190 },
  { name: 'btnCompose', label: '科 研 中 心', frame: 'science', x: 640, y: 832, height: 150 },
  { name: 'btnElectronic', label: '实 验 中 心', frame: 'lab', x: 116, y: 914, height: 170 },
  { name: 'btnHouseGu', label: '幸 存 者 营 地', frame: 'camp', x: 146, y: 1144, width: 260, height: 160 },
  { name: 'btnOldStuff', label: '幸 存 者 集 市', frame: 'bazaar', x: 612, y: 1144, width: 260, height: 200 },
];

/**
 * These are children of `Sky`, so they sit in its night node. The picture is drawn in white and
 * takes its hue from `color`. The durations come out as 0.7, 0.9 and 1.1, which keeps the three
 * from pulsing in step.
 */
const fireworks = [
  { x: 168, y: 214, size: 1, color: 0xff8ad0 },
  { x: 66, y: 206, size: 0.6, color: 0x5ce6ff },
  { x: 462, y: 270, size: 0.6, color: 0xffd23e },
];

/**
 * The order of siblings is the order of painting. The skyline has its foot at 450 + 14 = 464 and
 * comes before the background, whose top edge hangs at 360, so the land hides that foot. In the
 * doors, `frame` must follow the spread, or the bare "tower" would replace the full path.
 */
export default (
  <node name="HallRichView" {...design}>
    <HallRichView />
    <node name="pnlMain" {...design}>
      <Sky horizon={horizon.rich} x={566}>
        {fireworks.map(({ size, ...place }, i) => (
          <InSky frame="firework" {...place}>
            <ComBubbleScaleAnim startSacle={size} endScale={size * 0.7} duration={0.7 + i * 0.2} />
          </InSky>
        ))}
      </Sky>
      <Standing frame={`${rich}skyline`} {...onMap(375, horizon.rich + 14)} tint={0x7050b0} />
      <Moonlit name="background" frame={`${rich}background`} {...onMap(375, landTop.rich)} anchor={[0.5, 1]} />
      <Lamps
        at={[
          [306, 726, 0.6],
          [520, 748, 0.55],
        ]}
      />
      <Standing frame={`${rich}tree`} {...onMap(402, 792)} />
      <Standing frame={`${rich}taxi`} {...onMap(430, 868)} />
      <Standing frame={`${rich}bridge`} {...onMap(388, 1026)} />
      <Lamps
        at={[
          [532, 906, 0.66],
          [276, 902, 0.62],
          [232, 1400, 1.05],
          [530, 1400, 1.05],
        ]}
      />
      {doors.map(door => (
        <Door {...door} frame={rich + door.frame}>
          {dots[door.name]}
        </Door>
      ))}
      <Passer who="landlord" x={334} y={1164} scale={0.28} />
      <Passer who="lady" x={418} y={1154} scale={-0.28} />
      <Snow y={930} width={1100} rate={7} />
      <Income of="GroupGu" x={340} y={300} />
      <Income of="GroupLi" x={552} y={330} />
    </node>
  </node>
);
