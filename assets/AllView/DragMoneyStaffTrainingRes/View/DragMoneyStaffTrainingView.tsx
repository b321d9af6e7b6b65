/*
 * Builds the screen on which the player drags eight notes onto two trainees and their needs, in
 * equal shares. The `sides` table drives everything: each part is mapped over it, and `way`
 * mirrors positions and pictures so that one set of art serves left and right. Pieces exist twice
 * under systematic names, a poor one shown at first and an improved one that starts inactive.
 * These names are the link to the view's logic, so they must not change on one side only.
 */
import { DragMoneyStaffTrainingView } from '#activities/training/DragMoneyStaffTrainingView.ts';
import { trainees } from '#activities/training/trainees.ts';
import { BlockInput, design, type Element, type NodeProps, Sprite, Widget } from '#engine';
import { ComBubbleScaleAnim, PopIn } from '#framework';
import { Board, Btn, Burst, Confetti, colors, Figure, Screen, Snow, Speech, Steam, Text, WoodSign } from '#skin';
import { everywhere } from '../../../resources/Prefab/parts/curtain.tsx';
import { type Piece, places } from '../parts/places.ts';

const here = 'AllView/DragMoneyStaffTrainingRes';
/**
 * `as const` keeps `who` as the literal `Boy` or `Girl`, which the lookup in `trainees` needs. The
 * roof names follow left and right instead of `who`, so they are listed and not built.
 */
const sides = [
  { who: 'Boy', n: 1, way: -1, roof: 'boxLeftHouse', figure: '4130_boy' },
  { who: 'Girl', n: 2, way: 1, roof: 'boxRightHouse', figure: '4129_girl' },
] as const;
type Side = (typeof sides)[number];

/**
 * A sprite from this screen's own texture folder; children are drawn on top of it.
 */
const Spr = ({ frame, children, ...node }: NodeProps & { frame: string; children?: Element }): Element => (
  <node {...node}>
    <Sprite frame={`${here}/Texture/${frame}`} />
    {children}
  </node>
);

/** A node as large as a piece of a quarter, in its place. */
const boxOf = (piece: Piece, { way }: Side) => {
  // `places` gives the top left corner with y down, while a node wants its centre with y up.
  // `food`, at [196, -24, 176, 216], gives x = 284 times `way` and y = 24 - 108 = -84. The size
  // stays positive; mirroring is left to the sprite's scale.
  const [left, top, width, height] = places[piece];
  return { x: way * (left + width / 2), y: -top - height / 2, width, height };
};
/** Says what a note buys here. */
const Tag = ({ text, x, y }: { text: string; x: number; y: number }): Element => (
  <node name="tag" x={x} y={y}>
    <ComBubbleScaleAnim endScale={1.08} duration={0.6} />
    <WoodSign text={text} />
  </node>
);

/** A piece as it is at first, with its tag so far out and up from its middle, and as a note makes it. */
const Need = ({
  piece,
  side,
  text,
  tag: [out, up],
  children,
}: {
  /**
   * Needs a picture under this name and under the name with `Boy` or `Girl` added. The node names
   * join piece, side number and state: `food11` is the Boy's poor table, `food12` the improved
   * one.
   */
  piece: Piece;
  side: Side;
  text: string;
  tag: number[];
  children?: Element;
}): Element => (
  <>
    <node name={`${piece}${side.n}1`} {...boxOf(piece, side)}>
      <Spr frame={piece} scale={[side.way, 1]} />
      <Tag text={text} x={side.way * out} y={up} />
    </node>
    <node name={`${piece}${side.n}2`} {...boxOf(piece, side)} active={false}>
      <PopIn from={0.9} />
      <Spr frame={piece + side.who} scale={[side.way, 1]} />
      {children}
    </node>
  </>
);

/**
 * Kept apart from the furnishing so that the walls and floors of both sides lie beneath the
 * furniture and figures of both.
 */
const shell = (side: Side): Element => (
  <>
    <Need piece="fence" side={side} text="修墙" tag={[96, -62]} />
    <Need piece="floor" side={side} text="铺地" tag={[60, -128]} />
  </>
);

/**
 * The house does not go through `Need`, because its tag sits in a node of its own, named by
 * `roof`, apart from the picture `house11` or `house21`. The figure's x scale has the opposite
 * sign to `way`, so the two trainees face opposite ways.
 */
const furnishing = (side: Side): Element => {
  const { who, n, way, roof, figure } = side;
  return (
    <>
      <Spr frame="cellar" {...boxOf('cellar', side)} scale={[way, 1]} />
      <Spr name={`bg${n}1`} frame="bg" {...boxOf('bg', side)} scale={[way, 1]} />
      <Spr name={`house${n}1`} frame="house" {...boxOf('house', side)} scale={[way, 1]} />
      <node name={roof} {...boxOf('house', side)}>
        <Tag text="盖房" x={way * 16} y={10} />
      </node>
      <node name={`house${n}2`} {...boxOf('house', side)} active={false}>
        <PopIn from={0.9} />
        <Spr frame={`house${who}`} scale={[way, 1]} />
      </node>
      <Need piece="food" side={side} text="管饭" tag={[6, -40]}>
        <Steam x={way * -26} y={100} />
      </Need>
      <Figure
        name={`ske${who}`}
        skeleton={`${here}/Animation/${figure}/${figure}`}
        animation={trainees[who].rest}
        x={way * 134}
        y={-250}
        scale={[-way * 1.1, 1.1]}
      />
    </>
  );
};

/**
 * The wage target over each trainee, and a speech bubble that stays inactive at first. They are
 * mapped last, so furniture does not cover them.
 */
const front = ({ who, way }: Side): Element => (
  <>
    <node name={`box${who}`} x={way * 114} y={-20} width={140} height={400}>
      <Tag text="发钱" x={way * -60} y={-150} />
    </node>
    <node name={`talk${who}`} x={way * 186} y={296} active={false}>
      <PopIn />
      <Speech tail="down" at={way * -50} label={`labTalk${who}`} width={330} height={72} />
    </node>
  </>
);

/**
 * The pans are children of the beam, so turning `nodeBeam` carries both pans and their share
 * labels with it.
 */
const scales = (
  <node y={-400}>
    <Spr frame="post" />
    <Spr name="nodeBeam" frame="beam">
      {sides.map(({ who, way }) => (
        <Spr name={`pan${who}`} frame="pan" x={way * 116}>
          <Text name={`labShare${who}`} look="sign" size={46} y={-36} text="0" />
        </Spr>
      ))}
    </Spr>
  </node>
);

/**
 * Sibling order is drawing order: shells, furnishing, fronts, then the tray, with the notes after
 * the scales and buttons. The eight notes are spaced by 88 around the middle, from -308 to 308.
 * `block` comes last and covers the whole screen, so while it is active it keeps touches from
 * everything under it.
 */
export default (
  <Screen name="DragMoneyStaffTrainingView" title="员工培训" ground={`${here}/Texture/yard`}>
    <DragMoneyStaffTrainingView />
    <Snow y={930} />
    {sides.map(shell)}
    {sides.map(furnishing)}
    {sides.map(front)}
    <Text look="sign" color={colors.lamp} size={34} y={516} text="把钱拖给他们，两人要一样多" />
    <node name="nodeTray" {...design}>
      <Widget bottom={0} />
      {sides.map(side => (
        <Spr frame="ground" {...boxOf('ground', side)} scale={[side.way, 1]} />
      ))}
      {scales}
      <Spr frame="snowman" x={-302} y={-500} />
      <Btn name="btnTips" size="M" x={296} y={-436} width={130} text="提示" />
      <Board kind="plaque" y={-584} width={740} height={146} />
      {sides.map(({ who, way }) => (
        <Btn name={`btnFinish${who}`} kind="sure" x={way * 180} y={-584} text="培养完成" active={false} />
      ))}
      <node name="nodeMoney" y={-580}>
        {Array.from({ length: 8 }, (_, i) => (
          <node x={(i - 3.5) * 88} width={88} height={88}>
            <Spr frame="note" angle={66} />
          </node>
        ))}
      </node>
    </node>
    <Burst name="ptPaid" kind="sparks" scale={1.4} waits />
    <Confetti active={false} />
    <node name="block" {...everywhere} active={false}>
      <BlockInput />
    </node>
  </Screen>
);
