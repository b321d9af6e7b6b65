/*
 * Lays a stretched haze and a tiled frost behind a level, the frost on top.
 */
import { design, Sprite, Widget } from '#engine';
import { LevelBgPrefaber } from '#levels/hud/LevelBgPrefaber.ts';

/**
 * One element serves both layers; pinned to all four edges, they cover screens larger than the
 * design.
 */
const filling = <Widget to="screen" left={0} right={0} top={0} bottom={0} />;

export default (
  <node name="LevelBgPrefaber">
    <LevelBgPrefaber />
    <node name="common_bg2" {...design}>
      <Sprite frame="LevelBgPrefaber/haze" />
      {filling}
    </node>
    <node name="game_flower" {...design}>
      <Sprite frame="LevelBgPrefaber/frost" mode="tiled" />
      {filling}
    </node>
  </node>
);
