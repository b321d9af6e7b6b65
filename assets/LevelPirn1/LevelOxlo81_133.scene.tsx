/*
 * Builds a level of two scenes: a clinic, then a room split into his life on the left and hers on
 * the right. Each life is a row of stage nodes, left_0 to left_2 and right_0 to right_2, with just
 * the first of each active at the start, so the story moves on by switching stages. The last
 * stage, right_2, is the home and brings its own spots and its own tray of money. Names such as
 * 3523_people_ske return in several stages, so a node has to be looked up within its stage.
 */
import { type Element, Sprite, Widget } from '#engine';
import { ComBubbleScaleAnim } from '#framework';
import { nodeAt, type Place } from '#levels/base/picture/places.ts';
import { LevelOxlo81_133 } from '#levels/find/LevelOxlo81_133/LevelOxlo81_133.ts';
import { leftHalf, places, rightHalf, stands } from '#levels/find/LevelOxlo81_133/places.ts';
import { lines, title } from '#levels/find/LevelOxlo81_133/words.ts';
import { Board, colors, Text } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { clipsIn, Figure, figuresOf, OfficeScene, picturesAt, SlideCue, Spot, Tray } from './parts/scene.tsx';

/**
 * Pictures below take their position from this level's places by name; x and y are written out
 * where one name is used several times, as for the money.
 */
const Picture = picturesAt(places);
const own = 'LevelPirn1/LevelOxlo81_133';
/**
 * The first argument is a key of the skeletons in LevelOxlo81_133.skels.ts. A figure whose
 * skeleton and stand have different names, such as the father at the clinic, calls this directly.
 */
const figure = figuresOf(own);

/**
 * Works for figures whose skeleton and stand share one name. The as const keeps the names as
 * literal types, so that they can index stands, and the results are taken by position, so both
 * lists must keep the same order.
 */
const [father, boy, youth] = (['father', 'boy', 'youth'] as const).map(who => figure(who, stands[who]));
const [girl, student] = (['girl', 'student'] as const).map(who => figure(who, stands[who]));

/**
 * The pulsing sits on a wrapper node, so what is inside keeps its own scale and position.
 */
const Pulse = ({ children, ...node }: { x?: number; y?: number; children?: Element }) => (
  <node {...node}>
    <ComBubbleScaleAnim endScale={1.1} duration={0.5} />
    {children}
  </node>
);
const Caption = ({ x, text }: { x: number; text: string }) => (
  <Board kind="dark" x={x} y={456} width={210} height={48}>
    <Text look="light" size={28} text={text} />
  </Board>
);
/**
 * A plain sprite tinted by the colour of its node and laid over a given place. It starts inactive,
 * so it hides nothing until it is switched on.
 */
const Cover = ({ name, at }: { name: string; at: Place }) => (
  <node name={name} {...nodeAt(at)} color={colors.night} active={false}>
    <Sprite frame="levels_ext_res/image/default_sprite_splash" />
  </node>
);

/**
 * Left, top, width and height, with y running down. His area spans x from -370 to -30 and hers
 * from 30 to 370, mirror images with a gap of 60, so one drop cannot fall in both.
 */
const him: Place = [-370, 110, 340, 400];
const her: Place = [30, 110, 340, 400];
/**
 * Used in both left_0 and left_1, which keeps moveToMoneyPos at the same point when his stage
 * changes. The home has a point of that name at another position.
 */
const fathersHand = <node name="moveToMoneyPos" x={-200} y={90} />;

/**
 * The two spots have different parts: level110_paper1Touch is the area that is dragged, with the
 * cue inside it, and manBox is where it is dropped. They do not overlap, since the first ends at x
 * 50 and the second begins at 90.
 */
const clinic = [
  <Picture name="clinic" />,
  <Text look="light" size={44} y={404} text="出生档案室" />,
  <Picture name="cradles" />,
  <Figure name="3523_people_ske" {...figure('father', stands.atClinic)} animation="ask" />,
  <Figure name="3525_people_ske" {...figure('nurse', stands.nurse)} />,
  <Spot name="manBox" at={[90, -10, 290, 500]} />,
  <Spot name="level110_paper1Touch" at={[-140, 110, 190, 200]}>
    <SlideCue x={70} y={-140} angle={180} />
  </Spot>,
  <Picture name="level110_paper1" active={false} />,
];

/**
 * In left_0 both spots cover the same area, one for each of the two offers made there. The four
 * money pictures of left_1 form a grid, with i % 2 as column and i >> 1 as row: picture 0 is at
 * (-150, 104) and picture 3 at (-70, 208). They start inactive, and there is one for each of the
 * four drops on that stage's spot.
 */
const hisLife = [
  <node name="left_0">
    <Caption x={-170} text="弟弟 · 小时候" />
    <Figure name="3523_people_ske" {...father} />
    <Picture name="level110_desk_2" />
    <Picture name="level110_book_1" active={false} />
    <Picture name="level110_book_2" active={false} />
    <Figure name="3524_boy_ske" {...boy} />
    <node name="3524_boy_ske2" active={false}>
      <Picture name="toys" />
      <Figure {...boy} animation="play" />
    </node>
    {fathersHand}
    <node name="endPos_money" x={-110} y={104} />
    <node name="endPos_money2" x={-110} y={104} />
    <Spot name="3524_boy_skeBox" at={him} />
    <Spot name="3524_boy_skeBox2" at={him} />
  </node>,
  <node name="left_1" active={false}>
    <Caption x={-170} text="弟弟 · 长大后" />
    <Figure name="3523_people_ske" {...father} />
    <Picture name="level110_desk_3" />
    <Picture name="level110_desk" active={false} />
    <Picture name="car" active={false} />
    <Figure name="3524_boy_ske" {...youth} />
    {fathersHand}
    <node name="moneyBox">
      {[0, 1, 2, 3].map(i => (
        <Picture name="money" x={-150 + (i % 2) * 80} y={104 + (i >> 1) * 104} active={false} />
      ))}
    </node>
    <Spot name="3524_boy_skeBox_left_1" at={him} />
  </node>,
  <node name="left_2" active={false}>
    <Caption x={-170} text="弟弟 · 长大后" />
    <Figure name="3523_people_ske" {...father} />
    <Picture name="parcels" />
    <Figure name="3524_boy_ske" {...youth} animation="lonely" />
  </node>,
];

/**
 * The four spots of right_0 share one area and stand for the broom and the three offers after it.
 * In right_1 the father begins 450 to the right of his stand, turned round by the negative scale,
 * while a second, inactive figure already waits on the stand itself. The x after the spread of
 * student replaces the one from her stand, so the order of those props matters. The letter's spot
 * starts inactive and so cannot take the letter yet.
 */
const herLife = [
  <node name="right_0">
    <Caption x={170} text="姐姐 · 小时候" />
    <Picture name="litter" />
    <Picture name="level110_broom" />
    <Picture name="hens" active={false} />
    <Picture name="steamers" active={false} />
    <Figure name="3521_woman_ske" {...girl} />
    <Figure name="3521_woman_ske2" {...girl} animation="sweep" active={false}>
      <node x={110} y={40} />
      <node x={0} y={130} />
      <node />
    </Figure>
    <Figure name="3521_woman_ske3" {...girl} animation="eggs" active={false} />
    <Figure name="3521_woman_ske4" {...girl} animation="buns" active={false} />
    <node name="moveToMoneyPos2" x={220} y={110} />
    <node name="endPos_money2" x={115} y={76} />
    <Spot name="3521_woman_skeBox2" at={her} />
    <Spot name="3521_woman_skeBox3" at={her} />
    <Spot name="3521_woman_skeBox4" at={her} />
    <Spot name="3521_woman_skeBox5" at={her} />
  </node>,
  <node name="right_1" active={false}>
    <Caption x={170} text="姐姐 · 长大后" />
    <Picture name="certificates" />
    <Figure
      name="3523_people_skeMove"
      {...figure('father', { ...stands.guest, x: stands.guest.x + 450, scale: -stands.guest.scale })}
      animation="hurry"
    />
    <Figure name="3523_people_ske" {...figure('father', stands.guest)} animation="found" active={false} />
    <Picture name="level110_desk_4" />
    <Figure name="3521_woman_ske" {...student} />
    <Figure name="level110_desk_4_2" {...student} x={170} animation="admitted" active={false} />
    <Picture name="level110_paper">
      <Text look="sign" size={26} y={66} text="录取通知书" />
    </Picture>
    <Picture name="hourglass">
      <Text size={26} x={26} text="等等弟弟" />
      <SlideCue x={-150} />
    </Picture>
    <Spot name="3521_woman_skeBox_right_1" at={her} active={false}>
      <Pulse x={-110} y={140}>
        <Picture name="wish" x={0} y={0} />
      </Pulse>
    </Spot>
  </node>,
];

/** A spot with its price tag, which goes when it is paid. */
const Wanting = ({ name, at, tag: [x, y] }: { name: string; at: Place; tag: [number, number] }) => (
  <Spot name={name} at={at}>
    <Pulse x={x - nodeAt(at).x} y={-y - nodeAt(at).y}>
      <Picture name="tag" />
    </Pulse>
  </Spot>
);

/**
 * Despite its name, right_2 fills both halves. The tag of a Wanting is given as a point in the
 * room with y running down, and Wanting turns it into an offset from the spot: for a tag at y 226
 * it takes -226 and subtracts the node's own y. The wall's area also covers the cabinet, which is
 * why their order matters. The tray holds five stacks, from x -196 to 196 in steps of 98, one for
 * each of the five spots.
 */
const home = (
  <node name="right_2" active={false}>
    <Picture name="level110_background_81" />
    <Picture name="level110_background_82" active={false} />
    <Picture name="level110_cabinet_1" />
    <Picture name="level110_cabinet_2" active={false} />
    <Figure name="3524_boy_ske" {...figure('youth', stands.sweeper)} animation="sweep" />
    <Figure name="granny" {...figure('granny', stands.grannyAtHome)} />
    <Figure name="3523_people_ske" {...figure('father', stands.atHome)} animation="home" />
    <Picture name="level110_chair_41" />
    <Picture name="level110_chair_42" active={false} />
    <Picture name="level110_desk_51" />
    <Picture name="level110_desk_52" active={false} />
    <Figure name="3521_woman_ske1" {...figure('student', stands.daughter)} animation="home" />
    <Figure name="3521_woman_ske2" {...figure('daughter', stands.daughter)} active={false} />
    <node name="moveToMoneyPos" x={-190} y={120} />
    {/* the wall comes last: it lies behind all the others */}
    <node name="boxLayer">
      <Wanting name="level110_chair_411" at={[-60, 220, 130, 160]} tag={[0, 226]} />
      <Wanting name="level110_desk_511" at={[140, 130, 230, 240]} tag={[310, 130]} />
      <Wanting name="3521_woman_ske11" at={[-290, 20, 160, 370]} tag={[-196, 300]} />
      <Wanting name="level110_cabinet_11" at={[160, -240, 200, 240]} tag={[310, -240]} />
      <Wanting name="level110_background_811" at={[-500, -917, 1000, 1100]} tag={[40, -380]} />
    </node>
    <node height={100}>
      <Widget target="beiJin2" bottom={124} />
      <Tray width={540}>
        <node name="moneyBox_right2">
          {[0, 1, 2, 3, 4].map(i => (
            <Picture name="money" x={(i - 2) * 98} y={8} active={false} />
          ))}
        </node>
      </Tray>
    </node>
  </node>
);

/**
 * Runs from back to front. The backdrop and the granny are shared by both lives, then come the
 * stages. The two covers follow them so that they lie on top, and as each takes one half, one life
 * can be darkened while the other stays in view. The money to be cloned is last, above the covers.
 */
const twoLives = [
  <Picture name="marble" />,
  <Picture name="yard" />,
  <Picture name="safe" />,
  <Picture name="stump" />,
  <Figure {...figure('granny', stands.granny)} />,
  hisLife,
  herLife,
  home,
  <Cover name="leftBlack" at={leftHalf} />,
  <Cover name="rightBlack" at={rightHalf} />,
  <node name="cloneMoney" width={110} height={100} active={false}>
    <Pulse>
      <Picture name="money" />
    </Pulse>
  </node>,
];

/**
 * The order of scenes is the order of play, with the clinic first. OfficeScene gets no tray here,
 * because the money belongs to the stages. The bubbles are children of the whole scene, so
 * switching a stage does not take them away.
 */
export default (
  <OfficeScene
    script={<LevelOxlo81_133 />}
    title={title}
    clips={clipsIn(own, lines)}
    answers={[1, 13, 0, 0]}
    scenes={[clinic, twoLives]}
  >
    <Bubble name="bubble" />
    <Bubble name="bubbleNurse" x={-210} y={10} lean={1} />
    <Bubble name="bubbleMan" x={210} y={10} lean={-1} />
    <Bubble name="bubbleFather" x={-280} y={276} lean={1} />
    <Bubble name="bubbleBoy" x={-250} y={-92} lean={0.6} />
    <Bubble name="bubbleGirl" x={160} y={-120} />
    <Bubble name="bubbleWoman" x={150} y={-80} />
    <Bubble name="bubbleGuest" x={140} y={270} lean={0.3} />
    <Bubble name="bubbleHome" x={-260} y={310} lean={1} />
  </OfficeScene>
);
