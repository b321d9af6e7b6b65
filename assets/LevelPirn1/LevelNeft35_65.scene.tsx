/*
 * Lays out the stage of this level as a tree of named pictures, actors, drop zones and speech
 * bubbles, and hands it to `OfficeScene` with the level's script. Much of it starts inactive, so
 * the tree holds later states next to the opening one. Figure names are keys of the level's
 * skeleton table, and the names of the drop zones and tray props are the ones the example run
 * drags between.
 */
import { LevelNeft35_65 } from '#levels/find/LevelNeft35_65/LevelNeft35_65.ts';
import { arrival, places, women } from '#levels/find/LevelNeft35_65/places.ts';
import { lines, props, signs, title } from '#levels/find/LevelNeft35_65/words.ts';
import { Text } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { actorsOf, clipsIn, OfficeScene, picturesAt, Spot, standing, Tray, TrayNote } from './parts/scene.tsx';

/**
 * Adds `mubu` as a second name for the place of `level399_black`, so the curtain can be written as
 * an ordinary picture.
 */
const Picture = picturesAt({ ...places, mubu: places.level399_black });
const own = 'LevelPirn1/LevelNeft35_65';
const Actor = actorsOf(own);

/**
 * The x comes after the spread so that it replaces the one from `standing` and puts her on the
 * left half.
 */
const left = { ...standing(women), x: -women.x };
const right = standing(women, -1);

/**
 * The balustrade follows the balcony, so it lies over the cut-off lower edge of the suitor. He
 * begins at -190 - 420 = -610, beyond the stage's left edge at -375.
 */
const houses = [
  <Picture name="level399_indoor_1" />,
  <Picture name="level399_indoor_2" active={false} />,
  <Picture name="level399_background_1" />,
  <Picture name="level399_background_2" active={false} />,
  <node name="balcony" x={-190} y={182}>
    <Actor name="skeNanRen" figure="suitor" x={-420} scale={0.7} />
  </node>,
  <Picture name="balustrade" />,
];

/**
 * Both `miss` actors stand on exactly the same spot and only the first is active, so one can take
 * over from the other without a jump.
 */
const porch = [
  <Picture name="level399_bookio_1" active={false} />,
  <Picture name="level399_table_1" />,
  <Picture name="level399_bucket_1" active={false} />,
  <Picture name="level399_noodles_1" active={false} />,
  <Actor name="skeNvLeftShou" figure="miss" {...left} />,
  <Actor name="skeNvLeftFei" figure="miss" {...left} active={false} />,
  <Picture name="level399_left_noodle" active={false} />,
  <Picture name="level399_car_1" active={false} />,
  <Picture name="level399_illness_1" active={false} />,
  <Actor name="skeChe" figure="crash" animation="zhuangche" x={-160} y={-506} active={false} />,
];

/**
 * The farm girl is doubled in the same way, with the tables listed before her and the sports car,
 * letter and second car after her.
 */
const farm = [
  <Picture name="level399_certificate" active={false}>
    <Text text="录取通知" color={0xb8281e} size={22} y={4} />
  </Picture>,
  <Picture name="level399_automatically_2" />,
  <Picture name="level399_dryer" />,
  <Picture name="level399_table_3" />,
  <Picture name="level399_table_2" />,
  <Picture name="level399_noodles_2" active={false} />,
  <Actor name="skeNvRight" figure="farmGirl" {...right} />,
  <Actor name="skeNvRight2" figure="farmGirl" {...right} active={false} />,
  <Picture name="sportsCar" active={false} />,
  <Picture name="level399_letter" active={false} />,
  <Picture name="level399_car_2" active={false} />,
];

/**
 * Scatters twelve notes by arithmetic, so they lie the same way each time: rows of four, each row
 * 30 further right and 110 lower, with odd notes 40 lower still. Note 5 is at x = -340 + 110 + 30
 * = -200 and y = 420 - 110 - 40 = 270.
 */
const notes = Array.from({ length: 12 }, (_, i) => (
  <Picture
    name="money"
    x={-340 + (i % 4) * 110 + (i >> 2) * 30}
    y={420 - (i >> 2) * 110 - (i % 2) * 40}
    angle={i * 47}
  />
));

/**
 * Node `one` is active at the start and `two` is not. In the tray, the layer's offset and each
 * prop's own y cancel out to leave the prop at 14, so `arrival` must be used in both places. Only
 * the first prop starts active, and their names count from 1.
 */
export default (
  <OfficeScene
    script={<LevelNeft35_65 />}
    title={title}
    clips={clipsIn(own, lines)}
    answers={[10, 0, 0, 0]}
    scenes={[
      [
        <Picture name="land" />,
        houses,
        <node name="two" active={false}>
          {porch}
          {farm}
          <Picture name="wall" />
          <Text text={signs.left} look="sign" size={34} x={-4} y={-392} />
          <Text text={signs.right} look="sign" size={34} x={4} y={-450} />
          <Actor name="skeJi" figure="rooster" y={-334} active={false} />
          <node name="moneyLayer" active={false}>
            {notes}
          </node>
          <Spot name="boxSkeNvLeftShou" at={[-375, -300, 300, 740]} />
          <Spot name="boxSkeNvRight" at={[75, -300, 300, 740]} />
        </node>,
        <node name="one">
          <Picture name="level399_yiyuan" />
          <Actor name="skeLaoRen" figure="porter" x={-10} y={-330} scale={1.35} />
        </node>,
        <Picture name="mubu" opacity={0} active={false}>
          <Text name="caption" look="light" size={72} y={170} />
          <Picture name="babies" />
        </Picture>,
      ],
    ]}
    tray={
      <node name="offer" active={false}>
        <TrayNote name="labProp" x={-248} />
        <Tray width={200}>
          <node name="daojuLayer" y={14 + arrival.sinks - arrival.y}>
            {props.map((_, i) => (
              <Picture
                name={`level399_daoju_${i + 1}` as keyof typeof places}
                y={arrival.y - arrival.sinks}
                active={!i}
              />
            ))}
          </node>
        </Tray>
      </node>
    }
  >
    <Bubble name="bubble" x={40} y={150} />
    <Bubble name="bubbleMan" x={-200} y={128} lean={-0.4} />
    <Bubble name="bubbleWoman" x={128} y={110} lean={-1} />
  </OfficeScene>
);
