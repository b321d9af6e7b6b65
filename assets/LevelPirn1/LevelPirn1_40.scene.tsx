/*
 * Lays out the room of a repair level as one tree of named nodes and hands it to RoomScene with
 * the script, title, clips and foot. Pictures are named by their key in places, while the two
 * figures take their position from cast. Things that can change stand in the tree twice, the fine
 * picture active and the plain one not.
 */
import type { NodeProps } from '#engine';
import { LevelPirn1_40 } from '#levels/repair/LevelPirn1_40/LevelPirn1_40.ts';
import { cast, places } from '#levels/repair/LevelPirn1_40/places.ts';
import { lines, title } from '#levels/repair/LevelPirn1_40/words.ts';
import { Confetti } from '#skin';
import { Bubble } from '../levels_ext_res/parts/bubble.tsx';
import { ProblemFoot, RoomScene } from './parts/room.tsx';
import { clipsIn, Figure, figuresOf, picturesAt, SlideCue, Spot } from './parts/scene.tsx';

const Picture = picturesAt(places);
const own = 'LevelPirn1/LevelPirn1_40';
const figure = figuresOf(own);

/**
 * Returns an array with no node around it, so both pictures become siblings in the room, each
 * reachable by its own name.
 */
const Returnable = ({ fine, plain }: Record<'fine' | 'plain', keyof typeof places>) => [
  <Picture name={fine} />,
  <Picture name={plain} active={false} />,
];

/**
 * The savings start hidden twice over: their picture and their touch area are both inactive. The
 * slide cue is a child of level67_draw and so moves along when that picture is dragged.
 */
const room = (
  <node name="viewBG">
    <Picture name="level67_house_1" />
    <Picture name="level67_floor_1" />
    <Picture name="neonLight" blend="multiply" />
    <Returnable fine="level67_plane" plain="level67_bicycle" />
    <Returnable fine="level67_fan_1" plain="level67_fan_2" />
    <Spot name="moneyClick" at={places.level67_money} active={false} />
    <Picture name="level67_money" active={false} />
    <Picture name="level67_baizi" active={false} />
    <Picture name="peepingNotes" />
    <Picture name="level67_draw">
      <SlideCue name="slideCue" x={-50} y={-30} />
    </Picture>
    <Returnable fine="level67_jiu" plain="level67_tea" />
    <Returnable fine="level67_kitchen_1" plain="level67_kitchen_2" />
    <Returnable fine="level67_wok_1" plain="level67_wok_2" />
    <Returnable fine="level67_gold" plain="level67_colliery" />
    <Returnable fine="level67_bonsai_1" plain="level67_bonsai_2" />
    <Returnable fine="level67_table_1" plain="level67_table_2" />
    <Figure name="nan" {...figure('nan', cast.nan)} />
    <Figure name="nv" {...figure('nv', cast.nv, -1)} />
    <node name="bubbles">
      <Bubble name="bubble" x={104} y={-222} lean={-1} widest={320} />
      <Bubble name="bubble2" x={-104} y={-222} lean={1} widest={320} />
    </node>
    <node name="finale" active={false}>
      <Confetti y={-200} />
    </node>
  </node>
);

/**
 * The name comes after the spread, so it wins over any name in the node passed in; "card" is what
 * the sample runs drag.
 */
const card = (node: NodeProps) => (
  <Picture {...node} name="card">
    <node name="cardMiddle" width={36} height={24} />
  </Picture>
);

/**
 * Twelve cards cover the eleven targets in the room plus the savings.
 */
export default (
  <RoomScene
    script={<LevelPirn1_40 />}
    title={title}
    clips={clipsIn(own, lines)}
    room={room}
    foot={<ProblemFoot count={12} piece={card} />}
  />
);
