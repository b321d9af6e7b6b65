import { Sprite } from '#engine';

// over the common background, whichever of the two comes first
export default (
  <node name="MiniGameLevelBg" z={1}>
    <Sprite frame="AllView/MiniGameRes/Prefab/LevelBg/evening" />
  </node>
);
