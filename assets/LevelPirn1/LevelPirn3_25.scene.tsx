/*
 * Stacks six floors and a home on top into one tall map for StoryScene. Each floor comes from
 * Floor, which sets out the wall, the ladder with its two gaps, the stairs that may fill them and
 * the area where things are dropped. People, things to take and bubbles are its children. The
 * climbing figure, the haze and the blockers are not part of a floor but come after them all.
 */
import { type Element, Sprite } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { nodeAt } from '#levels/base/picture/places.ts';
import { LevelPirn3_25 } from '#levels/drama/LevelPirn3_25/LevelPirn3_25.ts';
import { places, sectionHeight, stairHeight, standing } from '#levels/drama/LevelPirn3_25/places.ts';
import { lines, moral, task, tips, title } from '#levels/drama/LevelPirn3_25/words.ts';
import { Steam, Text } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { clipsIn, Figure, figuresOf, picturesAt, Spot } from './parts/scene.tsx';
import { Blocker, StoryScene } from './parts/story.tsx';

type Key = keyof typeof places;
const Picture = picturesAt(places);
const own = 'LevelPirn1/LevelPirn3_25';
const figure = figuresOf(own);

/**
 * The other props are spread last, so an animation given here overrides one from figure; role uses
 * this to start with "doubt".
 */
const Person = ({ name, ...node }: { name: keyof typeof standing; animation?: string }) => (
  <Figure name={name} {...figure(name, standing[name])} {...node} />
);

/** Somebody who only breathes. */
const Still = (node: { name: Key; active?: boolean }) => (
  <node>
    <ComBubbleScaleAnim endScale={1.008} duration={1.2} />
    <Picture {...node} />
  </node>
);

/** Its owner's figure shows it until it is taken. */
const Held = (node: { name: Key; active?: boolean }) => (
  <node {...nodeAt(places[node.name])} {...node}>
    <Sprite enabled={false} />
  </node>
);

/**
 * Open and closed pictures share one x, which replaces the one from places. Floors 1, 4 and 6 have
 * two windows and so carry each name twice; a name alone does not tell which window is meant.
 */
const Shutters = ({ x = 275 }) => (
  <node>
    <Picture name="level89_windows_1" x={x} active={false} />
    <Picture name="level89_windows_2" x={x} />
  </node>
);

/** The gap in the ladder, and she below it. */
const dropArea = nodeAt([-350, -310, 226, 760]);

/**
 * Floors count from 1, and each lies one sectionHeight above the last, so floor 3 is at twice that
 * height. The first has no number after its name, the second is level89_map_1_2. Stairs fill the
 * gaps by their position in the list, not by their number: with [10, 11, 12, 17], 10 and 12 go to
 * the lower gap, 11 and 17 to the upper. They are children of the drop area, so its own offset is
 * taken off to bring them back onto the gap. The casts to Key silence the compiler, so every
 * number used needs its entries in places.
 */
const Floor = ({ number, stairs, children }: { number: number; stairs: number[]; children?: Element }) => (
  <node name={number > 1 ? `level89_map_1_${number}` : 'level89_map_1'} y={(number - 1) * sectionHeight}>
    {number === 1 && <Picture name="town" />}
    {number > 2 && <Picture name="clouds" />}
    <Picture name="wall" />
    <Picture name="ladder" />
    {number === 1 && <Picture name="street" />}
    <node name="gaps">
      {[0, stairHeight].map(y => (
        <Picture name="gap" y={y}>
          <ComBubbleScaleAnim endScale={1.04} duration={0.7} />
        </Picture>
      ))}
    </node>
    <node name={`scene${number}`} {...dropArea}>
      {stairs.map((stair, i) => (
        <Picture
          name={`level89_stairs_${stair}` as Key}
          x={nodeAt(places.gap).x - dropArea.x}
          y={(i % 2) * stairHeight - dropArea.y}
          active={false}
        />
      ))}
    </node>
    <Picture name={`room_${number}` as Key} />
    {children}
    <Picture name={`rail_${number}` as Key} />
    <Text look="light" size={28} x={270} y={-446} text={`${number}楼`} />
  </node>
);

/**
 * The home continues the floors' names and heights by hand: level89_map_1_7 lies at six section
 * heights, directly above floor 6. Each blocker is 400 high with its middle 200 beyond half a
 * section, so their inner edges leave exactly one section free. bubbleN1 and bubbleN5 share one
 * spot beside the climber. Held things give a place to drag from while their sprite is off; toufa
 * is inactive as well, unlike bianzi.
 */
export default (
  <StoryScene
    script={<LevelPirn3_25 />}
    title={title}
    clips={clipsIn(own, lines)}
    steps={tips.length}
    task={task}
    moral={moral}
  >
    <Picture name="sky" />
    <Floor number={1} stairs={[2, 4]}>
      <Shutters x={50} />
      <Shutters />
      <Picture name="level89_mop" />
      <Person name="man1" />
      <Held name="barbell" />
      <Bubble name="bubbleN2" x={170} y={30} lean={-0.3} />
    </Floor>
    <Floor number={2} stairs={[5, 6]}>
      <Shutters />
      <Picture name="level89_water_pipe" />
      <Person name="nv" />
      <Held name="level89_foot" />
      <Bubble name="bubbleN3" x={150} y={30} lean={-0.3} />
    </Floor>
    <Floor number={3} stairs={[8, 9]}>
      <Shutters />
      <Picture name="curtainWindow" />
      <Picture name="level89_curtain" />
      <Person name="man2" />
      <Held name="brush" />
      <Bubble name="bubbleN4" x={210} y={30} lean={-0.3} />
    </Floor>
    <Floor number={4} stairs={[10, 11, 12, 17]}>
      <Shutters x={50} />
      <Shutters />
      <Picture name="box_level89_clothes_drying_pole_2" />
      <Picture name="level89_cosmetic" />
      <Picture name="wish" />
      <Person name="nv2" />
      <Spot name="nv2Click" at={[84, -10, 270, 400]} />
      <Held name="bianzi" />
      <Held name="toufa" active={false} />
    </Floor>
    <Floor number={5} stairs={[13, 14]}>
      <Shutters />
      <Picture name="level89_air_conditioner_2" />
      <Picture name="level89_vine" />
      <Still name="granny" />
    </Floor>
    <Floor number={6} stairs={[15, 16]}>
      <Shutters x={50} />
      <Shutters />
      <Picture name="level89_clothes_2" />
      <Picture name="level89_clothes_2_ok" active={false} />
      <Picture name="level89_clothes_1" />
      <Person name="dog" />
      <Held name="level89_line" />
    </Floor>
    <node name="level89_map_1_7" y={6 * sectionHeight}>
      <Picture name="fireworks" active={false} />
      <Picture name="home" />
      <Steam x={252} y={216} width={30} />
      <Still name="mother" />
      <Still name="nv3" active={false} />
    </node>
    <Person name="role" animation="doubt" />
    {/* a tall screen shows more than one floor */}
    <Picture name="haze" />
    {[1, -1].map(side => (
      <Blocker y={side * (sectionHeight / 2 + 200)} height={400} />
    ))}
    <Bubble name="bubbleN1" x={-146} y={-196} lean={1} />
    <Bubble name="bubbleN5" x={-146} y={-196} lean={1} />
    <Picture name="snowdrift" x={-150} y={-280} scale={0.84} active={false} />
  </StoryScene>
);
