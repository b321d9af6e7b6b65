/*
 * Lays out the picture of one level as a tree of nodes and hands it to StoryScene together with
 * the script, the clips and the words. Positions in places count y downward from the middle of the
 * screen while nodes count it upward, which is why y is negated wherever a place is used directly.
 * What belongs to a later moment, such as the feast, the second tofu and the newlywed, is already
 * in the tree but starts inactive.
 */
import { Particles, Sprite, Widget } from '#engine';
import { nodeAt } from '#levels/base/picture/places.ts';
import { LevelPirn3_34 } from '#levels/drama/LevelPirn3_34/LevelPirn3_34.ts';
import { ankle, brideSpot, couple, groom, lips, places, women } from '#levels/drama/LevelPirn3_34/places.ts';
import { lines, moral, shopSign, task, tips, title } from '#levels/drama/LevelPirn3_34/words.ts';
import { Confetti, Text } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { clipsIn, Figure, picturesAt, SlideCue, Spot, TapCue } from './parts/scene.tsx';
import { StoryScene } from './parts/story.tsx';

/**
 * Bound to the table of places, so a Picture below can do with a name alone; x, y or scale are
 * written out only where they are not taken from there.
 */
const Picture = picturesAt(places);
/**
 * Prefix for the skeletons as well as the clips of this level, so the two have to stay under one
 * folder name.
 */
const own = 'LevelPirn1/LevelPirn3_34';
/** So that the bride ends beside the groom. */
const crowd = { x: couple.brideX - brideSpot.x, y: -couple.y - brideSpot.y };

/**
 * The women subtract crowd from their own places, so moving the origin of nvBox does not move
 * them: with crowd.x at 40, a woman at x 100 gets 60 inside the box and still stands at 100. The
 * groom is corrected in the same way. His spot starts at groom.x - 105 and is 220 wide, so its
 * middle is groom.x + 5, and the figure's x of -5 and y of -245, half the height, bring him back
 * to his own point. Change the spot and these two numbers must follow.
 */
export default (
  <StoryScene
    script={<LevelPirn3_34 />}
    title={title}
    clips={clipsIn(own, lines)}
    steps={tips.length}
    task={task}
    moral={moral}
  >
    <Picture name="garden" />
    <Picture name="feast" active={false}>
      <Confetti y={100} />
    </Picture>
    <node name="nvBox" {...crowd}>
      {women.map(({ x, y, scale, facing }) => (
        <node x={x - crowd.x} y={-y - crowd.y}>
          <Figure name="nvSke" skeleton={`${own}/nv`} scale={[facing * scale, scale]} />
        </node>
      ))}
    </node>
    <Spot name="nvBoxClick" at={[-375, -360, 750, 470]} />
    <node name="petals" y={900} width={1000} height={20}>
      <Particles
        frame="skin/specks/flake"
        colors={[0xff9fbc]}
        rate={2}
        life={[16, 20]}
        speed={[70, 110]}
        direction={[-110, -80]}
        sizes={[14, 16]}
        warm
      />
    </node>
    <node name="gifts">
      <Picture name="stand" />
      <Picture name="level388_Tofu_1" />
      <Picture name="level388_Tofu_2" active={false} />
      <Text text={shopSign} size={24} x={250} y={-495} />
      <Picture name="level388_weighing_scale" />
      <Picture name="level388_tape" />
      <Picture name="level388_garlic" />
      <Picture name="level388_dumbbel" />
      <Picture name="level388_Inflator" />
    </node>
    <Spot name="nan" at={[groom.x - 105, groom.y - 490, 220, 490]}>
      <Figure name="nanSke" skeleton={`${own}/nan`} x={-5} y={-245} scale={groom.scale} />
    </Spot>
    <Spot name="nanClick" at={[groom.x - 120, groom.y - 80, 130, 110]} />
    <node name="level388_foot_2" x={ankle.x} y={10 - ankle.y} anchor={[0.5, 1]} width={42} height={10}>
      <Sprite enabled={false} />
      <node name="level388_foot_1" {...nodeAt(places.level388_foot_1)}>
        <Widget bottom={-56} />
        <Sprite enabled={false} />
      </node>
    </node>
    <node name="level388_mouth_2" x={lips.x} y={-lips.y} anchor={[0, 0.5]} width={1} height={32}>
      <Sprite enabled={false} />
      <Spot name="level388_mouth_2Click" at={[-30, -60, 150, 110]} />
      <node name="level388_mouth_1" {...nodeAt(places.level388_mouth_1)}>
        <Widget right={-70} />
        <Sprite enabled={false} />
      </node>
    </node>
    <node name="cues">
      <TapCue name="shoeCue" x={groom.x - 62} y={22 - groom.y} scale={[-0.8, 0.8]} />
      <node name="legCue" y={-ankle.y - 6}>
        {[112, 204].map(x => (
          <SlideCue x={ankle.x + x} angle={180} />
        ))}
      </node>
      <node name="blowerCue" x={lips.x + 136} y={66 - lips.y} angle={228}>
        {[0, -92].map(x => (
          <SlideCue x={x} />
        ))}
      </node>
    </node>
    <Picture name="nan2" active={false} />
    <Figure
      name="newlywed"
      skeleton={`${own}/nan`}
      animation="joy"
      x={couple.groomX}
      y={-couple.y}
      scale={couple.scale}
      active={false}
    />
    <Bubble name="bubbleN1" x={-72} y={-96} lean={1} />
    <Bubble name="bubbleN2" x={-110} y={128} lean={0.7} />
  </StoryScene>
);
