/*
 * Lays out an office level in which eleven pieces of money are dragged from the tray onto people
 * and things in a room. The room is drawn back to front, and a layer of invisible spots over it
 * takes the drops. The example earns tips 1 to 10 from the first ten spots in their written order
 * and pays boxDoor last. Lines from the words module supply the clips, and three bubbles lie over
 * the scene.
 */
import { Widget } from '#engine';
import { WholeTray } from '#levels/find/drag/WholeTray.ts';
import { LevelVosk2_25 } from '#levels/find/LevelVosk2_25/LevelVosk2_25.ts';
import { door, places, stands } from '#levels/find/LevelVosk2_25/places.ts';
import { lines, task, title } from '#levels/find/LevelVosk2_25/words.ts';
import { Text } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { actorsOf, clipsIn, Figure, OfficeScene, picturesAt, Spot, Tray, TrayNote } from './parts/scene.tsx';

const Picture = picturesAt(places);
/**
 * Both the skeleton paths and the clips are looked up under this prefix.
 */
const own = 'LevelPirn1/LevelVosk2_25';
const { woman, butler, ex } = stands;

/** Money flies from and to the middle of a body, so that is where its parent lies. */
const waist = 180;
/**
 * Places a parent 180 above the feet, turning the downward y of the stand into an upward one. The
 * figure inside then sits at y -180, which puts its feet back on the stand: for a stand at y 400
 * the parent is at -220 and the feet at -400. Parent and child must use the same `waist`.
 */
const parentAt = ({ x, y }: { x: number; y: number }) => ({ x, y: waist - y });
const Actor = actorsOf(own);

/**
 * Order sets what covers what: the gloom multiplies over the people and furniture, and only money2
 * lies above it. The sign hangs in the door's parent, so it goes wherever the door goes. For the
 * ex it is the parent that starts inactive, not the figure, so the parent is what has to be
 * switched on. The mouse waits inactive at the butler's feet, 10 to the left.
 */
const room = [
  <Picture name="bj2" />,
  <Picture name="bj3" active={false} />,
  <Picture name="fish1" />,
  <Picture name="scrapiron" active={false} />,
  <Picture name="kitchen1" />,
  <Picture name="kitchen2" active={false} />,
  <Picture name="sofa1" />,
  <Picture name="bed1" active={false} />,
  <Picture name="light" />,
  <Picture name="roofHole" active={false}>
    <Figure skeleton={`${own}/drips`} x={-6} y={-20} />
  </Picture>,
  <Picture name="kuang2" active={false} />,
  <node name="ske_3733_Doors_parent" {...parentAt(door)}>
    <Actor name="ske_3733_Doors" figure="doors" y={-waist} />
    <Picture name="doorSign" x={-8} y={-24}>
      <Text look="light" size={30} y={-10} text="最后开" />
    </Picture>
  </node>,
  <Picture name="tree" />,
  <Picture name="rubbish" active={false} />,
  <node name="ske_3731_man_parent" {...parentAt(ex)} active={false}>
    <Figure name="ske_3731_man" skeleton={`${own}/ex`} animation="play_2" y={-waist} scale={ex.scale} />
  </node>,
  <node name="ske_3732_man_parent" {...parentAt(butler)}>
    <Figure name="ske_3732_man" skeleton={`${own}/butler`} y={-waist} scale={butler.scale} />
  </node>,
  <Figure name="mouse" skeleton={`${own}/mouse`} x={butler.x - 10} y={-butler.y} scale={1.05} active={false} />,
  <Picture name="car" />,
  <Picture name="tyre" active={false} />,
  <Picture name="food1" />,
  <Picture name="food2" active={false} />,
  <node name="ske_3730_woman_parent" {...parentAt(woman)}>
    <Actor name="ske_3730_woman" figure="woman" y={-waist} scale={[-woman.scale, woman.scale]} />
  </node>,
  <Picture name="gloom" blend="multiply" opacity={0} />,
  <Picture name="money2" active={false} />,
];

// The script knows them by their order. Those of the room come before the door, and so keep off it.
const spots = (
  <node name="boxLayer">
    <Spot name="boxWoman" at={[160, 30, 215, 460]} />
    <Spot name="boxSofa" at={[-130, -240, 250, 140]} />
    <Spot name="boxCar" at={[-376, 356, 310, 156]} />
    <Spot name="boxFish" at={[-116, -424, 222, 160]} />
    <Spot name="boxButler" at={[-168, -56, 140, 290]} />
    <Spot name="boxFood" at={[-40, 340, 186, 172]} />
    <Spot name="boxKitchen" at={[136, -336, 264, 212]} />
    <Spot name="boxTree" at={[-6, -76, 146, 250]} />
    <Spot name="boxLight" at={[150, -560, 210, 206]} />
    <Spot name="boxFloor" at={[-500, 224, 660, 116]} />
    <Spot name="boxFarFloor" at={[160, -104, 340, 104]} />
    <Spot name="boxLintel" at={[-500, -917, 360, 680]} />
    <Spot name="boxDoor" at={[-364, -196, 168, 350]} />
    <Spot name="boxWall" at={[-116, -440, 222, 176]} active={false} />
    {/* a long phone shows more of it in front of the car */}
    <Spot name="boxNearFloor" at={[-500, 511, 1000, 256]}>
      <Widget target="beiJin1" bottom={150} />
    </Spot>
  </node>
);

/**
 * Subtracting 5 centres the eleven pieces: they run from x -130 to 130 in steps of 26. Another
 * count needs another middle index.
 */
const stacks = Array.from({ length: 11 }, (_, i) => (
  <Picture name="money" x={(i - 5) * 26} y={8}>
    {/* only its middle hits, so that neighbours are told apart */}
    <node width={30} height={24} />
  </Picture>
));

/**
 * The first answer count, 11, matches the pieces of money in the tray. The money layer carries the
 * name that the example's drag path `moneyLayer/money` begins with, so renaming it breaks that
 * path.
 */
export default (
  <OfficeScene
    script={<LevelVosk2_25 />}
    title={title}
    clips={clipsIn(own, lines)}
    answers={[11, 0, 0, 0]}
    scenes={[[room, spots]]}
    tray={[
      <TrayNote text={task} x={-282} />,
      <Tray width={376}>
        <WholeTray />
        <node name="moneyLayer" opacity={110}>
          {stacks}
        </node>
      </Tray>,
    ]}
  >
    <Bubble name="bubbleN1" x={-330} y={206} lean={1} widest={280} />
    <Bubble name="bubbleN2" x={250} y={-22} widest={280} />
    <Bubble name="bubbleN3" x={20} y={156} widest={340} />
  </OfficeScene>
);
