/*
 * Lays out a scene in which people are dragged onto their own silhouettes. `Role` puts down a
 * visible dark copy and a hidden real figure at the same spot, and the tap areas, neighbours and
 * confetti wait inactive beside them. `Stage` receives this tree with the script, two sets of
 * cards, the first of them open, and the drag hint in front.
 */
import { type Element, Widget } from '#engine';
import { ComAutoFloat, PopIn } from '#framework';
import { Board, Confetti, colors, Figure, Snow, Text } from '#skin';
import { lines } from '#story/plots/camp/lines.ts';
import { StoryPlot201 } from '#story/plots/camp/StoryPlot201.ts';
import { Bubble, Cards, clipsOf, Invitation, Mark, picturesOf, Stage } from './parts/stage.tsx';

const Camp = picturesOf('Plot201/Camp');
const Thing = picturesOf('Plot201/Things');

/** The scene lies this far over the screen's middle, so that whoever kneels stays clear of the cards. */
const raised = 120;

/**
 * `x` and `y` place the named node. `shadow` names the silhouette's node, which needs a name of
 * its own because both stand in the tree together.
 */
interface RoleProps {
  name: string;
  shadow: string;
  x: number;
  y: number;
  /** A negative one looks to the left. */
  size: number;
  /** From the node to the feet. */
  aside?: number;
  animation?: string;
}
/** Somebody, and the dark shape that keeps their place. */
const Role = ({ name, shadow, size, aside = 0, animation, x, y }: RoleProps): Element => {
  // Both copies take their skeleton, animation and scale from here, so the silhouette keeps the
  // real figure's shape. The cast is needed because an array literal would otherwise widen to
  // `number[]`.
  const figure = { skeleton: `Figures/plot201/${name}`, animation, scale: [size, Math.abs(size)] as [number, number] };
  // The silhouette's node stands 220 higher, half its height of 440, and its figure hangs 220
  // lower, so the feet of both copies meet. `aside` cancels out in the same way: for the girl the
  // shadow's node is at 210 + 44 = 254, and her hidden figure is 44 to the right of a node at 210.
  return (
    <>
      <node name={shadow} x={x + aside} y={y + 220} width={130} height={440}>
        <Figure {...figure} y={-220} color={0x161a5c} />
      </node>
      {/* it keeps its turn among the others while it is lent to a layer */}
      <node>
        <node name={name} x={x} y={y} active={false}>
          <Figure {...figure} name="ske" x={aside} />
        </node>
      </node>
    </>
  );
};

/**
 * Passed as `front`, so it lies outside `scene1` and `raised` does not move it; the `Widget` ties
 * it to the bottom edge instead.
 */
const dragHint = (
  <Board kind="dark" name="guideLabel1" width={500} height={56} active={false}>
    <Widget bottom={176} centerX={0} />
    <Text look="light" size={32} text="拖动人物到上方对应人影剪影" />
    <Mark name="dragHand" frame="hand" x={-196} y={-140}>
      <ComAutoFloat offsetPos={{ x: 14, y: 44 }} duration={0.5} />
    </Mark>
  </Board>
);

/**
 * The entrance sits on the outer node and the floating on the picture inside, so the two movements
 * do not work on the same node.
 */
const Neighbour = ({ frame, x, y, pace }: { frame: string; x: number; y: number; pace: number }): Element => (
  <node x={x} y={y}>
    <PopIn stagger={0.12} />
    <Thing frame={frame}>
      <ComAutoFloat offsetPos={{ x: 0, y: 14 }} duration={pace} />
    </Thing>
  </node>
);
/**
 * The different paces keep the three from bobbing in step. Being inside the gate's picture, they
 * are placed from its middle and not from the raised scene.
 */
const neighbours = (
  <node name="neighbours" active={false}>
    <Neighbour frame="enemy" x={288} y={176} pace={0.34} />
    <Neighbour frame="shopkeeper" x={60} y={176} pace={0.24} />
    <Neighbour frame="villageHead" x={-268} y={-90} pace={0.4} />
  </node>
);

/**
 * Raising `scene1` by 120 and lowering the gate by 120 leaves the backdrop centred, and the snow
 * subtracts `raised` to stay at 930. The false sign lies almost exactly over the true lettering,
 * at 156, 502 against 156, 504, so taking it away uncovers the name. The empty `rLayer` nodes hold
 * fixed turns between the people and the trunk, so their order among the siblings matters.
 */
export default (
  <Stage
    name="StoryPlot201"
    title="重返营地"
    script={<StoryPlot201 audiosClip={clipsOf('Plot201', lines, 'dalian', 'chuairen', 'snatch', 'cheer', 'clue')} />}
    cards={[<Cards name="iLayer101" count={4} areOpen />, <Cards name="iLayer102" count={4} />]}
    front={dragHint}
  >
    <node name="scene1" y={raised}>
      <Camp frame="gate" y={-raised}>
        <Text look="head" color={0xffd45e} size={38} x={156} y={504} text="顾家营地" />
        <Thing name="falseSign" frame="falseSign" x={156} y={502} angle={5}>
          <Text color={colors.red} size={42} text="贺家营地" />
        </Thing>
        {neighbours}
      </Camp>
      <Role name="man" shadow="sprShadowMan" x={-160} y={-300} size={1.12} />
      <Role name="girl" shadow="sprShadowGirl" x={210} y={-330} size={-1.16} aside={44} animation="wait" />
      <node name="rLayer106" />
      <Role name="lady" shadow="sprShadowLady" x={-282} y={-550} size={1.12} />
      <Role name="boy" shadow="sprShadowBoy" x={40} y={-560} size={-1.18} aside={24} />
      <node name="rLayer104" />
      <Thing name="trunk" frame="trunk" x={-84} y={-556} />
      <node name="rLayer105" />
      <Mark name="slapBang" frame="bang" x={-122} y={4} scale={0.7} active={false} />
      <Mark name="kickBang" frame="bang" x={-110} y={-510} active={false} />
      <Snow y={930 - raised} rate={4} />
      <node name="cheers" y={-100} active={false}>
        <Confetti x={-250} />
        <Confetti x={250} />
      </node>

      <node name="tapAreas" active={false}>
        <Invitation name="rBox101" x={-150} y={10} width={170} height={600} />
        <Invitation name="rBox104" x={262} y={-40} width={200} height={560} />
        <Invitation name="rBox102" x={-285} y={-260} width={180} height={600} />
        <Invitation name="rBox103" x={60} y={-270} width={190} height={580} />
      </node>

      <Bubble name="manBubble" tail="down" at={-80} x={-70} y={280} width={560} height={108} />
      <Bubble name="ladyBubble" tail="left" at={30} x={130} y={-440} width={440} height={108} />
      <Bubble name="boyBubble" tail="up" at={-100} x={160} y={-400} width={400} height={150} />
      <Bubble name="girlBubble" tail="down" at={170} x={80} y={230} width={540} height={108} />
      <Bubble name="boy2Bubble" tail="up" at={-60} y={-480} width={600} height={108} />
    </node>
  </Stage>
);
