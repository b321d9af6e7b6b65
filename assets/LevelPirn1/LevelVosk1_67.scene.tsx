/*
 * Lays out a room in which ten things are hidden behind covers, with a strip of ten slots below to
 * collect them and a letter that pops up over it all. Covers and what they hide are separate
 * nodes, and the script is given to the scene to switch them. What can be cracked, the wall, the
 * vase and a panel, is a figure with its own skeleton instead of a picture.
 */
import { BlockInput, Layout, Mask, ScrollView, Sprite } from '#engine';
import { everywhere, nodeAt } from '#levels/base/picture/places.ts';
import { LevelVosk1_67 } from '#levels/find/LevelVosk1_67/LevelVosk1_67.ts';
import { cracked, places, seekers } from '#levels/find/LevelVosk1_67/places.ts';
import { knock, lines, title } from '#levels/find/LevelVosk1_67/words.ts';
import { Board, Confetti, colors, Text } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import {
  Blank,
  clipsIn,
  Figure,
  OfficeScene,
  picturesAt,
  SlideCue,
  Spot,
  standing,
  TapCue,
  within,
} from './parts/scene.tsx';

const Picture = picturesAt(places);
const own = 'LevelPirn1/LevelVosk1_67';
/**
 * Both stand on the stage through `standing`; the matron is given -1 as well, which the steward
 * isn't.
 */
const { steward, matron } = seekers;

/**
 * A cover comes after what it hides: `girl_14` is active from the start but lies under `table_2`,
 * and `girl_7` under `ditan`. Things inside the wardrobe and the locker are children of the opened
 * picture, so they show up with it, and `within` turns their places in the room into places in
 * that parent. The `light` layer multiplies over what comes before it, so the hammer and its cue,
 * which come after, aren't darkened. `chuizi` starts at opacity 0 but is active.
 */
const stage = [
  <Picture name="chamber" />,
  <Picture name="girl_9" active={false} />,
  <Picture name="qiangzi" />,
  <Spot name="sikaiBox" at={places.qiangzi}>
    <SlideCue x={-20} y={-62} angle={180} />
  </Spot>,
  <Figure name="wall" skeleton={`${own}/wall`} {...nodeAt(cracked.wall)} />,
  <Picture name="girl_12" active={false} />,
  <Picture name="girl_13" active={false} />,
  <Picture name="beizi_2" active={false} />,
  <Picture name="girl_2" active={false} />,
  <Picture name="beizi_1" />,
  <Picture name="cabinet_1" />,
  <Blank name="book_1" x={-300} y={390} />,
  <Blank name="book_2" x={-292} y={411} angle={5} />,
  <Picture name="cabinet_2" active={false}>
    <Figure name="guiZiAnGe" skeleton={`${own}/panel`} {...within(places.cabinet_2, cracked.panel)} />
    <Picture name="girl_4" {...within(places.cabinet_2, places.girl_4)} />
  </Picture>,
  <Picture name="girl_5" active={false} />,
  <Picture name="girl_6" active={false} />,
  <Figure name="pingzi" skeleton={`${own}/vase`} {...nodeAt(cracked.vase)} />,
  <Spot name="pingziBox" at={cracked.vase} />,
  <Picture name="girl_10" active={false} />,
  <Picture name="girl_11" active={false} />,
  <Picture name="curtainCall" active={false}>
    <Confetti y={100} />
  </Picture>,
  <Picture name="table_1" />,
  <Picture name="girl_14" />,
  <Picture name="table_2">
    <TapCue x={44} y={-6} scale={0.7} />
  </Picture>,
  <Spot name="xin_1_box" at={places.xin_1}>
    <Picture name="xin_1" x={0} y={0} />
  </Spot>,
  <Spot name="lockerBox" at={places.locker_1}>
    <Picture name="locker_1" x={0} y={0} />
  </Spot>,
  <Picture name="locker_2" active={false}>
    <Picture name="girl_8" {...within(places.locker_2, places.girl_8)} />
  </Picture>,
  <Picture name="girl_7" />,
  <Picture name="ditan" />,
  <Figure name="man" skeleton={`${own}/steward`} {...standing(steward)} />,
  <Figure name="woman" skeleton={`${own}/matron`} {...standing(matron, -1)} />,
  <Picture name="light" blend="multiply" />,
  <Text name="hammerCue" look="sign" size={26} x={276} y={-112} text="拖锤子砸裂缝" />,
  <Picture name="chuizi" opacity={0} />,
  <Figure name="hammerAnim" skeleton={`${own}/blow`} animation="play" active={false} />,
];

/**
 * Ten slots of 90 with gaps of 5 make 10 * 90 + 9 * 5 = 945, wider than the view of 580, so the
 * row scrolls sideways and the mask cuts off the rest; about six show at a time. The slots share
 * one name and differ just by their order. Each has a question mark, an empty place for an icon
 * and an empty label.
 */
const strip = [
  <node name="scrollViewBottom" x={-75} y={-16} width={580} height={100}>
    <ScrollView horizontal vertical={false} />
    <node name="view" width={580} height={110}>
      <Mask />
      <node name="content" height={100}>
        <Layout kind="row" spacingX={5} />
        {Array.from({ length: 10 }, () => (
          <Board kind="dark" name="slot" width={90} height={90}>
            <Text look="light" size={40} opacity={70} text="?" />
            <Blank name="iconSpr" />
            <Text name="frameName" look="sign" size={22} y={-34} />
          </Board>
        ))}
      </node>
    </node>
  </node>,
  <Text name="baiFenBiNode" look="light" color={colors.lamp} size={34} x={294} y={-16} />,
  <node name="showBigLayer" />,
];

/**
 * Starts inactive. A dark sheet at opacity 180 of 255 covers everything and lets the room shine
 * through, while `BlockInput` keeps touches from reaching what lies below. The letter and its
 * label come after the sheet, not inside it, so they keep their full brightness.
 */
const letter = (
  <node name="popupXin" active={false}>
    <node {...nodeAt(everywhere)} color={colors.night} opacity={180}>
      <Sprite frame="levels_ext_res/image/default_sprite_splash" />
      <BlockInput />
    </node>
    <Text name="labTake" look="sign" size={34} y={-230} text="点一下，收下假条" />
    <Picture name="xin_2">
      <Text size={46} y={172} text="请假条" />
    </Picture>
  </node>
);

/**
 * The 10 in `answers` equals the number of slots in the strip and of girls taken in the example; a
 * change to one needs the others.
 */
export default (
  <OfficeScene
    script={<LevelVosk1_67 />}
    title={title}
    clips={clipsIn(own, [...lines, knock])}
    answers={[10, 0, 0, 0]}
    scenes={[stage]}
    tray={strip}
    popup={letter}
  >
    <Bubble name="bubbleMan" x={-296} y={-114} lean={1} />
  </OfficeScene>
);
