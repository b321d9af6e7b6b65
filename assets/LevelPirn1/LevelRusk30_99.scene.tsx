/*
 * Builds a flat in which nine deeds are to be found, with the views that open over it and a strip
 * that counts them. The nodes are kept in groups, from the room and its visits to the circles and
 * views, and OfficeScene receives them as a single scene. Places that serve both as a target and
 * for a circle are named once. What appears only after a deed is in the tree from the start, but
 * inactive.
 */
import { type NodeProps, Sprite } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { AnswerStrip } from '#levels/base/AnswerStrip.ts';
import { everywhere, nodeAt, type Place } from '#levels/base/picture/places.ts';
import { LevelRusk30_99 } from '#levels/find/LevelRusk30_99/LevelRusk30_99.ts';
import { fridge, girl, pile, places, speaker } from '#levels/find/LevelRusk30_99/places.ts';
import { lines, messages, title } from '#levels/find/LevelRusk30_99/words.ts';
import { Board, Burst, colors, Steam, Text } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { Band, Blank, clipsIn, Dark, Figure, OfficeScene, picturesAt, Spot, TapCue } from './parts/scene.tsx';

const Picture = picturesAt(places);
const own = 'LevelPirn1/LevelRusk30_99';
// biome-ignore format: many on a line
const sounds = [
  '1709_Bei', '1700_Kai', '1701_Tiao', '1702_Jie', '1703_Pai', '1704_Ran', '1705_He', '1706_Dao', '1726_Ben', '1727_Qun',
  '249_XiangYun',
];

/**
 * Both the spot boxYuShi and the circle of answer 8 are laid out from this, so the mark stays on
 * the target when the door is moved.
 */
const door: Place = [-366, -330, 164, 340];
/**
 * Serves the spot boxBinXiang and the circle of answer 3 in the same way.
 */
const fridgeFront: Place = [226, -280, 146, 310];

/** The circle of an answer. That of a thing which is used up lies on the thing, and goes with it. */
const Mark = ({ answer, ...node }: NodeProps & { answer: number }) => (
  <node name={`box${answer}`} {...node}>
    <Blank name="circleTip" scale={0.56} />
  </node>
);

/**
 * One layer of the pile for each colour, nine in all and inactive at first. Each lies 18 above the
 * last, so the ninth is at 144; the formula for x repeats -5, 5, 0 and the angle alternates
 * between -3 and 3, which makes the pile look untidy yet the same each time.
 */
const shed = [0x2fb0a0, 0xee5a48, 0xffc83d, 0x8a70e0, 0xff8fb0, 0x3f8fe8, 0xff8a2c, 0x58c060, 0xffffff];

/**
 * The ringing picture is a child of the phone, so its x and y are set to 0 to lie on the phone
 * instead of being counted from it. The weight stands in a text of its own between two fixed ones,
 * so only priceLabel2 has to change.
 */
const room = [
  <Picture name="flat" />,
  <Picture name="furniture" />,
  <Text look="sign" size={30} x={-284} y={348} text="浴室" />,
  <Picture name="haiBao" />,
  <node name="pile" x={pile.x} y={-pile.y}>
    {shed.map((color, i) => (
      <Picture name="layer" x={((i * 5) % 3) * 5 - 5} y={i * 18} angle={i % 2 ? 3 : -3} color={color} active={false} />
    ))}
  </node>,
  <Picture name="touYingYiGuang" active={false} />,
  <Picture name="faceAtBath" />,
  <Picture name="faceAtFridge" />,
  <Picture name="wayToBath" active={false} />,
  <Picture name="wayToFridge" active={false} />,
  <Spot name="boxYuShi" at={door} />,
  <Spot name="boxBinXiang" at={fridgeFront} />,
  <Figure name="skeYinXiang" skeleton={`${own}/speaker`} x={speaker.x} y={-speaker.y} />,
  <Picture name="touYingYi" />,
  <Picture name="shouJi">
    <Picture name="ringing" x={0} y={0}>
      <ComBubbleScaleAnim endScale={1.14} duration={0.3} />
    </Picture>
  </Picture>,
  <Board kind="dark" y={-476} width={330} height={64}>
    <Text look="light" size={28} x={-76} text="当前体重：" />
    <Text name="priceLabel2" look="light" color={colors.lamp} size={50} x={44} text="200" />
    <Text look="light" size={28} x={116} text="斤" />
  </Board>,
];

/**
 * The chiselling girl is a second figure on the girl skeleton and a child of the fridge, so she
 * comes and goes with it. The girl in the room is another node and has to be hidden separately.
 */
const visits = [
  <node name="yuShiNv" active={false}>
    <Picture name="chuangLianRen" />
    <Steam x={-284} y={310} width={120} />
    <Text look="sign" size={28} x={-284} y={130} text="洗澡中" />
  </node>,
  <Figure name="skeBinXiang" skeleton={`${own}/fridge`} x={fridge.x} y={-fridge.y} active={false}>
    <Figure name="skeChiseller" skeleton={`${own}/girl`} animation="chisel" x={-170} y={-50} scale={0.86} />
  </Figure>,
];

/**
 * Half the height of boxGirl. The box is raised by it and the figure in it lowered by it, so her
 * feet stay at girl.y while the touch area of 452 reaches up from there.
 */
const middle = 226;
/**
 * The circle of answer 7 and the ×2 hint are inside the box, so they move along when she is
 * dragged to the door or the fridge.
 */
const she = [
  <node name="boxGirl" x={girl.x} y={middle - girl.y} width={230} height={2 * middle}>
    <Figure name="skeGirl" skeleton={`${own}/girl`} y={-middle} scale={girl.scale} />
    <Mark answer={7} x={-31} y={-179} />
    <node name="twice" x={64} y={-142} active={false}>
      <TapCue scale={0.8} />
      <Text look="sign" size={30} x={62} y={6} text="×2" />
    </node>
  </node>,
  <Figure name="skeShuiTong" skeleton={`${own}/barrel`} animation="play" x={4} y={-78} active={false} />,
  <Figure name="snacks" skeleton={`${own}/snacks`} animation="play" x={girl.x} y={-girl.y} active={false} />,
];

/**
 * These circles travel with the things they mark. The skirt has none, as it is not one of the nine
 * deeds but what follows them.
 */
const things = [
  <Picture name="xiangPian">
    <Mark answer={0} />
  </Picture>,
  <Picture name="qiQiu">
    <Mark answer={4} y={28} />
  </Picture>,
  <Picture name="shuiTong">
    <Mark answer={6} />
  </Picture>,
  <Picture name="qunZi" />,
];

/**
 * These circles are not children of what they mark, so they stay where they are whatever becomes
 * of it. Answer numbers run from 0 to 8 and are not the order of the tips: the projector is answer
 * 2 but tip 1. Answer 5 has its area written out: [-368, 124, 116, 164] has its middle at x -310
 * and y -206, close to the tapSpeaker cue.
 */
const circles = [
  <Mark answer={1} {...nodeAt(places.shouJi)} />,
  <Mark answer={2} {...nodeAt(places.touYingYi)} />,
  <Mark answer={3} {...nodeAt(fridgeFront)} />,
  <Mark answer={5} {...nodeAt([-368, 124, 116, 164])} />,
  <Mark answer={8} {...nodeAt(door)} />,
];

/** These two look as if they could be carried, but want a tap. */
const taps = [
  <TapCue name="tapSpeaker" x={-306} y={-226} scale={0.7} active={false} />,
  <TapCue name="tapProjector" x={-318} y={-346} scale={0.7} active={false} />,
];

/**
 * The spot covers everything, so a tap anywhere counts as a tap on the phone. The darkening lies
 * outside the scaled node and keeps its full size, while picture, text and cue shrink together to
 * 0.62.
 */
const Phone = ({ name, shows, text }: { name: string; shows: 'nanShenBad' | 'shouJiBig'; text: string }) => (
  <Spot name={name} at={everywhere} active={false}>
    <Dark opacity={90} />
    <node x={-250} y={-226} scale={0.62}>
      <Picture name={shows} />
      <Text size={36} lineHeight={48} y={-110} text={text} />
      <TapCue y={-226} />
    </node>
  </Spot>
);

/**
 * The three men are inactive inside a view that is inactive too, so showing one takes both flags;
 * this lets them appear one by one on a board already open. The ballroom uses the man2 skeleton
 * again, mirrored, in a figure without a name.
 */
const views = [
  <node name="manView" active={false}>
    <Dark opacity={70} />
    <node y={-158} scale={0.7}>
      <Board kind="card" width={1020} height={600} color={0xffe8a8} />
      <Figure name="skeMan1" skeleton={`${own}/man1`} x={-320} y={-240} active={false} />
      <Figure name="skeMan2" skeleton={`${own}/man2`} animation="idle_2" y={-240} active={false} />
      <Figure
        name="skeMan3"
        skeleton={`${own}/man3`}
        animation="idle_3"
        x={320}
        y={-240}
        scale={[-1, 1]}
        active={false}
      />
    </node>
  </node>,
  <node name="meiNvView" active={false}>
    <Picture name="ballroom" />
    <Figure skeleton={`${own}/man2`} animation="idle_2" x={210} y={-380} scale={[-1.05, 1.05]} />
    <Figure skeleton={`${own}/belle`} x={-50} y={-430} scale={1.22} />
    <Burst kind="sparks" y={-100} />
  </node>,
  <Phone name="shouJiKCView" shows="nanShenBad" text={messages.invitation} />,
  <Phone name="shouJiView" shows="shouJiBig" text={messages.reminder} />,
];

/** Two rows of five: a slot for the name of each deed, and the count. */
const cell = (i: number) => ({ x: ((i % 5) - 2) * 146, y: i < 5 ? 20 : -42 });
/**
 * The nine frames take cells 0 to 8 and the count takes cell 9, at x 292 and y -42, the last place
 * in the two rows. The 9 is written both as the length and in the text 0/9, so another deed would
 * need both changed and a new place for the count. Each frame has its own tick, inactive at first.
 */
const foot = (
  <Band>
    <node name="answerLayer">
      <AnswerStrip />
      <node name="answer1">
        {Array.from({ length: 9 }, (_, i) => (
          <Board name="daAnFrame" kind="dark" {...cell(i)} width={138} height={56}>
            <Text look="light" size={28} opacity={110} text="?" />
            <node name="tick" x={66} y={24} active={false}>
              <Sprite frame="LevelPirn1/Shared/tick" />
            </node>
          </Board>
        ))}
        <Text name="labFound" look="light" color={colors.lamp} size={42} {...cell(9)} text="0/9" />
      </node>
    </node>
    <node name="daAnRight" active={false}>
      <Board kind="field" width={138} height={58} />
      <Text name="frameName" size={22} lineHeight={24} width={116} height={52} wrap />
    </node>
  </Band>
);

/**
 * The answers list is empty, as the frames and ticks come from foot. The clips join the sounds
 * named above with the spoken lines.
 */
export default (
  <OfficeScene
    script={<LevelRusk30_99 />}
    title={title}
    clips={clipsIn(own, [...sounds, ...lines])}
    answers={[]}
    foot={foot}
    scenes={[[room, visits, she, things, circles, taps, views]]}
  >
    <Bubble y={66} />
  </OfficeScene>
);
