/*
 * Sets a girl and three things on the stage, with the level script and an audio component side by
 * side on it. The audio component gets its clips as a list.
 */
import { Sprite } from '#engine';
import { SlotSkeleton } from '#engine/skeleton';
import { WriteLevel_Utils_Audio } from '#levels/mixins/sounds/WriteLevel_Utils_Audio.ts';
import { Bubble } from '../../levels_ext_res/parts/bubble.tsx';
import { LevelParcel } from './parts/LevelParcel.ts';
import { Stage, Thing } from './parts/stage.tsx';

const clips = ['1_start', '2_thanks'].map(name => `samples/levels/voices/${name}`);

/**
 * There are two bubbles: one above the girl, without a name given here, and bubbleBag just above
 * the bag.
 */
export default (
  <Stage title="把包裹送到" on={[<LevelParcel />, <WriteLevel_Utils_Audio audiosClip={clips} />]}>
    <node name="she" x={220} y={-220}>
      <SlotSkeleton skeleton="samples/Actors/girl" animation="idle" />
    </node>
    <node name="boundBox" x={-230} y={300}>
      <Sprite />
    </node>
    <Thing name="phone" icon="phone" x={-230} y={140} />
    <Thing name="bag" icon="bag" x={-230} y={-120} />
    <Thing name="parcel" icon="gift" x={-60} y={-440} />
    <Bubble x={230} y={230} />
    <Bubble name="bubbleBag" x={-230} y={-50} lean={1} />
  </Stage>
);
