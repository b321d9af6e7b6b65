/*
 * Builds the stage for a story in which things are carried to the left or the right side. It has
 * two sets: the first is active from the start, the second holds the two drop spots and starts
 * inactive. The things lie outside both sets, under items, so switching sets does not touch them.
 * One list, things, gives the number of steps, the pictures to carry and the words on them.
 */
import type { NodeProps } from '#engine';
import { nodeAt } from '#levels/base/picture/places.ts';
import { LevelPirn3_44 } from '#levels/drama/LevelPirn3_44/LevelPirn3_44.ts';
import { cradled, feetLine, places } from '#levels/drama/LevelPirn3_44/places.ts';
import { lines, moral, roles, task, things, title } from '#levels/drama/LevelPirn3_44/words.ts';
import { Text } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { actorsOf, Blank, clipsIn, Dark, picturesAt, Spot } from './parts/scene.tsx';
import { StoryScene } from './parts/story.tsx';

const Picture = picturesAt(places);
const own = 'LevelPirn1/LevelPirn3_44';

/**
 * An Actor's name usually also picks its skeleton; figure is given where the two differ. So
 * pingmin2 plays the pingmin skeleton, mirrored and at 0.46 of its size, and the feizi of the
 * first set has a figure but no name, which leaves that name to the one in the second set.
 */
const Actor = actorsOf(own);

/** Where one of the things is seen again; the level gives it the picture. */
const Again = (node: NodeProps) => <Blank width={160} height={160} active={false} {...node} />;

/** What stands in a set has its place from the middle of the screen, like all else. */
const inSet = { y: -nodeAt(places.level414_map_1).y };

/**
 * Both sets use inSet, which undoes the height of level414_map_1 only, so the second set has to
 * lie at that same height and both must be centred across. The drop spots run from -500 to -100
 * and from 100 to 500, which leaves a gap 200 wide, and they end 250 below the middle. A thing
 * starts at -96 - 500, that is 596 below it, and so touches neither spot until it is lifted. The
 * cast on the picture name silences the type check, so a new entry in things also needs its own
 * level414_thing place. The label in transition has its own active flag besides that of its
 * parent, and both must be on for it to show.
 */
export default (
  <StoryScene
    script={<LevelPirn3_44 />}
    title={title}
    clips={clipsIn(own, lines)}
    steps={things.length}
    task={task}
    moral={moral}
  >
    <Picture name="sky" />
    <Picture name="boards" />
    <Picture name="audience" />
    <Picture name="level414_map_1">
      <node {...inSet}>
        <Actor name="huanghou" x={-200} y={-feetLine + 10} scale={1.2} />
        <Actor figure="feizi" animation="sneak" x={215} y={-feetLine} scale={[-1.2, 1.2]} />
        <Picture name="trueBaby" {...cradled.trueBaby} />
        <Picture name="falseBaby" {...cradled.falseBaby} />
      </node>
    </Picture>
    <Picture name="level414_map_2" active={false}>
      <node {...inSet}>
        <Picture name="level414_painting_1" active={false} />
        <Picture name="level414_chair" active={false} />
        <Picture name="level414_pennant" active={false} />
        <Actor name="feizi" x={-292} y={-feetLine + 40} scale={0.88} active={false} />
        <Picture name="level414_map_3" x={1000} active={false} />
        <node name="taiziClick" x={-146} y={-feetLine}>
          <Actor name="taizi" animation="idle2" scale={1.2} />
        </node>
        <node name="pingminClick" x={192} y={-feetLine}>
          <Actor name="pingmin" scale={[-1.2, 1.2]} />
          <Actor name="pingmin2" figure="pingmin" animation="alarm" x={-40} scale={[-0.46, 0.46]} active={false} />
          <Actor name="guancai" animation="gai" scale={[-1.1, 1.1]} active={false} />
        </node>
        <Picture name="level414_food" active={false} />
        <Picture name="level414_stone_mill" active={false} />
        <Picture name="3739_dajia" active={false} />
        <Again name="level414_thing_8_1" x={20} y={-10} />
        <Again name="hoard" x={-276} y={-feetLine + 34} scale={0.8} />
        <Again name="parrot" x={62} y={236} scale={0.9} />
        <node name="offering">
          <Picture name="stand" />
          <Text look="light" size={34} x={-268} y={-378} text={roles.left} />
          <Text look="light" size={34} x={268} y={-378} text={roles.right} />
        </node>
        {/* a thing fits between them, and must be lifted to reach one */}
        <Spot name="left" at={[-500, -490, 400, 740]} />
        <Spot name="right" at={[100, -490, 400, 740]} />
      </node>
    </Picture>
    <Picture name="lanterns" />
    <node name="items" y={-96}>
      {things.map((text, i) => (
        <Picture name={`level414_thing_${i + 1}` as keyof typeof places} y={-500} active={false}>
          <Text look="light" size={30} y={-96} text={text} />
        </Picture>
      ))}
    </node>
    <node name="bubbles" y={280}>
      <Bubble name="bubbleN1" x={-124} y={-74} />
      <Bubble name="bubbleN3" x={137} y={-100} />
      <Bubble name="bubbleN4" x={110} y={-84} lean={-0.8} />
    </node>
    <node name="transition" active={false}>
      <Dark />
      <Text name="transitionLabel" look="light" size={64} active={false} />
    </node>
  </StoryScene>
);
