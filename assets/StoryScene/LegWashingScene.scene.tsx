/*
 * Lays out the leg washing: the room, the girl and the hero before it, the close-up of the foot
 * above them, and a strip for the items along the bottom. HomeLegWashing sits on the screen
 * itself. The congratulations, the speech bubble and the touch blocker are there from the start
 * but inactive.
 */
import { HomeLegWashing } from '#activities/legWashing/HomeLegWashing.ts';
import { BlockInput, Canvas, design, Layout, Sprite, sceneRoot, Widget } from '#engine';
import { PopIn } from '#framework';
import { Board, Btn, Burst, Confetti, Figure, Icon, Screen, Shine, Speech, Text } from '#skin';
import { places } from '../AllView/HallHouseRes/parts/places.ts';
import { at, Fire, Outside, Ske, Spr, standing, WarmLight } from '../AllView/HallHouseRes/parts/things.tsx';
import { everywhere } from '../resources/Prefab/parts/curtain.tsx';

/**
 * Where the girl sits, in the screen's measures; the room is fitted to this point and not the
 * other way round.
 */
const seat = { x: 232, y: -481 };
/**
 * The chair's place has to be enlarged by the same factor before it is taken off. A chair 100 to
 * the right and 200 down would put the room at 232 - 125 = 107 and -481 + 250 = -231, which brings
 * the chair back to 232, -481.
 */
const zoom = 1.25;

/** The first home from nearer by, so that its chair stands where she sits. */
const room = (
  <node x={seat.x - places.chair[0] * zoom} y={seat.y + places.chair[1] * zoom} scale={zoom}>
    <Spr frame="Texture/hut" />
    <Outside of="Texture" />
    <Ske of="Home1/window" play="men-3" {...at(places.window)} />
    <Fire of="Texture" />
    <Spr frame="Texture/goodBed" {...standing(places.bed)} />
    <WarmLight of="Texture" />
  </node>
);

/**
 * Later children lie in front. So nodeCured shines behind the figures, and `block` comes last,
 * where it covers the strip and nodeTouch as soon as it is made active. The girl's negative x
 * scale turns her round to face the hero.
 */
export default (
  <node name="LegWashingScene" {...sceneRoot}>
    <node name="Canvas" {...design}>
      <Canvas />
      <Screen
        name="HomeLegWashing"
        title="按摩治疗"
        back="btnBack"
        strip={<Btn name="btnTips" size="M" x={286} y={2} width={140} text="提示" />}
      >
        <HomeLegWashing />
        {room}
        <node name="nodeCured" x={10} active={false}>
          <Shine width={760} />
          <Confetti />
          <Text look="title" size={72} y={330} text="脚治好啦！">
            <PopIn />
          </Text>
        </node>
        <Figure name="skeLeg" skeleton="StoryScene/LegWashing/Leg" animation="daoju_0" x={60} y={306} />
        <Figure name="skeRole" skeleton="StoryScene/LegWashing/People/girl" {...seat} scale={[-1.375, 1.375]} />
        <Figure name="skeHero" skeleton="StoryScene/LegWashing/People/hero" x={-216} y={-462} scale={1.3} />
        <Burst name="ptDone" kind="sparks" x={0} y={220} scale={1.8} waits />
        <node name="nodeTalk" x={-24} y={6} active={false}>
          <PopIn />
          <Speech tail="right" at={-20} width={250} height={100} />
        </node>
        <node name="scrollview" width={design.width} height={170}>
          <Widget bottom={0} centerX={0} />
          <node y={-20} width={everywhere.width} height={140} angle={180}>
            <Sprite frame="skin/frames/band" />
          </node>
          <node name="content" y={4}>
            <Layout spacingX={20} />
            <node width={156} height={156}>
              <Board name="bg" width={156} height={156} />
              <Icon name="item" y={20} side={100} />
              <Text name="labName" y={-48} look="body" />
            </node>
          </node>
        </node>
        <node name="nodeTouch" />
        <node name="block" {...everywhere} active={false}>
          <BlockInput />
        </node>
      </Screen>
    </node>
  </node>
);
