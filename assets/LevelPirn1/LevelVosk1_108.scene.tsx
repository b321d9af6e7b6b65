/*
 * Lays out a level in which ingots are dragged from a pile onto shabby things in a shop. One scene
 * holds three layers: the pictures and people, the spots that take an ingot, and the spots for
 * taps. Most things are there in two states, the second inactive, and the script is handed to the
 * scene to work on these nodes by name and order. The tray holds the pile and the task text.
 */
import { Particles } from '#engine';
import { LevelVosk1_108 } from '#levels/find/LevelVosk1_108/LevelVosk1_108.ts';
import { actors, places } from '#levels/find/LevelVosk1_108/places.ts';
import { task, title } from '#levels/find/LevelVosk1_108/words.ts';
import { Steam, Text } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { Figure, figuresOf, OfficeScene, Pile, picturesAt, Spot, TapCue, TrayNote } from './parts/scene.tsx';

/**
 * Places a picture by its name. A picture nested in another, such as `windows_1`, gets its own x
 * and y, as it then counts from its parent.
 */
const Picture = picturesAt(places);
const own = 'LevelPirn1/LevelVosk1_108';
const figure = figuresOf(own);

// The street lies over the shut leaves, so that mending an open window doesn't hide the sign.
const window = [
  <Picture name="windows_3" />,
  <Picture name="windows_7" active={false} />,
  <Picture name="windows_5" active={false} />,
  <Picture name="windows_2" active={false}>
    <Picture name="windows_1" x={0} y={0}>
      <Text look="sign" size={34} y={8} angle={-12} text="炊饼" />
    </Picture>
  </Picture>,
  <Picture name="windows_4" active={false}>
    <Text look="sign" color={0xffe070} size={28} y={6} text="武家喜饼" />
  </Picture>,
  <Picture name="windows_6" active={false} />,
];

/**
 * Later entries cover earlier ones, so the two light layers, which multiply over what is below,
 * tint the room and the people but not the confetti. The feast light waits at opacity 0. Flames
 * and steam sit inside `stove_2`, so they appear and vanish with it. Moving an entry changes what
 * hides what.
 */
const shop = [
  <Picture name="map_3" />,
  <Picture name="map_4" active={false} />,
  <Picture name="map_1" />,
  <Picture name="map_2" active={false} />,
  window,
  <Picture name="photo_1" />,
  <Picture name="photo_2" active={false} />,
  <Picture name="bed_1" />,
  <Picture name="bed_2" active={false} />,
  <Picture name="bed_3" />,
  <Picture name="bed_4" active={false} />,
  <Picture name="cabinet_1" />,
  <Picture name="cabinet_2" active={false} />,
  <Picture name="knife_1" />,
  <Picture name="knife_2" active={false} />,
  <Picture name="stove_1" />,
  <Picture name="stove_2" active={false}>
    <Figure skeleton={`${own}/flames`} y={-98} />
    <Steam y={112} />
  </Picture>,
  <Picture name="map_5" />,
  <Figure name="skeWoman" {...figure('matchmaker', actors.matchmaker)} />,
  <Figure name="skeMan" {...figure('groom', actors.groom)} />,
  <Figure name="skeGirl2" {...figure('bride', actors.bride, -1)} animation="waiting" />,
  <Picture name="table_1" />,
  <Picture name="table_2" active={false} />,
  <Picture name="foot_1" />,
  <Picture name="foot_2" active={false} />,
  <Picture name="crock_1" />,
  <Picture name="crock_2" active={false} />,
  <Picture name="wc_1" />,
  <Picture name="wc_2" active={false} />,
  <Picture name="sootLight" blend="multiply" />,
  <Picture name="feastLight" blend="multiply" opacity={0} />,
  <node name="confetti" active={false} y={200} width={800} height={900} color={0xffd84a}>
    <Particles
      frame="skin/specks/spark"
      rate={50}
      life={[1.2, 2]}
      speed={[90, 200]}
      direction={[-110, -70]}
      sizes={[14, 40, 18]}
      opacities={[0, 255, 255, 0]}
      warm
    />
  </node>,
];

// The script knows them by their order. Of two that an ingot meets the earlier wins.
const spots = (
  <node name="boxLayer">
    <Spot name="boxMat" at={[116, -200, 260, 190]} active={false} />
    <Spot name="boxBed" at={[112, -280, 280, 296]} />
    <Spot name="boxFloor" at={[-500, 70, 214, 280]} />
    <Spot name="boxWindow" at={[-364, -462, 236, 260]} y={462} anchor={[0.5, 1]} />
    <Spot name="boxLuPai" at={[-344, -372, 196, 160]} active={false} />
    <Spot name="boxPail" at={[254, 392, 124, 124]} />
    <Spot name="boxWall" at={[100, -480, 400, 184]} />
    <Spot name="boxPhoto" at={[-76, -452, 152, 196]} />
    <Spot name="boxStove" at={[-390, -176, 180, 220]} />
    <Spot name="boxCrock" at={[-378, 372, 136, 144]} />
    <Spot name="boxKnife" at={[-196, -190, 100, 124]} />
    <Spot name="boxCabinet" at={[-80, -232, 160, 230]} />
    <Spot name="skeManBox" at={[-278, 44, 160, 388]} />
    <Spot name="boxGirl" at={[134, 36, 156, 396]} />
    <Spot name="boxTable" at={[-112, 322, 224, 176]} />
    <Spot name="boxFood" at={[-104, 304, 208, 100]} active={false} />
    <Spot name="boxWoman" at={[-84, 10, 190, 290]} active={false} />
    <Spot name="boxRoof" at={[-500, -917, 1000, 452]} />
    <Spot name="boxRightFloor" at={[292, 40, 208, 620]} />
    <Spot name="boxNearFloor" at={[-240, 436, 490, 84]} />
    <Spot name="boxLowWall" at={[-200, -70, 112, 50]} />
  </node>
);

/**
 * Kept out of `boxLayer`, whose children are known by their order. The window's tap spot lies
 * within the area of `boxWindow`, and the girl's has the same area as `boxGirl`; both start
 * inactive, so they don't catch touches meant for the ingots.
 */
const gestures = [
  <Spot name="slideWindowBox" at={[-356, -400, 220, 196]} active={false}>
    <TapCue y={16} scale={0.7} />
    <Text look="sign" size={26} y={-66} text="双击开窗" />
  </Spot>,
  <Spot name="skeGirlBox" at={[134, 36, 156, 396]} active={false} />,
];

/** Two rows, spent from the ends inwards. */
const ingots = Array.from({ length: 17 }, (_, i) => {
  // The first 8 form the back row and the other 9 the front. Even ones go right, odd ones left,
  // from the outside in. In the back, i = 0 gives (9 >> 1) - 0.5 = 3.5, so x 98, and i = 7 gives
  // -0.5, so x -14. In front, i = 8 gives 4, so x 112, and i = 16 gives 0, the middle. The half
  // step sets the back row between the front ones.
  const [isFront, out] = [i > 7, (i % 2 ? -1 : 1) * (i > 7 ? (17 - i) >> 1 : ((9 - i) >> 1) - 0.5)];
  return <Picture name="money" x={out * 28} y={isFront ? -14 : 22} scale={0.62} />;
});

/**
 * The 17 in `answers` equals the number of ingots in the pile and of payments in the example, so
 * the three must change together. Within the scene the gestures come last and so lie on top.
 */
export default (
  <OfficeScene
    script={<LevelVosk1_108 />}
    title={title}
    answers={[17, 0, 0, 0]}
    scenes={[[shop, spots, gestures]]}
    tray={[<Pile top={<Picture name="money" x={0} y={8} />}>{ingots}</Pile>, <TrayNote text={task} />]}
  >
    <Bubble name="bubbleMan" x={-118} y={-40} lean={1} widest={310} />
  </OfficeScene>
);
