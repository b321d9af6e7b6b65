/*
 * Lays out an office level of seven choices between a summer and a warm thing, followed by a
 * second scene outdoors. The first scene holds the room, the window with its blizzard and all the
 * pairs of cards, which start inactive. The second holds two boys, the dressed woman and falling
 * snow. Pairs and sides come from the words module, which the example also reads, so cards and
 * expected tips stay in step.
 */
import { Mask, Particles } from '#engine';
import { nodeAt } from '#levels/base/picture/places.ts';
import { LevelVosk2_8 } from '#levels/find/LevelVosk2_8/LevelVosk2_8.ts';
import { glass, mother, places, she, thermometer } from '#levels/find/LevelVosk2_8/places.ts';
import { boom, lines, pairs, prompt, title, warmSides } from '#levels/find/LevelVosk2_8/words.ts';
import { Btn, Snow, Text } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { Blank, clipsIn, Figure, OfficeScene, picturesAt, standing } from './parts/scene.tsx';

const Picture = picturesAt(places);
const own = 'LevelPirn1/LevelVosk2_8';
/**
 * Half the distance between the two cards, and their height; the two buttons use the same x and so
 * line up with the cards.
 */
const card = { x: 256, y: -318 };

/**
 * The mask cuts the flakes to the glass. They start in a narrow strip on the right and fly left
 * and slightly down, covering between 418 (380 × 1.1) and 728 (560 × 1.3) before they end.
 */
const blizzard = (
  <node {...nodeAt(glass)}>
    <Mask />
    <node x={220} y={90} width={20} height={520}>
      <Particles
        frame="skin/specks/flake"
        rate={60}
        life={[1.1, 1.3]}
        speed={[380, 560]}
        direction={[-160, -148]}
        sizes={[12, 16]}
        opacities={[240, 240]}
        warm
      />
    </node>
  </node>
);

/**
 * The names pair1, pair2 and so on count from 1, while `step` counts from 0. The example taps by
 * these names.
 */
const choices = pairs.map(({ picture, summer, warm }, step) => (
  <node name={`pair${step + 1}`} y={card.y} active={false}>
    {['itemLeft', 'itemRight'].map((name, side) => {
      // `side` is 0 for itemLeft and 1 for itemRight. Where warmSides holds 1, the right card gets
      // the picture ending in _2 and the warm text, and the left one gets _1 and the summer text.
      const isWarm = side === warmSides[step];
      return (
        <node name={name} x={side ? card.x : -card.x} width={216} height={272}>
          <Picture name="button" />
          <Picture name={`${picture}_${isWarm ? 2 : 1}`} y={28} />
          <Text look="light" size={32} y={-102} text={isWarm ? warm : summer} />
        </node>
      );
    })}
  </node>
));

/**
 * The bags and shoes are blanks that start inactive, with no picture set here. The smoke comes
 * after both women and so covers them.
 */
const room = [
  <Picture name="indoor" />,
  blizzard,
  <Text look="light" size={34} x={thermometer.x + 14} y={-thermometer.y} text="-30°" />,
  <Picture name="couch" />,
  <Figure name="skeWoman" skeleton={`${own}/mother`} {...standing(mother)} />,
  <Figure name="skeWoman2" skeleton={`${own}/indoors`} {...standing(she)} />,
  ['bags_1_2', 'bags_2_2'].map(name => (
    <Blank name={name} x={-84} y={-462} width={200} height={200} scale={0.64} active={false} />
  )),
  ['shoe_1_2', 'shoe_2_2'].map(name => (
    <Blank name={name} x={92} y={-474} width={200} height={200} scale={0.7} active={false} />
  )),
  <Figure name="skeSmoke" skeleton={`${own}/smoke`} animation="play" y={-200} scale={2.2} active={false} />,
  <node name="selectList">{choices}</node>,
  <node name="autoPlayButton" y={-140} active={false}>
    <Btn name="btnLeft" size="S" x={-card.x} text="选左边" />
    <Btn name="btnRight" size="S" x={card.x} text="选右边" />
  </node>,
];

/**
 * She stands at the same place as indoors, but as another figure, inactive at first.
 */
const square = [
  <Picture name="indoor2" />,
  <Figure name="skeBoy1" skeleton={`${own}/boy1`} x={-262} y={-290} scale={1.04} />,
  <Figure name="skeBoy2" skeleton={`${own}/boy2`} x={272} y={-290} scale={[-1, 1]} />,
  <Figure name="skePeople" skeleton={`${own}/outdoors`} {...standing(she)} active={false} />,
  <Snow y={930} rate={22} />,
];

/**
 * `boom` is added to the lines so that its clip is found with theirs. The first answer count is 7,
 * one for each pick in the example.
 */
export default (
  <OfficeScene
    script={<LevelVosk2_8 />}
    title={title}
    clips={clipsIn(own, [...lines, boom])}
    answers={[7, 0, 0, 0]}
    scenes={[room, square]}
    tray={<Text name="testNode" look="light" size={30} y={-2} text={prompt} />}
  >
    <Bubble y={170} />
    <Bubble name="bubbleGirl" x={-250} y={214} lean={0.4} />
    <Bubble name="bubbleGirl3" x={84} y={120} lean={1} />
    <Bubble name="bubbleBoy1" x={-262} y={156} lean={-0.4} />
    <Bubble name="bubbleBoy2" x={270} y={190} />
  </OfficeScene>
);
