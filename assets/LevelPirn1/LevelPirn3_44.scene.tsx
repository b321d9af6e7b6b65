import { type NodeProps, Sprite } from '#engine';
import { TrackSkeleton } from '#engine/skeleton';
import { nodeAt } from '#levels/base/picture/places.ts';
import { LevelPirn3_44 } from '#levels/drama/LevelPirn3_44/LevelPirn3_44.ts';
import { cradled, feetLine, places } from '#levels/drama/LevelPirn3_44/places.ts';
import { lines, roles, task, things, title } from '#levels/drama/LevelPirn3_44/words.ts';
import { Text } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { Dark, picturesAt, Spot, Tray } from './parts/scene.tsx';
import { StoryScene } from './parts/story.tsx';

const Picture = picturesAt(places);
const own = 'LevelPirn1/LevelPirn3_44';

const Player = ({ as, plays = 'idle', ...node }: NodeProps & { as?: string; plays?: string }) => (
  <node {...node}>
    <TrackSkeleton skeleton={`${own}/${as ?? node.name}`} animation={plays} />
  </node>
);

/** What stands in a set has its place from the middle of the screen, like all else. */
const inSet = { y: -nodeAt(places.level414_map_1).y };

export default (
  <StoryScene
    script={<LevelPirn3_44 />}
    title={title}
    clips={lines.map(({ name }) => `${own}/${name}`)}
    steps={things.length}
    tray={
      <Tray width={330}>
        <Text text={task} size={24} lineHeight={27} y={5} />
      </Tray>
    }
  >
    <Picture name="sky" />
    <Picture name="boards" />
    <Picture name="audience" />
    <Picture name="level414_map_1">
      <node {...inSet}>
        <Player name="huanghou" x={-200} y={-feetLine + 10} scale={1.2} />
        <Player as="feizi" plays="sneak" x={215} y={-feetLine} scale={[-1.2, 1.2]} />
        <Picture name="trueBaby" {...cradled.trueBaby} />
        <Picture name="falseBaby" {...cradled.falseBaby} />
      </node>
    </Picture>
    <Picture name="level414_map_2" active={false}>
      <node {...inSet}>
        <Picture name="level414_painting_1" active={false} />
        <Picture name="level414_chair" active={false} />
        <Picture name="level414_pennant" active={false} />
        <Player name="feizi" x={-312} y={-feetLine + 24} scale={0.96} active={false} />
        <Picture name="level414_map_3" x={1000} active={false} />
        <node name="taiziClick" x={-168} y={-feetLine}>
          <Player name="taizi" plays="idle2" scale={1.2} />
        </node>
        <node name="pingminClick" x={192} y={-feetLine}>
          <Player name="pingmin" scale={[-1.2, 1.2]} />
          <Player name="pingmin2" as="pingmin" plays="alarm" x={-40} scale={[-0.46, 0.46]} active={false} />
          <Player name="guancai" plays="gai" scale={[-1.1, 1.1]} active={false} />
        </node>
        <Picture name="level414_food" active={false} />
        <Picture name="level414_stone_mill" active={false} />
        <Picture name="3739_dajia" active={false} />
        <node name="level414_thing_8_1" x={20} y={-10} width={160} height={160} active={false}>
          <Sprite />
        </node>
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
